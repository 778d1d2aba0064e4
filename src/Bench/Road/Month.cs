using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>Thirty days of half an hour each:
/// runs, and between them all that a careful player does with what they earned.</summary>
public sealed class Month
{
    private const int Days = 30;
    private const int MinutesADay = 30;
    private const int MinutesBetweenRuns = 2;

    /// <summary>The day on which each chapter was first won.</summary>
    public Dictionary<int, int> WonOn { get; } = [];

    /// <summary>How often each was lost before.</summary>
    public Dictionary<int, int> LostBefore { get; } = [];

    /// <summary>The hero's level when each was tried first.</summary>
    public Dictionary<int, int> LevelAt { get; } = [];

    public HashSet<string> MetInFirstHour { get; } = [];
    public int RunsOfFirstDay { get; private set; }

    public static Month Live(InnerServer server, Manner manner, CardWorth worth, ulong seed)
    {
        var month = new Month();
        var one = new Traveller(server, manner, worth, seed);
        var self = one.Self;
        var begin = self.Now;
        double played = 0;
        for (var day = 1; day <= Days; day++)
        {
            self.Now = begin.AddDays(day - 1);
            one.Ask("outgame/start", new GameStart());
            one.Try("attendance/reward-attendance", new RewardAttendance());

            var lostToday = new HashSet<int>();
            double minutes = 0;
            while (minutes < MinutesADay)
            {
                Home.Care(one);
                if (Next(self, lostToday) is not { } chapter) break;

                month.LevelAt.TryAdd(chapter, self.Info.GetCurrentCharacter()!.Level);
                var journey = one.Walk(chapter);
                var spent = journey.Minutes + MinutesBetweenRuns;
                if (played < 60) month.MetInFirstHour.UnionWith(journey.Battles.SelectMany(battle => battle.Company));
                minutes += spent;
                played += spent;
                self.Now = self.Now.AddMinutes(spent);

                if (day == 1) month.RunsOfFirstDay++;
                if (journey.IsWon) month.WonOn.TryAdd(chapter, day);
                else lostToday.Add(chapter);

                bool isWonByNow = month.WonOn.ContainsKey(chapter);
                if (!isWonByNow) month.LostBefore[chapter] = month.LostBefore.GetValueOrDefault(chapter) + 1;
            }
        }
        return month;
    }

    /// <summary>The farthest chapter that is open and not won yet;
    /// one that was lost today waits for tomorrow, as long as there is another.</summary>
    private static int? Next(Player self, HashSet<int> lostToday)
    {
        var open = Table.Get<TableChapterCommon>().GetRows().FindAll(IsOpen);
        var next = open.Find(chapter => !IsWon(chapter) && !lostToday.Contains(chapter.Id))
            ?? open.FindLast(chapter => IsWon(chapter) && !lostToday.Contains(chapter.Id))
            ?? open.FindLast(IsWon);
        return next?.Id;

        bool IsOpen(ChapterCommonInfoData chapter) => chapter.ChapterState is ChapterType.Single or ChapterType.Tutorial
            && chapter.IsOpen(self.Info, 0, 0, _ => 0, self.Now)
            && self.Info.GetStamina(self.Now) >= chapter.Stamina;

        bool IsWon(ChapterCommonInfoData chapter) =>
            self.Info.ClearChapterList.Exists(record => record.Id == chapter.Id && record.isClear);
    }
}
