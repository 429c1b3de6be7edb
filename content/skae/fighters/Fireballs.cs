/*
 * Makes the fireballs of a world and the burst that goes with them. For fills a SkaeEffects with
 * four small balls, a giant one and the explosion, and returns the object that holds them all,
 * which the caller has to put into the world. Create builds both sizes from the same sculpt and
 * the same flames, and everything starts inactive until it is needed.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Skae;

/// <summary>What hounds and bird throw at the hero. A world has a few of them, which are used again and again.</summary>
public static class Fireballs
{
    /// <summary>How far beside the hero's middle one flies that is to miss him, unless he steps into its way.</summary>
    public const float Aside = 0.55f;

    const float Radius = 0.3f, GiantRadius = 0.6f;

    static readonly Colour core = 0xFFF0B0, blaze = 0xFFB030;

    public static readonly Sculpt Ball = new("fireball", cell: 0.025f, triangles: 420, s =>
    {
        s.Ball("root", default, Radius * 0.78f, core).Soft(0.05f).Glowing(1);
        // Its flames trail behind it.
        for (var i = 0; i < 7; i++)
        {
            var around = PropKit.Around(i * 51.4f, Radius * 0.6f);
            // Around gives a ring that lies flat, in x and z. Its z is taken as y here, so the
            // flames stand in a ring across the way of flight.
            var (x, y) = (around.X, around.Z);
            // Three lengths in turn, ending at -0.5, -0.36 and -0.22, keep the tail ragged.
            var end = new Vector3(x * 0.7f, y * 0.7f, -0.5f + 0.14f * (i % 3));
            s.Strand("root", new(x, y, 0.02f), new(x * 1.5f, y * 1.5f, -0.16f), end, 0.13f, 0.015f, i % 2 == 0 ? blaze : Arrows.Fire)
                .Soft(0.04f).Glowing(0.85f);
        }
    });

    static readonly AttackMoveData burns =
        new("Fireball") { firstHitZone = EvadeDirections.Center, correctEvade = EvadeDirections.LeftOrRight, shieldDamage = 20 };
    /// <summary>
    /// Unlike the small one it names no zone and no evasion, so both keep their defaults.
    /// </summary>
    static readonly AttackMoveData fells = new("Giant_fireball") { hitType = HitTypes.Heavy, shieldDamage = 4 };

    /// <summary>Gives the effects of a world its fireballs, and the world the object that they wait in.</summary>
    public static SceneObject For(SkaeEffects effects)
    {
        effects.HellHoundFireballs = [.. Enumerable.Range(0, 4).Select(static _ => Create("Fireball", Radius, burns))];
        effects.GiantFireball = Create("GiantFireball", GiantRadius, fells);
        effects.fireballExplosionFX = Arrows.Blast("Fireball bursts", size: 0.4f);
        // The balls are created inactive, but the burst isn't told to be, so it is switched off
        // here before it joins them.
        effects.fireballExplosionFX.SetActive(false);
        return new("Fireballs") { effects.HellHoundFireballs, effects.GiantFireball, effects.fireballExplosionFX };
    }

    static SceneObject Create(string name, float radius, AttackMoveData blow)
    {
        // Only the model is scaled, by 0.6 / 0.3 = 2 for the giant. Collider, flames and lamp
        // reckon with the radius themselves, and scaling the whole object would enlarge them
        // twice.
        var ball = new SceneObject("Ball", scale: new(radius / Radius)) { new ModelView(Ball) { CastsShadow = false } };
        return new(name, active: false, layer: Layers.Volumes)
        {
            new RigidBody { IsKinematic = true },
            new SphereCollider { Radius = radius, IsTrigger = true },
            new SkaeFireball { startSpeed = 9, acc = 12, attackMoveData = blow, gfxMdl = ball },
            ball,
            Flames(radius),
            new SceneObject("Light") { new Lamp { Colour = Arrows.Fire, Reach = 9 * radius } },
        };
    }

    // They are blown back.
    static SceneObject Flames(float radius) => new("Flames", yaw: 180)
    {
        new Particles
        {
            // Lengths and speeds grow with the radius, but lifetimes don't, so the tail keeps its
            // proportions: the fastest, longest-lived speck gets 2.4 * 0.36 = 0.86 m away from a
            // small ball and twice as far from the giant.
            Speck = Speck.Flame, Rate = 110, From = Source.Ball(0.5f * radius), Cone = 20, Speed = (3 * radius, 8 * radius), Life = (0.14f, 0.36f),
            Size = (0.8f * radius, 1.8f * radius), Growth = 0.25f, Gravity = -1.5f, Streak = 0.2f, Colour = Arrows.Fire.WithAlpha(0.85f), LastColour = 0xD02A10, Glow = 0.55f,
            FadeOut = 0.8f,
        },
        new SceneObject("Smoke")
        {
            new Particles
            {
                Speck = Speck.Cloud, Rate = 30, From = Source.Ball(0.4f * radius), Life = (0.4f, 0.8f), Size = (0.8f * radius, 1.4f * radius), Growth = 1.8f,
                Colour = Arrows.Smoke.WithAlpha(0.4f), FadeIn = 0.4f, FadeOut = 0.6f,
            },
        },
    };
}
