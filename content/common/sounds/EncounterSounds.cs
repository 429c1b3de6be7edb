using Workshop;
using static Content.Voice;

namespace Content;

/// <summary>What is heard only when a duel has turned into something else.</summary>
public static class EncounterSounds
{
    /// <summary>A great beast sees its chance.</summary>
    public static readonly SoundEffect Snarl = new("leone1")
    {
        Volume = 0.6f,
        Layers = [.. new Voice(74, 0.8f, 0.7f).Shout(O, A, 0.75f, 1.7f, breath: 0.6f), .. new Voice(113, 0.7f, 0.8f).Shout(A, O, 0.6f, 1.5f, at: 0.05f, volume: 0.5f)],
    };

    /// <summary>Large hands press something into a ball.</summary>
    public static readonly SoundEffect Kneading = new("prepare_ball")
    {
        Volume = 0.7f,
        Layers =
        [
            BodySounds.Snow(0, 1, 0.3f, 800), BodySounds.Thud(0.3f, 0.6f, 150, 70, 0.1f), BodySounds.Snow(0.3f, 0.9f, 0.25f, 1100),
            BodySounds.Thud(0.6f, 0.7f, 170, 80, 0.1f), BodySounds.Snow(0.6f, 0.8f, 0.2f, 1400),
        ],
    };
}
