using Vantor.LocalResponse;
using Vantor.Model;

namespace Vantor.Server.Battles;

/// <summary>
/// Writes down what happens in a battle, as the list of answers that the client replays one after the other.
/// Every answer holds copies: the battle goes on while the list waits to be sent.
/// </summary>
/// <param name="isSilent">for simulated players, who look at the battle itself</param>
internal sealed class Replay(BattleState state, BattleBook book, bool isSilent)
{
    public const string HitFx = "fx_hit_c";
    public const string HealFx = "fx_heal_b";
    public const string PoisonFx = "fx_poison_c";
    public const string ThornFx = "fx_thorn_c";
    public const string DuskFx = "fx_dusk_c";

    /// <summary>By who was hit: the player, and the monsters in their places.</summary>
    private readonly ChangeHP?[] _lastHit = new ChangeHP?[4];
    private bool _isClosed;

    public List<ResponseHeader> Events { get; } = [];

    /// <summary>Nothing may follow the end of a battle: the client would play it over the result.</summary>
    public void Close() => _isClosed = true;

    private bool IsOff => isSilent || _isClosed;

    public void Add(ResponseHeader answer)
    {
        if (!IsOff) Events.Add(answer);
    }

    /// <param name="change">below 0 a loss, above a gain</param>
    /// <param name="fx">without an effect the one hit shows no reaction</param>
    public void Hp(Fighter who, int change, int shieldLost, int by, string fx, bool isInstantKill = false)
    {
        if (IsOff) return;

        var answer = new ChangeHP
        {
            damage = change,
            defenceDamage = shieldLost,
            targetIndex = who.Index,
            curHP = who.Hp,
            maxHP = who.MaxHp,
            triggerPlayerIndex = by,
            targetTotalDamageinBattle = who.HpLost,
            fxType = fx,
            isLast = who.Hp == 0,
            isInstanceKill = isInstantKill,
        };
        Events.Add(answer);
        _lastHit[who.Index] = answer;
    }

    /// <summary>Marks the last hit on each target. The client waits for it before the monsters move again.</summary>
    public void EndAction()
    {
        foreach (var hit in _lastHit) hit?.isLast = true;
        Array.Clear(_lastHit);
    }

    /// <summary>An attack that hits nobody still has to end for the client.</summary>
    public void EndAttack(Fighter target)
    {
        bool hasHitMonster = _lastHit.Skip(1).Any(hit => hit != null);
        if (!hasHitMonster) Hp(target, change: 0, shieldLost: 0, by: 0, HitFx);
        EndAction();
    }

    /// <param name="by">who caused it; a monster that changes the player's buffs is shown attacking</param>
    public void Buffs(Fighter who, int by)
    {
        if (IsOff) return;
        Events.Add(new RefreshBuff { buffMap = BuffMap(who), targetPlayer = Player(who), triggerPlayerIndex = by });
    }

    public void Notice(Fighter holder, BuffInfo buff)
    {
        if (!IsOff) Events.Add(new NoticeBuffEffect { BuffInfo = Records.Copy(buff), triggerPlayerIndex = holder.Index });
    }

    public void Notice(UserInstanceBuffInfo snack)
    {
        if (!IsOff)
            Events.Add(new NoticeInstanceBuffActive { InstanceBuffInfo = Records.Copy(snack), triggerPlayerIndex = 0 });
    }

    public void Energy()
    {
        if (!IsOff) Events.Add(new SetMana { Mana = state.Energy, triggerPlayerIndex = 0 });
    }

    public void Badges()
    {
        if (!IsOff) Events.Add(new ChangeBadge { TotalIngameBadge = state.Badges, triggerPlayerIndex = 0 });
    }

    /// <summary>What a monster is going to do. The number in it is the plain damage; the client works out the rest.</summary>
    public void Plan(Fighter monster)
    {
        if (IsOff || Monsters.Planned(monster, book) is not { } behaviour) return;
        Events.Add(new NoticeEnemyBehaviour
        {
            targetIndex = monster.Index,
            EffectList = behaviour.Effects,
            Intention = behaviour.Intention ?? "",
            isSpecial = monster.PlanIsSpecial,
            Script = behaviour.Script ?? "",
        });
    }

    /// <summary>The four piles, what can be played and for how much. The only answer that brings cards into the hand.</summary>
    public void Hand(Piles cards)
    {
        if (IsOff) return;

        Events.Add(new GetSkillCondition
        {
            skillConditionMap = state.Hand.ToDictionary(card => card.InstanceId, cards.CanPlay),
            skillCostMap = state.Hand.ToDictionary(card => card.InstanceId, card => card.Cost),
            HandCardList = state.Hand.ConvertAll(Records.Copy),
            GraveCardList = state.Grave.ConvertAll(Records.Copy),
            DeckCardList = state.Deck.ConvertAll(Records.Copy),
            VanishCardList = state.Vanished.ConvertAll(Records.Copy),
            DiscardMinCount = state.Discard.Min,
            DiscardMaxCount = state.Discard.Max,
        });
        if (state.Enchant.Max > 0)
        {
            Events.Add(
                new EnchantSelectCardCount { SelectCardMinCount = state.Enchant.Min, SelectCardMaxCount = state.Enchant.Max });
        }
    }

    public static List<InGame_SkillcardInfo> Cards(IEnumerable<Skill_UserInfo> cards) =>
        [.. cards.Select(card => new InGame_SkillcardInfo { skillUserInfo = Records.Copy(card), available_Skill = true })];

    /// <summary>A combatant as the client knows it.</summary>
    public IngamePlayer Player(Fighter who) => new()
    {
        _Index = who.Index,
        _Pivot = who.Index,
        _MonsterId = who.MonsterId,
        _CurHP = who.Hp,
        _MaxHP = who.MaxHp,
        _BuffMap = BuffMap(who),
        _TotalDamageinBattle = who.HpLost,
        _AtkValue = who.IsPlayer ? state.Setup.Attack : 0,
        _defenceValue = who.IsPlayer ? state.Setup.Defence : 0,
        _LuckValue = who.IsPlayer ? state.Setup.Luck : 0,
        _EquipemtSlotList = who.IsPlayer ? state.Setup.Equipment : new UserEquipment?[5],
        _UserInstanceBuffList = who.IsPlayer ? state.Snacks.ConvertAll(Records.Copy) : [],
        _IngameBadge = who.IsPlayer ? state.Badges : 0,
    };

    private static Dictionary<BuffId, BuffInfo> BuffMap(Fighter who) =>
        who.Buffs.ToDictionary(buff => buff.Key, buff => Records.Copy(buff.Value));
}
