/*
 * Follows how a character gains levels and skins, through requests to a running server. One test
 * finishes the missions of the first four levels by force, buys the next level and then a skin,
 * checking the price of each. The other wins a battle inside a run and looks at which character
 * missions have moved. Each test has a player of its own name, so neither sees the other's
 * progress.
 */
using Vantor.Model;

namespace Vantor.Server.Tests;

public class CharacterTests(TestServer server)
{
    private static ChangeCharacter InSkin(string skin, int character = 1) => new() { CharacterId = character, SkinId = skin };

    [Fact]
    public async Task CharactersGrowByMissionsOrMoneyAndSkinsWaitForTheirLevel()
    {
        var player = server.Player("character-grower");
        // Given first, so that the refusals below come from the rules and not from an empty purse.
        foreach (var type in (Define.ITEM_TYPE[])[Define.ITEM_TYPE.ITEM_TYPE_GOLD, Define.ITEM_TYPE.ITEM_TYPE_CASH])
            await player.Give(type, "0", 20000);
        var before = await player.Info();

        // At level 1 a mission cannot be finished without force, the mission of level 2 cannot be
        // forced, and a level cannot be bought outright. The skin asked for here is granted
        // further down, at level 6.
        Assert.Equal(
            ResultCode.CannotCompleteMission,
            await player.Refused(new CharacterMissionComplete { CharacterId = 1, MissionId = "char_1_1" }));
        Assert.Equal(
            ResultCode.InvalidCharacterMissionId,
            await player.Refused(new CharacterMissionComplete { CharacterId = 1, MissionId = "char_1_2", ForcedComplete = true }));
        Assert.Equal(ResultCode.InvalidCharacterMissionId, await player.Refused(new CharacterLevelUp { CharacterId = 1 }));
        Assert.Equal(ResultCode.LowerThanUnlockLevel, await player.Refused("character/change-character", InSkin("pim_firefly")));
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("character/change-character", InSkin("marla_apron", 2)));

        // Mission char_1_n leads from level n to n + 1, so the order matters: four of them end at
        // level 5, where CharacterLevelUp is accepted.
        for (var level = 1; level < 5; level++)
        {
            var skipped = await player.Ask<LocalResponse.CharacterMissionComplete>(
                new CharacterMissionComplete { CharacterId = 1, MissionId = $"char_1_{level}", ForcedComplete = true });
            Assert.Equal(
                (level + 1, MissionStateType.Completed),
                (skipped.Character.Level, skipped.Data.Find(mission => mission.Case == $"char_1_{level}")!.GetState()));
        }
        var raised = await player.Ask<LocalResponse.CharacterLevelUp>(new CharacterLevelUp { CharacterId = 1 });
        // The five prices add up to 6000 and the four rewards to 500, so 5500 gold is gone since
        // the start.
        Assert.Equal(
            (6, before.Gold - 350 - 800 - 1350 - 2000 - 1500 + 50 + 100 + 150 + 200),
            (raised.Character.Level, raised.Rewards.Currency!.Gold));

        var dressed = await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_firefly"));
        Assert.Equal(("pim_firefly", before.Cash - 300), (dressed.Character.CurrentSkinId, dressed.ItemResult!.Currency!.Cash));
        // Changes away and back: the second time the skin brings no ItemResult, so its 300 cash is
        // paid once.
        await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_dusk"));
        Assert.Null((await player.Ask<LocalResponse.ChangeCharacter>("character/change-character", InSkin("pim_firefly"))).ItemResult);
    }

    [Fact]
    public async Task OnlyTheMissionOfTheCharactersLevelGoesOn()
    {
        var player = server.Player("character-learner");
        await player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
        // Refused because a run is going on; outside of one the same skin is granted in the test
        // above.
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("character/change-character", InSkin("pim_dusk")));
        await player.Ask<LocalResponse.StartPointBuff>(new StartPointBuff());
        await player.BeginBattle(1, 1);
        await player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
        var missions = (await player.Ask<LocalResponse.Missions>(new GetMission())).Data;
        // The victory counts for the mission of level 1 alone, not for later levels or another
        // character.
        Assert.True(missions.Find(mission => mission.Case == "char_1_1")!.Progress > 0);
        Assert.All(
            missions.Where(mission => mission.Case is "char_1_2" or "char_2_1" or "char_1_6"),
            mission => Assert.Equal(0, mission.Progress));
        // Character missions are not taken through the general request, whatever their progress.
        Assert.Equal(ResultCode.InvalidMissionCategory, await player.Refused(new MissionComplete { MissionId = "char_1_1" }));
    }
}
