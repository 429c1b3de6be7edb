/*
 * Keyframes for a wolf upright on his hind legs, each a time in seconds, a posture and sometimes
 * an easing. Four of the acts close on Towering(1, 0), so another can follow without a jump;
 * Topples ends low in Hurt instead and stays there. Towering is the common base and Stung is built
 * on it, so a change to it shows in all five.
 */
using static Content.HoundPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>A black wolf on his hind legs, as tall as he can make himself.</summary>
public static class LastStandMoves
{
    public static readonly Act Rears = new([(0, Lurking()), (0.2f, Hurt(0.8f), Out), (0.6f, Crouched(1)), (1.05f, Towering(1.06f, 0), Out), (1.4f, Towering(1, 0))]);

    public static readonly Act Towers = new(
        [(0, Towering(1, 0)), (0.3f, Towering(0.97f, 1)), (0.6f, Towering(1.02f, 0)), (0.9f, Towering(0.97f, -1)), (1.2f, Towering(1, 0))]) { Loops = true };

    public static readonly Act Winces = new([(0, Towering(1, 0)), (0.08f, Stung(1), Out), (0.22f, Stung(0.8f)), (0.5f, Towering(1, 0))]) { IsAbrupt = true };

    /// <summary>The rules let it hurt after a quarter of a second.</summary>
    public static readonly Act ComesDown = new(
    [
        (0, Towering(1.05f, 0)), (0.25f, Landed(-0.1f, force: 1.5f), In), (0.35f, Landed(-0.1f, force: 1.8f), Out), (0.7f, Crouched(0.7f)),
        (1.15f, Towering(1.04f, 0), Out), (1.4f, Towering(1, 0)),
    ]) { IsAbrupt = true };

    public static readonly Act Topples = new([(0, Towering(1, 0)), (0.08f, Stung(1.4f), Out), (0.35f, Stung(1.2f)), (0.75f, Hurt(0.6f), In)]) { Stays = true, IsAbrupt = true };

    public static Move[] All => [Rears, Towers, Winces, ComesDown, Topples];

    /// <summary>
    /// At paws 1 the left arm's first angle is 14 - 22 = -8 and the right's 36; at -1 they swap.
    /// </summary>
    static Posture Towering(float high, float paws) => new Posture
    {
        Shift = new(0, -0.04f, 0.25f),
        Trunk = [(-66 * high, 0, 2 * paws), -6, -2],
        Head = [48, (42, 8 * paws, 0), 34 + 8 * paws],
        ArmL = [(14 - 22 * paws, 0, -24), -40, 96],
        ArmR = [(14 + 22 * paws, 0, 24), -40, 96],
        Tail = [(84 * high, 14 * paws, 0), 20],
    }.OnPaws();

    /// <summary>
    /// The head and arms are replaced after OnPaws has already worked on the Towering posture, so
    /// they have no part in what it computes.
    /// </summary>
    static Posture Stung(float force) => Towering(1 + 0.12f * force, 0) with
    {
        Head = [(20, 20 * force, 0), (6, 24 * force, 20 * force), 46],
        Arms = [(-10, 0, 52 * force), -10, 50],
    };
}
