/*
 * Runs the wheel, the daily gifts of a bought product and the letter subscription, and answers the
 * heartbeat. What a player has begun is kept in player.Events: a purchase entry counts its taken
 * gifts in Value1, a subscription keeps its address in ValueString1 and an empty ValueString2
 * until it is confirmed. No timer confirms subscriptions; that happens when the player next asks
 * for events or sends a heartbeat. Addresses are also claimed in the shared PlayerStore, so entry
 * and claim must be made and dropped together.
 */
using Vantor.Model;
using Vantor.Server.Lobby;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>The events of the lobby's event window: the wheel, the daily gifts of a product, and news by letter.</summary>
internal sealed class LiveEvents(PlayerStore players)
{
    /// <summary>
    /// Spin refuses a chance table with any other number of fields.
    /// </summary>
    private const int WheelFields = 8;

    /// <summary>No letter leaves this machine: its reader is taken to have answered after this time.</summary>
    private static readonly TimeSpan LetterTakes = TimeSpan.FromMinutes(1);

    public void Register(GameApi api)
    {
        api.On<GetGameEvent>("game-event/get-game-event", (player, _) =>
        {
            // Comes before the answer is built, so that the events in it already show a confirmed
            // or dropped subscription.
            var letters = ReadAnsweredLetters(player);
            var answer = new LocalResponse.GetGameEvent { GameEventInfos = player.Events };
            return letters.Count == 0 ? answer : new CommonResponse { responseList = [.. letters, answer] };
        });
        api.On<HeartBeat>("outgame/heart-beat", (player, _) => new CommonResponse
        {
            responseList =
            [
                new LocalResponse.HeartBeat { serverTime = player.Now },
                .. ReadAnsweredLetters(player),
                .. Ticker.News(player, players),
            ],
        });
        api.On<RewardRoulette>("game-event/reward-roulette", Spin);
        api.On<RewardPurchaseGameEvent>("game-event/reward-purchase", TakeDay);
        api.On<EmailSubscribe>("game-event/email-subscribe", Subscribe);
    }

    private static List<GameEventData> Running(Player player) =>
        Table.Get<TableGameEvent>().GetEventDatas(player.Now, player.Info.GetUserLevel());

    /// <summary>
    /// Id and kind must both match, so a wheel's id sent to the daily gifts is refused just like an
    /// event that is not running.
    /// </summary>
    private static GameEventData Find(Player player, string id, GameEventType kind) =>
        Running(player).Find(row => row.Id == id && row.Event_Type == kind) ?? throw new Refusal(ResultCode.ShopTimeOut);

    private static ResponseHeader Spin(Player player, RewardRoulette request)
    {
        var wheel = Find(player, request.GameEventId, GameEventType.Roulette);
        var chances = Table.Get<TableRouletteEvent>().GetData(wheel.Id)?.RewardProb ?? "";
        var fields = Table.Get<TableRewardProb>().GetRewardProbData(chances);
        // A missing table gives null here, which also fails the comparison. The check stands
        // before the ledger, so no cost is taken for a wheel that cannot be spun.
        Refusal.Unless(fields?.Count == WheelFields, ResultCode.InvalidRewardData);

        var won = player.Dice.PickWeighted(fields, field => field.Prob);
        var ledger = new Ledger(player).Take(wheel.Cost).Give(won.Reward);
        // The answer counts fields from 1: the first field, index 0, is sent as 1.
        return new LocalResponse.RewardRoulette { PickNum = fields.IndexOf(won) + 1, ItemResult = ledger.Result };
    }

    // ---- a gift each day for the buyers of a product ----

    /// <summary>Begins the event that has the name of a product that was bought. False when there is none, or it runs already.</summary>
    public static bool TryBegin(Player player, string product)
    {
        // Only a product with paid days is an event; for others the caller gets false and nothing
        // is added.
        bool isEvent = LiveEventRules.GetPaidDays(product) > 0;
        bool isRunning = player.Events.Exists(held => held.GameEventId == product);
        if (!isEvent || isRunning) return false;

        player.Events.Add(new()
        {
            UserId = player.Info.UserId,
            GameEventId = product,
            EventType = GameEventType.Purchase,
            CreateDate = player.Now,
        });
        return true;
    }

