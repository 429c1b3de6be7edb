using Engine;

namespace Wyrmbinder;

/// <summary>Lists of sounds that may stand for each other.</summary>
static class ClipLists
{
    public static SoundName? Any(this SoundName[] clips) => clips.Length == 0 ? null : clips[Chance.Range(0, clips.Length)];

    public static void Play(this SoundName? clip, float volume = 1)
    {
        if (clip != null) GameAudioManager.Instance.PlaySound(clip.Name, volume);
    }
}
