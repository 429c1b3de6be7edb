using Engine;
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Skae;

/// <summary>What pikemen can do: wait, throw, and swing a spear as if it were a scythe.</summary>
static class PikeMoves
{
    /// <summary>So long after a sweep begins the world slows down. The spear is then halfway to the hero's head.</summary>
    public const float ComesNear = 0.22f;

    static readonly SceneObject bursts = new("ArmourBursts")
    {
        EffectKit.Flare(0xFFD070, 2.4f, 0.2f), EffectKit.Ring(Armour.Light, 2.6f, 0.35f), EffectKit.Sparks(0xFFC060, 40, 8, 0.06f, 0.6f),
        EffectKit.Glow(Armour.Light, 1.8f, 0.5f), EffectKit.Shards(0x98A4B4, 14, 5, 0.22f, 1),
    };

    public static readonly Act Wait = new(SpearDrill.Manner.Stands) { Loops = true };

    /// <summary>Out of the ground, where he has lain.</summary>
    public static readonly Act Enter = new(
    [
        (0, Scattered(1, 0, 0, -0.5f)), (0.35f, Kneeling(1.1f), Out), (0.6f, Kneeling(1)), (0.95f, Standing(-1), Out), (1.2f, SpearDrill.Stalking(0)),
    ])
    { IsAbrupt = true };

    public static readonly Act Flee = SpearDrill.Manner.Run;
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, SpearDrill.Stalking(0), static force => Rattled(force, 1));

    public static readonly Blow SweepFromRight = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Waits = 0, Opening = 0, IsHarmless = true,
        WindUp = [(0, SpearDrill.Stalking(0)), (0.4f, Brandishing(0.3f, 0.9f), Out), (0.86f, Brandishing(0.1f, 1.1f))],
        Strike =
        [
            (0, Brandishing(0.1f, 1.1f)), (0.1f, Brandishing(0.1f, 1.2f)), (0.27f, Scything(0.85f)), (0.5f, Scything(0), In),
            (0.68f, Scything(-1.2f), Out), (1.3f, Scything(-1.35f)),
        ],
        Return = [(0, Scything(-1.35f)), (0.4f, Rattled(-0.6f)), (0.9f, SpearDrill.Stalking(0))],
    };

    public static readonly Blow SweepFromLeft = SweepFromRight with
    {
        Name = nameof(SweepFromLeft),
        WindUp = [(0, SpearDrill.Stalking(0)), (0.4f, Across(0.9f), Out), (0.86f, Across(1.1f))],
        Strike =
        [
            (0, Across(1.1f)), (0.1f, Across(1.18f)), (0.27f, Scything(-0.85f)), (0.5f, Scything(0), In),
            (0.68f, Scything(1.2f), Out), (1.3f, Scything(1.35f)),
        ],
        Return = [(0, Scything(1.35f)), (0.4f, Rattled(0.6f)), (0.9f, SpearDrill.Stalking(0))],
    };

    /// <summary>Thrown the way that the hero's blade goes. The hero stands before him: the hero's left is his right.</summary>
    public static readonly Act FallsLeft = Falls(-1, nameof(FallsLeft)), FallsRight = Falls(1, nameof(FallsRight));

    public static Move[] All => [Wait, Enter, Flee, .. Hit.Acts, SpearDrill.Throw, SweepFromLeft, SweepFromRight, FallsLeft, FallsRight];

    /// <summary>The spear level, as high as a head: 1 is far to his right, -1 far to his left.</summary>
    static Posture Scything(float x) => Armed(x, 0, 0.9f) with { ArmR = [(-125, 46 * x - 8, 4), -6, 99] };

    static Act Falls(float across, string name) => new(
    [
        (0, Rattled(across, 0.6f)), (0.1f, Rattled(1.8f * across, 1.6f).Moved(up: 0.25f), Out), (0.34f, Scattered(0.75f, 30 * across, 0.6f, 0.5f)),
        (0.54f, Scattered(1, 40 * across, 0.95f), In), (0.64f, Scattered(0.96f, 46 * across, 1.05f, 0.1f), Out),
        (0.76f, Scattered(1, 44 * across, 1.12f), In), (1.2f, Scattered(1, 44 * across, 1.14f)),
    ], name)
    { Stays = true, IsAbrupt = true, Shows = (bursts, 0, new(0, 1.25f, 0.35f)), Quake = 0.1f };
}
