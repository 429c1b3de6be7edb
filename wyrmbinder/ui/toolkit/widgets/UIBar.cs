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
    Vector3? firstScale;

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
            UpdateTypes.LERP when way.Length() > 1e-4f => scale + way * LerpShare,
            UpdateTypes.SLERP when way.Length() > 1e-4f => AlongArc(scale, goal),
            _ => goal,
        };
    }

    /// <summary>Direction and length each go their share of the way.</summary>
    static Vector3 AlongArc(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-12f) return Vector3.Lerp(from, to, LerpShare);
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Atan2(axis.Length(), Vector3.Dot(from, to)) * LerpShare);
        return Vector3.Transform(Vector3.Normalize(from), turn) * float.Lerp(from.Length(), to.Length(), LerpShare);
    }

    // An arc bends the other sides of the bar too, so the goal goes by what they were at first.
    Vector3 Goal(Vector3 scale)
    {
        var sides = UpdateType == UpdateTypes.SLERP ? firstScale ??= scale : scale;
        return BarType == BarTypes.HORIZONTAL ? sides with { X = value / max } : sides with { Y = value / max };
    }
}
