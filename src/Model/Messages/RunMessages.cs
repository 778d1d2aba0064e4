/*
 * Declares the messages of a run: its start, the way through stages and battles, the rewards and
 * the end. Requests carry little, often just an id or a choice, and the state comes back in the
 * answers: MoveChapter holds the run as the map needs it, RequestIngameInfo the whole of it.
 * Members that an answer leaves out keep their initial values, which does not mean that they are
 * unchanged. JsonElement is used for the values of RewardList in ClearStageIngame, which stay
 * unparsed until the reader knows from the key whether they are amounts or ids.
 */
using System.Text.Json;
using Vantor.Model;

namespace Vantor
{
    [LockPacket]
    public sealed class SingleplayStart : RequestHeader
    {
        public int ChapterID { get; set; }
    }

    [LockPacket]
    public sealed class EventModeStart : RequestHeader
    {
        public int ChapterID { get; set; }
    }

    [LockPacket] public sealed class MoveChapter : RequestHeader;

    /// <summary>Starts the battle of a stage. Empty, it asks for the whole run.</summary>
    [LockPacket]
    public sealed class BattleStart : RequestHeader
    {
        /// <summary>
        /// An empty request still writes both ids, as "StageID":0 and "ChapterID":0, because
        /// Options does not leave out default values. The receiver therefore recognises the request
        /// for the whole run by the zeros, not by missing members.
        /// </summary>
        public int StageID { get; set; }
        public int ChapterID { get; set; }
    }

    [LockPacket]
    public sealed class StageReroll : RequestHeader
    {
        /// <summary>
        /// Goes out as "StageId", whereas BattleStart writes "StageID". Options accepts either on
        /// reading, but a receiver that minds case has to expect both.
        /// </summary>
        public int StageId { get; set; }
    }

    [LockPacket] public sealed class StartPointBuff : RequestHeader;
    [LockPacket] public sealed class ClearStageIngame : RequestHeader;
    [LockPacket] public sealed class ClearStageOutgame : RequestHeader;

    [LockPacket]
    public sealed class GameOver : RequestHeader
    {
        public bool GiveUp { get; set; }
    }

    [LockPacket]
    public sealed class RetryBattle : RequestHeader
    {
        /// <summary>2 paid for, 3 after a video.</summary>
        public int type { get; set; }
    }

    [LockPacket]
    public sealed class RewardSkillCard : RequestHeader
    {
        /// <summary>A place in the offered cards.</summary>
        public int selectSkillCardIndex { get; set; }
    }

    /// <summary>
    /// Sends no choice, unlike RewardSkillCard with its index and RewardEquipmentCard with its
    /// SeqId.
    /// </summary>
    [LockPacket] public sealed class RewardBadge : RequestHeader;

    [LockPacket]
    public sealed class RewardEquipmentCard : RequestHeader
    {
        public long SeqId { get; set; }
    }

    [LockPacket] public sealed class RewardInstanceBuff : RequestHeader;
    [LockPacket] public sealed class RewardMedicalKit : RequestHeader;

    /// <summary>The developer console makes the next stage another one.</summary>
    public sealed class ChangetStage : RequestHeader
    {
        public StageType StageType { get; set; }
        public string Value { get; set; } = "";
    }

    public sealed class ClearChapter : RequestHeader
    {
        public bool Cheat { get; set; }
    }

    public sealed class ClearChapterComplete : RequestHeader;
    /// <summary>
    /// The answer has the same simple name. Inside Vantor.LocalResponse the bare name means the
    /// answer, so this request has to be qualified there.
    /// </summary>
    public sealed class RequestIngameInfo : RequestHeader;
}

namespace Vantor.LocalResponse
{
    /// <summary>
    /// Tells only by its header whether the start succeeded. The run itself is in MoveChapter or
    /// RequestIngameInfo, and this class does not lift the lock, while MoveChapter does.
    /// </summary>
    public sealed class SingleplayStart : ResponseHeader;
    public sealed class EventModeStart : ResponseHeader;

