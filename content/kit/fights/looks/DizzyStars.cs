using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Stars circle over the head of one who reels.</summary>
public sealed class DizzyStars : Component
{
    public Particles? Stars;

    Character beast = null!;

    public static DizzyStars Over(SceneObject body, Measures measures)
    {
        var size = 0.25f + measures.Thickness;
        var stars = new Particles
        {
            Emits = false, Rate = 16, From = Source.Ring(size), Life = (0.4f, 0.7f), Size = (0.7f * size, 1.1f * size), Speck = Speck.Star,
            Spin = (-200, 200), Colour = 0xFFE98C, Glow = 0.1f, Hardness = 0.6f, FadeIn = 0.2f, Follows = true,
        };
        body.Place("head", measures.Crown).Add(new SceneObject("Stars", angles: new(-90, 0, 0)) { stars });
        return new() { Stars = stars };
    }

    protected override void WhenCreated() => beast = Get<Character>()!;
    protected override void EachFrame() => Stars?.Emits = beast.IsStunned;
}
