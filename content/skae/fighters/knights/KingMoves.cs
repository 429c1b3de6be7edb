using Wyrmbinder;
using static Content.Skae.KingPoses;
using static Content.Skae.KnightPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How the King moves: as if he had all the time in the world, which he has. He minds only the light.</summary>
static class KingMoves
{
    /// <summary>On one knee in the dark, both hands on the sword.</summary>
    public static readonly Act Sleep = new([(0, Bowed(1, 3)), (3, Bowed(1, 2.4f)), (6, Bowed(1, 3))]) { Loops = true };

    /// <summary>The story knows this one by its name: he is woken by daylight, and holds a hand before his face.</summary>
    public static readonly Act Wakes = new(
    [
        (0, Bowed(1, 3)), (0.7f, Bowed(1, 3.4f)), (0.95f, Bowed(0.96f, -2), Out), (1.6f, Dazzled(0.75f)), (2.6f, Dazzled(0)),
        (3.1f, Dazzled(0.1f)), (3.7f, Towering(0.8f), Out), (4.2f, Towering(1)), (4.9f, Looming()),
    ], "Eternal_boss_intro");

    public static readonly Manner Manner = KnightManner.Manner with
    {
        Stands = [(0, Looming()), (1.1f, Looming(1, -0.4f)), (2, Looming(1.2f, -0.5f)), (2.2f, Looming(0, 0.2f), Out), (3.2f, Looming())],
        Rests = [(0, Looming()), (2, Looming(1.4f, 1)), (4, Looming(1.6f, 0.8f)), (4.4f, Looming(-0.4f), Out), (6, Looming())],
        Walks = Walking.Steps.Under(Striding, seconds: 2.2f, reach: 0.8f, bent: 10, apart: 3),
        Runs = Walking.Steps.Under(Striding, seconds: 1.5f, bent: 7, apart: 3),
        Roars = [(0, Looming()), (0.7f, Dazzled(0.1f), Out), (1.3f, Dazzled(0.14f)), (1.75f, Towering(0.9f), Out), (2.3f, Towering(1)), (3, Looming())],
        Recoils = [(0, Sweeping(0.1f)), (0.18f, Sweeping(1.2f).Moved(ahead: -0.5f), Out), (0.5f, Rattled(0.6f, 0.6f)), (1.1f, Looming())],
        Guard = Guard.From(Looming(), Barring, seconds: 0.2f) with { Lasts = (0.9f, 1.3f) },
        Reels = [.. from i in Enumerable.Range(0, 9) select new Moment(0.3f * i, Swaying(i / 8f))],
        IsStruck = Struck,
        Jolt = (0.13f, 5, 3, 0.45f),
        // His knees, his crown, his light.
        Dies =
        [
            (0, Rattled(0.4f, 1)), (0.5f, Rattled(-0.9f, 0.5f)), (1.1f, Looming(2)), (1.8f, Bowed(0.9f), In), (1.95f, Bowed(1.05f), Out),
            (2.2f, Bowed()), (3, Bowed(1, 1)), (3.4f, Bowed(1, 3), In), (3.9f, Bowed(1, 3)),
        ],
    };

    /// <summary>The great sword comes round like a gate.</summary>
    public static readonly Blow Reap = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.33f, Waits = 0.16f, Opening = 0.8f, Dents = 3, Quake = 0.1f,
        WindUp = [(0, Looming()), (0.6f, Wound(0.85f), Out), (1, Wound(1)), (1.2f, Wound(1.05f))],
        Strike = [(0, Wound(1.05f)), (0.15f, Wound(1.18f)), (0.34f, Sweeping(0.15f), In), (0.5f, Sweeping(-1.25f), Out), (0.8f, Sweeping(-1.15f))],
        Return = [(0, Sweeping(-1.15f)), (0.6f, Sweeping(-0.6f)), (1.3f, Looming())],
    };

    /// <summary>And shuts again.</summary>
    public static readonly Blow Mow = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }], Lands = 0.33f, Waits = 0.16f, Opening = 0.8f, Dents = 3, Quake = 0.1f,
        WindUp = [(0, Looming()), (0.6f, Folded(0.85f), Out), (1, Folded(1)), (1.2f, Folded(1.05f))],
        Strike = [(0, Folded(1.05f)), (0.15f, Folded(1.15f)), (0.34f, Sweeping(-0.15f), In), (0.5f, Sweeping(1.25f), Out), (0.8f, Sweeping(1.15f))],
        Return = [(0, Sweeping(1.15f)), (0.6f, Sweeping(0.6f)), (1.3f, Looming())],
    };

    /// <summary>In one breath with the one before: there and back.</summary>
    public static readonly Blow AndBack = Mow with
    {
        Name = nameof(AndBack), FollowsOn = true,
        WindUp = [(0, Sweeping(-1.15f)), (0.35f, Folded(1.05f), Out), (0.6f, Folded(1.05f))],
    };

    /// <summary>And there once more, for who has lowered his shield to strike.</summary>
    public static readonly Blow AndAgain = Reap with
    {
        Name = nameof(AndAgain), FollowsOn = true,
        WindUp = [(0, Sweeping(1.15f)), (0.35f, Wound(1.05f), Out), (0.6f, Wound(1.05f))],
    };

    /// <summary>Two fingers, as one puts out a candle.</summary>
    public static readonly Blow Snuff = new(Answer.EvadeRight)
    {
        With = [Limb.LeftArm], Lands = 0.33f, Waits = 0.14f, Opening = 0.7f, Dents = 3, Quake = 0.12f,
        WindUp = [(0, Looming()), (0.6f, Reaching(0.9f), Out), (1.15f, Reaching(1.05f))],
        Strike = [(0, Reaching(1.05f)), (0.15f, Reaching(1.2f)), (0.34f, Pinching(1), In), (0.42f, Pinching(1.08f), Out), (0.7f, Pinching(1))],
        Return = [(0, Pinching(1)), (0.5f, Pinching(0.7f)), (1.2f, Looming())],
    };

    /// <summary>Down from where the crown is. A shield stands three of those.</summary>
    public static readonly Blow Fell = new(Answer.Shield)
    {
        With = [Limb.RightArm], Lands = 0.35f, Waits = 0.24f, Opening = 1, IsHeavy = true, Dents = 16, Quake = 0.22f, Bursts = 3.1f,
        WindUp = [(0, Looming()), (0.7f, Towering(0.9f), Out), (1.1f, Towering(1)), (1.4f, Towering(1.08f))],
        Strike = [(0, Towering(1.08f)), (0.14f, Towering(1.18f)), (0.36f, Felling(1), In), (0.44f, Felling(1.08f), Out), (0.75f, Felling(1))],
        Return = [(0, Felling(1)), (0.7f, Felling(0.8f)), (1.5f, Looming())],
    };

    /// <summary>Out of the guard, with little warning.</summary>
    public static readonly Blow Riposte = Reap with
    {
        Name = nameof(Riposte), Opening = 0.5f,
        WindUp = [(0, Barring(1)), (0.35f, Wound(0.95f), Out), (0.55f, Wound(1.05f))],
    };

    /// <summary>And from the other shoulder.</summary>
    public static readonly Blow OtherRiposte = Mow with
    {
        Name = nameof(OtherRiposte), Opening = 0.5f,
        WindUp = [(0, Barring(1)), (0.35f, Folded(0.95f), Out), (0.55f, Folded(1.05f))],
    };
}
