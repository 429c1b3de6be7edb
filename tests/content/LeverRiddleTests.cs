/*
 * Plays the riddle of a world to its end: the chest stays shut behind the gate, a wrong first
 * lever leaves none triggered, and the levers pulled in the order of the signs let the hero at the
 * chest. StandBefore places him and the camera, Tap touches a thing on the screen, and Pull joins
 * the two. Levers and signs are matched by the name of the sign's model.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class LeverRiddleTests
{
    [Theory, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void WhoReadsTheStoneGetsAtTheChest(string world)
    {
        UIStartPage.ChangedScene = true; // no title
        // Pictures need a window, so both depend on whether there is a screen.
        var isSeen = PlayedAttribute.NoScreen == null;
        using var game = PlayedGame.Start(world, isSeen, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        // No fight may begin while the hero is moved about.
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>()) spawner.Owner.SetActive(false);
        var riddle = Scenes.FindAll<LeverRiddle>().Single();
        var levers = riddle.Levers.Owner.GetAllBelow<Switch>().ConvertAll(static lever => lever.Owner);
        var gate = riddle.Levers.Owner.GetBelow<GatePassage>()!.Owner;
        var chest = riddle.Levers.Owner.GetBelow<TreasureChest>()!;

        StandBefore(gate, right: 0.5f, away: 9);
        Picture("riddle");
        StandBefore(riddle.Owner, right: 1.4f, away: 3.5f);
        Picture("order");

        StandBefore(gate, right: 1.2f, away: 2.4f);
        Tap(chest.Owner);
        Assert.False(chest.IsOpened, "He reaches through the bars.");

        // Any lever whose sign is not the first will do as a mistake. That no switch stays
        // triggered lets the right order begin afresh below.
        Pull(levers.Find(lever => SignOf(lever) != Order().First())!);
        Assert.DoesNotContain(levers, static lever => lever.Get<Switch>()!.Triggered);
        foreach (var sign in Order()) Pull(levers.Find(lever => SignOf(lever) == sign)!);
        // The camera loses its input while the opening is shown. Waiting only for the input to
        // return would be met before that has begun.
        game.Until(static () => !WorldGame.Instance.Cam.InputEnabled, within: 2);
        game.Wait(4.2f);
        Picture("opens");
        game.Until(static () => WorldGame.CanInteractWithWorld && WorldGame.Instance.Cam.InputEnabled, within: 8);
        game.Wait(1);

        StandBefore(gate, right: 1.2f, away: 2.4f);
        Tap(chest.Owner);
        game.Until(() => chest.IsOpened, within: 1);

        // As one reads it: from the left.
        string[] Order() => [.. riddle.Signs.OrderByDescending(static sign => sign.LocalPosition.X).Select(ModelOf)];

        void Pull(SceneObject lever)
        {
            StandBefore(lever, right: 1.4f, away: 3);
            Tap(lever);
            game.Wait(0.7f);
        }

        void StandBefore(SceneObject thing, float right, float away)
        {
            var hub = WorldGame.Instance;
            var hero = hub.Player.Owner;
            // Lies before the thing, in its own directions, and the hero is turned by 180° to face
            // it. The ray starts 3 above this place and reaches 8 down, so he stands on the ground
            // even on a slope; without ground there the test fails.
            var place = thing.Position + thing.Forward * away + thing.Right * right;
            (hero.Position, hero.Rotation) = (Physics.Ray(place + 3 * System.Numerics.Vector3.UnitY, -System.Numerics.Vector3.UnitY, 8, hub.Cam.groundLayer)!.Value.Point, thing.Rotation * Angles.Turn(180));
            hub.Cam.Restore(0, bInstantRestore: true);
            game.Wait(0.6f);
        }

        void Tap(SceneObject thing)
        {
            // Aims at the middle of the collider, as that is what a touch has to hit. A drag that
            // ends where it began, after 0.01 s, serves as the tap. The thing must be in the
            // picture, so StandBefore goes first.
            var at = Camera.Main!.ToScreen(thing.PointToWorld(thing.Get<Collider>()!.Centre));
            game.Drag(new(at.X, at.Y), new(at.X, at.Y), seconds: 0.01f);
        }

        void Picture(string name)
        {
            if (isSeen) game.TakePicture($"riddles/{world.ToLowerInvariant()}-{name}");
        }
    }

    static string SignOf(SceneObject lever) => ModelOf(lever.Parent!.Child("Post/Sign")!);

    static string ModelOf(SceneObject sign) => sign.Get<ModelView>()!.Model!.Name;
}
