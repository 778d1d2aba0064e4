using System.Globalization;

namespace Vantor.Client;

/// <summary>What cards and snacks say, with the numbers that they have now.</summary>
public static class SkillTexts
{
    /// <summary>Green for a number that is better than the one it is compared with (above 0), red for a worse one.</summary>
    public static string Compared(object number, int better) => better > 0 ? $"<color=#33FF33>{number}</color>" : better < 0 ? $"<color=#FF3333>{number}</color>" : $"{number}";

    extension(StringHelper)
    {
        /// <summary>A card in battle: its numbers count buffs, snacks and the target under it, and are coloured where these change them.</summary>
        public static string GetSkillDesc(string key, string? skillExpr, BattleFacts? battle, FighterFacts? target, string skillcardID, int cost, int customAtkValue, int stackValue) =>
            string.IsNullOrEmpty(skillExpr) ? StringHelper.GetString(key) : Fill(key, StringHelper.GetArgsList(skillExpr, battle, target, skillcardID, cost, customAtkValue, stackValue));

        /// <summary>The numbers in the order of the text's placeholders.</summary>
        public static List<object> GetArgsList(string skillExpr, BattleFacts? battle, FighterFacts? target, string skillcardID, int cost, int customAtkValue, int stackValue)
        {
            if (battle == null) return [];
            var play = battle.Rehearse(new() { Cost = cost, C_AtkValue = customAtkValue, Stack = stackValue }, util.GetSkill(skillcardID)?.Type ?? 0, target);
            return new CardNumbers(play, Mark).Read(StringHelper.GetEffectList(skillExpr.Split('&')));
        }

        /// <summary>A card anywhere else. Numbers that differ from the compared card are green.</summary>
        /// <param name="compareGrade">-1 for the grade that the current character has</param>
        /// <param name="isStat">whether the player's stats count</param>
        /// <param name="hero">whose stats, if not those of the character that is played</param>
        public static string GetSkillDescOnly(string key, string? skillStr, string? compareSkillCardID = null, int compareGrade = -1, bool isStat = false, int stackValue = 0, int hero = 0)
        {
            if (skillStr == null) return StringHelper.GetString(key);
            var effects = StringHelper.GetEffectList(skillStr.Split('&'));
            if (string.IsNullOrEmpty(compareSkillCardID)) return Fill(key, StringHelper.GetEffectArgList(effects, isStat, stackValue, hero));

            if (compareGrade == -1) compareGrade = PlayerOrNone?.GetCurrentCharacter() is { } character ? util.GetSkillGrade(compareSkillCardID, character) : 1;
            var others = StringHelper.GetEffectList((util.GetSkillEffect(compareSkillCardID, compareGrade) ?? "").Split('&'));
            return Fill(key, [.. effects.SelectMany(effect =>
            {
                var numbers = StringHelper.GetEffectArg(effect, isStat, stackValue, hero);
                if (others.Find(other => other.EffectType == effect.EffectType) is not { } other) return numbers;
                var compared = StringHelper.GetEffectArg(other, isStat, stackValue, hero);
                return numbers.Select((number, i) => i >= compared.Count || $"{number}" != $"{compared[i]}" ? SkillTexts.Compared(number, 1) : number);
            })]);
        }

        public static List<object> GetEffectArg(SkillEffect effect, bool isStat, int stackValue, int hero = 0) => StringHelper.GetEffectArgList([effect], isStat, stackValue, hero);
        public static List<object> GetEffectArgList(List<SkillEffect> effects, bool isStat, int stackValue, int hero = 0) => new CardNumbers(OutsideBattle(isStat, stackValue, hero)).Read(effects);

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
        public static int GetPlayerDamage(int originValue, CardBonus card, FighterFacts triggerInfo, FighterFacts? targetInfo) =>
            BattleHits.Card(originValue, card, triggerInfo.AsCombatant, targetInfo?.AsCombatant, Battle2.Ground, Battle2.Numbers);

        /// <summary>What a monster's attack will do to the player.</summary>
        public static int GetEnemyDamage(int originDamage, FighterFacts triggerPlayer, FighterFacts targetPlayer) =>
            BattleHits.Monster(originDamage, triggerPlayer.AsCombatant, targetPlayer.AsCombatant, Battle2.Ground, Battle2.Numbers);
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

    private static object Mark(int value, int usual) => value == usual ? value : Compared(value, value.CompareTo(usual));

    /// <summary>With a target and a hero of whom little is known, and no battle around them.</summary>
    private static Rehearsal OutsideBattle(bool isStat, int stackValue, int hero)
    {
        var run = StringHelper.GetIngameInfo();
        var player = hero > 0 ? PlayerOrNone?.As(hero) : PlayerOrNone;
        int Stat(EquipmentBasicStatusType type) => isStat && player != null ? run.GetStatValue(player, type) : 0;
        var maxHp = Data.IsInRun ? run.MaxHP : player?.GetCurrentCharacterLevelSetting()?.Hp ?? run.MaxHP;
        var battle = Battle2._Instance?.Facts;
        var facts = new AttackFacts
        {
            Attack = Stat(EquipmentBasicStatusType.Attack), Defence = Stat(EquipmentBasicStatusType.Defence), DeckSize = run.UserDeckList.Count, AttackCardsInDeck = BattleFacts.AttackCards(run),
            HandSize = battle?.Hand.Count ?? 0, DefenceCardsPlayed = isStat ? battle?.DefenceCardsPlayed ?? 0 : 0, Badges = run.IngameBadge,
            EnergySpent = 0, HpLostInBattle = 0,
        };
        return new(facts, new(0, stackValue, 0), new(new(new Dictionary<BuffId, BuffInfo>(), []), run.CurHP, maxHp), null, new(StageType.None), Battle2.Numbers);
    }
}
