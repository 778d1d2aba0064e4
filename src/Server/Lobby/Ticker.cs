using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Race;
using Vantor.Server.Service;

namespace Vantor.Server.Lobby;

/// <summary>
/// News for the lobby's ticker. Feats are told as they happen; when nobody does any, it remembers one of a player, or hears one
/// from the road.
/// </summary>
internal static class Ticker
{
    private const int MinutesApart = 2;

    /// <summary>Made-up players whom nobody meets in a race: of those, the standings would show that the news is made up too.</summary>
    private static readonly string[] Strangers =
    [
        "Bramblet", "Clovis", "Dapplewick", "Fernsby", "Grizelda", "Humbert", "Kettlewick",
        "Larkin", "Mumblecap", "Nettie", "Oswin", "Puddlefoot", "Rushlight", "Tansy",
    ];

    /// <summary>The line of these minutes, if the player has not read it yet. Everybody who plays now reads the same.</summary>
    public static IEnumerable<ResponseHeader> News(Player player, PlayerStore players)
    {
        long line = new DateTimeOffset(player.Now).ToUnixTimeSeconds() / 60 / MinutesApart;
        if (player.HeardLine == line) return [];
        player.HeardLine = line;

        var dice = new Dice { Seed = (ulong)line };
        bool isOfPlayer = dice.Next(2) == 0;
        var other = isOfPlayer ? players.Some(1, except: player.Info.UserId, dice.Next).FirstOrDefault() : null;
        if (other is { Season.Grade: > 1 })
            return [new LocalResponse.MegaphoneSeasonGrade { Nickname = other.Info.NickName, Grade = other.Season.Grade }];
        return [Invent(dice.Pick(Strangers), dice, player.Now)];
    }

    private static ResponseHeader Invent(string name, Dice dice, DateTime now)
    {
        var finds = Table.Get<TableEquipment>().GetRows().FindAll(IsRare);
        var events = Table.Get<TableChapterCommon>().GetRows().FindAll(chapter => IsRunningEvent(chapter, now));
        return dice.Next(3) switch
        {
            0 when finds.Count > 0 =>
                new LocalResponse.MegaphoneEquipment { Nickname = name, EquipmentId = dice.Pick(finds).Id },
            1 when events.Count > 0 =>
                new LocalResponse.MegaphoneChpaterClear { Nickname = name, ChapterId = dice.Pick(events).Id },
            _ => new LocalResponse.MegaphoneSeasonGrade { Nickname = name, Grade = dice.Between(2, 9) },
        };
    }

    private static bool IsRunningEvent(ChapterCommonInfoData chapter, DateTime now) =>
        chapter.ChapterState == ChapterType.Event
        && DslUtil.ParseOpenCondition(chapter.Open_Condition) is { } open
        && open.Start <= now && now <= open.End;

    /// <summary>A find that others hear of.</summary>
    public static bool IsRare(EquipmentData piece) =>
        piece is { UnableEquip: false, Grade: >= EquipmentGrade.Hero and < EquipmentGrade.Season };
}
