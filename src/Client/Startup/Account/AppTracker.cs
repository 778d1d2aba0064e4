/*
 * Turns a milestone into events for two services and hands them to the current analytics sink.
 * Callers go through SendEvent, or through SendEvent_LevelUp for levels; one switch then decides
 * which service hears of it, under which name and with which values. Nothing is remembered between
 * calls, so a milestone reported twice is sent twice.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>The milestones that the makers count.</summary>
public enum APP_EVENT
{
    AppLaunch,
    PolicyAcceptStart,
    PolicyAcceptShow,
    PolicyAcceptEnd,
    Additional_Download_Start,
    Additional_Download_Complete,
    Init_Load_Start,
    Init_Load_Complete,
    Registration,
    Login_Start,
    Login_UI_Show,
    Login_Complete,
    Enter_Lobby,
    Tutorial,
    Level,
    Stage,
    AdClick,
    AdView,
}

/// <summary>Tells two services of each milestone, in the names that each of them knows.</summary>
public static class AppTracker
{
    /// <summary>How many characters the player has, and the sum of their levels.</summary>
    public sealed record LevelInfo(int CharacterCount, int TotalLevel);

    private const string Attribution = "attribution", Engine = "engine";
    private static readonly int[] LevelMilestones = [2, 3, 4, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 99];
    /// <summary>
    /// Shared by the events without values, so nothing may be added to it.
    /// </summary>
    private static readonly Dictionary<string, object?> Nothing = [];

    public static void SendEvent(APP_EVENT log, object? param = null)
    {
        // A number cast to the enum that matches no member would otherwise reach the default case
        // and be sent with its digits as the name.
        if (!Enum.IsDefined(log)) return;

        // Null while nobody is signed in; the keys are then still sent, with null values. Auth
        // sets its user before it reports Registration, so that event carries the new account.
        var account = Auth.InstanceOrNone?.AuthUser;
        // A missing param becomes an empty string here, while the cases that pass param itself
        // send null.
        var text = Convert.ToString(param, CultureInfo.InvariantCulture);
        switch (log)
        {
            case APP_EVENT.Registration:
                AppsFlyerEvent("af_complete_registration", new()
                {
                    ["af_registration_method"] = text,
                    ["auth_key"] = account?.Id,
                    ["join_type"] = account?.Role,
                    ["guest"] = account?.IsGuest(),
                });
                Tell(log, new()
                {
                    ["auth_key"] = account?.Id,
                    ["join_type"] = account?.Role,
                    ["guest"] = account?.IsGuest(),
                });
                break;

            case APP_EVENT.Enter_Lobby:
                var player = PlayerOrNone?.UserId;
                AppsFlyerEvent("af_login", new() { ["auth_key"] = account?.Id, ["ingame_key"] = player });
                Tell(log, new() { ["auth_key"] = account?.Id, ["ingame_key"] = player });
                break;

            case APP_EVENT.Tutorial:
                AppsFlyerEvent("af_tutorial_completion", new() { ["af_success"] = "true", ["af_content"] = text });
                Tell(log, new() { ["step"] = param });
                break;

            case APP_EVENT.Stage:
                Tell(log, new() { ["step"] = param });
                break;

            // Only the attribution service gets this one. With any other param the guard fails,
            // and Level takes the default case: both services, no values.
            case APP_EVENT.Level when param is LevelInfo level:
                AppsFlyerEvent("af_level_achieved", new()
                {
                    ["af_level"] = level.TotalLevel,
                    ["character"] = level.CharacterCount,
                });
                break;

            case APP_EVENT.AdClick:
                AppsFlyerEvent("af_ad_click", new() { ["af_adrev_ad_type"] = text });
                break;

            case APP_EVENT.AdView:
                AppsFlyerEvent("af_ad_view", new() { ["af_adrev_ad_type"] = text });
                break;

            // The member's own name becomes the event name, so renaming a member changes what is
            // counted. A param is dropped.
            default:
                AppsFlyerEvent(log.ToString(), Nothing);
                Tell(log, Nothing);
                break;
        }
    }

    /// <summary>
    /// The sum must equal a milestone: 20 is sent, but a rise from 19 to 21 sends nothing.
    /// </summary>
    public static void SendEvent_LevelUp(LevelInfo levelInfo)
    {
        if (LevelMilestones.Contains(levelInfo.TotalLevel)) SendEvent(APP_EVENT.Level, levelInfo);
    }

    public static void AppsFlyerEvent(string eventName, Dictionary<string, object?>? eventValues) =>
        OutsideServices.Current.Analytics.Send(Attribution, eventName, eventValues ?? Nothing);

    private static void Tell(APP_EVENT log, Dictionary<string, object?> values) =>
        OutsideServices.Current.Analytics.Send(Engine, log.ToString(), values);
}
