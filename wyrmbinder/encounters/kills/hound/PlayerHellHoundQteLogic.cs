namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="HellHoundQteLogic"/>. His blow should meet the hound 0.68 seconds after it begins.</summary>
public sealed class PlayerHellHoundQteLogic : PlayerKillQteLogic
{
    public MoveData playerLeftAttackData = null!, playerRightAttackData = null!;

    protected override bool TakesSwipes => !IsLeft;

    void OnStartPlayerAnim()
    {
        // What was left of an earlier blow must not draw this one back.
        attackUnFreezeTime = -1;
        Fighter.Perform(IsLeft ? playerLeftAttackData : playerRightAttackData);
    }

    protected override void Succeed()
    {
        Unslowed.RunOn(seconds: 0.36f);
        Unslowed.Dip(to: 0.1f, seconds: 0.3f);
        Strike(blow: null);
        Sounds.PlaySoundDelayed("sword_strikes0", 0.25f);
        Sounds.PlaySoundDelayed("hard_strike", 0.3f);
        Start(KillAfter(0.4f, up: 1.3f, right: -0.5f));
    }
}
