/*
 * Builds the obstacles of a world as trees of scene objects: a trunk that taps fell into a bridge,
 * a wall of rocks and a small heap. Each method makes the parts that a game component must reach,
 * hands them to that component's fields and hangs the same parts in the tree, so a part needs
 * both. The sculpt, the piles and the trunk's clips are static and shared by all copies, while
 * players, particles and colliders are made anew at each call.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>What stands in the way until it is shot at or pushed over. Each is remembered by its name.</summary>
public static class Breakables
{
    /// <summary>
    /// The sculpt, the box collider and the place of the dust follow this, but the branches (3.6 to
    /// 8.2 m up) and the capsule that takes taps have fixed heights.
    /// </summary>
    public const float TrunkLength = 10;

    public static readonly Sculpt Trunk = new("dead-trunk", cell: 0.06f, triangles: 800, s =>
    {
        Colour bark = 0x5A4232, pale = 0xC89858;
        s.Limb("root", Up(0.3f), Up(TrunkLength - 0.4f), 0.6f, 0.48f, 0x3A2A22).Squashed(1, 1, 0.75f).Soft(0.02f);
        // The bark winds up it in ridges.
        for (var i = 0; i < 7; i++)
            s.Strand("root", Ridge(i * 51, 0.62f, 0), Ridge(i * 51 + 10, 0.4f, 2), Ridge(i * 51 + 40, 0.34f, TrunkLength - i % 3 * 0.5f), 0.25f, 0.19f,
                Colour.Mix(bark, 0x806650, i % 3 * 0.4f)).Soft(0.02f);
        // The pale broken tip runs from 9.4 to 10.6 m. It begins 0.2 m below the end of the
        // trunk's limb at 9.6, so no gap shows between them.
        s.Limb("root", new(0.2f, TrunkLength - 0.6f, 0), new(0.3f, TrunkLength + 0.6f, 0), 0.3f, 0.05f, pale).Hard();
        // The first number is the side: (1, 3.6) grows from x 0.4 at 3.6 m to x 1.6 at 4.6 m, and
        // -1 mirrors that.
        foreach (var (x, height) in ((float, float)[])[(1, 3.6f), (-1, 5.2f), (1, 7), (-1, 8.2f)])
            s.Strand("root", new(x * 0.4f, height, 0), new(x * 1.3f, height + 0.1f, 0.1f), new(x * 1.6f, height + 1, 0.2f),
                0.2f, 0.07f, bark).Soft(0.08f);
        // Something has gnawed at it.
        s.BothSides((_, x) => s.Ball("root", new(x * 0.95f, 1.1f, 0), 0.55f, pale).Squashed(1, 0.7f, 2).Carving().Hard());
        // Lies at the height of the two bites, 1.1 m, and only colours the wood there.
        s.Box("root", Up(1.1f), new(1, 0.22f, 1), 0, pale).Painting().Soft(0.04f);

        // Flattens the circle along z, as the trunk itself is squashed there; on a round path the
        // ridges would stand off its flat sides.
        static Vector3 Ridge(float degrees, float away, float height) => Around(degrees, away, height) * new Vector3(1, 1, 0.65f);
    });

    /// <summary>
    /// Rows count from the ground, so the wall has 4 + 3 + 2 = 9 stones. Its lowest row spans 3 *
    /// 1.6 * 0.92 + 1.6, about 6 m, which the collider in Rocks matches. Stone5, the middle of the
    /// second row, has its centre 1.73 m up, where Rocks lays the larger cracked stone over it.
    /// </summary>
    static readonly Pile wall = new(Stones.Boulder, new(1.6f, 1.3f, 1.7f), 4, 3, 2), heap = new(Stones.Boulder, new(0.9f, 0.75f, 1.3f), 2, 1);

    /// <summary>
    /// Chips is off at 0 and on at 0.02, so playing the clip again for the next tap switches it off
    /// first and then on.
    /// </summary>
    static readonly ObjectClip shake = new("Shake", 0.7f)
    {
        Angles =
        {
            { 0, default }, { 0.1f, new(3.5f, 0, 0), Ease.Out }, { 0.3f, new(-2, 0, 0.6f) }, { 0.5f, new(1, 0, 0) }, { 0.7f, default },
        },
        ["Chips"] = { Active = { { 0, false }, { 0.02f, true } } },
    };

    /// <summary>
    /// The trunk reaches the ground at 1.6 s, springs back to 86 degrees and rests at 90. Dust
    /// starts at that same 1.6 s, and so must the thud in DeadTrunk.
    /// </summary>
    static readonly ObjectClip topple = new("Topple", 2.2f)
    {
        Angles =
        {
            { 0, default }, { 0.4f, new(5, 0, 0) }, { 1.6f, new(90, 0, 0), Ease.In }, { 1.78f, new(86, 0, 0), Ease.Out },
            { 1.95f, new(90, 0, 0), Ease.In },
        },
        ["Dust"] = { Active = { { 0, false }, { 1.6f, true }, { 2.19f, false } } },
    };

    /// <summary>Three taps fell it along its yaw, and it is a bridge of <see cref="TrunkLength"/> metres.</summary>
    public static SceneObject DeadTrunk(string name, Vector3 at, float yaw)
    {
        // The player sits on the inner Trunk object, so the clips tip the model and its box
        // collider, while the outer object keeps the yaw that sets the direction of the fall.
        var (player, glow) = (new ClipPlayer(shake, topple), Glimmers.Halo("Glow", radius: 1.1f));
        return new SceneObject(name, at, yaw, layer: Layers.Tappable)
        {
            new CrumbleObject
            {
                // The delay of the thud is counted to the moment when topple first reaches 90
                // degrees; change both together.
                TapTimes = 3, Anim = player, CrumbleClip = shake, FallClip = topple, SaveAndLoad = true, distanceEffect = glow,
                tapSoundName = ThingSounds.Wood.Name, crumbleSoundName = ThingSounds.TrunkCreaks.Name, thudSoundName = ThingSounds.TrunkLands.Name, thudSoundDelay = 1.6f,
            },
            new CapsuleCollider { Radius = 1.2f, Height = 6, Centre = Up(2), IsTrigger = true },
            glow,
            new SceneObject("Trunk", Up(-0.2f), tag: "Wood", layer: WorldCamera.GroundLayer)
            {
                player,
                new ModelView(Trunk) { Tint = Bright },
                new BoxCollider { Size = new(1.5f, TrunkLength, 0.9f), Centre = Up(TrunkLength / 2) },
                new SceneObject("Chips", Up(1.2f), active: false) { Shards(0xD8B684, 14, 5), Puff(Colour.White, 0.9f, 8) },
                new SceneObject("Dust", Up(TrunkLength * 0.8f), active: false) { Puff(Colour.White, 2.4f, 20, 4.5f, 0.58f) },
            },
        }.Tapped(nameof(CrumbleObject.Crumble));
    }

    /// <summary>Closes a way 6 m wide until an explosive arrow comes. Its weak spot looks along its yaw.</summary>
    /// <param name="message">What the quests are told when it has fallen.</param>
    public static SceneObject Rocks(string name, Vector3 at, float yaw, string message = "")
    {
        // Three states of one pile, with the same stone names in each.
        var (standing, falling, fallen) = (wall.Standing("Standing"), wall.Standing("Falling"), wall.Fallen("Fallen"));
        // Belongs to the standing stones alone, so it blocks the way just as long as they are
        // active.
        standing.Add(new BoxCollider { Size = new(6, 5, 1.6f), Centre = Up(2) });
        // Without vanishing, the clip ends with each stone at the place, angle and half size that
        // Fallen gives it, so the change to the fallen pile shows no jump. The last, Stone8, comes
        // to rest after about 1.24 s of the 1.6.
        falling.Add(new ClipPlayer(wall.Fall(vanishes: false)) { StartsByItself = true });
        falling.Add(new SceneObject("Blast", Up(1.5f)) { Puff(Stones.Dust, 1.4f, 26, 11, 1.3f), Sparks(0xFF7420, 40, 10, 0.1f, 0.8f) });
        var dust = new SceneObject("Dust", Up(0.4f)) { Puff(Stones.Dust, 1.8f, 22, 9, 2.8f, gravity: 0.2f) };
        // Around the stone in the middle of the second row.
        var spot = new SceneObject("Weak spot", at: new(0, 1.75f, 0.12f))
        {
            new SceneObject("Stone", scale: new(1.75f, 1.5f, 1.95f)) { Shown(Stones.Cracked) },
            new SceneObject("Heat", at: new(0, 0, 1)) { Motes(0xFF8A38, 12, 0.5f, 0.7f, 0.12f) },
        };
        // A child of the rocks, so the view turns with their yaw.
        var eye = Lookout(from: new(3, 3.5f, 9), to: Up(1));

        return new(name, at, yaw, layer: Layers.ArrowHit)
        {
            new FragileRocks
            {
                FragileRocks_Start = standing, FragileRocks_Anim = falling, FragileRocks_End = fallen,
                Particles = dust, MagmaPointModel = spot, FragileRocksCam = eye, QuestMsgToSend = message,
            },
            Touchable(2, above: 1.6f),
            standing, falling, fallen, dust, spot, eye,
        };
    }

    /// <summary>A heap that any arrow breaks.</summary>
    /// <param name="hidden">Made at no place, as it goes under the heap.</param>
    public static SceneObject Heap(string name, Vector3 at, float yaw, SceneObject? hidden = null)
    {
        // The stones carry the bare name, as the component that breaks them sits there; the object
        // around them gets "Heap" before it.
        var (rocks, fall) = (heap.Standing(name), heap.Fall(vanishes: true));
        // Fall makes a new clip at each call, so this track is added to this heap's clip alone. It
        // wakes the Dust object, which is made inactive below.
        fall["Dust"].Active.Add(0, true);
        hidden?.SetActive(false);
        rocks.Layer = Layers.ArrowHit;
        rocks.Add(new MiniFragileRocks { HiddenObject = hidden });
        rocks.Add(new ArrowTarget { DestroyArrow = true });
        // Must sit on the parent of the stones and of Dust, because the clip finds them by name.
        // It does not start by itself, unlike the one in Rocks.
        rocks.Add(new ClipPlayer(fall));
        rocks.Add(Touchable(1.2f, above: 0.6f));
        rocks.Add(new SceneObject("Solid") { new BoxCollider { Size = new(1.6f, 1.4f, 1.1f), Centre = Up(0.6f) } });
        rocks.Add(new SceneObject("Dust", Up(0.6f), active: false) { Puff(Stones.Dust, 1.5f, 14, 2.6f, 1.1f), Splinters(Stones.Loose, 16, 5, 0.12f) });

        // The hidden thing lies beside the stones and not among them, so it can stay when they are
        // switched off.
        var place = new SceneObject($"Heap {name}", at, yaw) { rocks };
        if (hidden != null) place.Add(hidden);
        return place;
    }
}
