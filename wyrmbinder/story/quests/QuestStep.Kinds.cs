namespace Wyrmbinder;

// What a step can ask for.
public sealed partial class QuestStep
{
    /// <summary>The names are part of the keys under which steps are saved.</summary>
    public enum StepType
    {
        DIALOGUE, INTERACT, COLLECT_ITEM, KILL, REACH, FISH, EXPLORE, GENERIC_TASK,
        /// <summary>Done as soon as it is begun: a beat of the story between two tasks.</summary>
        FILLER,
        /// <summary>Waits until the world's script says a certain text.</summary>
        WAIT_MSG_EVENT,
    }

    /// <summary>What the player can do for a quest at any place. Told with the event "GenericTaskDone".</summary>
    public enum GenericTaskTypes
    {
        None, PerfectBlocks, Evades, PowerAttacksAnyLevel, PowerAttackMaxLevel, PowerFinishAnyLevel, PowerFinishMaxLevel,
        ScareRabbit, ScareCrow, RepairShield, DrinkPotion, GoldByTappingEnv, ComboMin, ComboMiddle, ComboMax, OrvinChest,
        CleanBattle, NoShieldBattle, NoEvadesBattle, ThirtySecondsBattle, OpenShell, OpenFlowers, ScareCrabs, Blocks,
        Fishing, FishingBig, ScareBeetles, BrokeJar, WinBowChallenge, BrokeBarrel, ScareFireToad,
    }
}
