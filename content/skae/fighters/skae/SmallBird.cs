/*
 * Models, moves and places the little bird that is left of Skae. Figure is sculpted on five bones,
 * and the postures Sitting, Yawning and Tucked are strung into two acts, NodsOff and Sleeps.
 * Create puts the model and an animator together, and begins with NodsOff if she is awake; the
 * states then lead on to Sleeps, which loops.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Skae;

/// <summary>What Skae is when she does not burn: small, grey and asleep.</summary>
public static class SmallBird
{
    /// <summary>
    /// Read by the lambda of Figure, so they stand above it: static fields are set in the order
    /// written.
    /// </summary>
    static readonly Colour down = 0x86848F, back = 0x5C5A68, pale = 0xC0BABC, beak = 0xD8A050, lid = 0x3A3642;

    public static readonly Sculpt Figure = new("skae-small", cell: 0.007f, triangles: 1300, s =>
    {
        // A bone names its parent, so hips come first and the jaw after the head.
        s.Bone("hips", null, new(0, 0.03f, 0));
        s.Bone("neck", "hips", new(0, 0.2f, 0.08f));
        s.Bone("head", "neck", new(0, 0.24f, 0.1f));
        s.Bone("jaw", "head", new(0, 0.265f, 0.19f));
        s.Bone("tail", "hips", new(0, 0.13f, -0.14f));
        // Squashed to 0.95 of its height, it reaches down to 0.13 - 0.128 = 0.002, so she sits on
        // the ground at 0 and doesn't sink into it.
        s.Ball("hips", new(0, 0.13f, 0), 0.135f, down).Squashed(1, 0.95f, 1.2f).Soft(0.04f);
        s.Ball("hips", new(0, 0.08f, 0.1f), 0.1f, pale).Painting().Soft(0.04f);
        s.Ball("neck", new(0, 0.22f, 0.09f), 0.07f, down).Soft(0.05f);
        s.Ball("head", new(0, 0.285f, 0.12f), 0.083f, down).Soft(0.02f);
        s.Ball("head", new(0, 0.25f, 0.2f), 0.05f, pale).Painting().Soft(0.02f);
        s.BothSides((_, x) =>
        {
            // One wing over the other, and the tail between them.
            s.Limb("hips", new(x * 0.105f, 0.15f, 0.01f), new(x * 0.045f, 0.11f, -0.23f), 0.08f, 0.02f, back).Squashed(0.75f, 1, 1).Soft(0.03f);
            // A line that sags in the middle, for a closed eye. The model has no open ones, so she
            // wears these in NodsOff too.
            s.Strand("head", new(x * 0.052f, 0.3f, 0.178f), new(x * 0.066f, 0.282f, 0.176f), new(x * 0.078f, 0.297f, 0.15f), 0.007f, 0.006f, lid).Hard();
        });
        // Ends at -0.31, past the wing tips at -0.23, or it would be hidden beneath them.
        s.Limb("tail", new(0, 0.13f, -0.12f), new(0, 0.07f, -0.31f), 0.045f, 0.03f, back).Squashed(1, 0.5f, 1).Hard(0.01f);
        // The beak tapers to 0.005, thinner than the cell of 0.007 used for the rest.
        s.Detail(0.005f, () =>
        {
            s.Limb("head", new(0, 0.285f, 0.19f), new(0, 0.265f, 0.25f), 0.022f, 0.005f, beak).Hard();
            // On its own bone, so the beak can open in Yawning.
            s.Limb("jaw", new(0, 0.268f, 0.188f), new(0, 0.26f, 0.232f), 0.015f, 0.005f, beak).Hard();
        });
        // One feather still remembers.
        s.Strand("head", new(0, 0.36f, 0.1f), new(0, 0.42f, 0.09f), new(0.02f, 0.42f, 0.03f), 0.014f, 0.004f, 0xE8702A).Hard().Glowing(0.3f);
    });

    /// <summary>She sits up, says one thing, and puts her beak into her feathers.</summary>
    public static readonly Act NodsOff = new(
    [
        (0, Sitting(0)), (0.4f, Sitting(1), Ease.Out), (0.75f, Yawning), (1.25f, Yawning), (1.6f, Sitting(0.6f)), (2.5f, Tucked(0)),
        (3, Tucked(0.6f)), (3.6f, Tucked(0)),
    ]);

    /// <summary>
    /// Starts on Tucked(0), where NodsOff ends, so falling asleep shows no jump. A breath rises for
    /// 1.2 seconds and sinks for 1.8.
    /// </summary>
    public static readonly Act Sleeps = new([(0, Tucked(0)), (1.2f, Tucked(1)), (3, Tucked(0))]) { Loops = true };

    /// <summary>
    /// Reads both acts, so it must stay below them. Create picks the first state by the act's Name,
    /// which has to match the key here.
    /// </summary>
    static readonly AnimatorStates states =
        new AnimatorStates { [nameof(NodsOff)] = new(Motion.Once(NodsOff.Motion)) { Then = nameof(Sleeps) } }.With([Sleeps]);

    /// <summary>Larger than such birds are, or nobody would see her.</summary>
    public static SceneObject Create(string name = "Skae asleep", Vector3 at = default, float yaw = 0, bool isAwake = false) =>
        new(name, at, yaw, scale: new(1.7f))
        {
            new ModelView(Figure) { IsLookedAt = true },
            new Animator { States = states, Begins = (isAwake ? NodsOff : Sleeps).Name },
        };

    /// <summary>
    /// At 0 her head still hangs by 4 degrees, and at 1 it is raised by as much.
    /// </summary>
    static Posture Sitting(float up) => new() { Trunk = [-10 * up], Head = [-4 * up, (4 - 8 * up, 0, 0), 0], Tail = [8 * up] };
    static Posture Yawning => Sitting(1) with { Head = [-14, -24, 44] };

    // Her chin on her breast, and her face to those who stand around.
    static Posture Tucked(float air) => new()
    {
        Shift = new(0, -0.006f + 0.005f * air, 0), Trunk = [6 - 2 * air], Head = [(16 - 2 * air, 8, 6), (26 - 4 * air, 10, 14), 0], Tail = [-6 + 4 * air],
    };
}
