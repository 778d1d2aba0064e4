/*
 * Gives callers one place to report how far a player has come; SendEvent does nothing with the
 * report, so no caller may depend on it.
 */
namespace Vantor.Client;

/// <summary>The milestones that the makers count.</summary>
public enum APP_EVENT
{
    AppLaunch, PolicyAcceptStart, PolicyAcceptShow, PolicyAcceptEnd, Additional_Download_Start, Additional_Download_Complete,
    Init_Load_Start, Init_Load_Complete, Registration, Login_Start, Login_UI_Show, Login_Complete, Enter_Lobby, Tutorial, Level, Stage, AdClick, AdView,
}

public static class AppTracker
{
    public static void SendEvent(APP_EVENT log, object? param = null) { }
}
