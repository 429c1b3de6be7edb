namespace Wyrmbinder;

/// <summary>The golem's uppercut tears up the ground a moment after it began, unless it was stopped.</summary>
public sealed class IceGolemLogic : ImpactLogic
{
    public float uppercutFxDelay;

    float upperCutStartTime = -1;

    public void OnUpperCutStart() => upperCutStartTime = TimeManager.time + uppercutFxDelay;

    protected override void WhenEnabled() => upperCutStartTime = -1;

    protected override void EachFrame()
    {
        if (upperCutStartTime.IsDue() && Need<Character>() is { IsDead: false, IsAttackingReturn: true }) ShakeGround();
    }
}
