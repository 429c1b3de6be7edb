using static Content.Kelmar.PirateMoves;
using static Content.Kelmar.PiratePoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>What the captain has beyond a cutlass, a hook and a boot: a light that lies, and a mouth.</summary>
public static class ReefgrinMoves
{
    /// <summary>Whoever strikes at his blade gets the hook. A shield stops that, and the bomb that may be on its way just then.</summary>
    public static readonly Blow Hook = Slash.Mirrored with
    {
        Name = nameof(Hook), Answer = Answer.Shield,
        IsHeavy = true, Dents = 4,
        WindUp = [(0, Parrying(1)), (0.3f, Flourishing(0.2f, 0.95f).Mirrored, Out), (0.6f, Flourishing(0.2f).Mirrored)],
    };

    public static readonly Guard Ambush = Parry with { Counter = Hook, Lasts = (0.6f, 0.9f) };

    public static readonly Manner Manner = PirateMoves.Manner with
    {
        Guard = Ambush,
        Stands =
        [
            (0, Lit(OnGuard(), 0)), (0.5f, Lit(Fencing(0.36f, -0.12f, 0.04f), 1)), (1, Lit(OnGuard(1), 0)),
            (1.5f, Lit(Fencing(0.12f, -0.1f, 0.04f), -1)), (2, Lit(OnGuard(), 0)),
        ],
        Walks = Walking.Steps.Under(static part => Lit(Strolling(part), MathF.Cos(MathF.Tau * part)), seconds: 1.2f, reach: 1.3f, bent: 14, apart: 6),
        Runs = Running.Strides.Under(static part => Lit(Charging(part), 1.5f * MathF.Cos(MathF.Tau * part)), seconds: 0.6f, apart: 3),
        // A captain does not fall. He sits down, hard, and then his hat does the rest.
        Dies =
        [
            (0, Staggered(0)), (0.12f, Staggered(2, 1), Out), (0.45f, Staggered(-1.5f, 1)), (0.8f, Staggered(0.8f, 1)),
            (1.05f, Sitting(1), In), (1.16f, Sitting(0.86f), Out), (1.28f, Sitting(1), In),
            (1.6f, Sitting(1, hat: 0.15f)), (1.78f, Sitting(1, hat: 1), In), (2.2f, Sitting(1, hat: 0.96f)),
        ],
    };

    /// <summary>He sits as he fell, under his hat, and breathes a little too carefully.</summary>
    public static readonly Act Pretends = new([(0, Sitting(1, hat: 0.96f)), (1.7f, Sitting(0.97f, hat: 0.96f)), (3.4f, Sitting(1, hat: 0.96f))]) { Loops = true };

    /// <summary>Nothing but a light, and somebody who keeps very still behind it.</summary>
    public static readonly Act Baits = new(
    [
        (0, Hidden(0)), (0.5f, Hidden(1)), (1.05f, Hidden(-1)), (1.6f, Hidden(0.6f)), (2.1f, Hidden(0)),
    ])
    { Stays = true };

    /// <summary>The light goes to one side, and the hook with it. The cutlass doesn't.</summary>
    public static readonly Blow Lure = Slash with
    {
        Name = nameof(Lure),
        Feints = 0.62f,
        WindUp =
        [
            (0, OnGuard()), (0.3f, Lit(Flourishing(0.2f, 0.85f).Mirrored, -4), Out), (0.55f, Lit(Flourishing(0.2f, 0.95f).Mirrored, -4.5f)),
            (0.72f, Lit(OnGuard(1), 0)), (0.92f, Lit(Flourishing(0.2f, 0.95f), 2), Out), (1.15f, Lit(Flourishing(0.2f), 2)),
        ],
    };

    /// <summary>The jaw drops to his belt, and he comes with it.</summary>
    public static readonly Blow Gulp = new(Answer.Shield)
    {
        With = [Limb.Head], Lands = 0.33f, Waits = 0.2f, Opening = 0.5f, IsHeavy = true, Dents = 4,
        WindUp = [(0, OnGuard()), (0.35f, Gaping(-0.2f, 0.7f), Out), (0.65f, Gaping(-0.26f, 0.85f)), (1, Gaping(-0.34f, 1))],
        Strike = [(0, Gaping(-0.34f, 1)), (0.12f, Gaping(-0.42f, 1.1f)), (0.31f, Gaping(0.78f, 1), In), (0.36f, Gaping(0.82f, 0), In), (0.6f, Gaping(0.7f, 0.1f))],
        Return = [(0, Gaping(0.7f, 0.1f)), (0.4f, Gaping(0.5f, 0.2f)), (0.9f, OnGuard())],
    };

    static Posture Lit(Posture posture, float side) => posture with { Others = [("lure", (0, -8 * side, -6 * side)), ("lureTip", (4 * side, 0, -10 * side))] };

    static Posture Sitting(float down, float hat = 0) => new()
    {
        Shift = new(0, -0.355f * down, -0.3f),
        Trunk = [(-6, 0, 0), (12, 0, 0), (14 + 4 * hat, 0, 0)],
        Head = [(6, 0, 0), (4 + 14 * hat, 0, 6)],
        ArmL = [(-4, 0, -34), (-14, 0, 10), 10],
        ArmR = [(-4, 0, 34), (-14, 0, -10), -66],
        Legs = [(-88 * down, 16, 6), 6, 8],
        Face = hat > 0.5f ? Senseless : Startled,
        Others = [("hat", (46 * hat, 0, 5 * hat)), ("lure", (30 * hat, 0, 0)), ("lureTip", (-14, 0, 0))],
    };

    static Posture Hidden(float swing) => Lit(OnGuard(1), 2.4f * swing) with
    {
        Head = [(-6, 0, 0), (-6, 0, 3 * swing)],
        Face = [("jaw", 0), ("lidL", (26, 0, -18)), ("lidR", (26, 0, 18))],
    };

    static Posture Gaping(float ahead, float wide) => new()
    {
        Shift = new(0, -0.03f - 0.06f * Math.Max(ahead, 0), ahead),
        Trunk = [(10 * ahead, 0, 0), (4 + 12 * ahead, 0, 0), (4 + 12 * ahead, 0, 0)],
        Head = [-10 * wide, -22 * wide],
        ArmL = [(-30 - 40 * ahead, 0, -70), -40, 0],
        ArmR = [(-30 - 40 * ahead, 0, 70), -40, 40],
        LegL = [(-26 - 30 * ahead, -14, -6), 28 + 26 * ahead, 0],
        LegR = [(10 + 26 * ahead, 20, 8), 16, -24],
        Face = [("jaw", 52 * wide), ("lidL", (-20, 0, -26)), ("lidR", (-20, 0, 26))],
        Others = [("lure", (-16 * wide, 0, 0)), ("lureTip", (20 * wide, 0, 0))],
    };
}
