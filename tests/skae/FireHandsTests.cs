using Content;
using Content.Skae;
using Engine;

namespace Tests;

public class FireHandsTests : RestlessHandsTest
{
    [Theory]
    [InlineData("Ember", "Fight"), InlineData("Hounds", "KillQTE"), InlineData("PitHound", "SaveMePopup"), InlineData("Specter", "SaveMePopup"), InlineData("DailyHound", "Fight")]
    [InlineData("Sentry", "Fight"), InlineData("Hunter", "Fight"), InlineData("Watch", "SaveMePopup"), InlineData("EternalKing", "SaveMePopup"), InlineData("DailyKing", "SaveMePopup")]
    public void BreakNothingInTheCinders(string meeting, string alsoSeen)
    {
        Assert.NotEmpty(Fumble("Arena" + meeting, seed: 7, minutes: 15, alsoSeen));
        Assert.Contains(alsoSeen, Seen);
    }

    /// <summary>Who fumbles hardly wounds a knight. So he has the best of gear.</summary>
    [Fact]
    public void NorWhilePikemenAreFinished()
    {
        Scenes.Register("ArenaPikemen", static () => Rings.Ash.With(static at => EternalKnight.WithAFriend.Roaming("watch", at), gear: 12));
        Assert.NotEmpty(Fumble("ArenaPikemen", seed: 7, minutes: 15, "KillQTE"));
        Assert.Contains("KillQTE", Seen);
    }
}
