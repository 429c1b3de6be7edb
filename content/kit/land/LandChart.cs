using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>The map of a world, drawn from the land itself: its own colour where one can walk, parchment beyond the cliffs.</summary>
/// <param name="peak">Stands for the mountains.</param>
public sealed class LandChart(Landscape landscape, Sculpt peak)
{
    const float Unseen = -30;

    static readonly Colour parchment = 0xD9C08C, ink = 0x5A4028, road = 0xB5793F;

    readonly Terrain terrain = landscape.Terrain;
    readonly Area area = landscape.Area;

    public Colour Ground { get; init; } = 0xF7F5EE;
    public Colour Shade { get; init; } = 0xA9BBD8;
    public Colour Meadow { get; init; } = 0xA9C470;
    public Colour Shallows { get; init; } = 0x7DBBE2;
    public Colour Deeps { get; init; } = 0x3F7FB4;

    /// <param name="more">What stands in the land besides the things of its places.</param>
    public Chart Draw(string name, Func<IEnumerable<SceneObject>> more) =>
        new(name, area, pixels: 1536, Survey, () => Marks(more())) { Paper = parchment };

    Func<float, float, Colour> Survey()
    {
        Soundings rim = new(area, (x, z) => IsSecret(x, z) ? Unseen : terrain.FromRim(x, z)), height = new(area, (x, z) => rim[x, z] > -3 ? terrain.Ground(x, z) : 0);
        Soundings ways = new(area, (x, z) => rim[x, z] > -9 ? MathF.Min(terrain.FromWays(x, z, 3) - 0.3f, FromBare(x, z)) : 3);
        Soundings waters = new(area, (x, z) => IsSecret(x, z) ? 3 : terrain.FromWaters(x, z, within: 3));
        var isIsland = terrain.Of.Coast != null;
        Soundings meadows = new(area, (x, z) => terrain.Of.Overgrown.Aggregate(3f, (least, grown) => MathF.Min(least, grown.Where.Away(x, z, 3))));
        return (x, z) =>
        {
            // Light falls from the upper left, as on all signs.
            var dark = (height[x - 0.7f, z + 0.7f] - height[x + 0.7f, z - 0.7f]) / 2;
            var inside = rim[x, z];
            var hatching = Rise(inside, -4.5f, 0) * Rise(MathF.Sin((x + z) * 3.2f), -0.4f, 0.6f);
            var beyond = Colour.Mix(parchment, ink, 0.16f * Rise(inside, -12, 0) + 0.4f * hatching);
            var ground = Colour.Mix(Ground, Shade, 0.16f + dark * 0.9f + 0.5f * (1 - Rise(inside, 0, 3.5f)));

            ground = Colour.Mix(ground, Meadow, 0.7f * Rise(-meadows[x, z], -1, 1));
            var colour = Colour.Mix(beyond, ground, Rise(inside, -0.2f, 0.2f));
            var water = -waters[x, z];
            // A sea is bright along its shore, and what is inked there is the shore.
            var shine = isIsland && inside < 8 ? Rise(water, 14, 0) : Rise(water, 0, 2.5f);
            colour = Colour.Mix(colour, Colour.Mix(Deeps, Shallows, shine), Rise(water, -0.2f, 0.2f));
            var line = isIsland && water > -1 ? water : inside;
            colour = Colour.Mix(colour, ink, 1 - Rise(MathF.Abs(line), 0.2f, 0.55f));
            return Colour.Mix(colour, road, Rise(-ways[x, z], -0.2f, 0.2f) * 0.8f);
        };
    }

    bool IsSecret(float x, float z) => Array.Exists(terrain.Of.Places, static place => place.IsSecret) && terrain.PlaceAt(x, z) is { IsSecret: true } place && place.Away(x, z) < 12;

    // Only what is trodden: it is warm in colour, where ice and moss are not.
    float FromBare(float x, float z) =>
        terrain.Of.Bare.Except(terrain.Of.Overgrown).Aggregate(3f, (least, bare) => bare.Colour.R > bare.Colour.B ? MathF.Min(least, bare.Where.Away(x, z, 3)) : least);

    // Trees are many and would hide the road; what is to be found is shown larger than it is.
    IEnumerable<Chart.Mark> Marks(IEnumerable<SceneObject> more)
    {
        SceneObject[] things = [.. terrain.Of.Places.SelectMany(place => place.Things()), .. more];
        var trees = landscape.Scattered(Array.FindAll(landscape.Scatters, scatter => scatter.IsOnTheMap), around: things);
        return [.. Peaks(), .. Marks(trees, 0.8f), .. Marks(things, 1.25f)];
    }

    IEnumerable<Chart.Mark> Peaks()
    {
        const float apart = 15;
        for (var z = area.Y + 5; z < area.Top - apart; z += apart * 0.7f)
            for (var x = area.X + 11; x < area.Right - 1.2f * apart; x += apart)
            {
                var luck = Luck(x, z, 0);
                var at = new Vector2(x + luck.Between(0, 0.7f) * apart, z + luck.Between(0, 0.4f) * apart);
                var isDry = terrain.FromWaters(at.X, at.Y + 3, within: 10) >= 10;
                if (luck.Next(4) > 0 && isDry && terrain.FromRim(at.X, at.Y + 3) < -13)
                    yield return new(peak, at, luck.Between(0.6f, 1.15f));
            }
    }

    IEnumerable<Chart.Mark> Marks(IEnumerable<SceneObject> things, float size) =>
        from thing in things
        from view in thing.GetAllBelow<ModelView>(inactiveToo: true)
        let at = view.Owner.Position
        where view.Model is Sculpt && view.Owner.GetAbove<Animator>() == null && view.Owner.GetAbove<ClipPlayer>() == null
        where terrain.FromRim(at.X, at.Z) > -3 && !IsSecret(at.X, at.Z)
        select new Chart.Mark((Sculpt)view.Model!, new(at.X, at.Z), view.Owner.Scale.Y * size);
}
