using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>The map of a run.</summary>
public sealed class ChapterInfo
{
    public int Id { get; set; }
    /// <summary>The stage that the player stands on or goes to next.</summary>
    public int CurrentStageID { get; set; }
    public List<UserStage> StageList { get; set; } = [];
    /// <summary>In the order of <see cref="StageList"/>.</summary>
    public List<StagePositionInfo> StagePositionList { get; set; } = [];
    public List<int> ClearList { get; set; } = [];
    public int EventSettingProb { get; set; }
    public List<MonsterDetailData> normalPickMonsterList { get; set; } = [];
    public List<MonsterDetailData> elitePickMonsterList { get; set; } = [];
    public List<MonsterDetailData> bossPickMonsterList { get; set; } = [];
    public int AbnormalCurseProb { get; set; }
    /// <summary>Stages that show a question mark until they are entered.</summary>
    public List<int>? RandomBlockList { get; set; }

    public UserStage? GetCurrentStage() => StageList.Find(stage => stage.Id == CurrentStageID);
    public bool IsClear() => StageList.Count > 0 && StageList.Count == ClearList.Count;

    public void Log()
    {
        Vantor.Log.Info($"챕터 스테이지 리스트 정보 - 스테이지 갯수{StageList.Count}");
        foreach (var stage in StageList)
        {
            Vantor.Log.Info($"============== stageID:{stage.Id} - {stage.Type} ==================");
            for (var pivot = 1; pivot <= 3; pivot++)
            {
                Vantor.Log.Info($"pivot{pivot} monster: {stage.Monsters.GetValueOrDefault(pivot, "")} \n");
            }
        }
    }
}

public sealed class StagePositionInfo
{
    public int Id { get; set; }
    public int Index { get; set; }
}

public sealed class MonsterDetailData
{
    public int Id { get; set; }
    public int Level { get; set; }
    public string Pivot1 { get; set; } = "";
    public string Pivot2 { get; set; } = "";
    public string Pivot3 { get; set; } = "";
}

public sealed class UserStage
{
    public int Id { get; set; }
    [Keyword] public StageType Type { get; set; }
    public int MonsterMinP { get; set; }
    public int MonsterMaxP { get; set; }
    public int EventMinP { get; set; }
    public int EventMaxP { get; set; }
    public int MonsterDetail { get; set; }
    /// <summary>Place (1 to 3) to monster id.</summary>
    public Dictionary<int, string> Monsters { get; set; } = [];
    public string EventId { get; set; } = "";
    /// <summary>The event button that the player chose.</summary>
    public int EventSelect { get; set; }
}

/// <summary>A snack of the run.</summary>
public sealed class UserInstanceBuffInfo
{
    /// <summary>Its place in the run's list; answers name it by this.</summary>
    public int index { get; set; }
    public string InstanceBuffId { get; set; } = "";
    public int RemainTurnCount { get; set; }
    public int Count { get; set; }
}

/// <summary>One card of a deck.</summary>
public sealed class Skill_UserInfo
{
    public int InstanceId { get; set; }
    public int Cost { get; set; }
    public string SkillId { get; set; } = "";
    public int Grade { get; set; }
    /// <summary>This card's own attack value, shown in its description.</summary>
    public int C_AtkValue { get; set; }
    public int Stack { get; set; }
    /// <summary>Uses left; -1 for a card that never wears out.</summary>
    public int Durability { get; set; } = -1;
    public int MaxDurability { get; set; } = -1;
}

/// <summary>The player's result in one chapter.</summary>
public sealed class ChapterClearInfo
{
    public int Id { get; set; }
    public bool isClear { get; set; }
    public int Score { get; set; }
    public int PlayCount { get; set; }
    public DateTime LastPlayDate { get; set; }
}

/// <summary>A finished run, as the history shows it.</summary>
public sealed class GameHistoryInfo
{
    /// <summary>That of the run, and of the race behind it; 0 in old entries.</summary>
    public long GameId { get; set; }
    public UserCharacter Character { get; set; } = new();
    public int TotalScore { get; set; }
    public DateTime EndTime { get; set; }
    /// <summary>Seconds.</summary>
    public long PlayTime { get; set; }
    public Define.ChapterClearType ClearType { get; set; }
    public int MaxHP { get; set; }
    public int HPStatValue { get; set; }
    public int AtkValue { get; set; }
    public int DefValue { get; set; }
    public int LuckValue { get; set; }
    public int ChapterId { get; set; }
    public int StageId { get; set; }
    public StageType StageType { get; set; }
    /// <summary>How many the whole way had; 0 in old entries.</summary>
    public int StageCount { get; set; }
    /// <summary>Who waited on that stage, from left to right.</summary>
    public List<string> Monsters { get; set; } = [];
    /// <summary>
    /// Who or what struck the last blow, and how hard: a monster, or something like poison. Neither when the run ended
    /// otherwise.
    /// </summary>
    public string BeatenBy { get; set; } = "";
    [JsonConverter(typeof(JsonEnumNameConverter<BuffId>))] public BuffId BeatenByBuff { get; set; }
    public int LastBlow { get; set; }
    /// <summary>In a race, of how many; 0 elsewhere.</summary>
    public int Place { get; set; }
    public int Racers { get; set; }
    public UserEquipment?[] Equipment { get; set; } = [];
    public List<UserItem> GemList { get; set; } = [];
    public List<string> DeckList { get; set; } = [];
    public List<string> InstanceBuffList { get; set; } = [];
}
