namespace Vantor.Client;

/// <summary>The library: the way to its three books.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_Root")]
public sealed class DictionaryRoot : UIBasePage
{
    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("도감");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.Dictionary;

    public void OnClickCardBook() => _ = Open<DictionaryCardPopup>();
    public void OnClickEquipmentBook() => _ = Open<DictionaryEquipmentPopup>();
    public void OnClickSnackBook() => _ = Open<DictionarySnackPopup>();

    /// <summary>Opens a book over whatever page leads to it.</summary>
    public static async Task<T?> Open<T>() where T : DictionaryBook
    {
        var book = await UIManager.Instance.PushAsync<T>();
        book?.Setup();
        return book;
    }
}

/// <summary>A book of the library.</summary>
public abstract class DictionaryBook : UIBasePage
{
    public override Define.LobbyState? Feature => Define.LobbyState.Dictionary;

    public abstract void Setup();
}
