namespace Vantor.Client;

/// <summary>
/// For what is fetched without a request to the game server: a short trouble on the way costs a moment, not the start of
/// the game.
/// </summary>
internal static class Repeatedly
{
    private const int Repeats = 2;
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(.7);

    public static async Task<T> Try<T>(Func<Task<T>> fetch)
    {
        for (int left = Repeats; ; left--)
        {
            try { return await fetch(); }
            catch (Exception e) when (left > 0) { Log.Warning($"another try: {e.Message}"); }
            await World.Current.Outside(Task.Delay(Pause));
        }
    }
}
