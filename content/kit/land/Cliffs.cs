using System.Numerics;
using Engine;
using static Content.Relief;
using static Workshop.LandRocks;

namespace Content;

/// <summary>
/// Dresses a rim in rock: stacks of rounded layers in three tones, with drifts and rubble at their feet, and a horn or a curtain
/// here and there. Where the land falls away, the stacks hold it up, and boulders lie on their edge.
/// </summary>
/// <param name="cover">What lies on the rock: snow, sand, ash.</param>
public sealed class Cliffs(Colour[] tones, Colour cover)
{
    const float Layer = 2.7f, LowestCliff = 1.6f;

    /// <summary>What hangs from the ledges here and there: ice, creepers.</summary>
    public Colour? Hanging { get; init; }
    /// <summary>What the rock shows from near.</summary>
    public Material Material { get; init; } = Grounds.Rock;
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
                if (!Fits(stacks, spot, half, apart: least > 2 ? 0.85f : 0.55f)) continue;
                var walls = terrain.PlaceAt(spot.X, spot.Z).Vault?.Walls;
                yield return [.. Stack(spot, half, terrain).Select(lump => Stained(lump, walls))];
            }
        foreach (var spot in spots)
        {
            var half = Luck(spot.X, spot.Z, 3).Between(0.8f, 1.45f);
            if (Falls(spot) && terrain.FromWays(spot.X, spot.Z) > half * 0.7f && Fits(boulders, spot, half, apart: 0.55f))
                yield return [.. Edge(spot, half)];
        }
    }

    /// <summary>What hangs over the mouths of a cave.</summary>
    public IEnumerable<Lump[]> Over(Vault vault, Terrain terrain)
    {
        List<(Vector2 At, float Half)> lintels = [];
        foreach (var spot in vault.Mouths(terrain))
        {
            var luck = Luck(spot.X, spot.Z, 6);
            var half = luck.Between(1.9f, 3);
            if (!Fits(lintels, spot, half, apart: 0.4f)) continue;
            var (eaves, height) = (vault.Over.Level(spot.X, spot.Z) + vault.Eaves, luck.Between(2.8f, 3.5f));
            yield return
            [
                new(At(spot, eaves + height - 0.9f), new(half, height, 2.1f), new(luck.Between(-6, 6), spot.Yaw + luck.Between(-14, 14), luck.Between(-7, 7)),
                    tones[luck.Next(tones.Length)], Reach.Always) { Top = cover, Squareness = 3.2f },
            ];
        }
    }

    static Lump Stained(Lump lump, Colour? walls) => walls is { } stain
        ? lump with { Colour = Colour.Mix(lump.Colour, stain, 0.85f), Top = Colour.Mix(lump.Top, stain, 0.75f) }
        : lump;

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
        // Neighbours dip the same way, as one bed of rock does.
        var dip = falls ? 0 : 15 * Wave(rim.X * 0.07f + 4, rim.Z * 0.08f);
        for (var layer = 1; layer <= layers; layer++)
        {
            var to = float.Lerp(foot, top, (layer + (layer < layers ? luck.Between(-0.3f, 0.3f) : 0)) / layers);
            // Each lies a little behind the one below, but some hang over.
            var at = middle.Moved(luck.Between(-0.5f, 0.5f),
                falls ? luck.Between(-0.4f, 0) : luck.Between(-0.5f, 0.5f) - 0.2f * layer + 0.1f);
            var size = new Vector3(half * luck.Between(0.92f, 1.12f), (to - from) * 0.64f, depth);
            var turn = new Vector3(luck.Between(-5, 5), rim.Yaw + luck.Between(-20, 20), dip + luck.Between(-6, 6));
            var tone = tones[(int)(100 + (from + to) / 2 / Layer + Wave(rim.X * 0.05f, rim.Z * 0.05f)) % tones.Length];
            yield return uppermost = new(At(at, (from + to) / 2 - (falls ? size.Y * 0.25f : 0)), size, turn, tone,
                Reach.Near) { Top = cover, Squareness = 3.4f };
            from = to;
        }
        if (falls) yield break;

        var cap = uppermost.Middle + new Vector3(0, uppermost.Half.Y * 0.88f, 0);
        yield return new(cap, new(uppermost.Half.X * 0.92f, luck.Between(0.45f, 0.9f), depth * 0.95f), uppermost.Turn, cover,
            Reach.Always) { Squareness = 2.3f };
        foreach (var lump in Foot(rim, half, luck, terrain)) yield return lump;
        // Low cliffs are low for the view, and the highest carry roofs.
        var height = top - before;
        if (height is > 4 and < 9 && luck.Next(4) == 0)
            foreach (var lump in Horn(middle.Moved(0, -0.5f), top, half, dip, luck)) yield return lump;
        if (Hanging is not { } colour || layers < 2 || luck.Next(2) > 0) yield break;
        if (height < 9 && half > 3 && luck.Next(4) == 0)
            foreach (var lump in Curtain(rim, height, colour, luck)) yield return lump;
        for (var (i, along) = (0, luck.Between(-0.4f, 0.1f) * half); i < 3; i++, along += luck.Between(0.3f, 0.6f))
        {
            var length = luck.Between(0.45f, 1);
            var root = cap + Vector3.Transform(new(along, -length * 0.9f, depth * 0.98f), Angles.Rotation(uppermost.Turn));
            yield return new(root, new(0.13f, length, 0.13f), default, colour, Reach.Close) { Taper = 0.9f, Top = cover };
        }
    }

    /// <summary>What the weather has left standing, so that the cliffs are no level wall against the sky.</summary>
    IEnumerable<Lump> Horn(Spot at, float foot, float half, float dip, Random luck)
    {
        var (width, height) = (MathF.Min(half * 0.6f, 2.1f), luck.Between(2.6f, 5.2f));
        foreach (var (aside, size) in ((float, float)[])[(0, 1), (luck.Next(2) * 2 - 1, 0.62f)])
            yield return new(At(at.Moved(aside * width, 0), foot), new Vector3(width, height, width * 0.85f) * size,
                new(luck.Between(-8, 3), at.Yaw + luck.Between(-40, 40), dip * 0.7f), tones[luck.Next(tones.Length)],
                size < 1 ? Reach.Near : Reach.Always) { Top = cover, Squareness = 3.2f, Taper = -0.5f };
    }

    /// <summary>What hangs from the ledges has grown down to the ground, deep enough to cover those layers that stand out.</summary>
    IEnumerable<Lump> Curtain(Spot rim, float height, Colour colour, Random luck)
    {
        for (var i = -2; i <= 2; i++)
        {
            var length = height * (0.56f - Math.Abs(i) * luck.Between(0.04f, 0.13f));
            yield return new(At(rim.Moved(i * 0.62f, luck.Between(-0.45f, -0.2f)), rim.OnGround(height - length).Y),
                new(0.42f, length, 1.35f), new(-3, rim.Yaw, 0),
                Colour.Mix(colour, colour * colour * colour, i % 2 == 0 ? 0.9f : 0.3f), Reach.Near)
            {
                Top = cover, Squareness = 2.4f, Taper = i == 0 ? 0.2f : 0.75f,
            };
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

    /// <summary>Before a drop: boulders, slabs on end, and stretches that are blown over. Where one sees far, all of it is low.</summary>
    IEnumerable<Lump> Edge(Spot rim, float half)
    {
        var (luck, at) = (Luck(rim.X, rim.Z, 5), At(rim.Moved(0, -half * 0.65f), rim.OnGround(-0.1f).Y));
        var (isOutlook, kind) = (at.Y - rim.Moved(0, -6).OnGround().Y > 6.5f, Wave(rim.X * 0.3f, rim.Z * 0.33f) + luck.Between(-0.5f, 0.5f));
        var boulder = Rubble(at, half, luck, half > 1.15f ? Reach.Always : Reach.Near);
        if (kind < -0.3f)
        {
            yield return new(at, new(half * 1.7f, isOutlook ? 0.4f : 0.7f, half), new(0, rim.Yaw, 0), cover, boulder.Reach) { Squareness = 1.9f };
            yield return Rubble(rim.Moved(luck.Between(-1, 1), -0.2f).OnGround(0.15f), luck.Between(0.3f, 0.6f), luck, Reach.Close);
        }
        else if (isOutlook) yield return boulder with { Half = boulder.Half * new Vector3(1.1f, 0.55f, 1), Squareness = 3.8f };
        else if (kind > 0.55f)
            yield return boulder with { Half = new(half, half * luck.Between(1.3f, 2), half * 0.7f), Squareness = 3.6f, Taper = -0.35f };
        else yield return boulder with { Squareness = luck.Between(2.7f, 4.5f) };
    }

    Lump Rubble(Vector3 at, float radius, Random luck, Reach reach)
    {
        var turn = new Vector3(luck.Between(-14, 14), luck.Next(360), luck.Between(-14, 14));
        return new(at, new Vector3(1, luck.Between(0.62f, 0.85f), 0.85f) * radius, turn, tones[luck.Next(tones.Length)],
            reach) { Top = cover, Squareness = 2.7f };
    }

    static Vector3 At(Spot spot, float height) => new(spot.X, height, spot.Z);
}
