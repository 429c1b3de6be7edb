/*
 * Runs the inherited Fumble in many arenas and judges the fights that came to an end and the
 * screens collected in Seen. A fixed seed goes with each run, so a failure can be played again.
 * The last test relies on this and compares two runs of the same arena.
 */
namespace Tests;

public class RestlessHandsTests : RestlessHandsTest
{
    const int Minutes = 30;

    [Theory]
    [InlineData("Arena", 1)]
    [InlineData("ArenaUlgrot", 3, "KillQTE", "SaveMePopup")]
    [InlineData("ArenaIceGolem", 3, "SaveMePopup")]
    [InlineData("ArenaFrisel", 4, "FightBoostPopup", "Throw", "SaveMePopup")]
    [InlineData("ArenaMurkjaw", 5, "SpamBubbles", "SaveMePopup")]
    public void BreakNothingInHalfAnHour(string arena, int seed, params string[] alsoSeen)
    {
        var fights = Fumble(arena, seed, Minutes, ["RewardPage", .. alsoSeen]).Count;
        // Asks for one finished fight in five minutes, so at least 6 in 30.
        Assert.True(fights >= Minutes / 5, $"Only {fights} fights came to their end.");
        // Except leaves the expected names that never turned up. For ArenaUlgrot these are the
        // three common ones with KillQTE and SaveMePopup.
        Assert.Empty(((string[])["Cutscene", "PausePopup", "RewardPage", .. alsoSeen]).Except(Seen));
    }

    /// <summary>
    /// Pairs the arena's name without its "Arena" prefix with one screen that has to be seen there.
    /// </summary>
    public static TheoryData<string, string> TheOtherMeetings => new()
    {
        { "Prologue", "Fight" }, { "RunicWolf", "Fight" }, { "Marauder", "Fight" }, { "Ambush", "KillQTE" }, { "Ranger", "KillQTE" },
        { "RearGuard", "SaveMePopup" }, { "Satchel", "Throw" }, { "StarSeller", "Fight" }, { "Scout", "Fight" },
        { "Vilemaw", "SpamBubbles" },
    };

    [Theory, MemberData(nameof(TheOtherMeetings))]
    public void BreakNothingInTheOtherBattlesEither(string meeting, string alsoSeen)
    {
        Assert.NotEmpty(Fumble("Arena" + meeting, seed: 6, minutes: 15, alsoSeen));
        Assert.Contains(alsoSeen, Seen);
    }

    /// <summary>Whatever was played before, in the same process too.</summary>
    [Theory]
    [InlineData("ArenaUlgrot"), InlineData("ArenaPitHound"), InlineData("ArenaKelmar"), InlineData("ArenaSkae")]
    public void DoTheSameWithTheSameSeed(string arena)
    {
        var ends = Fumble(arena, seed: 5, minutes: 5);
        Assert.NotEmpty(ends);
        // Another arena is played and disposed of in between, so anything it left behind in static
        // state would show as a difference in the second run.
        using (var another = new RestlessHandsTests()) another.Fumble("ArenaMurkjaw", seed: 6, minutes: 1);
        using var again = new RestlessHandsTests();
        Assert.Equal(ends, again.Fumble(arena, seed: 5, minutes: 5));
    }
}
