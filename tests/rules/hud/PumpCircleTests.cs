using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class PumpCircleTests : WorldTest
{
    readonly UIPumpFlyingButton circle;

    public PumpCircleTests()
    {
        Walk();
        circle = Scenes.Add(Flyers.PumpCircle()).Get<UIPumpFlyingButton>()!;
    }

    [Fact]
    public void LeftAloneItEmptiesAndThenTurnsRed()
    {
        circle.UpdateTapButton(5);
        Assert.Equal(1, circle.tapCircle!.LocalScale.X);
        Seconds(0.8f);
        Assert.Equal(0.3f, circle.tapCircle.LocalScale.X);
        circle.UpdateRedCircle(circle.beforeRedTimer + 0.9f);
        Assert.False(circle.redCircle!.IsActive);
        circle.UpdateRedCircle(circle.beforeRedTimer + 1.1f);
        Assert.Equal((true, false), (circle.redCircle.IsActive, circle.tapCircle.IsActive));
    }

    [Fact]
    public void OneThatDoesNotShrinkCanBeFilled()
    {
        circle.reducingScaleSpeed = 0;
        circle.UpdateTapButton(1);
        Frames(1);
        Assert.Equal((true, false), (circle.finalCircle!.IsActive, circle.tapCircle!.IsActive));
    }
}
