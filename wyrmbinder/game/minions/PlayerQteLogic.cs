namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="MinionQteLogic"/>: he cuts the way that he has swiped.</summary>
public sealed class PlayerQteLogic : PlayerKillQteLogic
{
    protected override float ShieldRises => 0.39f;

    protected override void Succeed()
    {
        Sounds.PlaySoundDelayed("sword_strikes0", 1.8f, 0.25f);
        Sounds.PlaySoundDelayed("hard_strike", 0.3f);
        Strike(Moves.MoveOf(Battle.CurrentQteRequest));
    }
}
