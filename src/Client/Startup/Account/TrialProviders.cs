/*
 * Stands in for the sign-in providers and the vouching service, all in memory. A TrialProvider
 * gives a proof or throws, as its outcome says; Auth wraps the proof in a credential for
 * TrialFirebase, which derives the user id from it. Link builds on the current user, so a sign-in
 * must come first.
 */
namespace Vantor.Client;

/// <summary>How a stand-in for an outside service answers.</summary>
public enum TrialOutcome { Accept, Cancel, Fail }

/// <summary>A provider that does as it is told.</summary>
public sealed class TrialProvider(LoginType way, TrialOutcome outcome) : ISignInProvider
{
    /// <summary>
    /// The proof depends only on way and device, so signing in again leads to the same user. Being
    /// async, a failure surfaces when the task is awaited.
    /// </summary>
    public async Task<string> SignIn() => outcome switch
    {
        TrialOutcome.Accept => $"{way}:{Auth.GetDeviceId()}",
        TrialOutcome.Cancel => throw new LogInException(LoginInStatusCode.Canceled, $"Canceled to sign into {way}"),
        _ => throw new LogInException(LoginInStatusCode.Error, $"Failed to sign into {way}."),
    };

    public void SignOut() { }
}

/// <summary>Believes every proof. Addresses keep their passwords while the program runs.</summary>
public sealed class TrialFirebase : IFirebaseAuth
{
    private readonly Dictionary<string, string> _passwords = [];

    public FirebaseUser? CurrentUser { get; private set; }

    public async Task<FirebaseUser> SignIn(Credential credential)
    {
        // Here Proof holds the address, which CreateUser must have registered before.
        if (credential.Provider == "password")
        {
            if (!_passwords.TryGetValue(credential.Proof, out var password)) throw new FirebaseException(AuthError.UserNotFound);
            if (password != credential.Password) throw new FirebaseException(AuthError.WrongPassword);
        }
        // A proof GOOGLE:d1 gives the user id trial:GOOGLE:d1. The new user lists this provider
        // alone, without ties that Link added earlier.
        return CurrentUser = new("trial:" + credential.Proof, [(credential.Provider, credential.Proof)]);
    }

    public async Task<FirebaseUser> CreateUser(string email, string password)
    {
        if (!email.Contains('@')) throw new FirebaseException(AuthError.InvalidEmail);
        if (password.Length == 0) throw new FirebaseException(AuthError.MissingPassword);
        // Comes last, so a refused address or password leaves no entry.
        if (!_passwords.TryAdd(email, password)) throw new FirebaseException(AuthError.EmailAlreadyInUse);
        return CurrentUser = new("trial:" + email, [("password", email)]);
    }

    public async Task<FirebaseUser> Link(Credential credential)
    {
        var user = CurrentUser ?? throw new FirebaseException(AuthError.UserNotFound);
        bool isLinked = user.Providers.Any(known => known.Provider == credential.Provider);
        if (isLinked) throw new FirebaseException(AuthError.ProviderAlreadyLinked);
        // The user id stays the same; only the list of providers grows.
        return CurrentUser = user with { Providers = [.. user.Providers, (credential.Provider, credential.Proof)] };
    }

    public Task<string> GetIdToken() => Task.FromResult("trial-token");

    public void SignOut() => CurrentUser = null;
}
