using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>Who may enter a chapter, and what a run begins with.</summary>
internal sealed class RunStart(Func<int, Encounter> encounters)
{
    public void Begin(Player player, int chapterId, params ChapterType[] kinds)
    {
        Refusal.Unless(player.Run == null, ResultCode.InvalidUserState);
        var chapter = Table.Get<TableChapterCommon>().GetData(chapterId);
        Refusal.Unless(chapter != null && kinds.Contains(chapter.ChapterState) && IsOpen(player, chapter), ResultCode.NotAllowChapterId);

        var record = player.Info.ClearChapterList.Find(record => record.Id == chapterId);
        if (record == null) player.Info.ClearChapterList.Add(record = new() { Id = chapterId });
        if (chapter!.ResetType == ChapterResetType.Daily && record.LastPlayDate.Date != player.Now.Date) record.PlayCount = 0;
        Refusal.Unless(chapter.PlayCount <= 0 || record.PlayCount < chapter.PlayCount, ResultCode.NotAllowChapterId);
        new Ledger(player).Take(Define.ITEM_TYPE.ITEM_TYPE_STAMINA, "0", chapter.Stamina);
        (record.PlayCount, record.LastPlayDate) = (record.PlayCount + 1, player.Now);

        player.Run = Create(player, chapter);
        player.Info.State = Define.UserState.IsChapter;
        MissionRules.Count(player, StatisticType.Play);
    }

    private InGameInfo Create(Player player, ChapterCommonInfoData chapter)
    {
        var character = player.Info.CharacterList.Find(character => character.Id == player.Info.CurrentCharacterId) ?? throw new Refusal(ResultCode.NotFoundCharacter);
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        var run = new InGameInfo
        {
            UserId = player.Info.UserId,
            GameId = new DateTimeOffset(player.Now).ToUnixTimeMilliseconds(),
            GameType = Define.GameType.Single,
            GameStateType = Define.GameStateType.Playing,
            ChapterInfo = ChapterMap.Draw(chapter, encounters(chapter.ChapterGroup), player.Dice),
            ChapterOptionInfo = options,
            StageSettingOption = DslUtil.ParseYamlStageSettingOptions(chapter.StageSettingOptions),
            ChapterStartTime = player.Now,
            Character = character,
            CharacterSkins = player.Info.CharacterSkinList,
            IngameBadge = options.GetValueOrDefault(ChapterOptionInfoType.StartBadge),
            EquipmentCardGet = [],
            finishEvent = [],
            CardRewardSkipCount = options.GetValueOrDefault(ChapterOptionInfoType.CardRewardSkip),
            RandomBlockChangeCount = options.GetValueOrDefault(ChapterOptionInfoType.RandomBlockChangeCount),
            FoodRetryCount = options.GetValueOrDefault(ChapterOptionInfoType.VendingMachineGachaRetry),
            RestartCount = RunAds.Find(chapter, rewards => rewards.RestartAd)?.SingleCount ?? 0,
        };
        foreach (var card in (Table.Get<TableCharacterData>().GetData(character.Id)?.DeckList ?? "").Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            run.AddCard(card);
        var health = Table.Get<TableStatBalance>().GetStatBalanceData(EquipmentBasicStatusType.Health)?.Value1 ?? 0;
        run.MaxHP = run.CurHP = (character.GetLevelSetting()?.Hp ?? 1) + BattleAmounts.StatBonus(run.GetStatValue(player.Info, EquipmentBasicStatusType.Health), health);
        return run;
    }

    private static bool IsOpen(Player player, ChapterCommonInfoData chapter)
    {
        if (chapter.Open_Condition.Length == 0) return true;
        if (DslUtil.ParseOpenCondition(chapter.Open_Condition) is not { } condition) return false;
        return Table.Get<TableUserLevel>().GetUserLevel(player.Info.Exp) >= condition.UserLevel
            && (condition.Start == default || condition.Start <= player.Now) && (condition.End == default || player.Now < condition.End)
            && (player.Season?.Grade ?? 0) >= condition.MultiModeGrade
            && (condition.SeasonLevel == 0 || (Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(player.Season?.Exp ?? 0)?.Level ?? 0) >= condition.SeasonLevel)
            && (condition.NeedClearChapters.Length == 0 || (DslUtil.ParseChapterIdList(condition.NeedClearChapters) ?? []).TrueForAll(id => player.Info.ClearChapterList.Exists(record => record.Id == id && record.isClear)))
            && (condition.NeedItems.Length == 0 || (DslUtil.ParseItemForm(condition.NeedItems) ?? []).TrueForAll(need => player.Info.UserItemList.Exists(item => item.ItemType == need.itemType && item.ItemId == need.itemId && item.Count >= need.itemValue)));
    }
}

/// <summary>The offers of a run that a video pays for, or the price beside it.</summary>
internal static class RunAds
{
    public static IngameAdSettingData? Find(ChapterCommonInfoData chapter, Func<StageRewardInfoParseData, string?> which) =>
        DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo) is { } rewards && which(rewards) is { Length: > 0 } id ? Table.Get<TableIngameAdSetting>().GetData(id, isLog: false) : null;
}
