/*
 * Shows the player's profile and celebrates a new level. The profile reads the current player when
 * it is set up and leads on to renaming and the inventory. The celebration takes the levels after
 * Data.LevelBefore up to the new one, lists what they opened and marks new equipment slots.
 * Closing it clears Data.LevelBefore, and Lobby_Root then sets itself up again for the new level.
 */
namespace Vantor.Client;

/// <summary>Who the player is: name, level, hero.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_PlayerInfo_Popup")]
public sealed class LobbyPlayerInfoPopup : UIBasePopup
{
    private Label _textNickName = null!, _textUserLevel = null!, _TextCharacterName = null!;
    private Label _textNowUserExp = null!, _textNextUserExp = null!;
    private Image _sliderExp = null!;
    private CharacterThumbnail _thumbnail = null!;

    public void Setup()
    {
        var skin = Player.GetCurrentSkinData();
        SetNickname(Player.NickName);
        _textUserLevel.Text = $"{Player.GetUserLevel()}";
        (_textNowUserExp.Text, _textNextUserExp.Text, _sliderExp.Fill) = util.GetLevelProgress();
        _thumbnail.Setup(Player.GetCurrentCharacter()?.Id ?? -1, skin, islock: false, onClick: null);
        _TextCharacterName.Text = StringHelper.GetString(skin?.Name ?? "");
    }

    /// <summary>
    /// The label reads markup, so a name is escaped to appear as it was typed.
    /// </summary>
    public void SetNickname(string nickname) => _textNickName.Text = Markup.Escape(nickname);

    public void OnClickNickName()
    {
        // A second press while the popup is open would otherwise stack another one and start with
        // an empty field.
        if (UIManager.Instance.FindPopup<NickNameSettingPopup>() != null) return;
        UIManager.Instance.PushPopup<NickNameSettingPopup>()?.Setup();
    }

    public void OnClickMoveCharacterRoot() => _ = InventoryPopup.Open();
}

/// <summary>A new level, and what it has opened.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_PlayerLevelUp_Popup")]
public sealed class LobbyPlayerLevelUpPopup : UIBasePopup
{
    private Label _beforeTextUserLevel = null!, _currentTextUserLevel = null!;
    private Label _levelupInfoAlert = null!, _openedList = null!;
    private SceneObject _alertLevelupInfoObj = null!, _moveBtn = null!;
    private Image _room = null!;
    private Image[] _cloth = [];
    /// <summary>
    /// The last opened row that has words, kept for BtnAction; null when the new levels bring none.
    /// </summary>
    [NotCloned] private UserLevelData? _data;

    public void Setup(int level)
    {
        // Several levels can be gained at once; without a remembered level, a single step is
        // assumed.
        int before = Data.LevelBefore ?? level - 1;
        _beforeTextUserLevel.Text = $"{before}";
        _currentTextUserLevel.Text = $"{level}";
        Cookie.SetInt("CHAPTER_UNLOCK_LEVEL_CONDITION", level);
        Cookie.Save();
        // Must come before the early return below: a slot can open at a level that has no words of
        // its own.
        RememberSlots(before, level);

        // The old level is left out and the new one counts: going from 4 to 6 takes the rows of 5
        // and 6.
        var opened = Table.Get<TableUserLevel>().GetRows().FindAll(row =>
            row.Level > before && row.Level <= level && !string.IsNullOrEmpty(row.AlertString));
        _data = opened.LastOrDefault();
        _alertLevelupInfoObj.SetActive(_data != null);
        if (_data == null) return;

        var (room, curtain) = DoorTo(_data.Move);
        // The curtain picture fits one room only. Two openings, or one whose place has no picture,
        // are shown as a list instead.
        bool isDoor = room != null && opened.Count == 1;
        _room.Object.Parent!.SetActive(isDoor);
        _levelupInfoAlert.Object.SetActive(isDoor);
        _openedList.Object.SetActive(!isDoor);

        var words = string.Join('\n', opened.Select(row => StringHelper.GetString(row.AlertString)));
        _levelupInfoAlert.Text = words;
        _openedList.Text = words;

        if (isDoor && World.Assets.Get<Atlas>(Atlas.Address("Atlas_Lobby")) is { } atlas)
        {
            _room.Sprite = atlas["room_" + room];
            foreach (var cloth in _cloth) cloth.Sprite = atlas["curtain_" + curtain];
        }
        // No button there, when a lesson in the lobby is about to show the way.
        _moveBtn.SetActive(!Lobby_Root.IsLessonDue(level));
    }

    /// <summary>The equipment room shows once that a slot has opened.</summary>
    private static void RememberSlots(int before, int level)
    {
        foreach (var row in Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetRows())
        {
            var levels = util.GetUserSlotUnlockLevels(row.UnlockLevels) ?? [];
            int places = Player.GetOpenPlaces((EquipmentType)row.Id);   // of a season it stays at one
            // Levels beyond the open places are cut off first; step then counts the remaining ones
            // from 0 within this equipment type.
            foreach (var (step, needed) in levels.Take(places).Index())
            {
                // The same range as in Setup: from 4 to 6, a slot needing 4 was marked earlier and
                // one needing 7 must wait.
                if (needed <= before || needed > level) continue;
                Data.EquipmentUnlockEffect[row.Id, step] = true;
                Player.EquipmentUnlockPopup = true;
            }
        }
    }

    /// <summary>The picture of the room whose door opens before the player's eyes, and its curtain.</summary>
    private static (string? Room, string? Curtain) DoorTo(MissionMoveType place) => place switch
    {
        MissionMoveType.Scene_Inventory => ("equipment", "equipment"),
        MissionMoveType.Scene_Char => ("character", "character"),
        MissionMoveType.Scene_WorkShop => ("workshop", "workshop"),
        MissionMoveType.Popup_BattlePass => ("pass", "library"),
        MissionMoveType.Scene_Craft => ("craft", "workshop"),
        MissionMoveType.Scene_Multi => ("arena", "arena"),
        MissionMoveType.Scene_Event => ("festival", "library"),
        _ => (null, null),
    };

    public void BtnAction() => _ = UIManager.Instance.ContentsMove(_data?.Move ?? MissionMoveType.None, Close);

    /// <summary>
    /// The back key goes through Close so that Data.LevelBefore is cleared; false because the popup
    /// has already closed itself.
    /// </summary>
    public override bool OnPreBack()
    {
        Close();
        return false;
    }

    public override void Close()
    {
        Data.LevelBefore = null;   // the lobby sets itself up for the new level when it is in sight
        base.Close();
    }
}
