using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The roof of a cave or a tunnel: a dome or an arch whose edge is buried in the cliffs around it.</summary>
/// <param name="Eaves">Metres above the floor at its edge, and <paramref name="Crown"/> in its middle.</param>
/// <param name="Colour">Of its underside, at x and z.</param>
public sealed record Vault(string Name, ISpan Over, float Eaves, float Crown, Func<float, float, Colour> Colour, Material Material)
{
    const float Thickness = 3.5f, LargestTile = 33;

    /// <summary>Where it has fallen in.</summary>
    public Region? Hole { get; init; }
    /// <summary>Rock hangs over its mouths, so that nobody sees the edge of the roof. Others are framed by something of their own.</summary>
    public bool HasLintels { get; init; }
    /// <summary>Of the cliffs that it stands on, if they are not those of the land outside.</summary>
    public Colour? Walls { get; init; }

    internal Land Ceiling() => Sheet(Name, 0, Colour, isCeiling: true);

    internal Land Top(Colour cover) => Sheet(Name + "-top", Thickness, (_, _) => cover, isCeiling: false);

    /// <summary>Where its edge is buried in no cliff and hangs over a way, looking out.</summary>
    internal IEnumerable<Spot> Mouths(Terrain terrain)
    {
        var (middle, radius) = Over.Bounds;
        for (var x = middle.X - radius; x <= middle.X + radius; x++)
            for (var z = middle.Y - radius; z <= middle.Y + radius; z++)
                if (MathF.Abs(Over.Away(x, z)) < 0.6f && terrain.FromRim(x, z) > -4)
                    yield return Spot.Facing(new(x, z), new(Over.Away(x + 1, z) - Over.Away(x - 1, z), Over.Away(x, z + 1) - Over.Away(x, z - 1)));
    }

    Land Sheet(string name, float above, Func<float, float, Colour> colour, bool isCeiling)
    {
        var (middle, radius) = Over.Bounds;
        var tiles = MathF.Ceiling(radius / LargestTile);
        var side = MathF.Ceiling(radius / tiles / 3) * 3;
        return new(name, size: 2 * tiles * side, tile: side, step: 1.5f, Height, colour)
        {
            Middle = middle,
            Reaches = (x, z) => Over.Away(x, z) < 0 && !(Hole?.Away(x, z) < 0),
            IsCeiling = isCeiling,
            // Deeper, a roof would hang into the room below it.
            Hem = isCeiling ? null : Thickness - 1,
        };

        float Height(float x, float z)
        {
            var outwards = 1 + Over.Away(x, z) / Over.Half;
            return Over.Level(x, z) + above + float.Lerp(Crown, Eaves, outwards * outwards) + 0.9f * Wave(x * 0.35f, z * 0.4f);
        }
    }
}
