/*
 * Gives a duel another opening, in which the wolf lies flat, then leaps to his place. FromAmbush
 * puts the two acts and the cutscene into a copy of the duel; the cutscene plays the same acts, so
 * their times must agree.
 */
using Wyrmbinder;
using static Content.HoundPoses;
using static Engine.Ease;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Frisel;

/// <summary>How a wolf waits flat in the snow, and comes in one bound.</summary>
public static class Ambush
{
    public static readonly Act Lurks = new([(0, Flat(0)), (0.7f, Flat(1)), (1.4f, Flat(0)), (2.1f, Flat(-1)), (2.8f, Flat(0))]) { Loops = true };

    public static readonly Act Bounds = new(
    [
        (0, Flat(0)), (0.2f, Crouched(1.3f)), (0.4f, Leaping(0, 0.5f, 40), Out), (0.65f, Leaping(0, 0.55f, 50)),
        (0.85f, Landed(0, force: 1.6f), In), (1, Landed(0, force: 1.8f), Out), (1.5f, Lurking()),
    ]);

    /// <summary>
    /// The duel passed in stays as it was. The fighter's list of acts is replaced, not added to.
    /// </summary>
    public static Duel FromAmbush(this Duel duel) =>
        duel with { Fighter = duel.Fighter with { Sleeps = Lurks, Acts = [Bounds] }, Begins = LeapsOut };

    static Cutscene LeapsOut(Battlefield field)
    {
        // The 0.85 is the time of the first Landed key in Bounds, so he lands at 1.45. The glide
        // starts at 0.8 and lasts 0.65, to end on that moment.
        const float Leaps = 0.6f, Lands = Leaps + 0.85f;
        return field.Intro(seconds: Lands + 1.5f,
            (0, Beast(Lurks)),
            (Leaps, Beast(Bounds)),
            (Leaps, field.HisVoice),
            (Leaps, field.FromTheSide(seconds: 0.7f, EasingTypes.EaseOutCubic)),
            (Leaps + 0.2f, BeastTo(field.BeastPlace, seconds: Lands - Leaps - 0.2f, EasingTypes.Lerp)),
            (Lands, Effect(CutsceneEffectsType.groundHit, field.BeastPlace)),
            (Lands, Shake(ShakeTypes.MoreDown, 0.1f, seconds: 0.25f, fade: 0.15f)));
    }

    // Only his tail can't lie still.
    static Posture Flat(float wags) => Crouched(1.9f) with { Under = 0.13f, Tail = [(6, 30 * wags, 0), (0, 24 * wags, 0)] };
}
