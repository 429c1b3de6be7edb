/*
 * Holds Orvin's clips and the table of states that his Animator plays. Every key is made by
 * Leaning, which starts from his bent stance and adds what its arguments ask for, so Leaning(t)
 * with nothing else is the way back to rest. Looping clips end on the pose they began with, while
 * arrival, turning round and casting play once and go on to "Orvin_Idle". The public names are for
 * code that starts a state from outside.
 */
using Engine;

namespace Content;

/// <summary>How Orvin moves: bent, and never without his staff upright in the left hand.</summary>
public static class OrvinMoves
{
    public const string Arrival = "Orvin_Arrive", Seat = "Orvin_Sit", Astray = "Orvin_Astray", TurnsRound = "Orvin_TurnsRound";

    static readonly Clip idle = new("OrvinIdle", length: 5, loops: true) { Leaning(0), Leaning(1.6f, look: 14, nod: -4), Leaning(3.4f, look: -10, nod: 5), Leaning(5) };

    /// <summary>On a bench, with somebody on his left.</summary>
    static readonly Clip sit = new("OrvinSit", length: 7, loops: true)
    {
        Leaning(0, sits: 1, nod: 8), Leaning(2, sits: 1, nod: 6, look: -26), Leaning(4, sits: 1, nod: 9, look: -22), Leaning(5.4f, sits: 1, nod: 8), Leaning(7, sits: 1, nod: 8),
    };

    // He drops out of his puff, greets the empty side, looks left and right, starts, and shuffles round.
    static readonly Clip arrive = new("OrvinArrive", length: 3.4f)
    {
        Leaning(0, turned: 180, hop: 0.45f, greets: 0.4f),
        Leaning(0.25f, turned: 180, hop: -0.05f, nod: 14, ease: Ease.In),
        Leaning(0.7f, turned: 180, nod: -10, greets: 1),
        Leaning(1.2f, turned: 180, nod: -6, greets: 0.9f),
        Leaning(1.55f, turned: 180, look: 45, greets: 0.3f),
        Leaning(2, turned: 172, look: -75),
        Leaning(2.2f, turned: 165, look: -70, nod: -14, hop: 0.12f, ease: Ease.Out),
        Leaning(2.45f, turned: 115, look: -50),
        Leaning(2.65f, turned: 70, look: -30, hop: 0.05f),
        Leaning(2.9f, turned: 10),
        Leaning(3.4f),
    };

    /// <summary>He arrives in the same way, and looks for them on the empty side until somebody tells him.</summary>
    static readonly Clip astray = new("OrvinAstray", length: 5.2f, loops: true)
    {
        Leaning(0, turned: 180, nod: -8, greets: 0.9f), Leaning(1.1f, turned: 180, nod: -6, greets: 0.8f), Leaning(1.8f, turned: 180, look: 48, greets: 0.2f),
        Leaning(2.7f, turned: 176, look: 44), Leaning(3.4f, turned: 184, look: -48), Leaning(4.3f, turned: 184, look: -44), Leaning(5.2f, turned: 180, nod: -8, greets: 0.9f),
    };

    /// <summary>
    /// Takes up astray, which sways between 176 and 184, and then repeats the end of arrive: the
    /// startled hop at 2.2 there is the one at 0.25 here. Change the poses in both.
    /// </summary>
    static readonly Clip turnsRound = new("OrvinTurnsRound", length: 1.5f)
    {
        Leaning(0, turned: 176, look: -60), Leaning(0.25f, turned: 165, look: -70, nod: -14, hop: 0.12f, ease: Ease.Out), Leaning(0.5f, turned: 115, look: -50),
        Leaning(0.7f, turned: 70, look: -30, hop: 0.05f), Leaning(1, turned: 10), Leaning(1.5f),
    };

    /// <summary>
    /// Staff and free hand go up together, hang for a moment at 0.95, and come down fast with a nod
    /// at 1.1. Orvin.AtHome counts on the length of 1.8.
    /// </summary>
    static readonly Clip cast = new("OrvinCast", length: 1.8f)
    {
        Leaning(0),
        Leaning(0.6f, nod: -16, greets: 1, staff: 1),
        Leaning(0.95f, nod: -18, greets: 1, staff: 1.1f),
        Leaning(1.1f, nod: 12, hop: -0.04f, ease: Ease.In),
        Leaning(1.8f),
    };

    public static readonly AnimatorStates All = new AnimatorStates
    {
        ["Orvin_Idle"] = idle,
        [Seat] = sit,
        [Arrival] = new(arrive) { Then = "Orvin_Idle" },
        [Astray] = astray,
        [TurnsRound] = new(turnsRound) { Then = "Orvin_Idle" },
        ["Orvin_Cast"] = new(cast) { Then = "Orvin_Idle" },
    }.WithTalk(hasMien: true);

    /// <summary>
    /// A look is shared out over spine, chest, neck and head as 0.2, 0.2, 0.3 and 0.4, so look: 45
    /// turns the head by 49.5 in all. The first angles of armL, foreL and handL add up to -104
    /// whatever staff and sits are: -28 - 72 - 4 at rest, -88 - 22 + 6 with staff: 1, -72 - 58 + 26
    /// when seated. That keeps the staff upright, so a change to one of the three factors must be
    /// made good in the others.
    /// </summary>
    static Key Leaning(float at, float turned = 0, float look = 0, float nod = 0, float hop = 0, float greets = 0, float staff = 0, float sits = 0, Ease ease = Ease.Flow) => new(at, ease)
    {
        // Where he sits there is no room for all of his robe.
        Shift = new(0, hop - 0.4f * sits, 0), Under = 0.4f * sits, ["hips"] = new(0, turned, 0),
        ["legL"] = new(-84 * sits, 0, 0), ["shinL"] = new(80 * sits, 0, 0), ["legR"] = new(-84 * sits, 0, 0), ["shinR"] = new(80 * sits, 0, 0),
        ["spine"] = new(7 - 6 * greets, look * 0.2f, 0), ["chest"] = new(7, look * 0.2f, 0),
        ["neck"] = new(-4, look * 0.3f, 0), ["head"] = new(-8 + nod, look * 0.4f, 0), ["cloth"] = new(nod, 0, look * 0.3f - 60 * hop),
        ["armL"] = new(-28 - 60 * staff - 44 * sits, -24, 8), ["foreL"] = new(-72 + 50 * staff + 14 * sits, 0, 0), ["handL"] = new(-4 + 10 * staff + 30 * sits, 0, 0),
        ["armR"] = new(-12 - 90 * greets, 45 * greets, 0), ["foreR"] = new(-30, 0, 0),
    };
}
