using Engine;

namespace Wyrmbinder;

/// <summary>A text that blinks, faster and faster, until its time is over. Its parent then hears "BlinkFinished".</summary>
public sealed class UIPumpFlyer : Component
{
    const float Never = -1;

    public SceneObject blinkObject = null!;
    public UITextField pumpText = null!;
    /// <summary>Seconds until it ends; 0 for never.</summary>
    public float totalDuration;
    /// <summary>Seconds that each blink is shown and hidden. Below 0, it is hidden as long as it is shown.</summary>
    public float onDuration, offDuration;

    float blinkTimer = Never, totalBlinkTimer = Never, changePeriodAtTime = Never, periodChange = Never, changeTimer = Never;
    int timesToChange = -1;

    static float Now => UIManager.Instance.UITimeSource.TotalTime;

    /// <summary>Makes each blink longer by some seconds, or shorter, so many times.</summary>
    public void BlinkSettings(float change, float changeAtTime, int numberOfChanges) =>
        (periodChange, changePeriodAtTime, timesToChange, changeTimer) = (change, changeAtTime, numberOfChanges, Now);

    /// <summary>Without two periods above 0 it keeps the three times that it has.</summary>
    public void StartBlink(float onDur, float offDur, float totalDur)
    {
        if (onDur > 0 && offDur > 0) (onDuration, offDuration, totalDuration) = (onDur, offDur, totalDur);
        totalBlinkTimer = blinkTimer = Now;
        blinkObject.SetActive(true);
    }

    public void ResetBlink()
    {
        blinkTimer = totalBlinkTimer = Never;
        blinkObject.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        if (offDuration < 0) offDuration = onDuration;
        ResetBlink();
    }

    protected override void EachFrame()
    {
        if (totalBlinkTimer < 0) return;
        if (timesToChange > 0 && changePeriodAtTime >= 0 && Now - changeTimer > changePeriodAtTime) ChangePeriods();
        if (totalDuration > 0 && Now - totalBlinkTimer > totalDuration) Finish();
        else if (blinkObject is { IsActiveSelf: var isShown } && Now - blinkTimer >= (isShown ? onDuration : offDuration))
        {
            blinkObject.SetActive(!isShown);
            blinkTimer = Now;
        }
    }

    void ChangePeriods()
    {
        (changeTimer, timesToChange) = (Now, timesToChange - 1);
        if (onDuration > MathF.Max(0, periodChange)) onDuration += periodChange;
        if (offDuration > MathF.Max(0, periodChange)) offDuration += periodChange;
    }

    void Finish()
    {
        ResetBlink();
        Owner.Parent?.Send(Messages.BlinkFinished);
    }
}
