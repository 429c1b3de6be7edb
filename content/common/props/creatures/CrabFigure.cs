/*
 * Builds two crabs from one sculpting method and moves both with the same three clips. Pose sets
 * legs and claws by bone name, so the names must match those that Crab creates for each side.
 * Create and InShell differ in model and in the way the figure is turned within its parent.
 */
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>A crab, and its cousin who lives in a shell.</summary>
public static class CrabFigure
{
    public static readonly Sculpt Model =
        Crab("small-crab", 0xE8502E, hasShell: false), Hermit = Crab("hermit-crab", 0xF08848, hasShell: true);

    /// <summary>
    /// The claws snap up twice, to 55 with a dip to 30 between, and sink again before the loop
    /// restarts.
    /// </summary>
    static readonly Clip stay = new("Stay", 2.4f, loops: true)
    {
        Pose(0, step: 0, claws: 0), Pose(0.9f, step: 0, claws: 10), Pose(1.2f, step: 0, claws: 55), Pose(1.4f, step: 0, claws: 30),
        Pose(1.6f, step: 0, claws: 55),
    };

    static readonly Clip scuttle = new("Scuttle", 0.24f, loops: true) { Pose(0, step: 22, claws: 15), Pose(0.12f, step: -22, claws: 20) };
    static readonly Clip panic = new("Panic", 0.24f, loops: true) { Pose(0, step: 26, claws: 80), Pose(0.12f, step: -26, claws: 55) };

    /// <summary>
    /// Turned by 90 degrees, so that this one moves sideways; the one in the shell walks straight
    /// ahead.
    /// </summary>
    public static SceneObject Create() => Figure(Model, yaw: 90);

    public static SceneObject InShell() => Figure(Hermit, yaw: 0);

    static SceneObject Figure(Sculpt model, float yaw) => new(model.Name, yaw: yaw)
    {
        Shown(model),
        new Animator { States = { ["stay"] = stay, ["run"] = scuttle, ["escape"] = panic } },
    };

    /// <summary>
    /// Both sides get the same leg angles instead of mirrored ones, so as one side swings forwards
    /// and lifts, the other goes back and down. The body rocks along by a sixth: a step of 22 tilts
    /// it by 3.7 degrees.
    /// </summary>
    static Key Pose(float at, float step, float claws) =>
        new Key(at) { ["body"] = new(0, 0, step / 6), ["legsR"] = new(0, step, step / 2), ["legsL"] = new(0, step, step / 2) }
            .Pair("claw", -claws, 0, 0);

    static Sculpt Crab(string name, Colour colour, bool hasShell) => new(name, cell: 0.012f, triangles: 560, s =>
    {
        s.Bone("body", null, Up(0.16f));
        s.Ball("body", Up(0.18f), 0.22f, colour).Squashed(1, 0.52f, 0.78f).Hard().Shining(0.4f);
        s.BothSides((side, x) =>
        {
            s.Bone("legs" + side, "body", new(x * 0.16f, 0.15f, 0));
            s.Bone("claw" + side, "body", new(x * 0.14f, 0.17f, 0.1f));
            // Three legs a side, which fan out from 0.05 apart at the body to 0.14 at the feet.
            for (var i = -1; i <= 1; i++)
                s.Strand("legs" + side, new(x * 0.17f, 0.15f, i * 0.05f), new(x * 0.36f, 0.24f, i * 0.1f - 0.03f),
                    new(x * 0.38f, 0, i * 0.14f - 0.05f), 0.028f, 0.018f, colour).Hard();
            s.Limb("claw" + side, new(x * 0.14f, 0.17f, 0.1f), new(x * 0.24f, 0.19f, 0.25f), 0.028f, 0.075f, colour).Hard();
            foreach (var jaw in (float[])[-0.04f, 0.04f])
                s.Limb("claw" + side, new(x * 0.24f, 0.19f + jaw, 0.28f), new(x * 0.18f, 0.19f + jaw, 0.39f), 0.036f, 0.014f, 0xFFE0C0)
                    .Hard();
            s.Limb("body", new(x * 0.06f, 0.25f, 0.11f), new(x * 0.07f, 0.34f, 0.13f), 0.018f, 0.038f, 0xFFFFFF).Hard();
            s.Ball("body", new(x * 0.07f, 0.35f, 0.158f), 0.02f, 0x1A1418).Hard();
        });
        // Without a shell the loop never runs. With one, four balls climb up and back, shrinking
        // from 0.21 to 0.06, in alternating colours.
        for (var i = 0; hasShell && i < 4; i++)
            s.Ball("body", new(0, 0.32f + i * 0.1f, -0.11f - i * 0.06f), 0.21f - i * 0.05f, i % 2 == 0 ? 0x9A78D8u : 0xF4E4F0)
                .Hard().Shining(0.4f);
    });
}
