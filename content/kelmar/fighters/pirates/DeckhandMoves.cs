using static Content.Kelmar.PiratePoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Kelmar;

/// <summary>How the crew fights: from where it is safe, if one forgets about the fuse.</summary>
public static class DeckhandMoves
{
    static readonly Engine.SceneObject cut = new("DeckhandCut")
    {
        EffectKit.Flare(0xFFC83C, 2.4f, 0.2f), EffectKit.Ring(0xFFE9B0, 2), EffectKit.Sparks(0xFFB038, 34, 8, 0.06f, 0.5f),
    };

    /// <summary>He weighs the bomb, and looks at what is left of the fuse.</summary>
    public static readonly Act Wait = new([(0, Weighing(0)), (0.3f, Weighing(1)), (0.6f, Weighing(0)), (0.9f, Weighing(-0.7f)), (1.2f, Weighing(0))]) { Loops = true };

    /// <summary>He comes running, and is glad to be late.</summary>
    public static readonly Act Enter = new(
    [
        (0, Weighing(0).Moved(ahead: -2.6f, up: 0.1f)), (0.18f, Swaggering(1.8f).Moved(ahead: -2)), (0.36f, Swaggering(1.8f).Mirrored.Moved(ahead: -1.4f)),
        (0.54f, Swaggering(1.8f).Moved(ahead: -0.8f)), (0.72f, Boasting(0.8f).Moved(ahead: -0.25f, up: 0.3f), Out), (0.88f, Weighing(1.4f), In), (1.1f, Weighing(0)),
    ])
    { IsAbrupt = true };

    public static readonly Act Flee = PirateMoves.Manner.Run;
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, Weighing(0), static force => Staggered(1.6f * force, 1));

    public static readonly Blow Throw = new(Answer.Shield)
    {
        With = [Limb.RightArm], Waits = 0.1f, Opening = 0.1f, IsHarmless = true, Throws = (At: 0.2f, Reloads: 0.4f), Flies = Bombs.Burn,
        WindUp = [(0, Weighing(0)), (0.3f, Hurling(-0.85f), Out), (0.65f, Hurling(-1)), (0.85f, Hurling(-1.1f))],
        Strike = [(0, Hurling(-1.1f)), (0.08f, Hurling(-1.25f)), (0.2f, Hurling(0.7f), In), (0.3f, Hurling(1), Out), (0.42f, Hurling(0.95f))],
        // With his fingers in his ears, as far as he has any.
        Return = [(0, Hurling(0.95f)), (0.3f, Ducking), (0.62f, Ducking), (0.9f, Weighing(0))],
    };

    /// <summary>Who misses him in the air gets this. It lands 0.35 s after it has begun.</summary>
    public static readonly Act KickAway = new(
    [
        (0, Weighing(0)), (0.16f, Kicking(0, -0.1f), Out), (0.34f, Kicking(1, 1, 0.4f), In), (0.5f, Kicking(0.95f, 1, 0.2f), Out),
        (0.68f, Kicking(0.1f, 0.9f), In), (0.95f, Boasting(0.9f).Moved(ahead: 0.7f)), (1.15f, Boasting(1.1f).Moved(ahead: 0.6f)), (1.5f, Weighing(0)),
    ])
    { IsAbrupt = true };

    /// <summary>Cut down from above, head over boots.</summary>
    public static readonly Act Struck = new(
    [
        (0, Staggered(0, 1)), (0.09f, Flopping(0.6f, 0.2f, 0.5f), Out), (0.32f, Flopping(1, 1, 0.62f)), (0.56f, Flopping(0, 1.5f), In), (0.68f, Flopping(0.9f, 1.65f, 0.16f), Out),
        (0.82f, Flopping(-0.2f, 1.75f), In), (0.95f, Flopping(0.6f, 1.78f, 0.06f), Out), (1.08f, Flopping(0, 1.8f), In), (1.4f, Flopping(0, 1.8f)),
    ])
    { Stays = true, IsAbrupt = true, Shows = (cut, 0, new(0, 1.05f, 0.3f)) };

    public static Move[] All => [Wait, Enter, Flee, .. Hit.Acts, Throw, KickAway, Struck];

    static Posture Weighing(float up) => Fencing(0, -0.2f, 0) with
    {
        Shift = new(0, -0.03f + 0.014f * up, 0),
        Head = [(4, 10, 0), (8 - 10 * up, 16, 8)],
        ArmR = [(-46 - 14 * up, 0, 24), -78 - 8 * up, 0],
        LegL = [(-24 + 6 * up, -14, -6), 34 - 12 * up, -8],
        LegR = [(-10 + 6 * up, 14, 6), 34 - 12 * up, -16],
        Face = up > 0.5f ? Startled : Smug,
    };

    /// <summary>From behind his head to where he wants it: -1 to 1.</summary>
    static Posture Hurling(float over) => Fencing(-0.4f * over, 0.5f - 0.6f * over, 0.25f + 0.3f * over) with
    {
        ArmL = [(-70 + 70 * over, 0, -30), -10, 0],
        ArmR = [(-150 + 70 * Math.Max(over, 0) - 20 * over, 0, 20), -50 + 46 * over, 0],
        Face = Fierce,
    };

    static Posture Ducking => new()
    {
        Shift = new(0, -0.13f, 0),
        Trunk = [24, 16, 14],
        Head = [10, 8],
        Arms = [(-130, 20, 30), -116, 0],
        Legs = [(-74, 16, 8), 84, -20],
        Tail = [-30, -20],
        Face = Senseless,
    };
}
