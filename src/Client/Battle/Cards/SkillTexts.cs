using System.Globalization;

namespace Vantor.Client;

/// <summary>What cards and snacks say, with the numbers that they have now.</summary>
public static class SkillTexts
{
    private const string Raised = "<color=#33FF33>{0}</color>", Lowered = "<color=#FF3333>{0}</color>";

    extension(StringHelper)
    {
        /// <summary>A card in battle: its numbers count buffs, snacks and the target under it, and are coloured where these change them.</summary>
        public static string GetSkillDesc(string key, string? skillExpr, PlayerInfo? myInfo, PlayerInfo? targetInfo, string skillcardID, int cost, int customAtkValue, int stackValue) =>
            string.IsNullOrEmpty(skillExpr) ? StringHelper.GetString(key) : Fill(key, StringHelper.GetArgsList(skillExpr, myInfo, targetInfo, skillcardID, cost, customAtkValue, stackValue));

        /// <summary>The numbers in the order of the text's placeholders.</summary>
        public static List<object> GetArgsList(string skillExpr, PlayerInfo? myInfo, PlayerInfo? targetInfo, string skillcardID, int cost, int customAtkValue, int stackValue)
        {
            if (myInfo == null) return [];
            var card = new CardBonus(customAtkValue, stackValue, util.GetSkill(skillcardID)?.Type ?? 0);
            var reader = new Reader(myInfo.Facts(cost), myInfo._MaxHP, myInfo._defenceValue, myInfo, targetInfo, card);
            return [.. StringHelper.GetEffectList(skillExpr.Split('&')).SelectMany(reader.Numbers)];
        }

        /// <summary>A card anywhere else. Numbers that differ from the compared card are green.</summary>
        /// <param name="compareGrade">-1 for the grade that the current character has</param>
        /// <param name="isStat">whether the player's stats count</param>
        public static string GetSkillDescOnly(string key, string? skillStr, string? compareSkillCardID = null, int compareGrade = -1, bool isStat = false, int stackValue = 0)
        {
            if (skillStr == null) return StringHelper.GetString(key);
            var effects = StringHelper.GetEffectList(skillStr.Split('&'));
            if (string.IsNullOrEmpty(compareSkillCardID)) return Fill(key, StringHelper.GetEffectArgList(effects, isStat, stackValue));

            if (compareGrade == -1) compareGrade = PlayerOrNone?.GetCurrentCharacter() is { } character ? util.GetSkillGrade(compareSkillCardID, character) : 1;
            var others = StringHelper.GetEffectList((util.GetSkillEffect(compareSkillCardID, compareGrade) ?? "").Split('&'));
            return Fill(key, [.. effects.SelectMany(effect =>
            {
                var numbers = StringHelper.GetEffectArg(effect, isStat, stackValue);
                if (others.Find(other => other.EffectType == effect.EffectType) is not { } other) return numbers;
                var compared = StringHelper.GetEffectArg(other, isStat, stackValue);
                return numbers.Select((number, i) => i >= compared.Count || $"{number}" != $"{compared[i]}" ? string.Format(Raised, number) : number);
            })]);
        }

        public static List<object> GetEffectArg(SkillEffect effect, bool isStat, int stackValue) => [.. Reader.OutsideBattle(isStat, stackValue).Numbers(effect)];
        public static List<object> GetEffectArgList(List<SkillEffect> effects, bool isStat, int stackValue) => [.. effects.SelectMany(Reader.OutsideBattle(isStat, stackValue).Numbers)];

        /// <summary>The effects of an expression that was split at "&amp;". Of a conditional effect only what follows counts; of 타겟의도 both alternatives do.</summary>
        public static List<SkillEffect> GetEffectList(IEnumerable<string> pieces)
        {
            var effects = new List<SkillEffect>();
            foreach (var piece in pieces)
            {
                if (piece.Split('?') is not [var condition, var then, ..]) { effects.AddRange(CardAttacks.ReadTerms(piece)); continue; }
                if (DslUtil.Parse(condition).Name is not { } name || TypesUtil.FromDescription<EffectType>(name) is not { } kind) continue;
                effects.AddRange((kind == EffectType.TargetIntention ? then.Split('|') : [then]).SelectMany(CardAttacks.ReadTerms));
            }
            return effects;
        }

        /// <summary>The current run, or an empty one.</summary>
        public static InGameInfo GetIngameInfo() => RunOrNone ?? new();

        public static string GetInstanceBuffName(InstanceBuffData snack) => $"<color={(snack.Grade != 0 ? "#FFFD5B" : "#D1D1D1")}>{StringHelper.GetString(snack.Name)}</color>";
        public static string GetInstanceBuffDesc(InstanceBuffData snack) => StringHelper.GetStringFormat(snack.Desc, [.. snack.Value.Split(',')]);

        /// <summary>What a card's hit will do, before any shield. Below 0 it does nothing.</summary>
        public static int GetPlayerDamage(int originValue, CardBonus card, PlayerInfo triggerInfo, PlayerInfo? targetInfo) =>
            BattleHits.Card(originValue, card, triggerInfo.AsCombatant, targetInfo?.AsCombatant, Battle2.Ground, Battle2.Numbers);

        /// <summary>What an announced attack will do to the player.</summary>
        public static int GetEnemyDamage(int originDamage, PlayerInfo triggerPlayer, PlayerInfo targetPlayer) =>
            BattleHits.Felt(BattleHits.Monster(originDamage, triggerPlayer.AsCombatant, targetPlayer.AsCombatant, Battle2.Ground, Battle2.Numbers), targetPlayer.AsCombatant);
    }

