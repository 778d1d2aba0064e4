using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Race;

/// <summary>The others in a race and in a league. On a machine with one player they are made up, from a seed, so that they stay who they are.</summary>
internal static class Racers
{
    private static readonly string[] Names =
    [
        "Wickwick", "Mossa", "Emberlin", "Old Tallow", "Pipkin", "Sootsie", "Glimmer", "Fennimore", "Dusklet", "Candela", "Brumble", "Nightjar", "Tinderella", "Snuffkin", "Lumo",
        "Marrow", "Quillon", "Beeswax", "Hazelwick", "Flickers", "Odalys", "Poppet", "Ravenna", "Sputter", "Thimble", "Umbra", "Velvet", "Wander", "Yarrow", "Zephyrine",
        "Ashby", "Bellows", "Cinder", "Dawdle", "Elowen", "Fidget", "Gossamer", "Hobnail", "Inkling", "Juniper",
    ];

    private static (string Name, UserCharacter Hero) Someone(Dice dice, int number)
    {
        var skins = Table.Get<TableCharacterSkinData>().GetRows();
        var skin = skins[dice.Next(skins.Count)];
        return (Names[number % Names.Length], new() { Id = skin.CharacterId, CurrentSkinId = skin.Id, Level = 1 });
    }

    /// <summary>Recorded runs through a chapter: some fall on the way, and the better ones of a higher grade are quicker.</summary>
    public static List<MultiplayUser> Match(int count, int grade, int stages, int limit, Dice dice)
    {
        int first = dice.Next(Names.Length);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var (name, hero) = Someone(dice, first + i);
            var racer = new MultiplayUser { UserId = -(first + i) % Names.Length - 1, Nickname = name, CharacterId = hero.Id, CharacterSkinId = hero.CurrentSkinId };
            // Between the quickest and the slowest lies a factor of two.
            double pace = limit * .45 / stages * (1 + dice.Next(100) / 100.0) * (1 - Math.Min(grade, 10) * .03), time = 0;
            int falls = dice.Next(100) < 45 ? 2 + dice.Next(Math.Max(1, stages - 1)) : int.MaxValue;
            for (int stage = 1; stage <= stages; stage++)
            {
                time += pace * (.6 + dice.Next(80) / 100.0);
                bool isLast = stage == stages, isOver = stage == falls || time >= limit;
                racer.PlayHistories.Add(new() { Stage = stage, ElapsedTime = Math.Min(time, limit), StateType = isOver ? Define.HistoryStateType.GameOver : isLast ? Define.HistoryStateType.ChapterClear : Define.HistoryStateType.StageClear });
                if (isOver) break;
                racer.IsClear = isLast;
            }
            racer.PlayTime = (int)Math.Ceiling(racer.PlayHistories[^1].ElapsedTime);
            return racer;
        })];
    }

    /// <summary>A league group as it stands now: the others gather their points over the season, the player among them by what they have scored.</summary>
    public static List<RankingEntry> League(UserInfo player, UserSeasonInfo season, CommonMultiPlayInfoData? row, DateTime now)
    {
        var league = Table.Get<TableRankLeagueSetting>().GetData(season.Tier) ?? new();
        double share = row == null ? 1 : Math.Clamp((now - row.SeasonStartTime) / (row.SeasonEndTime - row.SeasonStartTime), 0, 1);
        var dice = new Dice { Seed = (ulong)(season.SeasonId * 1000 + season.Tier * 100 + season.Group) };
        var entries = Enumerable.Range(0, Math.Max(0, league.User_Count - 1)).Select(i =>
        {
            var (name, hero) = Someone(dice, i);
            double talent = 800 + dice.Next(9000) + (6 - season.Tier) * 1500;
            return new RankingEntry { UserId = -i - 1, Nickname = name, CharacterId = hero.Id, SkinId = hero.CurrentSkinId, Grade = Math.Max(1, (int)(talent * share / 1500)), GameScore = (int)(talent * share) };
        }).ToList();
        var playing = player.GetCurrentCharacter();
        entries.Add(new() { UserId = player.UserId, Nickname = player.NickName, CharacterId = playing?.Id ?? 0, SkinId = playing?.CurrentSkinId ?? "", Grade = season.Grade, GameScore = season.GameScore });
        entries = [.. entries.OrderByDescending(entry => entry.GameScore)];
        foreach (var (i, entry) in entries.Index()) entry.Rank = i + 1;
        return entries;
    }
}
