using Vantor.Bench.Battles;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>
/// What a card is worth to somebody who knows the game: the share of HP that two of them in the starting deck save, over the
/// same battles against the companies of the later places.
/// </summary>
public sealed class CardWorth
{
    private const int Battles = 72;
    private static readonly (int Chapter, int Level)[] Places = [(6, 5), (9, 8), (10, 10)];

    private readonly Dictionary<string, double> _worth = [];
    private readonly Dictionary<int, List<string>> _newCards = [];

    public double Of(string card) => _worth.GetValueOrDefault(card);
    /// <summary>The new cards that this hero can find.</summary>
    public List<string> NewCards(int hero) => _newCards[hero];

    public static CardWorth Measure(InnerServer server, string content, ParallelOptions cores)
    {
        var worth = new CardWorth();
        var encounters = Encounter.Read(content);
        foreach (var hero in Table.Get<TableCharacterData>().GetRows())
        {
            var probe = Traveller.Grown(server, Manner.Casual, hero.Id, 12, worth, 1).Self;
            probe.Run = new() { Character = probe.Info.GetCurrentCharacter()!, ChapterInfo = new() { ClearList = [1, 2, 3, 4, 5, 6] } };
            var cards = Offers.Cards(probe.Run, probe.Info, 1, 100, probe.Dice);
            var saved = new double[cards.Count + 1];
            Parallel.For(0, saved.Length, cores, i =>
            {
                for (var seed = 1; seed <= Battles; seed++) saved[i] += Fight(server, encounters, hero.Id, i < cards.Count ? cards[i] : null, (ulong)seed);
            });
            worth._newCards[hero.Id] = [.. cards.Except(hero.DeckList.Split(','))];
            foreach (var (i, card) in cards.Index()) worth._worth[card] = (saved[i] - saved[^1]) / Battles;
        }
        return worth;
    }

    /// <summary>The HP left in percent; a lost battle counts as more than all of them, and the more the farther it was from a victory.</summary>
    private static double Fight(InnerServer server, Func<int, Encounter> encounters, int hero, string? card, ulong seed)
    {
        var dice = new Dice { Seed = seed * 7919 };
        var (chapterId, level) = Places[seed % (ulong)Places.Length];
        var chapter = Table.Get<TableChapterCommon>().GetData(chapterId)!;
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        var player = Traveller.Grown(server, Manner.Casual, hero, level, new(), seed).Self;
        var character = player.Info.GetCurrentCharacter()!;
        var run = new InGameInfo { Character = character };
        foreach (var id in Table.Get<TableCharacterData>().GetData(hero)!.DeckList.Split(',').Concat(card == null ? [] : [card, card])) run.AddCard(id);
        var encounter = encounters(chapter.ChapterGroup);
        var type = (seed / (ulong)Places.Length % 8) switch { 0 or 4 => StageType.EnemyElite, 2 => StageType.EnemyBoss, _ => StageType.EnemyNormal };
        var maxHp = character.GetLevelSetting()!.Hp + 10;
        var battle = Battle.Start(new()
        {
            Seed = seed, Hp = type == StageType.EnemyBoss ? maxHp : maxHp * 3 / 4, MaxHp = maxHp, Deck = run.UserDeckList,
            Stage = ChapterMap.Fill(new() { Id = encounter.Stages - 2, Type = type }, encounter, dice),
            Attack = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack), Defence = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence),
            MonsterHpPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
            MonsterAttackPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        }, server.Book, isSilent: true);
        new ThoughtfulTactic().Play(battle, dice);
        return battle.State.Phase == BattlePhase.Won ? battle.State.Player.Hp * 100.0 / maxHp : -10 - 50.0 * battle.State.Monsters.Sum(monster => monster.Hp) / battle.State.Monsters.Sum(monster => monster.MaxHp);
    }
}
