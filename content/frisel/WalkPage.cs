using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The page of the open world: a button to run, which a finger can hold.</summary>
public static class WalkPage
{
    public static SceneObject Create(SceneObject hero)
    {
        var button = new UIButton { shouldDisablePressSignal = false, shouldDisableReleaseSignal = false };
        button.onPressedEvent.Add(hero, nameof(WorldPlayer.OnRun));
        button.onReleaseEvent.Add(hero, nameof(WorldPlayer.OnStop));
        button.onReleaseOutsideEvent.Add(hero, nameof(WorldPlayer.OnStop));
        return new("WorldHUD")
        {
            new UIPage(),
            new UIWorldHUD { RunButton = button },
            Skin.RoundButton("Run", new(3.9f, -2.2f, 0), Icons.Right, 1.2f, button: button),
        };
    }
}
