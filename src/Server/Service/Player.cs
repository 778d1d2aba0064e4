using System.Text.Json.Serialization;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;

namespace Vantor.Server.Service;

/// <summary>
/// All that the server keeps of one player, in one file that a person can read and edit. An endpoint gets it fresh from that
/// file; what the endpoint changed is stored when it answers, and forgotten when it refuses.
/// </summary>
public sealed class Player
{
    public AccountInfo Account { get; set; } = new();

    /// <summary>Of the access token that the last sign-in gave out; the token itself is not kept.</summary>
    public string? TokenHash { get; set; }

    public UserInfo Info { get; set; } = new();
    public List<UserMail> Mail { get; set; } = [];

    /// <summary>The number of the last letter, also when that is gone: clients ask for those above what they have.</summary>
    public long LastMail { get; set; }
    public List<UserMission> Missions { get; set; } = [];
    public UserAttendance? Attendance { get; set; }
    public UserSeasonInfo? Season { get; set; }

    /// <summary>Of the season before, until its reward is taken and after.</summary>
    public UserSeasonInfo? PreviousSeason { get; set; }

    /// <summary>At most one for each door of the race.</summary>
    public List<MultiplayGameInfo> Races { get; set; } = [];

    /// <summary>What the next league asks for.</summary>
    public List<UserMission> RankMissions { get; set; } = [];
    public int BestTier { get; set; }
    public List<GameHistoryInfo> History { get; set; } = [];

    /// <summary>The stories met on the way, each once, the latest at the end.</summary>
    public List<string> StoriesTold { get; set; } = [];
    public List<UserShopInfo> Shop { get; set; } = [];
    public List<UserShopCeilingInfo> GachaCeilings { get; set; } = [];
    public List<UserAdInfo> Ads { get; set; } = [];

    /// <summary>When the daily share of each running offer was last taken.</summary>
    public Dictionary<string, DateTime> MonthlyShares { get; set; } = [];
    public List<UserGameEventInfo> Events { get; set; } = [];

    /// <summary>The line of the ticker that was last told.</summary>
    public long HeardLine { get; set; }

    public OtherTimes OtherTimes { get; set; } = new();

    /// <summary>The run that is under way.</summary>
    public InGameInfo? Run { get; set; }

    /// <summary>The battle of the run's current stage. A won one stays until its rewards are done with.</summary>
    public BattleState? Battle { get; set; }
    public RunResult? Result { get; set; }

    /// <summary>Dealt in this battle so far, for the missions that add it up.</summary>
    public int DamageDealt { get; set; }

    /// <summary>Stored with the player, so that asking again never gives another result.</summary>
    public Dice Dice { get; set; } = new();

    /// <summary>The answers to the last requests that changed something.
    /// A request that comes again, because its answer was lost, gets the same one.</summary>
    public List<GivenAnswer> GivenAnswers { get; set; } = [];

    /// <summary>The moment of the request that is being answered.</summary>
    [JsonIgnore]
    public DateTime Now
    {
        get;
        set
        {
            field = value;
            ForgetTimesToCome();
        }
    }

    /// <summary>As many other players of this server as asked for, the newest first. What is changed in them is lost.</summary>
    [JsonIgnore] public Func<int, IEnumerable<Player>> Others { get; set; } = _ => [];

    /// <summary>Missions that went on during the request; they are sent along with its answer.</summary>
    [JsonIgnore] public HashSet<UserMission> ChangedMissions { get; } = [];

    /// <summary>Feats of this request that all players hear of.</summary>
    [JsonIgnore] public List<ResponseHeader> News { get; } = [];

    [JsonIgnore]
    public bool IsBlocked =>
        Account.Block is { Status: true } block && block.StartDate <= Now && Now < block.EndDate;

    public void FinishTutorial(string id)
    {
        if (!Info.TutorialList.Exists(tutorial => tutorial.Id == id)) Info.TutorialList.Add(new() { Id = id });
    }

    /// <summary>
    /// After the clock was set back, some stored times lie in the future. They become the present moment, else whatever
    /// counts from them would stand still until then.
    /// </summary>
    private void ForgetTimesToCome()
    {
        if (Info.StaminaLastChargeTime > Now) Info.StaminaLastChargeTime = Now;
        if (Season?.GroupTime > Now) Season.GroupTime = Now;
        foreach (var held in Events.Where(held => held.CreateDate > Now)) held.CreateDate = Now;

        var laterToday = Ads.Where(ad => ad.RewardDate > Now && ad.RewardDate.Value.Date == Now.Date);
        foreach (var ad in laterToday)
        {
            ad.Begin = Now;
            ad.RewardDate = Now;
        }
    }
}

/// <param name="Key">that of the request</param>
/// <param name="Text">the answer as it was sent</param>
public sealed record GivenAnswer(string Key, string Text);

/// <summary>An answer that was given before, and is sent once more.</summary>
internal sealed class AnswerAgain(string text) : ResponseHeader { public string Text => text; }
