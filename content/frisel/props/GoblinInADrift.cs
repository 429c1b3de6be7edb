/*
 * Puts a goblin upside down into a heap of snow and lets his legs kick in a loop. Create joins the
 * drift to a body from Marauder.Fighter whose only act is the kicking, and Kicking makes the
 * postures for it.
 */
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>Somebody who has been sent into a snowdrift head first. Only his legs can say what he thinks of it.</summary>
public static class GoblinInADrift
{
    public const string Name = "A goblin in a drift";
    /// <summary>Of his soles, upside down.</summary>
    const float High = 1.12f;

    /// <summary>
    /// The last posture repeats the first, so the loop closes without a jerk.
    /// </summary>
    static readonly Act kicks = new([(0, Kicking(1)), (0.16f, Kicking(-1)), (0.32f, Kicking(1)), (0.5f, Kicking(-0.7f)), (0.9f, Kicking(0.2f)), (1.2f, Kicking(1))], "Kicks") { Loops = true };

    public static readonly Sculpt Drift = new("goblins-drift", cell: 0.04f, triangles: 500, static s =>
    {
        s.Ball("root", new(0, -0.05f, 0), 0.85f, White).Squashed(1, 0.72f, 1).Soft(0.2f);
        s.Ball("root", new(0.7f, -0.1f, 0.25f), 0.5f, White).Squashed(1, 0.7f, 1).Soft(0.2f);
        s.Ball("root", new(-0.55f, -0.1f, -0.4f), 0.55f, White).Squashed(1, 0.6f, 1).Soft(0.2f);
    });

    public static SceneObject Create() => new(Name)
    {
        new SceneObject("Drift") { new ModelView(Drift) { SharedMaterial = Grounds.Rock } },
        Legs(),
    };

    static SceneObject Legs()
    {
        // 168 degrees leave him 12 short of upright, and High lifts the soles, where his origin
        // is, above the snow.
        var body = (Marauder.Fighter with { Acts = [kicks] }).Body("Legs", begins: kicks);
        (body.LocalPosition, body.LocalRotation) = (new(0, High, 0), Angles.Rotation(168, 0, 0));
        return body;
    }

    /// <summary>
    /// At 1 the left leg has -38 and 64, the right 18 and 4; at -1 they swap.
    /// </summary>
    static Posture Kicking(float way) => new()
    {
        LegL = [(-28 * way - 10, 0, -12), 34 + 30 * way, 10],
        LegR = [(28 * way - 10, 0, 12), 34 - 30 * way, 10],
    };
}
