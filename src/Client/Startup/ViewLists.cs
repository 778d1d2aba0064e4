namespace Vantor.Client;

/// <summary>What is made ready before it is needed, so that the first opening of a screen loads nothing.</summary>
public static class ViewLists
{
    private static readonly string[] Atlases = ["Atlas_Common", "Atlas_Lobby", "Atlas_CharacterThumbnail", "Atlas_Icon_Item", "Atlas_Character_Full"];

    /// <summary>Shown while nothing else is loaded yet.</summary>
    public static readonly Type[] Intro =
    [
        typeof(Intro_Root), typeof(CommonLoadingPopup), typeof(MessageBoxConfirm), typeof(MessageBoxConfirm_NoSound), typeof(MessageBoxToast),
        typeof(CommonLockPopup), typeof(CommonPopupLockPacket), typeof(CommonPopupLockUI), typeof(IntroCheckPopup),
    ];

    public static readonly Type[] Lobby =
    [
        typeof(IntroAgreePopup), typeof(MainOpeningMoviePage), typeof(Lobby_Root), typeof(Hud_Lobby), typeof(LobbyOptionPopup),
    ];

    public static Task LoadAtlases(World world) => Task.WhenAll(Atlases.Select(name => world.Assets.Load<Atlas>($"Assets/Bundles/Sprite/{name}.spriteatlas")));
}
