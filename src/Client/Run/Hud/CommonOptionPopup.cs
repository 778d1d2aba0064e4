/*
 * Setup fills the popup from the current run and player, and each button then hands its work on,
 * such as sound to OptionSwitch and giving up to Chapter_Root.
 */
namespace Vantor.Client;

/// <summary>The options of a run, on the map and in battle.</summary>
[UIResourceKey("Prefab/Common/Common_Option_Popup")]
public sealed class CommonOptionPopup : UIBasePopup
{
    private Button _goButtonGiveup = null!;
    /// <summary>
    /// Music is at index 0 and effects at 1; Setup needs both.
    /// </summary>
    private SceneObject[] _goSoundButton = [];
    private Label _textUserId = null!;

    /// <summary>
    /// Looked up at each use, so it holds only while the victory popup can be found.
    /// </summary>
    private static bool IsWon => UIManager.Instance.FindPopup<DungeonClearPopup>() != null;

    /// <summary>
    /// Without a run the id is null, which also differs from 1, so the button shows.
    /// </summary>
    public void Setup()
    {
        // The first lesson is not given up.
        _goButtonGiveup.Object.SetActive(RunOrNone?.ChapterInfo?.Id != 1);
        _goButtonGiveup.SetButtonGrayScale(IsWon);
        _textUserId.Text = $"User ID: {PlayerOrNone?.UserId}";
        OptionSwitch.Show(_goSoundButton[0], OptionSwitch.Music);
        OptionSwitch.Show(_goSoundButton[1], OptionSwitch.Effects);
    }

    public void OnClickBGM() => OptionSwitch.TurnMusic(_goSoundButton[0]);
    public void OnClickFX() => OptionSwitch.TurnEffects(_goSoundButton[1]);
    public void OnClickBack() => Close();
    public void OnClickInven() => _ = InventoryPopup.Open();
    public void OnClickLanguage() => _ = ShowLanguages();
    private static async Task ShowLanguages() => (await UIManager.Instance.PushPopupAsync<CommonLanguagePopup>())?.Setup();

    public void OnClickGiveUp()
    {
        // Asked again, because the grey tells only how things stood at Setup.
        if (!IsWon) Chapter_Root.AskToGiveUp();
    }

    public void OnClickUserIdCopy()
    {
        World.Device.WriteClipboard($"{PlayerOrNone?.UserId}");
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("토스트_옵션팝업_유저ID_복사", isPositive: true);
    }
}
