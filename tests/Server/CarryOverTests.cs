using System.Reflection;
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Tests.Battles;

namespace Vantor.Server.Tests;

/// <summary>What belongs to a stage, a turn or a season begins anew with the next one; what belongs to the whole goes on.</summary>
public sealed class CarryOverTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <summary>
    /// A run on which everything was used, next to one on which nothing was: at the next stage they are alike in what belongs
    /// to a stage, and in nothing else.
    /// </summary>
    [Fact]
    public async Task AStageBeginsAnew()
    {
        await Task.Yield();   // the tables are for this test alone
        InGameInfo Begin(Somebody player)
        {
            var run = player.Enter(StageType.Shelter);
            run.ChapterOptionInfo[ChapterOptionInfoType.VendingMachineGachaRetry] = 2;
            run.ChapterOptionInfo[ChapterOptionInfoType.RestRemoveCookCount] = 3;
            return run;
        }
        var (one, other) = (server.Create(), server.Create());
        var rewards = typeof(InGameInfo).GetProperties()
            .Select(member => member.Name)
            .Where(name => name.StartsWith("Rew") || name.StartsWith("ReceiveRew"));
        string[] ofStage =
        [
            "EventParams", "selectEventButtonIndex", "finishEvent", "UseRestingPlace", "RestAreaRemoveCookCount",
            "FoodGachaCount", "FoodGachaId", "FoodRetryCount", "isGetCookTruck", "ShowAd",
        ];
        var forgotten = Forgotten(Begin(one), Begin(other), run => (run == one.Self.Run ? one : other).Self.FinishStage());
        Assert.Equal(rewards.Concat(ofStage).Order(), forgotten);
    }

    [Fact]
    public void ATurnBeginsAnew()
    {
        Battle Begin() => Stage.Open("guard guard", "wall");
        var (one, other) = (Begin(), Begin());
        var forgotten = Forgotten(one.State, other.State, state =>
        {
            var battle = state == one.State ? one : other;
            battle.TurnEnd();
            battle.GiveTurn();
        });
        Assert.Equal(
            ["AttacksThisTurn", "CardsThisTurn", "Chosen", "Discard", "Enchant", "Energy", "HpLostBeforeTurn"],
            forgotten);
    }

    /// <summary>With any snack that lasts, the next battle goes as the first one did.</summary>
    [Fact]
    public void ABattleBeginsAnew()
    {
        Assert.All(Enum.GetValues<InstanceBuffType>(), snack =>
        {
            var (setup, book) = (Stage.Setup("poke sweep", "mole wall", snacks: "it"), Stage.With(snack: snack, value: "2,2"));
            var first = Fight();
            Assert.Contains(first, told => told.EndsWith("wins"));
            Assert.Equal(first, Fight());

            string[] Fight()
            {
                var battle = Battle.Start(setup, book);
                string[] told = Stage.Tell([.. battle.GiveTurn(), .. battle.Play("poke", 1), .. battle.Play("sweep")]);
                setup = setup with { Snacks = battle.State.Snacks };
                return told;
            }
        });
    }

    /// <summary>
    /// What a client is told of its run bears the run's own names: each is as the run has it, also when everything was used.
    /// </summary>
    [Fact]
    public async Task ARestartedClientFindsTheRunAsItIs()
    {
        await Task.Yield();   // the tables are for this test alone
        var members = typeof(InGameInfo).GetProperties().Where(member => member.CanWrite && member.Name != "PlayTime").ToList();
        var (walker, winner) = (server.Create(), server.Create());
        walker.Enter(StageType.Shelter);
        winner.Enter(StageType.EnemyNormal);
        winner.BeginBattle();
        winner.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
        foreach (var run in new[] { walker.Self.Run!, winner.Self.Run! })
        {
            members.ForEach(member => Use(member, run));
            run.FoodGachaId = "rice_ball1";   // one that exists
        }
        var flags = members.FindAll(member => member.PropertyType == typeof(bool));
        foreach (var flag in flags.Append(null))   // each alone, so that none passes for another
        {
            foreach (var run in new[] { walker.Self.Run!, winner.Self.Run! }) flags.ForEach(other => other.SetValue(run, other == flag));
            Check(walker, walker.Ask<LocalResponse.MoveChapter>(new MoveChapter()));
            Check(winner, winner.Ask<LocalResponse.ClearStageIngame>(new ReconnectBattle()));
        }
        Check(walker, walker.Ask<LocalResponse.ClearStageOutgame>(new ClearStageOutgame()));

        void Check(Somebody player, ResponseHeader answer)
        {
            foreach (var member in members)
            {
                if (answer.GetType().GetProperty(member.Name) is not { } told) continue;
                var known = Text(member.GetValue(player.Self.Run));
                Assert.Equal((member.Name, known), (member.Name, Text(told.GetValue(answer))));
            }
        }
    }

    [Fact]
    public void ACopyIsLikeItsOriginal()
    {
        Check<Skill_UserInfo>(Records.Copy);
        Check<BuffInfo>(Records.Copy);
        Check<UserInstanceBuffInfo>(Records.Copy);

        static void Check<T>(Func<T, T> copy) where T : class, new()
        {
            var one = new T();
            foreach (var member in typeof(T).GetProperties()) Use(member, one);
            Assert.Equal(Text(one), Text(copy(one)));
        }
    }

    /// <summary>Changes every plain member of one record, takes both a step on, and tells in which of them they are alike again.</summary>
    private static IEnumerable<string> Forgotten<T>(T used, T unused, Action<T> goOn) where T : class
    {
        var members = typeof(T).GetProperties().Where(member => member.CanWrite && Use(member, used)).ToList();
        goOn(used);
        goOn(unused);
        return members.Where(member => Text(member.GetValue(used)) == Text(member.GetValue(unused))).Select(member => member.Name).Order();
    }

    private static string Text(object? value) => JsonSerializer.Serialize(value, MessageJson.Options);

    /// <summary>False for other records and lists of them, which no step looks at as a whole.</summary>
    private static bool Use(PropertyInfo member, object record)
    {
        int own = 7 + Array.IndexOf(record.GetType().GetProperties(), member);   // no two members are alike
        object? value = member.GetValue(record), used = value switch
        {
            bool isSet => !isSet,
            int number => number + own,
            long number => number + (long)own,
            Choice => new Choice(1, 2),
            bool[] => new bool[7],
            List<int> => new List<int> { 7 },
            List<string> => new List<string> { "used" },
            Dictionary<StageEventType, List<JsonElement>> =>
                new Dictionary<StageEventType, List<JsonElement>> { [StageEventType.GainCard] = [] },
            _ => member.PropertyType == typeof(string) ? "used" : null,
        };
        if (used != null) member.SetValue(record, used);
        return used != null;
    }
}
