/*
 * Passes once this project builds and its tests are found.
 */
namespace Vantor.Play.Tests;

public class SmokeTests
{
    [Fact]
    public void Runs() { }
}
