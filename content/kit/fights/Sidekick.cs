using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>
/// One of those who stand at both sides of a fight and take turns with their chief. A battle has places for two; their bodies come
/// from the world's <see cref="MinionPool"/> when it begins. How they are finished is said by what each kind adds to its place.
/// </summary>
public sealed record Sidekick(Character.ID Id)
{
    /// <summary>So many seconds before the blow lands his chief may wind up: the sign of that comes later.</summary>
    const float ChiefMayBegin = 0.25f;

    public required Blow Attack { get; init; }
    /// <summary>Between his turns.</summary>
    public required Act Waits { get; init; }
    public required Flinch Hit { get; init; }
    public required Act Enters { get; init; }
    public required Act Flees { get; init; }
    public required Func<BeastSounds> Voice { get; init; }

    /// <summary>Gives a battle two of them, and their turns.</summary>
    public MinionFightDirector Join(BattleData battle, MinionPool.MinionType bodies)
    {
        battle.minionType = bodies;
        battle.Owner.Add(battle.minionLeft = Place("minion_left"));
        battle.Owner.Add(battle.minionRight = Place("minion_right"));
        var turns = new MinionFightDirector
        {
            minInterventionTime = 4, maxInterventionTime = 7, mainBeastDelay = Attack.Takes - ChiefMayBegin,
            attackSequence = new(MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanion, MinionAttackTypes.SingleCompanionFree, MinionAttackTypes.DoubleCompanion),
            minionLeftEntrance = Enters, minionRightEntrance = Enters, escapeMove = Flees,
        };
        battle.Owner.Add(turns);
        return turns;
    }

    SceneObject Place(string name) => new(name, active: false)
    {
        new LogicsManager(),
        new Character { id = Id, hp = 50, hpMax = 50 },
        new CharacterAnimator(),
        new MinionFightLogic
        {
            gameplayType = GameplayTypes.Fight, minionAttacks = [Attack], minionIdleData = Waits.AsStance, hitGoToLeftData = Hit, hitGoToRightData = Hit,
        },
        new CharacterScriptedMovement(),
        Voice(),
    };
}
