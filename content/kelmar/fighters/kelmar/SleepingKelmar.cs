/*
 * Models the sleeping Kelmar as a coil computed from one curve, and builds the floating object
 * that shows him. At gives the middle of his body and Thickness its girth, both for a share from
 * the tail at 0 to the head at 1. The sculpture and OnHisCoils both read them, so whatever slides
 * down him follows the coils if the curve changes. Breath supplies the poses for both animations.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>Kelmar once he has slept: afloat, and coiled like a rope. Jory approves.</summary>
public static class SleepingKelmar
{
    const float Turns = 2.6f;

    public static readonly Sculpt Figure = new("kelmar-asleep", cell: 0.05f, triangles: 5200, static s =>
    {
        // The whole coil hangs on the hips, so it moves as one piece. Breath poses the head, jaw
        // and frills by these names, which have to match.
        s.Bone("hips", null, default);
        s.Bone("head", "hips", new(0, 3.1f, -0.05f));
        s.Bone("jaw", "head", new(0, 3.05f, 0.2f));
        s.Bone("lids", "head", new(0, 3.47f, 0.7f));
        s.BothSides((side, x) => s.Bone("frill" + side, "head", new(x * 0.34f, 3.15f, -0.1f)));
        // One turn on the other, from the tail to the head.
        const int pieces = 64;
        for (var i = 0; i < pieces; i++)
        {
            // Each piece ends exactly where the next begins, in place and in thickness, so the
            // coil has no gaps.
            var (from, to) = (At(i / (float)pieces), At((i + 1f) / pieces));
            var thick = Thickness(i / (float)pieces);
            s.Limb("hips", from, to, thick, Thickness((i + 1f) / pieces), KelmarFigure.scales).Soft(0.03f).Shining(0.45f);
            if (i % 2 == 0) s.Ball("hips", from + new Vector3(0, thick, 0), 0.5f * thick, KelmarFigure.back).Painting().Soft(0.12f);
        }
        s.Detail(0.045f, () =>
        {
            // Eighteen fins, from piece 6 to piece 57; the tip of the tail and the neck stay bare.
            for (var i = 6; i < pieces - 4; i += 3)
            {
                var (at, on) = (At(i / (float)pieces), At((i + 1f) / pieces));
                // The root sits at 0.8 of the thickness, inside the body, so that no fin floats
                // above the scales. The tip leans back against the direction to the head.
                var (root, along) = (at + new Vector3(0, 0.8f * Thickness(i / (float)pieces), 0), Vector3.Normalize(on - at));
                s.Strand("hips", root + 0.12f * along, root + new Vector3(0, 0.26f, 0), root + new Vector3(0, 0.3f, 0) - 0.3f * along, 0.14f, 0.03f, KelmarFigure.frill).Hard();
            }
        });
        KelmarFigure.Head(s, asleep: true);
    });

    /// <summary>
    /// The loop ends in the pose it began with, and Rises ends in that pose too, so neither the
    /// repeat nor the change to Sleeps jumps.
    /// </summary>
    static readonly AnimatorStates states = new()
    {
        ["Sleeps"] = Motion.Loop([(0, Breath(0)), (2.4f, Breath(1)), (5.6f, Breath(0))]),
        ["Rises"] = new(Motion.Once([(0, Breath(0).Moved(up: -3.2f)), (2.2f, Breath(1.5f), Ease.Out), (3.4f, Breath(0))])) { Then = "Sleeps" },
    };

    /// <summary>The water comes up to his middle turn.</summary>
    /// <param name="rises">He comes up from below first.</param>
    public static SceneObject Create(string name = "Kelmar asleep", Vector3 at = default, float yaw = 0, bool rises = false) => new(name, at, yaw)
    {
        new Afloat(),
        new Calming(),
        new SceneObject("body", at: new(0, -1.6f, 0), scale: new(1.35f))
        {
            new ModelView(Figure),
            new Animator { States = states, Begins = rises ? "Rises" : "Sleeps", Breathing = 0 },
        },
        Spray.Place("Foam", Spray.Foam(radius: 3.3f, rate: 22)),
    };

    /// <summary>Where something would slide that he wore on his head: from his tail at 0 up to it at 1.</summary>
    public static Vector3 OnHisCoils(SceneObject sleeper, float along) => Body(sleeper).PointToWorld(At(along) + new Vector3(0, Thickness(along) + 0.1f, 0));

    /// <summary>He still wears the ring, until somebody hides it.</summary>
    public static SceneObject GiveRing(SceneObject sleeper)
    {
        KelmarBeast.WearsTheRing(Body(sleeper));
        return WyrmRing.WornBy(sleeper);
    }

    /// <summary>
    /// Create moves and scales this child, so points from At have to pass through it to reach the
    /// world. The sleeper must have a child of this name.
    /// </summary>
    static SceneObject Body(SceneObject sleeper) => sleeper.Child("body")!;

    /// <summary>
    /// From 0, breathed out, to 1, breathed in: the head goes from 7 to 4 and the jaw from -9 to
    /// -6. Rises goes to 1.5 for a deeper breath.
    /// </summary>
    static Posture Breath(float air) => new()
    {
        Shift = new(0, 0.05f * air, 0),
        Others = [("head", (7 - 3 * air, 0, 5)), ("jaw", -9 + 3 * air), ("frillR", (-34, 70 - 8 * air, 0)), ("frillL", (-34, -70 + 8 * air, 0))],
    };

    /// <summary>
    /// At 1 the angle is zero and the radius 0.5, which gives about (0, 2.9, -0.03), just below the
    /// head bone at 3.1. At 0 the tail lies 2.5 out and 0.9 up.
    /// </summary>
    static Vector3 At(float along)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Turns * (1 - along));
        var radius = float.Lerp(2.5f, 0.5f, MathF.Pow(along, 1.25f));
        return new(radius * sin, 0.9f + 1.75f * along * along + 0.25f * along, radius * cos * 0.95f - 0.5f * along);
    }

    /// <summary>
    /// Swells from 0.2 at the tail to about 0.48 at a share of 0.29, then thins slowly to 0.44 at
    /// the head.
    /// </summary>
    static float Thickness(float along) => float.Lerp(0.2f, 0.5f, MathF.Min(along * 3.5f, 1)) - 0.06f * along;
}
