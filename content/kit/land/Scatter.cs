using System.Numerics;
using Engine;
using static Content.Relief;

namespace Content;

/// <summary>What grows and lies about by rule: a rule is asked at sites some metres apart, all over the land.</summary>
public sealed record Scatter(string Name, float Apart, Func<Scatter.Site, SceneObject?> Rule)
{
    /// <summary>A spot that is dry and free, and all that a rule may want to know of it. Distances are metres.</summary>
    public sealed record Site(Spot Spot, Terrain Terrain, float FromRim, Random Luck)
    {
        public Place Place => Terrain.PlaceAt(Spot.X, Spot.Z);
        public float FromWays => Terrain.FromWays(Spot.X, Spot.Z);
        /// <inheritdoc cref="Terrain.FromWaters"/>
        public float FromWaters => Terrain.FromWaters(Spot.X, Spot.Z, within: 30);
        public float FromClearings => Terrain.FromClearings(Spot.X, Spot.Z);
        public float Steepness => Terrain.Steepness(Spot.X, Spot.Z);

        public bool Chance(float share) => Luck.NextSingle() < share;
    }

    /// <summary>It is asked in shallow water, too.</summary>
    public bool Wades { get; init; }
    /// <summary>How far behind the rim it is asked.</summary>
    public float Behind { get; init; }
    /// <summary>How far it keeps from what else stands there.</summary>
    public float Clearance { get; init; } = 0.5f;
    public bool IsOnTheMap { get; init; }

    internal IEnumerable<SceneObject> Over(Terrain terrain, Area area, ILookup<(int, int), Disc> taken)
    {
        var rows = new List<float>();
        for (var z = area.Y; z < area.Top; z += Apart) rows.Add(z);
        // There are tens of thousands, so each core looks at some rows.
        var sites = new List<Site>[rows.Count];
        Parallel.For(0, rows.Count, row => sites[row] = [.. Along(rows[row], terrain, area)]);
        foreach (var site in sites.SelectMany(static row => row))
        {
            if (taken[Square(site.Spot.Point)].Any(disc => disc.Away(site.Spot.X, site.Spot.Z) < Clearance)) continue;
            if (Rule(site) is { } thing) yield return thing;
        }
    }

    IEnumerable<Site> Along(float z, Terrain terrain, Area area)
    {
        for (var x = area.X; x < area.Right; x += Apart)
        {
            if (terrain.FromRim(x, z) < -Behind - Apart) continue;
            var luck = Luck(x, z, (int)(Apart * 100));
            // Never so near to each other that somebody is caught between them.
            var spot = terrain.At(x + Apart * luck.Between(0, 0.55f), z + Apart * luck.Between(0, 0.55f), luck.Next(360));
            var fromRim = terrain.FromRim(spot.X, spot.Z);
            if (fromRim >= -Behind && (Wades || terrain.FromWaters(spot.X, spot.Z) >= 2)) yield return new(spot, terrain, fromRim, luck);
        }
    }

    /// <summary>The ground that some things need, by the squares of the map that they are near.</summary>
    internal static ILookup<(int, int), Disc> Taken(IEnumerable<SceneObject> things) =>
    (
        from thing in things
        from collider in thing.GetAllBelow<Collider>(inactiveToo: true)
        let size = collider switch { BoxCollider box => MathF.Max(box.Size.X, box.Size.Z) / 2, CapsuleCollider post => post.Radius, _ => 1 }
        let disc = new Spot(collider.Owner.Position.X, collider.Owner.Position.Z).Disc(MathF.Min(size * collider.Owner.Scale.X, 6))
        from x in (int[])[-1, 0, 1]
        from z in (int[])[-1, 0, 1]
        select (Square: Square(disc.Middle.Point + new Vector2(x, z) * 10), Disc: disc)
    ).ToLookup(near => near.Square, near => near.Disc);

    static (int, int) Square(Vector2 point) => ((int)MathF.Floor(point.X / 10), (int)MathF.Floor(point.Y / 10));
}
