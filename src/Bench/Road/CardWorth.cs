using Vantor.Bench.Battles;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>What a card is worth to somebody who knows the game: the share of HP that two of them in the starting deck save,
/// over the same battles against the companies of the later places.</summary>
public sealed class CardWorth
{
    private const int Battles = 288;
    private static readonly (int Chapter, int Level)[] Places = [(6, 5), (9, 8), (10, 10)];

    private readonly Dictionary<string, double> _worth = [];
    private readonly Dictionary<int, List<string>> _newCards = [];

    public double Of(string card) => _worth.GetValueOrDefault(card);

    /// <summary>The new cards that this hero can find.</summary>
    public List<string> NewCards(int hero) => _newCards[hero];

    public static CardWorth Measure(InnerServer server)
    {
        var worth = new CardWorth();
        foreach (var hero in Table.Get<TableCharacterData>().GetRows())
        {
            var probe = Traveller.Grown(server, Manner.Casual, hero.Id, level: 12, worth, seed: 1).Self;
            probe.Run = new() { Character = probe.Info.GetCurrentCharacter()!, ChapterInfo = new() { ClearList = [1, 2, 3, 4, 5, 6] } };
            var cards = Offers.Cards(probe.Run, probe.Info, sheet: 1, count: 100, probe.Dice);
            var saved = Saved(cards, Battles, (card, seed) => Fight(server, hero.Id, card, seed));

            worth._newCards[hero.Id] = [.. cards.Except(hero.DeckList.Split(','))];
            foreach (var (i, card) in cards.Index()) worth._worth[card] = saved[i];
        }
        return worth;
    }

    /// <summary>The HP in percent that two of each new card save against this company;
    /// the last number is what the starting deck keeps.</summary>
    public double[] Against(InnerServer server, int hero, (int Chapter, int Level) place, IReadOnlyList<string> company)
    {
        bool isBoss = company.Any(id => Table.Get<TableMonster>().GetData(id)!.Type == MonsterType.Boss);
        var type = isBoss ? StageType.EnemyBoss : StageType.EnemyNormal;
        return Saved(NewCards(hero), battles: 24, (card, seed) =>
        {
            var stage = new UserStage { Type = type, Monsters = ChapterMap.Places(company) };
            return Fight(server, hero, card, place, stage, seed);
        });
    }

    /// <summary>What each card saves, and as the last number what is left without any.</summary>
    /// <param name="fight">with a card, or without any, and a seed: the HP left in percent</param>
    private static double[] Saved(IReadOnlyList<string> cards, int battles, Func<string?, ulong, double> fight)
    {
        var left = new double[cards.Count + 1];
        Parallel.For(0, left.Length, Roads.Cores, i =>
        {
            var card = i < cards.Count ? cards[i] : null;
            for (int seed = 1; seed <= battles; seed++) left[i] += fight(card, (ulong)seed);
        });

        double without = left[^1];
        return [.. left[..^1].Select(withCard => (withCard - without) / battles), without / battles];
    }

    /// <summary>One of the later places, and somebody who waits there, both by the seed.</summary>
    private static double Fight(InnerServer server, int hero, string? card, ulong seed)
    {
        seed += Roads.Seed;
        var place = Places[seed % (ulong)Places.Length];
        var encounter = server.Encounters(Table.Get<TableChapterCommon>().GetData(place.Chapter)!);
        var type = (seed / (ulong)Places.Length % 8) switch
        {
            0 or 4 => StageType.EnemyElite,
            2 => StageType.EnemyBoss,
            _ => StageType.EnemyNormal,
        };
        var stage = new UserStage { Id = encounter.Stages - 2, Type = type };
        ChapterMap.Fill(stage, encounter, new() { Seed = seed * 7919 }, road: []);
        return Fight(server, hero, card, place, stage, seed);
    }

    /// <summary>The HP left in percent; a lost battle counts as more than all of them,
    /// and the more the farther it was from a victory.</summary>
    private static double Fight(
        InnerServer server, int hero, string? card, (int Chapter, int Level) place, UserStage stage, ulong seed)
    {
        var player = Traveller.Grown(server, Manner.Casual, hero, place.Level, worth: new(), seed).Self;
        var run = new InGameInfo { Character = player.Info.GetCurrentCharacter()! };
        foreach (var id in Table.Get<TableCharacterData>().GetData(hero)!.DeckList.Split(',')) run.AddCard(id);
        if (card != null)
        {
            run.AddCard(card);
            run.AddCard(card);
        }

        var options = DslUtil.ParseYamlChapterOptionInfo(Table.Get<TableChapterCommon>().GetData(place.Chapter)!.ChapterOptionInfo);
        int maxHp = run.Character.GetLevelSetting()!.Hp + 10;
        var battle = Battle.Start(new()
        {
            Seed = seed,
            Hp = stage.Type == StageType.EnemyBoss ? maxHp : maxHp * 3 / 4,
            MaxHp = maxHp,
            Deck = run.UserDeckList,
            Stage = stage,
            Attack = run.GetStatValue(player.Info, EquipmentBasicStatusType.Attack),
            Defence = run.GetStatValue(player.Info, EquipmentBasicStatusType.Defence),
            MonsterHpPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterHP),
            MonsterAttackPercent = options.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack),
        }, server.Book, isSilent: true);
        new ThoughtfulTactic().Play(battle, new() { Seed = seed * 104729 });

        var state = battle.State;
        if (state.Phase == BattlePhase.Won) return state.Player.Hp * 100.0 / maxHp;
        return -10 - 50.0 * state.Monsters.Sum(monster => monster.Hp) / state.Monsters.Sum(monster => monster.MaxHp);
    }
}
