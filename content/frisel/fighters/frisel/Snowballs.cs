/*
 * Adds a throwing phase to a duel: Frisel bounds to a far mark, throws, and what follows is a
 * cutscene chosen by the caller. Join and EndWithOne are the ways in. Both go through Throws,
 * which hangs the turn on the slices of the battle, puts the throw logic on the beast, and puts
 * the hero's logic, the camera and the balls on the battle's owner. The beast must already be in
 * the battle by then. Each round needs its own entry in the arrays for the logics, though the
 * entries are the same object repeated.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Frisel.SnowballMoves;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>When the sword begins to hurt, Frisel bounds out of its reach and throws what there is plenty of.</summary>
public static class Snowballs
{
    /// <summary>
    /// The radii size both the sculpts and the trigger spheres, so what is seen and what hits
    /// change together.
    /// </summary>
    const float Far = 8.5f, SnowRadius = 0.36f, IceRadius = 0.55f;

    static readonly Colour shade = 0xA9C4EE, frost = 0x9FE2FF, deepIce = 0x6CC6F5;

    // From the left the three balls of a volley hang well apart.
    static readonly Vector3 from = new(-6.1f, 1.6f, -0.6f), to = new(0, 1.85f, 2.8f);

    public static readonly Sculpt Snowball = new("snowball", cell: 0.025f, triangles: 320, s =>
    {
        s.Ball("root", default, SnowRadius * 0.9f, 0xCFE0FA).Soft(0.04f).Glowing(0.15f);
        // The lumps reach 0.62 + 0.42 = 1.04 times the radius from the middle, just past the
        // core's 0.9, which fills the gaps between them. Every third, beginning with the first, is
        // shaded: four of eleven.
        for (var i = 0; i < 11; i++)
            s.Ball("root", Around(i) * SnowRadius * 0.62f, SnowRadius * 0.42f, i % 3 == 0 ? shade : Colour.White).Soft(0.04f).Glowing(0.15f);
    });

    /// <summary>The right one, flat where the blade will pass.</summary>
    public static readonly Sculpt HalfOfIce = new("ice-ball-half", cell: 0.022f, triangles: 420, s =>
    {
        s.Gem("root", default, IceRadius, 0x58B4EE).Hard().Shining().Glowing(0.3f);
        for (var i = 0; i < 14; i++)
            s.Gem("root", Around(i) * IceRadius * 0.6f, IceRadius * 0.58f, i % 2 == 0 ? frost : deepIce).Turned(47 * i, 83 * i, 0).Hard().Shining().Glowing(0.35f);
        // The box reaches 1 to each side of its middle, so it cuts away what lies left of x =
        // -0.01. The hundredth that is left over makes the two halves overlap when Half turns one
        // of them round, and no gap shows between them.
        s.Box("root", new(-1.01f, 0, 0), Vector3.One, 0, 0xDDF6FF).Carving().Hard();
    });

    /// <summary>Twice in a duel of one round. In a longer one snow in the first round, ice in the second, and both in the third.</summary>
    public static void Join(Battlefield field, BattleData battle)
    {
        battle.beastSoftDamage = 0.3f * battle.beastNormalDamage;
        // With a single slice both shares, 66 and 33, fall into that one round; otherwise each
        // round takes one row, and with two rounds the third row is unused. Ice is switched on
        // here only, on the logic that Throws returns.
        Throws(field, battle, BoundsBack(field), Defence.Hit, battle.slices.Length == 1 ? [[66, 33]] : [[50], [38], [45]]).hasIceBalls = true;
    }

    /// <summary>A single one, as the last word of a duel: nothing helps against it, and the hero ends on his back.</summary>
    public static void EndWithOne(Battlefield field, BattleData battle)
    {
        // Takes the place of the bound back: the field turns to the open world, and the owner is
        // told at once that the slice is over.
        var over = field.TurnInto(GameplayTypes.OpenWorld, seconds: 0.1f, (0, Tell(battle.Owner, nameof(Messages.OnSliceEnd))));
        // One row of times means that only the first slice gets the turn. The size makes the
        // snowball's radius 2.1 * 0.36 = 0.756.
        Throws(field, battle, over, Defence.Fall, [[Encounters.AtLast]], size: 2.1f).isCutscene = true;
    }

    /// <param name="after">What follows, and what a ball does to the hero.</param>
    /// <param name="times">For each round, at which shares of his health in percent.</param>
    static FriselThrowLogic Throws(Battlefield field, BattleData battle, Cutscene after, HitData hit, int[][] times, float size = 1)
    {
        // One mark serves twice, as the goal of the bound away and as the position the throw logic
        // knows for each round, so he throws from where he landed.
        var mark = field.Place(new("throwsFrom", at: new(0, 0, Far), yaw: 180));
        var away = BoundsAway(field, mark);
        // Zip stops at the shorter list: slices without a row of times get no turn, and rows
        // without a slice are ignored.
        foreach (var (slice, at) in battle.slices.Zip(times)) slice.TurnsBy(away, at);

        var rounds = battle.slices.Length;
        var throwing = Throwing(battle, [.. Enumerable.Repeat(mark, rounds)], [.. Enumerable.Repeat(after, rounds)], size);
        battle.mainBeastGO!.Add(throwing);
        // Only the plain hit depends on the caller: Join passes a hit, EndWithOne a fall. A heavy
        // hit throws the hero down in both.
        battle.Owner.Add(new FriselPlayerThrowLogic
        {
            gameplayType = GameplayTypes.Throw, playerBlockMoveData = Defence.Block,
            centerCenterHitData = hit, blockHitData = Defence.OnTheShield, heavyHitCenterData = Defence.Fall,
            playerCollider = field.Place(new("player_projectiles_collider", at: new(0, 1.15f, 0), active: false, layer: Layers.Volumes)
            {
                new SphereCollider { Radius = 0.4f, IsTrigger = true },
            }),
        });
        // Each place is made once and then repeated, so moving it would move the camera for all
        // rounds.
        battle.Owner.Add(new FriselThrowCamera
        {
            sources = [.. Enumerable.Repeat(field.Place(new("throwSource", from)), rounds)],
            targets = [.. Enumerable.Repeat(field.Place(new("throwTarget", to)), rounds)],
            skews = new float[rounds],
        });
        return throwing;
    }

    static FriselThrowLogic Throwing(BattleData battle, SceneObject[] marks, Cutscene[] waysBack, float size)
    {
        // As a child of the beast the release point goes along with him to the far mark. The balls
        // share it as their start.
        var (beast, release) = (battle.mainBeastGO!, new SceneObject("Release", at: new(1.1f, 3, 1.5f)));
        beast.Add(release);
        var (left, right) = (Half("Left", turned: 180), Half("Right", turned: 0));
        // The two halves are children of the model and are also named to the ball, so the pieces
        // it knows are the very ones that are seen. The ice keeps its size whatever the argument
        // says.
        var ice = Ball("IceBall", IceRadius, new("Ice") { left, right }, "handR", new(0, -0.95f, 0.2f));
        (ice.leftHalf, ice.rightHalf) = (left, right);
        // The snowballs lie in the right, left and right hand, the order in which Volley hurls
        // them.
        return new()
        {
            gameplayType = GameplayTypes.Throw, beastPositions = marks, jumpForwardCutscenes = waysBack,
            throwChargeData = Gathers, throwAttackData = Volley, throwReturnData = Recovers, singleThrowAttackData = Heave,
            prepareBallClip = EncounterSounds.Kneading, iceBall = ice,
            snowballs = [Snow("handR", new(0.15f, -0.85f, 0.25f)), Snow("handL", new(0, -0.85f, 0.2f)), Snow("handR", new(-0.3f, -0.6f, 0.1f))],
        };

        // Collider and model take the same factor, so a larger ball also hits in a wider circle.
        BeastProjectile Snow(string hand, Vector3 lies) =>
            Ball("Snowball", size * SnowRadius, new("Snow", scale: new(size)) { new ModelView(Snowball) }, hand, lies);

        BeastProjectile Ball(string name, float radius, SceneObject model, string hand, Vector3 lies)
        {
            var ball = new BeastProjectile
            {
                speed = 5, acc = 2.4f, gfxMdl = model, beastGO = beast, startAnchor = release, handAnchor = beast.Child("body")!.Place(hand, lies),
            };
            // The ball starts inactive and belongs to the battle's owner, not to the beast, while
            // its hand anchor sits on a bone of the beast's body. That body must be a child named
            // "body".
            battle.Owner.Add(new SceneObject(name, active: false, layer: Layers.Volumes)
            {
                ball, new RigidBody { IsKinematic = true }, new SphereCollider { Radius = radius, IsTrigger = true }, model, Powder(radius),
            });
            return ball;
        }
    }

    /// <summary>
    /// The turn sits on an inner object, so both halves start with an unturned outer one, and the
    /// logic can move them alike.
    /// </summary>
    static SceneObject Half(string name, float turned) => new(name) { new SceneObject("Model", yaw: turned) { new ModelView(HalfOfIce) } };

    static SceneObject Powder(float radius) => new("Powder")
    {
        new Particles
        {
            // Everything is a share of the radius: around a ball of 0.36 the specks start within
            // 0.252 and measure 0.108 to 0.36.
            Speck = Speck.Cloud, Rate = 70, From = Source.Ball(0.7f * radius), Life = (0.2f, 0.4f), Size = (0.3f * radius, radius), Growth = 0.3f, Gravity = 2,
            Colour = new(0.93f, 0.96f, 1, 0.5f), FadeOut = 0.8f,
        },
    };

    /// <summary>
    /// He leaves the ground at 0.5 and lands at 1.2. The camera starts with the leap and arrives at
    /// 1.75, before the 1.9 seconds are over.
    /// </summary>
    static Cutscene BoundsAway(Battlefield field, SceneObject mark) => field.TurnInto(GameplayTypes.Throw, seconds: 1.9f,
    [
        .. Bound(field, mark, at: 0.15f),
        (0.15f + TakesOff, field.Film(from, to, seconds: 1.25f)),
    ]);

    static Cutscene BoundsBack(Battlefield field) => field.TurnBack(seconds: 1.8f, Bound(field, field.BeastPlace, at: 0));

    static (float, CutsceneData)[] Bound(Battlefield field, SceneObject mark, float at)
    {
        // The glide lasts 1.05 - 0.35 = 0.7 seconds, just as long as Bounds keeps him in the air.
        // If it were longer he would slide on after landing.
        var glide = BeastTo(mark, seconds: Lands - TakesOff, EasingTypes.Lerp);
        // Backwards too he keeps his eyes on the hero.
        glide.beastRotateAtBeginning = true;
        return
        [
            (at, Beast(Bounds)),
            (at + TakesOff, glide),
            (at + TakesOff, field.HisVoice),
            (at + Lands, Effect(CutsceneEffectsType.groundHitBig, mark)),
            (at + Lands, Sound(BeastBlows.Landing.Name, 0.7f)),
            (at + Lands, Shake(ShakeTypes.MoreDown, 0.18f, seconds: 0.25f, fade: 0.15f)),
        ];
    }

    /// <summary>
    /// Spreads lumps over a ball without chance, so a sculpt comes out the same each time. The tilt
    /// jumps by 67 and wraps within -80 to 79, as in -80, -13, 54, -39, while each lump turns 137.5
    /// degrees further round. The result has length 1, and callers scale it.
    /// </summary>
    static Vector3 Around(int lump) => Vector3.Transform(Vector3.UnitZ, Angles.Rotation(lump * 67 % 160 - 80, lump * 137.5f, 0));
}
