/*
 * Makes two duels out of HungryWolf.Duel, replacing damage, sequences and a few other settings;
 * whatever isn't named here follows the hungry wolf. Gnawer sleeps in the gnaws loop and opens
 * with the GuardsHisBones cutscene, while Lurker goes through FromAmbush. The acts and the
 * cutscene share the Gnawing posture, so that he can look up from his bones without a jump.
 */
using Wyrmbinder;
using static Content.HoundBlows;
using static Content.HoundPoses;
using static Engine.Ease;
using static Wyrmbinder.CutsceneScript;

namespace Content.Frisel;

/// <summary>The two hungry wolves by the den. One won't share his bones, and always strikes twice. The other waits until he is struck at.</summary>
public static class Neighbours
{
    static readonly Guard lure = HungryWolf.Fighter.Manner.Guard with { Lasts = (1, 1.4f) };

    /// <summary>
    /// Two tugs, one to each side, and then nearly a rest from 1.1 to 1.9 seconds. The first and
    /// last postures are the same, so the loop closes smoothly.
    /// </summary>
    static readonly Act gnaws = new(
    [
        (0, Gnawing(0)), (0.3f, Gnawing(1)), (0.55f, Gnawing(0.2f)), (0.85f, Gnawing(-1)),
        (1.1f, Gnawing(0)), (1.9f, Gnawing(0.1f)), (2.1f, Gnawing(0)),
    ]) { Loops = true };

    static readonly Act looksUp = new([(0, Gnawing(0)), (0.25f, Lurking(1), Out), (1.2f, Lurking(1.6f))]) { Stays = true };

    /// <summary>
    /// Sweeps come in pairs, but Bite and Slam stand alone. The cutscene plays looksUp, which is
    /// given to the fighter here among his Acts.
    /// </summary>
    public static readonly Duel Gnawer = HungryWolf.Duel with
    {
        Fighter = HungryWolf.Fighter with { Sleeps = gnaws, Acts = [looksUp] }, Damage = (16.1f, 36.4f), Begins = GuardsHisBones, Spares = false,
        Rounds =
        [
            HungryWolf.Duel.Rounds[0] with
            {
                Poise = 85,
                Sequences = [[Sweep.AndAtOnce, SecondSweep.Mirrored], [Bite], [Sweep.Mirrored.AndAtOnce, SecondSweep], [Slam]],
            },
        ],
    };

    /// <summary>
    /// The lure is a guard of 1 to 1.4 seconds set among the blows, once before a Sweep and once
    /// after a Bite.
    /// </summary>
    public static readonly Duel Lurker = (HungryWolf.Duel with
    {
        Damage = (20.3f, 45.1f), Spares = false,
        Rounds = [HungryWolf.Duel.Rounds[0] with { Sequences = [[Bite], [lure, Sweep], [Slam], [Bite.Mirrored, lure], [Sweep.Mirrored]] }],
    }).FromAmbush();

    static Cutscene GuardsHisBones(Battlefield field)
    {
        // He looks up at 0.9, walks from 1.7 to 2.7, and the scene ends at 3.9. The slow shot
        // starts at 0.05 and lasts 1.6 seconds, so it is over just before the side view at 1.7.
        const float Looks = 0.9f, Comes = 1.7f, There = Comes + 1, Far = Battlefield.Reach;
        return field.Intro(seconds: There + 1.2f,
            (0, Beast(gnaws)),
            (0, field.Film(from: new(2.3f, 0.8f, Far - 2.4f), to: new(0, 0.7f, Far), seconds: 0, CameraManager.EasingTypes.None)),
            (0.05f, field.Film(from: new(1.7f, 0.7f, Far - 2.3f), to: new(0, 0.9f, Far), seconds: Comes - 0.1f)),
            (Looks, Beast(looksUp)),
            (Looks + 0.1f, field.HisVoice),
            (Comes, Beast(field.Manner.Walk)),
            (Comes, BeastTo(field.BeastPlace, seconds: There - Comes, CameraManager.EasingTypes.EaseInOutQuad)),
            (Comes, field.FromTheSide(seconds: 0.9f)),
            (There, Beast(field.Manner.Stance)));
    }

    static Posture Gnawing(float tugs) => new Posture
    {
        Shift = new(0, -0.06f, -0.1f),
        Trunk = [(14, 2 * tugs, 0), (9, 3 * tugs, 0), (8, 3 * tugs, 0)],
        Head = [(46, 10 * tugs, 0), (-2 - 6 * MathF.Abs(tugs), 10 * tugs, 22 * tugs), 14 + 8 * tugs],
        Tail = [(16, 12 * tugs, 0), 0],
    }.OnPaws(0.12f);
}
