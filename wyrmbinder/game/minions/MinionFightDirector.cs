using Engine;

namespace Wyrmbinder;

/// <summary>Decides when the minions of a battle join in.</summary>
public sealed partial class MinionFightDirector : Component
{
    public SpecialMoveData? escapeMove, minionLeftEntrance, minionRightEntrance;

    public void OnCheckHealthChange(float newHealth, float maxHealth) { }
}
