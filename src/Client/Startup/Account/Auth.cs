using System.Globalization;

namespace Vantor.Client;

/// <summary>
/// The account that is signed in, and every way to get there. First somebody vouches for the player, then the game server
/// opens the account; a guest needs only the second. The player who belongs to the account comes with the game's start.
/// </summary>
public sealed class Auth : SingletonGameObject<Auth>
{
    private const string LastLoginKey = "LAST_LOGIN_TYPE";
    private const string FirebaseProvider = "firebase", GuestProvider = "guest";

    private static readonly (LoginType Login, LinkType Link, string Provider)[] Ways =
    [
        (LoginType.GOOGLE, LinkType.GOOGLE, "google.com"),
        (LoginType.GPGS, LinkType.GPGS, "playgames.google.com"),
        (LoginType.FACEBOOK, LinkType.FACEBOOK, "facebook.com"),
        (LoginType.APPLE, LinkType.APPLE, "apple.com"),
    ];

    private static OutsideServices Outside => OutsideServices.Current;
    private static Preferences Kept => World.Current.Device.Preferences;

    public AccountInfo? AuthUser { get; set; }
    public bool IsAuthenticated => AuthUser != null;
    /// <summary>0 when nobody is signed in.</summary>
    public long UserId => AuthUser?.Id ?? 0;
    /// <summary>
    /// Nobody vouches for the player. An account that was linked to a provider still lists the guest's sign-in as well.
    /// </summary>
    public bool IsGuest => IsKnownTo(GuestProvider) && !IsKnownTo(FirebaseProvider);

    private bool IsKnownTo(string provider) => AuthUser!.Providers.Exists(known => known.ProviderId == provider);

    public bool IsFirebaseSignedIn => Outside.Firebase?.CurrentUser != null;
    public LoginType GetLastLogin() => (LoginType)Kept.Number(LastLoginKey);

    /// <summary>The kind of system, as the server counts them.</summary>
    public static int Platform
    {
        get
        {
            if (OperatingSystem.IsWindows()) return 1;
            return OperatingSystem.IsMacOS() ? 2 : 3;
        }
    }

    public static string GetDeviceId() => World.Current.Device.Id;

    // ---- signing in ----

    public async Task<AccountInfo> Login(LoginType loginType)
    {
        AppTracker.SendEvent(APP_EVENT.Login_Start);
        AccountInfo account;
        if (loginType == LoginType.GUEST)
        {
            account = await RequestAuthenticate(GuestProvider, GetDeviceId(), idToken: null);
        }
        else
        {
            var credential = await AskProvider(loginType, "Unknown LoginType");
            account = await Authenticate(await Firebase.SignIn(credential));
        }
        Remember(loginType);
        return account;
    }

    /// <summary>For a player whom the vouching service still knows from the last time.</summary>
    public async Task<AccountInfo> LoginWithFirebase()
    {
        var user = Outside.Firebase?.CurrentUser ?? throw new LogInException(LoginInStatusCode.NotFirebaseSignedIn);
        return await Authenticate(user);
    }

    public async Task<AccountInfo> LoginWithEmail(string email, string password)
    {
        var account = await Authenticate(await Firebase.SignIn(new("password", email, password)));
        Remember(LoginType.EMAIL);
        return account;
    }

    public async Task<AccountInfo> CreateWithEmail(string email, string password)
    {
        await Firebase.CreateUser(email, password);
        return await LoginWithEmail(email, password);
    }

    private static IFirebaseAuth Firebase =>
        Outside.Firebase ?? throw new LogInException(LoginInStatusCode.Error, "this machine has no sign-in services");

    /// <param name="unknown">what to say when this machine has no such provider</param>
    private static async Task<Credential> AskProvider(LoginType way, string unknown)
    {
        var provider = Ways.FirstOrDefault(w => w.Login == way).Provider;
        if (provider == null || !Outside.Providers.TryGetValue(way, out var service))
        {
            throw new LogInException(LoginInStatusCode.Error, unknown);
        }
        return new(provider, await service.SignIn());
    }

    private async Task<AccountInfo> Authenticate(FirebaseUser user) =>
        await RequestAuthenticate(FirebaseProvider, user.UserId, await Firebase.GetIdToken());

    private static void Remember(LoginType way)
    {
        Kept.Set(LastLoginKey, (int)way);
        Kept.Save();
        Log.Info("LAST_LOGIN_TYPE: " + way);
    }

    /// <summary>Opens the account on the game server. Neither ids nor tokens are logged.</summary>
    public async Task<AccountInfo> RequestAuthenticate(string provider, string providerUid, string? idToken)
    {
        Log.Info("request authenticate. ProviderId: " + provider);
        var start = StartRequest();
        var request = new Authenticate
        {
            ProviderId = provider,
            ProviderUid = providerUid,
            IdToken = idToken,
            FcmToken = Data.FcmToken,
            MCC = start.MCC,
            Store = start.Store,
            OS = start.OS,
            UDID = start.UDID,
            LangType = start.LangType,
        };
        var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.Authenticate>("auth/authenticate", request);
        if (answer == null) throw new LogInException(LoginInStatusCode.AuthFailed, "no answer");
        if (answer.ResultCode != ProtocolEnum.ResultCode.Success)
        {
            var status = answer.ResultCode switch
            {
                ProtocolEnum.ResultCode.BlockedAccount => LoginInStatusCode.BlockedAccount,
                ProtocolEnum.ResultCode.WithdrawalAccount => LoginInStatusCode.WithdrawalAccount,
                _ => LoginInStatusCode.AuthFailed,
            };
            throw new LogInException(status, $"{answer.ResultCode} {answer.ErrorMessage}", answer.AccountInfo);
        }

        Log.Info("Authenticate Sucess.");
        AuthUser = answer.AccountInfo ?? throw new LogInException(LoginInStatusCode.AuthFailed, "no account");
        if (answer.IsNewAccount) AppTracker.SendEvent(APP_EVENT.Registration, provider);
        Data.JWT = answer.AccessToken;
        return AuthUser;
    }

