using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FlyingButtonTests : ToolkitTest
{
    static ObjectClip Clip(string name, float length, string? end = null)
    {
        var clip = new ObjectClip(name, length) { Scale = { { 0, 0.5f }, { length, 1 } } };
        if (end != null) clip.Cues.Add(new(length, end));
        return clip;
    }

    UIFlyingButton FlyingButton()
    {
        var button = new UIFlyingButton();
        Root.Add(new SceneObject("FlyingObject0", layer: Layers.Interface)
        {
            new FlatCollider(), new UIButton(), new ClipPlayer(Clip("UiObjectFastEnter", 0.2f), Clip("UiObjectFastExit", 0.2f, "FlyingButtonAnimEvent")), button,
            new SceneObject("FlashLight") { new ClipPlayer(Clip("TapFlashLight", 0.1f)) },
        });
        return button;
    }

    [Fact]
    public void AFlyingButtonWaitsTheSameTimeInSlowMotionButNotInAPause()
    {
        var slow = Scenes.Add(new SceneObject("Time")).Add<InterpolatedTimeEffects>();
        Frames(1);
        var button = FlyingButton();
        button.SetLifeTime(1);
        slow.AddInterpEffect(10, 0.1f, 0.1f);
        Frames(30);
        Assert.Equal(Vector3.One, button.Owner.LocalScale);
        TimeManager.Instance.MasterSource!.Pause();
        Frames(120);
        TimeManager.Instance.MasterSource.Resume();
        Frames(26);
        Assert.True(button.Owner.IsActive);
        Frames(8);
        Assert.False(button.Owner.IsActive);
    }

    [Fact]
    public void AFlyingButtonCanBeTappedOnceAndForgetsWhoItWasFor()
    {
        var button = FlyingButton();
        button.Get<UIButton>()!.onReleaseEvent.AddTarget(Listen("first"), "Released");
        Frames(15);
        Tap(0);
        Tap(0);
        Assert.Equal("first released", News());
        Frames(15);
        Assert.False(button.Owner.IsActive);
        button.Owner.SetActive(true);
        Frames(15);
        Tap(0);
        Assert.Equal("", News());
        Frames(15);
        Assert.False(button.Owner.IsActive);
    }
}
