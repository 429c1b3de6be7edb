using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;

namespace Content.Skae;

/// <summary>How the fight with the specter begins and ends: with nothing there.</summary>
public static class SpecterScenes
{
    /// <summary>He sees it, then he doesn't, and then it is right in front of him.</summary>
    public static Cutscene IsSuddenlyThere(Battlefield field)
    {
        const float Goes = 0.8f, Comes = 2.5f;
        var veil = Veil.In(field);
        return field.Intro(seconds: 4.9f,
            (0, Beast(field.Manner.Stance)),
            (0, field.FromTheSide(seconds: 0.7f)),
            (0.2f, field.HisVoice),
            (Goes, Tell(veil, nameof(Veil.OnGo))),
            (Goes + 0.05f, BeastTo(field.BeastPlace)),
            (Goes + 0.2f, field.Film(from: new(-1.5f, 1.8f, -2.6f), to: new(0.3f, 1.3f, 3), seconds: 1.3f)),
            (Comes, Tell(veil, nameof(Veil.OnCome))),
            (Comes + 0.05f, Beast(field.Manner.Roar)),
            (Comes + 0.1f, field.Film(from: new(-1.9f, 0.9f, -2.5f), to: new(0.2f, 2, field.Apart), seconds: 0.5f, EasingTypes.EaseOutCubic)),
            (Comes + 0.35f, field.HisVoice),
            (Comes + 0.35f, Shake(ShakeTypes.Random, 0.08f, seconds: 0.8f, rise: 0.05f, fade: 0.3f)));
    }

    /// <summary>It falls, and before it lies there it is smoke.</summary>
    public static Cutscene GoesOut(Battlefield field)
    {
        const float Out = 1.25f;
        var veil = Veil.In(field);
        field.BeastIsGoneAfter(Out + 0.6f);
        return field.Victory(seconds: 4.2f,
            (0.1f, Beast(field.Manner.Death)),
            (0.1f, field.FromTheSide(seconds: 1.4f, EasingTypes.EaseOutCubic)),
            (0.1f, field.HisVoice),
            (Out, Tell(veil, nameof(Veil.OnGo))));
    }
}