    private static string Fill(string key, List<object> numbers)
    {
        try { return string.Format(CultureInfo.InvariantCulture, StringHelper.GetString(key), [.. numbers]); }
        catch (FormatException error)
        {
            Log.Error("스트링 키 확인바람 : " + key);
            return error.Message;
        }
    }

    /// <summary>Whoever looks at a card: the stats that it counts and, in a battle, the fighter who would play it.</summary>
    private sealed record Reader(AttackFacts Facts, int MaxHp, int Defence, PlayerInfo? Fighter, PlayerInfo? Target, CardBonus Card)
    {
        public static Reader OutsideBattle(bool isStat, int stackValue)
        {
            var run = StringHelper.GetIngameInfo();
            var player = PlayerOrNone;
            int Stat(EquipmentBasicStatusType type) => isStat && player != null ? run.GetStatValue(player, type) : 0;
            var maxHp = Data.IsInRun ? run.MaxHP : player?.GetCurrentCharacterLevelSetting()?.Hp ?? run.MaxHP;
            var facts = new AttackFacts
            {
                Attack = Stat(EquipmentBasicStatusType.Attack), DeckSize = run.UserDeckList.Count, AttackCardsInDeck = AttackCards(run), HandSize = Battle2._Instance?._handCardList.Count ?? 0,
                DefenceCardsPlayed = isStat ? Battle2._Instance?._defenceCardUseCount ?? 0 : 0, OwnHp = run.CurHP, Badges = run.IngameBadge,
            };
            return new(facts, maxHp, Stat(EquipmentBasicStatusType.Defence), null, null, new(0, stackValue, 0));
        }

        public IEnumerable<object> Numbers(SkillEffect effect)
        {
            var (words, numbers) = (effect.Effects, Battle2.Numbers);
            string Word(int i) => i < words.Count ? words[i] : "";
            int Number(int i) => CardAttacks.Argument(effect, i);
            // A weak target and a sound one: effects that tell them apart show both.
            int Base(int targetHp = 100) => CardAttacks.Of(effect, Facts, numbers, targetHp)?.Damage ?? 0;
            switch (effect.EffectType)
            {
                case EffectType.NormalAttack or EffectType.EnergyAttack or EffectType.MoreMoreGood or EffectType.test3 or EffectType.test5: return [Hit(effect, Base())];
                case EffectType.NormalAttackCount or EffectType.StackAttack: return [Hit(effect, Base()), Word(1)];
                case EffectType.TenCountAttack: return [Hit(effect, Base()), words.Count > 1 ? BattleAmounts.Hp(words[1], MaxHp) : 10];
                case EffectType.WholeBodyStrike: return [Hit(effect, Base()), Facts.AttackCardsInDeck];
                case EffectType.AttackBomb: return [Hit(effect, Base()), Facts.HandSize];
                case EffectType.ContemptWeak: return [Hit(effect, Base()), Word(1), Hit(effect, Base(0))];
                case EffectType.Propulsion: return [Hit(effect, Base()), Facts.HpLostInBattle];
                case EffectType.Muscular: return [Facts.HpLostInBattle];
                case EffectType.SelfDestroy: return [CardAttacks.SelfDestroyPrice(effect, Facts.OwnHp), Hit(effect, Base())];
                case EffectType.DoublePistol: return [Hit(effect, Number(0) + Facts.Attack / 3), Number(1), Hit(effect, Number(2) + Facts.Attack / 3)];
                case EffectType.ShotGun: return [Hit(effect, Number(0) + Facts.Attack / 3), Number(1)];
                case EffectType.HPConsume or EffectType.FixedDamage or EffectType.Heal or EffectType.MyHeal:
                    return BattleAmounts.IsShare(Word(0)) ? [BattleAmounts.Share(Word(0)) + "%", BattleAmounts.Hp(Word(0), MaxHp)] : [BattleAmounts.Hp(Word(0), MaxHp)];
                case EffectType.HPConsumeCount or EffectType.FixedDamageCount: return [BattleAmounts.Hp(Word(0), MaxHp), Word(1)];
                case EffectType.Buff or EffectType.MyBuff: return Buff(Word(0), Number(1), words.Count > 2 && int.TryParse(words[2], out int more) ? more : null);
                default: return words;
            }
        }

        private IEnumerable<object> Buff(string keyword, int count, int? more) => TypesUtil.FromDescription<BuffId>(keyword) switch
        {
            BuffId.Defence => [Shield(count + BattleAmounts.StatBonus(Defence, Battle2.Numbers.DefenceDivisor))],
            BuffId.Asceticism => [MaxHp * (more ?? 0) / 100, more ?? 0],
            BuffId.BloodyBless => [count, more ?? 0, MaxHp * (more ?? 0) / 100],
            BuffId.Doping => [MaxHp * (more ?? 0) / 100, more ?? 0],
            BuffId.HolyNeckklaces => [count, MaxHp * count / 100],
            _ => more is { } extra ? [count, extra] : [count],
        };

        private object Shield(int amount) => Fighter == null ? amount : Marked(BattleAmounts.ShieldGain(amount, Fighter.AsCombatant, Card.Kind, Battle2.Numbers), amount);

        private object Hit(SkillEffect effect, int damage)
        {
            var bonus = effect.EffectType == EffectType.StackAttack ? Card : Card with { Stack = 0 };
            return Fighter == null ? damage + bonus.Stack : Marked(Math.Max(0, StringHelper.GetPlayerDamage(damage, bonus, Fighter, Target)), damage);
        }

        private static object Marked(int value, int usual) => value == usual ? value : string.Format(value > usual ? Raised : Lowered, value);
    }

    internal static int AttackCards(InGameInfo run) => run.UserDeckList.Count(card => util.GetSkill(card.SkillId)?.skillType == SkillType.Attack);
}
