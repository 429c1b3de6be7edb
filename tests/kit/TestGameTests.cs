/*
 * Disposal of the game throws while the exception from Assert.Fail is still on its way out, so the
 * surviving one must carry both messages.
 */
using Engine;
using Xunit.Sdk;

namespace Tests;

public class TestGameTests
{
    [Fact]
    public void ItsComplaintsDoNotHideWhatTheTestComplainedOf()
    {
        var thrown = Assert.ThrowsAny<XunitException>(static () =>
        {
            using var game = new TestGame();
            Log.Error("The sky is missing.");
            Assert.Fail("He never arrived.");
        });
        Assert.Contains("The sky is missing.", thrown.Message);
        Assert.Contains("He never arrived.", thrown.Message);
    }
}
