/*
 * Keeps one selected character and skin, and makes the two scroll lists, the figure and the info
 * panels follow them. Setup starts from the character that is played; after that, list taps, the
 * arrows and RefreshPage go through ChangeChar, which stores both ids, reloads the skin rows when
 * the character changes and calls ShowCharacter and ShowSkin. The lists keep no selection of their
 * own: their fill callbacks compare each row with the shared ids, so the ids must be set before a
 * list is redrawn. Setup also binds those callbacks and therefore has to come before the lists can
 * fill a cell.
 */
namespace Vantor.Client;

/// <summary>
/// The dressing room: every character with all skins, who of them is played, and the ways to win the others.
/// This file: what is chosen and shown. Buying has a file of its own, and so have the panels.
/// </summary>
[UIResourceKey("Prefab/Character/Character_Root")]
public sealed partial class CharacterMain : UIBasePage
{
    private CharacterMain_StatusInfo _charRightInfo = null!;
    private CharacterMain_MissionInfo _charMissionInfo = null!;
    private CharacterMain_SkinStatInfo _charSkinInfo = null!;
    private CharacterMain_StatHelpInfo _charStatHelpInfo = null!;
    private InfiniteScroll _charScrollList = null!, _charSkinScrollList = null!;
    private CharacterFigure _spineRoot = null!;
    private Button _left = null!, _right = null!;
    private SceneObject _skinBtn = null!, _bottomArea = null!, _characterHelpBtn = null!;
    private Label _skinNameText = null!;
    private Image _skinIconImage = null!, _moveDictionaryBtnImg = null!, _levelupInfoBtnImg = null!;
    private Atlas _characterIconAtlas = null!;

    [NotCloned] private List<CharacterData> _characterDatas = [];
    [NotCloned] private List<CharacterSkinData> _skinData = [];
    /// <summary>
    /// Zero stands for no selection; OnTop tests for it before it refreshes.
    /// </summary>
    private int selectCharacterId;
    private string selectSkinId = "";

    /// <summary>The place of the chosen skin among those of its character.</summary>
    private int currentSkinDataIndex => _skinData.FindIndex(skin => skin.Id == selectSkinId);
    /// <summary>
    /// Looked up afresh at each use. The ! only quiets the compiler, so a caller needs a selection
    /// whose row exists.
    /// </summary>
    private CharacterData SelectedCharacter => Table.Get<TableCharacterData>().GetData(selectCharacterId)!;
    /// <summary>
    /// Throws when the chosen skin is not among the rows, because the index is then -1. ChangeChar
    /// tests the index before it reads this.
    /// </summary>
    private CharacterSkinData SelectedSkin => _skinData[currentSkinDataIndex];

    public CharacterMain_MissionInfo Missions => _charMissionInfo;

    // ---- coming and going ----

