/*
 * Ties each path of the game server to the request class sent there and to the answer class
 * awaited, if there is one. Endpoint is one row of that table, and Endpoints holds the rows in
 * static arrays by topic, filled once when the class is first initialised and then joined into
 * All. Rows with a known answer go through Endpoint.Of, which lets the compiler check both types;
 * rows without one call the constructor with null. To add an address, write its message classes
 * and put a row into a group, and All picks it up. A new group has to be declared above All and
 * spread into it by hand.
 */
namespace Vantor.Model;

/// <summary>
/// One address of the game server. {id} stands for a part of the path that the sender fills in. The answer is the class that
/// the sender waits for; without one, whatever arrives is taken by its own class.
/// </summary>
public sealed record Endpoint(string Path, Type Request, Type? Answer)
{
    /// <summary>
    /// Builds a row whose answer is known, so Answer is never null here. The constraints keep
    /// RequestHeader types in the first place and ResponseHeader types in the second, which matters
    /// because a request and its answer often share a name and differ only by the LocalResponse
    /// prefix. Of&lt;GetMail, LocalResponse.UserMailList&gt;("mail/get") gives the path "mail/get"
    /// with those two types. The constructor takes bare Type values and checks neither, so rows
    /// written with new need more care.
    /// </summary>
    public static Endpoint Of<TRequest, TAnswer>(string path)
        where TRequest : RequestHeader
        where TAnswer : ResponseHeader
    {
        // The path is stored as written: no slash is put in front, {id} stays in place and the
        // letter case is kept. Whatever joins it to a base address has to supply the separator and
        // fill in the id first.
        return new(path, typeof(TRequest), typeof(TAnswer));
    }
}

/// <summary>All that a client may ask the game server.</summary>
public static class Endpoints
{
    /// <summary>
    /// Simple names here resolve to the request classes in Vantor, because this namespace lies
    /// inside it; LocalResponse.X reaches the answers the same way. The two withdrawal rows hold
    /// {id} in the middle of the path, so an id of 7 turns the first into
    /// auth/account/7/withdrawal. Comparing a finished address with Path for equality would
    /// therefore miss these rows.
    /// </summary>
    public static readonly Endpoint[] Account =
    [
        Endpoint.Of<Authenticate, LocalResponse.Authenticate>("auth/authenticate"),
        Endpoint.Of<LinkProvider, LocalResponse.LinkProvider>("auth/link-provider"),
        Endpoint.Of<Withdrawal, LocalResponse.Withdrawal>("auth/account/{id}/withdrawal"),
        Endpoint.Of<CancelWithdrawal, LocalResponse.CancelWithdrawal>("auth/account/{id}/cancel-withdrawal"),
        Endpoint.Of<GameStart, LocalResponse.GameStart>("outgame/start"),
        Endpoint.Of<HeartBeat, LocalResponse.HeartBeat>("outgame/heart-beat"),
        Endpoint.Of<LoginStatus, LocalResponse.LoginStatus>("outgame/login-status"),
        Endpoint.Of<CheckDaily, LocalResponse.CheckDaily>("outgame/check-daily"),
        Endpoint.Of<MoveLobby, LocalResponse.MoveLobby>("outgame/move-lobby"),
        Endpoint.Of<NicknameValidation, LocalResponse.NicknameValidation>("outgame/nickname-validation"),
        Endpoint.Of<NicknameUpdate, LocalResponse.NicknameUpdate>("outgame/nickname-update"),
        Endpoint.Of<TutorialClear, LocalResponse.TutorialClear>("outgame/tutorial-clear"),
    ];

