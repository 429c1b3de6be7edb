using Wyrmbinder;
using static Content.SmallFolkPoses;
using static Engine.Ease;
using static Wyrmbinder.PlayerFightLogic;

namespace Content.Frisel;

/// <summary>How the small ones fight: from where no sword reaches, until their chief needs them.</summary>
public static class ThrowerMoves
{
    static readonly Engine.SceneObject cut = new("GoblinCut")
    {
        EffectKit.Flare(0xFFC83C, 2.2f, 0.2f), EffectKit.Ring(0xFFE9B0, 1.9f),
        EffectKit.Sparks(0xFFB038, 30, 7, 0.055f, 0.5f), EffectKit.Puff(0xEEF4FF, 0.5f),
    };

    /// <summary>From one foot to the other, the dagger at the ear.</summary>
    public static readonly Act Lurk =
        new([(0, Lurking(-1)), (0.27f, Lurking(0)), (0.55f, Lurking(1)), (0.82f, Lurking(0)), (1.1f, Lurking(-1))]) { Loops = true };

    /// <summary>Runs in from behind, and jumps to his place.</summary>
    public static readonly Act Enter = new(
    [
        (0, Leaping(-2.6f, 0.1f, 0.2f)), (0.18f, Leaping(-2, 0, -0.1f)), (0.36f, Leaping(-1.4f, 0.12f, 0.2f)), (0.5f, Leaping(-0.9f, 0, -0.1f)),
        (0.68f, Leaping(-0.25f, 0.36f, 0.9f), Out), (0.84f, Armed(0.2f, -0.2f, 0.1f), In), (1, Lurking(0)),
    ]) { IsAbrupt = true };

    public static readonly Act Flee = SmallFolk.Manner.Run;
    public static readonly Flinch Hit = Flinch.Of(HitDirections.CenterCenter, Lurking(0), static force => Dizzy(1.6f * force, 1));

    /// <summary>The whole body bends back like a bow. Afterwards he fetches the next dagger from behind his back.</summary>
    public static readonly Blow Throw = new(Answer.Shield)
    {
        With = [Limb.RightArm], Waits = 0.1f, Opening = 0.1f, IsHarmless = true, Throws = (At: 0.2f, Reloads: 0.36f), Flies = Daggers.Fly,
        WindUp = [(0, Lurking(0)), (0.3f, Drawn(0.85f), Out), (0.62f, Drawn(1)), (0.85f, Drawn(1.12f))],
        Strike =
        [
            (0, Drawn(1.12f)), (0.08f, Drawn(1.25f)), (0.2f, Armed(0, 0.3f, 0.5f), In),
            (0.28f, Armed(-0.5f, -0.7f, 0.6f), Out), (0.4f, Armed(-0.5f, -0.65f, 0.55f)),
        ],
        Return = [(0, Armed(-0.5f, -0.65f, 0.55f)), (0.36f, Reaching), (0.46f, Reaching), (0.8f, Lurking(0))],
    };

    /// <summary>High through the air, the dagger over his head. He hangs there for as long as the hero needs.</summary>
    public static readonly Blow Pounce = new(Answer.Shield)
    {
        With = [Limb.RightArm], Waits = 0, Opening = 0, IsHarmless = true,
        WindUp =
        [
            (0, Lurking(0)), (0.25f, Armed(0.4f, -0.3f, -0.1f), Out),
            (0.55f, Armed(0.4f, -0.5f, -0.3f)), (0.72f, Armed(0.4f, -0.55f, -0.35f)),
        ],
        Strike =
        [
            (0, Armed(0.4f, -0.55f, -0.35f)), (0.16f, Leaping(0.12f, 0.62f, 0.9f), Out), (0.42f, Leaping(0.3f, 0.72f, 1.05f)),
            (0.66f, Leaping(0.42f, 0.5f, 0.8f)), (0.8f, Armed(0, -0.4f, 1.15f), In), (0.95f, Armed(0, -0.5f, 1.1f)),
        ],
        Return = [(0, Armed(0, -0.5f, 1.2f)), (0.3f, Leaping(0.3f, 0.14f, 0.1f)), (0.6f, Lurking(0))],
    };

