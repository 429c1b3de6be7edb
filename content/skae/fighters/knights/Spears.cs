/*
 * Makes a spear and hangs what is needed to throw it on the thrower. The spear itself is handed
 * back outside any parent, and the caller must add its Owner to the battle, as Arm does.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Content.Skae;

/// <summary>What flies at the hero from afar. It bounces off his shield, and misses whoever steps aside.</summary>
static class Spears
{
    /// <summary>
    /// One object shared by all spears, so a change to it while a battle runs would change each of
    /// them.
    /// </summary>
    static readonly AttackMoveData blow = new("Knight_spear") { firstHitZone = EvadeDirections.Center, correctEvade = EvadeDirections.LeftOrRight, shieldDamage = 2 };

    /// <summary>Gives the beast of a battle something to throw.</summary>
    public static void Arm(BattleData battle)
    {
        battle.usePlayerProjectilesCollider = true;
        battle.Owner.Add(Throws(battle.mainBeastGO!, from: new(0.25f, 1.75f, 0.5f)).Owner);
    }

    /// <summary>
    /// The release point is a child of the thrower, so from is measured from him and moves with
    /// him. The spear isn't his child, or it would be dragged along in flight.
    /// </summary>
    public static MinionProjectile Throws(SceneObject thrower, Vector3 from)
    {
        var (spear, hand) = (Create($"{thrower.Name}_spear"), new SceneObject("Release", at: from));
        thrower.Add(hand);
        thrower.Add(new MinionProjectilesManager { startTr = hand, projectiles = [spear] });
        return spear;
    }

    static MinionProjectile Create(string name)
    {
        var trail = new Particles
        {
            Rate = 110, Life = (0.14f, 0.24f), From = Source.Ball(0.03f), Size = (0.12f, 0.2f), Growth = 0.2f,
            Colour = WarningSigns.Red.WithAlpha(0.75f), Glow = 0.2f, FadeOut = 0.8f,
        };
        var flying = new MinionProjectile { startSpeed = 9, acc = 16, bounceOnBlock = true, attackMoveData = blow, TrailFX = trail };
        // Starts inactive. The result can be dropped because flying is added to it and leads back
        // through Owner. The model sits 0.6 behind, which puts the collider towards the point.
        _ = new SceneObject(name, active: false, layer: Layers.Volumes)
        {
            new RigidBody { IsKinematic = true },
            new SphereCollider { Radius = 0.14f, IsTrigger = true },
            flying,
            new SceneObject("Spear", at: new(0, 0, -0.6f)) { new ModelView(KnightArms.Spear) },
            new SceneObject("Trail") { trail },
        };
        return flying;
    }
}
