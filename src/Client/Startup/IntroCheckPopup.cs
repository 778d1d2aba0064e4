namespace Vantor.Client;

/// <summary>Closed for maintenance, with the time that is left.</summary>
[UIResourceKey("Intro_Check_Popup")]
public sealed class IntroCheckPopup : UIBasePopup
{
    /// <param name="parent">the start that waits for the end; none when the game was already running</param>
    public void Setup(SceneIntro? parent) { }
}