    /// <summary>A run as its map shows it; the client sets its own run from it.</summary>
    [LockPacket]
    public sealed class MoveChapter : ResponseHeader
    {
        public Define.UserState State { get; set; }
        public int Gold { get; set; }
        /// <summary>
        /// A list of cleared stages that is one longer than the client's means that the last stage was just won.
        /// </summary>
        public ChapterInfo ChapterInfo { get; set; } = new();
        public UserCharacter Character { get; set; } = new();
        public int LastDeckIndex { get; set; }
        public List<Skill_UserInfo> UserDeckList { get; set; } = [];
        public long IngameBadge { get; set; }
        public int CurHP { get; set; }
        public int MaxHP { get; set; }
        public List<UserInstanceBuffInfo> UserInstanceBuffList { get; set; } = [];
        public bool UseRestingPlace { get; set; }
        public bool GetSPBuff { get; set; }
        public List<int> SPInfoList { get; set; } = [];
        public bool GetSPEquipmentCard { get; set; }
        public bool FinishSP { get; set; }
        /// <summary>
        /// Passes through the UtcConverter in Options, so it is a time in UTC. Left out, it is
        /// DateTime.MinValue, which would make any duration reckoned from it absurdly long.
        /// </summary>
        public DateTime ChapterStartTime { get; set; }
        /// <summary>
        /// Nullable, so a null that is sent is stored here, unlike for the lists and objects around
        /// it. Check it before use.
        /// </summary>
        public StageSettingOptionsParseData? StageSettingOptions { get; set; }
        /// <summary>Stage id to the seconds from the start of the run to its end.</summary>
        public Dictionary<int, int> StageClearSecs { get; set; } = [];
        /// <summary>
        /// The keys are written by name and the amounts as numbers. On reading, a key that is
        /// neither a known name nor a number throws a JsonException and with it the whole answer
        /// fails, so a new kind must be known to the reader before it is sent.
        /// </summary>
        public Dictionary<ChapterOptionInfoType, int> ChapterOptionInfo { get; set; } = [];
        /// <summary>
        /// Starts at -1, which is no place in a list, so an answer without this member is not taken
        /// for a choice of index 0.
        /// </summary>
        public int selectEventButtonIndex { get; set; } = -1;
        /// <summary>
        /// A list that is sent takes the place of this one as a whole; entries are not merged with
        /// those of an earlier answer.
        /// </summary>
        public List<bool> finishEvent { get; set; } = [];
        public long gameId { get; set; }
        public Define.GameType gameType { get; set; }
        public int FoodGachaCount { get; set; }
        public int FoodRetryCount { get; set; }
        public string FoodGachaId { get; set; } = "";
        public List<long> EquipmentCardGet { get; set; } = [];
        public int SeasonExp { get; set; }
        public int RestartCount { get; set; }
        public int CardRewardSkipCount { get; set; }
        public int RandomBlockChangeCount { get; set; }
        public long PlayTime { get; set; }
        /// <summary>
        /// Has no value for "no slot": 0 is both the initial value and a possible index. The slot
        /// alone therefore does not show whether the run belongs to a multiplayer game.
        /// </summary>
        public int MultiplaySlotIndex { get; set; }
        public int StartPointAdBadge { get; set; }
        public int VendingMachineFreeCookCount { get; set; }
        public int RestAreaRecoveryHpCount { get; set; }
        public int EventSkipCount { get; set; }
        public bool ShowAd { get; set; }
        /// <summary>Paid for and still to be used.</summary>
        public AdRewardType? PaidOffer { get; set; }
        public bool isGetCookTruck { get; set; }
        /// <summary>Snacks that can still be thrown away at the current rest place.</summary>
        public int RestAreaRemoveCookCount { get; set; }
    }

