using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>The map of the snow world, drawn from the land itself: white where one can walk, parchment beyond the cliffs.</summary>
public static class FriselMap
{
    const float Margin = 21;

    static readonly Colour parchment = 0xD9C08C, ink = 0x5A4028, snow = 0xF7F5EE, shade = 0xA9BBD8, ice = 0x7DBBE2, deepIce = 0x3F7FB4, road = 0xB5793F;

    static readonly Sculpt peak = new("map-peak", cell: 0.2f, triangles: 0, s =>
    {
        Colour rock = 0x8F7650;
        foreach (var (x, z, height) in ((float, float, float)[])[(0, 0, 8), (-4.4f, 1.5f, 4.6f), (4.4f, 1, 3.8f)])
            foreach (var (east, south) in ((float, float)[])[(-0.62f, 0), (-0.25f, 0.3f), (0.2f, 0.32f), (0.62f, 0)])
                s.Limb("root", new(x + east * height, 0, z + south * height), new(x, height * 0.9f, z), height * 0.13f, height * 0.07f, rock).Soft(height * 0.3f);
        s.Ball("root", new(0, 9, 0), 4, snow).Painting().Soft(0.1f);
    });

    public static readonly Chart Chart = new("frisel-map", FindLand(), pixels: 1024, Survey, Marks) { Paper = parchment };

    /// <summary>The square around all that lies within the cliffs.</summary>
    static Area FindLand()
    {
        var (min, max, reach) = (Vector2.Zero, Vector2.Zero, FriselValley.Ground.Size / 2);
        for (var x = -reach; x < reach; x += 6)
            for (var z = -reach; z < reach; z += 6)
                if (FriselValley.FromCliffs(x, z) > 0) (min, max) = (Vector2.Min(min, new(x, z)), Vector2.Max(max, new(x, z)));
        var (middle, side) = ((min + max) / 2, MathF.Max(max.X - min.X, max.Y - min.Y) + 2 * Margin);
        return new(middle.X - side / 2, middle.Y - side / 2, side, side);
    }

    static Func<float, float, Colour> Survey()
    {
        var land = Chart.Land;
        Soundings height = new(land, FriselValley.Height), cliffs = new(land, FriselValley.FromCliffs), wear = new(land, Wear);
        return (x, z) =>
        {
            // Light falls from the upper left, as on all signs.
            var dark = (height[x - 0.7f, z + 0.7f] - height[x + 0.7f, z - 0.7f]) / 2;
            var inside = cliffs[x, z];
            var hatching = Rise(inside, -4.5f, 0) * Rise(MathF.Sin((x + z) * 3.2f), -0.4f, 0.6f);
            var beyond = Colour.Mix(parchment, ink, 0.16f * Rise(inside, -12, 0) + 0.4f * hatching);

            var ground = Colour.Mix(snow, shade, 0.16f + dark * 0.9f + 0.5f * (1 - Rise(inside, 0, 3.5f)));
            var depth = FriselValley.River.Height(x, z) - height[x, z];
            ground = Colour.Mix(ground, road, Rise(wear[x, z], 0.16f, 0.3f) * 0.8f);
            ground = Colour.Mix(ground, Colour.Mix(deepIce, ice, Rise(depth, 0.1f, 0.7f)), Rise(depth, -0.08f, 0.08f));

            return Colour.Mix(Colour.Mix(beyond, ground, Rise(inside, -0.2f, 0.2f)), ink, 1 - Rise(MathF.Abs(inside), 0.2f, 0.55f));
        };
    }

    /// <summary>Paths and yards are where the snow is not white.</summary>
    static float Wear(float x, float z) => FriselValley.FromCliffs(x, z) > 2 ? 1 - FriselValley.Ground.Colour(x, z).B : 0;

    // Trees are many and would hide the road; what is to be found is shown larger than it is.
    static IEnumerable<Chart.Mark> Marks() =>
        [.. Peaks(), .. Marks(Woods.Build(), 0.8f), .. Marks([.. BaseCamp.Build(), .. ValleyPlaces.Build()], 1.25f)];

    static IEnumerable<Chart.Mark> Peaks()
    {
        const float apart = 15;
        var (land, random) = (Chart.Land, new Random(3));
        for (var z = land.Y + 5; z < land.Top - apart; z += apart * 0.7f)
            for (var x = land.X + 11; x < land.Right - 1.2f * apart; x += apart)
            {
                var (at, size) = (new Vector2(x + 0.7f * apart * random.NextSingle(), z + 0.4f * apart * random.NextSingle()), 0.6f + 0.55f * random.NextSingle());
                if (random.Next(4) > 0 && FriselValley.FromCliffs(at.X, at.Y + 3) < -13) yield return new(peak, at, size);
            }
    }

    static IEnumerable<Chart.Mark> Marks(IEnumerable<SceneObject> things, float size) =>
        from thing in things
        where thing.GetBelow<Animator>(inactiveToo: true) == null
        from view in thing.GetAllBelow<ModelView>(inactiveToo: true)
        let at = view.Owner.Position
        where view.Model is Sculpt && FriselValley.FromCliffs(at.X, at.Z) > 0.5f
        select new Chart.Mark((Sculpt)view.Model!, new(at.X, at.Z), view.Owner.Scale.Y * size);
}
