using Engine;

namespace Wyrmbinder;

/// <summary>
/// A button that flies in, waits a while to be tapped and leaves. Slow motion does not slow it, but a pause stops it. Its clips
/// are "UiObjectFastEnter" and "UiObjectFastExit", and "TapFlashLight" on its child "FlashLight".
/// </summary>
public sealed class UIFlyingButton : Component
{
    const string Enter = "UiObjectFastEnter", Exit = "UiObjectFastExit";

    UIButton buttonRef = null!;
    ClipPlayer anim = null!;
    SceneObject flashLight = null!;
    float lifeTime = -1, lifeTimer, animForcedTime;

    static float Now => InterpolatedTimeEffects.IfAny?.TimeSource.TotalTime ?? TimeManager.time;

    /// <summary>It has not been tapped yet.</summary>
    public bool IsWaiting { get; private set; }

    protected override void WhenCreated()
    {
        (buttonRef, anim, flashLight) = (Need<UIButton>(), Need<ClipPlayer>(), Owner.Need("FlashLight"));
    }

    protected override void WhenEnabled()
    {
        SetWaiting(true);
        flashLight.SetActive(false);
        Play(Enter);
        // Whoever had it before hears no more of it.
        RemoveAllTargets();
        buttonRef.onReleaseEvent.AddTarget(Owner, nameof(Signal_OnFlyingButtonRelease));
    }

    /// <summary>How long it waits, in seconds from now.</summary>
    public void SetLifeTime(float time) => (lifeTime, lifeTimer) = (time, Now);

    protected override void EachFrame()
    {
        if (lifeTime > 0 && Now - lifeTimer >= lifeTime)
        {
            lifeTime = -1;
            Owner.SetActive(false);
        }
        else if (anim is { IsPlaying: true, Current: { } clip }) clip.Time = Now - animForcedTime;
    }

    void Signal_OnFlyingButtonRelease(UIButton button)
    {
        lifeTime = -1;
        SetWaiting(false);
        // It still shows while it leaves, but one tap is enough.
        RemoveAllTargets();
        flashLight.SetActive(true);
        flashLight.Need<ClipPlayer>().Play("TapFlashLight");
        Play(Exit);
        GameAudioManager.Instance.PlaySound("Interface/snowball_tap");
    }

    /// <summary>The end of the clip with which it leaves.</summary>
    void FlyingButtonAnimEvent() => Owner.SetActive(false);

    public void RemoveAllTargets() => buttonRef.onReleaseEvent.RemoveAllTargets();

    // One that leaves takes neither the key nor the finger from its neighbours.
    void SetWaiting(bool waits)
    {
        IsWaiting = waits;
        Need<UIMainButton>().Enabled = waits;
        buttonRef.inputLayer = waits ? 0 : -1;
    }

    void Play(string clip)
    {
        animForcedTime = Now;
        anim.Stop();
        anim.Play(clip);
    }
}
