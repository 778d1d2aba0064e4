using System.Collections;
using System.ComponentModel;
using System.Numerics;

namespace Vantor.Client;

/// <summary>One fighter on the field: the player (index 0) or a monster (1 to 3), with figure, HP, buffs and, for monsters, what they are going to do.
/// It holds what the server last said and computes nothing but previews.</summary>
public sealed partial class PlayerInfo : UIViewController, IPointerEnter, IPointerExit
{
    public const int MAX_INTENTION_COUNT = 2;
    private const float LowHp = .2f;
    /// <summary>How far above its feet a monster's bubble may float: the tallest wear it over their hats.</summary>
    private const float BelowHud = 298;

    /// <summary>How large a monster is, by the piece of its picture's name.</summary>
    public enum MonsterPivot { [Description("Lv01")] Small, [Description("Lv02")] Medium, [Description("Lv03")] Large }

    // ---- as the server says ----

    public int _index { get; private set; }
    /// <summary>The place on the field, from 1; cards name their target by it.</summary>
    public int _pivot { get; private set; }
    public string _monsterId { get; private set; } = "";
    /// <summary>The monster's row; none for the player.</summary>
    public MonsterData? _monster { get; private set; }
    public int _CurHP { get; private set; }
    public int _MaxHP { get; private set; }
    public int _AtkValue;
    public int _defenceValue { get; private set; }
    public int _LuckValue { get; private set; }
    /// <summary>HP lost in this battle; some cards count them.</summary>
    public int _totalDamageinBattle;
    public Dictionary<BuffId, BuffInfo> _BuffMap { get; private set; } = [];
    public List<UserInstanceBuffInfo> _userInstanceBuffList { get; private set; } = [];
    public bool _isDead { get; private set; }

    public bool IsMonster => _index != 0;
    public bool IsBoss => _monster?.Type == MonsterType.Boss;
    public Combatant AsCombatant => new(_BuffMap, _userInstanceBuffList, _monster?.Species ?? "");
    private MonsterPivot Size => Enum.GetValues<MonsterPivot>().FirstOrDefault(size => _monster?.Sprite.Contains(EnumUtil.GetDescription(size)!) == true);

    // ---- in the view ----

    /// <summary>Clips of the whole fighter; "attack", "hit" and the like of the figure itself are called by them.</summary>
    public ClipPlayer _animation = null!;
    public SceneObject _prefabPivot = null!;
    private SceneObject _goGuage = null!, _goBuffPivot = null!, _goLargeBuffPivot = null!, _damagePivot = null!, _overlapDamagePivot = null!, _goTypography = null!;
    private SceneObject _goEffectPivot = null!, _goEffectTopPivot = null!, _goEffectBottomPivot = null!;
    /// <summary>Runs over the ground when a card acts on the fighter.</summary>
    private ClipPlayer _cardUseEffectAni = null!;
    private Image _slider = null!, _sliderAfter = null!;
    private Label _slidertxtHP = null!;
    /// <summary>The HP bar without and with a shield.</summary>
    private Sprite[] _sliderColors = [];

    /// <summary>The hero or monster itself.</summary>
    public SceneObject? _CharacterPrefab;
    public Puppet? _skeletonGraphic;

    private static Battle2 Battle => Battle2._Instance!;

    /// <summary>Takes over a fighter as the server describes it. The figure stands already.</summary>
    public void SetInfo(IngamePlayer record)
    {
        (_index, _pivot, _monsterId, _isDead, isSpecial) = (record._Index, record._Pivot, record._MonsterId, false, false);
        _monster = record._MonsterId.Length > 0 ? util.GetMonster(record._MonsterId) : null;
        (_AtkValue, _defenceValue, _LuckValue, _totalDamageinBattle) = (record._AtkValue, record._defenceValue, record._LuckValue, record._TotalDamageinBattle);
        _userInstanceBuffList = record._UserInstanceBuffList;
        _prefabPivot.SetActive(true);
        _goBuffPivot.SetActive(true);
        _goGuage.SetActive(true);
        Stand();
        PlaceAnchors();
        ClearBuffs();
        ClearBehaviour();
        ClearTarget();
        _overlapDamage = 0;
        OriginHpSet(record._CurHP, record._MaxHP);
        if (record._BuffMap.Count > 0) Run(RefreshBuffUI(record._BuffMap));
    }

    public void OriginHpSet(int current, int max)
    {
        ShowHp(current, max);
        _sliderAfter.Fill = _slider.Fill;
    }

    private void ShowHp(int current, int max)
    {
        (_CurHP, _MaxHP) = (current, max);
        _slidertxtHP.Text = $"{current}/{max}";
        ShowShare(current);
        if (IsMonster) return;
        UIManager.Instance.FindHud<Hud_Battle>()?.SetHP(current, max, true);
        Battle.ShowWarning(current <= LowHp * max);
    }

    private SceneObject? _dusk;
    private Label? _duskText;
    /// <summary>The lamp burns low: what the next turn will cost.</summary>
    public void ShowDusk(int hp) { _dusk!.SetActive(hp > 0); _duskText!.Text = $"-{hp}"; _dusk.MoveToFirst(); }

    private SceneObject _edge = null!;
    private SceneObject? _foretold;
    private Image? _foretoldPlate, _foretoldSign;
    private Label? _foretoldText;

