using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>Thirty days of half an hour each: runs, and between them all that a careful player does with what they earned.</summary>
public sealed class Month
{
    private const int Days = 30, MinutesADay = 30, PauseBetweenRuns = 2;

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
        var (self, begin, played) = (one.Self, one.Self.Now, 0.0);
        for (var day = 1; day <= Days; day++)
        {
            self.Now = begin.AddDays(day - 1);
            one.Ask("outgame/start", new GameStart());
            one.Try("attendance/reward-attendance", new RewardAttendance());
            var lostToday = new HashSet<int>();
            for (var minutes = 0.0; minutes < MinutesADay;)
            {
                Care(one);
                if (Next(self, lostToday) is not { } chapter) break;
                month.LevelAt.TryAdd(chapter, self.Info.GetCurrentCharacter()!.Level);
                var journey = one.Walk(chapter);
                var spent = journey.Minutes + PauseBetweenRuns;
                (minutes, played, self.Now) = (minutes + spent, played + spent, self.Now.AddMinutes(spent));
                if (played - spent < 60) month.MetInFirstHour.UnionWith(journey.Met);
                if (day == 1) month.RunsOfFirstDay++;
                if (journey.IsWon) month.WonOn.TryAdd(chapter, day);
                else
                {
                    lostToday.Add(chapter);
                    if (!month.WonOn.ContainsKey(chapter)) month.LostBefore[chapter] = month.LostBefore.GetValueOrDefault(chapter) + 1;
                }
            }
        }
        return month;
    }

    /// <summary>The farthest chapter that is open and not won yet; one that was lost today waits for tomorrow, as long as there is another.</summary>
    private static int? Next(Player self, HashSet<int> lostToday)
    {
        var open = Table.Get<TableChapterCommon>().GetRows().FindAll(chapter => chapter.ChapterState is ChapterType.Single or ChapterType.Tutorial
            && chapter.IsOpen(self.Info, 0, 0, _ => 0, self.Now) && self.Info.GetStamina(self.Now) >= chapter.Stamina);
        bool IsWon(int id) => self.Info.ClearChapterList.Exists(record => record.Id == id && record.isClear);
        return (open.Find(chapter => !IsWon(chapter.Id) && !lostToday.Contains(chapter.Id))
            ?? open.FindLast(chapter => IsWon(chapter.Id) && !lostToday.Contains(chapter.Id)) ?? open.FindLast(chapter => IsWon(chapter.Id)))?.Id;
    }

    /// <summary>Takes what is due, wears the best, makes it better, lets the hero grow.</summary>
    private static void Care(Traveller one)
    {
        var info = one.Self.Info;
        if (one.Self.Mail.Count > 0) one.Try("mail/reward", new MailIdList { MailIds = one.Self.Mail.ConvertAll(letter => letter.Seq) });
        one.Try("outgame/battle-pass-reward-all", new BattlePassRewardAll());
        for (var again = true; again;)
        {
            again = false;
            foreach (var mission in one.Self.Missions.FindAll(mission => mission.GetState() == MissionStateType.Completeable && mission.GetCurrentStep()?.Category != MissionCategoryType.Character))
                again |= one.Try("mission/complete", new MissionComplete { MissionId = mission.Case });
        }

        var hero = info.GetCurrentCharacter()!;
        while (hero.GetLevelSetting(hero.Level + 1) != null && hero.GetLevelSetting() is { } level)
        {
            var mission = one.Self.Missions.Find(mission => mission.Case == level.LevelUpMissionId);
            var isFree = mission?.GetState() == MissionStateType.Completeable;
            if (!isFree && !CanPay(info, level.ClearPrice)) break;
            if (!(mission == null
                ? one.Try("character/character-levelup", new CharacterLevelUp { CharacterId = hero.Id })
                : one.Try("mission/character/complete", new CharacterMissionComplete { CharacterId = hero.Id, MissionId = mission.Case, ForcedComplete = !isFree }))) break;
        }

        while (info.Cash + info.PaidCash >= 100 && info.CheckUsingInventorySlot() && one.Try("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_1" })) { }
        foreach (var box in info.UserItemList.FindAll(item => item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX && item.Count > 0))
            while (box.Count > 0 && one.Try("outgame/use-item", new UseItem { Type = box.ItemType, ItemId = box.ItemId, Value = 1 })) { }
        Dress(one);
    }

    private static void Dress(Traveller one)
    {
        var info = one.Self.Info;
        int Worth(UserEquipment piece) => (int)(piece.GetEquipmentData()?.Grade ?? 0) * 10 + piece.GetReinforceLevel();
        foreach (var kind in info.UserEquipmentList.GroupBy(piece => piece.GetEquipmentData()?.Type ?? default).ToList())
        {
            var best = kind.OrderByDescending(Worth).ToList();
            for (var place = 0; place < 3 && place < best.Count; place++)
            {
                var worn = info.EquipmentSlotList.Find(slot => slot.Type == kind.Key && slot.Index == place)?.EquipmentSeqId ?? 0;
                if (info.EquipmentSlotList.Exists(slot => slot.EquipmentSeqId == best[place].Seq) || worn != 0 && Worth(info.GetEquipment(worn)!) >= Worth(best[place])) continue;
                one.Try("equipment/seton", new EquipmentSet { SlotType = kind.Key, Index = place, SeqId = best[place].Seq });
            }
        }
        // What nobody wears makes the worn better, the weakest of them first.
        var spare = info.UserEquipmentList.FindAll(piece => !info.ContainSameEquipmentUserSlot(piece.Seq)).OrderBy(Worth).ToList();
        foreach (var material in spare.Take(Math.Max(0, spare.Count - 2)))
        {
            var worn = info.GetUserSlotEquipment().OfType<UserEquipment>().Where(piece => piece.ReinforceExp < piece.GetMaxReinforceLvExp()).MinBy(piece => piece.ReinforceExp);
            if (worn == null || !one.Try("equipment/reinforce", new EquipmentReinforce { EquipmentIndex = worn.Seq, MaterialEquipments = [material.Seq] })) break;
        }
    }

    private static bool CanPay(UserInfo info, string price) =>
        CharacterGrowth.GetPrice(price) is { } cost && (cost.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD ? info.Gold : info.Cash) >= cost.itemValue;
}
