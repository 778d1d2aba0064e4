using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>
/// The others in a race and in a league. Players of this server are met again in their recorded runs; the rest are made up,
/// from a seed where they have to stay who they are.
/// </summary>
internal static class Racers
{
    /// <summary>How many players are asked whether they have raced through the same chapter.</summary>
    private const int MostAsked = 12;

    /// <summary>What the others of a group have done before it was found: the first race already leaves some of them behind.</summary>
    private const double HeadStart = .08;

    private static readonly string[] Names =
    [
        "Wickwick", "Mossa", "Emberlin", "Old Tallow", "Pipkin", "Sootsie", "Glimmer", "Fennimore", "Dusklet", "Candela",
        "Brumble", "Nightjar", "Tinderella", "Snuffkin", "Lumo", "Marrow", "Quillon", "Beeswax", "Hazelwick", "Flickers",
        "Odalys", "Poppet", "Ravenna", "Sputter", "Thimble", "Umbra", "Velvet", "Wander", "Yarrow", "Zephyrine",
        "Ashby", "Bellows", "Cinder", "Dawdle", "Elowen", "Fidget", "Gossamer", "Hobnail", "Inkling", "Juniper",
    ];

    /// <summary>A made-up player. The numbers of real ones are positive, theirs are negative.</summary>
    private sealed record Somebody(long Id, string Name, int Hero, string Skin);

    /// <summary>
    /// Makes up players, in no order. Each is dressed the same wherever one meets them; those who come together wear different
    /// skins, as far as there are enough.
    /// </summary>
    private static IEnumerable<Somebody> Invent(int count, Dice dice)
    {
        var skins = Table.Get<TableCharacterSkinData>().GetRows();
        var all = Names.Select((name, i) =>
        {
            var skin = skins[i % skins.Count];
            return new Somebody(-1 - i, name, skin.CharacterId, skin.Id);
        }).ToArray();
        dice.Shuffle(all);

        // First one of each skin, then a second one of each, and so on.
        return all
            .GroupBy(one => one.Skin)
            .SelectMany(alike => alike.Index())
            .OrderBy(one => one.Index)
            .Select(one => one.Item)
            .Take(count);
    }

    /// <summary>Who runs against the player: at most every second one is known here.</summary>
    /// <param name="limit">seconds that a race lasts at most</param>
    public static List<MultiplayUser> Match(List<MultiplayUser> known, int count, int grade, int stages, int limit, Dice dice)
    {
        dice.Shuffle(known);
        List<MultiplayUser> racers = [.. known.Take(count / 2)];
        racers.AddRange(Invent(count - racers.Count, dice).Select(one => Record(one, grade, stages, limit, dice)));
        dice.Shuffle(racers);
        return racers;
    }

    /// <summary>A made-up run through a chapter. In a higher grade fewer fall on the way, and all are quicker.</summary>
    private static MultiplayUser Record(Somebody who, int grade, int stages, int limit, Dice dice)
    {
        var racer = new MultiplayUser
        {
            UserId = who.Id,
            Nickname = who.Name,
            CharacterId = who.Hero,
            CharacterSkinId = who.Skin,
        };

        int level = Math.Min(grade, 10);
        double slowness = 1 + dice.Next(100) / 100.0;   // the slowest takes twice as long as the quickest
        double pace = limit * .45 / stages * slowness * (1 - level * .03);
        bool isFalling = dice.Next(100) < 55 - level * 3;
        int fallsAt = isFalling ? 2 + dice.Next(Math.Max(1, stages - 1)) : int.MaxValue;

        double time = 0;
        for (int stage = 1; stage <= stages; stage++)
        {
            time += pace * (.6 + dice.Next(80) / 100.0);
            bool isLast = stage == stages;
            bool isOver = stage == fallsAt || time >= limit;
            var passed = isLast ? Define.HistoryStateType.ChapterClear : Define.HistoryStateType.StageClear;
            racer.PlayHistories.Add(new()
            {
                Stage = stage,
                ElapsedTime = Math.Min(time, limit),
                StateType = isOver ? Define.HistoryStateType.GameOver : passed,
            });
            if (isOver) break;
            racer.IsClear = isLast;
        }
        racer.PlayTime = (int)Math.Ceiling(racer.PlayHistories[^1].ElapsedTime);
        return racer;
    }

