/*
 * Makes flying bats out of a sculpted figure, two clips and a spawner. Figure shapes both kinds
 * and gives them the bones "body", "wing" and "tip", which the keys of the clips move by name. Bat
 * puts model, animation and target into one prefab, and Spawner wraps that prefab for Swarm here
 * and for the bat challenge elsewhere. Gather changes the spawner of a swarm that has already been
 * made, so it has to be called after Swarm.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Bats, which only an arrow reaches.</summary>
public static class Bats
{
    public static readonly Sculpt VampireModel = Figure("vampire-bat", fur: 0x4A3660, skin: 0xB4589C, glow: 0.4f);
    public static readonly Sculpt FlameModel = Figure("flame-bat", fur: 0x4A2420, skin: 0xFF7420, glow: 0.8f);

    /// <summary>
    /// The body moves against the wings: it is lowest (-0.05) with the arm at 48 and highest (0.07)
    /// with it at -38. The hand trails the arm: at 0.27 the arm is back at 10 while the hand is
    /// still at -45. The tip hangs on the wing, so the two angles add up.
    /// </summary>
    static readonly Clip flap = new("Flap", 0.36f, loops: true)
    {
        Wings(0, arm: 48, hand: 10, lift: -0.05f), Wings(0.1f, arm: 0, hand: 28, lift: 0), Wings(0.18f, arm: -38, hand: -30, lift: 0.07f),
        Wings(0.27f, arm: 10, hand: -45, lift: 0.03f),
    };

    /// <summary>
    /// Plays once, as it isn't marked as looping. Its first key comes from Wings, so it starts with
    /// the same tilt of the body as the flight.
    /// </summary>
    static readonly Clip tumble = new("Tumble", 0.7f)
    {
        Wings(0, arm: -30, hand: -20, lift: 0),
        new Key(0.7f) { ["body"] = new(-120, 0, 30) }.Pair("wing", 0, -50, 40).Pair("tip", 0, -60, 0),
    };

    /// <summary>Some that come back a while after they were shot.</summary>
    /// <param name="at">In the air, 3 m above the ground or more.</param>
    public static SceneObject Swarm(string name, Vector3 at, int count = 4, Character.ID kind = Character.ID.VampireBat) => new(name, at)
    {
        Spawner(count, kind), new TooFarToHit(),
        Enumerable.Range(0, count).Select(i => new SceneObject("Point", Around(360f * i / count, 2.5f, i % 2))),
    };

    /// <summary>Others join them while the player is at a quest, and they are soon back.</summary>
    public static void Gather(SceneObject swarm, Quest quest, int count)
    {
        // Relies on a swarm made by Swarm, which puts the spawner on the object itself. An object
        // without one fails at the next line.
        var spawner = swarm.Get<EnemySpawner>()!;
        (spawner.OnQuest, spawner.MaxEnemiesOnQuest, spawner.WaitQuestManagerInit) = (quest, count, true);
        (spawner.SpawnDelayMin, spawner.SpawnDelayMax) = (1, 2.5f);
    }

    /// <summary>
    /// Whoever uses it also puts children named "Point" on the same object: Swarm one for each bat,
    /// the bat challenge five for four bats.
    /// </summary>
    internal static EnemySpawner Spawner(int count, Character.ID kind)
    {
        var colour = kind == Character.ID.FlameBat ? Arrows.Fire : (Colour)0x6A4A86;
        return new()
        {
            EnemyPrefab = Bat(kind, colour), MaxEnemies = count, SpawnEffect = new($"{kind} appears") { Puff(colour, 1.4f, 14, 2) },
        };
    }

    static SceneObject Bat(Character.ID kind, Colour colour)
    {
        // Held in a variable because two need the same animator: BatTarget as its Anim, and the
        // object "model", which carries it beside the figure.
        var moves = new Animator { States = { ["stay"] = flap, ["kill_hit"] = tumble } };
        // The figure's face is shaped towards +z, and its child "model" is turned by 180, so the
        // bat looks along the -z of this object.
        return new($"{kind}", layer: Layers.ArrowHit)
        {
            new BatTarget
            {
                BatID = kind, Anim = moves, GroundLayer = Layers.Mask(WorldCamera.GroundLayer),
                Wander = true, WanderSpeed = 1.6f, WanderFrequency = 2, WanderRadius = 1.8f, RotationSpeed = 4,
                KillEffectPrefab = new($"{kind} is hit") { Flare(Glimmers.Light, 2), Ring(Glimmers.Gold, 2.4f), Shards(colour, 12, 4) },
                FallEffectPrefab = new($"{kind} lands") { Puff(colour, 1.2f, 14, 2) },
            },
            new ArrowTarget { DestroyArrow = true },
            new RigidBody { IsKinematic = true },
            Touchable(0.8f),
            new SphereCollider { Radius = 0.25f },
            new AudioSource { Clip = ArcherySounds.BatWings, MinDistance = 4, MaxDistance = 28 },
            new SceneObject("model", yaw: 180) { Shown(kind == Character.ID.FlameBat ? FlameModel : VampireModel), moves },
        };
    }

    /// <summary>
    /// Each key repeats the tilt of 22, so the body keeps its angle through the whole flap and only
    /// rises and sinks.
    /// </summary>
    static Key Wings(float at, float arm, float hand, float lift) =>
        new Key(at) { Shift = Up(lift), ["body"] = new(22, 0, 0) }.Pair("wing", 0, 0, arm).Pair("tip", 0, 0, hand);

    // It hangs upright in the air, so that its wings are seen broad from the ground.
    static Sculpt Figure(string name, Colour fur, Colour skin, float glow) => new(name, cell: 0.011f, triangles: 1300, s =>
    {
        // Parents come first: the wings hang on this bone, and each tip on its wing.
        s.Bone("body", null, default);
        s.Limb("body", Up(-0.16f), default, 0.12f, 0.17f, fur).Soft(0.04f);
        s.Ball("body", new(0, 0.21f, 0.06f), 0.16f, fur).Squashed(1.1f, 0.9f, 1).Soft(0.04f);
        s.Ball("body", new(0, 0.18f, 0.21f), 0.045f, skin).Soft(0.02f);
        s.BothSides((side, x) =>
        {
            // The bones and the limbs of the arm share these two points, so the wing bends exactly
            // where its parts meet.
            var (shoulder, wrist) = (new Vector3(x * 0.13f, 0.05f, 0), new Vector3(x * 0.48f, 0.24f, 0));
            s.Bone("wing" + side, "body", shoulder);
            s.Bone("tip" + side, "wing" + side, wrist);
            s.Limb("body", new(x * 0.1f, 0.32f, 0.04f), new(x * 0.19f, 0.52f, 0.03f), 0.07f, 0.015f, skin).Squashed(1, 1, 0.5f).Soft(0.02f);
            s.Ball("body", new(x * 0.075f, 0.245f, 0.18f), 0.042f, 0xFFE050).Hard().Glowing(1);
            s.Limb("body", new(x * 0.045f, 0.13f, 0.18f), new(x * 0.045f, 0.06f, 0.19f), 0.02f, 0.01f, Colour.White).Hard();
            s.Limb("body", new(x * 0.06f, -0.24f, 0), new(x * 0.09f, -0.36f, 0.03f), 0.03f, 0.022f, fur).Soft(0.02f);
            s.Limb("wing" + side, shoulder, wrist, 0.045f, 0.035f, fur).Soft(0.02f);
            s.Limb("tip" + side, wrist, new(x * 0.98f, 0.14f, 0), 0.035f, 0.018f, fur).Soft(0.02f);
            // A skin between long fingers, with a bow from each to the next.
            Web("wing" + side, new(x * 0.24f, 0, 0), new(x * 0.22f, -0.2f, 0));
            Web("wing" + side, new(x * 0.36f, 0.05f, 0), new(x * 0.37f, -0.2f, 0));
            Web("wing" + side, new(x * 0.46f, 0.08f, 0), new(x * 0.54f, -0.22f, 0));
            // From here on the skin follows the tip, as it lies beyond the wrist at 0.48. What
            // hangs on the wing ends at 0.54, and the thick ends overlap, which hides the seam
            // when the hand bends.
            Web("tip" + side, new(x * 0.58f, 0.1f, 0), new(x * 0.7f, -0.16f, 0));
            Web("tip" + side, new(x * 0.64f, 0.11f, 0), new(x * 0.86f, -0.05f, 0));
            Web("tip" + side, new(x * 0.66f, 0.12f, 0), new(x * 0.95f, 0.1f, 0));
            Finger("wing" + side, wrist, new(x * 0.55f, -0.27f, 0.01f));
            Finger("tip" + side, wrist, new(x * 0.88f, -0.1f, 0.01f));
        });

        // Squashed to 0.28 of its depth, a thick end of 0.14 is only 0.04 deep to each side: broad
        // from the front, thin from the edge.
        void Web(string bone, Vector3 from, Vector3 to) =>
            s.Limb(bone, from, to, 0.14f, 0.06f, skin).Squashed(1, 1, 0.28f).Soft(0.04f).Glowing(glow);
        void Finger(string bone, Vector3 from, Vector3 to) => s.Limb(bone, from, to, 0.03f, 0.014f, fur).Soft(0.015f);
    });
}
