/*
 * Directs the scene from one routine, in step with the hero's side. Event waits for
 * OnNotifyPlayerReadyQte, then films the leap, starts the orbit, slows time and opens the window
 * for a swipe. OnPlayerSuccessQte sets success and closes that window, and Event goes on with
 * BeSlashed or Kick. TidyUp brings back what was hidden and the music.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>
/// A pirate does not attack: the hero leaps at him, and hangs in the air while the camera swings around them. The right swipe
/// brings the sword down; else the pirate kicks him out of the air.
/// </summary>
public sealed class PirateQteLogic : KillQteLogic
{
    public SpecialMoveData minionQteKick = null!;

    /// <summary>The first shot, the middle of the orbit, and the shots of the slash and of the kick.</summary>
    public SceneObject killCamBegin = null!, lookAtPos = null!, killCamImpactStart = null!,
        killCamImpactEnd = null!, killCamFailedBegin = null!;
    public SceneObject hitExplosionPos = null!, kickExplosionPos = null!, slashPos = null!, slashFX = null!;
    /// <summary>What would stand in the camera's way.</summary>
    public SceneObject gfxToHide = null!;

    bool isHeroReady, isHushed;

    public PirateQteLogic() => slowTimeFactor = 0.01f;

    KillQteCameraPirates Orbit => Battle.Need<KillQteCameraPirates>();

    protected override IEnumerable<Wait> Event()
    {
        // Cleared before the wait, or a signal left from an earlier event would let this one start
        // without the hero.
        isHeroReady = false;
        yield return Wait.Until(() => isHeroReady);

        gfxToHide.SetActive(false);
        Sounds.PlaySoundDelayed("ralenti", 0.8f);
        // No easing and no time make a cut to the first shot, from which the next call glides. The
        // orbit takes the camera over after 1.05 of its 1.62 seconds.
        Film(killCamBegin, EasingTypes.None, 0);
        Film(killCamTr, easingType, 1.62f);
        yield return Wait.Seconds(1.05f);

        Orbit.OnRotate(lookAtPos.Position);
        // At a factor of 0.01 the orbit goes from swinging to creeping, and SpeedUp later starts
        // from slowTimeFactor. The three numbers have to change together.
        SlowDown(0.6f, from: 0.8f, to: 0.01f);
        Hush(true);
        yield return Wait.Seconds(0.2f);

        Tell(Messages.OnPirateJumpLoop);
        AskForSwipe(PlayerFightLogic.GetRandomAttackDirection());
        yield return Window(miniGameDuration * UsualShare);
        HidePrompts();
        SpeedUp(from: slowTimeFactor, seconds: 0.5f);
        Hush(false);
        // Both branches are iterators and run only as their waits are handed on one by one.
        foreach (var wait in success ? BeSlashed() : Kick()) yield return wait;
    }

    IEnumerable<Wait> BeSlashed()
    {
        Orbit.SetRotationSpeed(225);
        yield return Unslowed.Seconds(0.3f);
        // The orbit places the camera each frame until its speed is below 0, so it must end before
        // the next shots can show.
        Orbit.SetRotationSpeed(-1);
        Film(killCamImpactStart, EasingTypes.None, 0);
        Film(killCamImpactEnd, EasingTypes.EaseInOutQuad, 0.3f);
        yield return Unslowed.Seconds(1.4f);
    }

    IEnumerable<Wait> Kick()
    {
        TooLate();
        Tell(Messages.OnKillQteFailed);
        Orbit.SetRotationSpeed(250);
        fighter.Perform(minionQteKick);
        yield return Unslowed.Seconds(0.4f);
        Orbit.SetRotationSpeed(-1);
        Film(killCamFailedBegin, EasingTypes.None, 0);
        yield return Unslowed.Seconds(0.2f);
        // The hero's side does nothing on its own when he fails; this message, 0.6 seconds after
        // the kick begins, brings his damage and his fall.
        Tell(Messages.OnPlayerHitByQteMove);
        AchievementsManager.Instance.AddStep("KickingDay", 1);
        Sparks(kickExplosionPos);
        yield return Unslowed.Seconds(1.2f);
    }

    protected override void TidyUp()
    {
        // The scenery may be gone by now, which OrNone allows for.
        gfxToHide.OrNone()?.SetActive(true);
        Hush(false);
    }

    void Hush(bool isOn)
    {
        // The volume is touched only on a change, so TidyUp can call this again after Event has
        // already brought the music back.
        if (isOn != isHushed) Sounds.SetMusicVolume(isOn ? 0.3f : Battle.musicVolume);
        isHushed = isOn;
    }

    void OnNotifyPlayerReadyQte() => isHeroReady = true;

    protected override void OnPlayerSuccessQte()
    {
        // Filming is left to BeSlashed, because the orbit still holds the camera at this point.
        success = true;
        EndWindowIn(0);
    }

    /// <summary>
    /// Asked for by the hero's side 0.05 seconds into his blow. If no effect comes back there is
    /// nothing to attach.
    /// </summary>
    void OnSlashFx() =>
        Effects.AddCachedEffect(slashPos.Position, slashFX, 2.5f, true, slashPos.Rotation)?.SetParent(Battle.positionsContainer);

    protected override void Die()
    {
        base.Die();
        Sparks(hitExplosionPos);
        Shake(ShakeTypes.MoreDown, 0.2f, 0.3f);
        if (Chance.Range(0, 3) == 0) Sounds.PlaySound("pirate_death1");
        else Sounds.PlaySoundRange("pirate_hit", 3);
    }

    static void Sparks(SceneObject at) => EffectsManager.Instance.OnCutsceneEnemyHitEffect(at.Position);
}
