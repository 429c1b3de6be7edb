using Engine;

namespace Wyrmbinder;

/// <summary>Makes the button on its object the one that Escape presses while its page or popup is in front.</summary>
public sealed class UIBackButton : Component
{
    /// <summary>Presses the one in front below a page or popup, if a finger could.</summary>
    internal static void PressBelow(SceneObject screen)
    {
        if (FrontBelow(screen) is { } button && button.IsReady()) UIManager.Click(button);
    }

    internal static UIButton? FrontBelow(SceneObject screen)
    {
        UIButton? front = null;
        foreach (var mark in screen.GetAllBelow<UIBackButton>())
            if (mark.Need<UIButton>() is var button && (front == null || button.inputLayer > front.inputLayer)) front = button;
        return front;
    }
}
