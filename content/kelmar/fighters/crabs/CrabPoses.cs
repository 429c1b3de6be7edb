using System.Numerics;

namespace Content.Kelmar;

/// <summary>The postures of crabs. The right claw is the large one, and most of what they say they say with it.</summary>
public static class CrabPoses
{
    static readonly Claw
        ready = new(new(-0.62f, 0.66f, 0.66f), new(0.35f, 0.25f, 1), Open: 20),
        tucked = new(new(-0.7f, 0.46f, 0.5f), new(-0.1f, -0.2f, 1), Open: 10);

    /// <summary>On all six, the large claw up like a flag. It waves from 0 to 1.</summary>
    public static Posture Beckoning(float waves = 0, float side = 0, float eyes = 0) => new Posture
    {
        Shift = new(0.03f * side, -0.03f + 0.03f * waves, 0),
        Trunk = [(-4, 3 * side, 2 * side)],
    }
    .With(new(new(0.74f - 0.1f * waves, 0.92f + 0.08f * waves, 0.5f), new(0.12f - 0.5f * waves, 1, 0.35f + 0.2f * waves), Open: 22 + 20 * waves), ready)
    .Eyes(ahead: 6 + 10 * eyes, aside: 24 * side).OnLegs();

    /// <summary>One claw feeds, the other rests on the sand. From 0 to 1, the small one goes to the mouth.</summary>
    public static Posture Feeding(float bite, float looks = 0) => new Posture
    {
        Shift = new(0, -0.16f, 0),
        // What he eats is in the sand.
        Under = 0.25f,
        Trunk = [(4, 0, 0)],
    }
    .With(new(new(0.66f, 0.5f, 0.72f), new(-0.45f, -0.12f, 1), Open: 8),
        new(Vector3.Lerp(new(-0.42f, 0.3f, 0.78f), new(-0.3f, 0.56f, 0.72f), bite), Vector3.Lerp(new(0.2f, -0.6f, 1), new(0.9f, 0.1f, -0.1f), bite), Open: 26 - 18 * bite))
    .Eyes(ahead: 16 * bite, aside: 50 * looks).OnLegs();

    /// <summary>Side on, as crabs go, at a part of two steps. Every other foot is in the air, and goes ahead there.</summary>
    public static Posture Scuttling(float part, float stride)
    {
        var (step, swing) = (MathF.Cos(MathF.Tau * part), MathF.Sin(MathF.Tau * part));
        return new Posture
        {
            Shift = new(0, 0.02f + 0.04f * MathF.Abs(step), 0),
            Trunk = [(0, -78, 3 * step)],
        }
        .With(new(new(0.72f, 0.86f, 0.5f), new(0.4f, 0.9f, 0.5f), Open: 14 + 8 * step), ready with { Open = 20 - 8 * step })
        .Eyes(ahead: 8, aside: 70)
        .OnLegs(yaw: -78, step: i => (i + i / 2) % 2 == 0
            ? new(0, 0.16f * MathF.Max(-swing, 0), step * stride)
            : new(0, 0.16f * MathF.Max(swing, 0), -step * stride));
    }

    /// <summary>As tall as he gets, both claws to the sky, clacking.</summary>
    public static Posture Towering(float clack, float high = 1) => new Posture
    {
        Shift = new(0, 0.14f * high, -0.05f),
        Trunk = [(-16 * high, 0, 0)],
    }
    .With(new(new(0.68f, 1.06f, 0.4f), new(0.35f, 1, 0.1f), Open: 8 + 44 * clack), new(new(-0.62f, 0.98f, 0.42f), new(-0.4f, 1, 0.15f), Open: 8 + 44 * clack))
    .Eyes(ahead: 20, apart: 14 * clack).OnLegs();