    private static ResponseHeader TakeDay(Player player, RewardPurchaseGameEvent request)
    {
        // Two things are needed: the event must be running now, and the player must hold the entry
        // that TryBegin added.
        var id = Find(player, request.GameEventId, GameEventType.Purchase).Id;
        var bought = player.Events.Find(held => held.GameEventId == id) ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(bought.HasDayToTake(player.Now), ResultCode.AlreadyReward);

        // Value1 counts the days that were taken.
        var gift = Table.Get<TablePurchaseEventClearReward>().GetData(id)!.Rewards[bought.Value1];
        // The count before the increase is the index of the gift, the count after it goes to the
        // client. With two days taken, Rewards[2], the third gift, is given and ClearCount is 3.
        bought.Value1++;
        return new LocalResponse.RewardPurchaseGameEvent
        {
            GameEventId = id,
            ClearCount = bought.Value1,
            ItemResult = new Ledger(player).Give(gift).Result,
        };
    }

    // ---- news by letter ----

    private ResponseHeader Subscribe(Player player, EmailSubscribe request)
    {
        var letter = Running(player).Find(row => row.Event_Type == GameEventType.Email)
            ?? throw new Refusal(ResultCode.NoMailEventData);
        Refusal.Unless(LiveEventRules.IsEmailAddress(request.email), ResultCode.ValidationFailed);

        // An answer, not a refusal: the page itself tells about an address that somebody uses.
        bool isSubscribed = player.Events.Exists(held => held.GameEventId == letter.Id);
        // TakeAddress claims the address as it checks it, so it comes last: a player who is
        // already subscribed, or sent a malformed address, claims nothing.
        if (isSubscribed || !players.TakeAddress(request.email, player.Info.UserId))
            return new LocalResponse.EmailSubscribe { ResultCode = ResultCode.MailAlreadyExists };

        // ValueString2 is not set here; ReadAnsweredLetters finds the entry by its being empty.
        var subscription = new UserGameEventInfo
        {
            UserId = player.Info.UserId,
            GameEventId = letter.Id,
            EventType = letter.Event_Type,
            ValueString1 = request.email,
            CreateDate = player.Now,
        };
        player.Events.Add(subscription);
        return new LocalResponse.EmailSubscribe { UserGameEventInfo = subscription };
    }

    /// <summary>Confirms a subscription, with its thanks in the player's box. One that waited too long is forgotten.</summary>
    private List<ResponseHeader> ReadAnsweredLetters(Player player)
    {
        var waiting = player.Events.Find(held => held is { EventType: GameEventType.Email, ValueString2: "" });
        // A subscription made at 12:00:00 is left alone until 12:01:00.
        if (waiting == null || player.Now < waiting.CreateDate + LetterTakes) return [];

        var seconds = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAIL_EXPIRE_SECONDS);
        // Lateness is checked before confirming, so a player who comes back after the limit loses
        // the subscription. The table's limit has to exceed 60 seconds, or each subscription would
        // lapse before it could be confirmed.
        if (player.Now >= waiting.CreateDate.AddSeconds(seconds))
        {
            player.Events.Remove(waiting);
            // Goes with the removal above: the entry holds the address, and without this call the
            // store would keep the claim of a subscription that is gone.
            players.LeaveAddress(waiting.ValueString1);
            return [];
        }

        // Once this is filled, the search above no longer finds the entry, so the thanks are
        // written once.
        waiting.ValueString2 = Guid.NewGuid().ToString("N");   // marks it as confirmed
        // Without a row for this event the subscription is still confirmed, only no thanks are
        // written.
        if (Table.Get<TableEventMailReward>().GetData(waiting.GameEventId) is { } thanks)
        {
            var message = new MailMessage { Lang = "STRING_KEY", Subject = thanks.Subject, Content = thanks.Content };
            Mailbox.Write(player, [message], DslUtil.ParseItemForm(thanks.Reward));
        }
        return [new LocalResponse.EmailConfirmed { UserGameEventInfo = waiting }, new LocalResponse.NoticeMail()];
    }
}