    /// <summary>The request with which the game starts, filled with what this device says of itself.</summary>
    public static GameStart StartRequest() => new()
    {
        MCC = int.Parse(GetMCC.GetMCCStr(), CultureInfo.InvariantCulture),
        Store = Define.Store.GooglePlay,
        OS = Platform,
        UDID = GetDeviceId(),
        LangType = StringHelper.Language,
    };

    // ---- linking ----

    public async Task<List<LinkInfo>> Link(LinkType linkType)
    {
        if (!IsAuthenticated) throw new LogInException(LoginInStatusCode.NotAuthenticated);

        var way = Ways.FirstOrDefault(w => w.Link == linkType).Login;
        var credential = await AskProvider(way, "Unknown LinkType");

        FirebaseUser user;
        if (IsGuest && linkType != LinkType.APPLE)
        {
            // Nobody has vouched for a guest yet: from now on this provider does.
            user = await Firebase.SignIn(credential);
            await RequestLinkProvider(FirebaseProvider, user.UserId, await Firebase.GetIdToken());
        }
        else
        {
            if (!IsFirebaseSignedIn) throw new LogInException(LoginInStatusCode.LinkFailed);
            user = await Firebase.Link(credential);
        }

        Remember(way);
        return GetLinkedList(user);
    }

    public async Task<AccountInfo> RequestLinkProvider(string provider, string providerUid, string? idToken)
    {
        Log.Info("request link provider. ProviderId: " + provider);
        var request = new LinkProvider { ProviderId = provider, ProviderUid = providerUid, IdToken = idToken };
        var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.LinkProvider>("auth/link-provider", request);
        switch (answer?.ResultCode)
        {
            case ProtocolEnum.ResultCode.Success when answer.AccountInfo != null:
                AuthUser = answer.AccountInfo;
                AppTracker.SendEvent(APP_EVENT.Registration, provider);
                return AuthUser;
            case ProtocolEnum.ResultCode.AlreadyProviderLinked:
                throw new LogInException(LoginInStatusCode.AlreadyProviderLinked);
            default:
                throw new LogInException(LoginInStatusCode.LinkFailed, $"{answer?.ResultCode} {answer?.ErrorMessage}");
        }
    }

    public List<LinkInfo> GetLinkedList()
    {
        if (AuthUser == null || Outside.Firebase?.CurrentUser is not { } user) return [];
        return GetLinkedList(user);
    }

    public static List<LinkInfo> GetLinkedList(FirebaseUser firebaseUser) =>
        [.. firebaseUser.Providers.Select(p => new LinkInfo(LinkOf(p.Provider), p.UserId))];

    private static LinkType LinkOf(string provider) => Ways
        .Where(way => way.Provider == provider)
        .Select(way => way.Link)
        .FirstOrDefault(LinkType.UNKNOWN);

    // ---- leaving ----

    /// <summary>Drops what the vouching service remembers when it belongs to somebody else than the account.</summary>
    public void SyncAuthFirebase()
    {
        if (Outside.Firebase?.CurrentUser is not { } user) return;
        bool fits = AuthUser != null
            ? AuthUser.Providers.Exists(p => p.ProviderId == FirebaseProvider && p.ProviderUid == user.UserId)
            : GetLastLogin() > LoginType.GUEST;
        if (!fits) Outside.Firebase.SignOut();
    }

    public void Logout()
    {
        foreach (var provider in Outside.Providers.Values) provider.SignOut();
        Outside.Firebase?.SignOut();
        AuthUser = null;
        // The next player on this machine must not speak with this one's token.
        Data.JWT = null;
        Kept.Set(LastLoginKey, (int)LoginType.NONE);
        Kept.Save();
    }

    /// <summary>Asks the server to give the account up; it can be taken back for some days.</summary>
    public async Task<ProtocolEnum.ResultCode> Withdrawal()
    {
        if (AuthUser == null) throw new TaskCanceledException();
        Log.Info("request withdrawal.");
        return await Ask<LocalResponse.Withdrawal>($"auth/account/{AuthUser.Id}/withdrawal", new Withdrawal());
    }

    /// <summary>Also for an account that could not sign in because it was given up.</summary>
    public Task<ProtocolEnum.ResultCode> CancelWithdrawal(long userId)
    {
        Log.Info("request cancel withdrawal.");
        return Ask<LocalResponse.CancelWithdrawal>($"auth/account/{userId}/cancel-withdrawal", new CancelWithdrawal());
    }

    private static async Task<ProtocolEnum.ResultCode> Ask<TAnswer>(string path, RequestHeader request)
        where TAnswer : ResponseHeader
    {
        var answer = await NetworkManager.Instance.RequestPromise<TAnswer>(path, request);
        return answer?.ResultCode ?? ProtocolEnum.ResultCode.Fail;
    }
}
