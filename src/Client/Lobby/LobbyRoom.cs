using System.Collections;

namespace Vantor.Client;

/// <summary>A room of the lobby: its name, what it is for, or the level that opens it.</summary>
public sealed class LobbyRoom : Component, IExplains
{
    public int _lobbyDataInfoID;
    private SceneObject _goUnlock = null!, _infoBubble = null!;
    private SceneObject? _selectObj, _goLevel, _alert;
    private Label _infoBubbleText = null!, _name = null!;
    private Label? _unlockText;
    private Image _picture = null!;
    private Image? _icon;
    private Image[] _cloth = [];
    private SceneObject? _note, _noteSign;
    private Image? _noteIcon;
    private LeagueLight? _noteLight;
    private Label? _noteText;
    private Puppet? _resident;
    private bool _isOpen;

    public Sprite? Picture { set => _picture.Sprite = value; }
    public Sprite? Icon { set => _icon!.Sprite = value; }

    /// <summary>What hangs before the room while it is closed.</summary>
    public Sprite? Curtain
    {
        set
        {
            foreach (var half in _cloth) half.Sprite = value;
        }
    }

    /// <summary>Who lives there, and how far from the middle.</summary>
    public PuppetData? Resident { set => _resident!.Data = value; }
    public float ResidentAt { set => _resident!.Object.Box.X = value; }

    /// <summary>How far aside its bubble floats, so that neighbours do not cover each other.</summary>
    public float BubbleAt { set => _infoBubble.Box.X = value; }

    /// <summary>The rank of its mark among those of the hall.</summary>
    public int MarkRank { set => _alert!.Get<CallingMark>()!.Rank = value; }

    public int Id => _lobbyDataInfoID;
    public bool IsExplained => _infoBubble.ActiveSelf;
    /// <summary>Its curtain is just rising.</summary>
    public bool IsOpening => _isOpen && _goUnlock.ActiveSelf;

    bool IExplains.IsOpen => IsExplained;

    void IExplains.Close()
    {
        Unselect();
        Play("off");
    }

    private ClipPlayer Clips => Object.Get<ClipPlayer>()!;

    /// <summary>Shows whether the room is open at a level. One that has opened since the level before throws off its lock.</summary>
    public void Setup(int level, int before)
    {
        var info = Table.Get<TableLobbyInfo>().GetData(_lobbyDataInfoID)!;
        bool open = level >= info.UnlockLevel;
        _isOpen = open;

        _name.Text = Hud_Lobby.GetTitleString((Define.LobbyState)Id);
        _infoBubbleText.Text = open
            ? StringHelper.GetString(info.NameString)
            : StringHelper.GetStringFormat(info.UnlockString, info.UnlockLevel);
        if (_unlockText != null) _unlockText.Text = $"Lv.{info.UnlockLevel}";
        _selectObj?.SetActive(false);
        _goLevel?.SetActive(!open);

        var unlock = _goUnlock.Get<ClipPlayer>()!;
        if (!open)
        {
            _goUnlock.SetActive(true);
            // Back to its start: the room may have opened for another player before.
            unlock.Show("Lobby_Unlock", 0);
            return;
        }

        Play("off");
        bool opensNow = _goUnlock.ActiveSelf && info.UnlockLevel > before && Object.IsActive;
        if (!opensNow)
        {
            _goUnlock.SetActive(false);
            return;
        }
        SoundManager.Instance.PlayFx("FX_Shop_Box_Open.wav");
        Run(util.WaitAnimation(unlock, "Lobby_Unlock", () => _goUnlock.SetActive(false)));
    }

    // Who leaves the hall while the curtain rises finds it gone.
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (_isOpen) _goUnlock.SetActive(false);
    }

    /// <summary>Something waits inside. A room that is still closed promises nothing.</summary>
    public void Mark(bool alert) => _alert?.SetActive(alert && _isOpen);

    /// <summary>A note on the door: a league's sign in its light, a few words, or neither.</summary>
    public void Tell(RankLeagueSettingData? league, string? words)
    {
        _note?.SetActive(league != null || words != null);
        _noteSign?.SetActive(league != null);
        if (league != null) _noteIcon?.SetSprite("Atlas_Common", league.Tier_Image);
        _ = _noteLight?.Show(league);
        if (_noteText != null)
        {
            _noteText.Object.SetActive(words != null);
            _noteText.Text = words ?? "";
        }
    }

    public void Select()
    {
        Play("on");
        _selectObj?.SetActive(true);
        _infoBubble.SetActive(true);
    }

    public void Unselect()
    {
        _selectObj?.SetActive(false);
        _infoBubble.SetActive(false);
    }

    public void Calm()
    {
        Unselect();
        Play("idle");
    }

    public void Explain(bool show)
    {
        _infoBubble.SetActive(show);
        Play(show ? "on" : "off");
    }

    public void Play(string clip)
    {
        if (Object.IsActive) Clips.Play(clip);
    }

    /// <summary>Something in the room moves, though nobody is there.</summary>
    public void Stir()
    {
        if (!Object.IsActive) return;

        Run(Once());
        if (_resident is { } who)
        {
            who.Set("win");
            who.Add("idle", loop: true);
        }

        IEnumerator Once()
        {
            yield return Clips.Played("idle_random");
            if (!Clips.IsPlaying()) Play("off");
        }
    }
}
