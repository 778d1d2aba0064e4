using Vantor.Model;

namespace Vantor.Server.Tests;

public class CharacterTests(TestServer server)
{
    private static ChangeCharacter InSkin(string skin, int character = 1) => new() { CharacterId = character, SkinId = skin };

    [Fact]
    public async Task CharactersGrowByMissionsOrMoneyAndSkinsWaitForTheirLevel()
    {
        var player = server.Player("character-grower");
        foreach (var type in (Define.ITEM_TYPE[])[Define.ITEM_TYPE.ITEM_TYPE_GOLD, Define.ITEM_TYPE.ITEM_TYPE_CASH])
            await player.Ask<LocalResponse.CheatAddItem>("cheat/add-item", new CheatAddItem { ItemForm = new() { itemType = type, itemId = "0", itemValue = 20000 } });
        var before = (await player.Ask<LocalResponse.GameStart>("outgame/start", new GameStart())).UserInfo;

        Assert.Equal(ResultCode.CannotCompleteMission, await player.Refused("mission/character/complete", new CharacterMissionComplete { CharacterId = 1, MissionId = "char_1_1" }));
        Assert.Equal(ResultCode.InvalidCharacterMissionId, await player.Refused("mission/character/complete", new CharacterMissionComplete { CharacterId = 1, MissionId = "char_1_2", ForcedComplete = true }));
        Assert.Equal(ResultCode.InvalidCharacterMissionId, await player.Refused("character/character-levelup", new CharacterLevelUp { CharacterId = 1 }));
        Assert.Equal(ResultCode.LowerThanUnlockLevel, await player.Refused("character/change-character", InSkin("pim_firefly")));
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("character/change-character", InSkin("marla_apron", 2)));

        for (var level = 1; level < 5; level++)
        {
            var skipped = await player.Ask<LocalResponse.CharacterMissionComplete>("mission/character/complete", new CharacterMissionComplete { CharacterId = 1, MissionId = $"char_1_{level}", ForcedComplete = true });
            Assert.Equal((level + 1, MissionStateType.Completed), (skipped.Character.Level, skipped.Data.Find(mission => mission.Case == $"char_1_{level}")!.GetState()));
        }
        var raised = await player.Ask<LocalResponse.CharacterLevelUp>("character/character-levelup", new CharacterLevelUp { CharacterId = 1 });
        Assert.Equal((6, before.Gold - 350 - 800 - 1350 - 2000 - 1500 + 50 + 100 + 150 + 200), (raised.Character.Level, raised.Rewards.Currency!.Gold));

        var dressed = await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_firefly"));
        Assert.Equal(("pim_firefly", before.Cash - 300), (dressed.Character.CurrentSkinId, dressed.ItemResult!.Currency!.Cash));
        await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_dusk"));
        Assert.Null((await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_firefly"))).ItemResult);
    }

    [Fact]
    public async Task OnlyTheMissionOfTheCharactersLevelGoesOn()
    {
        var player = server.Player("character-learner");
        await player.Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 });
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("character/change-character", InSkin("pim_dusk")));
        await player.Ask<LocalResponse.StartPointBuff>("ingame/start-point-buff", new StartPointBuff());
        await player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
        await player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
        var missions = (await player.Ask<LocalResponse.Missions>("mission/get", new GetMission())).Data;
        Assert.True(missions.Find(mission => mission.Case == "char_1_1")!.Progress > 0);
        Assert.All(missions.Where(mission => mission.Case is "char_1_2" or "char_2_1" or "char_1_6"), mission => Assert.Equal(0, mission.Progress));
        Assert.Equal(ResultCode.InvalidMissionCategory, await player.Refused("mission/complete", new MissionComplete { MissionId = "char_1_1" }));
    }
}
