using System.Collections;

namespace Vantor.Client;

// Buffs, shield and snacks of a fighter.
public sealed partial class PlayerInfo
{
    private const float IconSeconds = .3f;

    /// <summary>The shield's badge: its number, and the clips with which it comes, shrinks and breaks.</summary>
    private SceneObject defenseObject = null!;
    private Label defenseObjectText = null!;

    private readonly List<IcoBuff> _buffIconList = [];

    /// <summary>A buff came, grew or shrank since the replay last looked.</summary>
    public bool _isChangeBuff;

    public int Shield => _BuffMap.TryGetValue(BuffId.Defence, out var shield) ? shield.TurnCount : 0;

    /// <summary>Takes over a fighter's buffs and shows the differences, one icon after the other.</summary>
    public IEnumerator RefreshBuffUI(Dictionary<BuffId, BuffInfo> buffMap)
    {
        var (before, shieldBefore) = (_BuffMap, Shield);
        _BuffMap = buffMap;
        ShowShield(before.ContainsKey(BuffId.Defence), shieldBefore);

        foreach (var (id, info) in buffMap.ToArray())
        {
            if (id is BuffId.Defence or BuffId.EXDefence || Table.Get<TableBuff>().GetData(id) is not { } row) continue;
            bool changed = !before.TryGetValue(id, out var old) || old.TurnCount != info.TurnCount;
            if (changed)
            {
                _isChangeBuff = true;
                ShowEffect(row.FxResource);
                SoundManager.Instance.PlayFx(row.BuffType == BuffType.DeBuff ? "debuff.wav" : "buff.wav");
                if (row.BuffType == BuffType.DeBuff || id == BuffId.Power && info.TurnCount < 0) Run(Flinch());
                else if (!IsMonster) PlayFigure("buff");
            }
            if (_buffIconList.Find(icon => icon.Id == id) is { } known) { known.RefreshBuff(info, false); continue; }
            if (GlobalPoolManager.Get.Acquire(BattleDefine.IconBuff, _goBuffPivot)?.Get<IcoBuff>() is not { } icon) continue;
            icon.Object.SetActive(true);
            icon.SetBuff(info, this);
            icon.PlayLargeAni(_goLargeBuffPivot, false);
            _buffIconList.Add(icon);
            yield return Wait.Seconds(IconSeconds);
        }

        foreach (var icon in _buffIconList.Where(icon => !_BuffMap.ContainsKey(icon.Id)).ToArray())
        {
            icon.RefreshBuff(new() { BuffId = icon.Id }, true);
            icon.PlayLargeAni(_goLargeBuffPivot, true);
            if (icon.Row is { TurnType: not BuffTurnType.Immortal } row) ShowEffect(row.FxResource_Once);
            if (icon.Id == BuffId.Suprise) Battle._isSupriseCheck = false;
            yield return Wait.Seconds(IconSeconds);
            if (_buffIconList.Remove(icon)) GlobalPoolManager.Get.Release(icon.Object);
        }
        RefreshBehaviour();
    }

    private void ShowShield(bool had, int before)
    {
        bool has = _BuffMap.TryGetValue(BuffId.Defence, out var shield) | _BuffMap.TryGetValue(BuffId.EXDefence, out var other);
        _slider.Sprite = _sliderColors[has ? 1 : 0];
        var clips = defenseObject.Get<ClipPlayer>()!;
        if (!has) { if (had) clips.Play("Battle_CharInfo_break_defense"); else defenseObject.SetActive(false); return; }
        int now = (shield ?? other)!.TurnCount;
        defenseObject.SetActive(true);
        defenseObjectText.Text = $"{now}";
        if (now > before)
        {
            _isChangeBuff = true;
            ShowEffect(Table.Get<TableBuff>().GetData(BuffId.Defence)?.FxResource ?? "");
            clips.Play("Battle_CharInfo_get_defense");
            SoundManager.Instance.PlayFx("shield.wav");
        }
        else if (now < before) clips.Play("Battle_CharInfo_decrease_defense");
    }

    /// <summary>A buff acts: its icon flashes. Those that change who stands there make one wait for it.</summary>
    public IEnumerator AlertBuff(BuffInfo buff)
    {
        _buffIconList.Find(icon => icon.Id == buff.BuffId)?.Alert();
        if (buff.BuffId is not (BuffId.RideOff or BuffId.Endure or BuffId.Split1)) yield break;
        yield return Wait.Seconds(.5);
        ShowEffect(Table.Get<TableBuff>().GetData(buff.BuffId)?.FxResource_Once ?? "");
    }

    /// <summary>Takes everything back that hangs on the fighter and comes from the pools.</summary>
    public void ClearBuffEffect()
    {
        ClearBuffs();
        foreach (var pivot in (SceneObject[])[_goEffectPivot, _goEffectTopPivot, _goEffectBottomPivot, _goLargeBuffPivot, _damagePivot, _overlapDamagePivot, _goTypography])
            while (pivot.Children.Count > 0) GlobalPoolManager.Get.Release(pivot.Children[^1]);
    }

    private void ClearBuffs()
    {
        _BuffMap = [];
        foreach (var icon in _buffIconList) GlobalPoolManager.Get.Release(icon.Object);
        _buffIconList.Clear();
        _isChangeBuff = false;
        defenseObject.SetActive(false);
        _slider.Sprite = _sliderColors[0];
    }

    // ---- snacks ----

    public UserInstanceBuffInfo? GetInstanceBuff(InstanceBuffType type) => Battle2.Numbers.Snack(AsCombatant, type)?.Held;
    public int GetInstanceBuffValue(InstanceBuffType type) => Battle2.Numbers.SnackSum(AsCombatant, type);
}
