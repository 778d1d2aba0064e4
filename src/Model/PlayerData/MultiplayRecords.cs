namespace Vantor.Model;

// A race runs against the recorded runs of other players, replayed from its start on.

public sealed class UserSeasonInfo
{
    public int SeasonId { get; set; }
    public int Grade { get; set; }
    public int Point { get; set; }
    public int Exp { get; set; }
    public int GameScore { get; set; }
    public int ClearTime { get; set; }
    public bool Rewarded { get; set; }
    public bool ProvideSeasonEquipment { get; set; }
    public int Tier { get; set; }
    public int Group { get; set; }
    /// <summary>When the group was found. Its members have raced since then.</summary>
    public DateTime GroupTime { get; set; }
    public int Rank { get; set; }
    /// <summary>League points.</summary>
    public int LP { get; set; }
}

/// <summary>One race of the player.</summary>
public sealed class MultiplayGameInfo
{
    public long UserId { get; set; }
    /// <summary>The door that it was entered by.</summary>
    public int SlotIndex { get; set; }
    public long GameId { get; set; }
    public InGameInfoSimple? InGameInfo { get; set; }
    /// <summary>The rivals.</summary>
    public List<MultiplayUser> Players { get; set; } = [];
}

/// <summary>What a race keeps of the player's own run.</summary>
public sealed class InGameInfoSimple
{
    public long UserId { get; set; }
    public long GameId { get; set; }
    public Define.GameType GameType { get; set; }
    public Define.GameStateType GameStateType { get; set; }
    public Define.ChapterClearType ClearType { get; set; }
    public DateTime StartTime { get; set; }
    public DateTime EndTime { get; set; }
    public int ClearTimeSec { get; set; }
    /// <summary>Stage id to race seconds.</summary>
    public Dictionary<int, int> StageClearSecs { get; set; } = [];
    public int TotalScore { get; set; }
    public int CurrentStage { get; set; }
    public ChapterInfo? ChapterInfo { get; set; }
    public UserCharacter Character { get; set; } = new();
    public int SeasonId { get; set; }
    public int SeasonGrade { get; set; }
    public int SeasonExp { get; set; }
    /// <summary>Won or lost when the race was over; none where there was none to lose, or no room for more.</summary>
    public int Stars { get; set; }
}

/// <summary>A rival with the recorded run, or the player's own line beside them.</summary>
public sealed class MultiplayUser
{
    public long UserId { get; set; }
    public string Nickname { get; set; } = "";
    public int CharacterId { get; set; }
    public string CharacterSkinId { get; set; } = "";
    /// <summary>Seconds.</summary>
    public int PlayTime { get; set; }
    public bool IsClear { get; set; }
    public List<PlayHistory> PlayHistories { get; set; } = [];
    /// <summary>The client's own: seconds until the waiting room shows this rival as found.</summary>
    public float waitTime { get; set; }
}

/// <summary>One step of a recorded run.</summary>
public sealed class PlayHistory
{
    /// <summary>Race seconds.</summary>
    public double ElapsedTime { get; set; }
    public int Stage { get; set; }
    public Define.HistoryStateType StateType { get; set; }
}

/// <summary>How a rival's run ended: its clear, else its defeat, else nothing.</summary>
public sealed class MultiEnemyClearData
{
    public long UserId;
    public string NickName = "";
    public PlayHistory? PlayHistory;
}

/// <summary>A moment at which the live ranking changes.</summary>
public sealed class MultiPlayerRankInfo
{
    public double AlertTime { get; set; }
}

/// <summary>One line of a league's ranking.</summary>
public sealed class RankingEntry
{
    public long UserId { get; set; }
    public int Rank { get; set; }
    public int Grade { get; set; }
    public int GameScore { get; set; }
    public string Nickname { get; set; } = "";
    public int CharacterId { get; set; }
    public string SkinId { get; set; } = "";
}

/// <summary>One line of a race's result.</summary>
public sealed class MultiplayScore
{
    public long UserId { get; set; }
    public int Rank { get; set; }
    public string Nickname { get; set; } = "";
    public int CharacterId { get; set; }
    public int Score { get; set; }
}

public sealed class MultiPlayMatching
{
    public int Id { get; set; }
    public string Nickname { get; set; } = "";
    public int Tier { get; set; }
    public int CharacterId { get; set; }
    public string SkinId { get; set; } = "";
    public int Grade { get; set; }
    public bool IsClear { get; set; }
    public int PlayTime { get; set; }
    public int Stage { get; set; }
    public int Score { get; set; }
}

public sealed class UserFriendlyGameInfo
{
    public long UserId { get; set; }
    public int SeasonId { get; set; }
    public string RoomId { get; set; } = "";
}

/// <summary>A race among invited players.</summary>
public sealed class FriendlyGameRoom
{
    public int SeasonId { get; set; }
    public string RoomId { get; set; } = "";
    public long OwnerId { get; set; }
    public int ChapterId { get; set; }
    public Define.GameStateType StateType { get; set; }
    public DateTime CreateTime { get; set; }
    public DateTime StartTime { get; set; }
    public DateTime EndTime { get; set; }
    public List<FriendlyGameUser> Players { get; set; } = [];
}

public sealed class FriendlyGameUser
{
    public long UserId { get; set; }
    public string Name { get; set; } = "";
    public int CharacterId { get; set; }
    public int Stage { get; set; }
    public Define.ChapterClearType ClearType { get; set; }
    public DateTime ClearTime { get; set; }
    public bool OutGame { get; set; }
}