    /// <summary>
    /// EquipmentSet stands here twice, for seton and for setoff, with the same answer class. The
    /// request type alone therefore does not give the address: the sender has to choose the path,
    /// and a dictionary keyed by Request would throw on the second row. The group follows the topic
    /// and not the first part of the path, so items, crafting, characters and character missions
    /// are here too.
    /// </summary>
    public static readonly Endpoint[] Equipment =
    [
        Endpoint.Of<EquipmentSet, LocalResponse.EquipmentSet>("equipment/seton"),
        Endpoint.Of<EquipmentSet, LocalResponse.EquipmentSet>("equipment/setoff"),
        Endpoint.Of<EquipmentSetOnGem, LocalResponse.EquipmentSetOnGem>("equipment/seton-gem"),
        Endpoint.Of<EquipmentSetOffGem, LocalResponse.EquipmentSetOffGem>("equipment/setoff-gem"),
        Endpoint.Of<EquipmentReinforce, LocalResponse.EquipmentReinforce>("equipment/reinforce"),
        Endpoint.Of<EquipmentTranscendence, LocalResponse.EquipmentTranscendence>("equipment/transcendence"),
        Endpoint.Of<EquipmentSocketIncrease, LocalResponse.EquipmentSocketIncrease>("equipment/socket-increase"),
        Endpoint.Of<EquipmentRecycle, LocalResponse.EquipmentRecycle>("equipment/recycle"),
        Endpoint.Of<EquipmentCheckIsNew, LocalResponse.EquipmentCheckIsNew>("equipment/new-check"),
        Endpoint.Of<UseItem, LocalResponse.UseItem>("outgame/use-item"),
        Endpoint.Of<InventorySlotBuy, LocalResponse.InventorySlotBuy>("outgame/inventory_slot_buy"),
        Endpoint.Of<GetCraftList, LocalResponse.GetCraftList>("craft/get-craft-list"),
        Endpoint.Of<MakeCraft, LocalResponse.MakeCraft>("craft/make-craft"),
        Endpoint.Of<ChangeCharacter, LocalResponse.ChangeCharacter>("character/change-character"),
        Endpoint.Of<CharacterLevelUp, LocalResponse.CharacterLevelUp>("character/character-levelup"),
        Endpoint.Of<CharacterMissionComplete, LocalResponse.CharacterMissionComplete>("mission/character/complete"),
    ];

    /// <summary>
    /// Two rows name no answer: mission/process and mail/read, so whatever arrives for them is
    /// taken by its own class. MailIdList serves both mail/read and mail/reward, and only the
    /// second waits for a MailReward; choosing the wrong path changes both what is asked and
    /// whether a fixed answer is expected. Names do not always pair up either: GetMission is
    /// answered by Missions and GetMail by UserMailList, so look the answer up here and do not
    /// derive it from the request's name.
    /// </summary>
    public static readonly Endpoint[] Live =
    [
        Endpoint.Of<GetMission, LocalResponse.Missions>("mission/get"),
        Endpoint.Of<MissionComplete, LocalResponse.MissionComplete>("mission/complete"),
        new("mission/process", typeof(MissionProcess), null),
        Endpoint.Of<GetMail, LocalResponse.UserMailList>("mail/get"),
        new("mail/read", typeof(MailIdList), null),
        Endpoint.Of<MailIdList, LocalResponse.MailReward>("mail/reward"),
        Endpoint.Of<GetAttendance, LocalResponse.GetAttendance>("attendance/get-attendance"),
        Endpoint.Of<RewardAttendance, LocalResponse.RewardAttendance>("attendance/reward-attendance"),
        Endpoint.Of<BattlePassRefresh, LocalResponse.BattlePassRefresh>("outgame/battle-pass-refresh"),
        Endpoint.Of<BattlePassReward, LocalResponse.BattlePassReward>("outgame/battle-pass-reward"),
        Endpoint.Of<BattlePassRewardAll, LocalResponse.BattlePassRewardAll>("outgame/battle-pass-reward-all"),
        Endpoint.Of<BattlePassSkip, LocalResponse.BattlePassSkip>("outgame/battle-pass-skip"),
        Endpoint.Of<GetGameEvent, LocalResponse.GetGameEvent>("game-event/get-game-event"),
        Endpoint.Of<RewardPurchaseGameEvent, LocalResponse.RewardPurchaseGameEvent>("game-event/reward-purchase"),
        Endpoint.Of<RewardRoulette, LocalResponse.RewardRoulette>("game-event/reward-roulette"),
        Endpoint.Of<EmailSubscribe, LocalResponse.EmailSubscribe>("game-event/email-subscribe"),
        Endpoint.Of<GetGameHistory, LocalResponse.GetGameHistory>("outgame/get-game-history"),
        Endpoint.Of<ShareReward, LocalResponse.ShareReward>("outgame/sns-share-reward"),
    ];

