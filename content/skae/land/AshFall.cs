using System.Numerics;
using Engine;

namespace Content.Skae;

/// <summary>Ash comes down everywhere; near the volcano embers fly up between it. They keep ahead of the camera.</summary>
public sealed class AshFall : Component
{
    /// <summary>For the camera's own object.</summary>
    public static Particles Around() => new()
    {
        Rate = 150, Life = (5, 9), From = Source.Box(26, 14, 26), StartsFull = true, Wind = new(0.35f, -0.55f, 0.2f), Sway = 0.7f,
        Size = (0.03f, 0.09f), Colour = new(0.72f, 0.66f, 0.7f, 0.8f), FadeIn = 0.2f, FadeOut = 0.2f,
    };

    public static SceneObject Create() => new("Embers")
    {
        new AshFall(),
        new Particles
        {
            Emits = false, Rate = 40, Life = (2, 4), From = Source.Box(22, 5, 22), Wind = new(0.8f, 1.1f, 0.3f), Sway = 1.2f,
            Size = (0.03f, 0.07f), Glow = 0.9f, Colour = 0xFFC060, LastColour = 0xE8481C, FadeIn = 0.1f, FadeOut = 0.4f,
        },
    };

    protected override void EachFrame()
    {
        if (Camera.Main?.Owner is { } eye) Owner.Position = eye.Position + eye.Forward * 9 - new Vector3(0, 1, 0);
    }
}
