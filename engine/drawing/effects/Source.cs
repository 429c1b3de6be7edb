using System.Numerics;

namespace Engine;

/// <summary>Where particles are born, around their object.</summary>
public readonly record struct Source
{
    enum Form : byte { Point, Box, Ball, Ring }

    Form Kind { get; init; }
    Vector3 Half { get; init; }

    public static Source Point => default;
    public static Source Box(float width, float height, float depth) =>
        new() { Kind = Form.Box, Half = new Vector3(width, height, depth) / 2 };
    public static Source Ball(float radius) => new() { Kind = Form.Ball, Half = new(radius) };
    /// <summary>A circle around the object's forward axis.</summary>
    public static Source Ring(float radius) => new() { Kind = Form.Ring, Half = new(radius) };

    internal Vector3 Draw(ref Dice dice) => Kind switch
    {
        Form.Box => new Vector3(dice.Side(), dice.Side(), dice.Side()) * Half,
        Form.Ball => dice.Around(180) * (Half.X * MathF.Cbrt(dice.Share())),
        Form.Ring => new(dice.Across() * Half.X, 0),
        _ => default,
    };
}
