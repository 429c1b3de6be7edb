using Engine;
using Wyrmbinder;

namespace Tests;

public class PlayTimeTests : WorldTest
{
    [Fact]
    public void OnlyTimeInFrontCountsAndEachWorldHasItsOwn()
    {
        Walk();
        var counter = Wyrmbinder_PlayTimeCounter.Instance!;
        Seconds(2);
        Walk("Kelmar");
        Seconds(5);
        Host.Minimised = true;
        Seconds(20);
        Host.Minimised = false;
        Seconds(3);
        Assert.Equal((3, 8), (MathF.Round(counter.GetSessionTime()), MathF.Round(counter.GetWorldSessionPlayTime(WorldType.KELMAR))));
        // A second beginning loses nothing.
        counter.Owner.Send(Messages.OnSessionBegin);
        Assert.Equal(10, counter.GetPlayTime(), 0.3f);

        Game.End();
        Walk();
        Assert.Equal(10, Wyrmbinder_PlayTimeCounter.Instance!.GetPlayTime(), 0.3f);
        Assert.Equal(8, Preferences.Get("wrd_tm_KELMAR", 0f), 0.3f);
        Assert.Equal(2, Preferences.Get("wrd_tm_FRISEL", 0f), 0.3f);
    }
}
