/*
 * Holds one empty test, which passes once the assembly runs.
 */
namespace Vantor.Server.Tests;

public class SmokeTests
{
    [Fact]
    public void Runs() { }
}
