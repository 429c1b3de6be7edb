using Engine;

namespace Wyrmbinder;

/// <summary>One piece of a playlist: a silence, a music, and its fading. All times are seconds.</summary>
public sealed class AudioSequenceStep : Component
{
    public string Music { get; set; } = "";
    public float MusicVolume { get; set; } = 0.5f;
    public float SilenceTime { get; set; }
    public float Duration { get; set; }
    public float FadeOutDuration { get; set; }

    public bool IsFinished { get; private set; }

    public void Reset()
    {
        StopRoutine(nameof(BeginDelayed));
        GameAudioManager.Instance.FadeOutMusic(0);
        IsFinished = false;
    }

    public void Begin() => Start(nameof(BeginDelayed));

    IEnumerator<Wait> BeginDelayed()
    {
        yield return Wait.Seconds(SilenceTime);
        GameAudioManager.Instance.PlayMusic(Music, MusicVolume);
        yield return Wait.Seconds(Duration);
        GameAudioManager.Instance.FadeOutMusic(FadeOutDuration);
        yield return Wait.Seconds(FadeOutDuration);
        IsFinished = true;
    }
}
