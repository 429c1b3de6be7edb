using Engine;

namespace Wyrmbinder;

/// <summary>What a beast or a minion sounds like. At most two roars or cries of one beast are heard together.</summary>
public sealed class BeastSounds : Component
{
    /// <summary>A sound that belongs to one move.</summary>
    public readonly record struct CustomSoundData(SoundName? audioclip, float volume);

    public SoundName[] beastGroan = [], beastHit = [], beastSwish = [], beastThrowSwish = [];
    public SoundName? beastBlock, beastHitGround;
    /// <summary>Where there are several, they are heard instead of <see cref="beastHitGround"/>.</summary>
    public SoundName[] beastHitGroundVariants = [];
    /// <summary>A throw is heard like a blow when it is wound up.</summary>
    public bool throwsUseNormalSwish = true;
    /// <summary>The volumes of roars and of cries of pain, whatever is asked for; 0 or less leaves them alone.</summary>
    public float groarCustomVolume = -1, hitCustomVolume = -1;

    /// <summary>It cries out at one hit in so many.</summary>
    public int hitsToACry = 1;
    /// <summary>What a blade sounds like on its body, if not as on fur.</summary>
    public SoundName[] struck = [];

    int hits;
    float nextVoice1FreeTime = -1, nextVoice2FreeTime = -1;

    void OnPlayMoveCustomSound(CustomSoundData sound) => sound.audioclip.Play(sound.volume);
    void OnPlayBeastBlockSound() => beastBlock.Play();

    void PlayBeastGroarSound(float volume) => Cry(beastGroan.Any(), groarCustomVolume > 0 ? groarCustomVolume : volume);

    void PlayBeastSufferSound()
    {
        var cry = beastHit.Any();
        if (hits++ % hitsToACry == 0) Cry(cry, hitCustomVolume > 0 ? hitCustomVolume : 1);
    }

    void PlayBeastGroundHit() => (beastHitGroundVariants.Any() ?? beastHitGround).Play();

    void OnNotifyChargeReady(AttackMoveData move)
    {
        if (move.throwTime < 0 || throwsUseNormalSwish) beastSwish.Any().Play();
        PlayBeastGroarSound(1);
    }

    void OnPlayBeastThrowSwish(float pan)
    {
        if (beastThrowSwish.Any() is { } swish) GameAudioManager.Instance.PlaySound(swish.Name, 1, pan);
    }

    void Cry(SoundName? clip, float volume)
    {
        if (clip != null && CheckVoiceAvailability(clip.Length)) clip.Play(volume);
    }

    bool CheckVoiceAvailability(float length)
    {
        var now = TimeManager.time;
        if (now > nextVoice1FreeTime) nextVoice1FreeTime = now + length;
        else if (now > nextVoice2FreeTime) nextVoice2FreeTime = now + length;
        else return false;
        return true;
    }
}
