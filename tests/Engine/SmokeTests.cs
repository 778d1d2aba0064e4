/*
 * Passes once the test project builds, loads and runs.
 */
namespace Vantor.Engine.Tests;

public class SmokeTests
{
    [Fact]
    public void Runs() { }
}
