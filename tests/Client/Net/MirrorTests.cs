/*
 * Runs the server's API and the client in one process and checks that their states stay equal. Ask
 * passes a request to the server, which changes _player, then gives the answer as JSON to the
 * client's NetworkManager, steps the world and compares both sides property by property.
 * Differences are gathered in _different rather than thrown, so one run of a test shows them
 * together. The client's state sits in static instances such as ClientGlobalData, which the
 * constructor fills from a copy of the new player before a test asks anything.
 */
using System.Text.Json;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Server;
using Vantor.Server.Live;
using Vantor.Server.Service;
using Vantor.Tests;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Client.Tests;

/// <summary>After each answer the client knows of the player what the server has stored,
/// though it was told no more than what changed.</summary>
[Collection("Tables")]
public sealed partial class MirrorTests : IDisposable
{
    /// <summary>
    /// One moment for the client's clock, the new player and the stamina charge, so that results do
    /// not hang on the day the test is run.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>What only one side needs to know. A victory's time and spoils are taken in by the battle.</summary>
    private static bool IsOwnBusiness(string member)
    {
        // Goes by the name alone, whatever type is compared. A new property whose name begins with
        // "Rew", even one like "Reward", silently drops out of the comparison.
        if (member.StartsWith("Last") && member.EndsWith("Index")) return true;
        if (member.StartsWith("Rew") || member.StartsWith("ReceiveRew")) return true;
        return member
            is nameof(UserInfo.EquipmentItemAlert)
            or nameof(InGameInfo.GameStateType)
            or nameof(InGameInfo.CharacterSkins)
            or nameof(InGameInfo.ScoreInfo)
            or nameof(InGameInfo.EventParams)
            or nameof(InGameInfo.PlayTime)
            or nameof(InGameInfo.isGetCookTruck);
    }

    /// <summary>
    /// Holds the device's files, the server's data and its log, so each test starts with nothing
    /// stored.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("mirror").FullName;
    private readonly World _world;
    private readonly GameApi _api;
    private readonly RequestLog _log;
    /// <summary>
    /// The server's side of the comparison. Not readonly, because Try puts an earlier copy back
    /// after a refusal.
    /// </summary>
    private Player _player;
    private readonly List<string> _different = [];

    /// <summary>
    /// The world and the game come first, since the tables and static instances are used further
    /// down. The player is made complete before the client receives its copy; whatever is changed
    /// later without a request must be changed on both sides.
    /// </summary>
    public MirrorTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();

