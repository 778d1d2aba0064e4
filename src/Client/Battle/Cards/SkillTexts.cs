using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantor.Client;

/// <summary>What cards and snacks say, with the numbers that they have now.</summary>
public static partial class SkillTexts
{
    /// <summary>Green for a number that is better than the one it is compared with (above 0), red for a worse one.</summary>
    public static string Compared(object number, int better) => better switch
    {
        > 0 => $"<color=#33FF33>{number}</color>",
        < 0 => $"<color=#FF3333>{number}</color>",
        _ => $"{number}",
    };

    /// <summary>The battle that goes on. What a won one has brought is over.</summary>
    private static BattleFacts? Fight => Battle2._Instance is { Facts: { IsWon: false } facts } ? facts : null;

    /// <summary>What counts for a card where the player is:
    /// all of the battle, the stats of the run, or the card alone.</summary>
    public static CardSettingOption WhatCounts
    {
        get
        {
            if (Fight != null) return CardSettingOption.ContainIngameStat;
            return RunOrNone != null ? CardSettingOption.ContainCharacterStat : CardSettingOption.OnlyCardStat;
        }
    }

    /// <summary>A card that the player holds, with all that counts for it in the run or in its battle.</summary>
    public static string Now(CardFacts card) => Fight is { } battle
        ? StringHelper.GetSkillDesc(card, battle)
        : StringHelper.GetSkillDescOnly(card.Row.Id, card.Detail, isStat: true);

    extension(StringHelper)
    {
        /// <summary>A card in battle: its numbers count buffs, snacks and the target under it,
        /// and are coloured where these change them.</summary>
        public static string GetSkillDesc(CardFacts card, BattleFacts battle, FighterFacts? target = null) =>
            Fill(card.Row.Id, StringHelper.GetArgsList(card, battle, target));

        /// <summary>The numbers in the order of the text's placeholders.</summary>
        public static List<object> GetArgsList(CardFacts card, BattleFacts battle, FighterFacts? target) =>
            new CardNumbers(battle.Rehearse(card, target), Mark).Read(card.Detail?.Effects ?? []);

        /// <summary>A card anywhere else. Numbers that differ from the compared card are green.</summary>
        /// <param name="compareGrade">-1 for the grade that the current character has</param>
        /// <param name="isStat">whether the player's stats count</param>
        /// <param name="hero">whose stats, if not those of the character that is played</param>
        public static string GetSkillDescOnly(
            string skillId, Skill_DetailInfo? detail,
            string? compareSkillCardID = null, int compareGrade = -1,
            bool isStat = false, int hero = 0)
        {
            var effects = detail?.Effects ?? [];
            if (string.IsNullOrEmpty(compareSkillCardID)) return Fill(skillId, Numbers(effects));

            if (compareGrade == -1)
            {
                var character = PlayerOrNone?.GetCurrentCharacter();
                compareGrade = character != null ? util.GetSkillGrade(compareSkillCardID, character) : 1;
            }
            var others = util.GetDetailSkill(compareSkillCardID, compareGrade)?.Effects ?? [];
            return Fill(skillId, [.. effects.SelectMany(Compare)]);

            List<object> Numbers(List<SkillEffect> effects) => new CardNumbers(OutsideBattle(isStat, hero)).Read(effects);

            IEnumerable<object> Compare(SkillEffect effect, int place)
            {
                var numbers = Numbers([effect]);
                // Both forms of a card do the same things in the same order.
                if (others.ElementAtOrDefault(place) is not { } other || other.EffectType != effect.EffectType) return numbers;

                var old = Numbers([other]);
                return numbers.Select((number, i) => IsSame(number, i) ? number : SkillTexts.Compared(number, better: 1));

                bool IsSame(object number, int i) => i < old.Count && $"{number}" == $"{old[i]}";
            }
        }

        /// <summary>The current run, or an empty one.</summary>
        public static InGameInfo GetIngameInfo() => RunOrNone ?? new();

        public static string GetInstanceBuffName(InstanceBuffData snack)
        {
            var color = snack.Grade != 0 ? "#FFFD5B" : "#D1D1D1";
            return $"<color={color}>{StringHelper.GetString(snack.Name)}</color>";
        }

        public static string GetInstanceBuffDesc(InstanceBuffData snack) =>
            StringHelper.GetStringFormat(snack.Desc, [.. snack.Value.Split(',')]);
    }

    /// <summary>The texts that were complained of in the log; each is named there once.</summary>
    private sealed class Unfilled : HashSet<string>;

    private static string Fill(string skillId, List<object> numbers)
    {
        var key = "스킬설명_" + skillId;
        var text = StringHelper.GetString(key);
        try { return StringHelper.Fill(text, StringHelper.Language, [.. numbers]); }
        catch (FormatException)
        {
            // The content's builder refuses such a text.
            // Should one come from elsewhere, its words are worth more than nothing.
            if (World.Current.Service<Unfilled>().Add(key)) Log.Error("스트링 키 확인바람 : " + key);
            return Placeholder().Replace(text, "");
        }
    }

    [GeneratedRegex(@" ?\{[^{}]*\}|[{}]")]
    private static partial Regex Placeholder();

    /// <summary>A number coloured where it isn't the card's usual one.</summary>
    private static object Mark(int value, int usual) => value == usual ? value : Compared(value, value.CompareTo(usual));

    /// <summary>For a card that is only read: no buffs, no target, and of a battle that goes on just its hand and defence.</summary>
    private static Rehearsal OutsideBattle(bool isStat, int hero)
    {
        var run = StringHelper.GetIngameInfo();
        var player = hero > 0 ? PlayerOrNone?.As(hero) : PlayerOrNone;

        var facts = new AttackFacts
        {
            Attack = Stat(EquipmentBasicStatusType.Attack),
            Defence = Stat(EquipmentBasicStatusType.Defence),
            DeckSize = run.UserDeckList.Count,
            AttackCardsInDeck = BattleFacts.AttackCards(run),
            HandSize = Fight?.Hand.Count ?? 0,
            DefenceCardsPlayed = isStat ? Fight?.DefenceCardsPlayed ?? 0 : 0,
            EnergySpent = 0,
            Badges = run.IngameBadge,
            HpLostInBattle = 0,
        };

        int maxHp = run.MaxHP;
        if (!Data.IsInRun && player?.GetCurrentCharacterLevelSetting() is { } level) maxHp = level.Hp;
        var unbuffed = new Combatant(new Dictionary<BuffId, BuffInfo>(), Snacks: []);
        var self = new StandIn(unbuffed, run.CurHP, maxHp);
        return new(facts, card: default, self, target: null, new(StageType.None), Battle2.Numbers);

        int Stat(EquipmentBasicStatusType type) => isStat && player != null ? run.GetStatValue(player, type) : 0;
    }
}
