/*
 * Opens the world at two neighbouring quests, places the hero before the scarecrow and checks
 * whether it stands or lies. The camera is restored at once and two seconds pass before the
 * picture and the check.
 */
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ScarecrowTests
{
    /// <summary>Leaves pictures, if there is a screen.</summary>
    [Theory, InlineData("16_FindTheDynamite", true), InlineData("17_BlowUpTheFence", false)]
    public void ItStandsUntilTheDynamiteIsFoundAndLiesFromThenOn(string quest, bool stands)
    {
        using var game = new Bookmark("Frisel", quest, "TP_MaraudersBank").Open(inWindow: PlayedAttribute.NoScreen == null);
        game.ComeBackToTheWorld();
        var (hero, before) = (WorldGame.Instance.PlayerTransform, River.Scarecrow.Moved(4.4f, 4.6f, 200));
        (hero.Position, hero.Rotation) = (before.OnGround(), Angles.Turn(before.Yaw));
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
        game.Wait(2);
        if (PlayedAttribute.NoScreen == null) game.TakePicture($"scarecrow/{quest}");
        // Upright means leaning by less than about 26 degrees, where the up vector's Y falls to
        // 0.9.
        Assert.Equal(stands, game.Find("Scarecrow").Up.Y > 0.9f);
    }
}
