using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>Snow that the wind drives over the pass. It keeps ahead of the camera.</summary>
public sealed class SnowDrift : Component
{
    public static SceneObject Create() => new("Drifting snow")
    {
        new SnowDrift(),
        new Particles
        {
            Emits = false, Rate = 260, Life = (0.9f, 1.6f), From = Source.Box(24, 5, 24), Wind = new(9, -0.6f, 2.5f), Cone = 180,
            Speed = (0.2f, 1.2f), Sway = 1.2f,
            Size = (0.03f, 0.07f), Streak = 0.05f, FadeIn = 0.2f, FadeOut = 0.3f,
        },
    };

    /// <summary>A narrow place where a cloud of snow sweeps over whoever comes through.</summary>
    public static SceneObject Gusts(Spot spot)
    {
        var gust = new Particles
        {
            Rate = 23, Lasts = 2.5f, Life = (1.6f, 2.4f), From = Source.Box(4, 2, 9), Wind = new(10, 0.3f, 2.5f), Cone = 180,
            Speed = (0.3f, 1.5f), Size = (1.2f, 2.6f), Growth = 1.45f, Colour = new(0.95f, 0.97f, 1, 0.45f), FadeIn = 0.2f, FadeOut = 0.5f,
        };
        return new("Gusts", spot.OnGround(1), layer: Layers.Volumes)
        {
            new SnowWind { windFX = gust },
            new SphereCollider { Radius = 9, IsTrigger = true },
            new SceneObject("Gust", at: new(-10, 0, -2.5f), active: false) { gust },
        };
    }

    protected override void EachFrame()
    {
        // They are born upwind.
        if (Camera.Main?.Owner is { } eye) Owner.Position = eye.Position + eye.Forward * 8 - new Vector3(5, 0, 1.5f);
    }
}
