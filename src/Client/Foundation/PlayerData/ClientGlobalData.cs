namespace Vantor.Client;

/// <summary>Everything the client knows while a player is signed in.</summary>
public sealed partial class ClientGlobalData : SingletonGameObject<ClientGlobalData>
{
    /// <summary>Set when the start has loaded what effects need.</summary>
    public bool IntroResourceLoadComplted;

    /// <summary>Whether the player is on a chapter's map or in a battle.</summary>
    public bool IsInRun => false;
}
