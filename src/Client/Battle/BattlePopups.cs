/*
 * Lists the buffs of one fighter in a popup with two tabs, and for a monster adds its species,
 * shield and intentions. SetUp keeps the fighter, picks the tab, writes both counts and lets
 * SetBuffList make the rows; OnClickChangeType makes them again for the other tab. Counts and rows
 * both come from Listed, so they follow the same rules. A row gets its words from
 * Buff_Debuff_List.Words, which puts the values of Numbers into the text.
 */
namespace Vantor.Client;

/// <summary>What a fighter carries, in two lists: what helps it and what harms it.</summary>
public abstract class BuffPopup : UIBasePopup
{
    protected SceneObject _goNoBuff = null!, _goContent = null!;
    protected Toggle _buffTab = null!, _debuffTab = null!;
    protected Label _buffCountText = null!, _debuffCountText = null!;
    private Buff_Debuff_List _row = null!;
    /// <summary>
    /// The tab that is open. OnClickChangeType casts the tab's number straight to this enum, so the
    /// values of Buff and DeBuff must stay in step with the 0 and 1 of the tabs.
    /// </summary>
    private BuffType buffViewType;

    public PlayerInfo? _triggerPlayer { get; private set; }
    /// <summary>
    /// The rows made by SetBuffList, kept so that the next call can destroy them.
    /// </summary>
    private readonly List<Buff_Debuff_List> _buffListObject = [];

    /// <summary>What a season brings helps. The shield has its own badge.</summary>
    private List<BuffInfo> Listed(BuffType wanted)
    {
        // Needs a fighter: SetUp stores it before asking, and OnClickChangeType checks for it
        // first.
        return _triggerPlayer!._BuffMap.Values.Where(IsListed).ToList();

        bool IsListed(BuffInfo buff)
        {
            if (buff.BuffId == BuffId.Defence) return false;
            // A buff without a row in the table has no type, so it is in neither list and neither
            // count.
            var type = Table.Get<TableBuff>().GetData(buff.BuffId)?.BuffType;
            if (type == BuffType.SeasonBuff) type = BuffType.Buff;
            return type == wanted;
        }
    }

    /// <summary>
    /// Can be called again for the same fighter to refresh the numbers; the open tab then stays as
    /// the player left it.
    /// </summary>
    public virtual void SetUp(PlayerInfo fighter)
    {
        // Has to be compared before the field is overwritten in the next step.
        bool isNew = _triggerPlayer != fighter;
        _triggerPlayer = fighter;
        int good = Listed(BuffType.Buff).Count;
        int bad = Listed(BuffType.DeBuff).Count;

        // A fighter with nothing but harm on it opens with that list.
        if (isNew) buffViewType = good == 0 && bad > 0 ? BuffType.DeBuff : BuffType.Buff;
        var tab = buffViewType == BuffType.Buff ? _buffTab : _debuffTab;
        // Set silently because the list is built below anyway.
        tab.SetSilently(true);

        _buffCountText.Text = StringHelper.GetString("인게임_버프정보팝업_버프카운트") + good;
        _debuffCountText.Text = StringHelper.GetString("인게임_버프정보팝업_디버프카운트") + bad;
        SetBuffList();
    }

    /// <summary>
    /// Throws the old rows away and clones new ones from the template _row, so nothing of an
    /// earlier fighter or tab remains.
    /// </summary>
    private void SetBuffList()
    {
        foreach (var row in _buffListObject) row.Object.Destroy();
        _buffListObject.Clear();
        foreach (var buff in Listed(buffViewType))
        {
            var row = _row.Object.Clone(_goContent).Get<Buff_Debuff_List>()!;
            row.Object.SetActive(true);
            row.SetUp(buff, _triggerPlayer!);
            _buffListObject.Add(row);
        }
        // The notice for an empty list goes by the open tab alone, even if the other tab has
        // entries.
        _goNoBuff.SetActive(_buffListObject.Count == 0);
    }

    /// <summary>0 shows what helps, 1 what harms.</summary>
    public void OnClickChangeType(int type)
    {
        // A touch on the open tab would only build the same rows again, and without a living
        // fighter there is nothing to list.
        if (_triggerPlayer.Alive() == null || buffViewType == (BuffType)type) return;
        buffViewType = (BuffType)type;
        SetBuffList();
    }

    public void OnButton_Close() => Close();

    /// <summary>A touch beside the list closes it, or tells about the fighter who stands there.</summary>
    public void OnClickBeside()
    {
        // No fighter at that point, or the one already shown, closes the popup; another one gets
        // the touch as if it had been made on the fighter itself.
        var fighter = Battle2._Instance?.FighterAt(World.Input.Point);
        if (fighter == null || fighter == _triggerPlayer) Close();
        else _ = fighter.OnClickPlayerInfo();
    }

    /// <summary>
    /// With the fighter forgotten, the next SetUp counts as new even for the same one, and the tab
    /// is chosen afresh.
    /// </summary>
    public override void OnPop()
    {
        base.OnPop();
        _triggerPlayer = null;
    }
}

