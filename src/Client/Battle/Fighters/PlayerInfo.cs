using System.Collections;
using System.ComponentModel;
using System.Numerics;

namespace Vantor.Client;

/// <summary>One fighter on the field, the hero or a monster: figure, HP, buffs and, for monsters, what they are going to do.
/// It shows what stands in its <see cref="Facts"/>.</summary>
public sealed partial class PlayerInfo : UIViewController, IPointerEnter, IPointerExit
{
    private const float LowHp = .2f;
    /// <summary>How far above its feet a monster's bubble may float in the lowest window:
    /// the tallest wear it over their hats.</summary>
    private const float BelowHud = 280;
    /// <summary>How far to the right the picture reaches in the monsters' turn.</summary>
    private const float NearEdge = 522;

    /// <summary>How large a monster is, by the piece of its picture's name.</summary>
    public enum MonsterPivot { [Description("Lv01")] Small, [Description("Lv02")] Medium, [Description("Lv03")] Large }

    // ---- who it is, by the names that others use ----

    public FighterFacts Facts { get; private set; } = new();
    public int _index => Facts.Index;
    public int _pivot => Facts.Pivot;
    public MonsterData? _monster => Facts.Row;
    public int _CurHP => Facts.Hp;
    public int _MaxHP => Facts.MaxHp;
    public Dictionary<BuffId, BuffInfo> _BuffMap => Facts.Buffs;
    public IntentionData?[] _intentionArr => Facts.Intentions;
    public bool _isDead => Facts.IsDead;
    public int Shield => Facts.Shield;

    public bool IsMonster => Facts.IsMonster;
    public bool IsBoss => Facts.IsBoss;
    /// <summary>The one boss of the field takes his time; two share it.</summary>
    public bool IsLoneBoss => IsBoss && Battle.Facts.Monsters.Count(monster => monster.IsBoss) < 2;

    private MonsterPivot Size
    {
        get
        {
            var sprite = _monster?.Sprite ?? "";
            return Enum.GetValues<MonsterPivot>().FirstOrDefault(size => sprite.Contains(EnumUtil.GetDescription(size)!));
        }
    }

    // ---- in the view ----

    /// <summary>Clips of the whole fighter; "attack", "hit" and the like of the figure itself are called by them.</summary>
    public ClipPlayer _animation = null!;
    public SceneObject _prefabPivot = null!;
    private SceneObject _goGuage = null!, _goBuffPivot = null!, _goLargeBuffPivot = null!;
    private SceneObject _damagePivot = null!, _overlapDamagePivot = null!, _goTypography = null!;
    private SceneObject _goEffectPivot = null!, _goEffectTopPivot = null!, _goEffectBottomPivot = null!;
    /// <summary>Runs over the ground when a card acts on the fighter.</summary>
    private ClipPlayer _cardUseEffectAni = null!;
    /// <summary>The HP bar, the pale rest that follows a loss, and a bright edge where the loss begins.</summary>
    private Image _slider = null!, _sliderAfter = null!;
    private SceneObject _edge = null!;
    private Label _slidertxtHP = null!;
    /// <summary>The HP bar without and with a shield.</summary>
    private Sprite[] _sliderColors = [];

    /// <summary>The hero or monster itself.</summary>
    private SceneObject? _CharacterPrefab;
    public Puppet? _skeletonGraphic;

    private static Battle2 Battle => Battle2._Instance!;

    /// <summary>Takes over a fighter and shows him. The figure is there already.</summary>
    public void SetInfo(FighterFacts facts)
    {
        Object.SetActive(true);
        Facts = facts;
        HasStruck = false;
        _overlapDamage = 0;

        _prefabPivot.SetActive(true);
        _prefabPivot.Box.Position = Vector2.Zero;
        _goBuffPivot.SetActive(true);
        _goGuage.SetActive(true);
        Stand();
        PlaceAnchors();
        ClearBuffs();
        SetOffBehaviour();
        OnTargetObj(false);
        ShowAsChoice(false);

        ShowHp();
        _sliderAfter.Fill = _slider.Fill;
        if (facts.Buffs.Count > 0) Run(RefreshBuffUI(facts.Buffs));
    }

    private void ShowHp()
    {
        _slidertxtHP.Text = $"{_CurHP}/{_MaxHP}";
        ShowShare(_CurHP);
        if (IsMonster) return;

        UIManager.Instance.FindHud<Hud_Battle>()?.SetHP(_CurHP, _MaxHP, isPlayAni: true);
        Battle.ShowWarning(_CurHP <= LowHp * _MaxHP);
    }

    private float ShareOf(int hp) => _MaxHP > 0 ? (float)hp / _MaxHP : 0;

    /// <summary>Fills the bar up to so many HP.</summary>
    private void ShowShare(int hp)
    {
        _slider.Fill = ShareOf(hp);
        _edge.SetActive(hp < _CurHP);
        _edge.Box.Position = new((_slider.Fill - .5f) * _slider.Box.Size.X, 0);
    }

    // ---- the figure ----

