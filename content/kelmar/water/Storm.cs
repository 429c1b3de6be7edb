using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>Dark light and rain, for as long as its object is switched on. The rain falls around the camera.</summary>
public sealed class Storm : Component
{
    /// <summary>What the sea looks like below such a sky.</summary>
    static readonly Colour shallow = 0x3C6468, deep = 0x10283C;

    Particles? rain;

    public static SceneObject Create() => new("Storm", active: false)
    {
        new Storm(),
        new Air
        {
            SkyAbove = 0x5A707E, SkyBelow = 0x7C949C, Glow = 0x9CACB0, LightFromSky = 0x7C94A8, LightFromGround = 0x6C7478, Clouds = 1, CloudLight = 0x8CA0AC, FogStart = 4, FogEnd = 220,
        },
        new SceneObject("Dim sun", angles: KelmarWorld.SunAngles) { new Sun { Colour = 0xB4C8D4, Strength = 1.2f } },
    };

    /// <summary>For the stage: it waits until there is a storm.</summary>
    public static Particles Rain() => new()
    {
        Emits = false, Rate = 900, Life = (0.5f, 0.9f), From = Source.Box(22, 12, 22), Wind = new(2, -17, -1), Size = (0.016f, 0.03f), Streak = 0.08f,
        Colour = new(0.75f, 0.86f, 0.94f, 0.6f), FadeIn = 0.1f, FadeOut = 0.2f,
    };

    protected override void WhenEnabled() => Falls(true);
    protected override void WhenDisabled() => Falls(false);

    void Falls(bool falls)
    {
        (rain ??= Scenes.FindTagged("MainCamera")?.Get<Particles>())?.Emits = falls;
        if (Ocean.Instance is not { } sea) return;
        sea.material.Set("_SurfaceColor", falls ? shallow : sea.surfaceColor);
        sea.material.Set("_WaterColor", falls ? deep : sea.waterColor);
        sea.material.Set("mud", falls ? 1 : 0);
    }
}
