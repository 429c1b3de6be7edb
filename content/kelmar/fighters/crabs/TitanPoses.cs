using System.Numerics;

namespace Content.Kelmar;

/// <summary>The postures of the Titan Crab. His claws are two halves of a door, and mostly it is shut.</summary>
static class TitanPoses
{
    /// <summary>Both claws before his face. Behind them he breathes.</summary>
    public static Posture Closed(float breath = 0, float looks = 0) => new Posture
    {
        Shift = new(0, -0.1f + 0.03f * breath, 0),
        Trunk = [(2 - 2 * breath, 2 * looks, 1.5f * looks)],
    }
    .WithBoth(new(new(0.62f, 0.6f + 0.02f * breath, 0.62f), new(-0.5f, 0.55f, 0.42f), Open: 3)).Eyes(ahead: 4, aside: 30 * looks).OnLegs();

    /// <summary>Down on the sand, everything drawn in: a rock among rocks, until an eye comes up.</summary>
    public static Posture Asleep(float peeps, float looks = 0) => new Posture
    {
        Shift = new(0, -0.44f, 0),
        Under = 0.35f,
        Trunk = [(3, 0, 0)],
        Others = [("eyeR", (-104 + 112 * peeps, 40 * looks, 0)), ("eyeL", (-104, 0, 0))],
    }
    .WithBoth(new(new(0.6f, 0.72f, 0.6f), new(-0.8f, -0.1f, 0.5f), Open: 0)).OnLegs();

    /// <summary>So much deeper than asleep.</summary>
    public static Posture Sunk(float deep, float side) => Asleep(0).Moved(right: side, up: -deep) with { Under = 4.5f, Trunk = [(3, 60 * side, 130 * side)] };

    /// <summary>The right half of the door is open, and far back.</summary>
    public static Posture Swung(float far) => new Posture
    {
        Shift = new(0.06f * far, -0.06f, -0.1f * far),
        Trunk = [(-3, 18 * far, -5 * far)],
    }
    .With(new(new(0.92f, 0.84f, 0.36f), new(0.8f, 0.75f, 0.1f), Open: 34 * far), held).Eyes(ahead: 14, aside: 14 * far).OnLegs();

    /// <summary>And it slams: 1 is still to his right.</summary>
    public static Posture Slamming(float side, float ahead) => new Posture
    {
        Shift = new(0.04f * side, -0.14f, ahead),
        Trunk = [(8, 30 * side, 3 * side)],
    }
    .With(new(new(0.3f + 0.3f * side, 0.58f, 0.98f - 0.12f * MathF.Abs(side)), new(0.85f * side, 0, 1.1f - 0.5f * MathF.Abs(side)), Open: 4), held)
    .Eyes(ahead: 26).OnLegs(at: new(0, 0, ahead * 0.6f));

    /// <summary>The right one reaches out to its side, flat, and gapes.</summary>
    public static Posture Outstretched(float far) => new Posture
    {
        Shift = new(0.08f * far, -0.1f * far, -0.1f * far),
        Trunk = [(0, 12 * far, -5 * far)],
    }
    .With(new(new(0.8f, 0.78f, 0.34f), new(0.62f, 0.5f, 0.06f), Open: 46 * far), held).Eyes(ahead: 18, aside: 22 * far).OnLegs();

    /// <summary>And it comes round, from 1 to -1, with its tip bent inwards.</summary>
    public static Posture Reaping(float side, float ahead) => new Posture
    {
        Shift = new(0.05f * side, -0.2f, ahead),
        Trunk = [(6, 30 * side, -4 * side)],
    }
    .With(new(new(0.35f + 0.5f * side, 0.5f, 1.02f - 0.12f * MathF.Abs(side)), new(0.7f * side - 0.45f, 0, 1), Open: 14), held)
    .Eyes(ahead: 28, aside: 10 * side).OnLegs(at: new(0, 0, ahead * 0.6f));

    /// <summary>Both claws above the highest coral.</summary>
    public static Posture Hoisted(float high) => new Posture
    {
        Shift = new(0, 0.1f * high, -0.12f * high),
        Trunk = [(-17 * high, 0, 0)],
    }
    .WithBoth(new(new(0.5f, 1.08f, 0.34f), new(-0.06f, 1, -0.1f), Open: 38 * high)).Eyes(ahead: 26, apart: 10).OnLegs();

    public static Posture Felled(float deep, float ahead) => new Posture
    {
        Shift = new(0, -0.18f * deep, ahead),
        Trunk = [(10 * deep, 0, 0)],
    }
    .WithBoth(new(new(0.36f, 0.56f, 1), new(-0.1f, -0.02f, 1), Open: 4)).Eyes(ahead: 30).OnLegs(at: new(0, 0, ahead * 0.6f));

    /// <summary>Open at last: the door hangs in its hinges, and one sees how soft he is behind it.</summary>
    public static Posture Agape(float side, float back = 0) => new Posture
    {
        Shift = new(0.06f * side, -0.06f, -0.1f - 0.1f * back),
        Trunk = [(-20 - 8 * back, 6 * side, 6 * side)],
        Others = [("eyeR", (24 * side, 0, -34 + 20 * side)), ("eyeL", (-24 * side, 0, 34 + 20 * side)), ("jaw", 20)],
    }
    .With(new(new(0.98f, 0.56f + 0.06f * side, 0.3f), new(0.8f, 0.12f, 0.6f), Open: 40), new(new(-0.98f, 0.56f - 0.06f * side, 0.3f), new(-0.8f, 0.12f, 0.6f), Open: 40))
    .OnLegs();

    public static Posture Creeping(float part, float stride) => CrabPoses.Scuttling(part, stride)
        .WithBoth(new(new(0.62f, 0.62f, 0.62f), new(-0.5f, 0.55f, 0.42f), Open: 3));

    static Claw held => new(new(-0.62f, 0.6f, 0.62f), new(0.5f, 0.55f, 0.42f), Open: 3);
}
