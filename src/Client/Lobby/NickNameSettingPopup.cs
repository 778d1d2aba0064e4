namespace Vantor.Client;

/// <summary>
/// Chooses another name: first the rules on this side, then the server's word that it is free, then the change.
/// The first change costs nothing.
/// </summary>
[UIResourceKey("Prefab/Lobby/Lobby_NicknameSetting_Popup")]
public sealed class NickNameSettingPopup : UIBasePopup
{
    private TextField _InputField = null!;
    private Label _textNum = null!;
    private SceneObject _goFreeBtn = null!, _goPaidBtn = null!;
    private Button _btnFree = null!;
    private ButtonController _btn = null!;
    /// <summary>The name that the server looks for; one may have typed on since.</summary>
    private string _asked = "";

    private static bool Free => Player.NicknameChangeCount == 0;

    private static ItemForm Price => new()
    {
        itemType = Define.ITEM_TYPE.ITEM_TYPE_CASH,
        itemId = "0",
        itemValue = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.NICKNAME_CHANGE_PRICE),
    };

    public void Setup()
    {
        _InputField.Text = "";
        OnChangeInputField("");
    }

    /// <summary>Any edit takes back what the server has allowed.</summary>
    public void OnChangeInputField(string text)
    {
        AllowChange(false);
        _textNum.Text = $"({text.Length}/{NicknameRules.MaxLength})";
    }

    private void AllowChange(bool allowed)
    {
        _goFreeBtn.SetActive(Free);
        _goPaidBtn.SetActive(!Free);
        _btnFree.SetButtonGrayScaleAndEnable(!allowed);
        _btnFree.Clicked = allowed ? OnClickChange : null;
        if (Free) return;
        _btn._btnAction = allowed ? OnClickChange : null;
        _btn.Offer(Price, isOpen: allowed);
    }

    public void OnClickCheck()
    {
        var name = _InputField.Text;
        if (name.Equals(Player.NickName, StringComparison.OrdinalIgnoreCase))
        {
            UIManager.Instance.SetToastMessage("토스트_닉네임_현재닉네임");
            return;
        }

        var fault = NicknameRules.Check(name) switch
        {
            NicknameRules.Fault.TooShort => "팝업문구_닉네임최소글자안내",
            NicknameRules.Fault.SpecialCharacter => "팝업문구_닉네임특수문자안내",
            NicknameRules.Fault.ForeignCharacter => "팝업문구_닉네임사용불가문자안내",
            _ when !NickNameFilter.Instance.CheckNickName(name) => "OK팝업_유저정보_부적절닉네임",
            _ => null,
        };
        if (fault != null)
        {
            MessageBoxConfirm.Notify(fault);
            return;
        }
        _asked = name;
        NetworkManager.Instance.Request("outgame/nickname-validation", new NicknameValidation { Nickname = name });
    }

    /// <summary>The server has looked whether the name is free.</summary>
    public void SetCheck(bool allowed)
    {
        if (!allowed || _InputField.Text != _asked) return;
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("팝업문구_닉네임사용가능안내", isPositive: true);
        AllowChange(true);
    }

    /// <summary>Only a change that costs something is asked about once more.</summary>
    public void OnClickChange()
    {
        var name = _InputField.Text;
        if (Free) Change();
        else if (util.EnoughItems([Price], util.MessageType.Box)) MessageBoxConfirm.Ask("팝업문구_닉네임변경확인", Change, name);

        void Change() => NetworkManager.Instance.Request("outgame/nickname-update", new NicknameUpdate { Nickname = name });
    }
}

/// <summary>Words that no name may contain.</summary>
public sealed class NickNameFilter : Singleton<NickNameFilter>
{
    private readonly List<string> blackList = [];

    public NickNameFilter()
    {
        var file = World.Current.Assets.PathOf("tables/NickNameFilter.txt");
        if (!File.Exists(file)) return;

        foreach (var line in File.ReadLines(file))
        {
            // An empty line would be found in every name.
            if (!string.IsNullOrWhiteSpace(line)) blackList.Add(line.Trim().ToLowerInvariant());
        }
    }

    /// <summary>True for a name without any such word.</summary>
    public bool CheckNickName(string name)
    {
        var lower = name.ToLowerInvariant();
        return !blackList.Exists(word => lower.Contains(word));
    }
}
