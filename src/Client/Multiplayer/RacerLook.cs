using SkiaSharp;

namespace Vantor.Client;

/// <summary>By what a racer is known on every screen of a race: a face, and a colour of their own.
/// The player's is always blue.</summary>
public static class RacerLook
{
    private static readonly SKColor[] Colours =
        [0xFF3B9CF0, 0xFFE2443F, 0xFF5CC24A, 0xFFFFD23F, 0xFF9A5CF0, 0xFF2BC4B0, 0xFFF57AC0, 0xFFD5DBE8, 0xFFF98A2B];

    public static SKColor Colour(MultiplayGameInfo race, MultiplayUser racer)
    {
        // By number: the waiting room has an order of its own.
        int other = race.Players.Count(other => other.UserId <= racer.UserId);
        return Colours[racer.UserId == race.UserId ? 0 : other % Colours.Length];
    }

    public static string Face(string skinId)
    {
        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(skinId);
        return $"C_{skin?.Resources}_Thumbnail";
    }

    /// <summary>Whoever has fallen loses the colours.</summary>
    public static void ShowFace(this Image image, MultiplayUser racer, Define.HistoryStateType state)
    {
        image.SetSprite("Atlas_CharacterThumbnail", Face(racer.CharacterSkinId));
        image.Look = state == Define.HistoryStateType.GameOver ? Looks.Grey : null;
    }

    /// <summary>Players know a season by its mark; its number is that of a month.</summary>
    public static void ShowSeason(this Image image, int season) => image.SetSprite("Atlas_SeasonMark", $"SeasonMark_{season:D4}");

    /// <summary>The grade of the rift in which a chapter was run: each has chapters of its own.</summary>
    public static string Grade(int chapter)
    {
        var rift = Table.Get<TableCommonRiftInfo>().GetByChpaterID(chapter);
        return StringHelper.GetStringFormat("공용스트링_대균열_인자", rift?.Grade ?? 1);
    }

    /// <summary>Where a racer is, or how the race ended for them.</summary>
    public static string Place(int stage, Define.HistoryStateType state) => state switch
    {
        Define.HistoryStateType.GameOver => StringHelper.GetString("경주_탈락"),
        Define.HistoryStateType.ChapterClear => StringHelper.GetString("경주_완주"),
        _ => StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage),
    };

    /// <summary>How a racer's way ended: when the boss was beaten, or where the racer fell.</summary>
    public static string Outcome(MultiplayUser racer, double now)
    {
        var end = racer.PlayHistories.LastOrDefault();
        switch (racer.StateAt(now))
        {
            case Define.HistoryStateType.GameOver:
                var stage = StringHelper.GetStringFormat("인게임_챕터맵_스테이지", end!.Stage);
                return StringHelper.GetStringFormat("공용스트링_내역", StringHelper.GetString("경주_탈락"), stage);

            case Define.HistoryStateType.ChapterClear:
                int seconds = (int)end!.ElapsedTime;
                return StringHelper.GetStringFormat(
                    "공용스트링_내역", StringHelper.GetString("경주_완주"), $"{seconds / 60}:{seconds % 60:00}");

            default:
                return StringHelper.GetString("경주_진행중");
        }
    }

    /// <summary>A finished race in one line: the place, and what it was worth.</summary>
    public static string Sum(MultiplayGameInfo race)
    {
        var result = race.GetResult();
        int stars = race.InGameInfo!.Stars;

        List<string> worth = [];
        if (stars != 0) worth.Add(StringHelper.GetStringFormat(stars > 0 ? "경주_별획득" : "경주_별상실", Math.Abs(stars)));
        worth.Add(StringHelper.GetStringFormat("경주_점수획득", result.LeaguePoints));
        return StringHelper.GetStringFormat("경주_결과", result.Place, result.Racers, StringHelper.ListOf(worth));
    }

    /// <summary>Why stars came, went or stayed.</summary>
    /// <param name="grade">where the player stands since then</param>
    public static string Reason(MultiplayGameInfo race, int grade)
    {
        var result = race.GetResult();
        var game = race.InGameInfo!;
        if (grade != game.SeasonGrade && game.Stars != 0)
        {
            var to = StringHelper.GetStringFormat("공용스트링_대균열_인자", grade);
            return StringHelper.GetStringFormat(game.Stars > 0 ? "경주_이유_승급" : "경주_이유_강등", to);
        }

        bool isHome = game.ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
        var reason = isHome ? ReasonAtHome(result.Stars, game.Stars) : ReasonOfFallen(game.Stars);
        return StringHelper.GetStringFormat(reason, RaceRules.BetterHalf(result.Racers), RaceRules.LastSafe(result.Racers));
    }

    /// <param name="earned">what the place is worth</param>
    /// <param name="won">what came of it: nobody gets more stars than there are</param>
    private static string ReasonAtHome(int earned, int won)
    {
        if (earned <= 0) return "경주_이유_늦음";
        return won > 0 ? "경주_이유_별" : "경주_이유_별가득";
    }

    private static string ReasonOfFallen(int won) => won < 0 ? "경주_이유_별잃음" : "경주_이유_탈락";
}
