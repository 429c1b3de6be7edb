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
}