    /// <summary>
    /// ShopBuy goes to shop/buy and to shop/stamina with one answer class. In the other direction,
    /// AdReward and UseCurrencyAdReward are different requests that both end in
    /// LocalResponse.AdReward, so an answer's type does not tell which request caused it. Only
    /// ad/start and ad/reward carry {id}; the currency variant has a fixed path.
    /// </summary>
    public static readonly Endpoint[] Shop =
    [
        Endpoint.Of<ShopInfoList, LocalResponse.ShopInfoList>("shop/shopinfo"),
        Endpoint.Of<ShopMonthlyInfo, LocalResponse.ShopMonthlyInfo>("shop/shopmonthly"),
        Endpoint.Of<ShopBuy, LocalResponse.ShopBuy>("shop/buy"),
        Endpoint.Of<ShopBuy, LocalResponse.ShopBuy>("shop/stamina"),
        Endpoint.Of<ShopGacha, LocalResponse.ShopGacha>("shop/gacha"),
        Endpoint.Of<ShopMonthlyReward, LocalResponse.ShopMonthlyReward>("shop/monthly-daily-reward"),
        Endpoint.Of<GetAdList, LocalResponse.GetAdList>("ad/callback"),
        Endpoint.Of<StartAd, LocalResponse.StartAd>("ad/start/{id}"),
        Endpoint.Of<AdReward, LocalResponse.AdReward>("ad/reward/{id}"),
        Endpoint.Of<UseCurrencyAdReward, LocalResponse.AdReward>("ad/use-currency-adreward"),
        Endpoint.Of<SpotAdSetting, LocalResponse.SpotAdSetting>("outgame/spotad-setting"),
        Endpoint.Of<SpotAdReward, LocalResponse.SpotAdReward>("outgame/spotad-reward"),
    ];

    /// <summary>
    /// BattleStart is sent to two addresses with different answers: outgame/request-ingameinfo
    /// gives RequestIngameInfo and ingame/battle-start gives BattleStart. Here even the pair of
    /// request and wanted answer matters, so a caller that knows only the request type cannot pick
    /// the row. Clearing a stage also has two rows, one under ingame/ and one under outgame/, each
    /// with its own request and answer classes.
    /// </summary>
    public static readonly Endpoint[] Run =
    [
        Endpoint.Of<SingleplayStart, LocalResponse.SingleplayStart>("outgame/singleplay-start"),
        Endpoint.Of<EventModeStart, LocalResponse.EventModeStart>("outgame/eventmode-start"),
        Endpoint.Of<MoveChapter, LocalResponse.MoveChapter>("outgame/move-chapter"),
        Endpoint.Of<BattleStart, LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo"),
        Endpoint.Of<BattleStart, LocalResponse.BattleStart>("ingame/battle-start"),
        Endpoint.Of<StageReroll, LocalResponse.StageReroll>("ingame/stage-reroll"),
        Endpoint.Of<StartPointBuff, LocalResponse.StartPointBuff>("ingame/start-point-buff"),
        Endpoint.Of<ClearStageIngame, LocalResponse.ClearStageIngame>("ingame/clear-stage-ingame"),
        Endpoint.Of<ClearStageOutgame, LocalResponse.ClearStageOutgame>("outgame/clear-stage-out-game"),
        Endpoint.Of<GameOver, LocalResponse.GameOver>("outgame/game-over"),
        Endpoint.Of<RetryBattle, LocalResponse.RetryBattle>("ingame/retry-battle"),
        Endpoint.Of<RewardSkillCard, LocalResponse.RewardSkillCard>("ingame/reward-skill-card"),
        Endpoint.Of<RewardBadge, LocalResponse.RewardBadge>("ingame/reward-badge"),
        Endpoint.Of<RewardEquipmentCard, LocalResponse.RewardEquipmentCard>("ingame/reward-equipment-card"),
        Endpoint.Of<RewardInstanceBuff, LocalResponse.RewardInstanceBuff>("ingame/reward-instance-buff"),
        Endpoint.Of<RewardMedicalKit, LocalResponse.RewardMedicalKit>("ingame/reward-medical-kit"),
    ];

