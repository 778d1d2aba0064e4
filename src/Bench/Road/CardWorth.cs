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
    private const int Battles = 288;
    private static readonly (int Chapter, int Level)[] Places = [(6, 5), (9, 8), (10, 10)];

    private readonly Dictionary<string, double> _worth = [];
    private readonly Dictionary<int, List<string>> _newCards = [];

    public double Of(string card) => _worth.GetValueOrDefault(card);
    /// <summary>The new cards that this hero can find.</summary>
    public List<string> NewCards(int hero) => _newCards[hero];

    public static CardWorth Measure(InnerServer server, ParallelOptions cores)
    {
        var worth = new CardWorth();
        foreach (var hero in Table.Get<TableCharacterData>().GetRows())
        {
            var probe = Traveller.Grown(server, Manner.Casual, hero.Id, 12, worth, 1).Self;
            probe.Run = new() { Character = probe.Info.GetCurrentCharacter()!, ChapterInfo = new() { ClearList = [1, 2, 3, 4, 5, 6] } };
            var cards = Offers.Cards(probe.Run, probe.Info, 1, 100, probe.Dice);
            var saved = new double[cards.Count + 1];
            Parallel.For(0, saved.Length, cores, i =>
            {
                for (var seed = 1; seed <= Battles; seed++) saved[i] += Fight(server, hero.Id, i < cards.Count ? cards[i] : null, (ulong)seed);
            });
            worth._newCards[hero.Id] = [.. cards.Except(hero.DeckList.Split(','))];
            foreach (var (i, card) in cards.Index()) worth._worth[card] = (saved[i] - saved[^1]) / Battles;
        }
        return worth;
    }

    /// <summary>The HP in percent that two of each new card save against this company;
    /// the last number is what the starting deck keeps.</summary>
    public double[] Against(InnerServer server, int hero, (int Chapter, int Level) place, IReadOnlyList<string> company, ParallelOptions cores)
    {
        const int battles = 24;
        var type = company.Any(id => Table.Get<TableMonster>().GetData(id)!.Type == MonsterType.Boss) ? StageType.EnemyBoss : StageType.EnemyNormal;
        var cards = NewCards(hero);
        var saved = new double[cards.Count + 1];
        Parallel.For(0, saved.Length, cores, i =>
        {
            for (var seed = 1; seed <= battles; seed++)
                saved[i] += Fight(server, hero, i < cards.Count ? cards[i] : null, place, new() { Type = type, Monsters = ChapterMap.Places(company) }, (ulong)seed) / battles;
        });
        for (var i = 0; i < cards.Count; i++) saved[i] -= saved[^1];
        return saved;
    }

    private static double Fight(InnerServer server, int hero, string? card, ulong seed)
    {
        seed += RoadBench.Seed;
        var place = Places[seed % (ulong)Places.Length];
        var encounter = server.Encounters(Table.Get<TableChapterCommon>().GetData(place.Chapter)!);
        var type = (seed / (ulong)Places.Length % 8) switch { 0 or 4 => StageType.EnemyElite, 2 => StageType.EnemyBoss, _ => StageType.EnemyNormal };
        return Fight(server, hero, card, place, ChapterMap.Fill(new() { Id = encounter.Stages - 2, Type = type }, encounter, new() { Seed = seed * 7919 }, []), seed);
    }

    /// <summary>The HP left in percent; a lost battle counts as more than all of them,
    /// and the more the farther it was from a victory.</summary>
    private static double Fight(InnerServer server, int hero, string? card, (int Chapter, int Level) place, UserStage stage, ulong seed)
    {
        var options = DslUtil.ParseYamlChapterOptionInfo(Table.Get<TableChapterCommon>().GetData(place.Chapter)!.ChapterOptionInfo);
        var player = Traveller.Grown(server, Manner.Casual, hero, place.Level, new(), seed).Self;
        var character = player.Info.GetCurrentCharacter()!;
        var run = new InGameInfo { Character = character };
        foreach (var id in Table.Get<TableCharacterData>().GetData(hero)!.DeckList.Split(',').Concat(card == null ? [] : [card, card])) run.AddCard(id);
        var maxHp = character.GetLevelSetting()!.Hp + 10;
        var battle = Battle.Start(new()
        {
            Seed = seed, Hp = stage.Type == StageType.EnemyBoss ? maxHp : maxHp * 3 / 4, MaxHp = maxHp, Deck = run.UserDeckList, Stage = stage,
            Attack = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack), Defence = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence),
            MonsterHpPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
            MonsterAttackPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        }, server.Book, isSilent: true);
        new ThoughtfulTactic().Play(battle, new() { Seed = seed * 104729 });
        return battle.State.Phase == BattlePhase.Won ? battle.State.Player.Hp * 100.0 / maxHp : -10 - 50.0 * battle.State.Monsters.Sum(monster => monster.Hp) / battle.State.Monsters.Sum(monster => monster.MaxHp);
    }
}
