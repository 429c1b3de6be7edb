using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// What one value does in the course of a clip: <c>{ { 0, 1 }, { 0.2f, 1.3f, Ease.Out }, { 0.5f, 1 } }</c>. The first
/// number of each is the moment in seconds, then comes the value, then the way to it. Switches jump.
/// </summary>
/// <typeparam name="T">float, int, bool, Vector3 or Colour.</typeparam>
public class Track<T> : IEnumerable where T : struct
{
    readonly Curve curve = new();

    public void Add(float at, T value, Ease ease = Ease.Flow) => curve.Add(at, Pack(value), value is bool ? Ease.Hold : ease);

    internal bool IsEmpty => curve.IsEmpty;

    internal T Read(float time, float length, bool loops)
    {
        var value = curve.Read(time, length, loops);
        if (typeof(T) == typeof(bool)) return As(value.X > 0.5f);
        if (typeof(T) == typeof(int)) return As((int)MathF.Round(value.X));
        if (typeof(T) == typeof(Colour)) return As((Colour)value);
        return Unsafe.As<Vector4, T>(ref value);

        static T As<TValue>(TValue value) => Unsafe.As<TValue, T>(ref value);
    }

    static Vector4 Pack(T value) => value switch
    {
        float number => new Vector4(number),
        int number => new Vector4(number),
        bool isOn => new Vector4(isOn ? 1 : 0),
        Vector3 vector => new Vector4(vector, 0),
        Colour colour => colour,
        _ => throw new NotSupportedException($"Clips can't move a {typeof(T).Name}."),
    };

    // Only what can be enumerated may be written with braces.
    IEnumerator IEnumerable.GetEnumerator() => throw new NotSupportedException();
}

/// <summary>Sizes, in all directions at once or in each: <c>{ { 0, 0.5f }, { 0.3f, new Vector3(1, 1.2f, 1) } }</c></summary>
public sealed class ScaleTrack : Track<Vector3>
{
    public void Add(float at, float value, Ease ease = Ease.Flow) => Add(at, new Vector3(value), ease);
}
