/*
 * Shows the current hero's stats, the worn cards of one equipment type at a time and, on demand, a
 * breakdown of each stat. Open pushes the popup and calls Setup, which hooks the type toggles and
 * fills stats and cards. Clicking a card opens its details, and a change of type closes them and
 * refills the cards. RunOrNone decides throughout whether the figures of a run are shown, and it
 * also hides the way to the equipment room.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>
/// The hero at a glance: stats with where they come from, and the cards of what is worn.
/// In a run it tells what the run makes of them.
/// </summary>
[UIResourceKey("Prefab/Chapter/Chapter_Inventory_Popup")]
public sealed class InventoryPopup : UIBasePopup
{
    private const string Gain = "<color='#00eeff'>{0}</color>", Loss = "<color='#ff5500'>{0}</color>";

    private Toggle[] _equipToggles = [];
    private EquipmentSlot[] _cardSlots = [];
    private Label _characterName = null!, _totalHp = null!;
    private Label[] _characterStats = [], _equipStats = [], _ingameStats = [], _statValueInfo = [];
    private SceneObject[] _outgameStatObj = [];
    private SceneObject _infoObj = null!, _statToolTip = null!, _statValueToolTip = null!, _equipmentRoomBtn = null!;
    private EquipmentInfo _equipmentInfo = null!;
    private CharacterThumbnail _thumbnail = null!;

    /// <summary>
    /// A toggle's position is read as the enum value, so the order of the array must follow
    /// EquipmentType. With no toggle on, FindIndex gives -1, which becomes 0.
    /// </summary>
    public EquipmentType SelectType => (EquipmentType)Math.Max(0, Array.FindIndex(_equipToggles, toggle => toggle.IsOn));

    public static async Task Open()
    {
        var popup = await UIManager.Instance.PushPopupAsync<InventoryPopup>();
        popup?.Setup();
    }

    public void Setup()
    {
        _infoObj.SetActive(false);
        _statToolTip.SetActive(false);
        _statValueToolTip.SetActive(false);

        _thumbnail.Setup(Player.GetCurrentCharacter()?.Id ?? -1, Player.GetCurrentSkinData(), islock: false, onClick: null);
        var hero = Table.Get<TableCharacterData>().GetData(Player.CurrentCharacterId);
        _characterName.Text = hero == null ? "" : StringHelper.GetString(hero.NameKey);
        ShowStats();

        // During a run nothing else can be worn, so that no button leads to the equipment room.
        _equipmentRoomBtn.SetActive(RunOrNone == null && Player.HasOpened(Define.ContentsUnlockType.Inventory));
        _equipToggles[(int)EquipmentType.Weapon].SetSilently(true);
        _equipToggles[(int)EquipmentType.Season].Object.SetActive(Player.HasOpened(Define.ContentsUnlockType.MultiMode));
        foreach (var toggle in _equipToggles)
        {
            // The handler is assigned, not added, so a repeated Setup does not stack calls. It
            // reacts only to the toggle that goes on, which keeps the one going off from filling
            // the cards again.
            toggle.Changed = on =>
            {
                if (on) SetEquipmentCardSlot();
            };
        }
        // Fills the cards for the first view without relying on a toggle event.
        SetEquipmentCardSlot();
    }

    private void ShowStats()
    {
        int health = Player.GetBasicStatusStat(EquipmentBasicStatusType.Health);
        // The run's MaxHP wins; outside a run the level setting works out full health from the
        // basic Health stat, and without a character or setting the text is 0.
        _totalHp.Text = Written(RunOrNone?.MaxHP ?? Player.GetCurrentCharacterLevelSetting()?.GetFullHp(health) ?? 0);

        // The position in PlayerStats.Four picks the label in each of these arrays, so they must
        // share its order and hold an entry for each stat.
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            _characterStats[i].Text = Written(Player.GetCharacterBasicStatusStat(stat) + Player.GetSkinBasicStatusStat(stat));
            _equipStats[i].Text = Written(Player.GetEquipmentBasicStatusStat(stat, containLimitLv: true));
            _outgameStatObj[i].SetActive(RunOrNone == null);
            _ingameStats[i].Object.SetActive(RunOrNone != null);
            if (RunOrNone is { } run) _ingameStats[i].Text = Written(run.GetStatValue(stat));
        }
    }

    private static string Written(int value) => value.ToString(CultureInfo.InvariantCulture);

    private void SetEquipmentCardSlot()
    {
        // The details may belong to the type that was shown before, so they close before the cards
        // change.
        _infoObj.SetActive(false);
        EquipmentSlot.Fill(_cardSlots, SelectType, SkillTexts.WhatCounts, OnClickEquipmentInfo);
    }

    public void OnClickEquipmentInfo(int index)
    {
        // An empty slot has no piece, and the click then leaves the details as they are.
        if (Player.GetSlotUserEquipment(SelectType, index) is not { } piece) return;
        _infoObj.SetActive(true);
        _equipmentInfo.Setup(piece);
    }

    public void OnClickCloseInfo() => _infoObj.SetActive(false);

    /// <summary>The back key first closes what is told about a piece.</summary>
    public override bool OnPreBack()
    {
        // Read before hiding, because the answer depends on the earlier state: false if details
        // were open and have just been closed, true if there were none.
        bool isTelling = _infoObj.ActiveSelf;
        _infoObj.SetActive(false);
        return !isTelling;
    }

    public void OnClickInven() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory, UIManager.Instance.ClosePopups);

    // ---- what the stats are good for, and where they come from ----

    public void OnClickStatInfo()
    {
        // Each of the two tooltips closes the other before toggling itself, so both are not open
        // together.
        _statValueToolTip.SetActive(false);
        _statToolTip.SetActive(!_statToolTip.ActiveSelf);
    }

    public void OnClickStatValueInfo()
    {
        _statToolTip.SetActive(false);
        _statValueToolTip.SetActive(!_statValueToolTip.ActiveSelf);
        // The lines are built anew on each click, so they follow the stats of the moment, in a run
        // too.
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            var name = StringHelper.GetString($"스탯표기_{EnumUtil.GetDescription(stat)}_일반");
            _statValueInfo[i].Text = StringHelper.GetStringFormat("공용스트링_내역", name, string.Join(" + ", Sources(stat)));
        }
    }

    /// <summary>
    /// Yields the parts of one stat in display order and leaves out those that are zero. The parts
    /// of a run come last and exist only while there is one.
    /// </summary>
    private static IEnumerable<string> Sources(EquipmentBasicStatusType stat)
    {
        int own = Player.GetCharacterBasicStatusStat(stat) + Player.GetSkinBasicStatusStat(stat);
        int worn = Player.GetEquipmentBasicStatusStat(stat, containLimitLv: false);
        int counted = Player.GetEquipmentBasicStatusStat(stat, containLimitLv: true);
        if (worn != 0) yield return StringHelper.GetStringFormat("스탯표기_장비", worn);
        if (own != 0) yield return StringHelper.GetStringFormat("스탯표기_캐릭터", own);
        // With 50 worn and 40 counted under the level limit, the equipment part says 50 and this
        // one gets the difference, 10.
        if (worn != counted) yield return StringHelper.GetStringFormat("스탯표기_장비제한", worn - counted);
        if (RunOrNone is not { } run) yield break;

        // The run starts from what really counts: with 100 of the hero's own and 40 counted from
        // equipment it is given 140, not 150.
        var (taken, season, cut) = run.GetStatChanges(stat, own + counted);
        if (taken != 0) yield return Told("스탯표기_감소", taken);
        if (season != 0) yield return Told("스탯표기_시즌효율", season);
        if (cut != 0) yield return Told("스탯표기_제한", cut);

        // Zero is filtered out by the callers, so a change is either positive and gets the Gain
        // colour, or negative and gets the Loss colour.
        static string Told(string key, int change) =>
            StringHelper.GetStringFormat(key, string.Format(CultureInfo.InvariantCulture, change > 0 ? Gain : Loss, change));
    }
}