    /// <summary>The finished races of other players through the same chapter. Who gave up at the door is nobody to run against.</summary>
    public static List<MultiplayUser> Recordings(this PlayerStore players, ChapterInfo map, Player player)
    {
        List<MultiplayUser> recordings = [];
        foreach (var other in players.Some(MostAsked, except: player.Info.UserId, player.Dice.Next))
        {
            if (other.Races.FindLast(race => IsRecordingOf(map, race.InGameInfo)) is not { } race) continue;

            var racer = race.OwnRecording();
            racer.Nickname = other.Info.NickName;
            racer.PlayTime = (int)Math.Ceiling(racer.PlayHistories[^1].ElapsedTime);
            recordings.Add(racer);
        }
        return recordings;
    }

    private static bool IsRecordingOf(ChapterInfo map, InGameInfoSimple? game) =>
        game is { ClearType: not Define.ChapterClearType.NONE, StageClearSecs.Count: > 0, ChapterInfo: { } run }
        && run.Id == map.Id
        && run.StageList.Count == map.StageList.Count;

    /// <summary>
    /// A league group as it stands now, or as its season left it. A group is made of players who come at the same time, so whoever
    /// joins late can still win it: those who are made up gather their points from then on, players of this server stand there
    /// with what their races have scored.
    /// </summary>
    public static List<RankingEntry> League(Player player, UserSeasonInfo season)
    {
        var league = Table.Get<TableRankLeagueSetting>().GetData(season.Tier) ?? new();
        var row = Table.Get<TableCommonMultiPlayInfo>().GetData(season.SeasonId);
        double raced = row == null ? 1 : Passed(row, player.Now) - Passed(row, season.GroupTime);

        List<RankingEntry> entries = [Entry(player.Info, season)];
        foreach (var other in player.Others(league.User_Count - 1))
        {
            var theirs = other.Season?.SeasonId == season.SeasonId ? other.Season : other.PreviousSeason;
            if (theirs != null && IsSameGroup(theirs, season)) entries.Add(Entry(other.Info, theirs));
        }

        int lowest = Table.Get<TableRankLeagueSetting>().GetRows().Max(row => row.Tier);
        // The same seed for everybody of the group, and each time that they look.
        var dice = new Dice { Seed = (ulong)(season.SeasonId * 1000 + season.Tier * 100 + season.Group) };
        var invented = Invent(Math.Max(0, league.User_Count - entries.Count), dice).ToList();
        foreach (var one in invented)
        {
            double talent = 800 + dice.Next(9000) + (lowest - season.Tier) * 1500;
            entries.Add(Entry(one, talent * (HeadStart + raced)));
        }

        // Equals stand in the same order for everybody.
        entries = [.. entries.OrderByDescending(entry => entry.GameScore).ThenByDescending(entry => entry.UserId)];
        foreach (var (i, entry) in entries.Index()) entry.Rank = i + 1;
        return entries;
    }

    private static bool IsSameGroup(UserSeasonInfo one, UserSeasonInfo other) =>
        one.SeasonId == other.SeasonId && one.Tier == other.Tier && one.Group == other.Group;

    /// <summary>The part of a season that lies behind, from 0 to 1.</summary>
    private static double Passed(CommonMultiPlayInfoData season, DateTime time) =>
        Math.Clamp((time - season.SeasonStartTime) / (season.SeasonEndTime - season.SeasonStartTime), 0, 1);

    private static RankingEntry Entry(UserInfo who, UserSeasonInfo season) => new()
    {
        UserId = who.UserId,
        Nickname = who.NickName,
        CharacterId = who.GetCurrentCharacter()?.Id ?? 0,
        SkinId = who.GetCurrentCharacter()?.CurrentSkinId ?? "",
        Grade = season.Grade,
        GameScore = season.GameScore,
    };

    private static RankingEntry Entry(Somebody who, double score)
    {
        int highest = Table.Get<TableCommonRiftInfo>().GetRows().Max(rift => rift.Grade);
        return new()
        {
            UserId = who.Id,
            Nickname = who.Name,
            CharacterId = who.Hero,
            SkinId = who.Skin,
            Grade = Math.Clamp((int)(score / 1500), 1, highest),
            GameScore = (int)score,
        };
    }
}
