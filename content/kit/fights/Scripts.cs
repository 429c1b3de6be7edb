using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;

namespace Content;

/// <summary>How duels begin, turn and end, unless they have cut-scenes of their own.</summary>
public static class Scripts
{
    /// <summary>He runs to his place and roars, which brings his band.</summary>
    public static Cutscene RunsUp(Battlefield field) => field.Intro(seconds: field.HasBand ? 3.5f : 2.9f,
    [
        (0, field.FromTheSide(seconds: 1.1f)),
        (0, BeastTo(field.BeastPlace, seconds: 0.9f, EasingTypes.EaseOutQuad)),
        (0, Beast(field.Manner.Run)),
        (0.8f, Beast(field.Manner.Roar)),
        (1.1f, field.HisVoice),
        (1.1f, Shake(ShakeTypes.Random, 0.06f, seconds: 0.6f, rise: 0.1f)),
        .. WithBand(field, 2, CutsceneFlowEventTypes.minionCall),
    ]);

    /// <summary>Between two rounds: now he is angry.</summary>
    public static Cutscene Rages(Battlefield field) => field.Interlude(seconds: field.Manner.Roars.Length + 1,
        (0.3f, Beast(field.Manner.Roar)),
        (0.3f, field.FromTheSide(seconds: 0.9f, EasingTypes.EaseOutCubic)),
        (0.3f + field.Manner.Roars.Length * 0.3f, field.HisVoice),
        (0.3f + field.Manner.Roars.Length * 0.3f, Shake(ShakeTypes.Random, 0.08f, seconds: 1, rise: 0.05f, fade: 0.3f)));

    /// <summary>He falls, and whoever is left of his band does not stay.</summary>
    public static Cutscene Falls(Battlefield field) => field.Victory(seconds: 3.5f,
    [
        (0.1f, Beast(field.Manner.Death)),
        (0.1f, field.FromTheSide(seconds: 1.8f, EasingTypes.EaseOutCubic)),
        .. WithBand(field, 0.6f, CutsceneFlowEventTypes.minionEscape),
    ]);

    /// <summary>What only a duel with a band has.</summary>
    public static (float, CutsceneData)[] WithBand(Battlefield field, float at, CutsceneFlowEventTypes what) =>
        field.HasBand ? [(at, Event(what))] : [];
}
