using System.Collections;

namespace Vantor.Client;

/// <summary>A line that tells something and goes by itself after 1.5 seconds.</summary>
[UIResourceKey("Common_System_Popup")]
public sealed class MessageBoxToast : UIBasePopup
{
    // Entry 0 is the line for good news, entry 1 the one for bad news.
    private Label[] textMessage = [];
    private SceneObject[] textObj = [];

    public bool IsBadNews => textObj[1].ActiveSelf;

    public void Setup(string str, bool isPositive) => Show(StringHelper.GetString(str), isPositive);

    public void Setup(string str, object?[] args, bool isPositive = true)
    {
        var text = args.Length == 0 ? StringHelper.GetString(str) : StringHelper.GetStringFormat(str, args);
        Show(text, isPositive);
    }

    private void Show(string text, bool isPositive)
    {
        Init();
        int line = isPositive ? 0 : 1;
        textMessage[line].Text = text;
        textObj[line].SetActive(true);
        Stop(nameof(Co_WaitClose));
        Run(Co_WaitClose());
    }

    public void Init()
    {
        foreach (var line in textObj) line.SetActive(false);
    }

    private IEnumerator Co_WaitClose()
    {
        yield return Wait.Seconds(1.5);
        Close();
    }
}

/// <summary>A notice that stays while its clip plays.</summary>
[UIResourceKey("Toast_Lock")]
public sealed class Toast_Lock : UIBasePopup
{
    private ClipPlayer _uiAnimation = null!;

    public override void OnPush() => Run(Watch());
    public override bool OnPreBack() => false;
    public void OnClickClose() => Close();

    private IEnumerator Watch()
    {
        while (_uiAnimation.IsPlaying()) yield return Wait.EndOfFrame;
        Close();
    }
}
