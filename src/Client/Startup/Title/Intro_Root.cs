using System.Collections;

namespace Vantor.Client;

/// <summary>The title page: shows how the loading goes, signs the player in and, with one tap, starts the game.</summary>
[UIResourceKey("Intro_Root")]
public sealed partial class Intro_Root : UIBasePage
{
    private FakeLogin _fakeLogin = null!;
    private SceneObject _logo = null!, _goTocuh = null!, _goCopyright = null!, _goLogin = null!, _goLogout = null!;
    private ClipPlayer _goTextTouch = null!;
    private ScrollBar _progressBar = null!;
    private Label _textProgressTitle = null!, _textPercent = null!, _textVersion = null!, _textInfo = null!;
    private SceneObject? _logo_jp;

    private bool isFinish;   // somebody is signed in

    /// <summary>The game is being started: further taps wait for the outcome.</summary>
    public bool MoveLobbyScene { get; set; }
    /// <summary>The last word of the loading; from then on the page goes on by itself.</summary>
    public bool LobbyResourcesLoadComplted { get; set; }

    private static Preferences Kept => World.Current.Device.Preferences;

    public override void OnPush()
    {
        base.OnPush();
        World.Expand = true;
        MoveLobbyScene = false;
        LobbyResourcesLoadComplted = false;
        Hide(_fakeLogin.Object, _goLogin, _goLogout, _goTocuh, _goTextTouch.Object);
        Hide(_progressBar.Object, _textInfo.Object, _textVersion.Object, _goCopyright);
        ClearEmail();
        Run(Reveal());
    }

    public override bool OnPreBack()
    {
        ClearEmail();
        return false;
    }

    // ---- while the game loads ----

    public void SetTextInfo(string text)
    {
        // One line at a time: under the bar while there is one.
        if (_progressBar.Object.ActiveSelf)
        {
            _textProgressTitle.Text = text;
            return;
        }
        _textInfo.Text = text;
        _textInfo.Object.SetActive(true);
    }

    public void HideTextInfo() => _textInfo.Object.SetActive(false);

    public void SetLogo()
    {
        bool japanese = _logo_jp != null && StringHelper.Language == Define.LangType.JP;
        _logo.SetActive(!japanese);
        _logo_jp?.SetActive(japanese);
    }

    public void ShowProgress(string title, float share)
    {
        _progressBar.Object.SetActive(true);
        _textInfo.Object.SetActive(false);
        _textProgressTitle.Text = title;
        _progressBar.Shown = share;
        _textPercent.Text = StringHelper.GetPercent(share * 100);
    }

    public void HideProgress() => _progressBar.Object.SetActive(false);

    private IEnumerator Reveal()
    {
        while (!LobbyResourcesLoadComplted) yield return null;

        BackgroundMusic.Instance.Play("BGM_OUTGAME_TITLE");
        AppTracker.SendEvent(APP_EVENT.Login_Start);
        Auth.Instance.SyncAuthFirebase();

        // Who comes back is signed in while the name flares up.
        var last = BuildSetting.IsLocal ? LoginType.NONE : Auth.Instance.GetLastLogin();
        if (last != LoginType.NONE) _ = SignIn(() => ComeBack(last), quietly: true);
        yield return util.WaitAnimation(UIAnimation, "title_ani", null);

        _textVersion.Text = BuildSetting.VersionLine;
        _textVersion.Object.SetActive(true);
        _goCopyright.SetActive(true);
        if (BuildSetting.IsLocal)
        {
            _fakeLogin.Object.SetActive(true);
            _fakeLogin.SetUp();
        }
        else if (last == LoginType.NONE)
        {
            ShowSignIn();
        }
    }

    private static Task<AccountInfo> ComeBack(LoginType last) =>
        Auth.Instance.IsFirebaseSignedIn ? Auth.Instance.LoginWithFirebase() : Auth.Instance.Login(last);

    // ---- one tap into the game ----

    public void OnClick_Btn_GameStart()
    {
        Log.Info("GameStart!");
        _goTextTouch.Play("touch");
        bool hasAgreed = Kept.Number(IntroAgreePopup.KeyOf(Auth.Instance.UserId)) != 0;
        if (hasAgreed)
        {
            SendLogin();
            return;
        }
        if (UIManager.Instance.FindPopup<IntroAgreePopup>() != null) return;

        AppTracker.SendEvent(APP_EVENT.PolicyAcceptStart);
        UIManager.Instance.PushPopup<IntroAgreePopup>()?.Setup(SendLogin);
    }

    /// <summary>Starts the game. Its answer leads into the lobby, or allows the next tap.</summary>
    private void SendLogin()
    {
        if (!isFinish || MoveLobbyScene) return;
        MoveLobbyScene = true;
        NetworkManager.Instance.Request("outgame/start", Auth.StartRequest(), () => MoveLobbyScene = false);
    }
}
