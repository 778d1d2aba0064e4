/*
 * Opens a run for a player. Begin first refuses whoever is in a run already or may not enter the
 * chapter, then charges the stamina, counts the play and stores what Create returns as the
 * player's run. Create gathers the character, the worn equipment and the chapter's options into a
 * new InGameInfo, and then fills in what needs that object to exist: the restarts, the open stage,
 * the deck and the HP.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>Who may enter a chapter, and what a run begins with.</summary>
internal sealed class RunStart(Func<ChapterCommonInfoData, Encounter> encounters)
{
    public void Begin(Player player, int chapterId, params ChapterType[] kinds)
    {
        player.NeedNoRun();
        var chapter = Table.Get<TableChapterCommon>().GetData(chapterId);
        // An unknown id and a chapter of a kind that the caller did not name are refused with the
        // same code.
        Refusal.Unless(chapter != null && kinds.Contains(chapter.ChapterState), ResultCode.NotAllowChapterId);

        bool isOpen = chapter.IsOpen(
            player.Info, player.Season?.Exp ?? 0, player.Season?.Grade ?? 0, player.Info.GetItemCount, player.Now);
        Refusal.Unless(isOpen, ResultCode.NotAllowChapterId);
        // Checked before PlayCount rises below, so the play about to start is not yet counted.
        Refusal.Unless(chapter.CheckPlayCount(player.Info, player.Now), ResultCode.NotAllowChapterId);

        var record = player.Info.ClearChapterList.Find(record => record.Id == chapterId);
        if (record == null)
        {
            record = new() { Id = chapterId };
            player.Info.ClearChapterList.Add(record);
        }

        new Ledger(player).Take(Define.ITEM_TYPE.ITEM_TYPE_STAMINA, "0", chapter.Stamina);
        record.PlayCount++;
        record.LastPlayDate = player.Now;

        player.Run = Create(player, chapter);
        // NeedRun asks for both the run and this state; with only one of them set, it would
        // refuse.
        player.Info.State = Define.UserState.IsChapter;
        MissionRules.Count(player, StatisticType.Play);
    }

    private InGameInfo Create(Player player, ChapterCommonInfoData chapter)
    {
        var character = player.Info.GetCurrentCharacter() ?? throw new Refusal(ResultCode.NotFoundCharacter);
        var options = DslUtil.ParseYamlChapterOptionInfo(chapter.ChapterOptionInfo);
        // OfType also passes over nulls, so an empty slot needs no check.
        var worn = player.Info.GetUserSlotEquipment().OfType<UserEquipment>();
        var run = new InGameInfo
        {
            UserId = player.Info.UserId,
            GameId = new DateTimeOffset(player.Now).ToUnixTimeMilliseconds(),
            GameType = chapter.ChapterState == ChapterType.Multi ? Define.GameType.Multi : Define.GameType.Single,
            GameStateType = Define.GameStateType.Playing,
            ChapterInfo = ChapterMap.Draw(chapter, encounters(chapter), player.Dice, player.StoriesTold),
            ChapterOptionInfo = options,
            StageSettingOption = DslUtil.ParseYamlStageSettingOptions(chapter.StageSettingOptions),
            ChapterStartTime = player.Now,
            Character = character,
            CharacterSkins = player.Info.CharacterSkinList,
            IngameBadge = options.GetValueOrDefault(ChapterOptionInfoType.StartBadge),
            EquipmentCardGet = [.. worn.Where(EquipmentRules.BringsCard).Select(piece => piece.Seq)],
            CardRewardSkipCount = options.GetValueOrDefault(ChapterOptionInfoType.CardRewardSkip),
            RandomBlockChangeCount = options.GetValueOrDefault(ChapterOptionInfoType.RandomBlockChangeCount),
        };
        run.RestartCount = RunAds.Find(chapter, rewards => rewards.RestartAd) is { } offer ? RunAds.Most(run, offer) : 0;
        run.OpenStage();

        if (run.GameType == Define.GameType.Multi)
        {
            // The season's level and its snack go along.
            run.SeasonExp = Seasons.Of(player).Exp;
            if (Seasons.Running(player)?.SeasonCook is { Length: > 0 } snack) run.AddSnack(snack);
        }

        // A missing row gives no cards. A list such as "a, b,,a" adds a, b and a: blanks are
        // dropped, and AddCard gives each copy its own InstanceId.
        var cards = Table.Get<TableCharacterData>().GetData(character.Id)?.DeckList ?? "";
        foreach (var card in cards.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            run.AddCard(card);

        var health = run.GetStatValue(player.Info, EquipmentBasicStatusType.Health);
        // Without a level setting MaxHP is 1, the least that Heal leaves; Math.Clamp there throws
        // if MaxHP is lower.
        run.MaxHP = character.GetLevelSetting()?.GetFullHp(health) ?? 1;
        run.CurHP = run.MaxHP;
        return run;
    }
}
