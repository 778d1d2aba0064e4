/*
 * Fills the side panels of the dressing room from table rows and from what Player owns. The page
 * refills CharacterMain_StatusInfo with each selection it can show, while the skin panel and the
 * stat help open on demand and close by hiding their objects. Stat lines are paired with
 * PlayerStats.Four by index, so the arrays of lines must stand in that order. StatHelp.Explain
 * words the stats both for the help panel and for its own list.
 */
namespace Vantor.Client;

/// <summary>The stats of a character, or what a skin that the player lacks would add to them.</summary>
public sealed class CharacterMain_StatusInfo : Component
{
    private Label _characterNameText = null!, _levelText = null!, _levelMaxText = null!, _statsText = null!;
    /// <summary>The four stats, then the maximum HP.</summary>
    private CharacterStat[] _statInfo = [];
    private SceneObject _empty = null!;

    public void Setup(CharacterData row, string selectSkinId)
    {
        _characterNameText.Text = StringHelper.GetString(row.NameKey);
        // ShowBonus may have hidden lines and changed the heading for the skin before, so all of
        // it is put back before any early return.
        _empty.SetActive(false);
        foreach (var line in _statInfo) line.Object.SetActive(true);
        _statsText.Text = StringHelper.GetString("캐릭터씬_레벨업혜택_스탯");

        // A character whose level has no setting is shown as if the player lacked it, since there
        // are no stats to read.
        if (Player.GetCharacter(row.Id) is not { } character || character.GetLevelSetting() is not { } level)
        {
            SetDontHave();
            return;
        }

        _levelText.Text = $"Lv.{character.Level}";
        _levelMaxText.Text = $"(Max.{row.GetMaxLevel()})";
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            // The level's own stat and the part from skins are added: 12 and 3 are shown as 15.
            _statInfo[i].Setup(stat, level.GetStat(stat) + Player.GetSkinBasicStatusStat(stat, row.Id));
        }
        // Maximum HP comes from the level alone; no skin part is added.
        _statInfo[4].Setup("최대체력", level.Hp);

        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(selectSkinId);
        // This has to come last, because it puts the skin's gains in place of the totals set
        // above. An owned or unknown skin leaves the totals standing.
        if (skin != null && !Player.HasSkin(selectSkinId)) ShowBonus(skin);
    }

    public void SetDontHave()
    {
        _levelText.Text = "";
        _levelMaxText.Text = "";
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statInfo[i].SetupNone(stat);
        _statInfo[4].SetupNone("최대체력");
    }

    private void ShowBonus(CharacterSkinData skin)
    {
        _statsText.Text = StringHelper.GetString("캐릭터씬_스킨_증가스탯");
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            // A stat that the skin does not change loses its line, so only real differences stay.
            _statInfo[i].Object.SetActive(skin.GetStat(stat) != 0);
            _statInfo[i].Setup_UpgradeStatUsingKey(skin.GetStat(stat));
        }
        _statInfo[4].Object.SetActive(false);
        // Read after all five lines are switched: if none is left, the note for an empty list
        // takes their place.
        _empty.SetActive(!_statInfo.Any(line => line.Object.ActiveSelf));
    }
}

/// <summary>What owning a skin gives: stats, and with some a card.</summary>
public sealed class CharacterMain_SkinStatInfo : Component, IExplains
{
    private CharacterStat[] _skinStat = [];
    private CommonNormalCard _skinUnlockCard = null!;
    private SceneObject _emptyCard = null!;

    public void Setup(string skinId)
    {
        // An unknown skin returns before anything changes, so the panel is not opened.
        if (Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skinId) is not { } skin) return;
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            _skinStat[i].Setup(stat, skin.GetStat(stat));
            _skinStat[i].Object.SetActive(skin.GetStat(stat) > 0);
        }

        // Null when the skin brings no card and also when GetSkill finds none for the id; both
        // show the empty card.
        var card = CharacterMain.HasCard(skin) ? util.GetSkill(skin.UnlockCard) : null;
        _emptyCard.SetActive(card == null);
        _skinUnlockCard.Object.SetActive(card != null);
        // Opened before the return below, so a skin that gives stats but no card is shown too.
        Object.SetActive(true);
        if (card == null) return;

        var option = CardSettingOption.ContainCharacterStat;
        _skinUnlockCard.SetSkill(card, index: -1, option, onclickCard: _ => ShowLarge(card));
    }

    private static void ShowLarge(SkillData card) =>
        UIManager.Instance.PushPopup<CommonCardPopup>()?.Setup(card.Id, CardSettingOption.ContainCharacterStat, isSymbol: true);

    public void OnClick_Close() => Object.SetActive(false);
    bool IExplains.IsOpen => Object.IsActive;
    void IExplains.Close() => OnClick_Close();
}

/// <summary>Tells what each stat is good for.</summary>
public sealed class CharacterMain_StatHelpInfo : Component
{
    private CharacterStatDetail[] _statDetail = [];

    public void Setup(int characterId)
    {
        // The page hides the help button by the same test; here it also stops a direct call.
        if (Player.GetCharacter(characterId) == null) return;
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statDetail[i].Setup(stat);
        Object.SetActive(true);
    }

    public void OnClickClose() => Object.SetActive(false);
}

/// <summary>A stat in words.</summary>
public sealed class CharacterStatDetail : Component
{
    private Label _statTitle = null!, _statDesc = null!;

    public void Setup(EquipmentBasicStatusType type)
    {
        _statTitle.Text = StringHelper.GetString($"스탯표기_{EnumUtil.GetDescription(type)}_일반");
        _statDesc.Text = StatHelp.Explain(type);
    }
}

/// <summary>The four stats, and what each is good for.</summary>
public sealed class StatHelp : Component
{
    private Label[] _words = [];

    /// <summary>With the number of points that make a difference: less is no loss, but changes no card.</summary>
    public static string Explain(EquipmentBasicStatusType stat)
    {
        // A stat without a balance row gets an empty text, and the other stats are still
        // explained.
        if (Table.Get<TableStatBalance>().GetStatBalanceData(stat) is not { } worth) return "";
        return StringHelper.GetStringFormat($"스탯표기_{EnumUtil.GetDescription(stat)}_설명", worth.Value1, worth.Value2);
    }

    protected override void OnEnabled()
    {
        // The words are fetched each time the component is enabled, so no Setup call is needed.
        foreach (var (i, stat) in PlayerStats.Four.Index()) _words[i].Text = Explain(stat);
    }
}
