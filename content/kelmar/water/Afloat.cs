using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Keeps its object on the waves of the ocean.</summary>
[Order(100)]
public sealed class Afloat : Component
{
    protected override void EachFrame()
    {
        if (Ocean.Instance is { } sea) Owner.Position = Owner.Position with { Y = sea.GetWaterHeightAtLocation(Owner.Position.X, Owner.Position.Z) };
    }
}
