namespace Vantor.Client;

// The fighter under a dragged card, and what the card would do.
public sealed partial class PlayerInfo
{
    private SceneObject? _AttackTargetIcon, _AttackTargetCheck, _MonsterTargetCheck, _MonsterTargetKillCheck;
    /// <summary>Over the player: the damage of the dragged card, and the mark that it can't be foretold.</summary>
    private SceneObject? _attackChange, _questionMark;
    private Label? _attackChangeValue;

    public bool _isOnTarget { get; private set; }
    /// <summary>The arrow comes from the card's side, -1 for the left; the number stands on the other.</summary>
    public int ArrowSide => Battle._skillCardScrollView.SelectCard is { TargetCard: true } card && card.Place.Position.X > Object.Parent!.Box.LocalPosition.X ? 1 : -1;

    public void OnPointerEnter(PointerEvent e)
    {
        ShowTip(true);
        if (!IsMonster || Battle._skillCardScrollView.SelectCard is not { TargetCard: true } card || !Battle._isSelectEnemyPhase || _isDead) return;
        Battle._SelectPlayerInfo = this;
        int damage = 0;
        string told = "";
        if (card._parent._skillData.skillType == SkillType.Attack) Battle._myInfo!.ExpressAttackValue(told = ShowDamageToolTip(card._parent, this, out damage));
        OnTargetObj(true, damage, Battle._myInfo!.IsUncertain, told);
        card._parent.SetDesc(this);
    }

    public void OnPointerExit(PointerEvent e)
    {
        ShowTip(false);
        if (Battle2._Instance is not { } battle || battle._SelectPlayerInfo != this) return;
        OnTargetObj(false);
        battle._myInfo?.InitAttackValue();
        battle._SelectPlayerInfo = null;
        battle._skillCardScrollView.SelectCard?._parent.SetDesc(null);
    }

    /// <summary>Marks the fighter as the card's target; a skull in place of the aim says that it would fall.</summary>
    public void OnTargetObj(bool isOn, int damageValue = 0, bool isQuestion = false, string told = "")
    {
        if (_foretold != null)
        {
            bool falls = isOn && !isQuestion && MonsterDeathCheck(damageValue);
            _foretold.SetActive(isOn && told.Length > 0);
            _foretold.Box.Position = new(-44 * ArrowSide, _foretold.Box.Position.Y);
            _foretoldText!.Text = told + (isQuestion ? "?" : "");
            _foretold.Box.SizeDelta = new(60 + 18 * _foretoldText.Text.Length, 42);
            _foretoldPlate!.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")?[falls ? "tile_attack" : "tile_legend"];
            _foretoldSign!.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")?[falls ? "icon_kill" : "icon_blade"];
            // The part of the bar that the blow would take pales.
            ShowShare(isOn ? Math.Max(0, _CurHP - Math.Max(0, damageValue - Shield)) : _CurHP);
        }
        _isOnTarget = isOn;
        _AttackTargetIcon?.SetActive(isOn);
        bool kills = isOn && !isQuestion && MonsterDeathCheck(damageValue);
        _MonsterTargetKillCheck?.SetActive(kills);
        _MonsterTargetCheck?.SetActive(isOn && !kills);
    }

    /// <summary>While a card looks for its target, the others show that they could be it.</summary>
    public void ShowAsChoice(bool isOn) => _AttackTargetCheck?.SetActive(isOn && !_isOnTarget && !_isDead);

    public bool MonsterDeathCheck(int damage) => damage >= _CurHP + Shield;

    /// <summary>What an attack card would do to a target, as the player reads it, and in all.</summary>
    public static string ShowDamageToolTip(SkillCardInfo card, PlayerInfo? target, out int total)
    {
        total = 0;
        var player = Battle._myInfo!;
        if (target != null && target._BuffMap.Keys.Any(id => Table.Get<TableBuff>().GetData(id)?.QuestionMark == 1)) player._questionMark?.SetActive(true);
        if (card._skillData.skillType != SkillType.Attack) return "0";
        var (numbers, facts) = (Battle2.Numbers, player.Facts(card._userInfo.Cost));
        foreach (var effect in Meant(card._detailInfo?.Effects ?? [], target))
        {
            // What the card builds first counts for its own blow.
            if (effect is { EffectType: EffectType.MyBuff, Effects: ["방어", ..] })
                facts = facts with { OwnShield = facts.OwnShield + BattleAmounts.ShieldGain(CardAttacks.Argument(effect, 1) + BattleAmounts.StatBonus(player._defenceValue, numbers.DefenceDivisor), player.AsCombatant, card._skillData.Type, numbers) };
            int percent = target is { _MaxHP: > 0 } ? target._CurHP * 100 / target._MaxHP : 100;
            if (CardAttacks.Of(effect, facts, numbers, percent, target?.Shield ?? 0) is not var (damage, hits)) continue;
            var bonus = new CardBonus(card._userInfo.C_AtkValue, effect.EffectType == EffectType.StackAttack ? card._userInfo.Stack : 0, card._skillData.Type);
            int hit = Math.Max(0, StringHelper.GetPlayerDamage(damage, bonus, player, target));
            total = hit * hits;
            return hits == 1 ? $"{hit}" : $"{hit}x{hits}";
        }
        return "0";
    }

    // 타겟의도 turns into one of its alternatives by what the target is going to do.
    private static IEnumerable<SkillEffect> Meant(List<SkillEffect> effects, PlayerInfo? target) => effects.SelectMany(effect =>
        effect.EffectType != EffectType.TargetIntention ? [effect] : CardAttacks.Alternative(effect, target?.Announces(effect.Effects.FirstOrDefault() ?? "") == true));

    private bool Announces(string kind) => TypesUtil.FromDescription<IntentionType>(kind) is { } wanted
        && _intentionArr.Any(i => i != null && (i.Type == wanted || wanted == IntentionType.Attack && i.Type == IntentionType.AttackCount));

    /// <summary>What the player's attacking effects count.</summary>
    public AttackFacts Facts(int cost)
    {
        var run = StringHelper.GetIngameInfo();
        return new()
        {
            Attack = _AtkValue, DeckSize = run.UserDeckList.Count, AttackCardsInDeck = SkillTexts.AttackCards(run), HandSize = Battle._handCardList.Count, DefenceCardsPlayed = Battle._defenceCardUseCount,
            EnergySpent = cost == Battle2.AllMana ? Battle._CurrentMana : cost, Badges = run.IngameBadge, OwnHp = _CurHP, OwnShield = Shield, HpLostInBattle = _totalDamageinBattle,
        };
    }

    // ---- the badge over the player ----

    public bool IsUncertain => _questionMark is { ActiveSelf: true };

    public void ExpressAttackValue(string text)
    {
        if (_attackChange == null) return;
        _attackChangeValue!.Text = text;
        _attackChange.SetActive(true);
    }

    public void InitAttackValue()
    {
        _attackChange?.SetActive(false);
        _questionMark?.SetActive(false);
    }

    private void ClearTarget()
    {
        OnTargetObj(false);
        ShowAsChoice(false);
        InitAttackValue();
    }
}
