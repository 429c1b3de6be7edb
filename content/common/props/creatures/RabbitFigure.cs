/*
 * Shapes a rabbit and gives it the clips that it moves by. The sculpt names the bones, three small
 * methods turn a few numbers into keys for those bones, and the clips are lists of such keys.
 * Create puts the model and a new animator together; the clips themselves are shared by all
 * rabbits.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>A rabbit that has not changed its coat for the winter.</summary>
public static class RabbitFigure
{
    static readonly Colour fur = 0x845632, pale = 0xF6ECDC, pink = 0xF090A0;

    public static readonly Sculpt Model = new("rabbit", cell: 0.012f, triangles: 600, s =>
    {
        s.Bone("body", null, new(0, 0.18f, -0.08f));
        s.Bone("head", "body", new(0, 0.32f, 0.13f));
        s.Limb("body", new(0, 0.2f, -0.1f), new(0, 0.23f, 0.07f), 0.185f, 0.135f, fur);
        s.Limb("head", new(0, 0.41f, 0.17f), new(0, 0.375f, 0.27f), 0.115f, 0.07f, fur).Soft(0.03f);
        s.Ball("body", new(0, 0.2f, -0.31f), 0.075f, pale).Hard();
        s.Ball("body", new(0, 0.2f, 0.22f), 0.13f, pale).Painting().Soft(0.03f);
        s.Ball("head", new(0, 0.39f, 0.337f), 0.022f, pink).Hard();
        s.BothSides((side, x) =>
        {
            // The ears hang on the head and follow its nods, while paws and feet hang on the body
            // and tip with it unless a key turns them back.
            s.Bone("ear" + side, "head", new(x * 0.05f, 0.5f, 0.14f));
            s.Bone("paw" + side, "body", new(x * 0.07f, 0.17f, 0.12f));
            s.Bone("foot" + side, "body", new(x * 0.13f, 0.12f, -0.14f));
            s.Ball("ear" + side, new(x * 0.08f, 0.65f, 0.12f), 0.17f, fur).Squashed(0.3f, 1, 0.18f).Turned(-6, 0, x * -11).Hard();
            s.Ball("ear" + side, new(x * 0.08f, 0.66f, 0.15f), 0.115f, pink)
                .Squashed(0.26f, 1, 0.26f).Turned(-6, 0, x * -11).Painting().Hard();
            s.Limb("paw" + side, new(x * 0.07f, 0.15f, 0.13f), new(x * 0.07f, 0.035f, 0.17f), 0.04f, 0.036f, pale).Hard();
            s.Limb("foot" + side, new(x * 0.14f, 0.045f, -0.15f), new(x * 0.15f, 0.04f, 0.01f), 0.048f, 0.04f, pale).Hard();
            s.Ball("head", new(x * 0.082f, 0.44f, 0.235f), 0.026f, 0x1A1418).Hard().Shining();
        });
    });

    /// <summary>Nibbles, sits up, listens.</summary>
    static readonly Clip stay = new("Stay", 4, loops: true)
    {
        Nibble(0, 30), Nibble(0.2f, 38), Nibble(0.4f, 30), Nibble(0.6f, 38), Nibble(0.8f, 30),
        Listen(1.4f, look: 0), Listen(2, look: 35), Listen(2.8f, look: -35), Listen(3.3f, look: 0),
    };

    /// <summary>
    /// It is highest at 0.26 s, with the legs stretched to 85 degrees, and the last key at 0.4 s is
    /// still 0.05 up, which leaves 0.1 s to come down before the loop starts again.
    /// </summary>
    static readonly Clip hop = new("Hop", 0.5f, loops: true)
    {
        Hop(0, height: 0, pitch: -6, legs: -15),
        Hop(0.12f, height: 0.16f, pitch: -24, legs: 70),
        Hop(0.26f, height: 0.24f, pitch: 4, legs: 85),
        Hop(0.4f, height: 0.05f, pitch: 22, legs: 5),
    };

    public static SceneObject Create() => new("rabbit")
    {
        Shown(Model),
        new Animator { States = { ["stay"] = stay, ["run"] = hop, ["escape"] = hop } },
    };

    /// <summary>
    /// Paws and feet turn by -8 against the 8 of the body, so they stay level while only the head
    /// nods.
    /// </summary>
    static Key Nibble(float at, float nod) =>
        new Key(at) { ["body"] = new(8, 0, 0), ["head"] = new(nod, 0, 0) }
            .Pair("ear", -30, 0, -8).Pair("paw", -8, 0, 0).Pair("foot", -8, 0, 0);

    /// <summary>
    /// The feet turn by 34 against the -34 of the body, so it sits up on level feet. The ears lean
    /// by a quarter of the look: 8.75 degrees for 35.
    /// </summary>
    static Key Listen(float at, float look) =>
        new Key(at) { ["body"] = new(-34, 0, 0), ["head"] = new(26, look, 0) }
            .Pair("ear", 6, 0, look / 4).Pair("paw", -25, 0, 0).Pair("foot", 34, 0, 0);

    /// <summary>
    /// The head takes back half of the body's pitch: at -24 it gets 12. With legs at 70 the feet go
    /// to 70 and the paws to -49, the other way.
    /// </summary>
    static Key Hop(float at, float height, float pitch, float legs) =>
        new Key(at) { Shift = Up(height), ["body"] = new(pitch, 0, 0), ["head"] = new(-pitch / 2, 0, 0) }
            .Pair("ear", -35 + pitch, 0, 0).Pair("paw", -legs * 0.7f, 0, 0).Pair("foot", legs, 0, 0);
}