[UIResourceKey("Prefab/Battle/Battle_MyBuff_Popup")]
public sealed class Battle_PlayerBuff_Popup : BuffPopup;

/// <summary>The same for a monster, with who it is and what it is going to do.</summary>
[UIResourceKey("Prefab/Battle/Battle_MonsterBuff_Popup")]
public sealed class Battle_Buff_Popup : BuffPopup
{
    private Label _monsterName = null!, _species = null!, _intentionDesc = null!;
    private Image _intentionIcon = null!, _intentionIconBack = null!;
    private SceneObject _panel = null!;

    public override void SetUp(PlayerInfo fighter)
    {
        // The base fills the tabs and rows and stores the fighter; only what a monster has besides
        // is added here.
        base.SetUp(fighter);
        // Beside the monster, not over it.
        _panel.Box.X = fighter._pivot switch { 1 => -330, 2 => -92, _ => 110 };
        var monster = fighter._monster;
        // Without a monster or a species row the lookups fall back to an empty key instead of
        // failing.
        var species = Table.Get<TableSpecies>().GetSpeciesData(monster?.Species ?? "");
        _monsterName.Text = StringHelper.GetString(monster?.Name ?? "");
        _species.Text = StringHelper.GetString(species?.NameString ?? "");
        // Listed leaves the shield out, so its amount is told here, and only above zero.
        if (fighter.Shield > 0) _species.Text += $" · {StringHelper.GetString("버프이름_방어")} {fighter.Shield}";

        var atlas = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Intention"));
        // The first planned sign gets the front icon and the second the one behind it. Further
        // signs have no icon here.
        var planned = fighter.Facts.Signs;
        _intentionIcon.Sprite = atlas?[planned.Count > 0 ? fighter.SpriteOf(planned[0]) : ""];
        _intentionIconBack.Object.SetActive(planned.Count > 1);
        if (planned.Count > 1) _intentionIconBack.Sprite = atlas?[fighter.SpriteOf(planned[1])];
        _intentionDesc.Text = fighter.DescribeIntentions();
    }
}

/// <summary>One buff with its words and numbers.</summary>
public sealed class Buff_Debuff_List : Component
{
    private Image Icon = null!;
    private Label NameText = null!, DescText = null!, TurnText = null!;

    public void SetUp(BuffInfo buff, PlayerInfo owner)
    {
        // May be null for an unknown buff; it then counts as one that doesn't run down, and its
        // number is shown as an amount.
        var row = Table.Get<TableBuff>().GetData(buff.BuffId);
        Icon.Sprite = IcoBuff.PictureOf(World, row);
        (NameText.Text, DescText.Text) = Words(buff, owner._MaxHP);

        // What doesn't count down with the turns shows an amount.
        bool countsTurns = row?.TurnType is BuffTurnType.TurnStartDecrease or BuffTurnType.TurnEndDecrease;
        var key = countsTurns ? "인게임팝업_내버프팝업_턴카운트" : "인게임팝업_내버프팝업_버프수치";
        TurnText.Text = StringHelper.GetStringFormat(key, buff.TurnCount);
    }

    /// <summary>Its name, and what it does with the numbers that it has now.</summary>
    public static (string Name, string Says) Words(BuffInfo buff, int maxHp)
    {
        // The same word ends both text keys, so a buff needs a name and a description under it.
        var word = EnumUtil.GetDescription(buff.BuffId);
        var name = StringHelper.GetString("버프이름_" + word);
        var says = StringHelper.GetStringFormat("버프설명_" + word, Numbers(buff, maxHp));
        return (name, says);
    }

    /// <summary>
    /// The order must match the placeholders in the buff's description. Percentages are
    /// whole-number divisions that drop the rest: 10 percent of 85 HP gives 8.
    /// </summary>
    private static object[] Numbers(BuffInfo buff, int maxHp)
    {
        int count = buff.TurnCount;
        var more = buff.AdditionalValue;
        // With no additional value there is nothing to parse, so this case leaves before
        // DslUtil.Number.
        if (more.Length == 0) return buff.BuffId == BuffId.HolyNeckklaces ? [count, count * maxHp / 100] : [count];

        int number = DslUtil.Number(more);
        // Doping has its HP amount first and the count second, unlike BloodyBless. SpecialStrike
        // passes the product as well: a count of 3 with a number of 20 gives 3, 60 and the raw
        // text.
        return buff.BuffId switch
        {
            BuffId.RideOff or BuffId.Endure or BuffId.Minion => [count, Monster()],
            BuffId.Split1 => [count, Monster(), buff.AdditionalValue2],
            BuffId.Frenzy or BuffId.CrossCounter => [count, StringHelper.GetString("카드타입_" + more)],
            BuffId.BloodyBless => [count, number * maxHp / 100],
            BuffId.SpecialStrike => [count, count * number, more],
            BuffId.Doping => [number * maxHp / 100, count],
            BuffId.RedWingNeckklaces => [more],
            _ => [count, more],
        };

        // If no monster is found under the text, the text itself is shown.
        string Monster() => util.GetMonster(more) is { } monster ? StringHelper.GetString(monster.Name) : more;
    }
}
