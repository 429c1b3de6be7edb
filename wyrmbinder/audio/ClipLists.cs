using Engine;

namespace Wyrmbinder;

/// <summary>Lists of sounds that may stand for each other.</summary>
static class ClipLists
{
    public static SoundName? Any(this SoundName[] clips)
    {
        var draw = new Draw();
        foreach (var clip in clips) draw.Add(GameAudioManager.Instance.LastPlay(clip.Name));
        return clips.Length == 0 ? null : clips[draw.Pick()];
    }

    public static void Play(this SoundName? clip, float volume = 1)
    {
        if (clip != null) GameAudioManager.Instance.PlaySound(clip.Name, volume);
    }
}
