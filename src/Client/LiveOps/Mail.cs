using System.Collections;

namespace Vantor.Client;

/// <summary>The player's letters, new ones first.</summary>
[UIResourceKey("Prefab/Lobby/Mail_Popup")]
public sealed class MailPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    private SceneObject _goEmpty = null!, _sheet = null!, _letterTake = null!, _letterTaken = null!;
    private Label _letterTitle = null!, _letterText = null!, _letterExpire = null!;
    private ItemSlot[] _gifts = [];
    private List<UserMail> _mails = [];
    [NotCloned] private long _open = -1;

    public bool IsOpen(UserMail mail) => mail.Seq == _open;

    public void Open(UserMail mail)
    {
        _open = mail.Seq;
        (_letterTitle.Text, _letterText.Text) = Letter.Of(mail);
        _letterExpire.Text = Letter.TimeLeft(mail);
        bool full = mail.Rewards.Count > 0 && mail.State < Letter.Taken;
        _letterTake.SetActive(full);
        _letterTaken.SetActive(!full && mail.Rewards.Count > 0);
        foreach (var (i, slot) in _gifts.Index())
        {
            slot.Object.Parent!.SetActive(i < mail.Rewards.Count);
            if (i < mail.Rewards.Count) slot.SetItem(mail.Rewards[i]);
        }
        _scroll.UpdateVisible();
    }

    public void OnClickReceiveOne() => NetworkManager.Instance.Request("mail/reward", new MailIdList { MailIds = [_open] });

    public override void OnPush() { base.OnPush(); Data.ReqEnterUIGuideMission("우편"); }

    public void Setup(List<UserMail> mails)
    {
        var now = Now;
        _mails = [.. mails.Where(mail => mail.Expires > now).OrderBy(mail => mail.State).ThenBy(mail => mail.Expires).ThenByDescending(mail => mail.Seq)];
        _scroll.OnFill = (i, row) => ((MailListItem)row).Setup(_mails[i]);
        _scroll.InitData(_mails.Count, true);
        _goEmpty.SetActive(_mails.Count == 0);
        _sheet.SetActive(_mails.Count > 0);
        if ((_mails.Find(IsOpen) ?? _mails.FirstOrDefault()) is { } first) Open(first);
    }

    /// <summary>Takes everything that still lies in the letters.</summary>
    public void OnClickReceive()
    {
        var full = _mails.Where(mail => mail.Rewards.Count > 0 && mail.State < Letter.Taken).Select(mail => mail.Seq).ToList();
        if (full.Count > 0) NetworkManager.Instance.Request("mail/reward", new MailIdList { MailIds = full });
    }

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.FindHud<Hud_Lobby>()?.UpdateAlert();
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();   // a letter may have brought equipment
    }
}

public sealed class MailListItem : ScrollItem
{
    private Label _title = null!, _expire = null!;
    private SceneObject _goDefault = null!, _goCheck = null!, _gray = null!, _on = null!, _goGift = null!;
    private ItemSlot[] _rewards = [];
    [NotCloned] private UserMail? _mailInfo;

    public void Setup(UserMail mail)
    {
        _mailInfo = mail;
        bool isActive = mail.State == 0 || mail.State < Letter.Taken && mail.Rewards.Count > 0;
        _gray.SetActive(!isActive);
        _goDefault.SetActive(mail.State == 0);
        _on.SetActive(Object.GetInParents<MailPopup>()?.IsOpen(mail) == true);
        bool isFull = mail.Rewards.Count > 0 && mail.State < Letter.Taken;
        _goGift.SetActive(mail.State > 0 && isFull);
        _goCheck.SetActive(mail.State > 0 && !isFull);
        foreach (var (i, slot) in _rewards.Index())
        {
            slot.Object.SetActive(i < mail.Rewards.Count);
            if (i < mail.Rewards.Count) slot.SetItem(mail.Rewards[i]);
            slot.Object.Find("Item/Amount")?.SetActive(false);
            slot.Object.Find("Equipment/Amount")?.SetActive(false);
        }
        (_title.Text, _expire.Text) = (Letter.Of(mail).Title, Letter.TimeLeft(mail));
    }

    public void OnClickViewBtn()
    {
        if (_mailInfo is not { } mail) return;
        if (mail.State == 0) NetworkManager.Instance.Request("mail/read", new MailIdList { MailIds = [mail.Seq] });
        Object.GetInParents<MailPopup>()?.Open(mail);
    }
}

/// <summary>One letter, and what lies in it. It closes by itself when its time is over.</summary>
[UIResourceKey("Prefab/Lobby/Mail_View_Popup")]
public sealed class MailContentViewPopup : UIBasePopup
{
    private Label _title = null!, _content = null!, _expire = null!;
    private InfiniteScroll _infiniteScroll = null!;
    private SceneObject _receiveBtn = null!, _goReceived = null!;
    [NotCloned] private UserMail? _mailInfo;

    public long Seq => _mailInfo?.Seq ?? -1;
    public bool PossibleReceive => _mailInfo is { Rewards.Count: > 0 } mail && mail.State < Letter.Taken && Now < mail.Expires;

    public void Setup(UserMail mail)
    {
        _mailInfo = mail;
        _infiniteScroll.OnFill = (i, row) => ((ItemSlot)row).SetItem(mail.Rewards[i]);
        _infiniteScroll.InitData(mail.Rewards.Count, true);
        _receiveBtn.SetActive(PossibleReceive);
        _goReceived.SetActive(!PossibleReceive && mail.Rewards.Count > 0);
        (_title.Text, _content.Text) = Letter.Of(mail);
        _expire.Text = Letter.TimeLeft(mail);
        Stop(nameof(InvokeExpire));
        if (mail.Expires != DateTime.MaxValue) Run(InvokeExpire(mail.Expires));
    }

    private IEnumerator InvokeExpire(DateTime end)
    {
        while (Now < end) yield return Wait.Seconds(1);
        Close();
    }

    public void OnClickReceive()
    {
        if (PossibleReceive && Player.HasRoomFor(_mailInfo!.Rewards)) NetworkManager.Instance.Request("mail/reward", new MailIdList { MailIds = [Seq] });
    }
}

/// <summary>What a letter says in the player's language.</summary>
internal static class Letter
{
    /// <summary>A letter's state: 0 new, 1 read, from this one on empty.</summary>
    public const int Taken = 2;

    public static (string Title, string Content) Of(UserMail mail)
    {
        MailMessage? In(Define.LangType language) => mail.Messages.Find(m => m.Lang.Equals(EnumUtil.GetDescription(language), StringComparison.OrdinalIgnoreCase));
        if ((In(StringHelper.Language) ?? In(Define.LangType.EN) ?? mail.Messages.FirstOrDefault()) is not { } message) return ("", "");
        // Letters of the game itself name texts; people write them out.
        if (message.Lang != "STRING_KEY") return (Markup.Escape(message.Subject), Markup.Escape(message.Content));
        var subject = StringHelper.GetString(message.Subject);
        return mail.MailType == Define.MailType.IAP
            ? (StringHelper.GetStringFormat("우편_상품결제_타이틀", subject), StringHelper.GetStringFormat("우편_상품결제_설명", subject, message.Content))
            : (subject, StringHelper.GetString(message.Content));
    }

    public static string TimeLeft(UserMail mail) => mail.Expires.Year >= DateTime.MaxValue.Year ? StringHelper.GetString("공용스트링_무제한") : util.GetRemainTimeExpress(mail.Expires);
}
