/*
 * Gives two kinds of hound their bearing, each a copy of Hounds.Manner with some motions put in
 * place of the old ones; the rest stays as it is there. A motion is a row of seconds and postures,
 * and the small methods below make a posture from one or two amounts. The motions for standing,
 * resting, walking and running end in the posture they begin with, so that they can go round
 * without a jump. Both kinds share one way to fall, which has to be declared above them because
 * static fields are filled in the order of the text.
 */
using static Content.HoundPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How the hounds of this world carry themselves: one paws the ground like a bull, the other hardly touches it.</summary>
public static class HoundWays
{
    // That shoulder is a boulder.
    static readonly Motion fallsOnHisShoulder = Hounds.FallsOn(0.15f);

    /// <summary>
    /// He scrapes twice between 0.55 and 1.15. The foot is lifted more while it is ahead: 0.2 gives
    /// 0.05 + 0.032 = 0.082, but behind him, at -0.22, it keeps to 0.05.
    /// </summary>
    public static readonly Manner OfStone = Hounds.Manner with
    {
        Stands =
        [
            (0, Lowered(0, 0)), (0.35f, Lowered(0.6f, 0.5f)), (0.55f, Pawing(1, 0.2f)), (0.75f, Pawing(1.1f, -0.22f), In), (0.95f, Pawing(0.9f, 0.12f)),
            (1.15f, Pawing(1.1f, -0.24f), In), (1.5f, Lowered(0.5f, -0.6f)), (2, Lowered(1, -0.4f)), (2.5f, Lowered(0, 0)),
        ],
        Dies = fallsOnHisShoulder,
    };

    /// <summary>
    /// Walking and running sway through the same 0, 1, 0, -1, 0. A round takes 2 seconds at a walk
    /// and 0.8 at a run.
    /// </summary>
    public static readonly Manner OfSmoke = Hounds.Manner with
    {
        Stands = [(0, Hovering(0, 0)), (0.6f, Hovering(1, 0.6f)), (1.2f, Hovering(0.3f, 1)), (1.8f, Hovering(-0.8f, 0.3f)), (2.4f, Hovering(0, 0))],
        Rests = [(0, Hovering(0, 0)), (1.2f, Hovering(0.5f, 1)), (2.4f, Hovering(-0.5f, 0.6f)), (3.6f, Hovering(0, 0))],
        Walks = [(0, Gliding(0.4f, 0)), (0.5f, Gliding(0.5f, 1)), (1, Gliding(0.4f, 0)), (1.5f, Gliding(0.5f, -1)), (2, Gliding(0.4f, 0))],
        Runs = [(0, Gliding(1, 0)), (0.2f, Gliding(1.1f, 1)), (0.4f, Gliding(1, 0)), (0.6f, Gliding(1.1f, -1)), (0.8f, Gliding(1, 0))],
        Dies = fallsOnHisShoulder,
    };

    /// <summary>
    /// Changes the head alone; body and legs stay as Lurking has them.
    /// </summary>
    static Posture Lowered(float deep, float side) => Lurking(deep, side) with
    {
        Head = [(23 + 3 * deep, 6 * side, 0), (-20 + 3 * deep, 0, 12 * side), 8 + 5 * deep],
    };

    // His right forefoot scrapes from so far ahead to behind.
    static Posture Pawing(float deep, float ahead) => new Posture
    {
        Floats = true,
        Shift = new(-0.03f, -0.09f, -0.03f),
        Trunk = [(1, -2, 0), (4, -3, 0), (3, -3, -3)],
        Head = [(27 * deep, 6, 0), (-14, 4, 8), 10],
        Tail = [(50, 24 * ahead, 0), (14, 0, 0)],
    }.OnPaws(frontL: (0.09f, 0), frontR: (ahead, 0.05f + 0.16f * MathF.Max(ahead, 0)), hindL: (0.06f, 0), hindR: (-0.08f, 0));

    static Posture Hovering(float side, float high) => new Posture
    {
        Floats = true,
        Shift = new(0.04f * side, 0.01f + 0.02f * high, 0),
        Trunk = [(-4, 4 * side, 3 * side), (4, -3 * side, 0), (4, -4 * side, -3 * side)],
        Head = [(20, 6 * side, 0), (-22, 0, 6 * side), 8 + 5 * high],
        Tail = [(40, 30 * side, 0), (16, 24 * side, 0)],
    }.OnPaws(frontL: (0.05f, 0), frontR: (-0.05f, 0.06f + 0.05f * high), hindL: (-0.16f, 0.12f), hindR: (-0.28f, 0.18f));

    /// <summary>
    /// The limbs get angles of their own here instead of OnPaws, so no foot is held to the ground.
    /// They don't change with side, and so he trails them rather than steps: the left hind leg has
    /// 30 degrees at 0.5 and 66 at 1.1.
    /// </summary>
    static Posture Gliding(float fast, float side) => new()
    {
        Floats = true,
        Shift = new(0.05f * side, 0.06f, 0),
        Trunk = [(-4 * fast, 4 * side, 5 * side), (3, 0, 0), (4, -4 * side, -4 * side)],
        Head = [(24 * fast, 6 * side, 0), (-24, 0, 8 * side), 10],
        ArmL = [(-34 * fast, 0, -6), -20, 60],
        ArmR = [(-16 * fast, 0, 6), -30, 66],
        LegL = [(60 * fast, 0, 0), -20, 40],
        LegR = [(74 * fast, 0, 0), -26, 44],
        Tail = [(60, 26 * side, 0), (8, 30 * side, 0)],
    };
}
