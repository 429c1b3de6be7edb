using Engine;

namespace Wyrmbinder;

/// <summary>Shows how much there is of something by the width of a part of it.</summary>
public sealed class UIBar : Component
{
    /// <summary>What grows to the right.</summary>
    public SceneObject? Fill;

    float min, max = 1;

    public float Value { get; private set; }

    public void Init(float min, float max) => (this.min, this.max) = (min, max);

    public void SetValue(float value)
    {
        Value = Math.Clamp(value, min, max);
        if (Fill.IsAlive()) Fill.LocalScale = Fill.LocalScale with { X = max > min ? (Value - min) / (max - min) : 0 };
    }
}
