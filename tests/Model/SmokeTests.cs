/*
 * Passes once this project builds and its tests are found.
 */
namespace Vantor.Model.Tests;

public class SmokeTests
{
    [Fact]
    public void Runs() { }
}
