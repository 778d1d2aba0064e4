/*
 * Lists the codes that an answer can carry in ResponseHeader.ResultCode, numbered from 0 to 197
 * with a few gaps. ResponseHeader starts with Success, so an answer that sends no code counts as
 * successful, although the enumeration's own default is Fail. That property names its own
 * converter, which goes before the number converter in MessageJson.Options.
 */
namespace Vantor;

public static class ProtocolEnum
{
    /// <summary>How the server judged a request. Most names are also the key of the text that the player reads.</summary>
    public enum ResultCode
    {
        /// <summary>
        /// Each row fixes the number of its first name and the others count up from there: Success
        /// is 1, NotFoundTableData is 7, and the next row begins at 8. A name added at the end of
        /// this row would also become 8, and the language allows two names for one number, so
        /// nothing would warn of it.
        /// </summary>
        Fail = 0, Success, HttpError, BadRequest, ProtocolNotMatched, ValidationFailed, TableDataUpdating, NotFoundTableData,
        VersionDataUpdating = 8, NullVersionInfo, VersionDataError, DataVersionNotMatched, InvalidFirebaseToken, InvalidFirebaseUser,
        InvalidFCMToken = 14, InvalidAccessToken, ExpiredToken, RevokedToken, InvalidRefreshToken, NotPrivodedToken, InvalidProvider,
        InvalidProviderUid = 21, CannotProviderLink, AlreadyProviderLinked, BlockedAccount, WithdrawalAccount, DslException, NotFoundAccount,
        AlreadyWithdrawal = 28, NotWithdrawal, CannotCancelWithdrawal, InvalidUserId, UnknownException, NotUsableAccount, DisconnectByServer,
        AlreadyAuth = 35, NotFoundUser, InvalidUserState, NotEnoughStamina, NotFoundUserGameData, NotInitUserGameData, InvalidUserGameState,
        CannotUpdateNicknameCondition = 42, InvalidNickname, InvalidShareRewardId, AlreadyRewarded, InvalidBattlePassBoostData,
        NotExistUserBattlePass = 47, InvalidBattlePassLevelCondition, InvalidBattlePassExpCondition, InvalidBattlePassBuy,
        /// <summary>
        /// AlreadyReward is 54 and a code of its own beside AlreadyRewarded, which is 45. Compare
        /// with the right one.
        /// </summary>
        AlreadyBattlePassBuy = 51, AlreadyBattlePassForeverBuy, NotBattlePassScheduled, AlreadyReward, AlreadyClearTutorial,
        InvalidMultiplayCondition = 56, MultiplaySlotAlready, InvalidMultiplaySlotIndex, NotFoundMultiplayData, NotFoundMultiplaySeason,
        NotYetMultiplayRewardTime = 61, NotYetMultiplayStartTime, NotScoreMultiplayReward, NotAllowChapterId, NotFoundCommonMultiplayData,
        MultiplayMatchingFailed = 66, NotFoundMultiplayRewardData, NotMatchedMultiplaySeasonId, AleadySeasonRewarded,
        /// <summary>
        /// The spelling counts: where a name serves as the key of a text, a renamed member would no
        /// longer find it.
        /// </summary>
        AleadyProvideSeasonEquipment = 70, NotFoundUserSeasonData, NotFoundRankLeagueSettingData, NotRankPlaced, NotEnoughLP,
        NotAllCompleteRankMission = 75, CannotRankUp, CannotMoveNextTier, NotFoundRankingReward, NotFoundFriendlyGame,
        InvalidFriendlyGameState = 80, FriendlyGameUserMax, AleadyFriendlyGameMember, NotFriendlyGameOwner, NotFoundUserFriendlyGame,
        AleadyFriendlyGame = 85, NotImplementedYet, NotFoundMission, NotFoundMissionData, InvalidMissionCategory, CannotCompleteMission,
        NotScheduledTimeMission = 91, CannotCreateMission, InvalidCharacterMissionId, InvalidMissionGoal, NotFoundStatistic,
        NotScheduleAttendance = 96, NotFoundAttendance, CannotRewardAttendance, InvalidAttendanceProgress, NotFoundAdSpot, NotFoundAd,
        NotFoundAdData = 102, CannotRewardWithoutAd, NotAllowedWatchAdAnymore, NotFoundGachaAdId, NotAllowAdDelayTime,
        NotAllowedWatchIngameAdAnymore = 107, NotEnoughWatchAdTime, RewardAdTimeout, InvalidRewardData, InvalidSpotAdClearCount, ShopTimeOut,
        ShopLimitCount = 113, ShopLimitDate, NotFoundMonthlyInfo, InvalidIngameInfo, InvalidRandomBox, InvalidStageType, ExpiredMonthlyReward,
        /// <summary>
        /// Two gaps lie here: 120 and 121 after ExpiredMonthlyReward (119), and 123 to 126 after
        /// NotFoundShopProduct. Counting on from 127, DataError is 131, the code that
        /// ResponseHeader.DiskFull goes with.
        /// </summary>
        NotFoundShopProduct = 122, NoMailEventData = 127, MailAlreadyExists, CurrencyError, ItemError, DataError, InvalidItemValue,
        NotFoundItem = 133, NotEnoughStackItem, NotEnoughGold, NotEnoughCash, NotEnoughPaidCash, NotEnoughBadge, NotTimeCraft, CraftCountMax,
        InvalidCraftCount = 141, NotEnoughReinforceScroll, NotEnoughTranscendenceScroll, NotFoundGem, NotFoundGemData, NotFoundScroll,
        InvalidBoxType = 147, InvalidSelectBoxCount, NotFoundSelectBoxProb, NotMatchedEquipmentId, NotFoundEquipment, NotFoundEquipmentData,
        NotFoundMaterialEquipment = 153, NotFoundMaterial, NotFoundReinforceSettingData, ReinforceMax, TranscendenceMax,
        NotFoundTranscendenceSettingData = 158, NotFoundReinforceCountSettingData, NotFoundEquipmentSkillCard, NotEnoughTranscendenceLevel,
        NotEnoughReinforceLevel = 162, InvalidMaterialEquipment, InvalidMaterialItemCount, InvalidTranscendenceMaterialTableData,
        InvalidMaterialItem = 166, NotFoundScrollData, NotEquipableSlot, InvalidSeasonEquipment, AlreadyEquippedAnotherSlot,
        CheckEquipmentSlotUnlockLevelData = 171, LowerThanUnlockLevel, InvalidEquipmentSocketCount, NotFoundEquipmentContainGem,
        AlreadySetOnGem = 175, AlreadySetOffGem, MaxSetGem, ImpossibleSeasonEquipReinforce, ImpossibleSeasonEquipReinforceEquipment,
        NotFoundCharacter = 180, AlreadyAddCharacter, NotDefineDefaultSkin, ExpiredMail, InvalidStateMail, AlreadyUseCoupon,
        NotFoundUseSkillCard = 186, BattleRestartCountError, StageClearCountError, GiveTurnError, BuffDataError, StageError,
        /// <summary>
        /// InvalidUseSkillCard (192) and InvalidUserSkillCard (193) differ by one letter, and
        /// DSLError (197) is not DslException (26). A name added at the end becomes 198 and shifts
        /// no other number.
        /// </summary>
        InvalidUseSkillCard = 192, InvalidUserSkillCard, InvalidInstanceBuffGrade, NotFoundCoupon, AlreadySetting, DSLError,
    }
}
