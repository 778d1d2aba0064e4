using System.Collections;

namespace Vantor.Client;

/// <summary>Asks each account once on each device for its consent.</summary>
[UIResourceKey("Intro_Agree_Popup")]
public sealed class IntroAgreePopup : UIBasePopup
{
    // Entry 0 is shown while a consent is not given, entry 1 once it is.
    private SceneObject[] _goAgree = [], _goPush = [];
    private bool isCheckAgree, isCheckPush;
    [NotCloned] private Routine? _coStart;
    [NotCloned] private Action? _complete;

    public static string KeyOf(long account) => "Agreement_" + account;

    public void Setup(Action? complete)
    {
        _complete = complete;
        _coStart = null;
        AppTracker.SendEvent(APP_EVENT.PolicyAcceptShow);
        Check(agree: false, push: false);
    }

    private void Check(bool agree, bool push)
    {
        isCheckAgree = agree;
        isCheckPush = push;
        Mark(_goAgree, agree);
        Mark(_goPush, push);

        static void Mark(SceneObject[] marks, bool given)
        {
            marks[0].SetActive(!given);
            marks[1].SetActive(given);
        }
    }

    public void OnClickAgree() => Check(!isCheckAgree, isCheckPush);
    public void OnClickPush() => Check(isCheckAgree, !isCheckPush);
    public void OnClickAgreeURL() => WebPages.Open("agreement");
    public void OnClickPushURL() => WebPages.Open("provision");

    public void OnClickStart()
    {
        if (_coStart is { IsDone: false }) return;
        _coStart = Run(AgreeToAll());
    }

    private IEnumerator AgreeToAll()
    {
        if (!isCheckAgree || !isCheckPush)
        {
            Check(agree: true, push: true);
            yield return Wait.Seconds(.1);   // the player sees what was agreed to
        }

        var kept = World.Device.Preferences;
        kept.Set(KeyOf(Auth.Instance.UserId), 1);
        kept.Save();
        if (_complete != null) AppTracker.SendEvent(APP_EVENT.PolicyAcceptEnd);
        _complete?.Invoke();
        Close();
    }
}

/// <summary>Pages that open in the player's browser.</summary>
public static class WebPages
{
    /// <summary>Where no browser opens, the player is told the address and can take it elsewhere.</summary>
    /// <param name="told">the address without what only the page itself may know</param>
    public static void Visit(string address, string? told = null)
    {
        _ = Try();

        async Task Try()
        {
            var device = World.Current.Device;
            if (await device.OpenBrowser(address)) return;

            told ??= address;
            device.WriteClipboard(told);
            MessageBoxConfirm.Notify("웹페이지_브라우저없음", null, told);
        }
    }

    /// <summary>The makers' terms, in the nearest language that they have.</summary>
    /// <param name="page">"agreement" or "provision"</param>
    public static void Open(string page)
    {
        var translated = StringHelper.Language switch
        {
            Define.LangType.KR => page + "?lang=ko",
            Define.LangType.JP => page + "?lang=ja",
            Define.LangType.CS => page + "-zh",
            Define.LangType.CT => page + "?lang=zh",
            _ => page + "?lang=en",
        };
        Visit(StringUtil.UriCombine(BuildSetting.Instance.WebHost, translated));
    }
}
