namespace Vantor.Client;

/// <summary>A room of the lobby: its name, or the level that opens it.</summary>
public sealed class LobbyRoom : Component
{
    public int _lobbyDataInfoID;
    private SceneObject _selectObj = null!, _goUnlock = null!, _infoBubble = null!;
    private Label _infoBubbleText = null!, _name = null!;
    private Label? _unlockText;
    private ClipPlayer _ani => Object.Get<ClipPlayer>()!;
    private Image _picture = null!, _icon = null!;

    public Sprite? Picture { set => _picture.Sprite = value; }
    public Sprite? Icon { set => _icon.Sprite = value; }

    public int Id => _lobbyDataInfoID;
    public bool IsExplained => _infoBubble.ActiveSelf;

    public void Setup(int level, bool levelUpWaits)
    {
        var info = Table.Get<TableLobbyInfo>().GetData(_lobbyDataInfoID)!;
        _name.Text = StringHelper.GetString(info.NameString);
        _selectObj.SetActive(false);
        bool open = level >= info.UnlockLevel;
        _infoBubbleText.Text = open ? _name.Text : StringHelper.GetStringFormat(info.UnlockString, info.UnlockLevel);
        if (_unlockText != null) _unlockText.Text = $"Lv.{info.UnlockLevel}";
        if (!open) _goUnlock.SetActive(true);
        else if (levelUpWaits || info.UnlockLevel != level || !_goUnlock.ActiveSelf) { Play("off"); _goUnlock.SetActive(false); }
        else Run(util.WaitAnimation(_goUnlock.Get<ClipPlayer>(), "Lobby_Unlock", () => _goUnlock.SetActive(false)));
    }

    public void Select() { Play("on"); _selectObj.SetActive(true); _infoBubble.SetActive(true); }
    public void Unselect() { _selectObj.SetActive(false); _infoBubble.SetActive(false); }
    public void Explain(bool show) { _infoBubble.SetActive(show); Play(show ? "on" : "off"); }
    public void Play(string clip) { if (_ani.Object.IsActive) _ani.Play(clip); }
}
