using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The sea stays out of a ball of 1, as its object turns and stretches it: a boat. There can be one at a time.</summary>
[Order(110)]
public sealed class Dry : Component
{
    protected override void WhenDisabled() => Keep(default);
    protected override void EachFrame() => Keep(Matrix4x4.Invert(Owner.ToWorld, out var inside) ? inside : default);

    static void Keep(Matrix4x4 inside) => Ocean.Instance?.material.Set("inside", inside);
}
