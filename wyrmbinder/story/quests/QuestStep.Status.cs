using Engine;

namespace Wyrmbinder;

// How far a step is, in words: "Arctic herb 2/3".
public sealed partial class QuestStep
{
    // The last relic lies with the king, and is won in the quest after this one.
    int ShownGoal => ItemToCollectCount + (Owner.Name == "18b_CollectRelics" ? 1 : 0);

    public string GetStatus()
    {
        Log.Info($"GetStatus Type {Type} CharID {CharID}");
        return Type switch
        {
            StepType.INTERACT => InteractTimes > 1 ? $"{(Counted != "" ? Counted : StepName)} {GetStatusStripped()}" : StepName,
            StepType.COLLECT_ITEM => $"{Item.GetNameFromID(ItemToCollect)} {GetStatusStripped()}",
            StepType.KILL => KillStatus(),
            StepType.FISH => FishStatus(),
            StepType.GENERIC_TASK => $"{Text(KeyOf(GenericStepType))} {GetStatusStripped()}",
            StepType.WAIT_MSG_EVENT => StepName,
            _ => "",
        };
    }

    /// <summary>Only the count. Where there is one enemy to beat there is nothing to count.</summary>
    public string GetStatusStripped() => Type switch
    {
        StepType.INTERACT => Counter(InteractedCount, InteractTimes),
        StepType.COLLECT_ITEM => $"{Math.Min(ItemsCollected, ItemToCollectCount)}/{ShownGoal}",
        StepType.KILL when KillCount > 1 => Counter(CurrentKills, KillCount),
        StepType.FISH => Counter(FishesCatched, FishToCatchCount),
        StepType.GENERIC_TASK => Counter(ItemsCollected, ItemToCollectCount),
        _ => "",
    };

    string KillStatus()
    {
        var name = CharNameKey != "" ? Text(CharNameKey) : Character.GetNameFromID(CharID);
        var counter = GetStatusStripped();
        // Great beasts come back, so nobody is promised to have beaten one.
        if (World.Current is { Beast: var beast, BeastTask: var task } && beast == CharID)
            return task == null ? "" : $"{Text(task)} {name} {counter}";
        return KillCount == 1 ? $"{Text("defeated")} {name} " : $"{name} {counter}";
    }

    string FishStatus()
    {
        var counter = GetStatusStripped();
        if (FishTypeToCatch != FishData.FishTypes.AnyFish) return $"{FishData.GetLocaleString(FishTypeToCatch)} {counter}";
        return FishToCatchCount < 2 ? Text("fish") : $"{Text("fish")} {counter}";
    }

    internal static string KeyOf(GenericTaskTypes task) => task switch
    {
        GenericTaskTypes.PowerAttacksAnyLevel => "task_pAttackAnyLev",
        GenericTaskTypes.PowerFinishAnyLevel => "task_pFinishAnyLev",
        GenericTaskTypes.ScareRabbit => "task_ScareRabbits",
        GenericTaskTypes.ScareCrow => "task_ScareCrows",
        GenericTaskTypes.GoldByTappingEnv => "task_GoldByTap",
        GenericTaskTypes.ScareFireToad => "task_ScareFireToads",
        _ => $"task_{task}",
    };

    static string Counter(int count, int goal) => $"{Math.Min(count, goal)}/{goal}";
    static string Text(string key) => LocalizationsManager.GetLocaleString(key);
}
