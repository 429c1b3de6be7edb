/*
 * Plays the hero up to a closed way and checks that a line of dialogue comes up and that he ends
 * on the side he came from. A Bookmark opens the game at the given quest and gate; the hero is
 * then set down before the blocker, walks at it with W held, and the dialogue is skipped line by
 * line before his place is judged.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class ClosedWayTests
{
    /// <summary>Leaves pictures of who says it, if there is a screen.</summary>
    [Theory]
    [InlineData("Frisel", "09_FellTheDeadTrunk", "TP_OldWood", "13_HalfABridge")]
    [InlineData("Frisel", "15_ScareTheCrows", "TP_MaraudersBank", "17_NobodyOpens")]
    [InlineData("Frisel", "22_PickFrostberries", "TP_HighPass", "30_Sealed")]
    [InlineData("Kelmar", "07_FindTheBottleMaps", "TP_PalmCoast", "10_NoDoorbell")]
    [InlineData("Kelmar", "13_LowerTheChain", "TP_BaseCamp", "23_HalfACliff")]
    [InlineData("Skae", "03_BreakTheOldJars", "TP_Ridge", "07_Barred")]
    [InlineData("Skae", "07_FollowTheFlameBird", "TP_Ridge", "13_FromBelow")]
    public void SomebodySaysWhyItIsClosedAndTurnsRound(string world, string quest, string gate, string name)
    {
        using var game = new Bookmark(world, quest, gate).Open(inWindow: PlayedAttribute.NoScreen == null);
        game.ComeBackToTheWorld();

        // Single makes the test fail if no blocker, or more than one, has this name.
        var line = Scenes.FindAll<PathBlocker>(inactiveToo: true).Single(way => way.Owner.Name == name).Owner;
        var (hero, cam) = (WorldGame.Instance.PlayerTransform, WorldGame.Instance.Cam);
        var before = line.Position - 5 * line.Forward;
        // The ray starts 4 above the blocker's height and reaches 12 down, so ground from 4 above
        // to 8 below is found. With none there, the test fails here.
        before.Y = Physics.Ray(before + 4 * System.Numerics.Vector3.UnitY, -System.Numerics.Vector3.UnitY, 12, cam.groundLayer)!.Value.Point.Y;
        (hero.Position, hero.Rotation) = (before, line.Rotation);
        cam.Restore(0, bInstantRestore: true);
        game.Wait(1.5f);
        game.Hold(Keyboard.W, () => game.Until(static () => DialogsManager.Instance.LineOnScreen != null, within: 4, name));
        game.Wait(1);
        if (PlayedAttribute.NoScreen == null) game.TakePicture($"closed/{name}");
        while (DialogsManager.Instance.LineOnScreen != null)
        {
            game.Wait(0.4f);
            DialogsManager.Instance.SkipDialog();
        }
        game.Wait(1);
        // He began at about -5 on the blocker's own Z axis, so anything from -0.5 up means that he
        // stands in the line or has passed it.
        Assert.True(WorldGame.CanInteractWithWorld && line.PointToLocal(hero.Position).Z < -0.5f, $"{hero.Position} before {line.Position}");
    }
}
