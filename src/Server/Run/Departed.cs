using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>An update of the tables may take things away that a run still has. The run goes on without them.</summary>
internal static class Departed
{
    /// <summary>Takes such cards and snacks out of the run, and puts others in the place of such monsters and stories ahead.</summary>
    public static void Remove(Player player, Func<ChapterCommonInfoData, Encounter> encounters)
    {
        if (player.Run is not { ChapterInfo: { } map } run) return;

        run.UserDeckList.RemoveAll(card => !IsCard(card.SkillId));
        run.RewCardList.RemoveAll(card => !IsCard(card));
        run.UserInstanceBuffList.RemoveAll(snack => !IsSnack(snack.InstanceBuffId));
        if (!IsSnack(run.RewInstanceBuffId)) run.RewInstanceBuffId = null;
        if (!IsSnack(run.FoodGachaId)) run.FoodGachaId = null;

        var broken = map.StageList.FindAll(stage => stage.Id >= map.CurrentStageID && !IsWhole(stage));
        foreach (var stage in broken)
        {
            ChapterMap.Fill(stage, encounters(run.Chapter()), player.Dice, map.StageList, player.StoriesTold);
            // What the player had chosen there belongs to the story that is gone.
            if (stage.Id == map.CurrentStageID && player.Battle == null) run.OpenStage();
        }
    }

    private static bool IsWhole(UserStage stage) => stage.Monsters.Values.All(IsMonster) && IsStory(stage.EventId);

    private static bool IsCard(string id) => Table.Get<TableSkill>().GetData(id, isLog: false) != null;

    private static bool IsMonster(string id) => Table.Get<TableMonster>().GetData(id, isLog: false) != null;

    private static bool IsSnack(string? id) =>
        string.IsNullOrEmpty(id) || Table.Get<TableInstanceBuff>().GetData(id, isLog: false) != null;

    private static bool IsStory(string id) =>
        id.Length == 0 || Table.Get<TableEventSetting>().GetData(id, isLog: false) != null;
}
