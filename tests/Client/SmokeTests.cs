/*
 * Passes whenever the test assembly loads, since its body is empty.
 */
namespace Vantor.Client.Tests;

public class SmokeTests
{
    [Fact]
    public void Runs() { }
}
