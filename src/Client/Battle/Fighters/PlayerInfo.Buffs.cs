using System.Collections;

namespace Vantor.Client;

// Buffs and shield of a fighter.
public sealed partial class PlayerInfo
{
    private const float IconSeconds = .3f;

    /// <summary>The shield's badge: its number, and the clips with which it comes, shrinks and breaks.</summary>
    private SceneObject defenseObject = null!;
    private Label defenseObjectText = null!;

    /// <summary>The buffs as they were last shown.</summary>
    private Dictionary<BuffId, BuffInfo> _shown = [];
    private readonly List<IcoBuff> _buffIconList = [], _leavingIcons = [];

    /// <summary>Shows how the fighter's buffs changed, one icon after the other.</summary>
    public IEnumerator RefreshBuffUI(Dictionary<BuffId, BuffInfo> buffMap)
    {
        var before = _shown;
        _shown = buffMap;
        ShowShield(ShieldIn(before), ShieldIn(buffMap));

        foreach (var (id, info) in buffMap.ToArray())
        {
            if (id is BuffId.Defence or BuffId.EXDefence) continue;
            if (Table.Get<TableBuff>().GetData(id) is not { } row) continue;

            int? turns = before.GetValueOrDefault(id)?.TurnCount;
            // One that only runs out a little is no news: an ache that eases would look like a new one.
            bool ebbs = row.TurnType is BuffTurnType.TurnStartDecrease or BuffTurnType.TurnEndDecrease && info.TurnCount < turns;
            if (info.TurnCount != turns && !ebbs) ReactTo(info, row);

            if (_buffIconList.Find(icon => icon.Id == id) is { } known)
            {
                known.RefreshBuff(info, isDelete: false);
                continue;
            }

            var icon = GlobalPoolManager.Get.Acquire(BattleDefine.IconBuff, _goBuffPivot)?.Get<IcoBuff>();
            if (icon == null) continue;
            icon.Object.SetActive(true);
            icon.SetBuff(info, this);
            icon.PlayLargeAni(_goLargeBuffPivot, isDelete: false);
            _buffIconList.Add(icon);
            yield return Wait.Seconds(IconSeconds);
        }

        var over = _buffIconList.FindAll(icon => !_BuffMap.ContainsKey(icon.Id));
        _buffIconList.RemoveAll(over.Contains);
        _leavingIcons.AddRange(over);
        if (over.Count > 0) Run(LetGo(over));
        RefreshBehaviour();
    }

    /// <summary>A buff has come or changed: its effect and sound, and how the fighter takes it.</summary>
    private void ReactTo(BuffInfo buff, BuffData row)
    {
        ShowEffect(row.FxResource);
        SoundManager.Instance.PlayFx(row.BuffType == BuffType.DeBuff ? "debuff.wav" : "buff.wav");
        if (Battle2.Numbers.IsBad(buff.BuffId, buff.TurnCount)) Run(Flinch());
        else if (!IsMonster) PlayFigure("buff");
    }

    /// <summary>Buffs that are over go one after the other, while the battle goes on.</summary>
    private IEnumerator LetGo(List<IcoBuff> icons)
    {
        foreach (var icon in icons)
        {
            if (!_leavingIcons.Contains(icon)) yield break;
            icon.RefreshBuff(new() { BuffId = icon.Id }, isDelete: true);
            icon.PlayLargeAni(_goLargeBuffPivot, isDelete: true);
            if (icon.Row is { TurnType: not BuffTurnType.Immortal } row) ShowEffect(row.FxResource_Once);
            yield return Wait.Seconds(IconSeconds);
            if (_leavingIcons.Remove(icon)) GlobalPoolManager.Get.Release(icon.Object);
        }
    }

    private static int ShieldIn(Dictionary<BuffId, BuffInfo> buffs) =>
        (buffs.GetValueOrDefault(BuffId.Defence) ?? buffs.GetValueOrDefault(BuffId.EXDefence))?.TurnCount ?? 0;

    private void ShowShield(int before, int shield)
    {
        _slider.Sprite = _sliderColors[shield > 0 ? 1 : 0];
        var clips = defenseObject.Get<ClipPlayer>()!;
        if (shield == 0)
        {
            if (before > 0) clips.Play("Battle_CharInfo_break_defense");
            return;
        }

        defenseObject.SetActive(true);
        defenseObjectText.Text = $"{shield}";
        int more = shield - before;
        if (more > 0)
        {
            ShowEffect(Table.Get<TableBuff>().GetData(BuffId.Defence)?.FxResource ?? "");
            clips.Play("Battle_CharInfo_get_defense");
            SoundManager.Instance.PlayFx("shield.wav");
        }
        else if (more < 0) clips.Play("Battle_CharInfo_decrease_defense");
    }

    /// <summary>A buff acts: its icon flashes.
    /// With some the monster itself changes; the battle pauses before these.</summary>
    public IEnumerator AlertBuff(BuffInfo buff)
    {
        _buffIconList.Find(icon => icon.Id == buff.BuffId)?.Alert();
        bool changesMonster = buff.BuffId is BuffId.RideOff or BuffId.Endure or BuffId.Split1;
        if (!changesMonster) yield break;

        yield return Wait.Seconds(.65);   // the number of the blow fades before
        ShowEffect(Table.Get<TableBuff>().GetData(buff.BuffId)?.FxResource_Once ?? "");
    }

    /// <summary>Takes everything back that hangs on the fighter and comes from the pools.</summary>
    public void ClearBuffEffect()
    {
        ClearBuffs();
        SceneObject[] pivots =
        [
            _goEffectPivot, _goEffectTopPivot, _goEffectBottomPivot,
            _goLargeBuffPivot, _damagePivot, _overlapDamagePivot, _goTypography,
        ];
        foreach (var pivot in pivots)
        {
            while (pivot.Children.Count > 0) GlobalPoolManager.Get.Release(pivot.Children[^1]);
        }
    }

    private void ClearBuffs()
    {
        _shown = [];
        foreach (var icon in _buffIconList.Concat(_leavingIcons)) GlobalPoolManager.Get.Release(icon.Object);
        _buffIconList.Clear();
        _leavingIcons.Clear();
        defenseObject.SetActive(false);
        _slider.Sprite = _sliderColors[0];
    }
}
