using Engine;
using Workshop;

namespace Content;

/// <summary>What the player knows a goal by, on the maps and in the world. All of it is gold.</summary>
public static class QuestMarks
{
    /// <summary>Here the story goes on.</summary>
    public static readonly Portrait Goal = new("map-goal", static s =>
    {
        s.Ball("root", new(0, 0, 0.3f), 0.98f, 0x3A2408).Squashed(1, 1, 0.1f).Hard();
        s.Ball("root", new(0, 0, 0.2f), 0.84f, 0xFFC93A).Squashed(1, 1, 0.2f).Hard().Glowing(0.35f);
        s.Limb("root", new(0, 0.45f, 0), new(0, -0.05f, 0), 0.2f, 0.12f, 0x3A2408).Hard();
        s.Ball("root", new(0, -0.48f, 0), 0.17f, 0x3A2408).Hard();
    })
    { IsFlat = true, Height = 2.1f, Pixels = (96, 96), ShownAt = 32 };

    /// <summary>One of several things that the cartographer knows of.</summary>
    public static readonly Portrait Spark = new("map-spark", static s => s.Gem("root", default, 0.9f, 0xFFB020).Squashed(0.8f, 1, 0.5f).Hard().Glowing(0.3f))
    { IsFlat = true, Height = 2.1f, Pixels = (64, 64), ShownAt = 18 };

    /// <summary>A column of sparks that is seen over the trees.</summary>
    public static SceneObject Beacon() => new("Beacon", angles: new(-90, 0, 0))
    {
        new Particles
        {
            Rate = 26, From = Source.Box(1.1f, 1.1f, 0), Cone = 2, Speed = (1.6f, 3.6f), Life = (1.6f, 2.8f), Size = (0.25f, 0.55f), FadeIn = 0.15f,
            Speck = Speck.Star, Glow = 0.25f, Colour = 0xFFC020, LastColour = 0xFF9010,
        },
        new NotInScenes(),
    };
}
