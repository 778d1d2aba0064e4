/*
 * Moves the title page between two states: the sign-in buttons, or the touch prompt once an
 * account is in. The handlers wrap a call to Auth in a function and hand it to the awaiting
 * SignIn. Success leads to OnAuthSuccess; an exception brings the buttons back through ShowSignIn
 * and is then told part by part. isFinish is true only in the second state, and logging out
 * returns to the first.
 */
namespace Vantor.Client;

// Signing in: the buttons, and what the player reads when it does not work.
public sealed partial class Intro_Root
{
    private SceneObject _goEmailLoginPopup = null!, _goEmailCreatePopup = null!;
    private TextField _inputLoginEmail = null!, _inputLoginPassword = null!;
    private TextField _inputCreateEmail = null!, _inputCreatePassword = null!, _inputCreateConfirm = null!;
    // What this machine has no provider for is not offered.
    private SceneObject[] _goGoogleLogin = [], _goFacebookLogin = [], _goAppleLogin = [], _goButtonEmail = [];

    public void OnClick_Google() => SignIn(LoginType.GOOGLE, "Google Login!!!");
    public void OnClick_Facebook() => SignIn(LoginType.FACEBOOK, "Facebook Login!!!");
    public void OnClick_Guest() => SignIn(LoginType.GUEST, "Guest Login!!!");
    public void OnClick_Apple() => SignIn(LoginType.APPLE, "Apple Login!!!");

    public void OnClickEmailLoginPopup() => Toggle(_goEmailLoginPopup, _goEmailCreatePopup);
    public void OnClickEmailCreatePopup() => Toggle(_goEmailCreatePopup, _goEmailLoginPopup);

    public void OnClickEmaillLogin() =>
        _ = SignIn(() => Auth.Instance.LoginWithEmail(_inputLoginEmail.Text, _inputLoginPassword.Text));

    public void OnClickEmailCreate()
    {
        // Compared before Auth is called, so a mismatch costs no request and leaves the fields as
        // typed.
        if (_inputCreatePassword.Text != _inputCreateConfirm.Text) MessageBoxConfirm.Notify("이메일_생성_비번다름");
        else _ = SignIn(() => Auth.Instance.CreateWithEmail(_inputCreateEmail.Text, _inputCreatePassword.Text));
    }

    public void OnClickLogOut()
    {
        UIManager.Instance.Push<MessageBoxConfirm>()?.Setup(MessageBoxType.OkCancel, "옵션팝업_로그아웃", LogOut);

        // The tap on log-out changes nothing yet; this runs only when the message box calls it.
        void LogOut()
        {
            Auth.Instance.Logout();
            ShowSignIn();
        }
    }

    /// <summary>
    /// A second tap on the same button closes its panel. The other panel is closed in either case,
    /// so the two are not open together.
    /// </summary>
    private static void Toggle(SceneObject panel, SceneObject other)
    {
        panel.SetActive(!panel.ActiveSelf);
        other.SetActive(false);
    }

    private void ClearEmail()
    {
        _goEmailLoginPopup.SetActive(false);
        _goEmailCreatePopup.SetActive(false);
        _inputLoginEmail.Text = "";
        _inputLoginPassword.Text = "";
        _inputCreateEmail.Text = "";
        _inputCreatePassword.Text = "";
        _inputCreateConfirm.Text = "";
    }

    /// <summary>
    /// Serves both the log-out and a failed attempt. The providers are read anew on each call.
    /// </summary>
    private void ShowSignIn()
    {
        isFinish = false;
        var outside = OutsideServices.Current;
        Show(outside.Providers.ContainsKey(LoginType.GOOGLE), _goGoogleLogin);
        Show(outside.Providers.ContainsKey(LoginType.FACEBOOK), _goFacebookLogin);
        // Apple's buttons stay hidden whatever the providers hold; email needs Firebase and a
        // build version other than "Live".
        Hide(_goAppleLogin);
        Show(outside.Firebase != null && BuildSetting.buildVersion != "Live", _goButtonEmail);
        _goLogin.SetActive(true);
        Hide(_goTocuh, _goTextTouch.Object, _goLogout);
    }

    private static void Hide(params SceneObject[] parts) => Show(false, parts);

    private static void Show(bool on, params SceneObject[] parts)
    {
        foreach (var part in parts) part.SetActive(on);
    }

    private void SignIn(LoginType way, string line)
    {
        Log.Info(line);
        _ = SignIn(() => Auth.Instance.Login(way));
    }

    /// <param name="quietly">the way of the last time, tried by itself while the player looks at the title</param>
    private async Task SignIn(Func<Task<AccountInfo>> way, bool quietly = false)
    {
        // Held until the method ends, by success or failure. A quiet try gets null, which using
        // accepts, and so locks nothing.
        using var held = quietly ? null : ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        try
        {
            // Called inside the try, so that a way which throws before its first await is caught
            // too.
            await way();
            OnAuthSuccess();
        }
        catch (Exception e)
        {
            // Also when the page has tried it by itself: whoever cannot come back this way must be able to choose another.
            ShowSignIn();
            foreach (var failure in SignInFailure.PartsOf(e)) OnAuthFailed(failure);
        }
    }

    /// <summary>
    /// The counterpart of ShowSignIn: the login and touch parts that one shows, the other hides, so
    /// a part added to one belongs in both.
    /// </summary>
    private void OnAuthSuccess()
    {
        _goEmailLoginPopup.SetActive(false);
        _goEmailCreatePopup.SetActive(false);
        _goLogin.SetActive(false);
        Show(true, _goTocuh, _goTextTouch.Object, _goLogout);
        isFinish = true;
    }

    private void OnAuthFailed(Exception e)
    {
        Auth.Instance.SyncAuthFirebase();
        SignInFailure.Tell(e, ShowSignIn);
    }
}
