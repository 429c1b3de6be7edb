/*
 * Gives the captain's duel its two scenes, which Reefgrin.Duel names as its beginning and the end
 * of its last round. Each takes the battlefield and returns a cutscene made of pairs of a time in
 * seconds and what happens then. Comes plays the bait, the roar and the call for the crew, while
 * SitsDown plays his death and swaps the beast for a body that only pretends.
 */
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Kelmar;

/// <summary>How the fight for his boat begins and ends.</summary>
public static class ReefgrinScenes
{
    public const string Pretender = "Reefgrin, pretending";

    /// <summary>A friendly light, and what it hangs on.</summary>
    public static Cutscene Comes(Battlefield field)
    {
        // The moments at which the picture cuts. The slow shot in between starts at Light + 0.1
        // and lasts 1.9 seconds, so it is over at 2.9, just before the cut at Grin.
        const float Light = 0.9f, Grin = 3, Crew = 4.1f, End = 6.2f;
        var captain = field.Apart;
        return field.Intro(seconds: End,
            (0, BeastTo(field.BeastPlace, seconds: Light, EasingTypes.EaseOutQuad)),
            (0, Beast(field.Manner.Walk)),
            (0, field.FromTheSide(seconds: Light)),

            // It swings from side to side, and so does the picture.
            (Light, Beast(ReefgrinMoves.Baits)),
            (Light, field.Film(from: new(-0.9f, 1.9f, captain - 2.5f), to: new(-0.3f, 2, captain - 0.6f), seconds: 0, EasingTypes.None)),
            (Light, Zoom(to: 46)),
            (Light + 0.1f, field.Film(from: new(0.8f, 1.85f, captain - 2.6f), to: new(-0.1f, 1.93f, captain - 0.6f), seconds: Grin - Light - 0.2f)),

            (Grin, Beast(field.Manner.Roar)),
            (Grin, field.Film(from: new(1.7f, 0.75f, captain - 1.9f), to: new(0, 1.75f, captain), seconds: 0, EasingTypes.None)),
            (Grin, Zoom(to: 50)),
            (Grin + 0.35f, field.HisVoice),
            (Grin + 0.35f, Shake(ShakeTypes.Random, 0.07f, seconds: 0.7f, rise: 0.05f, fade: 0.3f)),

            (Crew, Event(CutsceneFlowEventTypes.minionCall)),
            (Crew, field.Film(from: new(4.6f, 1.6f, -2.4f), to: new(-0.4f, 1.2f, 2.4f), seconds: 0, EasingTypes.None)));
    }

    /// <summary>He stays where he sits, under his hat, and hopes that they will go.</summary>
    public static Cutscene SitsDown(Battlefield field)
    {
        var sits = 0.1f + field.Manner.Dies.Length;
        // The beast goes 0.05 seconds after the remnant has taken its place, so there is no moment
        // without a captain. Dies ends in the pose with which Pretends begins, which hides the
        // exchange.
        field.BeastIsGoneAfter(sits + 0.05f);
        return field.Victory(seconds: 4.2f,
        [
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, field.FromTheSide(seconds: 1.8f, EasingTypes.EaseOutCubic)),
            (sits, Remnant.Drops(field.Fighter.Body(Pretender, begins: ReefgrinMoves.Pretends, moves: ReefgrinMoves.Pretends), at: field.Beast)),
            .. Scripts.WithBand(field, 0.6f, CutsceneFlowEventTypes.minionEscape),
        ]);
    }
}
