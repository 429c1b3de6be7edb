/*
 * Two intro cutscenes for a crab that comes to its place under the sand, written as lists of timed
 * events. Both play Crabs.Arrives and move the body from 0.55 to 1.15, while that act holds it 1.7
 * deep, so that nobody sees it slide before it bursts out at 1.22. Whoever shifts one of these
 * times must shift the others.
 */
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content.Kelmar;

static class CrabScenes
{
    /// <summary>He could walk. But then one would see him coming.</summary>
    public static Cutscene Arrives(Battlefield field) => field.Intro(seconds: field.HasBand ? 4 : 3.3f,
    [
        (0, Beast(Crabs.Arrives)),
        (0, field.FromTheSide(seconds: 1.1f)),
        (0.55f, BeastTo(field.BeastPlace, seconds: 0.6f, EasingTypes.Lerp)),
        (1.35f, field.HisVoice),
        (1.4f, Shake(ShakeTypes.MoreUp, 0.07f, seconds: 0.3f)),
        .. Scripts.WithBand(field, 2.3f, CutsceneFlowEventTypes.minionCall),
    ]);

    /// <summary>He has misjudged the way, and comes up between somebody's boots. Then he goes back to where one fights.</summary>
    public static Cutscene ComesTooNear(Battlefield field)
    {
        // Up is the second at which Crabs.Arrives calls ComesUp, so voice and shaking follow 0.1
        // after the sand breaks. Back comes before the last moment of that act, at 2.6: the run
        // does not wait for it.
        const float Up = 1.22f, Back = 2.3f, There = Back + 0.6f;
        var boots = field.Place(new("boots", at: new(0.2f, 0, 1.9f), yaw: 180));
        return field.Intro(seconds: There + 1.3f,
        [
            (0, Beast(Crabs.Arrives)),
            (0, field.Film(from: new(4.1f, 1.2f, -0.8f), to: new(0, 0.9f, 1.4f), seconds: 1)),
            (0.55f, BeastTo(boots, seconds: 0.6f, EasingTypes.Lerp)),
            (Up + 0.1f, field.HisVoice),
            (Up + 0.1f, Shake(ShakeTypes.MoreUp, 0.1f, seconds: 0.3f)),
            (Back, Beast(field.Manner.Run)),
            (Back, BeastTo(field.BeastPlace, seconds: There - Back, EasingTypes.EaseOutQuad)),
            (Back, field.FromTheSide(seconds: 0.7f)),
            (There, Beast(field.Manner.Stance)),
            .. Scripts.WithBand(field, There, CutsceneFlowEventTypes.minionCall),
        ]);
    }
}
