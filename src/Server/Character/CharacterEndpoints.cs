/*
 * Registers the requests that choose a character and raise its level. Change sells a missing
 * character or skin through Pay and then makes it the current one. CompleteMission and LevelUp
 * both start at NeedGrowing, which hands them the character and its level row, and both end in
 * Raise. The row decides which of the two applies: one with a LevelUpMissionId goes through
 * CompleteMission, one with an empty id through LevelUp. A failed check throws a Refusal with its
 * result code.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Character;

/// <summary>Who plays, in which skin, and how characters grow.</summary>
internal static class CharacterEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<ChangeCharacter>("character/change-character", Change);
        api.On<CharacterMissionComplete>("mission/character/complete", CompleteMission);
        api.On<CharacterLevelUp>("character/character-levelup", LevelUp);
    }

    /// <summary>
    /// Chooses a character and a skin. Who lacks the character buys it, with its first skin; who lacks only the skin buys that.
    /// </summary>
    private static ResponseHeader Change(Player player, ChangeCharacter request)
    {
        player.NeedNoRun();
        var row = Table.Get<TableCharacterData>().GetData(request.CharacterId, isLog: false)
            ?? throw new Refusal(ResultCode.NotFoundCharacter);
        var skins = Table.Get<TableCharacterSkinData>();
        // Looked up by character and skin together, so a skin of another character is refused.
        // When the character is not owned yet this is only a check, because the purchase below
        // replaces the value.
        var skin = skins.GetCharacterSkinData(row.Id, request.SkinId) ?? throw new Refusal(ResultCode.NotFoundTableData);

        var info = player.Info;
        var character = info.GetCharacter(row.Id);
        // Stays null when character and skin are both owned: switching costs nothing and the
        // answer carries no ItemResult.
        ItemResult? paid = null;

        if (character == null)
        {
            Refusal.Unless(info.HasOpened(row), ResultCode.InvalidUserState);
            paid = Pay(player, row.Material);
            // The first skin in the table comes with the character, whichever was asked for.
            // Asking for the third skin of a new character puts on the first; asking again buys
            // the third.
            skin = skins.GetCharacterSkinDatas(row.Id)?.FirstOrDefault()
                ?? throw new Refusal(ResultCode.NotDefineDefaultSkin);
            character = new() { Id = row.Id, Level = 1 };
            info.CharacterList.Add(character);
            info.CharacterSkinList.Add(new() { SkinId = skin.Id });
        }
        else if (!info.HasSkin(skin.Id))
        {
            // The owned character's own level counts: with a LimitLevel of 5, level 4 is refused
            // and level 5 passes.
            Refusal.Unless(info.HasOpened(row) && character.Level >= skin.LimitLevel, ResultCode.LowerThanUnlockLevel);
            paid = Pay(player, skin.Material);
            info.CharacterSkinList.Add(new() { SkinId = skin.Id });
            MissionRules.Count(player, StatisticType.CharacterSkinBuy, 1, ("스킨", skin.Id));
        }

        character.CurrentSkinId = skin.Id;
        info.CurrentCharacterId = character.Id;
        return new LocalResponse.ChangeCharacter { Character = character, ItemResult = paid };
    }

    private static ItemResult Pay(Player player, string price)
    {
        // A null price means the thing is not sold, and that is refused before the ledger takes
        // anything.
        bool isForSale = CharacterGrowth.GetPrice(price) != null;
        Refusal.Unless(isForSale, ResultCode.InvalidRewardData);
        return new Ledger(player).Take(price).Result;
    }

    /// <summary>The mission of a character's level leads to the next one, done or paid for.</summary>
    private static ResponseHeader CompleteMission(Player player, CharacterMissionComplete request)
    {
        var (character, level) = NeedGrowing(player, request.CharacterId);
        // The length is tested as well because an empty id in the request would equal the empty id
        // of a level that has to be bought.
        bool isOfLevel = level.LevelUpMissionId.Length > 0 && level.LevelUpMissionId == request.MissionId;
        Refusal.Unless(isOfLevel, ResultCode.InvalidCharacterMissionId);

        var mission = MissionRules.Refresh(player).Find(mission => mission.Case == request.MissionId)
            ?? throw new Refusal(ResultCode.NotFoundMission);
        var step = mission.GetCurrentStep() ?? throw new Refusal(ResultCode.NotFoundMissionData);

        var ledger = new Ledger(player);
        if (request.ForcedComplete)
        {
            // Only a mission still in progress can be paid for; one that is already completeable
            // has to be claimed without ForcedComplete.
            bool isForSale = mission.GetState() == MissionStateType.InProgress
                && CharacterGrowth.GetPrice(level.ClearPrice) != null;
            Refusal.Unless(isForSale, ResultCode.CannotCompleteMission);
            ledger.Take(level.ClearPrice);
        }
        else
        {
            Refusal.Unless(mission.GetState() == MissionStateType.Completeable, ResultCode.CannotCompleteMission);
        }

        // Step holds the last step that is done, so the step just finished is written here.
        mission.Step = step.Step;
        mission.ClearTime = player.Now;
        player.ChangedMissions.Add(mission);
        Raise(player, character);

        var answer = new LocalResponse.CharacterMissionComplete
        {
            Data = [.. player.ChangedMissions],
            Rewards = ledger.Give(step.Reward).Result,
            Character = character,
        };
        // The spread above copied the list, so clearing it leaves the answer intact. Without the
        // clear these missions would stay queued on the player.
        player.ChangedMissions.Clear();
        return answer;
    }

    /// <summary>Some levels have no mission: they are bought.</summary>
    private static ResponseHeader LevelUp(Player player, CharacterLevelUp request)
    {
        var (character, level) = NeedGrowing(player, request.CharacterId);
        // A level that has a mission can't be bought here; paying for it goes through
        // ForcedComplete.
        Refusal.Unless(level.LevelUpMissionId.Length == 0, ResultCode.InvalidCharacterMissionId);
        var paid = Pay(player, level.ClearPrice);
        Raise(player, character);
        return new LocalResponse.CharacterLevelUp { Rewards = paid, Character = character };
    }

    /// <summary>A character that has not reached its last level, and what its next one asks for.</summary>
    private static (UserCharacter, CharacterLevelSettingData) NeedGrowing(Player player, int characterId)
    {
        player.NeedNoRun();
        var character = player.Info.GetCharacter(characterId) ?? throw new Refusal(ResultCode.NotFoundCharacter);
        // The Level + 1 row is only tested for existence, which stops a character at its last
        // level. The row returned comes from the call without an argument.
        Refusal.Unless(character.GetLevelSetting(character.Level + 1) != null, ResultCode.CannotCompleteMission);
        return (character, character.GetLevelSetting() ?? throw new Refusal(ResultCode.NotFoundTableData));
    }

    private static void Raise(Player player, UserCharacter character)
    {
        // Raised before counting, so that CharacterLevel is given the new level: going from 4 to 5
        // counts 5.
        character.Level++;
        MissionRules.Count(player, StatisticType.CharacterLevelUp);
        MissionRules.Count(player, StatisticType.CharacterLevel, character.Level);
    }
}
