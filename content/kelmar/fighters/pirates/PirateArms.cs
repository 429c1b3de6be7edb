using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What pirates hold. Grips are at the origin; blades point up, so that one can be shortened along its own length.</summary>
public static class PirateArms
{
    static readonly Colour steel = 0xD5DEE6, brass = 0xE0A934, leather = 0x5A2A1E, iron = 0x2C2C38, rope = 0xCDA66C;

    /// <summary>From the right wrist of whoever holds it.</summary>
    public static readonly Vector3 CutlassPoint = new(-0.03f, -0.095f, 0.46f);

    public static readonly Sculpt Cutlass = new("cutlass", cell: 0.007f, triangles: 520, static s =>
    {
        s.Limb("root", new(0, -0.06f, 0), new(0, 0.05f, 0), 0.019f, 0.019f, leather).Hard();
        s.Detail(0.006f, () =>
        {
            // A basket around the knuckles.
            s.Ball("root", new(0, 0.07f, 0), 0.062f, brass).Squashed(1, 0.3f, 1).Hard().Shining();
            s.Strand("root", new(0, 0.07f, 0.05f), new(0, 0, 0.1f), new(0, -0.07f, 0), 0.013f, 0.013f, brass).Hard().Shining();
            s.Ball("root", new(0, -0.08f, 0), 0.026f, brass).Hard().Shining();
        });
        // Broadest before the point.
        s.Detail(0.006f, () =>
        {
            s.Strand("root", new(0, 0.07f, 0), new(0, 0.28f, -0.02f), new(0, 0.46f, 0.05f), 0.036f, 0.05f, steel).Squashed(0.22f, 1, 1).Hard().Shining(0.9f);
            s.Limb("root", new(0, 0.45f, 0.05f), new(0, 0.55f, 0.115f), 0.05f, 0.006f, steel).Squashed(0.22f, 1, 1).Hard().Shining(0.9f);
        });
    });

    /// <summary>Round, black, and with a fuse that is always a little too short.</summary>
    public static readonly Sculpt Bomb = new("pirate-bomb", cell: 0.012f, triangles: 420, static s =>
    {
        s.Ball("root", default, 0.12f, iron).Hard().Shining(0.85f);
        s.Limb("root", new(0, 0.1f, 0), new(0, 0.145f, 0), 0.042f, 0.042f, brass).Hard().Shining();
        s.Detail(0.007f, () =>
        {
            s.Strand("root", new(0, 0.14f, 0), new(0, 0.22f, 0), new(0.055f, 0.235f, 0), 0.013f, 0.011f, rope).Hard();
            s.Ball("root", new(0.06f, 0.236f, 0), 0.017f, 0xFFD060).Hard().Glowing(1);
        });
    });

    /// <summary>The fuse spits as long as one sees it.</summary>
    public static SceneObject Fuse() => new("Fuse", at: new(0.06f, 0.236f, 0))
    {
        new Particles
        {
            Rate = 40, Cone = 180, Speed = (0.3f, 1.1f), Gravity = 2, Life = (0.12f, 0.3f), Size = (0.02f, 0.045f), Streak = 0.03f,
            Colour = 0xFFF0B0, LastColour = 0xFF8020, Glow = 0.4f, Hardness = 0.4f,
        },
    };

    /// <summary>Puts a cutlass into a pirate's hand. It is the child "Blade" of what follows the hand.</summary>
    public static void GiveCutlass(SceneObject body)
    {
        var grip = body.Place("handR", new(-0.03f, -0.095f, 0.01f));
        (grip.Name, grip.LocalRotation) = ("Grip", Angles.Rotation(90, 0));
        grip.Add(new SceneObject("Blade") { new ModelView(Cutlass) });
    }

    /// <summary>Held upright before him, it would reach through the hero.</summary>
    public static void ShortenWhileHeGuards(Battlefield field, BattleData battle) =>
        battle.Owner.Add(new PirateSwordScaler { swordMdl = battle.mainBeastGO!.Child("body/handR/Grip/Blade") });

    public static SceneObject GiveBomb(SceneObject body, string hand = "handR")
    {
        var held = body.Place(hand, new(0, -0.2f, 0.03f));
        held.Add(new SceneObject("Bomb", scale: new(0.85f)) { new ModelView(Bomb), Fuse() });
        return held;
    }
}