    /// <summary>Struck out of the air, the way that the blade went. The hero stands before him: the hero's left is his right.</summary>
    public static readonly Dictionary<PlayerAttackTypes, Act> Falls = new[]
    {
        Fall(PlayerAttackTypes.leftToRight, -1, 0), Fall(PlayerAttackTypes.leftToUp, -0.7f, 1), Fall(PlayerAttackTypes.leftToDown, -0.7f, -0.6f),
        Fall(PlayerAttackTypes.rightToLeft, 1, 0), Fall(PlayerAttackTypes.rightToUp, 0.7f, 1), Fall(PlayerAttackTypes.rightToDown, 0.7f, -0.6f),
        Fall(PlayerAttackTypes.UpDown, 0, -1),
    }.ToDictionary();

    public static Move[] All => [Lurk, Enter, Flee, .. Hit.Acts, Throw, Pounce, .. Falls.Values];

    static (PlayerAttackTypes, Act) Fall(PlayerAttackTypes way, float across, float up) => (way, new(
    [
        (0, Leaping(0.4f, 0.45f, 0.6f)),
        (0.1f, Flung(across, up, 0.2f, 0.5f + 0.14f * up), Out),
        (0.3f, Flung(across * 1.7f, up, -0.25f, 0.42f + 0.34f * up)),
        (0.56f, Landed(across * 2, up, 0.6f, 0), In),
        (0.66f, Landed(across * 2.1f, up, 0.72f, 0.07f), Out),
        (0.78f, Landed(across * 2.2f, up, 0.8f, 0), In),
        (1.1f, Landed(across * 2.2f, up, 0.82f, 0)),
    ], $"Fall_{way}") { Stays = true, IsAbrupt = true, Shows = (cut, 0, new(0, 1.15f, 0.45f)), Quake = 0.09f });

    static Posture Lurking(float side) => new()
    {
        Shift = new(0.035f * side, -0.1f + 0.03f * side * side, 0),
        Trunk = [(10, 14, -3 * side), (8, 4, 3 * side), (6, 8, 3 * side)],
        Head = [(-8, -12, 0), (-12, -16, -8 * side)],
        ArmL = [(-44, 10, -10), -56, 16 - 16 * side],
        ArmR = [(-62, 34, 30), -104, 10 + 14 * side],
        LegL = [(-58 + 8 * side, -26, -7), 62 - 10 * side, -14],
        LegR = [(-42 - 8 * side, 10, 7), 62 + 10 * side, -28],
    };

    static Posture Drawn(float far) => new()
    {
        Shift = new(0, -0.04f, -0.12f * far),
        Trunk = [(-8 * far, 16 * far, 0), (-8 * far, 8 * far, 4 * far), (-10 * far, 8 * far, 6 * far)],
        Head = [(6, -14 * far, 0), (14 * far, -16 * far, -6)],
        ArmL = [(-62, -6, -10), -4, -30],
        ArmR = [(-122, 0, 54), -48 * far, 66],
        LegL = [(-62 * far, -24 * far, -8), 30, 14],
        LegR = [(-14, 4, 10), 58 * far, -36],
    };

    static Posture Reaching => new()
    {
        Shift = new(0, -0.09f, 0),
        Trunk = [(10, 24, 0), (10, 8, 0), (8, 12, 0)],
        Head = [(-8, -20, 0), (-14, -24, 0)],
        ArmL = [(-50, 10, -12), -60],
        ArmR = [(36, 0, 30), (-74, -50, 0), 0],
        LegL = [(-56, -30, -7), 60, -14],
        LegR = [(-42, 4, 7), 62, -28],
    };

    static Posture Flung(float across, float up, float ahead, float height) => new()
    {
        Shift = new(0.28f * across, height, ahead),
        Trunk = [(-46 - 20 * up, 60 * across, 30 * across), (-20, 10 * across, 10 * across), (-24, 14 * across, 10 * across)],
        Head = [-10, (-20, -10 * across, 0)],
        Arms = [(-70, 0, 80), -10, 20],
        LegL = [(-56, 0, -20), 20, 30],
        LegR = [(-40, 0, 24), 30, 30],
    };

    static Posture Landed(float across, float up, float back, float height) =>
        Down(1, 14 * across, back * (1 + 0.3f * up), height).Moved(right: 0.28f * across);
}