        // Nobody hears what the client asks by itself, and no scene opens that would ask more.
        _world.Device.Preferences.Set("STRING_PORT", 1);
        // Reports each scene as built without building any.
        _world.Scenes.Builder = (_, _) => true;
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(Noon));
        var options = new GameServerOptions { ContentFolder = BuiltContent.Folder(""), DataFolder = _folder };
        var content = new GameContent(BuiltContent.Folder(""));
        var clock = new ServerClock(TimeProvider.System);
        _log = new(Path.Combine(_folder, "server.log"), clock);
        var newPlayer = new NewPlayer(content, taught: true);
        var players = new PlayerStore(_folder, newPlayer, clock);
        _api = new(players, clock, _log, broker: null);
        GameEndpoints.Register(_api, players, content, options);

        _player = newPlayer.Create(0, Noon);
        // A fixed seed makes the server's draws repeatable from run to run.
        _player.Dice = new() { Seed = 7 };
        _player.Info.Exp = 10_000;
        _player.Info.Gold = 100_000;
        _player.Info.Cash = 100_000;
        // With each chapter marked as cleared, a test may set out for a later one directly.
        _player.Info.ClearChapterList = Table.Get<TableChapterCommon>().GetRows()
            .ConvertAll(row => new ChapterClearInfo { Id = row.Id, isClear = true });
        // A copy, not the same object: if both sides shared it, the server's changes would appear
        // in the client by themselves and nothing could ever differ.
        ClientGlobalData.Instance.UserInfo = Copy(_player.Info);
        ClientGlobalData.Instance.CreateMission();
    }

    public void Dispose()
    {
        // The log writes into the folder and must be closed before the folder is deleted.
        _log.Dispose();
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>What the client keeps beside the player.</summary>
    private sealed record Lists(
        List<UserAdInfo> Ads,
        List<UserShopInfo> Shop,
        List<UserShopCeilingInfo> SureGifts,
        List<UserGameEventInfo> Events,
        UserAttendance? Attendance,
        string Missions,
        List<UserMail> Mail);

    /// <summary>Those that have gone on.</summary>
    private static string Tell(IEnumerable<UserMission> missions)
    {
        // Missions without an update time are left out, so a side that lists an untouched mission
        // agrees with one that lacks it. Sorting by case makes the order on either side
        // irrelevant. A mission at step 1 with progress 3 ends in ":1:3".
        var begun = missions
            .Where(mission => mission.UpdateTime != null)
            .OrderBy(mission => mission.Case);
        return string.Join(' ', begun.Select(mission => $"{mission.Case}:{mission.Step}:{mission.Progress}"));
    }

    /// <summary>
    /// Goes through JSON with the options used for messages, so the copy shares no object with the
    /// value and carries only what those options write.
    /// </summary>
    private static T Copy<T>(T value)
    {
        var text = JsonSerializer.Serialize(value, MessageJson.Options);
        return JsonSerializer.Deserialize<T>(text, MessageJson.Options)!;
    }

    /// <param name="asker">the screen that waits for the answers</param>
    private void Ask(string path, RequestHeader request, string id = "", Action<IReadOnlyList<ResponseHeader>>? asker = null)
    {
        // Comes before anything is told to the client, so a Refusal thrown here leaves the client
        // as it was.
        var answer = _api.Ask(_player, path, request, id);
        // Taken before the client hears the answer: true when the server has no run any more but
        // the client still holds one.
        var isEnd = _player.Run == null && ClientGlobalData.Instance.InGameInfo != null;
        _world.Do(() =>
        {
            // The answer is written out as JSON and read by the client as if it had come over the
            // network, so no object passes from one side to the other.
            var answers = NetworkManager.Instance.OnSuccess(MessageJson.Write(answer));
            asker?.Invoke(answers);
            return answers;
        });

        // Gifts are looked at; what a choice brings is shown one after the other.
        static bool IsShowing() => NetworkManager.Instance is { isNext: false } or { ResultQueue.Count: > 0 };
        // && binds tighter than ||: at least 4 steps of .25, one second in all, and up to 400, or
        // 100 seconds, while results are still being shown. After that it goes on to the
        // comparison regardless.
        for (int i = 0; i < 4 || i < 400 && IsShowing(); i++)
        {
            _world.Step(.25);
            _world.Do(() =>
            {
                // Closed at each step, because an open reward popup may hold back the results
                // queued behind it.
                UIManager.Instance.FindPopup<CommonRewardPopup>()?.OnClickClose();
                return 0;
            });
        }

        // What a stage has brought reaches the run with the map, and what a run has brought the player with the lobby.
        if (path == "ingame/clear-stage-ingame") return;
        // After outgame/game-over, for example, the client may still hold its run, so nothing is
        // compared; the request for the lobby that follows is let through and checks the player.
        if (isEnd && path != "outgame/move-lobby") return;

        var data = ClientGlobalData.Instance;
        if (_player.Run != null)
        {
            // During a run only the run is compared, and only if the client has one. The player
            // and the lists wait until it is over.
            if (data.InGameInfo is { } run) Compare(path, run, _player.Run);
            return;
        }
        Compare(path, data.UserInfo!, _player.Info);

        // Lists is a record so that Compare can walk it like any other type: reflection counts its
        // init-only properties as writable, and their names appear in the messages.
        var known = new Lists(
            data.AdList,
            data.ShopBuyCountList,
            data.ShopGachaCeilingCount,
            data.GameEventInfos,
            data.Attendance,
            Tell(data.Missions.Values.SelectMany(missions => missions)),
            data.MailList);
        // The mail is compared only after a mail request. Otherwise the client's own list stands
        // on both sides and is equal to itself.
        var stored = new Lists(
            _player.Ads,
            _player.Shop,
            _player.GachaCeilings,
            _player.Events,
            _player.Attendance,
            Tell(_player.Missions),
            path.StartsWith("mail/") ? _player.Mail : data.MailList);
        Compare(path, known, stored);
    }

    /// <summary>
    /// Looks at the public properties of T that can be written; computed ones are left out.
    /// </summary>
    private void Compare<T>(string path, T client, T server)
    {
        var members = typeof(T).GetProperties().Where(member => member.CanWrite && !IsOwnBusiness(member.Name));
        foreach (var member in members)
        {
            string Told(T side)
            {
                var value = member.GetValue(side);
                // Null and the empty text count as equal. An empty list does not equal null, since
                // it is written as "[]".
                return value is null or "" ? "" : JsonSerializer.Serialize(value, MessageJson.Options);
            }

            var (known, stored) = (Told(client), Told(server));
            if (known == stored || MayDiffer(path, member.Name)) continue;

            // Of long lists the place where they part.
            int same = known.Zip(stored).TakeWhile(pair => pair.First == pair.Second).Count();
            // Shows 60 characters before the first difference and 60 from there on: if the texts
            // part at 200, it shows 140 to 259. If they part at 3, Skip gets -57, which skips
            // nothing, and the first 120 are shown.
            string Part(string text) => string.Concat(text.Skip(same - 60).Take(120));
            _different.Add($"{path}: {member.Name} is {Part(known)}, not {Part(stored)}");
        }
    }

    /// <summary>
    /// Asked only about members already found to differ; true lets the difference pass. The first
    /// case needs a run, and has one, since those members belong to InGameInfo, which Ask compares
    /// only during a run. While the server's index is -1, such a difference is still reported.
    /// </summary>
    private bool MayDiffer(string path, string member) => member switch
    {
        // A story keeps its place itself, and knows where it leads.
        nameof(InGameInfo.selectEventButtonIndex) or nameof(InGameInfo.finishEvent) => _player.Run!.selectEventButtonIndex != -1,
        nameof(InGameInfo.ChapterInfo) => path == "ingame/event-button-select",
        // Who pays to go on goes on at once.
        nameof(InGameInfo.PaidOffer) => path == "ad/reward/{id}",
        nameof(InGameInfo.StageClearSecs) => _player.Info.State == Define.UserState.IsBattle,
        _ => false,
    };

    /// <summary>
    /// Gives the player one new piece on both sides and returns the server's result for it, whose
    /// Seq later requests use.
    /// </summary>
    private UserEquipment Piece(string id) => Get(ITEM_TYPE_EQUIPMENT, id).EquipmentList![0];

    /// <summary>
    /// Gives things without a request: the ledger books them for the server's player, and the
    /// client applies a copy of the result. Nothing is compared here, so a difference shows only at
    /// the next Ask.
    /// </summary>
    private ItemResult Get(Define.ITEM_TYPE type, string id, int count = 1)
    {
        var got = new Ledger(_player).Give([new() { itemType = type, itemId = id, itemValue = count }]).Result;
        Copy(got).ApplyTo(ClientGlobalData.Instance.UserInfo!);
        return got;
    }

    /// <summary>
    /// Walks through what a player can do outside a run. The order matters, as many requests use
    /// what earlier ones left: materials come before the craft, the gem is set in and taken out
    /// before it is recycled, and a purchase precedes its reward.
    /// </summary>
    [Fact]
    public void The_client_keeps_up_with_the_server()
    {
        Get(ITEM_TYPE_TOKEN, "scrap", 100);
        Get(ITEM_TYPE_TOKEN, "polish", 100);
        var sword = Piece("lamp_pole");
        var gem = Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].Seq;

        Ask("shop/buy", new ShopBuy { TableId = "200", ShopId = "gold_1" });
        Ask("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_1" });
        Ask("craft/make-craft", new MakeCraft { CraftId = "craft_polish", Count = 2 });
        Ask("equipment/seton", new EquipmentSet { SlotType = EquipmentType.Weapon, Index = 0, SeqId = sword.Seq });
        Ask("equipment/reinforce", new EquipmentReinforce
        {
            EquipmentIndex = sword.Seq,
            MaterialEquipments = [Piece("whetstone").Seq],
        });
        Ask("equipment/transcendence", new EquipmentTranscendence
        {
            TargetEquipmentIndex = sword.Seq,
            MaterialEquipment = Piece("lamp_pole").Seq,
            MaterialItemCount = 1,
        });
        // No request opens the socket here, so it is set on the server's piece and on the client's
        // own, found by its Seq. Otherwise the gem would have no place, or the two would differ.
        sword.Socket = ClientGlobalData.Instance.UserInfo!.GetEquipment(sword.Seq)!.Socket = 1;
        Ask("equipment/seton-gem", new EquipmentSetOnGem { EquipmentSeqId = sword.Seq, GemSeqId = gem });
        Ask("equipment/setoff-gem", new EquipmentSetOffGem { EquipmentSeqId = sword.Seq, GemSeqId = gem });
        Ask("equipment/setoff", new EquipmentSet { SlotType = EquipmentType.Weapon, Index = 0, SeqId = sword.Seq });
        Ask("equipment/recycle", new EquipmentRecycle
        {
            MaterialEquipments = [new() { itemType = ITEM_TYPE_GEM, itemId = "amber_1", itemValue = 1, SeqId = gem }],
        });
        Ask("outgame/inventory_slot_buy", new InventorySlotBuy());
        Ask("character/change-character", new ChangeCharacter { CharacterId = 1, SkinId = "pim_dusk" });
        var skins = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(2)!;
        Ask("character/change-character", new ChangeCharacter { CharacterId = 2, SkinId = skins[0].Id });
        Ask("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo());
        // The season is read from the player when this line runs, so the season info has to be
        // asked for first.
        Ask("outgame/provide-season-equipment", new SeasonEquipmentProvide { SeasonId = _player.Season!.SeasonId });
        Ask("attendance/get-attendance", new GetAttendance());
        Ask("attendance/reward-attendance", new RewardAttendance());
        Ask("outgame/sns-share-reward", new ShareReward { RewardId = "inventory" });
        Ask("outgame/battle-pass-refresh", new BattlePassRefresh());
        Ask("outgame/battle-pass-skip", new BattlePassSkip { Level = 2 });
        Ask("outgame/battle-pass-reward", new BattlePassReward { Level = 1 });
        Ask("outgame/battle-pass-reward-all", new BattlePassRewardAll());
        Ask("outgame/tutorial-clear", new TutorialClear { TutorialId = "99" });
        Ask("ad/callback", new GetAdList());
        // Only the server is told that the ad has begun; the client learns of it with the reward.
        _api.Ask(_player, "ad/start/{id}", new StartAd(), "ad_shop_gold");
        Ask("ad/reward/{id}", new AdReward(), "ad_shop_gold");
        Ask("outgame/spotad-setting", new SpotAdSetting { SpotAdId = 1 });
        Ask("outgame/spotad-reward", new SpotAdReward { SpotAdId = 1 });
        // Both sides are emptied alike, again because no request does it, so that the stamina
        // bought next starts from 0 on each.
        foreach (var side in new[] { _player.Info, ClientGlobalData.Instance.UserInfo! })
        {
            side.Stamina = 0;
            side.StaminaLastChargeTime = Noon;
        }
        Ask("shop/stamina", new ShopBuy { ShopId = "스태미너_01" });
        Ask("shop/buy", new ShopBuy { TableId = "301", ShopId = "monthly_soup" });
        Ask("shop/monthly-daily-reward", new ShopMonthlyReward { GroupId = "monthly" });
        Ask("shop/buy", new ShopBuy { TableId = "300", ShopId = "first_lunchbox" });
        Ask("game-event/reward-purchase", new RewardPurchaseGameEvent { GameEventId = "first_lunchbox" });
        Get(ITEM_TYPE_TOKEN, "wheel_ticket");
        Ask("game-event/reward-roulette", new RewardRoulette { GameEventId = "wheel_202612" });
        Ask("mail/get", new GetMail());
        Ask("mail/reward", new MailIdList { MailIds = [1] });
        Ask("outgame/check-daily", new CheckDaily());
        Ask("mission/complete", new MissionComplete { MissionId = "daily_login" });
        Ask("outgame/nickname-update", new NicknameUpdate { Nickname = "Mirror" });
        Assert.True(_different.Count == 0, string.Join('\n', _different));
    }

    /// <summary>
    /// Follows one run from its start through a battle and its spoils back to the lobby. The run is
    /// compared along the way, but the player and the lists only once the server holds no run and
    /// the lobby has been asked for, so the last request checks what the run has brought.
    /// </summary>
    [Fact]
    public void So_it_does_in_a_run_and_after_it()
    {
        Ask("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 });
        Ask("outgame/request-ingameinfo", new BattleStart());
        Ask("ingame/start-point-buff", new StartPointBuff());
        Ask("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
        Ask("battle/give-turn", new GiveTurn());
        Ask("cheat/clear-stage", new CheatClearStage());
        Ask("ingame/reward-badge", new RewardBadge());
        Ask("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = 0 });
        Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        Ask("outgame/move-chapter", new MoveChapter());
        Ask("outgame/game-over", new GameOver());
        Ask("outgame/move-lobby", new MoveLobby());
        Assert.True(_different.Count == 0, string.Join('\n', _different));
    }
}
