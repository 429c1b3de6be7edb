using Engine;
using Wyrmbinder;

namespace Tests;

public class PlayTimeTests : WorldTest
{
    [Fact]
    public void OnlyTimeInFrontCountsAndEachWorldHasItsOwn()
    {
        Walk();
        var counter = Wyrmbinder_PlayTimeCounter.GetOrCreate()!;
        Walk("Kelmar");
        Seconds(5);
        Host.Minimised = true;
        Seconds(20);
        Host.Minimised = false;
        Seconds(3);
        Assert.Equal(8, counter.GetPlayTime(), 0.3f);

        Game.End();
        Walk();
        Assert.Equal(8, Wyrmbinder_PlayTimeCounter.GetOrCreate()!.GetPlayTime(), 0.3f);
        Assert.Equal(8, Preferences.Get("wrd_tm_KELMAR", 0f), 0.3f);
        Assert.Equal(0, Preferences.Get("wrd_tm_FRISEL", 0f));
    }
}