    /// <summary>Fills the bar up to so many HP, with a bright edge where the loss begins.</summary>
    private void ShowShare(int hp)
    {
        _slider.Fill = _MaxHP > 0 ? (float)hp / _MaxHP : 0;
        _edge.SetActive(false);
        _edge.Box.Position = new((_slider.Fill - .5f) * _slider.Box.Size.X, 0);
    }

    // ---- the figure ----

    /// <summary>Puts the figure of a view on its place. A missing one is logged, and the fight goes on without it.</summary>
    public IEnumerator LoadFigure(string key)
    {
        ClearPrefabMonster();
        var load = World.Assets.Load<SceneObject>(key + ".prefab");
        yield return load;
        if (load.Result is not { } template) { Log.Error("figure load fail: " + key); yield break; }
        _CharacterPrefab = template.Clone(_prefabPivot);
        _skeletonGraphic = _CharacterPrefab.GetInChildren<Puppet>();
        if (_skeletonGraphic == null) Log.Error("SkeletonGraphic is null - " + key);
    }

    public void ClearPrefabMonster()
    {
        while (_prefabPivot.Children.Count > 0) _prefabPivot.Children[^1].Destroy();
        (_CharacterPrefab, _skeletonGraphic) = (null, null);
    }

    /// <summary>Lets the figure do something and come to rest. The clips of the view call it too.</summary>
    public void PlayFigure(string clip)
    {
        if (_skeletonGraphic is not { } figure || !figure.Set(clip)) return;
        if (clip is not ("dead" or "attack_ready")) figure.Add("idle", true);
    }

    public void ShowCardUse() => _cardUseEffectAni.Play("EffectCardEffect");
    public void RestFigure() => _skeletonGraphic?.Set("idle", true);

    /// <summary>What flies, floats and hangs around the figure follows its height.</summary>
    private void PlaceAnchors()
    {
        float height = (_skeletonGraphic?.Data?.Height ?? 200) * _prefabPivot.Box.Scale.Y * (_CharacterPrefab?.Box.Scale.Y ?? 1);
        _goEffectBottomPivot.Box.Position = Vector2.Zero;
        _goEffectPivot.Box.Position = new(IsMonster ? 0 : 20, height * (IsMonster ? .5f : .4f));
        _goEffectTopPivot.Box.Position = new(0, height);
        // Numbers jump out at the side from which the blow comes or beside the head: never over a face.
        _damagePivot.Box.Position = IsMonster ? new(62, height * .62f) : new(138, height * .66f);
        _overlapDamagePivot.Box.Position = _damagePivot.Box.Position + new Vector2(0, 104);
        if (IsMonster) Box.SizeDelta = new(Math.Max(150, (_CharacterPrefab?.Box.SizeDelta.X ?? 140) * _prefabPivot.Box.Scale.X), Math.Max(200, height + 20));
        float bar = IsBoss ? 236 : IsMonster ? 150 : 168;
        _goGuage.Box.Width = bar;
        defenseObject.Box.Position = new(-bar / 2 - 6, -60);
        _goLargeBuffPivot.Box.Position = new(0, height * .2f);
        if (_goIntention == null) return;
        _goIntention.Box.Position = new(0, Math.Min(height + 34, BelowHud));
        // The explanation stands over the bubble; above the tallest there is no room for it.
        if (_goTip is { Box: var tip }) _ = height < 215 ? tip.Place(new(.5f, 1), new(0, 8), tip.SizeDelta, new(.5f, 0)) : tip.Place(new(0, .5f), new(-8, 0), tip.SizeDelta, new(1, .5f));
        if (_AttackTargetIcon != null) _AttackTargetIcon.Box.SizeDelta = new((_CharacterPrefab?.Box.SizeDelta.X ?? 140) * _prefabPivot.Box.Scale.X + 50, height + 4);
    }

    /// <summary>Where an effect belongs: the end of its name says bottom (_b), top (_t) or the middle.</summary>
    private SceneObject AnchorOf(string effect) =>
        effect.EndsWith("_b", StringComparison.OrdinalIgnoreCase) ? _goEffectBottomPivot : effect.EndsWith("_t", StringComparison.OrdinalIgnoreCase) ? _goEffectTopPivot : _goEffectPivot;

    /// <summary>Plays an effect that a table or an event names; an empty name and "-1" are none.</summary>
    public void ShowEffect(string name, float delay = 0)
    {
        if (name.Length > 0 && name != "-1") Run(Show());

        IEnumerator Show()
        {
            if (delay > 0) yield return Wait.Seconds(delay);
            yield return BattleEffect.Show(BattleDefine.Effect(name), AnchorOf(name));
        }
    }

    // ---- tap ----

    /// <summary>Tells all about the fighter. A popup that is open turns to this one.</summary>
    public async Task OnClickPlayerInfo()
    {
        var ui = UIManager.Instance;
        if (IsMonster)
        {
            ui.FindPopup<Battle_PlayerBuff_Popup>()?.Close();
            (ui.FindPopup<Battle_Buff_Popup>() ?? await ui.PushPopupAsync<Battle_Buff_Popup>())?.SetUp(this);
        }
        else
        {
            ui.FindPopup<Battle_Buff_Popup>()?.Close();
            (ui.FindPopup<Battle_PlayerBuff_Popup>() ?? await ui.PushPopupAsync<Battle_PlayerBuff_Popup>())?.SetUp(this);
        }
    }
}