    /// <summary>The large claw is far out on one side: 1 is its own, and to -1 he carries it across.</summary>
    public static Posture Drawn(float side, float far) => side > 0
        ? new Posture { Shift = new(0.1f * far, -0.1f * far, -0.14f * far), Trunk = [(-3, 16 * far, -7 * far)] }
            .With(new(new(0.92f, 0.82f + 0.1f * far, 0.36f), new(0.75f, 0.85f, 0.12f), Open: 46 * far), ready).Eyes(ahead: 18, aside: 12).OnLegs()
        : new Posture { Shift = new(-0.12f * far, -0.08f * far, -0.14f * far), Trunk = [(-3, -22 * far, 7 * far)] }
            .With(new(new(-0.16f, 0.98f, 0.72f), new(-0.9f, 0.7f, 0.1f), Open: 46 * far), tucked).Eyes(ahead: 18, aside: -12).OnLegs();

    /// <summary>The claw passes before him: from 1, his right, to -1.</summary>
    public static Posture Sweeping(float side, float ahead, float open = 6) => new Posture
    {
        Shift = new(0.04f * side, -0.08f, ahead),
        Trunk = [(6, 34 * side, 5 * side)],
    }
    .With(new(new(0.32f + 0.34f * side, 0.7f, 0.98f - 0.12f * MathF.Abs(side)), new(0.85f * side, 0, 1.1f - 0.5f * MathF.Abs(side)), open), ready)
    .Eyes(ahead: 34).OnLegs(at: new(0, 0, ahead * 0.85f));

    /// <summary>Overhead, as far back as it goes.</summary>
    public static Posture Hoisted(float high) => new Posture
    {
        Shift = new(0, 0.12f * high, -0.2f * high),
        Trunk = [(-20 * high, 0, 0)],
    }
    .With(new(new(0.46f, 1.12f, 0.3f), new(-0.05f, 1, -0.3f), Open: 40 * high), new(new(-0.7f, 0.6f, 0.5f), new(-0.3f, 0.2f, 1), Open: 24))
    .Eyes(ahead: 20, apart: 8).OnLegs();

    /// <summary>And down with all of him behind it.</summary>
    public static Posture Pounding(float deep, float ahead) => new Posture
    {
        Shift = new(0, -0.16f * deep, ahead),
        Trunk = [(13 * deep, 0, 0)],
    }
    .With(new(new(0.24f, 0.6f, 1), new(-0.1f, -0.02f, 1), Open: 4), new(new(-0.68f, 0.72f, 0.4f), new(-0.6f, 0.4f, 0.6f), Open: 20))
    .Eyes(ahead: 40).OnLegs(at: new(0, 0, ahead * 0.85f));

    /// <summary>The large claw before all of him, like a door.</summary>
    public static Posture Shut(float firm) => new Posture
    {
        Shift = new(0, -0.2f * firm, -0.1f),
        Trunk = [(4, 0, 0)],
    }
    .With(new(new(0.5f, 0.72f, 0.72f), new(-1, 0.25f * firm, 0.25f), Open: 0), new(new(-0.44f, 0.6f, 0.62f), new(0.8f, 0, 0.5f), Open: 0))
    .Eyes(ahead: -30 * firm).OnLegs();

    /// <summary>His eyes go round, each its own way, and the claw is too heavy for him.</summary>
    public static Posture Dizzy(float side, float back = 0) => new Posture
    {
        Shift = new(0.1f * side, -0.14f - 0.03f * MathF.Abs(side), -0.35f * back),
        Trunk = [(-6 - 16 * back, 8 * side, 9 * side)],
        Others = [("eyeR", (20 * side, 0, -34 + 20 * side)), ("eyeL", (-20 * side, 0, 34 + 20 * side)), ("jaw", 16)],
    }
    .With(new(new(0.84f, 0.46f + 0.3f * back, 0.6f), new(0.5f, -0.16f + back, 1), Open: 30), new(new(-0.78f, 0.46f + 0.3f * back, 0.55f), new(-0.5f, -0.2f + back, 1), Open: 30))
    .OnLegs();

