/*
 * Carries the developer console's cheat and test commands to the game server and the results back,
 * as plain settable properties without logic. Requests sit in Vantor and derive from
 * RequestHeader; answers sit in Vantor.LocalResponse and derive from ResponseHeader. A pair
 * usually shares one class name, so code that handles both has to qualify the answer.
 * Endpoints.Console ties a request to its path and to the answer that the sender waits for.
 * Strings, lists and nested objects start out non-null, so an unset value looks like a blank one
 * rather than like null.
 */
using Vantor.Model;

// What the developer console asks for.

namespace Vantor
{
    /// <summary>
    /// Differs from CheatAddCardDeck by the grade, which is 0 unless set. The card field is spelled
    /// skillcardID here but skillCardId in CheatAddCardOutGame, so rename neither without changing
    /// whatever reads it.
    /// </summary>
    public sealed class CheatAddCardDraw : RequestHeader
    {
        public string skillcardID { get; set; } = "";
        public int grade { get; set; }
    }

    public sealed class CheatAddCardDeck : RequestHeader
    {
        public string skillcardID { get; set; } = "";
    }

    public sealed class CheatSetMana : RequestHeader
    {
        public int Mana { get; set; }
    }

    /// <summary>
    /// The answer repeats Index beside Hp, so a result can be matched to its target without keeping
    /// the request. An unset Index is 0 and looks the same as a chosen 0.
    /// </summary>
    public sealed class CheatSetHp : RequestHeader
    {
        public int Index { get; set; }
        public int Hp { get; set; }
    }

    public sealed class CheatBuff : RequestHeader
    {
        public int Index { get; set; }
        public BuffId buffId { get; set; }
        public int turnCount { get; set; }
        /// <summary>
        /// Both extra values travel as text: a number has to be formatted by the sender and parsed
        /// by the receiver.
        /// </summary>
        public string additionalValue { get; set; } = "";
        public string additionalValue2 { get; set; } = "";
    }

    /// <summary>
    /// Not to be confused with ClearStageCheat, which carries a stage index and has an answer
    /// class. This one has no fields, and its row in Endpoints.Console names no answer.
    /// </summary>
    public sealed class CheatClearStage : RequestHeader;

    public sealed class CheatSetStamina : RequestHeader
    {
        public int StaminaValue { get; set; }
        public int Sec { get; set; }
    }

    public sealed class CheatAddItem : RequestHeader
    {
        public ItemForm ItemForm { get; set; } = new();
    }

    public sealed class CheatAddBadge : RequestHeader
    {
        public int AddValue { get; set; }
    }

    public sealed class RemoveCheatCook : RequestHeader
    {
        public string instnaceBuffID { get; set; } = "";
    }

    public sealed class CheatAddAllGem : RequestHeader
    {
        /// <summary>
        /// Starts at 1, so a request sent without touching it asks for one and not for zero.
        /// </summary>
        public int Count { get; set; } = 1;
    }

    public sealed class CheatAddAllScroll : RequestHeader
    {
        public int Count { get; set; } = 1;
    }

    public sealed class CheatAddCharacter : RequestHeader
    {
        public int CharacterId { get; set; }
    }

    /// <summary>
    /// Has no field for the mission: its path, cheat/mission/clear/{id}, holds the id instead.
    /// </summary>
    public sealed class CheatMissionClear : RequestHeader;
    public sealed class CheatAdReward : RequestHeader;

    /// <summary>
    /// One string carries the whole batch: "1,2,5" is three numbers that the receiver has to split
    /// and parse.
    /// </summary>
    public sealed class CheatClearTutorial : RequestHeader
    {
        /// <summary>Numbers, separated by commas.</summary>
        public string clearTutorial { get; set; } = "";
    }

    public sealed class CheatAllTutoReset : RequestHeader;
    public sealed class CheatMultiClear : RequestHeader;

    public sealed class CheatMultiGrade : RequestHeader
    {
        public int gradeValue { get; set; }
        public int pointValue { get; set; }
    }

    public sealed class CheatCharacterLevelSet : RequestHeader
    {
        public int characterId { get; set; }
        public int levelValue { get; set; }
    }

    public sealed class CheatBattlePassLevelSet : RequestHeader
    {
        public int levelValue { get; set; }
        public int expValue { get; set; }
    }

    public sealed class CheatAddCardOutGame : RequestHeader
    {
        public string skillCardId { get; set; } = "";
    }

    public sealed class CheatResetSingleChapter : RequestHeader
    {
        public int chapterID { get; set; }
    }

    public sealed class CheatDirectBoss : RequestHeader;
    public sealed class CheatRankingMissionClear : RequestHeader;

    public sealed class CheatRankingAddLP : RequestHeader
    {
        public int AddValue { get; set; }
    }

