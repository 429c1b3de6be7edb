using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The fine detail of grounds. Each part of a colour says something else, and half grey changes nothing.</summary>
public static class Grains
{
    /// <summary>Red frays an edge, green is the light on earth and its stones, blue what has been blown over it, alpha ripples of the wind.</summary>
    public static readonly Pattern Ground = new("ground-grain", size: 384, p =>
    {
        var earth = 0.5f + 0.22f * (p.Clouds(24, octaves: 3, seed: 3) - 0.5f);
        foreach (var cells in (int[])[19, 41])
        {
            // A stone is paler than the earth, but for the side that is turned from the sun.
            var (stone, averted) = (Stone(p, cells), Stone(p.Moved(-0.09f / cells, -0.06f / cells), cells));
            earth = float.Lerp(earth, 0.34f + 0.24f * averted + 0.12f * p.Waves(cells, 9), stone);
        }
        var phase = (p.V * 9 + p.U * 3 + 2.2f * p.Clouds(4, octaves: 2, seed: 5)) % 1;
        var ripple = (Rise(phase, 0, 0.8f) - Rise(phase, 0.8f, 1) - 0.5f) * Rise(p.Waves(3, 6), 0.3f, 0.8f);
        return new(p.Clouds(7, octaves: 4), earth, p.Clouds(6, octaves: 4, seed: 7),
            0.5f + 0.6f * ripple + 0.35f * (p.Clouds(16, seed: 8) - 0.5f));
    });

    /// <summary>Red is the light on weathered plates, green their cracks, blue frays what lies on them, alpha is each plate's own.</summary>
    public static readonly Pattern Rock = new("rock-grain", size: 256, p =>
    {
        var bent = p.Moved(0.04f * p.Clouds(8, seed: 2), 0.02f * p.Clouds(8, seed: 6));
        var (plate, above) = (bent.Cells(6), bent.Moved(0, 0.012f).Cells(6));
        // Cracks come and go, or it would be a wall that somebody has built.
        var open = Rise(p.Waves(5, 4), 0.25f, 0.65f);
        var crack = Rise(plate.Edge, 0.035f, 0.005f) * open;
        var lip = Rise(above.Edge, 0.07f, 0.01f) * open;
        var layers = p.Moved(-p.U, 0.03f * p.Waves(4, 8)).Waves(22, 5);
        var light = 0.38f + 0.12f * plate.Chance + 0.1f * layers + 0.06f * p.Clouds(24, seed: 3) + 0.08f * lip - 0.2f * crack;
        return new(light, crack, p.Clouds(12, seed: 9), plate.Chance);
    });

    /// <summary>Red are the long cracks, green the short ones, blue is frost, alpha how thick each floe is.</summary>
    public static readonly Pattern Ice = new("ice-grain", size: 384, p =>
    {
        var bent = p.Moved(0.03f * p.Clouds(10, seed: 1), 0.03f * p.Clouds(10, seed: 4));
        var (floe, splinter) = (bent.Cells(4), bent.Cells(11, seed: 2));
        return new(Rise(floe.Edge, 0.016f, 0.002f), Rise(splinter.Edge, 0.03f, 0) * Rise(p.Waves(4, 3), 0.4f, 0.7f),
            p.Clouds(3, octaves: 5, seed: 7), floe.Chance);
    });

    /// <summary>Red are the crests of small waves, green their swell.</summary>
    public static readonly Pattern Water = new("water-grain", size: 128, p =>
    {
        var crest = Rise(p.Moved(0.08f * p.Waves(6, 1), 0.08f * p.Waves(6, 2)).Cells(5).Edge, 0.1f, 0);
        return new(crest * p.Waves(4, 5), p.Clouds(5), 0);
    });

    static float Stone(PatternPlace p, int cells)
    {
        var (near, _, chance) = p.Cells(cells, seed: cells);
        return chance < 0.7f ? 0 : Rise(near, chance * 0.3f, chance * 0.3f - 0.06f);
    }
}
