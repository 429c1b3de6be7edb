using Engine;

namespace Wyrmbinder;

/// <summary>One step of a quest.</summary>
public sealed class QuestStep : Component
{
    /// <summary>What the player can do for a quest at any place. Told with the event "GenericTaskDone".</summary>
    public enum GenericTaskTypes
    {
        None, PerfectBlocks, Evades, PowerAttacksAnyLevel, PowerAttackMaxLevel, PowerFinishAnyLevel, PowerFinishMaxLevel, ScareRabbit, ScareCrow,
        RepairShield, DrinkPotion, GoldByTappingEnv, ComboMin, ComboMiddle, ComboMax, OrvinChest, CleanBattle, NoShieldBattle, NoEvadesBattle,
        ThirtySecondsBattle, OpenShell, OpenFlowers, ScareCrabs, Blocks, Fishing, FishingBig, ScareBeetles, BrokeJar, WinBowChallenge, BrokeBarrel,
        ScareFireToad,
    }

    public string StepName = "";
    public bool HasRewards;
    public int ExpReward, GoldReward, GemsReward, PotionsReward;

    public bool IsCompleted { get; set; }
}
