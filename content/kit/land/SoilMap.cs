using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>
/// Where ways and bare patches are, as a picture over the whole land: their colour, and as alpha how far inside them a point
/// is. From that distance the ground's finish draws sharp edges and ruts, however coarse the mesh is.
/// </summary>
sealed class SoilMap(Terrain terrain, Area area, Colour trodden)
{
    // The metres that alpha spans. A patch is never as deep as the ruts lie in a road.
    const float Outside = 1, Inside = 2.2f, DeepestPatch = 0.75f;
    // From so far a colour is known, so that none bleeds in at an edge.
    const float Near = 2.6f;
    const int Blocks = 96;

    // Most of a land is far from all that is bare, and is passed over in blocks.
    readonly Lazy<bool[]> isNear = new(() =>
    [
        .. from i in Enumerable.Range(0, Blocks * Blocks)
           let block = area.Width / Blocks
           let x = area.X + (i % Blocks + 0.5f) * block
           let z = area.Y + (i / Blocks + 0.5f) * block
           select terrain.FromWays(x, z) < Near + block || Array.Exists(terrain.Of.Bare, bare => bare.Where.Away(x, z) < Near + block),
    ]);

    public Pattern Pattern(string name) => new(name, size: 1024, At) { Repeats = false };

    Colour At(PatternPlace place)
    {
        if (!isNear.Value[(int)(place.V * Blocks) * Blocks + (int)(place.U * Blocks)]) return trodden.WithAlpha(0);
        var (x, z) = (area.X + place.U * area.Width, area.Y + place.V * area.Height);
        var (colour, inside) = (trodden, -terrain.FromWays(x, z, Near));
        foreach (var (where, soil) in terrain.Of.Bare)
        {
            var away = where.Away(x, z, Near);
            if (away >= Near) continue;
            var patch = MathF.Min(DeepestPatch, 0.6f * (Wave(x * 0.7f, z * 0.8f) - away));
            colour = Colour.Mix(colour, soil, 0.5f + (patch - MathF.Min(inside, 0)) * 1.5f);
            inside = MathF.Max(inside, patch);
        }
        // A way ends where a bridge begins.
        if (inside > -Outside) inside = MathF.Min(inside, terrain.FromRim(x, z) + 0.5f);
        return colour.WithAlpha(Math.Clamp((inside + Outside) / (Inside + Outside), 0, 1));
    }
}
