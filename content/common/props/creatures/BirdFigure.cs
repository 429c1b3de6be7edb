/*
 * Models a bird with spread wings and moves it by clips made of two kinds of pose, Perched and
 * Flying. Bird builds the bones and shapes for a coat; Create gives a figure for the ground and
 * Soaring one for the sky, each with its own animator states. The poses address bones by name, so
 * those names must match the ones in Bird.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>One bird in three coats.</summary>
public static class BirdFigure
{
    public static readonly Sculpt
        Crow = Bird("crow", coat: 0x1A1C28, wings: 0x24283C, head: 0x1A1C28),
        Seagull = Bird("seagull", coat: 0xF6F6F2, wings: 0x98A4B4, head: 0xF6F6F2),
        Eagle = Bird("eagle", coat: 0x5A3C28, wings: 0x6E4A30, head: 0xF6F0E0);

    /// <summary>Looks about, and pecks twice.</summary>
    static readonly Clip stay = new("Stay", 3.6f, loops: true)
    {
        Perched(0, bow: 0, look: 0), Perched(0.5f, bow: 0, look: 45), Perched(1.1f, bow: 0, look: 45), Perched(1.3f, bow: 0, look: -40),
        Perched(2, bow: 0, look: -40), Perched(2.3f, bow: 58, look: 0), Perched(2.45f, bow: 34, look: 0), Perched(2.6f, bow: 58, look: 0),
        Perched(3, bow: 0, look: 0),
    };

    static readonly Clip flutter = new("Flutter", 0.24f, loops: true)
    {
        Flying(0, wings: 60, pitch: -14), Flying(0.12f, wings: -40, pitch: -22),
    };
    /// <summary>
    /// The stroke down takes 0.3 s, and the loop brings the wings up again in the remaining 0.4 s.
    /// </summary>
    static readonly Clip beat = new("Beat", 0.7f, loops: true) { Flying(0, wings: 42, pitch: 14), Flying(0.3f, wings: -28, pitch: 10) };
    static readonly Clip glide = new("Glide", 2.4f, loops: true) { Flying(0, wings: 12, pitch: 14), Flying(1.2f, wings: 4, pitch: 12) };

    public static SceneObject Create(Sculpt? coat = null) => new("bird")
    {
        Shown(coat ?? Crow),
        new Animator { States = { ["stay"] = stay, ["flyStart"] = flutter } },
    };

    /// <summary>
    /// Unlike Create, it uses a plain view, without the brighter tint of things to touch, and casts
    /// no shadow.
    /// </summary>
    public static SceneObject Soaring(Sculpt coat) => new("bird")
    {
        new ModelView(coat) { CastsShadow = false },
        new Animator { States = { ["flyGlide"] = glide, ["flyWings"] = beat } },
    };

    /// <summary>
    /// The legs hang from the body, so they turn back by what the body bows and stay upright. A bow
    /// of 58 gives the body 32.6 and the legs -32.6, and the head adds 29 of its own. The wings are
    /// modelled spread, so Pair has to fold them.
    /// </summary>
    static Key Perched(float at, float bow, float look) =>
        new Key(at) { ["body"] = new(bow * 0.7f - 8, 0, 0), ["head"] = new(bow * 0.5f, look, 0), ["legs"] = new(8 - bow * 0.7f, 0, 0) }
            .Pair("wing", -62, 84, -14);

    static Key Flying(float at, float wings, float pitch) =>
        new Key(at) { ["body"] = new(pitch, 0, 0), ["legs"] = new(65, 0, 0) }.Pair("wing", 0, 0, wings);

    static Sculpt Bird(string name, Colour coat, Colour wings, Colour head) => new(name, cell: 0.011f, triangles: 440, s =>
    {
        Colour horn = 0xF0A828;
        s.Bone("body", null, Up(0.22f));
        s.Bone("head", "body", new(0, 0.35f, 0.1f));
        s.Bone("legs", "body", Up(0.19f));
        s.Limb("body", new(0, 0.23f, -0.12f), new(0, 0.29f, 0.05f), 0.08f, 0.125f, coat).Shining(0.3f);
        s.Ball("body", new(0, 0.21f, -0.27f), 0.16f, wings).Squashed(0.5f, 0.14f, 1).Turned(-10, 0, 0).Hard();
        s.Ball("head", new(0, 0.44f, 0.14f), 0.088f, head).Soft(0.03f);
        s.Limb("head", new(0, 0.435f, 0.21f), new(0, 0.41f, 0.33f), 0.034f, 0.01f, horn).Hard();
        s.BothSides((side, x) =>
        {
            // The side completes the names that Pair writes to, with R and L at the end.
            s.Bone("wing" + side, "body", new(x * 0.11f, 0.33f, 0.06f));
            s.Detail(0.011f, () => s.Limb("wing" + side, new(x * 0.19f, 0.33f, 0.03f), new(x * 0.52f, 0.33f, 0), 0.105f, 0.045f, wings)
                .Squashed(1, 0.22f, 1).Hard().Shining(0.3f));
            s.Limb("legs", new(x * 0.045f, 0.18f, 0), new(x * 0.05f, 0.01f, 0.02f), 0.016f, 0.018f, horn).Hard();
            // Pale eyes for a dark bird whose head has the colour of its coat, which is the crow.
            // The seagull's coat is light and the eagle's head differs, so both get dark eyes.
            s.Ball("head", new(x * 0.066f, 0.465f, 0.185f), 0.02f, head == coat && coat.R < 0.5f ? 0xFFF0C0u : 0x1A1418).Hard();
        });
    });
}
