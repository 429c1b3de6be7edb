/*
 * Checks where the camera stands and looks while a cut-scene directs it: cuts, glides, looking at
 * a target, and shakes on top. Play writes the entries into a story without an end and starts it,
 * but lets no frame pass, so each test steps the time itself and then reads the pose of View.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;

namespace Tests;

public class CutsceneCameraTests : CutsceneTest
{
    /// <summary>
    /// Shared by the tests and only read as poses; neither is put into a scene.
    /// </summary>
    static readonly SceneObject near = new("near", at: new(0, 1, 0)), far = new("far", at: new(10, 1, 0), yaw: 90);

    void Play(params (float At, CutsceneData What)[] entries)
    {
        var written = new SceneObject("Story") { new Cutscene { totalDuration = -1 } };
        foreach (var (at, what) in entries) written.Add(at, what);
        Player.PlayCutscene(Add(written));
    }

    [Fact]
    public void ItCutsAndThenGlidesFromThere()
    {
        // Both entries are due at 0 and their order counts: the cut sets the place from which the
        // glide begins. Half-way through, x is 5 and the yaw is 45.
        Play((0, Cut(to: near)), (0, Glide(to: far, seconds: 1, CameraManager.EasingTypes.Lerp)));
        Frames(1);
        Assert.Equal(0, View.Position.X, 1);
        Seconds(0.5f);
        Assert.Equal(5, View.Position.X, 1);
        Assert.Equal(45, View.Angle.Y, 0.5);
        Seconds(0.6f);
        Assert.Equal((far.Position, 90f), (View.Position, MathF.Round(View.Angle.Y, 3)));
        View.Position = default; // nobody else moves it
        Frames(1);
        // The pose is written again in later frames too, so a finished glide still holds the
        // camera.
        Assert.Equal(far.Position, View.Position);
    }

    [Fact]
    public void StoppedOnItsWayItGoesBackToWhereTheWayBegan()
    {
        Play((0, Cut(to: near)), (0, Glide(to: far, seconds: 1)));
        Seconds(0.5f);
        View.Send(Messages.OnStopCutsceneCamera);
        Frames(1);
        // A stop leads back to the start of the glide, neither to its end nor to where the camera
        // had got.
        Assert.Equal(near.Position, View.Position);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(200)]
    public void ItLooksAtWhatItIsToldToAndLeans(float yaw)
    {
        var source = new SceneObject("source", at: new(3, 2, 1));
        // Four units from the source in the direction of the yaw; 200 degrees also tries a turn of
        // more than half a circle.
        var target = new SceneObject("target", at: source.Position + Vector3.Transform(Vector3.UnitZ * 4, Angles.Turn(yaw)));
        Play((0, new CutsceneData
        {
            type = CutscenesManager.CutsceneDataTypes.toGameplayCamera, toGameplaySourceTr = source, toGameplayLookAtTr = target,
            easingStartType = CameraManager.EasingTypes.None, skew = 10,
        }));
        Frames(1);
        Assert.Equal(0, Angles.Apart(View.Forward, target.Position - source.Position), 0.1);
        Assert.Equal(10, View.Angle.Z, 0.1);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void AShakeMovesWhatItIsToldTo(bool source, bool target)
    {
        Play((0, Cut(to: near)));
        Frames(2);
        Cameras.StartShake(CameraManager.ShakeTypes.MoreUp, 0.5f, 1, 0, 0, source, target);
        Frames(4);
        // The near view stands at a height of 1, so anything above 1.01 comes from the shake.
        Assert.Equal(source, View.Position.Y > 1.01f);
        Assert.Equal(target, View.Forward.Y > 0.01f);
        Seconds(2);
        // The shake is laid over the pose and not added up in it, so the exact pose is back when
        // it is over.
        Assert.Equal((near.Position, Vector3.UnitZ), (View.Position, View.Forward));
    }
}
