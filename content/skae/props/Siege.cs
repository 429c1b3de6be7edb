/*
 * Builds a catapult and the gate it breaks out of sculpts, clips and scene objects, and hands the
 * barrel, the machine and three gates to the Catapult component. Catapult() puts the whole, the
 * breaking and the fallen gate on one spot, the last two hidden; Fired() builds only the outcome,
 * from the same Machine and FallenGate. The clips find what they move by child names such as
 * Arm/Cup, Left and Dust, so a renamed object must be renamed in its clip too. ropesEnd ties
 * gallows, rope and Handle together.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>Garrow's catapult, the barrel that is built for it, and the gate that he has wanted to hit for forty years.</summary>
public static class Siege
{
    /// <summary>From the catapult to the gate, which closes a way 8 m wide.</summary>
    public const float Range = 14;
    /// <summary>
    /// Lying and Thrown are degrees about z. At 78 the tip of the arm is 3.2 * sin 78 = 3.1 m
    /// behind the pivot, at 4 it is almost upright.
    /// </summary>
    const float ArmLength = 3.2f, Lying = 78, Thrown = 4;

    /// <summary>
    /// In the space of the machine, which is turned by -90 in the catapult; Handle swaps x and z to
    /// undo that, which gives (1.15, 1.3, -3.3).
    /// </summary>
    static readonly Vector3 ropesEnd = new(-3.3f, 1.3f, -1.15f);

    static readonly Colour beam = 0x6A4428, pale = 0x946238, iron = 0x3A3A44;

    /// <summary>It throws along x.</summary>
    public static readonly Sculpt Frame = new("catapult", cell: 0.035f, triangles: 1300, s =>
    {
        s.BothSides((_, z) =>
        {
            s.Box("root", new(-0.5f, 0.55f, z * 0.85f), new(2.3f, 0.14f, 0.12f), 0.04f, beam).Hard();
            s.Box("root", new(0.35f, 1.5f, z * 0.85f), new(0.12f, 1, 0.12f), 0.04f, pale).Hard();
            s.Limb("root", new(1.6f, 0.65f, z * 0.85f), new(0.4f, 2.2f, z * 0.85f), 0.1f, 0.1f, beam).Hard();
            // The axles further down repeat these two x values, so wheels and axles must be moved
            // together.
            foreach (var x in (float[])[-2.1f, 1.2f])
            {
                s.Ball("root", new(x, 0.52f, z * 1.12f), 0.48f, pale).Squashed(1, 1, 0.24f).Hard();
                // A ring lies flat until it is turned; 90 about x stands it up around the wheel.
                s.Ring("root", new(x, 0.52f, z * 1.12f), 0.46f, 0.07f, iron).Turned(90, 0, 0).Hard().Shining(0.4f);
            }
        });
        foreach (var x in (float[])[-2.1f, 1.2f]) s.Limb("root", new(x, 0.52f, -1.25f), new(x, 0.52f, 1.25f), 0.1f, 0.1f, beam).Hard();
        // The arm turns in this bundle: its object sits at the same height, 0.7.
        s.Limb("root", new(0, 0.7f, -0.8f), new(0, 0.7f, 0.8f), 0.22f, 0.22f, 0xD8BC80).Hard();
        // The arm comes to rest just behind this bar: 1.7 m above its pivot and 4 degrees back,
        // its middle is at x = -0.12.
        s.Limb("root", new(0.3f, 2.4f, -0.9f), new(0.3f, 2.4f, 0.9f), 0.17f, 0.17f, 0x9A3426).Hard();
    });

    /// <summary>It hangs beside the cup, where nobody can miss it.</summary>
    public static readonly Sculpt Gallows = new("catapult-gallows", cell: 0.025f, triangles: 200, s =>
    {
        // The rope begins at this same point, so it seems to hang from the hook.
        var hook = ropesEnd with { Y = 2.3f };
        s.Limb("root", new(-2.65f, 0.5f, -0.85f), new(-2.65f, 2.3f, -0.85f), 0.09f, 0.07f, pale).Hard();
        s.Limb("root", new(-2.65f, 2.25f, -0.85f), hook, 0.07f, 0.06f, pale).Hard();
    });

    /// <summary>
    /// Its own sculpt, apart from the gallows, so that the pull clip can move it alone.
    /// </summary>
    public static readonly Sculpt Rope = new("catapult-rope", cell: 0.025f, triangles: 260, s =>
    {
        s.Limb("root", ropesEnd with { Y = 2.3f }, ropesEnd, 0.045f, 0.045f, 0xF0DCA8).Hard();
        s.Ball("root", ropesEnd + Up(0.14f), 0.11f, 0xF8C040).Hard();
        s.Limb("root", ropesEnd + Up(0.06f), ropesEnd - Up(0.2f), 0.09f, 0.14f, 0xE03020).Hard();
    });

    /// <summary>
    /// Modelled upright with the pivot at the origin, so that turning the object about z swings it.
    /// </summary>
    public static readonly Sculpt Arm = new("catapult-arm", cell: 0.035f, triangles: 320, s =>
    {
        s.Limb("root", default, Up(ArmLength - 0.5f), 0.16f, 0.11f, pale).Hard();
        s.Ball("root", Up(ArmLength), 0.68f, iron).Squashed(0.4f, 1, 1).Hard().Shining(0.4f);
        // Hollows the disc before it, so it must come after it. The hollow looks along +x, which
        // points almost straight up while the arm lies at 78 degrees.
        s.Ball("root", new(0.45f, ArmLength, 0), 0.62f, iron).Carving().Hard();
    });

    /// <summary>A wing of the gate, 4 m wide around its middle.</summary>
    public static readonly Sculpt Wing = new("siege-gate", cell: 0.06f, triangles: 620, s =>
    {
        for (var i = 0; i < 7; i++)
        {
            // i * 5 % 3 runs 0, 2, 1, 0, 2, 1, 0, so the tops stand at 3.7, 4.1, 3.9 m and so on:
            // uneven, but the same each time.
            var (x, top) = ((i - 3) * 0.56f, 3.7f + i * 5 % 3 * 0.2f);
            s.Limb("root", new(x, 0, 0), new(x, top, 0), 0.29f, 0.27f, Colour.Mix(beam, 0x3A2A22, i % 3 * 0.3f)).Hard(0.02f);
            s.Limb("root", new(x, top, 0), new(x, top + 0.75f, 0), 0.26f, 0.05f, pale).Hard();
        }
        foreach (var y in (float[])[1, 3]) s.Box("root", Up(y), new(1.95f, 0.16f, 0.34f), 0.05f, iron).Hard().Shining(0.4f);
    });

    // The barrel stays upright while the arm swings, as it is thrown along its own up.
    static readonly ObjectClip swing = new("Catapult@", 0.4f)
    {
        ["Arm"] = { Angles = { { 0, new(0, 0, Lying) }, { 0.4f, new(0, 0, Thrown), Ease.In } } },
        ["Arm/Cup"] = { Angles = { { 0, new(0, 0, -Lying) }, { 0.4f, new(0, 0, -Thrown), Ease.In } } },
        ["Kick"] = { Active = { { 0, false }, { 0.02f, true } } },
    };

    /// <summary>
    /// Moves the rope's own object, whose rest is zero. It goes down 0.42 m, springs 5 cm too high
    /// and settles where it began, so it can be played again.
    /// </summary>
    static readonly ObjectClip pull = new("Pulled", 1.1f)
    {
        Position = { { 0, default }, { 0.3f, Up(-0.42f), Ease.In }, { 0.5f, Up(-0.4f) }, { 0.75f, Up(0.05f), Ease.Out }, { 1.1f, default } },
    };

    /// <summary>
    /// left and right are the middles of the shut wings, 2 m from the centre of a way 8 m wide. The
    /// others are where the wings come to lie.
    /// </summary>
    static readonly Vector3 left = new(-2, 0, 0), right = new(2, 0, 0), leftDown = new(-3.9f, 0.2f, 1), rightDown = new(3.9f, 0.2f, 1.4f);
    static readonly Vector3 leftFlat = new(88, -24, 0), rightFlat = new(88, 28, 0);

    /// <summary>
    /// The last keys are the very values that FallenGate uses, so nothing jumps when GateEnd takes
    /// over. The left wing lands at 1 s and the right at 1.2 s, with the dust between them at 1.05
    /// s.
    /// </summary>
    static readonly ObjectClip fall = new("Gate falls", 1.3f)
    {
        ["Left"] =
        {
            Position = { { 0, left }, { 0.4f, new(-3.1f, 1.2f, 0.6f), Ease.Out }, { 1, leftDown, Ease.In } },
            Angles = { { 0, default }, { 1, leftFlat, Ease.In } },
        },
        ["Right"] =
        {
            Position = { { 0, right }, { 0.5f, new(3.1f, 1.6f, 0.8f), Ease.Out }, { 1.2f, rightDown, Ease.In } },
            Angles = { { 0, default }, { 1.2f, rightFlat, Ease.In } },
        },
        ["Dust"] = { Active = { { 0, false }, { 1.05f, true } } },
    };

    /// <summary>The catapult, and its gate <see cref="Range"/> metres along its yaw. Once it is loaded, a tap fires it.</summary>
    public static SceneObject Catapult(Vector3 at, float yaw)
    {
        // One barrel goes to two places: into the cup by way of Machine, and into the rule as
        // FlamingBarrel. It starts inactive.
        var (barrel, breaking) = (Burning(), Gate("GateAnim", left, default, right, default));
        // GateAnim begins in the pose of the shut gate, which is also the first key of the clip.
        breaking.Add(new ClipPlayer(fall) { StartsByItself = true });
        // Must keep the name Dust and start inactive, as the clip switches it on.
        breaking.Add(new SceneObject("Dust", at: new(0, 0.3f, 3), active: false) { Puff(Arrows.Smoke, 2.6f, 24, 10, 1.2f) });
        // Of the three gates only the whole one gets a box across the way here; it would have to
        // go with GateStart for the way to open.
        var rule = new Catapult
        {
            FlamingBarrel = barrel,
            CatapultModel = Machine(barrel),
            GateStart = Gate("GateStart", left, default, right, default).Having(new BoxCollider { Size = new(8, 4.4f, 0.6f), Centre = Up(2.2f) }),
            GateAnim = breaking.Hidden(),
            GateEnd = FallenGate().Hidden(),
        };
        // The rule only refers to the models, so they are added as children here as well. The
        // trigger box reaches from z = -4.2 to 2.2, over the frame and the lying arm.
        return new SceneObject("Catapult", at, yaw, layer: Layers.Tappable)
        {
            rule,
            new BoxCollider { Size = new(3.2f, 3, 6.4f), Centre = new(0, 1.4f, -1), IsTrigger = true },
            rule.CatapultModel, rule.GateStart, rule.GateAnim, rule.GateEnd,
            new SceneObject("Gate volume", at: new(0, 2.2f, Range), layer: Layers.Volumes)
            {
                new CatapultTrigger { BrokenBarrelPrefab = Barrels.Broken(), FX_FenceExplosion = SiegeBlast.Create() },
                new BoxCollider { Size = new(8, 4.4f, 2), IsTrigger = true },
            },
        }.Tapped(nameof(rule.ShootBarrel), within: 9);
    }

    /// <summary>The same long after it was fired.</summary>
    public static SceneObject Fired(Vector3 at, float yaw) => new("Catapult", at, yaw)
    {
        Machine(Burning()), FallenGate(),
    };

    /// <summary>Nothing is seen there until the story has built it.</summary>
    public static SceneObject BarrelToBuild(Vector3 at)
    {
        // The component sits on the parent, which stays active while the barrel itself is not.
        // Half its height up, the barrel stands on the ground.
        var model = new SceneObject("Barrel", Up(Barrels.Height / 2), active: false) { Shown(Barrels.Model), Puff(Stones.Dust, 1.4f, 14, 2.4f) };
        return new("BarrelToBuild", at) { new BarrelToBuild { BarrelModel = model }, model };
    }

    /// <summary>Where it is to be pulled, seen from the catapult.</summary>
    public static Vector3 Handle => new(-ropesEnd.Z, ropesEnd.Y, ropesEnd.X);

    /// <summary>The rope of a catapult gives way, and comes up again.</summary>
    public static void PullRope(SceneObject catapult) => catapult.Child("Machine/Rope")?.Get<ClipPlayer>()?.Play(pull.Name);

    /// <summary>
    /// The yaw of -90 turns the x of the sculpts, along which they throw, into the z of the
    /// catapult, where the gate is. PullRope looks for Machine/Rope, so both names must stay.
    /// </summary>
    static SceneObject Machine(SceneObject barrel) => new("Machine", yaw: -90, tag: "Wood")
    {
        new ModelView(Frame),
        new SceneObject("Gallows") { new ModelView(Gallows) },
        new SceneObject("Rope") { new ModelView(Rope), new ClipPlayer(pull) },
        new ClipPlayer(swing),
        new BoxCollider { Size = new(4.8f, 1.6f, 2.5f), Centre = new(-0.5f, 0.8f, 0) },
        new SceneObject("Arm", Up(0.7f), angles: new(0, 0, Lying))
        {
            new ModelView(Arm),
            new SceneObject("Cup", at: new(0.55f, ArmLength, 0), angles: new(0, 0, -Lying)) { barrel },
        },
        new SceneObject("Kick", active: false) { new AudioSource { Clip = WorksSounds.Catapult, PlaysWhenEnabled = true, MinDistance = 20 } },
    };

    /// <summary>
    /// Kinematic, so that physics doesn't pull it out of the cup while the arm carries it.
    /// </summary>
    static SceneObject Burning() => new("FlamingBarrel", active: false)
    {
        new RigidBody { IsKinematic = true },
        new SphereCollider { Radius = 0.5f },
        new SceneObject("battlefield_barrel", scale: new(0.9f))
        {
            new ModelView(Barrels.Model) { CastsShadow = false, IsLookedAt = true },
            new SceneObject("Flames", Up(0.6f), angles: Upwards)
            {
                new Particles
                {
                    Speck = Speck.Flame, Rate = 40, From = Source.Ball(0.3f), Cone = 15, Speed = (0.8f, 1.8f), Life = (0.4f, 0.8f), Size = (0.4f, 0.8f), Growth = 0.3f,
                    Streak = 0.25f, Glow = 0.5f, Colour = Blaze.Warm.Body, LastColour = Blaze.Warm.Tips, FadeOut = 0.6f,
                },
            },
        },
    };

    /// <summary>Its wings lie to both sides of the way.</summary>
    static SceneObject FallenGate()
    {
        // Built in the pose in which the fall ends.
        var gate = Gate("GateEnd", leftDown, leftFlat, rightDown, rightFlat);
        foreach (var wing in gate.Children) Placing.Firm(wing);
        return gate;
    }

    /// <summary>
    /// Left and Right are the names that the fall clip looks for. The gate hangs on the catapult's
    /// own axes, Range along z.
    /// </summary>
    static SceneObject Gate(string name, Vector3 leftAt, Vector3 leftAngles, Vector3 rightAt, Vector3 rightAngles) =>
        new(name, at: new(0, 0, Range), tag: "Wood")
        {
            new SceneObject("Left", leftAt, angles: leftAngles) { new ModelView(Wing) },
            new SceneObject("Right", rightAt, angles: rightAngles) { new ModelView(Wing) },
        };
}
