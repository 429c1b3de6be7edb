/*
 * Plays the story of the Skae world with a Traveller instead of single taps, first from the start
 * up to the flame bird, then from a bookmark at that step until Ysolde is played alone. Both tests
 * end by requiring that the game gave no warnings.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The fire world from its first step until Ysolde is alone.</summary>
public class AshRoadTests
{
    [Theory, Played, Long]
    public void TwoStrangersFindABowAndAGentleman(bool inWindow)
    {
        using var game = PlayedGame.Start("Skae", inWindow);
        (game.HasLessons, game.FramesToAPicture) = (true, 600);
        // A fixed seed makes this long run draw the same chances each time.
        Chance.Seed(1);
        var traveller = new Traveller(game, Skill.Average) { World = "Skae", Album = inWindow ? new(game, "skae-1") : null };
        traveller.PlayUpTo("06_FaceTheFlameBird");
        Terminal.Say($"{traveller.Diary}");
        Assert.Empty(game.Warnings.Distinct());
    }

    [Fact]
    public void SheTakesJoryAndYsoldeGoesOn()
    {
        using var game = new Bookmark("Skae", "06_FaceTheFlameBird", "TP_Ridge", Level: 3, Gear: 3).Open();
        var traveller = new Traveller(game, Skill.Good) { World = "Skae" };
        // All three must hold at once: control is free, the companion is played and no step is
        // pending; otherwise the key below might move nobody.
        traveller.PlayUntil(static () => Shown.IsFree && WorldGame.IsCompanionPlayed && Shown.Step == null);
        var start = Shown.Place;
        game.Hold(Keyboard.W, () => game.Wait(1));
        // One second of walking must carry her at least 2 units, which proves she can be steered,
        // and at most 9, which rules out a jump to another place.
        Assert.InRange(System.Numerics.Vector3.Distance(start, Shown.Place), 2, 9);
        Assert.Empty(game.Warnings.Distinct());
    }
}
