/*
 * Fades the restart text in while it swells and shrinks, and completes the stage on the first tap;
 * later taps are ignored until the page is enabled again.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>The last picture of a world's story. It stays until the player has seen enough.</summary>
public sealed class UIFinalRewardPage : Component
{
    const float FadesIn = 2, Swells = 1.5f;

    public UITextField? tfRestart;

    float startTextScaleTime;
    bool isAnswered;

    protected override void WhenEnabled()
    {
        (startTextScaleTime, isAnswered) = (TimeManager.time, false);
        EachFrame();
    }

    protected override void EachFrame()
    {
        if (tfRestart == null) return;
        var elapsed = TimeManager.time - startTextScaleTime;
        // The scale goes from 1 at the start to 1.1 after 1.5, and is back at 1 after 3.
        tfRestart.Owner.LocalScale = new(1 - 0.05f * (MathF.Cos(MathF.PI * elapsed / Swells) - 1));
        var colour = tfRestart.color.WithAlpha(MathF.Min(1, elapsed / FadesIn));
        // Once the alpha has reached 1, the text is no longer reapplied every frame.
        if (colour == tfRestart.color) return;
        tfRestart.color = colour;
        tfRestart.ApplyParameters();
    }

    /// <summary>A tap anywhere.</summary>
    public void OnTap(UIButton button)
    {
        if (isAnswered) return;
        isAnswered = true;
        GameManager.Instance.StageCompleted();
    }
}
