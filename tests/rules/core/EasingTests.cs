using System.Reflection;
using Wyrmbinder;

namespace Tests;

public class EasingTests
{
    [Fact]
    public void EveryCurveGoesFromStartToEnd()
    {
        var curves = typeof(RNXEasing).GetMethods(BindingFlags.Static | BindingFlags.Public);
        Assert.Equal(41, curves.Length);
        foreach (var method in curves)
        {
            var curve = method.CreateDelegate<EaseFunction>();
            var miss = method.Name switch { "EaseInExpo" => 0.01f, "EaseOutInExpo" => 0.005f, _ => 0 };
            Assert.True(MathF.Abs(curve(0, 3, 10, 2) - 3) < 1e-4f, $"{method.Name} starts at {curve(0, 3, 10, 2)}");
            Assert.True(MathF.Abs(curve(2, 3, 10, 2) - 13 + miss) < 1e-3f, $"{method.Name} ends at {curve(2, 3, 10, 2)}");
        }
    }

    [Theory]
    [InlineData("EaseInCubic", 0.5f, 0.125f)]
    [InlineData("EaseOutQuad", 0.5f, 0.75f)]
    [InlineData("EaseInOutQuad", 0.25f, 0.125f)]
    [InlineData("EaseOutInQuad", 0.25f, 0.375f)]
    [InlineData("EaseInOutSine", 0.25f, 0.146447f)]
    [InlineData("EaseInOutCirc", 0.25f, 0.066987f)]
    [InlineData("EaseOutBack", 0.7f, 1.0802f)]
    [InlineData("EaseInOutBack", 0.25f, -0.099682f)]
    [InlineData("EaseOutBounce", 0.363636f, 1)]
    [InlineData("EaseOutBounce", 0.545454f, 0.75f)]
    [InlineData("EaseInExpo", 0.5f, 0.03025f)]
    [InlineData("EaseInElastic", 0.5f, -0.015625f)]
    [InlineData("EaseOutElastic", 0.5f, 1.015625f)]
    public void CurvesHaveTheirShape(string name, float at, float value) =>
        Assert.Equal(value, typeof(RNXEasing).GetMethod(name)!.CreateDelegate<EaseFunction>()(at, 0, 1, 1), 3);
}
