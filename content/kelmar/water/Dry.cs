using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On a boat: the sea stays out of it. There can be one at a time.</summary>
[Order(110)]
public sealed class Dry : Component
{
    /// <summary>Half of what is dry at the height of the water, across and along.</summary>
    public Vector2 Size;

    protected override void WhenDisabled() => Keep(default);
    protected override void EachFrame() => Keep(Size);

    void Keep(Vector2 size)
    {
        if (Ocean.Instance?.material is not { } water) return;
        var (at, bow) = (Owner.Position, Vector3.Normalize(Owner.Forward with { Y = 0 }));
        water.Set("hull", new Vector4(at.X, at.Z, bow.X, bow.Z));
        water.Set("hullSize", new Vector4(size, 0, 0));
    }
}
