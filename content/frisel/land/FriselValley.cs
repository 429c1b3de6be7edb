using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>The ground of the snow world, shaped after the <see cref="ValleyMap"/>.</summary>
public static class FriselValley
{
    const float IceHeight = -0.9f, RiverBed = -2;
    static readonly Colour snow = 0xE9F0F8, shadedSnow = 0xC9D8EC, trodden = 0x6C5E5E, rock = 0x535C70;

    public static readonly Land Ground = new("frisel-valley", size: 312, tile: 24, step: 1, Height, Cover);

    /// <summary>The river under the snow's edge: flat, and nowhere else above the ground.</summary>
    public static readonly Land River = new("frisel-river", size: 192, tile: 48, step: 2, static (_, _) => IceHeight, IceColour);

    /// <summary>From the fire of the camp past the wolf, over the bridge and past the goblins to the old gate, in x and z.</summary>
    public static IEnumerable<Vector2> Road => ValleyMap.Road.Line;

    /// <summary>A point on the ground, or on the ice.</summary>
    public static Vector3 At(float x, float z, float above = 0) => new(x, MathF.Max(Height(x, z), IceHeight) + above, z);

    /// <summary>How far a place is from everything that should stay clear: paths and the river.</summary>
    public static float FromWays(float x, float z) =>
        MathF.Min(MathF.Min(ValleyMap.Road.Nearest(x, z, 12).Away, ValleyMap.SidePath.Nearest(x, z, 12).Away + 1.5f), FromRiver(x, z) - 4);

    /// <summary>Metres to the cliffs; negative behind them.</summary>
    public static float FromCliffs(float x, float z) => ValleyMap.Rim.Away(x, z);

    public static float Steepness(float x, float z) =>
        new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();

    public static float Height(float x, float z)
    {
        // The step from the floor to the heights is hidden in the rock of the cliffs.
        var behind = -FromCliffs(x, z);
        var share = Rise(behind, 1.8f, 4.8f);
        return share == 0 ? Floor(x, z, behind) : share == 1 ? Heights(x, z, behind) : float.Lerp(Floor(x, z, behind), Heights(x, z, behind), share);
    }

    static float Floor(float x, float z, float behind)
    {
        var drifts = 0.2f * Wave(x * 0.35f + z * 0.12f, z * 0.42f);
        var height = Lie(x, z) + 0.7f * Wave(x * 0.11f + 1.2f, z * 0.13f) + 0.4f * Wave(x * 0.21f, z * 0.19f + 2) + drifts;
        // Snow has piled up against the cliffs.
        height += Rise(behind, -5, 1) * (0.8f + 0.6f * Wave(x * 0.4f, z * 0.45f));

        var (point, away) = ValleyMap.Road.Nearest(x, z, 8);
        if (away < 8) height = float.Lerp(Lie(point.X, point.Y), height, Rise(away, 2, 8)) - 0.22f * (1 - Rise(away, 1, 2.4f));
        foreach (var clearing in ValleyMap.Clearings)
            if (clearing.Away(x, z) is < 8 and var beyond) height = float.Lerp(Lie(clearing.Middle.X, clearing.Middle.Z), height, Rise(beyond, 0, 8));
        if (z > ValleyMap.PassGate.Z - 5) height = BelowTheView(x, z, height);
        return float.Lerp(RiverBed, height, Rise(FromRiver(x, z), 3, 9));
    }

    /// <summary>The land above the cliffs.</summary>
    static float Heights(float x, float z, float behind)
    {
        // Low cliffs let the sun into the camp and onto the lake.
        var fromLowCliffs = MathF.Min(ValleyMap.Camp.Away(x, z) - 12, Vector2.Distance(new(x, z), ValleyMap.Golem.Edge(-50, 14).Point) - 6);
        var cliffs = float.Lerp(5, 8 + 2.5f * Wave(x * 0.06f, z * 0.07f + 1), Rise(fromLowCliffs, 0, 20));
        return BelowTheView(x, z, Lie(x, z) + cliffs + Rise(behind, 6, 85) * Mountains(x, z) * 1.25f);
    }

    /// <summary>Before the outlook the land falls away, so that nothing hides the river.</summary>
    static float BelowTheView(float x, float z, float height)
    {
        var outlook = ValleyMap.Outlook.Middle;
        var share = (1 - Rise(MathF.Abs(x - outlook.X), 15, 36)) * (1 - Rise(z - outlook.Z, 2, 8)) * Rise(z, 10, 20);
        return share == 0 ? height : float.Lerp(height, MathF.Min(height, Lie(outlook.X, outlook.Z) - 0.42f * (outlook.Z - z)), share);
    }

    /// <summary>How the land lies on the whole: the nearer a given height is, the more it counts.</summary>
    static float Lie(float x, float z)
    {
        var (sum, weights) = (0f, 0f);
        foreach (var given in ValleyMap.Heights)
        {
            var weight = 200 / (200 + (given.X - x) * (given.X - x) + (given.Z - z) * (given.Z - z));
            weight *= weight;
            weight *= weight;
            (sum, weights) = (sum + given.Y * weight, weights + weight);
        }
        return sum / weights;
    }

    /// <summary>Metres from the middle of the river, which widens to a lake around the golem.</summary>
    static float FromRiver(float x, float z) => MathF.Min(ValleyMap.River.Nearest(x, z, 20).Away, ValleyMap.Golem.Away(x + 3, z) - 1);

    // Around the golem it is pale with frost, or he would be lost in the blue.
    static Colour IceColour(float x, float z) =>
        Colour.Mix(0xA9CCE2, Colour.Mix(0x62AEDC, 0xA8D6EE, FromRiver(x, z) / 5), Rise(ValleyMap.Golem.Away(x, z), -5, 2));

    static Colour Cover(float x, float z)
    {
        var hollow = Height(x + 2, z) + Height(x - 2, z) + Height(x, z + 2) + Height(x, z - 2) - 4 * Height(x, z);
        var ground = Colour.Mix(Colour.Mix(snow, shadedSnow, hollow * 0.6f), trodden, Wear(x, z));
        return Colour.Mix(ground, rock, (Steepness(x, z) - 0.95f) * 2.4f);
    }

    /// <summary>How much of the snow has been trodden away, from 0 to 1.</summary>
    static float Wear(float x, float z)
    {
        var road = 1 - Rise(ValleyMap.Road.Nearest(x, z, 3).Away, 0.7f, 1.8f);
        var sidePath = 0.6f * (1 - Rise(ValleyMap.SidePath.Nearest(x, z, 3).Away, 0.4f, 1.5f));
        var yards = MathF.Max(Yard(BaseCamp.Fire, 4.2f), MathF.Max(0.8f * Yard(ValleyMap.Goblins.Middle, 7), 0.7f * Yard(WolfDen.Mouth, 5)));
        var hall = 0.7f * (Yard(ValleyMap.Frisel.Middle, 10.5f) - Yard(ValleyMap.Frisel.Middle, 5.5f));
        return MathF.Max(MathF.Max(road, sidePath), MathF.Max(yards, hall)) * Rise(FromRiver(x, z), 6, 8);

        float Yard(Spot middle, float radius) => 1 - Rise(Vector2.Distance(new(x, z), middle.Point) + Wave(x * 0.7f, z * 0.8f), radius - 2, radius + 1);
    }
}
