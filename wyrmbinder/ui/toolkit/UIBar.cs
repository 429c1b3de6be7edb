using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Shows how much there is of something by the length of a part of it.</summary>
public sealed class UIBar : Component
{
    public enum UpdateTypes { DEFAULT, SMOOTH, LERP, SLERP }
    public enum BarTypes { HORIZONTAL, VERTICAL }

    // In a frame. Bars run down so softly that the eye sees how much was lost.
    const float SmoothStep = 0.1f, LerpShare = 0.1f;

    /// <summary>What gets longer and shorter, from where its object is.</summary>
    public SceneObject? Bar;
    /// <summary>How it gets to a new length: at once, evenly, or fast at first.</summary>
    public UpdateTypes UpdateType;
    public BarTypes BarType;

    float value, max = 1;

    /// <summary>How much there is, out of the most that was named last.</summary>
    public float Value
    {
        get => value;
        set => this.value = value;
    }

    public void SetValue(float fValue, float fMax) => (value, max) = (fValue, fMax == 0 ? 0.01f : fMax);

    /// <summary>Shows a value at once.</summary>
    public void Init(float fValue, float fMax)
    {
        SetValue(fValue, fMax);
        if (Bar.IsAlive()) Bar.LocalScale = Goal(Bar.LocalScale);
    }

    protected override void EachFrame()
    {
        if (!Bar.IsAlive()) return;
        var (scale, goal) = (Bar.LocalScale, Goal(Bar.LocalScale));
        var way = goal - scale;
        Bar.LocalScale = UpdateType switch
        {
            UpdateTypes.SMOOTH when way.Length() > SmoothStep => scale + Vector3.Normalize(way) * SmoothStep,
            UpdateTypes.LERP or UpdateTypes.SLERP when way.Length() > 1e-4f => scale + way * LerpShare,
            _ => goal,
        };
    }

    Vector3 Goal(Vector3 scale) => BarType == BarTypes.HORIZONTAL ? scale with { X = value / max } : scale with { Y = value / max };
}