    /// <summary>On his back. The legs are the last to understand.</summary>
    public static Posture Overturned(float height, float kicks, float roll = 180) => new Posture
    {
        Shift = new(0, height, -0.5f),
        // His claws are.
        Under = 0.4f,
        Trunk = [(0, 0, roll)],
        Others =
        [
            ("eyeR", (30, 0, -40)), ("eyeL", (30, 0, 40)), ("jaw", 20),
            ("frontR", (0, 14 * kicks, 34)), ("frontL", (0, 10 * kicks, -34)), ("middleR", (0, -16 * kicks, 40)), ("middleL", (0, -12 * kicks, -40)),
            ("backR", (0, 12 * kicks, 36)), ("backL", (0, 16 * kicks, -36)),
            ("frontShinR", (0, 0, -46 - 20 * kicks)), ("frontShinL", (0, 0, 46 - 20 * kicks)), ("middleShinR", (0, 0, -46 + 20 * kicks)),
            ("middleShinL", (0, 0, 46 + 20 * kicks)), ("backShinR", (0, 0, -46 - 20 * kicks)), ("backShinL", (0, 0, 46 - 20 * kicks)),
        ],
    }
    .With(new(new(0.86f, 0.72f, 0.5f), new(0.8f, 0.1f, 0.8f), Open: 34), new(new(-0.84f, 0.7f, 0.5f), new(-0.8f, 0.1f, 0.8f), Open: 34));

    /// <summary>So many metres down in the sand, and moved to a side.</summary>
    public static Posture Dug(float deep, float right = 0, float ahead = 0, float tilt = 0) => new Posture
    {
        Shift = new(right, -deep, ahead),
        Under = 2 * deep,
        Trunk = [(tilt, 0, 0)],
    }
    .With(new(new(0.6f, 0.86f, 0.6f), new(-0.1f, 1, 0.4f), Open: 6), new(new(-0.5f, 0.8f, 0.6f), new(0.1f, 1, 0.5f), Open: 6))
    .Eyes(ahead: 0).OnLegs(at: new(right, -0.75f * deep, ahead));

    /// <summary>Everything that he has is in the air, and wants to close around somebody.</summary>
    public static Posture Leaping(float height, float open) => new Posture
    {
        Shift = new(0, height, 0),
        Trunk = [(-34, 0, 0)],
        Others = Dangling(0.3f),
    }
    .With(new(new(0.72f, 0.98f, 0.62f), new(-0.1f + 0.5f * open, 0.5f, 1), Open: 8 + 44 * open), new(new(-0.72f, 0.9f, 0.66f), new(0.1f - 0.5f * open, 0.4f, 1), Open: 8 + 44 * open))
    .Eyes(ahead: 30, apart: 10 * open);

    /// <summary>Turned over his back by some degrees.</summary>
    public static Posture Tumbling(float height, float ahead, float turned) => new Posture
    {
        Shift = new(0, height, ahead),
        Trunk = [(turned, 0, 0)],
        Others = Dangling(1),
    }
    .With(new(new(0.9f, 0.8f, 0.3f), new(1, 0.6f, 0.2f), Open: 50), new(new(-0.9f, 0.8f, 0.3f), new(-1, 0.6f, 0.2f), Open: 50)).Eyes(apart: 40);

    static (string, Bend)[] Dangling(float kicks) =>
    [
        .. CrabLimbs.Legs.SelectMany((leg, i) => (IEnumerable<(string, Bend)>)
        [
            (leg.Name + "R", (0, (i - 1) * 20 * kicks, 22 + 10 * i)), (leg.Name + "L", (0, (1 - i) * 20 * kicks, -32 + 10 * i)),
            (leg.Name + "ShinR", (0, 0, -30 - 20 * kicks)), (leg.Name + "ShinL", (0, 0, 30 + 20 * kicks)),
        ]),
    ];
}
