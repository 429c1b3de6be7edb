/*
 * These tests cover what the interface manager provides to all elements: the guessed density, its
 * own camera, its own clock and frames free of garbage. Each sets up the host or the manager and
 * reads the result directly.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class InterfaceTests : ToolkitTest
{
    [Theory]
    [InlineData(320, 480, 163)]
    [InlineData(480, 800, 233)]
    [InlineData(1080, 1920, 320)]
    public void ADensityThatNobodyKnowsIsGuessedFromTheSize(int width, int height, float expected)
    {
        Host.Size = (width, height);
        Assert.Equal(expected, UIManager.screenDpi);
    }

    [Fact]
    public void ItsCameraSeesTheSameHeightOnEveryScreenAndNothingOfTheWorld()
    {
        var camera = Manager.UICamera!;
        Expect.All((3.2f, 20, 1u << Layers.Interface, "uiCamera_UIManager"), (camera.FlatHalfHeight, camera.Far, camera.Layers, camera.Owner.Name));
        Host.Size = (2520, 1080);
        // The top right pixel maps to half the picture: 3.2 * 2520 / 1080 = 7.467 across and 3.2
        // up.
        Assert.True(Vector3.Distance(new(3.2f * 2520 / 1080, 3.2f, 0), Manager.ScreenToWorld(new(2520, 1080, 0))) < 1e-4f);

        // Disabling destroys the camera, so the old reference is kept to check that; enabling
        // makes one again.
        Manager.Enabled = false;
        Assert.Equal((null, true), (Manager.UICamera, camera.IsDestroyed));
        Manager.Enabled = true;
        Assert.NotNull(Manager.UICamera);
    }

    [Fact]
    public void ItsClockGoesOnWhileTheGameIsPaused()
    {
        TimeManager.Instance.MasterSource!.Pause();
        var before = Manager.UITimeSource!.TotalTime;
        Frames(60);
        Assert.InRange(Manager.UITimeSource.TotalTime - before, 0.9f, 1.1f);
    }

    [Fact]
    public void AFrameWithTwoHundredElementsLeavesNoGarbage()
    {
        var sprite = Sprite.White;
        for (var i = 0; i < 50; i++)
        {
            // Integer division makes rows of ten: element 37 stands at (2, 1).
            var at = new Vector3(i % 10 - 5, i / 10 - 2, 0);
            Button($"{i}", at).Owner.Add(new UINineSlice { sprite = sprite, coreRect = new(0, 0, 1, 1) });
            Root.Add(new SceneObject("Place", at) { new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer }, new UITextField() });
        }
        // A held finger makes the measured frame include the work of a pressed button.
        Host.Input.Finger(0).Begin(Pixel(0));
        Assert.Equal(0, Garbage(() => Frames(1)));
    }
}
