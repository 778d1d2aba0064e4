/*
 * Turns a failed sign-in into a message box and, for some account states, into a next step. The
 * public Tell chooses by exception type and hands a LogInException to the private Tell, which
 * chooses by status. There a blocked account, a declined recovery or an unlisted status logs the
 * player out and then runs the caller's signedOut, while the two link failures leave the session
 * alone. Accepting recovery leads to Recover, which signs out only after a success.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>What a player reads when a sign-in did not work, and what can be done about it.</summary>
public static class SignInFailure
{
    /// <summary>A provider may give several reasons at once; each is told.</summary>
    public static IEnumerable<Exception> PartsOf(Exception e) =>
        e is AggregateException several ? several.Flatten().InnerExceptions : [e];

    /// <param name="signedOut">run when nobody is signed in any more</param>
    public static void Tell(Exception e, Action? signedOut = null)
    {
        switch (e)
        {
            case RequestFailedException:
                return;   // told already by whoever talks to the server

            // Has to stand before the general LogInException case: there a Canceled status would
            // reach the default branch and sign the player out. A TaskCanceledException lands here
            // too, as it derives from OperationCanceledException.
            case OperationCanceledException or LogInException { Status: LoginInStatusCode.Canceled }:
                Log.Info($"Login Canceled: {e.Message}");
                MessageBoxConfirm.Notify("플랫폼_로그인_취소");
                return;

            case FirebaseException firebase:
                Log.Info($"Firebase Failed: AuthError. {firebase.ErrorCode}");
                // Listed codes become text keys; any other code shows the exception's own message.
                MessageBoxConfirm.Notify(firebase.ErrorCode switch
                {
                    AuthError.EmailAlreadyInUse => "플랫폼_링크_이메일사용중",
                    AuthError.InvalidEmail => "플랫폼_링크_이메일형태오류",
                    AuthError.WrongPassword => "플랫폼_링크_비밀번호오류",
                    AuthError.UserNotFound => "플랫폼_링크_계정없음",
                    AuthError.ProviderAlreadyLinked or AuthError.CredentialAlreadyInUse => "플랫폼_링크_이미다른계정에연결",
                    AuthError.MissingPassword => "플랫폼_링크_비밀번호누락",
                    _ => e.Message,
                });
                return;

            // The variable's type picks the private overload. Typed as Exception, the call would
            // come back here without end.
            case LogInException refused:
                Tell(refused, signedOut);
                return;

            case UnreadableFileException:
                Log.Error(e.Message);
                MessageBoxConfirm.Notify("DataError");
                return;

            default:
                Log.Error("Login Failed", e);
                MessageBoxConfirm.Notify(e.Message);
                return;
        }
    }

    private static void Tell(LogInException e, Action? signedOut)
    {
        switch (e.Status)
        {
            case LoginInStatusCode.AlreadyProviderLinked:
                MessageBoxConfirm.Notify("플랫폼_링크_이미다른계정에연결");
                return;

            case LoginInStatusCode.LinkFailed:
                MessageBoxConfirm.Notify("플랫폼_링크_실패");
                return;

            case LoginInStatusCode.BlockedAccount:
                // The invariant culture keeps the Gregorian year whatever the device's calendar.
                // Without block details this is null, and the box is still asked for.
                var end = e.AccountInfo?.Block?.EndDate.ToString("yyyy.MM.dd", CultureInfo.InvariantCulture);
                Open(MessageBoxType.Ok, "계정블록_안내", ok: null, cancel: null, end);
                // Runs at once, without waiting for the box to be answered.
                SignOut();
                return;

            case LoginInStatusCode.WithdrawalAccount:
                if (e.AccountInfo is not { WithdrawalGraceDate: { } until } account) return;
                // To the minute: in whole days, the seven that were promised would be six at once.
                var left = StringHelper.FormattedTimeSpanDayPart(until - Now);
                // Cancel signs out directly; OK only hands SignOut to Recover, which decides
                // whether it is used.
                Open(MessageBoxType.OkCancel, "계정복구_안내", () => _ = Recover(account.Id, SignOut), SignOut, left);
                return;

            default:
                MessageBoxConfirm.Notify(e.Message);
                SignOut();
                return;
        }

        // Logs out first, so that signedOut already finds nobody signed in.
        void SignOut()
        {
            Auth.Instance.Logout();
            signedOut?.Invoke();
        }
    }

    /// <summary>Takes a withdrawal back. The player then signs in anew.</summary>
    private static async Task Recover(long account, Action signOut)
    {
        // Held across the await and let go on every way out, exceptions included.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet);
        try
        {
            var result = await Auth.Instance.CancelWithdrawal(account);
            var text = result switch
            {
                ProtocolEnum.ResultCode.Success => "계정복구_복구성공",
                ProtocolEnum.ResultCode.NotFoundAccount => "계정복구_계정없음",
                ProtocolEnum.ResultCode.NotWithdrawal => "계정복구_탈퇴안됨",
                ProtocolEnum.ResultCode.CannotCancelWithdrawal => "계정복구_복구불가능",
                _ => "계정복구_복구실패",
            };
            // Other results give the box no action for OK, so the session stays as it was.
            bool isDone = result == ProtocolEnum.ResultCode.Success;
            Open(MessageBoxType.Ok, text, ok: isDone ? signOut : null, cancel: null);
        }
        catch (RequestFailedException) { }   // told already
    }

    private static void Open(MessageBoxType type, string text, Action? ok, Action? cancel, params object?[] args) =>
        UIManager.Instance.PushPopup<MessageBoxConfirm>()?.SetupParamMsg(type, text, ok, cancel, title: null, args);
}
