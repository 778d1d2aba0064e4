namespace Vantor.Client;

/// <summary>What is made ready before it is needed, so that the first opening of a screen loads nothing.</summary>
public static class ViewLists
{
    private static readonly string[] Atlases =
    [
        "Atlas_Common",
        "Atlas_Lobby",
        "Atlas_CharacterThumbnail",
        "Atlas_Icon_Item",
        "Atlas_Character_Full",
    ];

    /// <summary>Without the dialogs of the start: those are read only when something goes wrong.</summary>
    public static readonly Type[] Intro = [typeof(Intro_Root)];

    public static readonly Type[] Lobby =
    [
        typeof(CommonLoadingPopup),
        typeof(CommonPopupLockPacket),
        typeof(CommonLockPopup),
        typeof(CommonPopupLockUI),
        typeof(MessageBoxConfirm),
        typeof(MessageBoxToast),
        typeof(IntroAgreePopup),
        typeof(MainOpeningMoviePage),
        typeof(Lobby_Root),
        typeof(Hud_Lobby),
        typeof(LobbyOptionPopup),
    ];

    /// <summary>What the lobby leads to.</summary>
    private static readonly Type[] Rooms =
    [
        typeof(EquipmentRoot),
        typeof(CharacterMain),
        typeof(ShopRoot),
        typeof(WorkShopRoot),
        typeof(DictionaryRoot),
        typeof(LobbySelectGameModepopup),
        typeof(SingleMode_Root),
        typeof(Chapter_Root),
        typeof(ChapterStageStart),
        typeof(Hud_Battle),
        typeof(Ingame_Root),
        typeof(MultiModeRoot),
        typeof(CraftRoot),
    ];

    /// <summary>
    /// Has the lobby made ready while the player comes in, and what lies behind its doors while he looks around.
    /// </summary>
    public static void ExpectRooms(World world)
    {
        var views = Lobby.Concat(Rooms).Select(view => UIResourceKeyAttribute.Of(view)!);
        world.ServiceOrNone<Views>()?.Expect(views);
    }

    /// <summary>Begins to read what a page will show that opens in a moment: else its first frame waits for it.</summary>
    public static void ExpectPictures(World world, Type page)
    {
        var view = UIResourceKeyAttribute.Of(page) + ".prefab";
        if (world.Assets.IsLoaded<SceneObject>(view) && world.Assets.Get<SceneObject>(view) is { } made) world.Expect(made);
    }

    public static Task LoadAtlases(World world) => Task.WhenAll(Atlases.Select(name => LoadAtlas(world, name)));

    private static Task LoadAtlas(World world, string name) =>
        world.Assets.Load<Atlas>($"Assets/Bundles/Sprite/{name}.spriteatlas");

    /// <summary>
    /// Reads the title page before its scene begins: the program does so while its server starts. Pictures are decoded
    /// beside each other.
    /// </summary>
    public static void ReadTitle(World world)
    {
        _ = world.Assets.Load<Sprite>("Title.png");
        foreach (var atlas in Atlases[..2]) _ = LoadAtlas(world, atlas);
        foreach (var view in Intro) _ = GlobalPoolManager.Get.ReserveAsync(UIResourceKeyAttribute.Of(view)!);
    }
}