    /// <summary>
    /// Similar names hide different contracts. event-change-card has no answer class, while
    /// event-change-cook waits for EventChangeCook. Removing a card has separate classes for an
    /// event, a reward and a shop, and RemoveCook is a different request from EventRemoveCook. Copy
    /// a row only after checking which of these classes it should carry.
    /// </summary>
    public static readonly Endpoint[] Stages =
    [
        Endpoint.Of<EventButtonSelect, LocalResponse.EventButtonSelect>("ingame/event-button-select"),
        Endpoint.Of<EventGainCard, LocalResponse.EventGainCard>("ingame/event-gain-card"),
        new("ingame/event-change-card", typeof(EventChangeCard), null),
        Endpoint.Of<EventReinforceCard, LocalResponse.EventReinforceCard>("ingame/event-reinforce-card"),
        Endpoint.Of<EventRemoveCard, LocalResponse.EventRemoveCard>("ingame/event-remove-card"),
        Endpoint.Of<RewardRemoveCard, LocalResponse.RewardRemoveCard>("ingame/reward-remove-card"),
        Endpoint.Of<ShopRemoveCard, LocalResponse.ShopRemoveCard>("ingame/shop-remove-card"),
        Endpoint.Of<ShopEnchantCard, LocalResponse.ShopEnchantCard>("ingame/shop-enchant-card"),
        Endpoint.Of<EventGainCook, LocalResponse.EventGainCook>("ingame/event-gain-cook"),
        Endpoint.Of<EventChangeCook, LocalResponse.EventChangeCook>("ingame/event-change-cook"),
        Endpoint.Of<EventUpgradeCook, LocalResponse.EventUpgradeCook>("ingame/event-upgrade-cook"),
        Endpoint.Of<EventRemoveCook, LocalResponse.EventRemoveCook>("ingame/event-remove-cook"),
        Endpoint.Of<RemoveCook, LocalResponse.RemoveCook>("ingame/remove-cook"),
        Endpoint.Of<GachaCook, LocalResponse.GachaCook>("ingame/gacha-cook"),
        Endpoint.Of<GachaGetCook, LocalResponse.GachaGetCook>("ingame/gacha-get-cook"),
        Endpoint.Of<ShopRecovery, LocalResponse.ShopRecovery>("ingame/shop-recovery"),
    ];

    /// <summary>
    /// Each row here waits for an answer of the request's own name. GetBattleData is the one under
    /// ingame/; the rest are under battle/, so filtering by that prefix would lose it.
    /// </summary>
    public static readonly Endpoint[] Battle =
    [
        Endpoint.Of<GetBattleData, LocalResponse.GetBattleData>("ingame/get-battle-data"),
        Endpoint.Of<ReconnectBattle, LocalResponse.ReconnectBattle>("battle/reconnect-battle"),
        Endpoint.Of<GiveTurn, LocalResponse.GiveTurn>("battle/give-turn"),
        Endpoint.Of<UseSkillCard, LocalResponse.UseSkillCard>("battle/use-skillcard"),
        Endpoint.Of<TurnEnd, LocalResponse.TurnEnd>("battle/turn-end"),
        Endpoint.Of<DiscardSelectCard, LocalResponse.DiscardSelectCard>("battle/discard-select-card"),
        Endpoint.Of<EnchantSelectCard, LocalResponse.EnchantSelectCard>("battle/enchant-select-card"),
    ];

    /// <summary>
    /// Start, cancel and ranking are written with a capital M, the other multi rows with a small
    /// one. An ordinal comparison treats Multi/ and multi/ as different, so keep the case when
    /// copying a path or searching for one. GetMultiplaySeasonInfo is answered by
    /// MultiplaySeasonInfo, without the Get.
    /// </summary>
    public static readonly Endpoint[] Race =
    [
        Endpoint.Of<GetMultiplaySeasonInfo, LocalResponse.MultiplaySeasonInfo>("multi/get-multiplay-season-info"),
        Endpoint.Of<MultiplayStart, LocalResponse.MultiplayStart>("Multi/multiplay-start"),
        Endpoint.Of<MultiplayCancel, LocalResponse.MultiplayCancel>("Multi/multiplay-cancel"),
        Endpoint.Of<MultiplayRanking, LocalResponse.MultiplayRanking>("Multi/multiplay-ranking"),
        Endpoint.Of<GetRankMission, LocalResponse.GetRankMission>("multi/get-rank-mission"),
        Endpoint.Of<MultiplayMoveNextTier, LocalResponse.MultiplayMoveNextTier>("multi/multiplay-move-next-tier"),
        Endpoint.Of<MultiplayResetRankMission, LocalResponse.MultiplayResetRankMission>("multi/multiplay-reset-rank-mission"),
        Endpoint.Of<MultiplaySeasonResult, LocalResponse.MultiplaySeasonResult>("multi/multiplay-season-result"),
        Endpoint.Of<SeasonEquipmentProvide, LocalResponse.SeasonEquipmentProvide>("outgame/provide-season-equipment"),
        Endpoint.Of<FriendlyGamePlay, LocalResponse.FriendlyGamePlay>("friendly/play"),
        Endpoint.Of<FriendlyGameCancel, LocalResponse.FriendlyGameCancel>("friendly/cancel"),
    ];

