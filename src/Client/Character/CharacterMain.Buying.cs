namespace Vantor.Client;

// Choosing a character, and buying one that the player lacks, are one request. The server charges what is missing.
public sealed partial class CharacterMain
{
    private ButtonController _characterAddBtn = null!;
    private SceneObject _characterChangeBtn = null!, _chosen = null!, _lockCharacter = null!;
    private Label _lockText = null!;

    private bool IsCharacterOwned => Player.GetCharacter(selectCharacterId) != null;
    /// <summary>A new character costs the same in whichever skin it is looked at.</summary>
    private ItemForm? Price => CharacterGrowth.GetPrice(IsCharacterOwned ? SelectedSkin.Material : SelectedCharacter.Material);

    private void SetCharacterBtn(CharacterData row, CharacterSkinData skin)
    {
        var character = Player.GetCharacter(row.Id);
        var price = Price;

        bool isOwned = character != null && Player.HasSkin(skin.Id);
        bool isPlayed = row.Id == Player.CurrentCharacterId && skin.Id == character?.CurrentSkinId;
        _characterAddBtn.Object.SetActive(!isOwned && price != null);
        _characterChangeBtn.SetActive(isOwned && !isPlayed);
        _chosen.SetActive(isPlayed);
        _lockCharacter.SetActive(false);
        if (isOwned) return;

        bool isEnough = price != null && Player.CanPay(price);
        // The level counts for a skin of an owned character only: a new character comes in its first skin.
        bool isTooLow = character?.Level < skin.LimitLevel;
        bool isOpen = Player.HasOpened(row) && !isTooLow;

        var obstacle = Obstacle(row, skin, character, isEnough);
        _lockCharacter.SetActive(obstacle != null);
        _lockText.Text = obstacle ?? "";
        if (price == null) return;

        // The button names what is sold: a new character, in whichever skin it is looked at, or a skin.
        _characterAddBtn.Offer(price, character == null ? row.NameKey : skin.Name, isOpen);
        if (isEnough && isOpen) _characterAddBtn._btnAction = OnClickBuyCharacter;
        else _characterAddBtn._btnAction = () => OnClickCanNotPurchease(isOpen);
    }

    /// <summary>
    /// What keeps the player from the chosen skin, in words; null for nothing. A new character begins at level 1 in its
    /// first skin: for its other skins the words say which level brings them.
    /// </summary>
    private static string? Obstacle(CharacterData row, CharacterSkinData skin, UserCharacter? character, bool isEnough)
    {
        var name = StringHelper.GetString(row.NameKey);
        if (!row.IsReleased()) return StringHelper.GetString("캐릭터씬_신규컨텐츠_출시준비중");

        if (character == null && !Player.HasOpened(row))
        {
            var chapters = StringHelper.ListOf(util.GetUnlockChapterName(row) ?? []);
            return StringHelper.GetStringFormat("캐릭터씬_해금챕터미달", name, chapters);
        }

        int level = character?.Level ?? 1;
        if (level < skin.LimitLevel) return StringHelper.GetStringFormat("캐릭터씬_해금레벨미달", name, skin.LimitLevel);

        return character == null && !isEnough ? StringHelper.GetString("토스트_구매재화부족_공용") : null;
    }

    private static void OnClickCanNotPurchease(bool isOpen) =>
        UIManager.Instance.SetToastMessage(isOpen ? "토스트_구매재화부족_공용" : "토스트_캐릭터씬_해금조건");

    public void OnClickBuyCharacter()
    {
        if (Price is not { } price) return;

        // A new one comes in its first skin: show that one.
        if (!IsCharacterOwned && currentSkinDataIndex > 0) ChangeChar(selectCharacterId, _skinData[0].Id);

        var question = IsCharacterOwned
            ? StringHelper.GetStringFormat("캐릭터씬_스킨구매안내", StringHelper.GetString(SelectedSkin.Name))
            : StringHelper.GetStringFormat("캐릭터씬_캐릭터구매안내", StringHelper.GetString(SelectedCharacter.NameKey));
        UIManager.Instance.PushPopup<MessageBoxCurrency>()?.Setup(
            MessageBoxType.OkCancel, MessageBoxPurpose.Buy, price, question, OnClickSelect,
            title: Hud_Lobby.GetTitleString(Define.LobbyState.Character));
    }

    public void OnClickSelect()
    {
        var request = new ChangeCharacter { CharacterId = selectCharacterId, SkinId = selectSkinId };
        NetworkManager.Instance.Request("character/change-character", request);
    }

    public void OpenSkinMaterialInfo()
    {
        if (Price is { } price) ItemInfoPopup.TellAbout(price);
    }
}
