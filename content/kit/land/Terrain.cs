using System.Runtime.CompilerServices;
using Engine;
using static Content.Relief;

namespace Content;

/// <summary>
/// The shape of a world. One can walk in the rooms of its places and along its ways; around all that runs the rim, and
/// behind the rim the land is higher, or falls away. It is looked at when it is first asked, so that its places can stand on it.
/// </summary>
public sealed partial class Terrain(Func<Terrain.Plan> describe) : IFloor
{
    /// <summary>What a world says of itself.</summary>
    public sealed record Plan(Place[] Places, Way[] Ways)
    {
        /// <summary>They cut through rooms and ways alike; their y is that of their bed. A way needs a bridge there.</summary>
        public Trail[] Gorges { get; init; } = [];
        public Water[] Waters { get; init; } = [];
        /// <summary>If it is an island.</summary>
        public Coast? Coast { get; init; }
        /// <summary>What grows over the land, whatever the place.</summary>
        public (Region Where, Colour Colour)[] Overgrown { get; init; } = [];
        /// <summary>How high its drifts and dunes are: 1 is as high as a man here and there.</summary>
        public float Swell { get; init; } = 1;
        /// <summary>How high the cliffs are at x and z, unless a place has a brink there.</summary>
        public Func<float, float, float> Cliffs { get; init; } = static (_, _) => 6;
        /// <summary>What rises farther behind them.</summary>
        public Func<float, float, float> Mountains { get; init; } = static (_, _) => 0;

        internal Region[] Rooms { get; } = [.. Places.SelectMany(place => place.Rooms)];
        internal Clearing[] Clearings { get; } = [.. Places.SelectMany(place => place.Clearings)];
        internal (Region Where, float Metres)[] Brinks { get; } = [.. Places.SelectMany(place => place.Brinks)];
        internal Region[] Shores { get; } = [.. Places.SelectMany(place => place.Shores)];
        internal (Region Where, Colour Colour)[] Bare => field ??= [.. Overgrown, .. Places.SelectMany(place => place.Bare)];
        internal Lie Lie { get; } = new([.. Ways.SelectMany(way => way.Course.Where((_, i) => i % 2 == 0)),
            .. Places.SelectMany(place => place.Heights)]);
    }

    /// <summary>Metres over which rooms and ways melt into each other.</summary>
    const float Melting = 7;
    /// <summary>Farther from the rim than this, nothing cares how far.</summary>
    const float Far = 40;

    readonly Lazy<Plan> plan = new(describe);

    public Plan Of => plan.Value;

    public Spot At(float x, float z, float yaw = 0) => new(x, z, yaw, this);

    /// <summary>Of what one stands on: the ground, or the ice over it.</summary>
    public float Height(float x, float z)
    {
        var height = Ground(x, z);
        foreach (var water in Of.Waters)
            if (water.IsFrozen && water.Level > height && water.Covers(x, z)) height = water.Level;
        return height;
    }

    /// <summary>Metres to the rim; negative behind it.</summary>
    // Asked some hundred thousand times while a world loads, which is before the compiler would look at it again.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float FromRim(float x, float z)
    {
        var (plan, rooms, ways) = (Of, Far, Far);
        foreach (var room in plan.Rooms) rooms = Melted(rooms, room.Away(x, z, rooms + Melting));
        foreach (var way in plan.Ways) ways = MathF.Min(ways, way.Away(x, z, MathF.Min(ways, rooms + Melting) + way.Verge) - way.Verge);
        var inside = 1.5f * Wave(x * 0.13f + 1, z * 0.12f) - Melted(rooms, ways);
        foreach (var gorge in plan.Gorges) inside = MathF.Min(inside, gorge.Away(x, z, MathF.Max(inside, 0)));
        return plan.Coast is { } coast ? MathF.Min(inside, coast.Inland(x, z) + coast.Wading) : inside;
    }

    /// <summary>Metres to the edge of the nearest way, if it is near; negative on it.</summary>
    public float FromWays(float x, float z, float within = 12)
    {
        foreach (var way in Of.Ways) within = MathF.Min(within, way.Away(x, z, within));
        return within;
    }

    /// <summary>Those beside a way at which a mark can stand: not in a fork either.</summary>
    public IEnumerable<Spot> Free(IEnumerable<Spot> spots, float fromClearings, float fromRim) => spots.Where(spot =>
        FromClearings(spot.X, spot.Z) > fromClearings && FromRim(spot.X, spot.Z) > fromRim && Of.Ways.Count(way => way.Away(spot.X, spot.Z) < 4) == 1);

    /// <summary>Metres to the nearest clearing; negative in one.</summary>
    public float FromClearings(float x, float z)
    {
        var least = float.MaxValue;
        foreach (var clearing in Of.Clearings) least = MathF.Min(least, clearing.Away(x, z));
        return least;
    }

    public Place PlaceAt(float x, float z)
    {
        var (nearest, least) = (Of.Places[0], float.MaxValue);
        foreach (var place in Of.Places)
            if (place.Away(x, z, least) is var away && away < least) (nearest, least) = (place, away);
        return nearest;
    }

    /// <summary>How far one can go from a spot to the left (-1) or to the right (1).</summary>
    public float RoomBeside(Spot spot, float side)
    {
        var metres = 0f;
        while (spot.Moved(side * metres, 0) is var at && FromRim(at.X, at.Z) > 0) metres += 0.5f;
        return metres;
    }

    /// <summary>Where somebody would look who is curious: straight ahead from a spot, just before the rim. It looks back.</summary>
    public Spot Nook(Spot from, float before = 2.6f)
    {
        while (FromRim(from.X, from.Z) > before) from = from.Moved(0, 0.5f);
        return from.Turned(180);
    }

    public bool IsShore(float x, float z) =>
        Of.Coast is { } coast && coast.Inland(x, z) < 1 - coast.Wading || Array.Exists(Of.Shores, shore => shore.Away(x, z, 1) < 0);

    /// <summary>Metres from the nearest water, if there is some so near; negative in it.</summary>
    public float FromWaters(float x, float z, float within = 2)
    {
        if (Of.Coast is { } coast) within = MathF.Min(within, coast.Inland(x, z));
        foreach (var water in Of.Waters) within = MathF.Min(within, water.Away(x, z, within));
        return within;
    }

    /// <summary>How high open water stands at x and z, if there is some.</summary>
    public float? WaterLevel(float x, float z)
    {
        if (Of.Coast?.Inland(x, z) < 0) return 0;
        foreach (var water in Of.Waters)
            if (!water.IsFrozen && water.Covers(x, z)) return water.Level;
        return null;
    }

    /// <summary>The lesser of two distances, without a sharp corner where they meet.</summary>
    static float Melted(float one, float other)
    {
        var near = MathF.Max(Melting - MathF.Abs(one - other), 0);
        return MathF.Min(one, other) - near * near / (4 * Melting);
    }
}
