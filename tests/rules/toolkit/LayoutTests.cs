/*
 * Elements are placed by layout and scaling rules, then the host's screen changes size and their
 * position and scale are compared with the expected ones. The authored places hold for a screen of
 * 3 : 2, where position and scale come out unchanged. Placed builds the element, and Near compares
 * pairs with a tolerance.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.UILayoutAndScaling;

namespace Tests;

public class LayoutTests : ToolkitTest
{
    SceneObject Placed(float x, LayoutType layout = LayoutType.None, ScalingType scaling = ScalingType.None, SceneObject? under = null)
    {
        var placed = new SceneObject("Placed", at: new(x, 1, 0)) { new UILayoutAndScaling { xLayout = layout, yLayout = layout, scalingType = scaling } };
        (under ?? Root).Add(placed);
        return placed;
    }

    // The picture is 3.2 units high above the middle, whatever its pixels, and 4.8 wide on a screen of 3 : 2.
    [Theory]
    [InlineData(960, 640, LayoutType.Outer, 4.5f, 4.5f)]
    [InlineData(1280, 720, LayoutType.Outer, 4.5f, 5.389f)]
    [InlineData(3840, 2160, LayoutType.Outer, -4.5f, -5.389f)]
    [InlineData(2520, 1080, LayoutType.Outer, 4.5f, 7.167f)]
    [InlineData(800, 600, LayoutType.Outer, -4.5f, -3.967f)]
    [InlineData(1280, 720, LayoutType.Inner, 2, 2.370f)]
    [InlineData(1280, 720, LayoutType.None, 2, 2)]
    public void ThingsKeepTheirPlaceOnEveryScreen(int width, int height, LayoutType layout, float x, float expected)
    {
        // Outer keeps the distance to the edge: at 1280 by 720 half the width is 5.689, so 4.5
        // moves by 0.889 to 5.389. Inner keeps the proportion: 2 * 5.689 / 4.8 = 2.370.
        var placed = Placed(x, layout);
        Frames(1);
        Host.Size = (width, height);
        Frames(2);
        Assert.Equal((expected, 1), (placed.Position.X, placed.Position.Y), new Near());
    }

    [Theory]
    [InlineData(ScalingType.None, 1, 1)]
    [InlineData(ScalingType.KeepPixelSize, 0.889f, 0.889f)]
    [InlineData(ScalingType.KeepScreenSize, 0.844f, 0.844f)]
    [InlineData(ScalingType.Scale, 1.185f, 1)]
    [InlineData(ScalingType.KeepScreenSizeMin, 1, 1)]
    public void ThingsAreScaledByTheirRule(ScalingType type, float x, float y)
    {
        // KeepPixelSize gives 640 / 720 = 0.889, and Scale stretches only x, by 5.689 / 4.8 =
        // 1.185.
        Host.Size = (1280, 720);
        Frames(1);
        var placed = Placed(0, scaling: type);
        Assert.Equal((x, y), (placed.LocalScale.X, placed.LocalScale.Y), new Near());
        Assert.Equal(placed.LocalScale, Manager.GetScaling(type));
    }

    [Fact]
    public void EveryChangeBeginsAtTheAuthoredPlace()
    {
        var page = new SceneObject("Page");
        Root.Add(page);
        var placed = Placed(4.5f, LayoutType.Outer, ScalingType.Scale, page);
        // If a change started from the last result, the shifts would add up over these sizes.
        foreach (var size in ((int, int)[])[(1280, 720), (2520, 1080), (800, 600)])
        {
            Host.Size = size;
            Frames(1);
        }
        page.SetActive(false);
        Host.Size = (960, 640);
        Frames(1);
        // The size changed while the page was hidden, so showing it must correct the place at
        // once, without a frame.
        page.SetActive(true);
        Assert.Equal((4.5f, 1), (placed.Position.X, placed.LocalScale.X), new Near());
    }

    sealed class Near : IEqualityComparer<(float, float)>
    {
        /// <summary>
        /// The expected values are rounded to three decimals, so exact equality would fail.
        /// </summary>
        public bool Equals((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 0.002f && MathF.Abs(a.Item2 - b.Item2) < 0.002f;
        public int GetHashCode((float, float) one) => 0;
    }
}
