using System.Numerics;
using Engine;
using static Content.Relief;
using static Workshop.LandRocks;

namespace Content;

/// <summary>
/// Dresses a rim in rock: stacks of rounded layers in three tones, with drifts and rubble at their feet. Where the land falls
/// away, the stacks hold it up, and boulders lie on their edge.
/// </summary>
/// <param name="cover">What lies on the rock: snow, sand, ash.</param>
public sealed class Cliffs(Colour[] tones, Colour cover)
{
    const float Layer = 2.7f, LowestCliff = 1.6f;

    /// <summary>What hangs from the ledges here and there: ice, creepers.</summary>
    public Colour? Hanging { get; init; }
    public Colour Stone => tones[0];
    public Colour Cover => cover;

    public IEnumerable<Lump[]> Along(Rim rim, Terrain terrain)
    {
        // In an order that follows from where they are, so that a change moves the rock near it only.
        Spot[] spots = [.. rim.Spots.OrderBy(spot => Luck(spot.X, spot.Z, 1).Next())];
        List<(Vector2 At, float Half)> stacks = [], boulders = [];
        foreach (var (least, most) in ((float, float)[])[(3, 5), (1.7f, 2.5f)])
            foreach (var spot in spots)
            {
                var half = Luck(spot.X, spot.Z, 2).Between(least, most);
                if (least > 2 && SticksOut(spot, half, terrain)) continue;
                if (Fits(stacks, spot, half, apart: least > 2 ? 0.85f : 0.55f)) yield return [.. Stack(spot, half, terrain)];
            }
        foreach (var spot in spots)
        {
            var half = Luck(spot.X, spot.Z, 3).Between(0.8f, 1.45f);
            if (Falls(spot) && terrain.FromWays(spot.X, spot.Z) > half * 0.7f && Fits(boulders, spot, half, apart: 0.55f))
                yield return [Boulder(spot, half)];
        }
    }

    static bool Falls(Spot rim) => rim.Moved(0, -4).OnGround().Y < rim.OnGround(LowestCliff).Y;

    /// <summary>On a narrow nose of the rim a wide stack would stand where one walks.</summary>
    static bool SticksOut(Spot rim, float half, Terrain terrain) =>
        Array.Exists([rim.Moved(-half, -1), rim.Moved(half, -1)], end => terrain.FromRim(end.X, end.Z) > 0.2f);

    static bool Fits(List<(Vector2 At, float Half)> others, Spot spot, float half, float apart)
    {
        if (others.Exists(other => Vector2.Distance(other.At, spot.Point) < apart * (other.Half + half))) return false;
        others.Add((spot.Point, half));
        return true;
    }

    IEnumerable<Lump> Stack(Spot rim, float half, Terrain terrain)
    {
        var luck = Luck(rim.X, rim.Z, 4);
        var (before, behind, falls) = (rim.OnGround().Y, rim.Moved(0, -4).OnGround().Y, Falls(rim));
        var foot = MathF.Min(before, behind) - 0.9f;
        var top = falls ? before - 0.6f : behind + luck.Between(-0.5f, half * 0.3f);
        var depth = falls ? 1.7f : 2.3f + half * 0.16f;
        var middle = rim.Moved(0, falls ? -1.7f : -depth * 0.96f);
        var layers = Math.Max(1, (int)MathF.Round((top - foot) / (Layer * luck.Between(0.9f, 1.9f))));

        yield return new(At(middle, (foot + top) / 2), new(half * 1.15f, (top - foot) * 0.56f, depth), new(0, rim.Yaw + 45, 0),
            tones[tones.Length / 2], Reach.Far) { Top = cover };
        var (from, uppermost) = (foot, default(Lump));
        for (var layer = 1; layer <= layers; layer++)
        {
            var to = float.Lerp(foot, top, (layer + (layer < layers ? luck.Between(-0.3f, 0.3f) : 0)) / layers);
            // Each lies a little behind the one below, but some hang over.
            var at = middle.Moved(luck.Between(-0.5f, 0.5f),
                falls ? luck.Between(-0.4f, 0) : luck.Between(-0.5f, 0.5f) - 0.2f * layer + 0.1f);
            var size = new Vector3(half * luck.Between(0.92f, 1.12f), (to - from) * 0.64f, depth);
            var turn = new Vector3(luck.Between(-5, 5), rim.Yaw + luck.Between(-20, 20), luck.Between(-7, 7));
            var tone = tones[(int)(100 + (from + to) / 2 / Layer + Wave(rim.X * 0.05f, rim.Z * 0.05f)) % tones.Length];
            yield return uppermost = new(At(at, (from + to) / 2 - (falls ? size.Y * 0.25f : 0)), size, turn, tone,
                Reach.Near) { Top = cover, Squareness = 3.4f };
            from = to;
        }
        if (falls) yield break;

        var cap = uppermost.Middle + new Vector3(0, uppermost.Half.Y * 0.88f, 0);
        yield return new(cap, new(uppermost.Half.X * 0.97f, 0.62f, depth * 0.99f), uppermost.Turn, cover,
            Reach.Always) { Squareness = 2.7f };
        foreach (var lump in Foot(rim, half, luck, terrain)) yield return lump;
        if (Hanging is not { } colour || layers < 2 || luck.Next(3) > 0) yield break;
        for (var (i, along) = (0, luck.Between(-0.4f, 0.1f) * half); i < 3; i++, along += luck.Between(0.3f, 0.6f))
        {
            var length = luck.Between(0.45f, 1);
            var root = cap + Vector3.Transform(new(along, -length * 0.9f, depth * 0.98f), Angles.Rotation(uppermost.Turn));
            yield return new(root, new(0.13f, length, 0.13f), default, colour, Reach.Close) { Taper = 0.9f, Top = cover };
        }
    }

    /// <summary>What has fallen from a stack, and what the wind has left before it.</summary>
    IEnumerable<Lump> Foot(Spot rim, float half, Random luck, Terrain terrain)
    {
        var drift = rim.Moved(half * luck.Between(-0.9f, 0.9f), -1.1f);
        var size = new Vector3(luck.Between(2, 3.2f), luck.Between(0.9f, 1.6f), 1.9f);
        yield return new(At(drift, rim.OnGround(-0.3f).Y), size, new(0, rim.Yaw, 0), cover, Reach.Near) { Squareness = 1.8f };
        for (var i = luck.Next(4); i > 0; i--)
        {
            var radius = i == 3 ? luck.Between(0.8f, 1.3f) : luck.Between(0.2f, 0.45f);
            var at = rim.Moved(half * luck.Between(-1, 1), i == 3 ? -0.6f : luck.Between(0.1f, 0.9f));
            if (terrain.FromRim(at.X, at.Z) > -1)
                yield return Rubble(at.OnGround(radius * 0.3f), radius, luck, i == 3 ? Reach.Near : Reach.Close);
        }
    }

    Lump Boulder(Spot rim, float half) =>
        Rubble(At(rim.Moved(0, -half * 0.65f), rim.OnGround(-0.1f).Y), half, Luck(rim.X, rim.Z, 5),
            half > 1.15f ? Reach.Always : Reach.Near);

    Lump Rubble(Vector3 at, float radius, Random luck, Reach reach)
    {
        var turn = new Vector3(luck.Between(-14, 14), luck.Next(360), luck.Between(-14, 14));
        return new(at, new Vector3(1, luck.Between(0.62f, 0.85f), 0.85f) * radius, turn, tones[luck.Next(tones.Length)],
            reach) { Top = cover, Squareness = 2.7f };
    }

    static Vector3 At(Spot spot, float height) => new(spot.X, height, spot.Z);
}
