/*
 * Links the account to an outside provider, signs it out, or gives it up. Link and Withdrawal run
 * as tasks nobody awaits, so each catches its own failures and reports them to the player, holding
 * a screen lock meanwhile. A successful link only redraws the provider buttons, whereas logging
 * out and a successful withdrawal both sign out first and then restart through Leave.
 */
namespace Vantor.Client;

// The account: who else may vouch for it, leaving it, and giving it up.
public sealed partial class LobbyOptionPopup
{
    /// <summary>
    /// Link is looked up among the account's links, Login among the providers of this machine. A
    /// new pair needs a button at the same index, or SetPlatform reads past the end of the button
    /// array.
    /// </summary>
    private static readonly (LinkType Link, LoginType Login)[] Providers =
    [
        (LinkType.GOOGLE, LoginType.GOOGLE),
        (LinkType.FACEBOOK, LoginType.FACEBOOK),
    ];

    private SceneObject _goButtons = null!;
    private SceneObject[] _goPlatformButton = [];   // in the order of the list above

    /// <summary>Shows which providers lead to the account. Those that this machine lacks are not offered.</summary>
    private void SetPlatform()
    {
        foreach (var (i, (link, login)) in Providers.Index())
        {
            bool connected = IsLinked(link);
            _goPlatformButton[i].SetActive(OutsideServices.Current.Providers.ContainsKey(login));
            _goPlatformButton[i].Find("Button_Connected")?.SetActive(connected);
            _goPlatformButton[i].Find("Button_Default")?.SetActive(!connected);
        }
        // Has to follow the loop, as it reads what the loop has just set: with no provider on
        // offer the whole group disappears.
        _goButtons.SetActive(Array.Exists(_goPlatformButton, button => button.ActiveSelf));
    }

    public void OnClickLinkGoogle() => LinkPlatform(LinkType.GOOGLE);
    public void OnClickLinkFacebook() => LinkPlatform(LinkType.FACEBOOK);

    private static bool IsLinked(LinkType type) => Auth.Instance.GetLinkedList().Exists(link => link.LinkType == type);

    private void LinkPlatform(LinkType type)
    {
        // A click on a provider that is already linked does nothing.
        if (!IsLinked(type)) _ = Link(type);
    }

    private async Task Link(LinkType type)
    {
        // Released when the method ends, whether the link succeeded or threw.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        try
        {
            var links = await Auth.Instance.Link(type);
            // A call that returns is not yet a success: the type must appear in the returned list.
            bool linked = links.Exists(link => link.LinkType == type);
            MessageBoxConfirm.Notify(linked ? "플랫폼_연동_성공" : "플랫폼_연동_실패");
            if (linked) SetPlatform();
        }
        catch (Exception e)
        {
            foreach (var failure in SignInFailure.PartsOf(e)) OnAuthFailed(failure);
        }
    }

    /// <summary>
    /// Narrows what the player is told. A LogInException with one of the four listed statuses, such
    /// as Canceled, is passed on as it is, and so is an exception of another type. A LogInException
    /// with a different status is replaced by LinkFailed.
    /// </summary>
    private static void OnAuthFailed(Exception e)
    {
        Auth.Instance.SyncAuthFirebase();
        // Whatever else a provider says: the player is still signed in, and has only not been linked.
        bool isOther = e is LogInException
        {
            Status: not (LoginInStatusCode.Canceled or LoginInStatusCode.BlockedAccount
                or LoginInStatusCode.WithdrawalAccount or LoginInStatusCode.AlreadyProviderLinked),
        };
        SignInFailure.Tell(isOther ? new LogInException(LoginInStatusCode.LinkFailed) : e, Leave);
    }

    private static void Leave() => _ = UISceneLoader.Restart();

    public void OnClickLogOut() => MessageBoxConfirm.Ask("옵션팝업_로그아웃", () =>
    {
        Auth.Instance.Logout();
        Leave();
    });

    public void OnClickWithDraw() => MessageBoxConfirm.Ask("옵션팝업_계정탈퇴_확인", () => _ = Withdrawal());

    private async Task Withdrawal()
    {
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        try
        {
            var result = await Auth.Instance.Withdrawal();
            if (result == ProtocolEnum.ResultCode.Success)
            {
                // Whoever comes back is asked for consent again.
                var kept = World.Current.Device.Preferences;
                // The key is built from the id of the signed-in user, so this comes before Logout.
                kept.Set(IntroAgreePopup.KeyOf(Auth.Instance.UserId), 0);
                kept.Save();
                Auth.Instance.Logout();
                Leave();
                return;
            }

            // Reached only without success, with the player still signed in. Two results have
            // texts of their own; the others share the failure text, with the result code on a
            // second line.
            Tell(result switch
            {
                ProtocolEnum.ResultCode.NotFoundAccount => "옵션팝업_계정탈퇴_계정없음",
                ProtocolEnum.ResultCode.AlreadyWithdrawal => "옵션팝업_계정탈퇴_이미탈퇴",
                _ => StringHelper.GetString("옵션팝업_계정탈퇴_탈퇴실패") + "\n" + result,
            });
        }
        catch (Exception e)
        {
            // A thrown error gives the same failure text, with its message in place of the code.
            Tell(StringHelper.GetString("옵션팝업_계정탈퇴_탈퇴실패") + "\n" + e.Message);
        }

        static void Tell(string text) => UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.OkCancel, text);
    }
}
