/*
 * Lets generic code blend values without being handed a blender: the way to do it is a type
 * argument, and RNXLerp, RNXMix and RNXPID keep one instance per pair of types and pass the call
 * on to it. The structs further down are such ways for colours, vectors and rotations. They hold
 * no state; what the force controller remembers between calls lies in the caller's two ref
 * arguments.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

public interface ILerp<T> { T Lerp(T a, T b, float t); }
/// <summary>
/// Ratio k belongs to index k. The mixers here don't scale the ratios, so shares that don't add up
/// to 1 change the size of the result.
/// </summary>
public interface IMix<T> { T Mix(IReadOnlyList<T> values, int[] indices, float[] ratios); }
public interface IPIDController<T>
{
    T GetForce(T current, T target, float dt, float P, float I, float D, ref T prevError, ref T errorIntegral);
}

/// <summary>Blends any type for which there is a way to blend it.</summary>
public static class RNXLerp<T, L> where L : ILerp<T>, new()
{
    static readonly L l = new();
    public static T Lerp(T a, T b, float t) => l.Lerp(a, b, t);
}

/// <summary>Adds up values by their shares.</summary>
public static class RNXMix<T, M> where M : IMix<T>, new()
{
    static readonly M m = new();
    public static T Mix(IReadOnlyList<T> values, int[] indices, float[] ratios) => m.Mix(values, indices, ratios);
}

/// <summary>The force that brings a value to its target: by the distance, by what has added up, and by how fast it changes.</summary>
public static class RNXPID<T, C> where C : IPIDController<T>, new()
{
    static readonly C c = new();
    public static T GetForce(T current, T target, float dt, float P, float I, float D, ref T prevError, ref T errorIntegral) =>
        c.GetForce(current, target, dt, P, I, D, ref prevError, ref errorIntegral);
}

public readonly struct ColorLerp : ILerp<Colour>
{
    public Colour Lerp(Colour a, Colour b, float t) => Colour.Mix(a, b, t);
}

public readonly struct Vector2Lerp : ILerp<Vector2>
{
    /// <summary>
    /// Holding t to 0..1 keeps the result from running past either end.
    /// </summary>
    public Vector2 Lerp(Vector2 a, Vector2 b, float t) => Vector2.Lerp(a, b, Math.Clamp(t, 0, 1));
}

public readonly struct Vector3Lerp : ILerp<Vector3>
{
    public Vector3 Lerp(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, Math.Clamp(t, 0, 1));
}

public readonly struct QuaternionSlerp : ILerp<Quaternion>
{
    public Quaternion Lerp(Quaternion a, Quaternion b, float t) => Quaternion.Slerp(a, b, Math.Clamp(t, 0, 1));
}

public readonly struct Vector2Mix : IMix<Vector2>
{
    public Vector2 Mix(IReadOnlyList<Vector2> values, int[] indices, float[] ratios)
    {
        var sum = Vector2.Zero;
        // Indices [0, 2] with ratios [0.25, 0.75] give a quarter of values[0] plus three quarters
        // of values[2]; no indices give zero.
        for (var k = 0; k < indices.Length; k++) sum += values[indices[k]] * ratios[k];
        return sum;
    }
}

public readonly struct Vector3Mix : IMix<Vector3>
{
    public Vector3 Mix(IReadOnlyList<Vector3> values, int[] indices, float[] ratios)
    {
        var sum = Vector3.Zero;
        for (var k = 0; k < indices.Length; k++) sum += values[indices[k]] * ratios[k];
        return sum;
    }
}

public readonly struct Vector3PID : IPIDController<Vector3>
{
    public Vector3 GetForce(Vector3 current, Vector3 target, float dt, float P, float I, float D,
        ref Vector3 prevError, ref Vector3 errorIntegral)
    {
        // Leaves before the division by dt, with the remembered values untouched.
        if (dt < RNXMath.Epsilon) return Vector3.Zero;
        var error = target - current;
        // Taken before prevError is overwritten: an error that goes from 3 to 2 in 0.5 gives -2,
        // which with a positive D lessens the force.
        var derivative = (error - prevError) / dt;
        prevError = error;
        errorIntegral += error * dt;
        return P * error + I * errorIntegral + D * derivative;
    }
}
