using Engine;

namespace Content;

/// <summary>A few stars around a thing, which are seen from afar. They rise if their object is turned upwards.</summary>
public static class Sparkles
{
    public static readonly SceneObject
        Gold = Of("GoldSparkles", 0xFFA010), Blue = Of("BlueSparkles", 0x1468F0), Red = Of("RedSparkles", 0xF02814), Frost = Of("FrostSparkles", 0x5A84F0),
        Leaf = Of("LeafSparkles", 0x109038), Purple = Of("PurpleSparkles", 0xA428E0), Pearl = Of("PearlSparkles", 0xFF7850), Glass = Of("GlassSparkles", 0x0C60C4);

    static SceneObject Of(string name, Colour colour) => new(name)
    {
        new Particles
        {
            Rate = 4.5f, From = Source.Box(0.7f, 0.7f, 0.5f), Cone = 10, Speed = (0.5f, 1), Sway = 0.15f, Life = (1, 1.7f),
            Size = (0.28f, 0.48f),
            Speck = Speck.Star, Colour = 0xFFD860, LastColour = colour, FadeIn = 0.2f, FadeOut = 0.5f, Follows = true,
        },
    };
}
