namespace Vantor.Client;

/// <summary>Who the player is: name, level, hero.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_PlayerInfo_Popup")]
public sealed class LobbyPlayerInfoPopup : UIBasePopup
{
    private Label _textNickName = null!, _textUserLevel = null!, _textNowUserExp = null!, _textNextUserExp = null!, _TextCharacterName = null!;
    private Image _sliderExp = null!;
    private CharacterThumbnail _thumbnail = null!;

    public void Setup()
    {
        SetNickname(Player.NickName);
        _textUserLevel.Text = $"{Player.GetUserLevel()}";
        (_textNowUserExp.Text, _textNextUserExp.Text, _sliderExp.Fill) = util.GetLevelProgress();
        _thumbnail.Setup(Player.GetCurrentCharacter()?.Id ?? -1, Player.GetCurrentSkinData(), false, null);
        _TextCharacterName.Text = StringHelper.GetString(Player.GetCurrentSkinData()?.Name ?? "");
    }

    public void SetNickname(string nickname) => _textNickName.Text = Markup.Escape(nickname);

    public void OnClickNickName()
    {
        if (UIManager.Instance.FindPopup<NickNameSettingPopup>() == null) UIManager.Instance.PushPopup<NickNameSettingPopup>()?.Setup();
    }

    public void OnClickMoveCharacterRoot() => _ = InventoryPopup.Open();
}

/// <summary>A new level, and what it has opened.</summary>
[UIResourceKey("Prefab/Lobby/Lobby_PlayerLevelUp_Popup")]
public sealed class LobbyPlayerLevelUpPopup : UIBasePopup
{
    private Label _beforeTextUserLevel = null!, _currentTextUserLevel = null!, _levelupInfoAlert = null!, _openedList = null!;
    private SceneObject _alertLevelupInfoObj = null!, _moveBtn = null!;
    private Image _room = null!;
    private Image[] _cloth = [];
    [NotCloned] private UserLevelData? _data;

    public void Setup(int level)
    {
        int before = Data.LevelBefore ?? level - 1;
        (_beforeTextUserLevel.Text, _currentTextUserLevel.Text) = ($"{before}", $"{level}");
        var opened = Enumerable.Range(before + 1, level - before).Select(step => Table.Get<TableUserLevel>().GetUserLevelData(step)).Where(row => !string.IsNullOrEmpty(row?.AlertString)).ToList();
        _data = opened.LastOrDefault();
        Cookie.SetInt("CHAPTER_UNLOCK_LEVEL_CONDITION", level);
        Cookie.Save();
        // The equipment room shows a slot that has opened once.
        foreach (var row in Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetRows())
            foreach (var (step, needed) in (util.GetUserSlotUnlockLevels(row.UnlockLevels) ?? []).Index())
                if (needed > before && needed <= level) Data.EquipmentUnlockEffect[row.Id, step] = Player.EquipmentUnlockPopup = true;
        _alertLevelupInfoObj.SetActive(_data != null);
        if (_data == null) return;
        // The door opens before the player's eyes.
        var (name, curtain) = _data.Move switch
        {
            MissionMoveType.Scene_Inventory => ("equipment", "equipment"),
            MissionMoveType.Scene_Char => ("character", "character"),
            MissionMoveType.Scene_WorkShop => ("workshop", "workshop"),
            MissionMoveType.Popup_BattlePass => ("pass", "library"),
            MissionMoveType.Scene_Craft => ("craft", "workshop"),
            MissionMoveType.Scene_Multi => ("arena", "arena"),
            MissionMoveType.Scene_Event => ("festival", "library"),
            _ => (null, ""),
        };
        bool isDoor = name != null && opened.Count == 1;
        _room.Object.Parent!.SetActive(isDoor);
        _levelupInfoAlert.Object.SetActive(isDoor);
        _openedList.Object.SetActive(!isDoor);
        _levelupInfoAlert.Text = _openedList.Text = string.Join('\n', opened.Select(row => StringHelper.GetString(row!.AlertString)));
        if (isDoor && World.Assets.Get<Atlas>(Atlas.Address("Atlas_Lobby")) is { } atlas)
        {
            _room.Sprite = atlas["room_" + name];
            foreach (var cloth in _cloth) cloth.Sprite = atlas["curtain_" + curtain];
        }
        // A lesson in the lobby will show the way.
        _moveBtn.SetActive(!Lobby_Root.IsLessonDue(level));
    }

    public void BtnAction() => _ = UIManager.Instance.ContentsMove(_data?.Move ?? MissionMoveType.None, Close);

    public override bool OnPreBack() { Close(); return false; }

    public override void Close()
    {
        Data.LevelBefore = null;   // the lobby sets itself up for the new level when it is in sight
        base.Close();
    }
}
