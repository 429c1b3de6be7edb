using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A circle that taps blow up and that shrinks by itself. Full, it stays so; empty for too long, it turns red.</summary>
public sealed class UIPumpFlyingButton : Component
{
    const float Never = -1;

    public SceneObject bgCircle = null!;
    public SceneObject tapCircle = null!, finalCircle = null!, redCircle = null!;
    public float startTapScale = 0.4f, pumpScaleFactor = 0.4f;
    /// <summary>Full and empty.</summary>
    public float maxScaleValue = 1, minScaleValue = 0.3f;
    /// <summary>The scale that it loses in a second.</summary>
    public float reducingScaleSpeed = 1;
    /// <summary>Seconds that it may stay empty.</summary>
    public float BeforeBecomeRedInterval = 1;

    TimeSource uiTimeSource = null!;

    /// <summary>When it became empty and when it turned red, on the interface's clock.</summary>
    public float beforeRedTimer { get; private set; } = Never;
    /// <inheritdoc cref="beforeRedTimer"/>
    public float redTimer { get; private set; } = Never;

    float Now => uiTimeSource.TotalTime;

    public void UpdateTapButton(float nextTapValue)
    {
        pumpScaleFactor = Math.Clamp(nextTapValue, minScaleValue, maxScaleValue);
        Resize(nextTapValue >= 1 ? 1 : pumpScaleFactor);
        beforeRedTimer = Never;
    }

    public void UpdateRedCircle(float now)
    {
        if (beforeRedTimer <= 0 || now - beforeRedTimer <= BeforeBecomeRedInterval) return;
        ShowOnly(redCircle);
        (beforeRedTimer, redTimer) = (Never, Now);
    }

    protected override void WhenEnabled()
    {
        uiTimeSource = UIManager.Instance.UITimeSource;
        bgCircle.SetActive(true);
        ShowOnly(tapCircle);
        Resize(startTapScale);
    }

    protected override void EachFrame()
    {
        if (!tapCircle.IsActive) return;
        pumpScaleFactor = Math.Clamp(pumpScaleFactor - reducingScaleSpeed * uiTimeSource.DeltaTime, minScaleValue, maxScaleValue);
        Resize(pumpScaleFactor);
        if (pumpScaleFactor <= minScaleValue && beforeRedTimer < 0) beforeRedTimer = Now;
        else if (pumpScaleFactor >= maxScaleValue) ShowOnly(finalCircle);
    }

    void Resize(float scale) => tapCircle.LocalScale = new Vector3(scale);

    void ShowOnly(SceneObject shown)
    {
        foreach (var circle in (ReadOnlySpan<SceneObject>)[tapCircle, finalCircle, redCircle]) circle.SetActive(circle == shown);
    }
}
