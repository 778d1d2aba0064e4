using System.Collections;

namespace Vantor.Client;

/// <summary>The player's letters on the left, the open one on parchment beside them.</summary>
[UIResourceKey("Prefab/Lobby/Mail_Popup")]
public sealed class MailPopup : UIBasePopup
{
    /// <summary>A gift on the parchment with the gap beside it, and how many are seen at once.</summary>
    private const int GiftPitch = 104, GiftsInSight = 5;

    private InfiniteScroll _scroll = null!, _gifts = null!;
    private SceneObject _goEmpty = null!, _sheet = null!, _letterTake = null!, _letterTaken = null!;
    private Label _letterTitle = null!, _letterText = null!, _letterExpire = null!;
    private ScrollArea _words = null!;
    private Button _takeAll = null!;
    [NotCloned] private List<UserMail> _mails = [];
    [NotCloned] private UserMail? _open;

    /// <summary>The letters whose gifts were not taken yet.</summary>
    private IEnumerable<UserMail> Full => _mails.Where(Letter.IsFull);

    public bool IsOpen(UserMail mail) => mail.Seq == _open?.Seq;

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("우편");
    }

    /// <summary>Shows the letters, and the first of them at once. Called again whenever one has come or changed:
    /// then each keeps its place, so that nothing moves under the finger.</summary>
    public void Setup(List<UserMail> mails)
    {
        var now = Now;
        bool isFirst = _mails.Count == 0;
        var places = _mails.ConvertAll(mail => mail.Seq);
        _mails = mails
            .Where(mail => mail.Expires > now)
            .OrderBy(mail => places.IndexOf(mail.Seq))   // new ones, at -1, lead
            .ThenBy(mail => mail.State)
            .ThenBy(mail => mail.Expires)
            .ThenByDescending(mail => mail.Seq)
            .ToList();

        var letters = _mails;   // rows may still appear after the window was closed, which empties the list
        _scroll.OnFill = (i, row) => ((MailListItem)row).Setup(letters[i]);
        _scroll.InitData(_mails.Count, firstSetting: isFirst);

        _goEmpty.SetActive(_mails.Count == 0);
        _sheet.SetActive(_mails.Count > 0);
        _takeAll.Object.SetActive(_mails.Count > 0);
        _takeAll.SetButtonGrayScale(!Full.Any());

        if ((_mails.Find(IsOpen) ?? _mails.FirstOrDefault()) is not { } shown) return;
        // Nobody touches a letter that lies open already. One that brings only words is read by then.
        if (!IsOpen(shown) && shown.Rewards.Count == 0) Letter.CountAsRead(shown);
        Open(shown);
    }

    public void Open(UserMail mail)
    {
        if (!IsOpen(mail)) _words.NormalizedY = 1;   // each letter is read from its beginning
        _open = mail;
        (_letterTitle.Text, _letterText.Text) = Letter.Of(mail);
        _letterExpire.Text = Letter.TimeLeft(mail);
        _letterTake.SetActive(Letter.IsFull(mail));
        _letterTaken.SetActive(!Letter.IsFull(mail) && mail.Rewards.Count > 0);

        // As wide as the gifts, so that a few stand in the middle; more can be pushed along.
        float width = Math.Min(mail.Rewards.Count, GiftsInSight) * GiftPitch;
        _gifts.Object.Box.SizeDelta = _gifts.Object.Box.SizeDelta with { X = width };
        _gifts.OnFill = (i, row) => ((ItemSlot)row).SetItem(mail.Rewards[i]);
        _gifts.InitData(mail.Rewards.Count, firstSetting: false);
        _scroll.UpdateVisible();

        Stop(nameof(WaitForEnd));
        if (mail.Expires.Year < DateTime.MaxValue.Year) Run(WaitForEnd(mail.Expires));
    }

    /// <summary>A letter whose time is over leaves the window.</summary>
    private IEnumerator WaitForEnd(DateTime end)
    {
        while (Now < end) yield return Wait.Seconds(1);
        Setup(Data.MailList);
    }

    public void OnClickReceiveOne()
    {
        if (_open is { } mail && Letter.IsFull(mail) && Player.HasRoomFor(mail.Rewards)) _ = Take([mail.Seq]);
    }

    /// <summary>Takes everything that still lies in the letters, as far as the bag has room.</summary>
    public void OnClickReceive()
    {
        // One letter that fits is enough. Without any, HasRoomFor tells that the bag is full.
        var first = Full.FirstOrDefault(mail => Player.IsPossibleAddItem(mail.Rewards)) ?? Full.FirstOrDefault();
        if (first != null && Player.HasRoomFor(first.Rewards)) _ = Take([.. Full.Select(mail => mail.Seq)]);
    }

    /// <summary>Until the answer is there, nothing can be taken a second time.</summary>
    private static async Task Take(List<long> letters)
    {
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet);
        try
        {
            var request = new MailIdList { MailIds = letters };
            await NetworkManager.Instance.RequestPromise<LocalResponse.MailReward>("mail/reward", request);
        }
        catch (RequestFailedException e)
        {
            Log.Error("letters: " + e.Message);
        }
    }

    public override void OnPop()
    {
        base.OnPop();
        _mails = [];
        _open = null;
        UIManager.Instance.FindHud<Hud_Lobby>()?.UpdateAlert();
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();   // a letter may have brought equipment
    }
}

