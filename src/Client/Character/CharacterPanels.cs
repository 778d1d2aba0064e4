using System.Globalization;

namespace Vantor.Client;

/// <summary>The stats of a character, or what a skin that the player lacks would add to them.</summary>
public sealed class CharacterMain_StatusInfo : Component
{
    private Label _characterNameText = null!, _levelText = null!, _levelMaxText = null!, _statsText = null!;
    /// <summary>The four stats, then the maximum HP.</summary>
    private CharacterStat[] _statInfo = [];
    private SceneObject _empty = null!;

    private static UserInfo Player => ClientGlobalData.Instance.UserInfo!;

    public void Setup(CharacterData row, string selectSkinId)
    {
        _characterNameText.Text = StringHelper.GetString(row.NameKey);
        _empty.SetActive(false);
        foreach (var line in _statInfo) line.Object.SetActive(true);
        _statsText.Text = StringHelper.GetString("캐릭터씬_레벨업혜택_스탯");
        if (Player.GetCharacter(row.Id) is not { } character || character.GetLevelSetting() is not { } level) { SetDontHave(); return; }
        _levelText.Text = $"Lv.{character.Level}";
        _levelMaxText.Text = $"(Max.{row.GetMaxLevel()})";
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statInfo[i].Setup(stat, level.GetStat(stat) + Player.GetSkinBasicStatusStat(stat, row.Id));
        _statInfo[4].Setup("최대체력", level.Hp);
        if (!Player.HasSkin(selectSkinId) && Table.Get<TableCharacterSkinData>().GetCharacterSkinData(selectSkinId) is { } skin) ShowBonus(skin);
    }

    public void SetDontHave()
    {
        _levelText.Text = _levelMaxText.Text = "";
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statInfo[i].SetupNone(stat);
        _statInfo[4].SetupNone("최대체력");
    }

    private void ShowBonus(CharacterSkinData skin)
    {
        _statsText.Text = StringHelper.GetString("캐릭터씬_스킨_증가스탯");
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            _statInfo[i].Object.SetActive(skin.GetStat(stat) != 0);
            _statInfo[i].Setup_UpgradeStatUsingKey(skin.GetStat(stat));
        }
        _statInfo[4].Object.SetActive(false);
        _empty.SetActive(!_statInfo.Any(line => line.Object.ActiveSelf));
    }
}

/// <summary>What owning a skin gives: stats, and with some a card.</summary>
public sealed class CharacterMain_SkinStatInfo : Component
{
    private CharacterStat[] _skinStat = [];
    private CommonNormalCard _skinUnlockCard = null!;
    private SceneObject _emptyCard = null!;

    public void Setup(string skinId)
    {
        if (Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skinId) is not { } skin) return;
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            _skinStat[i].Setup(stat, skin.GetStat(stat));
            _skinStat[i].Object.SetActive(skin.GetStat(stat) > 0);
        }
        var card = CharacterMain.HasCard(skin) ? util.GetSkill(skin.UnlockCard) : null;
        _emptyCard.SetActive(card == null);
        _skinUnlockCard.Object.SetActive(card != null);
        if (card != null) _skinUnlockCard.SetSkill(card, -1, CardSettingOption.OnlyCardStat, onclickCard: _ => UIManager.Instance.PushPopup<CommonCardPopup>()?.Setup(card.Id, CardSettingOption.OnlyCardStat, true));
        Object.SetActive(true);
    }

    public void OnClick_Close() => Object.SetActive(false);
}

/// <summary>Tells what each stat is good for.</summary>
public sealed class CharacterMain_StatHelpInfo : Component
{
    private CharacterStatDetail[] _statDetail = [];

    public void Setup(int characterId)
    {
        if (ClientGlobalData.Instance.UserInfo!.GetCharacter(characterId) == null) return;
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statDetail[i].Setup(stat, "");
        Object.SetActive(true);
    }

    public void OnClickClose() => Object.SetActive(false);
}

/// <summary>A stat in words, and where its value comes from.</summary>
public sealed class CharacterStatDetail : Component
{
    private const string Loss = "<color='#ff5500'>{0}</color>", Gain = "<color='#00eeff'>{0}</color>";

    private Label _statTitle = null!, _statDetailValue = null!, _statDesc = null!;
    private EquipmentBasicStatusType _type;
    public string statFormat { get; set; } = "스탯표기_{0}_일반";
    public string statDescFormat { get; set; } = "스탯표기_{0}_설명";

    public void Setup(EquipmentBasicStatusType type, string value)
    {
        string Text(string format) => StringHelper.GetString(string.Format(CultureInfo.InvariantCulture, format, EnumUtil.GetDescription(type)));
        (_type, _statTitle.Text, _statDetailValue.Text, _statDesc.Text) = (type, Text(statFormat), value, Text(statDescFormat));
    }

    /// <summary>The parts of a value: what is worn, the character's own, what the recommended level takes away, and in a run what its chapter and season change.</summary>
    public void SetDetailValue(int equipValue, int characterValue, int equipLimitValue)
    {
        var parts = new List<string>();
        void Add(string key, int value, string? colour = null)
        {
            if (value != 0) parts.Add(StringHelper.GetStringFormat(key, colour == null ? value : string.Format(CultureInfo.InvariantCulture, colour, value)));
        }
        Add("스탯표기_장비", equipValue);
        Add("스탯표기_캐릭터", characterValue);
        Add("스탯표기_장비제한", equipLimitValue);
        if (ClientGlobalData.Instance.InGameInfo is { } run)
        {
            var (taken, season, cut) = run.GetStatChanges(_type, equipValue + characterValue);
            Add("스탯표기_감소", taken, taken < 0 ? Loss : Gain);
            Add("스탯표기_시즌효율", season, season < 0 ? Loss : Gain);
            Add("스탯표기_제한", cut, Loss);
        }
        _statDetailValue.Object.SetActive(equipValue != 0 || characterValue != 0);
        _statDetailValue.Text = string.Join(" + ", parts);
    }
}
