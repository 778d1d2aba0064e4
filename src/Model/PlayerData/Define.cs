using System.ComponentModel;

namespace Vantor.Model;

/// <summary>Small enumerations that client, server and tables share.</summary>
public static partial class Define
{
    public enum LangType
    {
        [Description("kr")] KR,
        [Description("en")] EN,
        [Description("jp")] JP,
        [Description("cs")] CS,
        [Description("ct")] CT,
        [Description("de")] DE,
        [Description("fr")] FR,
    }

    /// <summary>Where the server holds the player.</summary>
    public enum UserState { None = 0, IsLobby = 10, IsChapter = 20, IsBattle = 30 }

    /// <summary>The lobby screen that the player is on.</summary>
    public enum LobbyState
    {
        Lobby, MultiModeWaitingRoom, MultiModeMain, MultiModeChapter, Inventory, WorkShop, BlackSmithResult, Shop,
        BattlePass, Dictionary, Character, SinglePlay, Ranking, Craft, DailyAd, EventMode,
    }

    public enum GameType { None, Single, Multi, Friendly }
    public enum GameStateType { None, Ready, Playing, Completed }
    public enum ChapterClearType { NONE, CHAPTER_CLEAR, GAME_OVER }
    public enum HistoryStateType { None, StageClear, ChapterClear, GameOver }
    /// <summary>What happened to a card of the run.</summary>
    public enum CardResultEnum { Gain, Reinforce, Remove, Change }

    /// <summary>The parts of a run's score, by their place in <see cref="InGameInfo.ScoreInfo"/>.</summary>
    public enum ScoreInfoEnum
    {
        BEGIN_SCORE_INFO, CHAPTER_CLEAR_FLOOR, CHAPTER_DIFFICULTY, CHAPTER_CLEAR_TIME, MAX_DAMAGE, NODAMAGE_TURN, SNACK_COUNT,
        CURSE_CARD_COUNT, CARD_REMOVE_COUNT, CARD_ENCHANT_COUNT, REMAIN_HP, REMAIN_BADGE, GAME_OVER, END_SCORE_INFO,
    }

    public enum MailType { System, Notice, IAP, User, Coupon }
    public enum MailTargetType { All, UserId }

    /// <summary>The app store of the installation.</summary>
    public enum Store
    {
        NotSpecified, GooglePlay, AmazonAppStore, SamsungApps, UDP, MacAppStore, AppleAppStore, WinRT, FacebookStore, fake,
    }
}
