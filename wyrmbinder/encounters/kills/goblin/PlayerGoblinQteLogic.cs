using Engine;

namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="GoblinQteLogic"/>: first the shield, then the sword, and both for the dagger.</summary>
public sealed class PlayerGoblinQteLogic : PlayerKillQteLogic
{
    public MoveData playerBlockMoveData = null!;

    protected override float ShieldRises => 0.39f;

    void OnBlockRequest()
    {
        if (!Enabled) return;
        Fighter.Perform(playerBlockMoveData);
        Hero.Send(Messages.PlayRaiseShieldSound);
        Sounds.PlaySoundDelayed("ralenti", 0.55f);
    }

    protected override void Succeed()
    {
        Sounds.PlaySoundDelayed("hard_strike", 0.25f);
        Strike(Moves.MoveOf(Battle.CurrentQteRequest));
    }

    protected override void Land()
    {
        Director.Chosen.Send(Messages.OnThrowBackDagger, required: true);
        Sounds.PlaySound("goblin_knife_bounce");
        Sounds.PlaySound("swish2");
        EffectsManager.Instance.OnCriticalFlash();
    }

    // The dagger has done what there was to do.
    protected override void Fail() { }
}