    /// <summary>
    /// Three rows have no answer class: add-card-deck, add-card-draw and clear-stage. Paths and
    /// class names part ways in places: CheatSetHp goes to cheat/add-hp, CheatSetMana to
    /// cheat/add-mana, and ChangetStage is answered by ChangeStage. Start from the row, not from a
    /// guessed name, when tracing a command.
    /// </summary>
    public static readonly Endpoint[] Console =
    [
        Endpoint.Of<CheatAddItem, LocalResponse.CheatAddItem>("cheat/add-item"),
        Endpoint.Of<CheatAddAllGem, LocalResponse.CheatAddAllGem>("cheat/add-all-gem"),
        Endpoint.Of<CheatAddAllScroll, LocalResponse.CheatAddAllScroll>("cheat/add-all-scroll"),
        Endpoint.Of<CheatAddBadge, LocalResponse.CheatAddBadge>("cheat/add-badge"),
        new("cheat/add-card-deck", typeof(CheatAddCardDeck), null),
        new("cheat/add-card-draw", typeof(CheatAddCardDraw), null),
        Endpoint.Of<CheatAddCharacter, LocalResponse.CheatAddCharacter>("cheat/add-character"),
        Endpoint.Of<AddCook, LocalResponse.AddCook>("cheat/add-cook"),
        Endpoint.Of<RemoveCheatCook, LocalResponse.RemoveCheatCook>("cheat/remove-cheat-cook"),
        Endpoint.Of<CheatSetHp, LocalResponse.CheatSetHp>("cheat/add-hp"),
        Endpoint.Of<CheatSetMana, LocalResponse.CheatSetMana>("cheat/add-mana"),
        Endpoint.Of<CheatSetStamina, LocalResponse.CheatSetStamina>("cheat/set-stamina"),
        Endpoint.Of<CheatBuff, LocalResponse.CheatBuff>("cheat/cheat-buff"),
        Endpoint.Of<ChangetStage, LocalResponse.ChangeStage>("cheat/change-stage"),
        new("cheat/clear-stage", typeof(CheatClearStage), null),
        Endpoint.Of<CheatDirectBoss, LocalResponse.CheatDirectBoss>("cheat/direct-boss"),
        Endpoint.Of<CheatAddCardOutGame, LocalResponse.CheatAddCardOutGame>("cheat/cheat-addcard-outgame"),
        Endpoint.Of<CheatBattlePassLevelSet, LocalResponse.CheatBattlePassLevelSet>("cheat/cheat-battlepass-levelset"),
        Endpoint.Of<CheatCharacterLevelSet, LocalResponse.CheatCharacterLevelSet>("cheat/cheat-character-levelset"),
        Endpoint.Of<CheatClearTutorial, LocalResponse.CheatClearTutorial>("cheat/cheat-clear-tutorial"),
        Endpoint.Of<CheatAllTutoReset, LocalResponse.CheatAllTutoReset>("cheat/cheat-tuto-reset"),
        Endpoint.Of<CheatMultiClear, LocalResponse.CheatMultiClear>("cheat/cheat-multi-clear"),
        Endpoint.Of<CheatMultiGrade, LocalResponse.CheatMultiGrade>("cheat/cheat-multi-grade"),
        Endpoint.Of<CheatResetSingleChapter, LocalResponse.CheatResetSingleChapter>("cheat/cheat-reset-singlechapter"),
        Endpoint.Of<CheatRankingAddLP, LocalResponse.CheatRankingAddLP>("cheat/ranking-add-lp"),
        Endpoint.Of<CheatRankingMissionClear, LocalResponse.CheatRankingMissionClear>("cheat/ranking-mission-clear"),
        Endpoint.Of<CheatMissionClear, LocalResponse.CheatMissionClear>("cheat/mission/clear/{id}"),
        Endpoint.Of<TestA, LocalResponse.TestA>("test/promise"),
    ];

    /// <summary>
    /// Must stay below the groups. Static field initialisers run in the order they are written, so
    /// from higher up the spreads would meet arrays that are still null and the class would fail to
    /// initialise. The result is a new array that holds the same Endpoint objects: replacing an
    /// element of a group later would not show up here. Since request types repeat across the rows,
    /// a search by type can match more than one.
    /// </summary>
    public static readonly Endpoint[] All =
    [
        .. Account, .. Equipment, .. Live, .. Shop, .. Run, .. Stages, .. Battle, .. Race, .. Console,
    ];
}
