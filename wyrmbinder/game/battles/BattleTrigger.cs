using Engine;

namespace Wyrmbinder;

/// <summary>Starts the fight of the spawner above it when the hero walks in.</summary>
public sealed class BattleTrigger : Component
{
    public void ActivateBattle() => Owner.Parent?.Send(Messages.OnBattleTriggered);

    protected override void WhenEntered(Collider other)
    {
        if (other.Owner.Name.Contains("Player") && WorldGame.Instance?.PlayerChar is not { IsDead: true }) ActivateBattle();
    }
}
