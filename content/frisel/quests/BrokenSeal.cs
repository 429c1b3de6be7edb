using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>What becomes of a seal of Frisel's door: it bursts in Jory's hand, and what was in it goes home to the door, however far that is.</summary>
static class BrokenSeal
{
    static readonly Colour light = 0x8FE0F6;

    static SceneObject Burst => new("A seal bursts")
    {
        EffectKit.Glow(light, 1.6f, 0.5f), EffectKit.Ring(light, 1.8f, 0.5f), EffectKit.Shards(light, 16, 3, 0.1f), EffectKit.Flash(light),
        // And up it goes.
        new SceneObject("Trail", angles: new(-90, 0, 0))
        {
            new Particles
            {
                Rate = 260, Lasts = 1.1f, From = Source.Ball(0.12f), Cone = 2, Speed = (9, 16), Life = (0.5f, 1.1f), Size = (0.12f, 0.3f), Streak = 0.04f,
                Glow = 0.5f, Colour = light, FadeOut = 0.5f,
            },
        },
    };

    /// <summary>It stands on one of the two signs of the door when the light gets there.</summary>
    public static SceneObject LightOver(SceneObject sign) => new($"Light over {sign.Name}", sign.Position + new Vector3(0, 24, 0), active: false)
    {
        new SceneObject("Ray", angles: new(90, 0, 0), scale: new(3, 3, 6)) { new ModelView(HeightsThings.Beam) { CastsShadow = false, IsLookedAt = true } },
        new SceneObject("Glow", at: new(0, -23, 0)) { new Lamp { Colour = light, Strength = 4, Reach = 14 } },
    };

    /// <summary>The first two seconds, with him who holds it.</summary>
    public static (float, Direction)[] Breaks(SceneObject seal, float at, Actor holder) =>
    [
        (at, new(() => Effects.AddCachedEffect(seal.Position, Burst, 1, cache: false))),
        (at, CutsceneScript.Sound("orvin", 0.8f)),
        (at, CutsceneScript.Shake(CameraManager.ShakeTypes.Random, 0.06f, seconds: 0.3f, fade: 0.2f)),
        (at + 0.05f, new(() => seal.SetActive(false))),
        (at + 0.4f, holder.Does(Gestures.LookUp.Name)),
        (at + 1.95f, holder.Rests()),
    ];

    public static (float, Direction)[] ComesHome(SceneObject light, float at, Action isThere) =>
    [
        (at, new(() => light.SetActive(true))),
        (at + 0.6f, new(isThere)),
        (at + 1.5f, new(() => light.SetActive(false))),
    ];
}