    /// <summary>
    /// LockPacket marks the request alone; the answer class of the same name does not carry it.
    /// </summary>
    [LockPacket] public sealed class TestA : RequestHeader;

    public sealed class CheatAddItemList : RequestHeader
    {
        public List<ItemForm> ItemFormList { get; set; } = [];
    }

    public sealed class CheatRankingMoveTier : RequestHeader
    {
        public int DestTier { get; set; }
    }

    public sealed class ClearStageCheat : RequestHeader
    {
        public int stageClearIndex { get; set; }
    }

    public sealed class BattleStart_Test : RequestHeader
    {
        public UserStage Stage { get; set; } = new();
    }
}

namespace Vantor.LocalResponse
{
    public sealed class CheatAddItem : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
    }

    public sealed class CheatSetStamina : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
    }

    public sealed class CheatAddAllGem : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
    }

    public sealed class CheatAddAllScroll : ResponseHeader
    {
        public ItemResult Reward { get; set; } = new();
    }

    public sealed class CheatAddBadge : ResponseHeader
    {
        /// <summary>
        /// Wider than the int AddValue of the request: a total of 2,147,483,647 plus 1 is
        /// 2,147,483,648, which an int can no longer hold.
        /// </summary>
        public long totalValue { get; set; }
    }

    public sealed class RemoveCheatCook : ResponseHeader
    {
        public UserInstanceBuffInfo userInstanceBuff { get; set; } = new();
    }

    public sealed class ClearStageCheat : ResponseHeader
    {
        public List<int> clearList { get; set; } = [];
        public int currentStageID { get; set; }
    }

    public sealed class CheatClearTutorial : ResponseHeader
    {
        public List<UserTutorial> TutorialList { get; set; } = [];
    }

    public sealed class CheatAllTutoReset : ResponseHeader
    {
        public List<UserTutorial> TutorialList { get; set; } = [];
    }

    public sealed class CheatMultiClear : ResponseHeader;
    public sealed class CheatBuff : ResponseHeader;
    public sealed class CheatMissionClear : ResponseHeader;
    public sealed class CheatAdReward : ResponseHeader;

    /// <summary>
    /// Returns both values again, so the client can take them from the answer instead of trusting
    /// what it asked for.
    /// </summary>
    public sealed class CheatMultiGrade : ResponseHeader
    {
        public int gradeValue { get; set; }
        public int pointValue { get; set; }
    }

    public sealed class CheatCharacterLevelSet : ResponseHeader
    {
        public UserCharacter character { get; set; } = new();
    }

    public sealed class CheatBattlePassLevelSet : ResponseHeader
    {
        public int levelValue { get; set; }
        public int expValue { get; set; }
    }

    public sealed class CheatAddCardOutGame : ResponseHeader
    {
        public Skill_UserInfo AddCard { get; set; } = new();
    }

    public sealed class CheatResetSingleChapter : ResponseHeader
    {
        public ChapterClearInfo chapterClearInfo { get; set; } = new();
    }

    public sealed class CheatDirectBoss : ResponseHeader
    {
        /// <summary>The run, moved on to its boss.</summary>
        public InGameInfo InGameInfo { get; set; } = new();
    }

    /// <summary>
    /// The request names one CharacterId, but the answer is a list, so read it as a collection even
    /// after adding one character.
    /// </summary>
    public sealed class CheatAddCharacter : ResponseHeader
    {
        public List<UserCharacter> Characters { get; set; } = [];
    }

    /// <summary>
    /// The request sends an amount to add, while the answer brings a whole UserSeasonInfo. Adding
    /// AddValue on top of it would count the amount twice.
    /// </summary>
    public sealed class CheatRankingAddLP : ResponseHeader
    {
        public UserSeasonInfo UserSeasonInfo { get; set; } = new();
    }

    public sealed class CheatRankingMoveTier : ResponseHeader
    {
        public UserSeasonInfo UserSeasonInfo { get; set; } = new();
    }

    public sealed class CheatRankingMissionClear : ResponseHeader
    {
        public List<UserMission> Missions { get; set; } = [];
    }

    public sealed class CheatSetHp : ResponseHeader
    {
        public int Index { get; set; }
        public int Hp { get; set; }
    }

    public sealed class CheatSetMana : ResponseHeader
    {
        public int Mana { get; set; }
    }

    /// <summary>
    /// Both parts are non-null from the start, so a null check cannot show whether a run was
    /// included.
    /// </summary>
    public sealed class SetUserInfoForTest : ResponseHeader
    {
        public UserInfo UserInfo { get; set; } = new();
        public InGameInfo inGameInfo { get; set; } = new();
    }

    public sealed class BattleStart_Test : ResponseHeader
    {
        public Define.UserState State { get; set; }
    }

    public sealed class TestA : ResponseHeader
    {
        public int Value { get; set; }
    }

    public sealed class TestB : ResponseHeader
    {
        public int Value { get; set; }
    }
}
