using Engine;

namespace Wyrmbinder;

/// <summary>A veil over the whole screen that closes and opens. It goes on while the game is paused. Without a veil nothing does.</summary>
public sealed class UIFader : Component
{
    /// <summary>Covers the screen, in the colour that it fades to.</summary>
    public SceneObject? fadeGo;

    const float Patience = 0.5f;

    float value, goal, speed, pausedInTheDark;

    /// <summary>The screen is dark, or about to be.</summary>
    public bool IsClosing => goal == 1;

    // A popup that stops the game also stops whatever would open the veil again, so it must not lie hidden behind it.
    bool IsAside => pausedInTheDark > Patience;

    /// <summary>The veil closes.</summary>
    /// <param name="startingValue">From 0, which is open, to 1; below 0 it begins where it is.</param>
    public void StartFadeOut(float duration, float startingValue) => Fade(1, duration, startingValue);

    /// <summary>The veil opens.</summary>
    /// <inheritdoc cref="StartFadeOut"/>
    public void StartFadeIn(float duration, float startingValue) => Fade(0, duration, startingValue);

    public void ResetFade()
    {
        (value, goal) = (0, 0);
        Show();
    }

    protected override void WhenStarted()
    {
        if (UIRoot.IfAny is { } root) root.fader = this;
        ResetFade();
    }

    protected override void EachFrame()
    {
        var wasAside = IsAside;
        pausedInTheDark = IsClosing && Time.Scale == 0 && UIManager.Instance.FrontPopup != null ? pausedInTheDark + Time.RealDelta : 0;
        if (value == goal && IsAside == wasAside) return;
        var step = speed * Time.RealDelta;
        value = value < goal ? MathF.Min(goal, value + step) : MathF.Max(goal, value - step);
        Show();
    }

    void Fade(float to, float duration, float from)
    {
        if (fadeGo == null) return;
        if (from >= 0) value = from;
        // At once is before the next picture.
        if (duration <= 0) value = to;
        (goal, speed) = (to, 1 / MathF.Max(duration, RNXMath.Epsilon));
        Show();
    }

    void Show()
    {
        if (fadeGo == null) return;
        fadeGo.SetActive((value > 0 || goal > 0) && !IsAside);
        var veil = fadeGo.Need<IColoured>();
        veil.Colour = veil.Colour.WithAlpha(value);
    }
}
