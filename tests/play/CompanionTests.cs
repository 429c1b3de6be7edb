using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public sealed class CompanionTests : IDisposable
{
    readonly PlayedGame game = PlayedGame.Start("Yard", inWindow: false);

    public CompanionTests() => game.Wait(1);

    static Ysolde Her => WorldGame.Instance.YsoldeNPC!;
    static SceneObject Him => WorldGame.Instance.Player.Owner;
    static float Apart => Vector3.Distance(Her.Owner.Position, Him.Position);
    static Animator Figure => Her.Owner.GetBelow<Animator>()!;

    static bool HidesHim => Camera.Main is { } eye && eye.ToViewport(Her.Owner.Position + Vector3.UnitY) is var her
        && MathF.Abs(her.X - 0.5f) < 0.06f && her.Z < eye.ToViewport(Him.Position + Vector3.UnitY).Z;

    public void Dispose() => game.Dispose();

    [Fact]
    public void SheRunsAlongInThePictureAndRestsWhenHeDoesEachTime()
    {
        for (var run = 0; run < 3; run++)
        {
            game.Hold(Keyboard.W, () =>
            {
                game.Wait(1.6f);
                game.Hold(Keyboard.D, () => Always(0.6f, static () => Apart < 3.5f && !HidesHim));
                Always(1, static () => Apart < 3.5f && Her.IsInViewFrustum() && Figure.Current.Is("Ysolde_Run"));
            });
            game.Wait(2.5f);
            Assert.True(Figure.Current.Is("Ysolde_Idle"));
        }
        // A reward that waits holds up the count of his steps, which is saved each second.
        AchievementsManager.Instance.AddStep("Walk", 1_000_000);
        game.Hold(Keyboard.W, () => Assert.Equal(0, GameTest.Garbage(() => game.Frames(1))));
    }

    [Fact]
    public void SheStepsOutOfTheViewAndIsNeverInHisWay()
    {
        Her.Owner.Position = new(0, 0, -2);
        game.Wait(1);
        Assert.False(HidesHim);

        (Her.Owner.Position, Her.Get<Follower>()!.StayStill) = (new(0, 0, 2), true);
        game.Hold(Keyboard.W, () => game.Wait(4));
        Assert.Equal(0, Him.Position.X, 0.01f);
        game.Until(static () => Her.State == Ysolde.States.WAVE, 8);
    }

    [Fact]
    public void SheIsFetchedFromBehindAWallAndNotPutIntoOne()
    {
        foreach (var x in (float[])[-3, 3]) Wall(new(x, 0, 0), new(4, 10, 60));
        Her.Owner.Position = new(-7, 0, 0);
        game.Wait(3);
        Assert.True(Apart < 3 && MathF.Abs(Her.Owner.Position.X) < 1);
        game.Hold(Keyboard.W, () => Always(3, static () => Apart < 4 && MathF.Abs(Her.Owner.Position.X) < 1));
    }

    [Fact]
    public void HeNeverRunsIntoHerWhereverAWallStopsHim()
    {
        foreach (var side in (float[])[-5, 5])
        {
            Wall(new(side, 0, 0), new(1, 10, 12));
            Wall(new(0, 0, side), new(12, 10, 1));
        }
        Wall(new(1.5f, 0, 1.5f), new(1, 10, 1));
        for (var yaw = 0; yaw < 1000; yaw += 130)
        {
            WorldGame.Instance.Cam.SetLook(yaw, 0);
            game.Hold(Keyboard.W, () => Always(2, static () => Apart > 0.6f));
            Always(1, static () => Apart > 0.6f);
            Assert.False(HidesHim);
        }
    }

    [Fact]
    public void SteeredSheRunsWhereTheCameraLooksUntilAPopupComes()
    {
        Her.ForceYsoldePlayer();
        var start = Her.Owner.Position;
        game.Hold(Keyboard.W, () =>
        {
            game.Wait(2);
            Assert.InRange(Her.Owner.Position.Z - start.Z, 11, 17);
            UIManager.Instance.PushPopup("PausePopup");
            game.Frames(1);
            Assert.False(Her.IsRunning());
        });
        Assert.False(Him.IsActive);
    }

    [Theory, InlineData("Yard"), InlineData("Skae")]
    public void AtAGateSheIsBesideHimOrAheadAndNotBeforeTheLens(string world)
    {
        Scenes.Register(world, static () => Content.Yard.With([]));
        Scenes.Load(world);
        game.Wait(1);
        for (var yaw = 0; yaw < 360; yaw += 60)
        {
            (Him.Position, Him.Rotation) = (Vector3.Transform(new(0, 0.1f, 25), Angles.Turn(yaw)), Angles.Turn(yaw));
            WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
            game.Wait(0.3f);
            Assert.True(Apart < 3 && Vector3.Dot(Her.Owner.Position - Him.Position, Him.Forward) > -0.1f && !HidesHim);
        }
    }

    [Fact]
    public void InTheFireWorldSheKeepsUpWithHimAndThenComesToHisSide()
    {
        Scenes.Register("Skae", static () => Content.Yard.With([]));
        Scenes.Load("Skae");
        game.Wait(1);
        game.Hold(Keyboard.W, () =>
        {
            game.Wait(2);
            Always(5, static () => Apart < 3.5f && Her.IsInViewFrustum() && !HidesHim);
        });
        game.Wait(4);
        Assert.True(Apart < 3 && !HidesHim && !Her.IsRunning());
    }

    static void Wall(Vector3 at, Vector3 size) => Scenes.Add(new("Wall", at, layer: WorldCamera.GroundLayer) { new BoxCollider { Size = size } });

    void Always(float seconds, Func<bool> holds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Frames(1);
            Assert.True(holds(), $"In frame {frame} she is at {Her.Owner.Position} and he is at {Him.Position}.");
        }
    }
}
