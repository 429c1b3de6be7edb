namespace Wyrmbinder;

/// <summary>The hero's side of what is won by tapping fast, anywhere or on the sword's key. No prompt outlives it.</summary>
public abstract class PlayerTappingLogic : PlayerEncounterLogic
{
    bool isAsking;

    protected abstract void Tap();

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        StopAsking();
    }

    protected void AskForTaps()
    {
        isAsking = true;
        UIRoot.Instance.LaunchBlinkFlyer(new(-0.2f, 1.9f, 0), visibleDuration: 0.5f, invisibleDuration: 0.3f, totalDuration: -1, -1, -1, 0);
    }

    protected void StopAsking()
    {
        if (isAsking) UIRoot.IfAny?.BlinkFinished();
        isAsking = false;
    }

    // A pause is no time to gather strength in.
    void TouchInput()
    {
        if (Enabled && !Fighter.IsDead && UIManager.Instance.FrontPopup == null) Tap();
    }
}
