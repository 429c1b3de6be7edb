using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>What else there is to shoot at, and what can't be.</summary>
public static class Marks
{
    const float EyeHeight = 2.9f, Sunk = 3;

    static readonly Colour basalt = 0x4A444C;

    /// <summary>A stone that stares at whoever has a bow.</summary>
    public static readonly Sculpt Stele = new("eye-stele", cell: 0.04f, triangles: 360, s =>
    {
        s.Limb("root", Up(0.1f), Up(EyeHeight - 0.8f), 0.5f, 0.24f, basalt).Squashed(1, 1, 0.75f).Soft(0.05f);
        s.Ring("root", Up(EyeHeight), 0.58f, 0.15f, basalt).Turned(90, 0, 0).Soft(0.08f);
        s.Ring("root", Up(1.5f), 0.33f, 0.06f, 0xD9A02E).Squashed(1, 1, 0.78f).Hard().Shining();
    });

    /// <summary>Its top is at height 0.</summary>
    public static readonly Sculpt Plinth = new("secret-plinth", cell: 0.07f, triangles: 260, s =>
    {
        s.Box("root", Up(-0.3f), new(1.5f, 0.3f, 1.5f), 0.15f, 0x6A626C).Soft(0.03f);
        s.Box("root", Up(-1.6f), new(1.25f, 1.2f, 1.25f), 0.3f, basalt).Turned(0, 8, 0).Soft(0.05f);
        s.Ring("root", default, 1.2f, 0.09f, Arrows.Fire).Painting().Hard().Glowing(0.8f);
    });

    public static readonly Sculpt Lantern = new("sky-lantern", cell: 0.02f, triangles: 220, s =>
    {
        s.Limb("root", Up(1.55f), Up(1.95f), 0.2f, 0.46f, 0xFFA848).Hard().Glowing(0.6f);
        s.Ring("root", Up(1.95f), 0.45f, 0.04f, Arrows.Feather).Hard();
        s.BothSides((_, x) => s.Limb("root", new(x * 0.16f, 0.9f, 0), new(x * 0.18f, 1.55f, 0), 0.022f, 0.022f, 0x5A3418).Hard());
    });

    /// <summary>A treasure that rises out of the lava when the eye of the stele behind it is hit. It is remembered by its name.</summary>
    /// <param name="at">Where the treasure will stand. It looks along its yaw.</param>
    /// <param name="treasure">Made at no place.</param>
    public static SceneObject Secret(string name, Vector3 at, float yaw, SceneObject treasure)
    {
        var stele = new Vector3(2.6f, 0, -2);
        var secret = new ArrowSecret
        {
            SecretObject = new(name, Up(-Sunk), tag: "Rock", layer: WorldCamera.GroundLayer)
            {
                new ModelView(Plinth), new BoxCollider { Size = new(3, 1, 3), Centre = Up(-0.5f) }, treasure,
            },
            SecretEndingPos = new("Risen"),
            SecretCamPos = Lookout(from: new(-2.5f, 3.2f, 7.5f), to: Up(1)),
            DisableWhenDiscovered = new("Eye") { Body(Stones.Magma, new() { Breath = 0.12f }), Motes(Arrows.Fire, 8, 0.6f) },
        };
        var place = new SceneObject(name, at, yaw) { secret, secret.SecretObject, secret.SecretEndingPos, secret.SecretCamPos };
        place.Add(new SceneObject("Stele", stele, tag: "Rock") { new ModelView(Stele), new CapsuleCollider { Radius = 0.4f, Height = 4 } });
        place.Add(new SceneObject("Switch", stele + Up(EyeHeight), layer: Layers.ArrowHit)
        {
            new ArrowSwitch { SwitchEvent = { { place, nameof(secret.TriggerSecret) } }, HitEffect = Arrows.Blast("Eye bursts", size: 0.5f) },
            Touchable(0.75f),
            secret.DisableWhenDiscovered,
        });
        return place;
    }

    /// <summary>It hangs where nobody can climb.</summary>
    /// <param name="name">Begins with "Persistent".</param>
    public static SceneObject SecretGem(string name, Vector3 at) => new(name, at, layer: Layers.ArrowHit)
    {
        new SecretGem(),
        new ArrowSwitch { HitEffect = new("Gem is hit") { Flare(Crystals.Sapphire, 2.4f), Sparks(Crystals.Sapphire, 24, 6, 0.07f) } },
        Touchable(0.7f),
        new SceneObject("model", scale: new(1.6f)) { Body(Crystals.GemModel, new() { Sway = 12, Breath = 0.08f }) },
        Motes(Crystals.Sapphire, 6, 0.8f, 0.6f, 0.4f),
    };

    /// <summary>No arrow reaches what is in it.</summary>
    public static SceneObject Bubble(Vector3 at, float radius) => new("Bubble", at, layer: Layers.ArrowHit)
    {
        new ProtectiveArrowBubble(),
        Touchable(radius),
        new Particles
        {
            Burst = 1, Rate = 1.2f, Life = 2, Sprite = Circle, Size = 2.25f * radius, Glow = 0.3f, Colour = Stones.Rune.WithAlpha(0.5f),
            FadeIn = 0.4f, FadeOut = 0.5f, Follows = true,
        },
        Motes(Stones.Rune, 5, radius, 0.4f),
    };

    /// <summary>Hangs a jar under a lantern that takes it to a point and back. All of it has to go below one parent.</summary>
    public static IEnumerable<SceneObject> Drifting(SceneObject jar, Vector3 to, float speed = 1.4f)
    {
        SceneObject[] ends = [new("End", to), new("End", jar.LocalPosition)];
        jar.Child("jar")!.Add(new SceneObject("Lantern") { Shown(Lantern) });
        jar.Add(new MovingTarget
        {
            MovingType = MovingTarget.MovingTargetTypes.PingPong,
            Path = [.. ends.Select(end => new MovingTarget.MoveStep(MovingTarget.MoveStepTypes.MoveTowards, end, speed))],
        });
        return [jar, .. ends];
    }
}