    /// <summary>Puts the figure of a view on its place. A missing one is logged, and the fight goes on without it.</summary>
    public IEnumerator LoadFigure(string key)
    {
        ClearPrefabMonster();
        var load = World.Assets.Load<SceneObject>(key + ".prefab");
        yield return load;
        if (load.Result is not { } template)
        {
            Log.Error("figure load fail: " + key);
            yield break;
        }

        _CharacterPrefab = template.Clone(_prefabPivot);
        _skeletonGraphic = _CharacterPrefab.GetInChildren<Puppet>();
        if (_skeletonGraphic == null) Log.Error("SkeletonGraphic is null - " + key);
    }

    private void ClearPrefabMonster()
    {
        while (_prefabPivot.Children.Count > 0) _prefabPivot.Children[^1].Destroy();
        _CharacterPrefab = null;
        _skeletonGraphic = null;
    }

    /// <summary>Lets the figure do something and come to rest. The clips of the view call it too.</summary>
    public void PlayFigure(string clip)
    {
        if (_skeletonGraphic is not { } figure || !figure.Set(clip)) return;
        bool comesToRest = clip is not ("dead" or "attack_ready");
        if (comesToRest) figure.Add("idle", loop: true);
    }

    public void ShowCardUse() => _cardUseEffectAni.Play("EffectCardEffect");
    public void RestFigure() => _skeletonGraphic?.Set("idle", loop: true);

    private float FigureWidth => (_CharacterPrefab?.Box.SizeDelta.X ?? 140) * _prefabPivot.Box.Scale.X;

    /// <summary>What flies, floats and hangs around the figure follows its height.</summary>
    private void PlaceAnchors()
    {
        float scale = _prefabPivot.Box.Scale.Y * (_CharacterPrefab?.Box.Scale.Y ?? 1);
        float height = (_skeletonGraphic?.Data?.Height ?? 200) * scale;
        var feet = _prefabPivot.Box.Position;   // away from its place while it leaps
        _goEffectBottomPivot.Box.Position = feet;
        _goEffectPivot.Box.Position = feet + new Vector2(IsMonster ? 0 : 20, height * (IsMonster ? .5f : .4f));
        _goEffectTopPivot.Box.Position = feet + new Vector2(0, height);

        // Numbers jump out at the side from which the blow comes or beside the head: never over a face.
        _damagePivot.Box.Position = feet + (IsMonster ? new Vector2(62, height * .62f) : new(138, height * .66f));
        _overlapDamagePivot.Box.Position = _damagePivot.Box.Position + new Vector2(0, 104);

        if (IsMonster) Box.SizeDelta = new(Math.Max(150, FigureWidth), Math.Max(200, height + 20));
        FitBar();
        _goLargeBuffPivot.Box.Position = feet + new Vector2(0, height * .2f);
        if (_goIntention != null) PlaceSigns(_goIntention, height);
    }

    /// <summary>What a monster announces and says stands over its head, the frame of the aim around it.</summary>
    private void PlaceSigns(SceneObject intention, float height)
    {
        intention.Box.Position = new(0, Math.Min(height + 34, BelowHud));
        if (_scriptAnimation is { Box: var speech })
        {
            // What it says must not hide its face, nor leave the picture, which is near while it speaks.
            var feet = _prefabPivot.Box.Position;
            float right = Object.Parent!.Box.LocalPosition.X + speech.Width / 2;
            speech.Position = new(Math.Min(feet.X, NearEdge - right), Math.Min(feet.Y + height + 18, BelowHud - 14));
        }
        if (_AttackTargetIcon != null) _AttackTargetIcon.Box.SizeDelta = new(FigureWidth + 50, height + 4);
    }

    /// <summary>Makes the HP bar as wide as there is room, with the shield's badge at its left end.</summary>
    internal void FitBar()
    {
        float width = IsMonster ? 150 : 168;
        // Beside others a boss's badge would lie under his neighbour's bar if his own were any longer.
        if (IsBoss) width = Battle.Facts.Monsters.Count > 1 ? 186 : 236;
        _goGuage.Box.Width = width;
        defenseObject.Box.Position = new(-width / 2 - 6, -78);
    }

    /// <summary>Where an effect belongs: the end of its name says bottom (_b), top (_t) or the middle.</summary>
    private SceneObject AnchorOf(string effect)
    {
        if (effect.EndsWith("_b", StringComparison.OrdinalIgnoreCase)) return _goEffectBottomPivot;
        if (effect.EndsWith("_t", StringComparison.OrdinalIgnoreCase)) return _goEffectTopPivot;
        return _goEffectPivot;
    }

    /// <summary>Plays an effect that a table or an event names; an empty name and "-1" are none.</summary>
    private void ShowEffect(string name)
    {
        if (name.Length > 0 && name != "-1") Run(BattleEffect.Show(BattleDefine.Effect(name), AnchorOf(name)));
    }

    // ---- tap ----

    /// <summary>Tells all about the fighter. A popup that is open turns to this one.</summary>
    public async Task OnClickPlayerInfo()
    {
        var ui = UIManager.Instance;
        if (IsMonster)
        {
            ui.FindPopup<Battle_PlayerBuff_Popup>()?.Close();
            (await ui.FindOrPushPopupAsync<Battle_Buff_Popup>())?.SetUp(this);
        }
        else
        {
            ui.FindPopup<Battle_Buff_Popup>()?.Close();
            (await ui.FindOrPushPopupAsync<Battle_PlayerBuff_Popup>())?.SetUp(this);
        }
    }
}
