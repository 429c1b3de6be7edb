/*
 * Checks small components that work on the object they sit on: outlines, drifts, held animations,
 * moves between parents and billboards. Each test puts its objects into the scene, runs frames so
 * that the components can act, and reads the objects afterwards. Where a change must come at once,
 * no frame is run before the check.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class BehaviourTests : GameTest
{
    [Fact]
    public void AnOutlineIsGivenToActiveModelsAloneAndNotToThoseWhoShareTheirMaterial()
    {
        ModelView seen = new(), hidden = new();
        // Both models start with the same finish, and the hidden one sits below the outlined
        // object, so only its inactive parent sets it apart.
        Scenes.Add(new("Target") { new OutlineObjects(), seen, new SceneObject("Off", active: false) { hidden } });
        Frames(1);
        Assert.Equal((Finishes.Outline, "plain"), (seen.SharedMaterial.Finish, hidden.SharedMaterial.Finish.Name));
    }

    [Fact]
    public void ADriftGoesTowardsItsPointAndLeavesTheGamesDiceAlone()
    {
        Chance.Seed(3);
        // The first number after seed 3. The same seed is set again below, so if creating or
        // adding the drift drew from Chance, the second draw would differ.
        var expected = Chance.Range(0, 100000);
        Chance.Seed(3);
        var drift = new AddRandomForce { Duration = 3, Force_X = -2 };
        Scenes.Add(new("Splinter") { drift });
        Assert.Equal(expected, Chance.Range(0, 100000));
        // Long enough to outlast the duration of 3, after which the drift must have switched
        // itself off.
        Frames(200);
        Assert.False(drift.Enabled);
        Assert.InRange(drift.Owner.Position.X, -4, -1.99f);
    }

    [Fact]
    public void APropHoldsItsFirstPoseUntilItIsToldToPlay()
    {
        var figure = Content.Orvin.Create();
        figure.Add(new AnimatedObject { animName = "Orvin_Cast", animSpeed = 0.5f });
        Scenes.Add(figure).SetActive(true);
        var animator = figure.GetBelow<Animator>()!;
        // Frames have to pass before the check, or a progress of 0 would only show that nothing
        // had run yet.
        Frames(20);
        Assert.Equal(0, animator.Current.Progress);
        figure.SendNamed(nameof(AnimatedObject.OnPlayAnimation));
        Frames(20);
        Assert.True(animator.Current.Progress > 0);
        figure.SendNamed(nameof(AnimatedObject.OnGoToStartState));
        // Again 20 frames, to show that the pose is held and not merely passed through on a
        // restart.
        Frames(20);
        Assert.Equal(0, animator.Current.Progress);
    }

    [Fact]
    public void HelpersMoveAndRemoveWhatTheyAreToldAtTheirMoment()
    {
        var (mark, stand) = (Scenes.Add(new("Mark", new(1, 2, 3), yaw: 40)), Scenes.Add(new("Stand-in")));
        var replace = new ReplaceTrasform { Target = mark, Replacement = stand, AtDisabling = true };
        var thing = Scenes.Add(new("Thing", new(9, 9, 9))
        {
            replace, new ChildToTransform { NewParent = mark }, new ModelView(), new Placeholder(),
            new Particles(), new ChangeParticleSystemSortingOrder { NewSortingOrder = 7 },
        });
        Frames(1);
        Expect.All((mark, mark.Position, default), (thing.Parent, thing.Position, stand.Position));
        Assert.Equal((null, 7), (thing.Get<ModelView>(), thing.Get<Particles>()!.SortingOrder));
        // Disabling is itself the trigger, so the next check needs no frame in between.
        replace.Enabled = false;
        Assert.Equal(mark.Position, stand.Position);
    }

    [Fact]
    public void BillboardsFaceTheMainCamera()
    {
        var main = Scenes.Add(new SceneObject("Eye", yaw: 30, tag: "MainCamera") { new Camera() });
        var board = Scenes.Add(new SceneObject("Board", at: new(3, 0, 3)) { new BillboardObject() });
        // Turned only after the board was added, so a rotation copied once at the start would
        // fail. The board takes over the camera's rotation and does not aim at its position.
        main.LocalRotation = Angles.Rotation(20, 70);
        Frames(1);
        Assert.True(Angles.Apart(main.Rotation, board.Rotation) < 0.1f);
    }
}
