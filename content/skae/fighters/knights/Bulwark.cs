using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// Before each blow of his own he meets a quick one with his shield, if he has nothing else to do. He does not expect one that is drawn back.
/// </summary>
public sealed class Bulwark : Component
{
    Character beast = null!;
    bool hasGuarded;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnStartNewMove() => hasGuarded &= beast.CurrentMove is not AttackMoveData blow || blow == beast.CurrentDefenseMove?.counterMoveData;

    void OnNotifyPlayerStartAttack()
    {
        if (hasGuarded || !beast.IsIdle || Get<BeastFightLogic>() is not { Enabled: true } logic) return;
        hasGuarded = true;
        logic.Guard(logic.blockMoveData);
    }

    void OnSliceChanged() => hasGuarded = false;
}
