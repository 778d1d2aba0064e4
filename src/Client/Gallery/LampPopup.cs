/*
 * Lights one lamp for each click until all that Setup asked for are lit; both Setup and the click
 * end in Show, which draws everything from _lit.
 */
namespace Vantor.Client;

/// <summary>The example of docs/add-a-screen.md: lamps that can be lit one after the other.</summary>
[UIResourceKey("Prefab/Gallery/Lamp_Popup")]
public sealed class LampPopup : UIBasePopup
{
    private SceneObject[] _lights = [];
    private Label _left = null!;
    private Button _button = null!;
    private int _lit;

    public void Setup(int lamps)
    {
        _lit = 0;
        for (int i = 0; i < _lights.Length; i++) _lights[i].Parent!.SetActive(i < lamps);
        Show(lamps);
    }

    public void OnClickLight()
    {
        _lit++;
        // The number of lamps isn't stored but counted from the active parents. Of three lamps,
        // the first click leaves 2 and the third leaves 0, which disables the button.
        Show(_lights.Count(light => light.Parent!.ActiveSelf));
    }

    private void Show(int lamps)
    {
        for (int i = 0; i < _lights.Length; i++) _lights[i].SetActive(i < _lit);
        _left.Text = StringHelper.GetStringFormat("등불팝업_남은등불", lamps - _lit);
        _button.Interactable = _lit < lamps;
    }
}
