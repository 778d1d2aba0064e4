namespace Vantor.Client;

/// <summary>Choices that the device keeps, each on until it is turned off. A button has a look for both.</summary>
public static class OptionSwitch
{
    public const string Music = "SetBGM", Effects = "SetFX";

    private static Preferences Kept => World.Current.Device.Preferences;

    public static void Show(SceneObject button, string key) => Show(button, Kept.Number(key, 1) == 1);

    public static void Show(SceneObject button, bool isOn)
    {
        button.Find("Button_On")?.SetActive(isOn);
        button.Find("Button_Off")?.SetActive(!isOn);
    }

    /// <summary>Turns a choice on or off, whichever it was not, and says whether it is on now.</summary>
    public static bool Turn(SceneObject button, string key)
    {
        bool isOn = Kept.Number(key, 1) != 1;
        Kept.Set(key, isOn ? 1 : 0);
        Kept.Save();
        Show(button, isOn);
        return isOn;
    }

    public static void TurnMusic(SceneObject button) => BackgroundMusic.Instance.SetMute(!Turn(button, Music));
    public static void TurnEffects(SceneObject button) => SoundManager.Instance.MuteFxSound(!Turn(button, Effects));
}
