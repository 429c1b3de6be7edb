using Engine;

namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="BubblesLogic"/>: he pays for the bubbles that were missed.</summary>
public abstract class PlayerBubblesLogic : PlayerEncounterLogic
{
    /// <summary>It brings him back to his feet by itself.</summary>
    public MoveData hitData = null!;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        Hero.Send(Messages.ForceStopFreeze, required: true);
    }

    protected virtual void OnWeakAttack()
    {
        Sounds.PlaySound("swish0");
        Sounds.PlaySoundDelayed($"sword_strikes{Chance.Range(0, 3)}", 0.15f);
    }

    void OnFailed(int damage)
    {
        Hero.Send(Messages.OnHealthDamage, damage, required: true);
        if (Fighter.IsDead) Suffer(reaction: null);
        else Fighter.Perform(hitData);
        EffectsManager.Instance.OnHitFlash();
        Sounds.PlaySound("player_hit2");
        Sounds.PlaySound("human_ouch3");
    }
}
