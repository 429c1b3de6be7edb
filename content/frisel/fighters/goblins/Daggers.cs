using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content.Frisel;

/// <summary>What flies at the hero: one dagger for each side of a fight, used again and again.</summary>
public static class Daggers
{
    /// <summary>So many seconds, from whichever side.</summary>
    public const float Fly = 0.52f;

    const float Starts = 3;

    static readonly AttackMoveData blow =
        new("Goblin_dagger") { firstHitZone = EvadeDirections.Center, correctEvade = EvadeDirections.LeftOrRight, shieldDamage = 2 };

    /// <param name="distance">From the hand to the hero's chest, in metres. From farther away it comes faster.</param>
    public static SceneObject Create(string name, float distance = 3)
    {
        // Larger than the one in the hand: it must be seen coming.
        var dagger = new SceneObject("Dagger", scale: new(1.35f)) { new ModelView(GoblinArms.Dagger) };
        var trail = new Particles { Rate = 90, Life = (0.16f, 0.26f), From = Source.Ball(0.03f), Size = (0.1f, 0.18f), Growth = 0.2f, Colour = WarningSigns.Red.WithAlpha(0.75f), Glow = 0.2f, FadeOut = 0.8f };
        return new(name, active: false, layer: Layers.Volumes)
        {
            new RigidBody { IsKinematic = true },
            new SphereCollider { Radius = 0.12f, IsTrigger = true },
            new MinionProjectile { startSpeed = Starts, acc = 2 * (distance - Starts * Fly) / (Fly * Fly), bounceOnBlock = true, attackMoveData = blow, gfxMdl = dagger, TrailFX = trail },
            dagger,
            new SceneObject("Trail") { trail },
        };
    }
}
