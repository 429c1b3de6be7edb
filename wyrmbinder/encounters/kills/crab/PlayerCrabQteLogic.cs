namespace Wyrmbinder;

/// <summary>
/// The hero's side of a <see cref="CrabQteLogic"/>. Time stops 0.34 seconds into his blow at the left crab, 0.25 at the right.
/// </summary>
public sealed class PlayerCrabQteLogic : PlayerKillQteLogic
{
    public MoveData playerLeftAttackData = null!, playerRightAttackData = null!;

    protected override bool TakesSwipes => false;

    protected override void Succeed()
    {
        Unslowed.RunOn(seconds: IsLeft ? 0.29f : 0.2f);
        Unslowed.Dip(to: 0.01f, seconds: IsLeft ? 0.5f : 0.32f);
        Strike(IsLeft ? playerLeftAttackData : playerRightAttackData);
        if (IsLeft) Sounds.PlaySoundDelayed("hard_strike", 0.3f);
        Sounds.PlaySoundDelayed("hit_shield", 0.3f);
        Start(KillAfter(0.4f, up: 1.25f));
    }
}
