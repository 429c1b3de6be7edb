using Workshop;

namespace Content;

/// <summary>The two warnings for the ear: a quick whistle from the side to evade to, two strokes on a gong for the shield.</summary>
public static class WarningSounds
{
    public static readonly SoundEffect Whistle = new("warning_evade")
    {
        Volume = 0.4f, IsTuned = true,
        Layers = [Chirp(at: 0, pitch: 1050), Chirp(at: 0.11f, pitch: 1400)],
    };

    public static readonly SoundEffect Gong = new("warning_shield")
    {
        Volume = 0.8f, IsTuned = true,
        Room = new(0.7f, 0.12f),
        Layers = [Stroke(at: 0), Stroke(at: 0.16f)],
    };

    // A blow may land on the first, but hardly on both.
    static Struck Stroke(float at) => new()
    {
        At = at, Pitch = 233, Loudness = [(0, 0.6f), (0.004f, 1), (0.6f, 0)],
        Tones = [(1, 1, 0.5f), (1.41f, 0.9f, 0.45f), (2.38f, 0.9f, 0.4f), (3.9f, 0.5f, 0.25f), (5.6f, 0.25f, 0.12f)],
    };

    static Tone Chirp(float at, float pitch) => new()
    {
        At = at, Pitch = [(0, pitch), (0.1f, pitch * 1.35f)], Loudness = [(0, 0), (0.012f, 1), (0.07f, 0.7f), (0.13f, 0)],
    };
}
