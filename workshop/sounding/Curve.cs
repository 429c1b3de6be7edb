using System.Collections;
using System.Runtime.CompilerServices;

namespace Workshop;

/// <summary>A value that changes over seconds, <c>[(0, 400), (0.1f, 1800), (0.3f, 500)]</c>, or one that doesn't, <c>440</c>.</summary>
[CollectionBuilder(typeof(Curve), nameof(Through))]
public sealed class Curve : IEnumerable<(float At, float Value)>
{
    readonly (float At, float Value)[] keys;

    Curve((float, float)[] keys) => this.keys = keys;

    public static Curve Through(ReadOnlySpan<(float At, float Value)> keys) => new([.. keys]);

    public static implicit operator Curve(float value) => new([(0, value)]);

    /// <summary>The time of the last key.</summary>
    public float Length => keys[^1].At;

    /// <summary>Straight from key to key.</summary>
    public float At(float time) => Between(time, static (a, b, way) => a + (b - a) * way);

    /// <summary>From key to key as the ear counts pitch: each octave takes the same time.</summary>
    public float PitchAt(float time) => Between(time, static (a, b, way) => a * MathF.Pow(b / a, way));

    float Between(float time, Func<float, float, float, float> mix)
    {
        if (time <= keys[0].At) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].At)
                return mix(keys[i - 1].Value, keys[i].Value, (time - keys[i - 1].At) / (keys[i].At - keys[i - 1].At));
        return keys[^1].Value;
    }

    public IEnumerator<(float At, float Value)> GetEnumerator() => keys.AsEnumerable().GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
