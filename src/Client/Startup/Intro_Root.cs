namespace Vantor.Client;

/// <summary>The title page.</summary>
[UIResourceKey("Intro_Root")]
public sealed class Intro_Root : UIBasePage
{
    /// <summary>The game is being started: further taps wait for the outcome.</summary>
    public bool MoveLobbyScene { get; set; }
}