    public sealed class RequestIngameInfo : ResponseHeader
    {
        /// <summary>The whole run; none outside of one.</summary>
        public InGameInfo? ingameInfo { get; set; }
    }

    /// <summary>
    /// Returns the State and nothing else of the run, even though an empty request asks for the
    /// whole of it; that content is in RequestIngameInfo.
    /// </summary>
    [LockPacket]
    public sealed class BattleStart : ResponseHeader
    {
        public Define.UserState State { get; set; }
    }

    [LockPacket]
    public sealed class StageReroll : ResponseHeader
    {
        public UserStage userStage { get; set; } = new();
        public int RandomBlockChangeCount { get; set; }
        public long RemainBadge { get; set; }
    }

    [LockPacket]
    public sealed class StartPointBuff : ResponseHeader
    {
        public UserInstanceBuffInfo UserInstanceBuffInfo { get; set; } = new();
        public bool GetSPBuff { get; set; }
        public bool FinishSP { get; set; }
    }

    /// <summary>
    /// Repeats part of MoveChapter under the same names, such as StageClearSecs, finishEvent and
    /// RestartCount, so both can update the same client state. A member added to one of the two is
    /// not carried by the other unless it is declared there as well.
    /// </summary>
    [LockPacket]
    public sealed class ClearStageOutgame : ResponseHeader
    {
        public List<int> ClearStageIdList { get; set; } = [];
        public List<CardProbData> ShopList { get; set; } = [];
        /// <summary>
        /// JSON allows only text as a key, so stage 12 cleared after 95 seconds is written as
        /// {"12":95} and read back into int keys.
        /// </summary>
        public Dictionary<int, int> StageClearSecs { get; set; } = [];
        /// <summary>
        /// Differs from NextStageId in ClearStageIngame only by case. That does not matter for
        /// reading, but C# code has to use each name as declared.
        /// </summary>
        public int nextStageID { get; set; }
        public bool isChapterClear { get; set; }
        public bool isShopSelect { get; set; }
        public int selectEventButtonIndex { get; set; } = -1;
        public List<bool> finishEvent { get; set; } = [];
        public int StartPointAdBadge { get; set; }
        public int VendingMachineFreeCookCount { get; set; }
        public int RestAreaRecoveryHpCount { get; set; }
        public int EventSkipCount { get; set; }
        public bool ShowAd { get; set; }
        public int RestartCount { get; set; }
    }

    /// <summary>A battle is won; what it gives.</summary>
    [LockPacket]
    public sealed class ClearStageIngame : ResponseHeader
    {
        /// <summary>By kind, what the reward screen needs: amounts or ids.</summary>
        public Dictionary<RewardTypes, List<JsonElement>> RewardList { get; set; } = [];
        public bool isChapterClear { get; set; }
        public int NextStageId { get; set; }
        public Define.UserState State { get; set; }
        /// <summary>Won by the developer console.</summary>
        public bool isCheat { get; set; }
        /// <summary>
        /// Six separate flags, one for each kind of reward, false until the answer sets them.
        /// Several can be true at once, so each has to be checked by itself and not as a choice of
        /// one.
        /// </summary>
        public bool ReceiveRewCard { get; set; }
        public bool ReceiveRewBadge { get; set; }
        public bool ReceiveRewInstanceBuff { get; set; }
        public bool ReceiveRewEquipmentCard { get; set; }
        public bool ReceiveRewRemoveCard { get; set; }
        public bool ReceiveRewMedicalKit { get; set; }
        public List<UserInstanceBuffInfo> instanceBuffList { get; set; } = [];
        public Dictionary<int, int> StageClearSecs { get; set; } = [];
    }

