/*
 * Passes over the film: Setup ignores the file and runs finish at once.
 */
namespace Vantor.Client;

/// <summary>The opening film.</summary>
[UIResourceKey("MainOpeningMoviePage")]
public sealed class MainOpeningMoviePage : UIBasePage
{
    public void Setup(string file, Action? finish) => finish?.Invoke();
}
