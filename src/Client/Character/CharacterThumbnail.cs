/*
 * Draws one portrait cell and reports its taps in two ways, through the onClick given to Setup and
 * through OnClickThumnailEvent, which the owner of the list sets after Setup.
 */
namespace Vantor.Client;

/// <summary>A portrait in a list of characters or skins.</summary>
public sealed class CharacterThumbnail : ScrollItem
{
    private Image _image = null!;
    /// <summary>
    /// These parts are optional: a cell without a lock or a select mark works all the same, as each
    /// use allows for null.
    /// </summary>
    private SceneObject? _lock, _select;
    private Label? _lockText;
    private Atlas? _thumbnails;
    [NotCloned] private Action<int, string>? _onClick;
    [NotCloned] private CharacterSkinData? _skinData;
    [NotCloned] public Action<CharacterThumbnail>? OnClickThumnailEvent;
    private int _characterId = -1;

    public int CharacterId => _characterId;
    public CharacterSkinData? SkinData => _skinData;

    public void Setup(int characterId, CharacterSkinData? skinData, bool islock, Action<int, string>? onClick)
    {
        // Everything from the former entry is cleared before the empty test, so an empty cell
        // shows no mark and answers no tap.
        SetSelect(false);
        _characterId = characterId;
        _skinData = skinData;
        _onClick = null;
        OnClickThumnailEvent = null;

        bool isEmpty = skinData == null && characterId == -1;
        _image.Object.SetActive(!isEmpty);
        if (isEmpty) return;

        _onClick = onClick;
        _image.Sprite = _thumbnails?[$"C_{skinData?.Resources}_Thumbnail"];
        // Grey goes together with the lock object; a cell that has none keeps its colours even
        // when islock is true.
        _image.SetSpriteGrayScale(islock && _lock != null);
        _lock?.SetActive(islock);
        if (_lockText != null) _lockText.Text = "";
    }

    public void SetSelect(bool on) => _select?.SetActive(on);

    public void OnClickEvent()
    {
        // This route needs a skin, while the event below fires without one, so its listeners must
        // test SkinData themselves.
        if (_skinData != null) _onClick?.Invoke(_characterId, _skinData.Id);
        OnClickThumnailEvent?.Invoke(this);
    }
}
