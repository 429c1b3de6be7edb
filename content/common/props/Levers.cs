/*
 * Builds levers, and barred gates that sink into the ground. Lever and Sword differ only in the
 * arm that they give to Make; Gate and Door share Sinking, which joins the bars, their dust, a
 * camera position and the clip under one GatePassage. Puzzle ties them together: its SwitchGroup
 * takes the switches in the order given and calls OpenPassage on the gate when the combination is
 * complete. The clip finds Bars and Dust by name, so those names must match.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>Levers, and the gates that they open.</summary>
public static class Levers
{
    /// <summary>
    /// How far a lever's object is above the ground. Its children take this off again: the foot
    /// comes to 0, and the arm's pivot to 0.34, the middle of the round cheeks on the foot.
    /// </summary>
    const float Middle = 0.7f;

    static readonly Colour iron = 0x444A58, wood = 0x8A5A34;
    /// <summary>
    /// The pull and release clips read these while static fields are being set, so they have to
    /// stand above them. An arm is also built at up, the angle where pull starts, so the first pull
    /// doesn't jump.
    /// </summary>
    static readonly Vector3 up = new(-28, 0, 0), down = new(52, 0, 0);

    public static readonly Sculpt Foot = new("lever-foot", cell: 0.025f, triangles: 180, s =>
    {
        s.Box("root", Up(0.1f), new(0.36f, 0.24f, 0.46f), 0.07f, Stones.Firm).Hard();
        s.BothSides((_, x) => s.Ball("root", new(x * 0.12f, 0.34f, 0), 0.24f, 0xE0A838).Squashed(0.22f, 1, 1).Hard().Shining());
    });

    public static readonly Sculpt Arm = new("lever-arm", cell: 0.016f, triangles: 130, s =>
    {
        s.Limb("root", default, Up(0.85f), 0.055f, 0.045f, wood).Hard();
        s.Ball("root", Up(0.92f), 0.13f, 0xE03428).Hard().Shining(0.6f).Glowing(0.25f);
    });

    public static readonly Sculpt Posts = new("gate-posts", cell: 0.06f, triangles: 420, s =>
    {
        s.BothSides((_, x) =>
        {
            // Blocks are 1 apart and 1.04 high, so they overlap by 0.04 and leave no gaps. Odd
            // ones are narrower, 0.49 to each side against 0.55, and differ in colour.
            for (var i = 0; i < 4; i++)
                s.Box("root", new(x * 2.3f, 0.3f + i, 0), new(0.55f - i % 2 * 0.06f, 0.52f, 0.55f), 0.12f,
                    Colour.Mix(Stones.Firm, Stones.Loose, i % 2 * 0.3f)).Hard();
            s.Gem("root", new(x * 2.3f, 4.15f, 0), 0.42f, Stones.Rune).Squashed(0.7f, 1, 0.7f).Hard().Glowing(0.6f);
        });
    });

    /// <summary>
    /// The bars reach 1.3 + 1.5 = 2.8, with tips centred at 2.9. The sink clip lowers them by 3.5,
    /// so taller bars would need a deeper slide.
    /// </summary>
    public static readonly Sculpt Bars = new("gate-bars", cell: 0.035f, triangles: 420, s =>
    {
        for (var i = -2; i <= 2; i++)
        {
            s.Box("root", new(i * 0.7f, 1.3f, 0), new(0.12f, 1.5f, 0.1f), 0.03f, wood).Hard();
            s.Gem("root", new(i * 0.7f, 2.9f, 0), 0.34f, iron).Squashed(0.55f, 1, 0.45f).Hard().Shining(0.5f);
        }
        foreach (var height in (float[])[0.7f, 2.1f]) s.Box("root", Up(height), new(1.85f, 0.1f, 0.15f), 0.03f, iron).Hard().Shining(0.5f);
    });

    static readonly ObjectClip pull = new(Switch.Down, 0.22f) { Angles = { { 0, up }, { 0.22f, down, Ease.Overshoot } } };
    static readonly ObjectClip release = new(Switch.Up, 0.3f) { Angles = { { 0, down }, { 0.3f, up, Ease.Overshoot } } };

    // It sticks, gives a jerk, and rattles down into the ground.
    static readonly ObjectClip sink = new("GateOpen@", 2.4f)
    {
        ["Bars"] =
        {
            Position = { { 0, default }, { 0.15f, Up(0.12f) }, { 0.35f, Up(-0.25f) }, { 0.6f, Up(-0.2f) }, { 2.3f, Up(-3.5f), Ease.InOut } },
        },
        ["Dust"] = { Active = { { 0, true }, { 2.39f, false } } },
    };

    public static SceneObject Lever(string name, Vector3 at, float yaw) =>
        Make(name, at, yaw, Body(Arm, new() { Sway = 1.5f, Breath = 0 }, "arm"));

    /// <summary>A lever that is a pirate's sword.</summary>
    public static SceneObject Sword(string name, Vector3 at, float yaw) =>
        Make(name, at, yaw, Body(SeaFinds.PirateSword, new() { Sway = 1.5f, Breath = 0 }, "sword"));

    /// <summary>Levers that open a gate when they are pulled in the order in which they are given here.</summary>
    /// <param name="gate">From <see cref="Gate"/>. It is set into the world with them.</param>
    public static SceneObject Puzzle(string name, SceneObject gate, params SceneObject[] levers) => new(name)
    {
        new SwitchGroup
        {
            // The Switch must be on the lever's own object, as Make puts it. A lever wrapped in
            // another object would give null here.
            Combination = [.. levers.Select(lever => lever.Get<Switch>()!)],
            OnCombinationComplete = { { gate, nameof(GatePassage.OpenPassage) } },
        },
        gate,
        HiddenOnceOpen(gate, new("Levers") { levers }),
    };

    /// <summary>It closes a way 5.6 m wide, and is watched from the side that it looks to.</summary>
    public static SceneObject Gate(string name, Vector3 at, float yaw)
    {
        var gate = Sinking(name, at, yaw, Layers.Volumes);
        // The posts are beside Bars and not below it, so they stay when the bars sink.
        gate.Add(new SceneObject("Posts", tag: "Rock", layer: WorldCamera.GroundLayer) { new ModelView(Posts), new MeshCollider(Posts) });
        return gate;
    }

    /// <summary>The same bars for a door 2.2 m wide. Nobody can reach through them.</summary>
    public static SceneObject Door(string name, Vector3 at)
    {
        var door = Sinking(name, at, 0, WorldCamera.GroundLayer);
        // Scales all that Sinking made, the slide and the collider included: bars 3.7 wide become
        // 2.29, enough for the doorway.
        door.LocalScale = new(0.62f);
        return door;
    }

    static SceneObject Sinking(string name, Vector3 at, float yaw, int layer)
    {
        var (player, eye) = (new ClipPlayer(sink), Lookout(from: new(2.5f, 2.8f, 8.5f), to: Up(1.6f)));
        return new(name, at, yaw)
        {
            new GatePassage { Anim = player, CamPosition = eye },
            player,
            eye,
            new SceneObject("Bars", layer: layer)
            {
                new ModelView(Bars), new BoxCollider { Size = new(3.8f, 3.2f, 0.4f), Centre = Up(1.6f) },
            },
            new SceneObject("Dust", angles: Upwards, active: false)
            {
                new Particles
                {
                    // Emitting for 1.6 s, with a life of 0.8 s at most, ends at 2.4 s, about when
                    // the clip switches Dust off at 2.39 s.
                    Rate = 26, Lasts = 1.6f, From = Source.Box(3.4f, 0.4f, 0.1f), Cone = 50, Speed = (0.4f, 1.3f), Life = (0.5f, 0.8f),
                    Size = (0.3f, 0.6f), Growth = 2, Colour = Stones.Dust.WithAlpha(0.4f), FadeOut = 0.8f,
                },
            },
        };
    }

    /// <summary>
    /// The assignment also yields the levers, so Puzzle can store them in the gate and add them as
    /// a child in one step. The gate needs its GatePassage on its own object, as Sinking puts it.
    /// </summary>
    static SceneObject HiddenOnceOpen(SceneObject gate, SceneObject levers) => gate.Get<GatePassage>()!.SwitchToHide = levers;

    static SceneObject Make(string name, Vector3 at, float yaw, SceneObject arm) => new SceneObject(name, at + Up(Middle), yaw, layer: Layers.Tappable)
    {
        new Switch(),
        Touchable(0.85f),
        new SceneObject("Foot", Up(-Middle)) { new ModelView(Foot), new CapsuleCollider { Radius = 0.4f, Height = 1.6f, Centre = Up(0.3f) } },
        new SceneObject("anim", Up(0.34f - Middle), angles: up) { new ClipPlayer(pull, release), arm },
    }.Tapped(nameof(Switch.OnSwitchPress));
}
