using Engine;

namespace Wyrmbinder;

/// <summary>The hero's voice, blade, shield and feet in a fight. He has one voice: a new shout cuts off the last.</summary>
public sealed class PlayerSounds : Component
{
    public SoundName[] humanEffort = [], humanOuch = [], humanDodge = [];
    public SoundName[] playerFall = [], playerHit = [], hitByProjectile = [], groundMovements = [];
    public SoundName[] swordSwish = [], swordHit = [];
    public SoundName? hitShield, brokenShield, potion;
    /// <summary>Heard when time slows down.</summary>
    public SoundName? rallenty;

    float voiceFreeTime = -1;
    SoundName? currentVoiceClip;

    void OnPlayPotionSound() => potion.Play();
    void OnPlayRallentySound() => rallenty.Play();

    void PlaySwordSwish(bool mustPlayHumanEffort)
    {
        swordSwish.Any().Play();
        if (mustPlayHumanEffort && Chance.Range(0, 3) == 0) PlayHumanEffort();
    }

    void PlayRaiseShieldSound()
    {
        PlaySwordSwish(false);
        PlayGroundMovement();
    }

    void PlayHasBlocked()
    {
        hitShield.Play(0.75f);
        if (Chance.Range(0, 2) == 0) PlayHumanEffort();
    }

    void PlayBrokenShield() => brokenShield.Play();
    void OnProjectileHitSound() => hitByProjectile.Any().Play();

    void PlayHitSuffer()
    {
        playerHit.Any().Play();
        PlayHumanVoice(humanOuch.Any());
    }

    void PlayEvade()
    {
        humanDodge.Any().Play();
        PlayGroundMovement();
    }

    void PlayHitEnemySound()
    {
        // A shared battle forgets its beast with the last blow.
        var struck = GameplaysManager.Instance.CurrentBattleData?.mainBeastGO.OrNone()?.Need<BeastSounds>().struck;
        (struck is { Length: > 0 } ? struck : swordHit).Any().Play(0.58f);
    }

    void PlayerFalls() => playerFall.Any().Play();

    void PlayHumanEffort() => PlayHumanVoice(humanEffort.Any());
    void PlayGroundMovement() => groundMovements.Any().Play();

    void PlayHumanVoice(SoundName? clip)
    {
        if (clip == null) return;
        var now = TimeManager.time;
        if (now < voiceFreeTime && currentVoiceClip != null) GameAudioManager.Instance.StopSound(currentVoiceClip.Name);
        clip.Play();
        (currentVoiceClip, voiceFreeTime) = (clip, now + clip.Length);
    }
}
