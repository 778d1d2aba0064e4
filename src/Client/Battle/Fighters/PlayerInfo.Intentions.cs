using System.Collections;

namespace Vantor.Client;

// What a monster is going to do, above its head.
public sealed partial class PlayerInfo
{
    public IntentionData?[] _intentionArr { get; private set; } = new IntentionData?[MAX_INTENTION_COUNT];
    /// <summary>The effects of the announced action.</summary>
    public List<SkillEffect> _effectList { get; private set; } = [];
    private string _enemyScript = "";
    private bool isSpecial, isPlaySepecialAnim;

    public SceneObject? _goIntention;
    private SceneObject? _goTip;
    private Label _tipText = null!;
    private SceneObject? _intentionSpeical_Eff;
    public ClipPlayer? _intentionAnimation;
    private Image _intentionImage = null!, _intentionBackImage = null!, _intentionBubble = null!;
    private Label _intentionText = null!, _textEnemyScript = null!;
    /// <summary>The speech bubble, which shows and hides itself.</summary>
    private ClipPlayer? _scriptAnimation;
    private Atlas IntentionAtlas => World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Intention.spriteatlas")!;

    /// <param name="intention">one or two ids of the intention table, joined by "&amp;"</param>
    public void SetBehaviour(List<SkillEffect>? effects, string intention, string script)
    {
        if (effects == null) return;
        Announce(effects, intention);
        (_enemyScript, isSpecial) = (script, false);
        RefreshBehaviour();
    }

    /// <summary>The monster changes its mind: it drops its plan and announces something worse.</summary>
    public IEnumerator SetSpecialBehaviour(List<SkillEffect>? effects, string intention)
    {
        if (effects == null) yield break;
        Announce(effects, intention);
        isSpecial = isPlaySepecialAnim = true;
        try
        {
            yield return util.WaitAnimation(_animation, "common_monster_emotion", null);
            Run(BattleEffect.Show(BattleDefine.IntentionChangeEff, _goEffectBottomPivot));
            RefreshBehaviour();
            yield return util.WaitAnimation(_intentionAnimation, "IntentionIdle_change", null);
        }
        finally { isPlaySepecialAnim = false; }
        _animation.Play("monster_idle_0");
    }

    private void Announce(List<SkillEffect> effects, string intention)
    {
        _effectList = effects;
        if (intention.Length == 0) return;
        _intentionArr = new IntentionData?[MAX_INTENTION_COUNT];
        foreach (var (i, id) in intention.Split('&', StringSplitOptions.TrimEntries).Take(MAX_INTENTION_COUNT).Index())
            _intentionArr[i] = Table.Get<TableIntention>().GetData(id);
    }

    /// <summary>The bubble as things stand now: buffs and shields change what an attack will do.</summary>
    public void RefreshBehaviour()
    {
        if (_goIntention != null)
        {
            _goIntention.SetActive(_intentionArr[0] != null && !_isDead);
            if (_goIntention.ActiveSelf) ShowIntention();
        }
        var ui = UIManager.Instance;
        if (!IsMonster) ui.FindPopup<Battle_PlayerBuff_Popup>()?.SetUp(this);
        else if (ui.FindPopup<Battle_Buff_Popup>() is { } popup && popup._triggerPlayer == this) popup.SetUp(this);
    }

