using Engine;

namespace Wyrmbinder;

/// <summary>A text that blinks, faster and faster, until its time is over. Its parent then hears "BlinkFinished".</summary>
public sealed class UIPumpFlyer : Component
{
    public SceneObject? blinkObject;
    public UITextField? pumpText;
    /// <summary>Seconds until it ends; 0 for never.</summary>
    public float totalDuration;
    /// <summary>Seconds that each blink is shown and hidden. Below 0, it is hidden as long as it is shown.</summary>
    public float onDuration, offDuration;

    float blinkTimer = -1, totalBlinkTimer = -1, changePeriodAtTime = -1, periodChange = -1, changeTimer = -1;
    int timesToChange;

    static float Now => UIManager.Instance?.UITimeSource?.TotalTime ?? 0;

    /// <summary>Makes each blink longer by some seconds, or shorter, so many times.</summary>
    public void BlinkSettings(float change, float changeAtTime, int numberOfChanges) =>
        (periodChange, changePeriodAtTime, timesToChange, changeTimer) = (change, changeAtTime, numberOfChanges, Now);

    public void StartBlink(float onDur, float offDur, float totalDur)
    {
        if (onDur > 0 && offDur > 0) (onDuration, offDuration, totalDuration) = (onDur, offDur, totalDur);
        totalBlinkTimer = blinkTimer = Now;
        blinkObject?.SetActive(true);
    }

    public void ResetBlink()
    {
        blinkTimer = totalBlinkTimer = -1;
        blinkObject?.SetActive(false);
    }

    protected override void WhenEnabled()
    {
        if (offDuration < 0) offDuration = onDuration;
        ResetBlink();
    }

    protected override void EachFrame()
    {
        if (totalBlinkTimer < 0) return;
        var now = Now;
        if (timesToChange > 0 && changePeriodAtTime >= 0 && now - changeTimer > changePeriodAtTime)
        {
            (changeTimer, timesToChange) = (now, timesToChange - 1);
            if (onDuration > MathF.Max(0, periodChange)) onDuration += periodChange;
            if (offDuration > MathF.Max(0, periodChange)) offDuration += periodChange;
        }
        if (totalDuration > 0 && now - totalBlinkTimer > totalDuration)
        {
            ResetBlink();
            Owner.Parent?.Send("BlinkFinished");
            return;
        }
        if (blinkObject == null || now - blinkTimer < (blinkObject.IsActiveSelf ? onDuration : offDuration)) return;
        blinkObject.SetActive(!blinkObject.IsActiveSelf);
        blinkTimer = now;
    }
}
