/*
 * Plays a hero through the stages of a drawn chapter map until a battle is lost or the map is
 * done, and reports how it went. Play carries HP, snacks and deck from stage to stage in a Hero,
 * while a Player decides the moves in each battle. Open instead gives a single battle of the
 * chapter to a caller who plays it. Either way one dice makes the draws in a fixed order, so an
 * added or moved draw changes the rest of the run.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;

namespace Vantor.Bench.Battles;

/// <summary>How one run went.</summary>
public sealed record RunResult(bool IsWon, string LostTo, int Battles, int Turns, List<string> Taken, int HpLeft);

/// <summary>Simple runs from seeds over the maps of the game: battles with a card to choose after each, food trucks, a rest before the boss.</summary>
public sealed class Runs(BattleBook book, string content)
{
    private readonly Func<int, Encounter> _encounters = Encounter.Read(content);

    /// <param name="level">of the character: later chapters are meant for heroes who have grown</param>
    public RunResult Play(int chapterId, int characterId, int level, Player player, ulong seed)
    {
        var dice = new Dice { Seed = seed * 7919 };
        var chapter = Table.Get<TableChapterCommon>().GetData(chapterId)!;
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        var hero = new Hero(book, characterId, level);
        hero.TakeSnack(dice);
        var battles = 0;
        foreach (var stage in ChapterMap.Draw(chapter, _encounters(chapter.ChapterGroup), dice).StageList)
        {
            if (stage.Type == StageType.Shelter) hero.Rest(options.GetValueOrDefault(ChapterOptionInfoType.RestAreaHeal), dice);
            // Comes before the battle, so that the snack already counts in the fight with the
            // elite.
            if (stage.Type is StageType.Cook or StageType.EnemyElite) hero.TakeSnack(dice);
            // Stages without monsters are done here; they count as no battle and bring no card.
            if (stage.Monsters.Count == 0) continue;

            battles++;
            var battle = Open(hero, options, stage, dice, isSilent: true);
            player.Play(battle, dice);
            // Added before the result is looked at, so the turns of a lost battle count too.
            hero.Turns += battle.State.Turn;
            // A battle that is over in this phase is taken as lost: the run stops there, names the
            // monsters joined by '+', and reports no HP left.
            if (battle.State.Phase == BattlePhase.Ended) return new(false, string.Join('+', stage.Monsters.Values), battles, hero.Turns, hero.Taken, 0);

            // Wounds and used snacks stay with the hero for the next battle; only a shelter heals.
            hero.Hp = battle.State.Player.Hp;
            hero.Snacks = battle.State.Snacks;
            hero.TakeCard(dice);
        }
        // HP are reported in whole percent, rounded down: 45 of 120 gives 37.
        return new(true, "", battles, hero.Turns, hero.Taken, hero.Hp * 100 / hero.MaxHp);
    }

    /// <summary>One of the chapter's battles, with the start deck.</summary>
    public Battle Open(int chapterId, int characterId, int level, ulong seed)
    {
        var dice = new Dice { Seed = seed };
        var chapter = Table.Get<TableChapterCommon>().GetData(chapterId)!;
        // Only stages with monsters are in the draw, so an early or a late battle may come up. The
        // hero meets it with full HP and no snacks, whatever the stage.
        var stage = dice.Pick(ChapterMap.Draw(chapter, _encounters(chapter.ChapterGroup), dice).StageList.FindAll(stage => stage.Monsters.Count > 0));
        return Open(new Hero(book, characterId, level), DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo), stage, dice, isSilent: false);
    }

    /// <summary>
    /// Each battle gets a seed of its own from the run's dice. An option that the chapter doesn't
    /// name counts as 0, which leaves the monsters as they are.
    /// </summary>
    private Battle Open(Hero hero, Dictionary<ChapterOptionInfoType, int> options, UserStage stage, Dice dice, bool isSilent) => Battle.Start(new()
    {
        Seed = (ulong)dice.Next(int.MaxValue), Hp = hero.Hp, MaxHp = hero.MaxHp, Attack = hero.Attack, Defence = hero.Defence,
        Badges = 50, Deck = hero.Deck, Snacks = hero.Snacks, Stage = stage,
        MonsterHpPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
        MonsterAttackPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
    }, book, isSilent);

    /// <summary>
    /// The hero's state between battles. Attack, defence and the most HP are fixed at the start,
    /// while the deck grows, cards in it get better, and HP and snacks change.
    /// </summary>
    private sealed class Hero
    {
        private readonly BattleBook _book;
        private readonly List<string> _offers;
        private readonly UserCharacter _character;

        public Hero(BattleBook book, int characterId, int level)
        {
            _book = book;
            _character = new() { Id = characterId, Level = level };
            var character = Table.Get<TableCharacterData>().GetData(characterId)!;
            var row = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(character.Group)!.Find(row => row.Level == level)!;
            // The start set, reinforced about as often as the hero has risen.
            Attack = row.Attack + 4 + level;
            Defence = row.Defence + 4 + level;
            // Half of the health is added, rounded down: 50 HP and 11 health at level 10 give 50 +
            // 39 / 2 = 69.
            Hp = MaxHp = row.Hp + (row.Health + 8 + 2 * level) / 2;
            Deck = [.. character.DeckList.Split(',').Select((id, i) => new Skill_UserInfo { InstanceId = i + 1, SkillId = id, Grade = _character.GetSkillGrade(id) })];
            // Cards that may be offered after a battle. Left out are those that come with a skin,
            // those above the hero's level, the ones ending in "_plus", and types 1 and 26, which
            // the tactics treat as plain starting cards. The target is read as a number only for
            // level conditions; other conditions count as met.
            _offers = [.. Table.Get<TableCharacterDeckList>().GetCharacterDeckList(character.Group)!
                .Where(card => card.UnlockConditionType != UnlockCardCondition.Skin
                    && (card.UnlockConditionType != UnlockCardCondition.Level || int.Parse(card.UnlockConditionTarget) <= level)
                    && !card.CardId.EndsWith("_plus") && book.Card(card.CardId, 1)!.Row.Type is not (1 or 26))
                .Select(card => card.CardId)];
        }

        public int Hp { get; set; }
        public int MaxHp { get; }
        public int Attack { get; }
        public int Defence { get; }
        public int Turns { get; set; }
        public List<Skill_UserInfo> Deck { get; }
        public List<UserInstanceBuffInfo> Snacks { get; set; } = [];
        public List<string> Taken { get; } = [];

        /// <summary>
        /// Players differ in taste: the card is drawn by lot, and the figures tell which taste wins. Every fourth offer
        /// is left alone to keep the deck small.
        /// </summary>
        public void TakeCard(Dice dice)
        {
            if (dice.Next(4) == 0) return;
            var id = dice.Pick(_offers);
            Taken.Add(id);
            // The start deck is numbered from 1 and no card leaves this list, so the count plus
            // one is always a free id.
            Deck.Add(new() { InstanceId = Deck.Count + 1, SkillId = id, Grade = _character.GetSkillGrade(id) });
        }

        public void TakeSnack(Dice dice)
        {
            var rows = Table.Get<TableInstanceBuff>().GetRows().FindAll(row => row.Grade == 1 && row.BuffType == BuffType.Buff);
            var id = dice.Pick(rows).Id;
            // A snack that the hero already has is not drawn again: the visit then brings nothing.
            if (!Snacks.Exists(snack => snack.InstanceBuffId == id)) Snacks.Add(new() { index = Snacks.Count, InstanceBuffId = id });
        }

        /// <summary>Who is hurt sleeps, who is well practises.</summary>
        public void Rest(int healPercent, Dice dice)
        {
            // Whole percent decide: 83 of 120 is 69, so the hero sleeps; 84 is 70, so the hero
            // practises.
            if (Hp * 100 / MaxHp < 70)
            {
                // With 30 percent a hero of 120 HP gains 36, but never rises above the maximum.
                Hp = Math.Min(MaxHp, Hp + MaxHp * healPercent / 100);
                return;
            }
            var plain = Deck.FindAll(card => _book.Card(card)!.Row.EnchantID.Length > 0);
            // The card becomes its enchanted form in place and keeps its instance id and grade.
            // Without a card that has such a form, nothing happens.
            if (plain.Count > 0 && dice.Pick(plain) is { } better) better.SkillId = _book.Card(better)!.Row.EnchantID;
        }
    }
}
