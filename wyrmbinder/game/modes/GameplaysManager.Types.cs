using Engine;

namespace Wyrmbinder;

// What others need to know of the gameplay modes and of what passes between fighters.
public sealed partial class GameplaysManager
{
    /// <summary>What the player does right now. A scene names it for everything that runs in one mode only.</summary>
    public enum GameplayTypes { None, Fight, Throw, Climb, Cutscene, Resist, Pump, OpenWorld, KillQTE, SpamBubbles }

    /// <summary>What a beast's blow may leave behind in the hero.</summary>
    public enum PlayerStatusChanges { normal, cursed, poisoned, slowed, paralyzed, burning }

    /// <summary>When a part of a fight goes over into its second gameplay.</summary>
    public enum GameplayChangeConditions
    {
        MovesMade, BeastHitsTaken, BeastDamageTaken, BeastHealthUnderPerc, Other, BeastHealthUnderPercAndAttack,
    }

    /// <summary>How minions join in: together with their chief, or in its place.</summary>
    public enum MinionAttackTypes { Triple, Double, SingleCompanion, DoubleCompanion, SingleCompanionFree }

    /// <summary>A blow that reaches the hero. A bomb or a fireball has no attacker any more.</summary>
    public readonly record struct HitByBeastData(AttackMoveData hitByMove, SceneObject? beastGO = null, Character? characterComp = null);

    public readonly record struct MinionAttackRequest(MoveData moveData, float executionTime);
}