    private void ShowIntention()
    {
        var (hit, count) = AnnouncedHit();
        int attack = Array.FindIndex(_intentionArr, i => i?.Type is IntentionType.Attack or IntentionType.AttackCount);
        _intentionText.Object.SetActive(attack >= 0);
        _intentionText.Object.SiblingIndex = attack + 1; // beside the picture that it counts for
        _intentionText.Text = count > 0 ? $"{hit}x{count}" : $"{hit}";
        _intentionBubble.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")?[_intentionArr[0]!.Type switch
        {
            IntentionType.Attack or IntentionType.AttackCount => "intent_attack",
            IntentionType.Defence => "intent_defence",
            IntentionType.Buff => "intent_blessing",
            IntentionType.DeBuff => "intent_ailment",
            _ => "intent_curse",
        }];
        _intentionSpeical_Eff?.SetActive(isSpecial);
        _intentionImage.Sprite = IntentionAtlas[SpriteOf(_intentionArr[0]!)];
        _intentionBackImage.Object.SetActive(_intentionArr[1] != null);
        if (_intentionArr[1] is { } second) _intentionBackImage.Sprite = IntentionAtlas[SpriteOf(second)];
        _goIntention!.Box.Width = 58 + (attack < 0 ? 0 : count > 0 ? 48 : 34) + (_intentionArr[1] == null ? 0 : 32);
        if (!isSpecial && _intentionAnimation?.IsPlaying() != true) _intentionAnimation?.Play("IntentionIdle");
    }

    private IEnumerator ShakeIntention()
    {
        yield return util.WaitAnimation(_intentionAnimation, "IntentionIdle_attacked", null);
        if (_goIntention is { IsActive: true } && _intentionAnimation?.IsPlaying() == false) _intentionAnimation.Play("IntentionIdle");
    }

    /// <summary>What the bubble means, in a sentence, while the pointer rests on the monster.</summary>
    private void ShowTip(bool isOn)
    {
        if (_goTip == null) return;
        _goTip.SetActive(isOn && _goIntention is { IsActive: true } && !Battle._isSelectEnemyPhase);
        if (_goTip.ActiveSelf) _tipText.Text = DescribeIntentions();
    }

    public string DescribeIntentions()
    {
        var planned = _intentionArr.OfType<IntentionData>().ToList();
        if (planned.Count == 0 && Table.Get<TableIntention>().GetData("의도대기") is { } waits) planned.Add(waits);
        var (hit, count) = AnnouncedHit();
        return string.Concat(planned.Select((intention, i) =>
        {
            var key = $"의도설명_{intention.Id}{(i == 0 && planned.Count > 1 ? "_COMPLEX" : "")}";
            return intention.Type switch
            {
                IntentionType.Attack => StringHelper.GetStringFormat(key, hit * Math.Max(1, count)),
                IntentionType.AttackCount => StringHelper.GetStringFormat(key, hit, count),
                _ => StringHelper.GetString(key),
            };
        }));
    }

    /// <summary>An intention's picture; attacks are drawn in three strengths.</summary>
    public string SpriteOf(IntentionData intention) => intention.Id is "일반공격" or "연속공격" ? intention.Sprite + Strength() : intention.Sprite;

    private string Strength()
    {
        var (hit, count) = AnnouncedHit();
        int total = hit * Math.Max(1, count), most = Battle._myInfo?._MaxHP ?? 0;
        return total < most * .3f ? "-약" : total < most * .5f ? "-중" : "-강";
    }

    /// <summary>What the announced attack will do to the player, and how often; a single hit counts 0.</summary>
    public (int Hit, int Count) AnnouncedHit()
    {
        foreach (var effect in _effectList)
            switch (effect.EffectType)
            {
                case EffectType.NormalAttack or EffectType.SelfDestruction: return (CalcDamage(CardAttacks.Argument(effect, 0)), 0);
                case EffectType.NormalAttackCount: return (CalcDamage(CardAttacks.Argument(effect, 0)), CardAttacks.Argument(effect, 1));
                case EffectType.ShieldAttack: return (CalcDamage(Shield), 0);
                case EffectType.SpecialStrikeAttack:
                    var load = _BuffMap.GetValueOrDefault(BuffId.SpecialStrike);
                    return (CalcDamage((load?.TurnCount ?? 0) * BattleAmounts.Number(load?.AdditionalValue)), 0);
            }
        return (0, 0);
    }

    public int CalcDamage(int damage) => Battle._myInfo is { } player ? StringHelper.GetEnemyDamage(damage, this, player) : damage;

    /// <summary>The monster acts or dies: the bubble goes, and it may say something while it acts.</summary>
    public IEnumerator CoHideIntentionAni(bool isShowScript)
    {
        if (isShowScript && _enemyScript.Length > 0 && _scriptAnimation != null)
        {
            _textEnemyScript.Text = StringHelper.GetString(_enemyScript);
            _scriptAnimation.Play("IntentionScript");
        }
        if (_goIntention is { IsActive: true }) yield return util.WaitAnimation(_intentionAnimation, "IntentionFadeOut", null);
        SetOffBehaviour();
    }

    public void SetOffBehaviour()
    {
        _intentionArr = new IntentionData?[MAX_INTENTION_COUNT];
        _goIntention?.SetActive(false);
        _goTip?.SetActive(false);
    }

    private void ClearBehaviour()
    {
        (_effectList, _enemyScript) = ([], "");
        SetOffBehaviour();
    }
}