/// <summary>A letter in the list: its title, its gifts, and how long it stays.</summary>
public sealed class MailListItem : ScrollItem
{
    /// <summary>How many gifts fit beside the time that is left. More are drawn smaller.</summary>
    private const float GiftsInRow = 5.5f;

    private Label _title = null!, _expire = null!;
    private SceneObject _goDefault = null!, _goCheck = null!, _goGift = null!;
    private SceneObject _gray = null!, _on = null!, _rewardRow = null!;
    private ItemSlot[] _rewards = [];
    [NotCloned] private UserMail? _mailInfo;

    public void Setup(UserMail mail)
    {
        _mailInfo = mail;
        bool isNew = mail.State == 0;
        bool isFull = Letter.IsFull(mail);
        _goDefault.SetActive(isNew);
        _goGift.SetActive(!isNew && isFull);
        _goCheck.SetActive(!isNew && !isFull);
        _gray.SetActive(!isNew && !isFull);
        _on.SetActive(Object.GetInParents<MailPopup>()?.IsOpen(mail) == true);

        int gifts = Math.Min(mail.Rewards.Count, _rewards.Length);
        _rewardRow.Box.Scale = new(Math.Min(1, GiftsInRow / gifts));
        foreach (var (i, slot) in _rewards.Index())
        {
            slot.Object.Parent!.SetActive(i < mail.Rewards.Count);
            if (i >= mail.Rewards.Count) continue;

            slot.SetItem(mail.Rewards[i]);
            // At this size no number could be read; the parchment tells them.
            slot.Object.Find("Item/Amount")?.SetActive(false);
            slot.Object.Find("Equipment/Amount")?.SetActive(false);
        }

        _title.Text = Letter.Of(mail).Title;
        _expire.Text = Letter.TimeLeft(mail);
    }

    /// <summary>A letter that opened by itself counts as read from here on too.</summary>
    public void OnClickViewBtn()
    {
        if (_mailInfo is not { } mail) return;
        Letter.CountAsRead(mail);
        Object.GetInParents<MailPopup>()?.Open(mail);
    }
}

/// <summary>What a letter says in the player's language.</summary>
internal static class Letter
{
    public static bool IsFull(UserMail mail) => mail.Rewards.Count > 0 && mail.State < UserMail.Taken;

    public static void CountAsRead(UserMail mail)
    {
        if (mail.State == 0) NetworkManager.Instance.Request("mail/read", new MailIdList { MailIds = [mail.Seq] });
    }

    public static (string Title, string Content) Of(UserMail mail)
    {
        var message = In(StringHelper.Language) ?? In(Define.LangType.EN) ?? mail.Messages.FirstOrDefault();
        if (message == null) return ("", "");

        // Letters of the game itself name texts; people write them out.
        if (message.Lang != "STRING_KEY") return (Markup.Escape(message.Subject), Markup.Escape(message.Content));

        var subject = StringHelper.GetString(message.Subject);
        if (mail.MailType != Define.MailType.IAP) return (subject, StringHelper.GetString(message.Content));

        return (
            StringHelper.GetStringFormat("우편_상품결제_타이틀", subject),
            StringHelper.GetStringFormat("우편_상품결제_설명", subject, message.Content));

        MailMessage? In(Define.LangType language)
        {
            var name = EnumUtil.GetDescription(language);
            return mail.Messages.Find(other => other.Lang.Equals(name, StringComparison.OrdinalIgnoreCase));
        }
    }

    public static string TimeLeft(UserMail mail)
    {
        bool isEndless = mail.Expires.Year >= DateTime.MaxValue.Year;
        return isEndless ? StringHelper.GetString("공용스트링_무제한") : util.GetRemainTimeExpress(mail.Expires);
    }
}