    /// <summary>
    /// ScoreInfo begins with one zero for each number below END_SCORE_INFO: were that 5, the list
    /// would hold five zeros at the places 0 to 4, and indexing by the enumeration would work even
    /// if no scores were sent. A list that is sent replaces it with its own length, so a shorter
    /// one makes the higher places throw.
    /// </summary>
    [LockPacket]
    public sealed class GameOver : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
        /// <summary>By <see cref="Define.ScoreInfoEnum"/>.</summary>
        public List<int> ScoreInfo { get; set; } = [.. new int[(int)Define.ScoreInfoEnum.END_SCORE_INFO]];
        public bool isHighScore { get; set; }
        public bool GiveUp { get; set; }
        public int MultiplayGrade { get; set; }
        public int MultiplayPoint { get; set; }
        public int MultiplayEndSec { get; set; }
        /// <summary>
        /// Nullable and without an initial object, so it stays null when the answer brings no
        /// history.
        /// </summary>
        public GameHistoryInfo? GameHistory { get; set; }
    }

    /// <summary>
    /// Has the score members of GameOver, but Cheat, UserState and ItemList in place of GiveUp. As
    /// ItemList replaces the client's items, an answer that leaves it out reads as an empty list
    /// and not as "no change". Does not bear LockPacket, unlike GameOver.
    /// </summary>
    public sealed class ClearChapter : ResponseHeader
    {
        public bool Cheat { get; set; }
        public ItemResult Reward { get; set; } = new();
        /// <summary>By <see cref="Define.ScoreInfoEnum"/>.</summary>
        public List<int> ScoreInfo { get; set; } = [.. new int[(int)Define.ScoreInfoEnum.END_SCORE_INFO]];
        public bool isHighScore { get; set; }
        public int MultiplayGrade { get; set; }
        public int MultiplayPoint { get; set; }
        public int MultiplayEndSec { get; set; }
        public Define.UserState UserState { get; set; }
        /// <summary>All items of the player, which replace the client's.</summary>
        public List<UserItem> ItemList { get; set; } = [];
        public GameHistoryInfo? GameHistory { get; set; }
    }

    /// <summary>
    /// Brings UserState and ItemList again, as ClearChapter does, but neither score nor reward.
    /// </summary>
    public sealed class ClearChapterComplete : ResponseHeader
    {
        public Define.UserState UserState { get; set; }
        public List<UserItem> ItemList { get; set; } = [];
    }

    [LockPacket]
    public sealed class RetryBattle : ResponseHeader
    {
        /// <summary>
        /// Nullable, unlike the item results of the other answers here, so check it before use;
        /// RestartCount can be read either way.
        /// </summary>
        public ItemResult? ItemResult { get; set; }
        public int RestartCount { get; set; }
    }

    [LockPacket]
    public sealed class RewardSkillCard : ResponseHeader
    {
        public Skill_UserInfo SkillUserInfo { get; set; } = new();
    }

    [LockPacket]
    public sealed class RewardBadge : ResponseHeader
    {
        public long TotalIngameBadge { get; set; }
    }

    [LockPacket]
    public sealed class RewardEquipmentCard : ResponseHeader
    {
        public long EquipmentId { get; set; }
        public Skill_UserInfo equipmentCard { get; set; } = new();
        /// <summary>
        /// The same name and type as in MoveChapter. It is a full list that replaces the former
        /// one, while EquipmentId and equipmentCard describe a single card.
        /// </summary>
        public List<long> EquipmentCardGet { get; set; } = [];
    }

    [LockPacket]
    public sealed class RewardInstanceBuff : ResponseHeader
    {
        public UserInstanceBuffInfo UserInstanceBuffInfo { get; set; } = new();
    }

    [LockPacket]
    public sealed class RewardMedicalKit : ResponseHeader
    {
        public int TotalHp { get; set; }
    }

    /// <summary>
    /// The request is ChangetStage, one letter longer, so the two ids do not match by simple name.
    /// Either spelling is part of an id, and changing one breaks the lookup on the side that still
    /// uses the other.
    /// </summary>
    public sealed class ChangeStage : ResponseHeader
    {
        public ChapterInfo ChapterInfo { get; set; } = new();
    }
}
