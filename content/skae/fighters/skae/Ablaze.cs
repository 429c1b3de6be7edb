using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>The fire that burns on Skae for as long as she can't sleep, and the wind of her wings.</summary>
public static class Ablaze
{
    /// <summary>What each of her flames is called.</summary>
    internal const string Flames = "Flame";

    static readonly (string Bone, Vector3 Way, float Size)[] places =
    [
        ("handR", new(1.1f, -0.3f, 0), 0.75f), ("handL", new(-1.1f, -0.3f, 0), 0.75f), ("crest", new(0, 0.35f, -0.15f), 0.4f),
        ("tailTip", new(0.75f, -0.4f, -0.9f), 0.6f), ("tailTip", new(-0.75f, -0.4f, -0.9f), 0.6f),
    ];

    /// <param name="fiercely">1 is how she burns at first.</param>
    public static void SetOn(SceneObject bird, float fiercely)
    {
        foreach (var (bone, way, size) in places) bird.Place(bone, way).Add(Flame(size, fiercely));
        bird.Place("chest", new(0, 0.1f, 0.9f)).Add(new Lamp { Colour = Arrows.Fire, Reach = 6 * fiercely, Strength = 1.6f });
        bird.Add(new SkaeWings { wingClips = SkaeCries.WingBeats });
        bird.Add(new SceneObject("Wings") { new AudioSource { MinDistance = 5, MaxDistance = 45, Volume = 0.7f } });
    }

    static SceneObject Flame(float size, float fiercely) => new(Flames, angles: PropKit.Upwards)
    {
        new Particles
        {
            Speck = Speck.Flame, Rate = 34 * fiercely, From = Source.Ball(0.75f * size), Cone = 20, Speed = (0.8f, 2.2f), Gravity = -2, Life = (0.25f, 0.6f), Streak = 0.14f,
            Size = (0.24f * size * fiercely, 0.6f * size * fiercely), Growth = 0.3f,
            Colour = new(1, 0.5f, 0.12f, 0.85f), LastColour = 0xD8300C, Glow = 0.4f, FadeIn = 0.2f, FadeOut = 0.75f,
        },
    };
}