    public override void OnPush()
    {
        base.OnPush();
        // While this is zero, OnTop leaves the page alone; ChangeChar gives it a real id.
        selectCharacterId = 0;
        Data.ReqEnterUIGuideMission("캐릭터");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.Character;

    public override void OnTop()
    {
        base.OnTop();
        if (selectCharacterId != 0) RefreshPage();   // back from the shop, the player may be able to pay
    }

    /// <summary>
    /// ChangeChar does not refill these two panels, so they are closed when the skin changes rather
    /// than left with the words of the former one.
    /// </summary>
    private void CloseInfo()
    {
        _charSkinInfo.OnClick_Close();
        _charStatHelpInfo.OnClickClose();
    }

    /// <summary>Shows the character that is played, in its skin. Also after something was bought or chosen.</summary>
    public void Setup()
    {
        // The place of a row in this list is its cell index, on which OnFillCharList and the
        // scroll target below both rely.
        _characterDatas = [.. Table.Get<TableCharacterData>().GetRows()];
        CloseInfo();
        _charScrollList.OnFill = OnFillCharList;
        _charSkinScrollList.OnFill = OnFillCharSkinList;
        // Clearing both ids makes ChangeChar treat the played character as a new one, so its skin
        // rows are loaded again even if it was selected before.
        selectCharacterId = 0;
        selectSkinId = "";
        // Without a played character the selection stays empty and the character list is not
        // initialised.
        if (Player.GetCurrentCharacter() is not { } current) return;

        // The selection comes before InitData, because OnFillCharList marks a cell by comparing it
        // with selectCharacterId.
        ChangeChar(current.Id, current.CurrentSkinId);
        _charScrollList.InitData(_characterDatas.Count, firstSetting: true);
        _charScrollList.SetVerticalTargetPos(_characterDatas.FindIndex(row => row.Id == current.Id));
    }

    /// <summary>Shows the same selection again, after it has grown.</summary>
    public void RefreshPage() => ChangeChar(selectCharacterId, selectSkinId);

    // ---- choosing ----

    public void ChangeChar(int characterId, string skinId)
    {
        // RefreshPage passes the skin that is already chosen, so a mere redraw leaves an open info
        // panel open.
        if (skinId != selectSkinId) CloseInfo();
        selectSkinId = skinId;
        if (characterId == selectCharacterId)
        {
            // The skin rows are the same as before; only locks and marks can differ, so the
            // visible cells are filled again and the scroll position is not set.
            _charSkinScrollList.UpdateVisible();
        }
        else
        {
            selectCharacterId = characterId;
            // A character without skin rows gets an empty list. The index is then -1, and the test
            // further down ends the method.
            _skinData = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(characterId) ?? [];
            _charSkinScrollList.InitData(_skinData.Count, firstSetting: false);
            // Only a place past the first is scrolled to; zero, and -1 for a skin that is not
            // among the rows, leave the list as InitData set it.
            if (currentSkinDataIndex > 0) _charSkinScrollList.MoveToData(currentSkinDataIndex);
        }
        _charScrollList.UpdateVisible();

        // By now the ids are stored and both lists redrawn; on this exit only the figure and the
        // panels keep what they showed. The index test also guards SelectedSkin below.
        if (currentSkinDataIndex < 0 || Table.Get<TableCharacterData>().GetData(characterId) is not { } row)
        {
            Log.Error($"not found select character skin table data (characterid: {characterId}  skinid : {skinId})");
            return;
        }
        ShowCharacter(row);
        ShowSkin(row, SelectedSkin);
    }

    private void ShowCharacter(CharacterData row)
    {
        _charRightInfo.Setup(row, selectSkinId);
        _charMissionInfo.Setup(row);
        // The help panel refuses a character that the player lacks, so its button is hidden by the
        // same test.
        _characterHelpBtn.SetActive(Player.GetCharacter(row.Id) != null);

        // An unreleased character can be looked at, but its bottom area is hidden and two buttons
        // turn grey. Grey is only a look: the click handlers test IsReleased themselves.
        bool released = row.IsReleased();
        _bottomArea.SetActive(released);
        _moveDictionaryBtnImg.SetSpriteGrayScale(!released);
        _levelupInfoBtnImg.SetSpriteGrayScale(!released);
    }

    private void ShowSkin(CharacterData row, CharacterSkinData skin)
    {
        bool released = row.IsReleased();
        // A skin with four zero stats and the card id "-1" has nothing to tell, so the button to
        // its info panel is hidden.
        bool hasBonus = HasCard(skin) || PlayerStats.Four.Any(stat => skin.GetStat(stat) != 0);
        _spineRoot.SpineSet(skin);
        _skinBtn.SetActive(released && hasBonus);
        _skinNameText.Text = StringHelper.GetString(skin.Name);
        _skinIconImage.Object.SetActive(released);
        _skinIconImage.Sprite = _characterIconAtlas[$"C_{skin.Resources}_Face"];
        SetCharacterBtn(row, skin);

        // With three skins, index 0 shows only the right arrow, 1 shows both and 2 only the left;
        // a single skin shows neither.
        _left.Object.SetActive(currentSkinDataIndex > 0);
        _right.Object.SetActive(currentSkinDataIndex < _skinData.Count - 1);
    }

    /// <summary>Some skins bring a card.</summary>
    internal static bool HasCard(CharacterSkinData skin) => skin.UnlockCard is not ("" or "-1");

    private void OnFillCharList(int index, ScrollItem item)
    {
        var row = _characterDatas[index];
        // Serves as the portrait and as the skin that a tap selects. If the character has no skin
        // rows it is null, and OnClickCharItem ignores the tap.
        var firstSkin = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(row.Id)?.FirstOrDefault();
        var cell = (CharacterThumbnail)item;
        cell.Object.Name = $"Character_{row.Id}";
        cell.Setup(row.Id, firstSkin, islock: Player.GetCharacter(row.Id) == null, onClick: null);
        // The event and the mark must be set after Setup, which clears both.
        cell.OnClickThumnailEvent = OnClickCharItem;
        cell.SetSelect(row.Id == selectCharacterId);
    }

    private void OnFillCharSkinList(int index, ScrollItem item)
    {
        var skin = _skinData[index];
        var cell = (CharacterThumbnail)item;
        // The lock here tells whether this skin is owned, while the character list asks whether
        // the character is.
        cell.Setup(skin.CharacterId, skin, islock: !Player.HasSkin(skin.Id), onClick: null);
        cell.OnClickThumnailEvent = OnClickCharSkinItem;
        cell.SetSelect(skin.Id == selectSkinId);
    }

    /// <summary>Another character comes in its first skin.</summary>
    private void OnClickCharItem(CharacterThumbnail cell)
    {
        if (cell.SkinData is { } skin && cell.CharacterId != selectCharacterId) ChangeChar(cell.CharacterId, skin.Id);
    }

    private void OnClickCharSkinItem(CharacterThumbnail cell)
    {
        // Ownership is not asked, so a locked skin can be looked at too. A tap on the chosen skin
        // does nothing.
        if (cell.SkinData is { } skin && skin.Id != selectSkinId) ChangeChar(cell.CharacterId, skin.Id);
    }

    public void OnClickLeft() => Step(-1);
    public void OnClickRight() => Step(1);

    private void Step(int by)
    {
        // Stepping ends at either side instead of going round: from index 0, a step of -1 gives -1
        // and returns.
        int to = currentSkinDataIndex + by;
        if (to < 0 || to >= _skinData.Count) return;
        ChangeChar(selectCharacterId, _skinData[to].Id);
        _charSkinScrollList.MoveToData(to - 1);   // in sight, with the one before it
    }

    // ---- what else there is to know ----

    public void OnClickSkinInfo() => _charSkinInfo.Setup(selectSkinId);
    public void OnClickCharacterStatHelp() => _charStatHelpInfo.Setup(selectCharacterId);

    public void OnClickLevelupInfo()
    {
        // The button is only greyed for an unreleased character, so the tap has to be turned away
        // here.
        if (!SelectedCharacter.IsReleased()) return;
        // A character that the player lacks is shown from its first level on.
        var character = Player.GetCharacter(selectCharacterId) ?? new UserCharacter { Id = selectCharacterId, Level = 1 };
        UIManager.Instance.PushPopup<CharacterLevelUpInfoPopup>()?.Setup(SelectedCharacter, character);
    }

    public void OnClickCardDictionary()
    {
        // A missing table row gives level 0, which holds back no player whose level is zero or
        // more.
        int level = Table.Get<TableLobbyInfo>().GetData((int)Define.LobbyState.Dictionary)?.UnlockLevel ?? 0;
        // The level is tested first and answered with a message; an unreleased character is then
        // passed over without one.
        if (Player.GetUserLevel() < level) MessageBoxConfirm.Notify("OK팝업_컨텐츠_오픈레벨", onClickOK: null, level);
        else if (SelectedCharacter.IsReleased()) _ = OpenCards(selectCharacterId);
    }

    /// <summary>
    /// The id comes in as an argument, so a selection that changes while the dictionary opens does
    /// not alter whose cards are shown.
    /// </summary>
    private static async Task OpenCards(int characterId)
    {
        var book = await DictionaryRoot.Open<DictionaryCardPopup>();
        book?.OpenAt(characterId);
    }
}
