/*
 * Announces a newly won skin in one or two steps: the figure with its stat gains, then the card if
 * there is one. Setup fills both steps at once and notes in _hasCard whether the second exists.
 * The button and the back key both go through OnClickConfirm, which turns to the card or closes
 * the popup.
 */
namespace Vantor.Client;

/// <summary>A new skin or friend, what it adds to its character's stats, and the card that it brings.</summary>
[UIResourceKey("Prefab/Common/Common_CharacterSkinUnlockResult_Popup")]
public sealed class CharacterSkinUnlockResultPopup : UIBaseFullPopup
{
    private SceneObject characterRoot = null!, cardRoot = null!;
    private Label _headText = null!, _titleText = null!, _addTitleText = null!;
    private CharacterFigure _spineRoot = null!;
    private CharacterStat[] _statInfos = [];
    private CommonNormalCard _cardSlot = null!;
    /// <summary>
    /// Kept from Setup for the later tap, which decides by it whether a second step follows.
    /// </summary>
    private bool _hasCard;

    /// <summary>Before the skin counts as owned: the stats are shown as they were.</summary>
    public void Setup(string skinId)
    {
        characterRoot.SetActive(true);
        cardRoot.SetActive(false);
        // The character must already be in Player's record, although the new skin must not be; if
        // the skin or the character is not found, the popup closes at once.
        if (Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skinId) is not { } skin
            || Player.GetCharacter(skin.CharacterId) is not { } character)
        {
            Close();
            return;
        }

        _titleText.Text = StringHelper.GetString(skin.Name);
        _spineRoot.SpineSet(skin, "win");

        // A card id that GetSkill does not find counts as no card, so the second step is left out.
        var card = CharacterMain.HasCard(skin) ? util.GetSkill(skin.UnlockCard) : null;
        _hasCard = card != null;
        if (card != null) _cardSlot.SetSkill(card, index: -1, CardSettingOption.ContainCharacterStat);

        // The first skin comes with the character itself.
        var skins = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(character.Id) ?? [];
        // True only while the player owns none of this character's skins. Were the new skin
        // already counted, a new friend would be announced as a mere skin.
        bool isNewFriend = !skins.Exists(other => Player.HasSkin(other.Id));
        var name = StringHelper.GetString(Table.Get<TableCharacterData>().GetData(character.Id)?.NameKey ?? "");
        _headText.Text = StringHelper.GetString(isNewFriend ? "캐릭터씬_새동료_타이틀" : "캐릭터씬_새스킨_타이틀");
        _addTitleText.Text = StringHelper.GetStringFormat(isNewFriend ? "캐릭터씬_새동료" : "아웃게임_캐릭터스킨팝업_스탯증가타이틀", name);

        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            int bonus = skin.GetStat(stat);
            int own = character.GetLevelSetting()?.GetStat(stat) ?? 0;
            // With 10 from the level, 2 from earlier skins and a bonus of 3, the line is set to 12
            // and then given 3 as its gain.
            _statInfos[i].Setup(stat, own + Player.GetSkinBasicStatusStat(stat, character.Id));
            _statInfos[i].Setup_UpgradeStat(bonus);
            _statInfos[i].Object.SetActive(bonus > 0);
        }
        // Without any gain the title would head an empty list, so it is hidden; for a new friend
        // it stays.
        _addTitleText.Object.SetActive(isNewFriend || PlayerStats.Four.Any(stat => skin.GetStat(stat) > 0));
    }

    /// <summary>The back key does as the button: nobody misses the card.</summary>
    public override bool OnPreBack()
    {
        OnClickConfirm();
        return false;
    }

    public void OnClickConfirm()
    {
        // With a card, the first call hides characterRoot and shows the card; the second finds it
        // hidden and closes. Without a card the first call closes.
        if (!characterRoot.ActiveSelf || !_hasCard)
        {
            Close();
            return;
        }
        characterRoot.SetActive(false);
        cardRoot.SetActive(true);
    }
}
