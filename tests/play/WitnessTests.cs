/*
 * Plays a fight and a talk with a Witness called between the frames, and checks that it reports
 * faults in the picture and keeps silent when nothing is wrong. Each test first expects an empty
 * Seen, then spoils the scene on purpose and looks for the matching words. The witness looks only
 * while the game runs, so a change has to be followed by a wait.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Who looks for faults has to see them.</summary>
public class WitnessTests
{
    [Fact]
    public void AtAFightItSeesWhatHidesTheHeroAndWhoeverStrikes()
    {
        using var game = PlayedGame.Start("ArenaHungryWolf", inWindow: false);
        game.Until(static () => Shown.Mode == GameplaysManager.GameplayTypes.Fight && Shown.Page == "IngamePage", within: 30);
        game.Wait(2);
        var witness = Look();
        Assert.Empty(witness.Seen);

        var (eye, hero) = (Camera.Main!.Owner, Shown.Hero.Owner);
        // Halfway between the camera and the hero's chest, and half a unit lower, the crate hides
        // him.
        var crate = Scenes.Add(new SceneObject("Crate", Vector3.Lerp(eye.Position, Watcher.ChestOf(hero), 0.5f) - Vector3.UnitY / 2) { new ModelView(Content.Frisel.CampThings.Crate) });
        Assert.Contains(Look().Seen, static fault => fault.Contains("Jory fights behind Crate"));
        crate.Destroy();

        // The fight camera is switched off first, or it could steer the picture back to the hero.
        eye.Get<FightCamera>()!.Enabled = false;
        eye.Rotation = Angles.Turn(eye.Angle.Y + 180);
        witness = Look();
        Assert.Contains(witness.Seen, static fault => fault.Contains("Jory fights outside the picture"));
        Assert.Contains(witness.Seen, static fault => fault.Contains("winds up a blow outside the picture"));

        Witness Look()
        {
            // A new witness starts with nothing seen and takes the place of the last one, so
            // faults from an earlier look cannot satisfy a later check.
            var witness = new Witness(game, "ring");
            game.BetweenFrames = witness.Look;
            game.Wait(8);
            return witness;
        }
    }

    [Fact]
    public void ItSeesWhatLastsAndIsWrongAndNothingElse()
    {
        using var game = PlayedGame.Start("Talk", inWindow: false);
        game.Wait(2);
        var witness = new Witness(game, "yard");
        game.BetweenFrames = witness.Look;
        var (interfaces, hub) = (UIManager.Instance.Owner, WorldGame.Instance);
        game.Wait(2);
        Assert.Empty(witness.Seen);

        Write("Ink", x: 0, seconds: 0.5f);
        Assert.Empty(witness.Seen);
        // The same text now stays for 2 seconds instead of 0.5 and counts as exactly one fault: a
        // short overlap is ignored, and a lasting one is not repeated.
        Write("Ink", x: 0, seconds: 2);
        Assert.Contains("\"Ink\"", Assert.Single(witness.Seen));
        Write("Beyond the edge", x: 5.6f, seconds: 2);
        Assert.Contains("is cut off", witness.Seen[^1]);

        hub.Cam.Enabled = false;
        Camera.Main!.Owner.Rotation = Angles.Turn(Camera.Main.Owner.Angle.Y + 180);
        game.Wait(2);
        Assert.Contains(witness.Seen, static fault => fault.Contains($"{Watcher.Fault.HeroIsOutOfThePicture}"));
        DialogsManager.Instance.ShowDialog(new SceneObject("Line") { new Dialog { DialogText = "Here!", DialogType = Dialog.DialogTypes.CHARACTER, DialogPortraitType = Dialog.DialogPortraitTypes.JORY } }.Get<Dialog>()!, null);
        game.Wait(2);
        Assert.Contains(witness.Seen, static fault => fault.Contains("JORY speaks outside the picture"));

        void Write(string words, float x, float seconds)
        {
            hub.GenericHUD.ShowQuestStep("Halfway there");
            game.Frames(2);
            // The place is read after two frames with the step on show. The blot gets the same
            // height and lies 0.1 nearer in Z, while x decides whether it covers the text or runs
            // over the edge.
            var place = hub.GenericHUD.QuestStepText.Owner.Position;
            var blot = new SceneObject("Blot", place with { X = x, Z = place.Z - 0.1f }, layer: Layers.Interface) { new TextView(words) { Size = 0.5f, Anchor = TextAnchor.MiddleCentre } };
            interfaces.Add(blot);
            game.Wait(seconds);
            blot.Destroy();
            game.Wait(2);
        }
    }
}
