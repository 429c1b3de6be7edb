using System.Numerics;
using Engine;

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

    protected override void EachFrame()
    {
        // They are born upwind.
        if (Camera.Main?.Owner is { } eye) Owner.Position = eye.Position + eye.Forward * 8 - new Vector3(5, 0, 1.5f);
    }
}
