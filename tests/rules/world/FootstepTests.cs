using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FootstepTests : WorldTest
{
    static string Steps => string.Join(" ", Scenes.FindAll<AudioSource>().Where(s => s.IsPlaying && s.Clip!.Name.StartsWith("footstep")).Select(s => s.Clip!.Name.TrimEnd("012345".ToCharArray())));

    public FootstepTests() => Things.AddRange(SnowSenses.Create().Select((_, i) => (Func<SceneObject>)(() => SnowSenses.Create().ElementAt(i))));

    [Theory]
    [InlineData("Snow", "footstep_snow")]
    [InlineData("Wood", "footsteps_wood")]
    [InlineData("Rock", "footstep_rock")]
    [InlineData("", "footstep_generic")]
    [InlineData("Cloud", "")]
    public void TheGroundIsHeard(string ground, string sound)
    {
        Walk();
        Scenes.Find("Floor")!.Tag = ground;
        Hero.Run(false);
        var heard = new HashSet<string>();
        for (var i = 0; i < 30; i++)
        {
            Frames(1);
            heard.UnionWith(Steps.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        }
        Assert.Equal(sound, string.Join(" ", heard));
    }

    [Fact]
    public void WhoStandsOrFallsIsNotHeard()
    {
        Walk();
        Seconds(1);
        Assert.Equal("", Steps);
        Hero.Owner.Position = new(0, 50, 0);
        Hero.Run(false);
        Seconds(0.5f);
        Assert.Equal("", Steps);
    }
}
