using Engine;

namespace Content.Skae;

/// <summary>A roar that can be seen: waves of hot air that widen before the camera, wherever that looks.</summary>
public sealed class RoarWaves : Component
{
    const float Ahead = 6;

    public static SceneObject Create() => new("Roar", active: false)
    {
        new RoarWaves(),
        new Particles
        {
            Rate = 7, Life = (0.5f, 0.7f), Size = 1.2f, Growth = 9, Sprite = EffectKit.Circle,
            Colour = new(1, 0.72f, 0.45f, 0.28f), Glow = 0.4f, Follows = true, FadeIn = 0.1f, FadeOut = 0.8f,
        },
    };

    protected override void EachFrameLate()
    {
        if (Camera.Main?.Owner is { } eye) Owner.Position = eye.Position + eye.Forward * Ahead;
    }
}
