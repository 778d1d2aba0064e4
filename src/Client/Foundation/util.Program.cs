/*
 * Lets callers end the game without reaching for the world.
 */
namespace Vantor.Client;

public static partial class util
{
    public static void ApplicationQuit() => World.Current.Quit();
}
