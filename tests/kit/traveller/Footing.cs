using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Where the hero can stand and step, found by feeling the world as it is now.</summary>
sealed class Footing
{
    /// <summary>The length of a step. No wall fits between the bodies of two.</summary>
    public const float Stride = 0.7f;

    const float Radius = 0.5f, HighestStep = 0.62f, DeepestStep = 1.2f, Steepest = 0.72f;

    readonly Dictionary<Cell, Vector3?> felt = [];
    readonly List<RayHit> hits = [];
    readonly List<Collider> near = [];

    /// <summary>A square of the land, at one of the floors that may lie over each other there.</summary>
    public readonly record struct Cell(int X, int Z, int Floor)
    {
        public static Cell Of(Vector3 at) => new((int)MathF.Round(at.X / Stride), (int)MathF.Round(at.Z / Stride), (int)MathF.Round(at.Y));
    }

    /// <summary>Where a step to a neighbouring square ends, if it can be taken.</summary>
    public Vector3? Step(Vector3 from, int east, int north)
    {
        var here = Cell.Of(from);
        var cell = here with { X = here.X + east, Z = here.Z + north };
        if (!felt.TryGetValue(cell, out var to)) felt[cell] = to = Feel(cell);
        var far = east != 0 && north != 0 ? MathF.Sqrt(2) : 1;
        return to?.Y - from.Y is { } rise && rise < HighestStep * far && -rise < DeepestStep ? to : null;
    }

    /// <summary>What somebody who stands there sets off.</summary>
    public bool Touches<T>(Vector3 at) where T : Component
    {
        Physics.Near(at + Vector3.UnitY, 1.5f, Layers.Everything, near);
        return near.Exists(static one => one.IsTrigger && one.Get<T>() != null);
    }

    Vector3? Feel(Cell cell)
    {
        Physics.RayAll(new(cell.X * Stride, cell.Floor + 1.5f, cell.Z * Stride), -Vector3.UnitY, 3.3f, Layers.Everything, hits);
        var first = hits.FindIndex(static hit => IsSolid(hit.Collider));
        if (first < 0 || hits[first] is not { Normal.Y: > Steepest, Point: var ground }) return null;
        return IsFree(ground + new Vector3(0, 0.85f, 0)) && IsFree(ground + new Vector3(0, 1.35f, 0)) ? ground : null;
    }

    bool IsFree(Vector3 middle)
    {
        Physics.Near(middle, Radius, Layers.Everything, near);
        return !near.Exists(IsSolid);
    }

    // Those who walk step aside, and debris does not stop him.
    static bool IsSolid(Collider one) => !one.IsTrigger && one is not Mover && one.Get<RigidBody>() == null;
}
