namespace Vantor.Client;

/// <summary>The account number that a developer typed in to sign in with. The player is <see cref="UserInfo"/>.</summary>
public sealed class User : Singleton<User>
{
    public sealed class AccountPart
    {
        public long sequenceID;
        public int platformCode => 0;
    }

    public readonly AccountPart Account = new();
}
