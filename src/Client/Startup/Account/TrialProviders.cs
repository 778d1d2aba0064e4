namespace Vantor.Client;

public enum TrialOutcome { Accept, Cancel, Fail }

/// <summary>A provider that does as it is told.</summary>
public sealed class TrialProvider(LoginType way, TrialOutcome outcome) : ISignInProvider
{
    public Task<string> SignIn() => outcome switch
    {
        TrialOutcome.Accept => Task.FromResult($"{way}:{Auth.GetDeviceId()}"),
        TrialOutcome.Cancel => Task.FromException<string>(new LogInException(LoginInStatusCode.Canceled, $"Canceled to sign into {way}")),
        _ => Task.FromException<string>(new LogInException(LoginInStatusCode.Error, $"Failed to sign into {way}.")),
    };

    public void SignOut() { }
}

/// <summary>Believes every proof. Addresses keep their passwords while the program runs.</summary>
public sealed class TrialFirebase : IFirebaseAuth
{
    private readonly Dictionary<string, string> _passwords = [];

    public FirebaseUser? CurrentUser { get; private set; }
    public event Action? StateChanged;

    public Task<FirebaseUser> SignIn(Credential credential)
    {
        if (credential.Provider == "password" && Refuse(credential) is { } error) return Task.FromException<FirebaseUser>(new FirebaseException(error, error.ToString()));
        return Become(new("trial:" + credential.Proof, [(credential.Provider, credential.Proof)]));
    }

    private AuthError? Refuse(Credential credential) => !_passwords.TryGetValue(credential.Proof, out var password) ? AuthError.UserNotFound : password != credential.Password ? AuthError.WrongPassword : null;

    public Task<FirebaseUser> CreateUser(string email, string password)
    {
        var error = !email.Contains('@') ? AuthError.InvalidEmail : password.Length == 0 ? AuthError.MissingPassword : _passwords.ContainsKey(email) ? AuthError.EmailAlreadyInUse : AuthError.None;
        if (error != AuthError.None) return Task.FromException<FirebaseUser>(new FirebaseException(error, error.ToString()));
        _passwords[email] = password;
        return Become(new("trial:" + email, [("password", email)]));
    }

    public Task<FirebaseUser> Link(Credential credential) =>
        CurrentUser is not { } user ? Task.FromException<FirebaseUser>(new FirebaseException(AuthError.UserNotFound, "nobody is signed in"))
        : user.Providers.Any(p => p.Provider == credential.Provider) ? Task.FromException<FirebaseUser>(new FirebaseException(AuthError.ProviderAlreadyLinked, "already linked"))
        : Become(user with { Providers = [.. user.Providers, (credential.Provider, credential.Proof)] });

    public Task<string> GetIdToken() => Task.FromResult("trial-token");
    public void SignOut() { CurrentUser = null; StateChanged?.Invoke(); }

    private Task<FirebaseUser> Become(FirebaseUser user)
    {
        CurrentUser = user;
        StateChanged?.Invoke();
        return Task.FromResult(user);
    }
}
