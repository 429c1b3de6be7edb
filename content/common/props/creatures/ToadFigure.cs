/*
 * Shapes a glowing toad and gives it two clips, one for sitting and one for a leap. The bones
 * named in the sculpt are the ones that the keys turn: body, throat and the two hind legs. Create
 * joins the model to a new animator, in which running and escaping are the same leap.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>A toad with embers for warts.</summary>
public static class ToadFigure
{
    public static readonly Sculpt Model = new("fire-toad", cell: 0.012f, triangles: 520, s =>
    {
        Colour skin = 0xA8382A;
        s.Bone("body", null, new(0, 0.14f, -0.1f));
        s.Bone("throat", "body", new(0, 0.26f, 0.02f));
        s.Limb("body", new(0, 0.16f, -0.1f), new(0, 0.26f, 0.1f), 0.17f, 0.15f, skin).Squashed(1.25f, 1, 1);
        s.Ball("throat", new(0, 0.17f, 0.15f), 0.115f, 0xFFB030).Hard().Glowing(0.7f);
        // The warts change sides and follow the back down: the first is at x -0.07 and 0.37 high,
        // the fourth at x 0.07, 0.286 high and 0.18 further back.
        for (var i = 0; i < 4; i++)
            s.Ball("body", new(i % 2 * 0.14f - 0.07f, 0.37f - i * 0.028f, -i * 0.06f), 0.034f, 0xFFB030).Hard().Glowing(1);
        s.BothSides((side, x) =>
        {
            s.Bone("leg" + side, "body", new(x * 0.18f, 0.13f, -0.15f));
            s.Limb("leg" + side, new(x * 0.19f, 0.12f, -0.16f), new(x * 0.27f, 0.14f, -0.02f), 0.09f, 0.055f, skin).Hard();
            s.Limb("leg" + side, new(x * 0.25f, 0.03f, -0.14f), new(x * 0.32f, 0.025f, 0.06f), 0.03f, 0.04f, skin).Hard();
            // The forelegs belong to the body, so they have no movement of their own.
            s.Limb("body", new(x * 0.15f, 0.18f, 0.1f), new(x * 0.17f, 0.03f, 0.19f), 0.04f, 0.036f, skin).Hard();
            s.Ball("body", new(x * 0.1f, 0.4f, 0.15f), 0.058f, 0xFFE060).Hard().Glowing(0.4f);
            s.Ball("body", new(x * 0.11f, 0.41f, 0.193f), 0.027f, 0x1A1418).Hard();
        });
    });

    static readonly Clip stay = new("Stay", 1.1f, loops: true)
    {
        new Key(0) { ["body"] = new(0, 0, 0), ["throat"] = new(8, 0, 0) },
        new Key(0.35f) { ["body"] = new(-5, 0, 0), ["throat"] = new(-22, 0, 0) },
    };

    /// <summary>
    /// The empty keys at both ends bring the toad back to its rest pose, as the clip plays once. It
    /// is highest at 0.34 s and down again at 0.6 s.
    /// </summary>
    static readonly Clip leap = new("Leap", 0.7f)
    {
        new Key(0),
        new Key(0.14f, Ease.Out) { Shift = Up(0.32f), ["body"] = new(-28, 0, 0) }.Pair("leg", 120, 0, 0),
        new Key(0.34f) { Shift = Up(0.55f), ["body"] = new(6, 0, 0) }.Pair("leg", 130, 0, 0),
        new Key(0.6f, Ease.In) { Shift = Up(0), ["body"] = new(20, 0, 0) }.Pair("leg", 20, 0, 0),
        new Key(0.7f),
    };

    public static SceneObject Create() => new("toad")
    {
        Shown(Model),
        new Animator { States = { ["stay"] = stay, ["run"] = leap, ["escape"] = leap } },
    };
}
