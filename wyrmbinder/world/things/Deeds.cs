using Engine;

namespace Wyrmbinder;

/// <summary>What the player has done to the things of a world: told to the quests, and remembered under the thing's name.</summary>
static class Deeds
{
    public static void Report(QuestStep.GenericTaskTypes task) =>
        QuestManager.IfAny?.Notify(Messages.GenericTaskDone, task, allQuests: false);

    public static void ReportTouch(SceneObject thing, bool allQuests = false) =>
        QuestManager.Instance.Notify(Messages.InteractWithObject, thing.Name, allQuests);

    public static bool Was(this SceneObject thing, string deed) => DataManager.GetFlag(thing.Name + deed);

    public static void Remember(this SceneObject thing, string deed, bool isDone = true) =>
        DataManager.SetGenericData(thing.Name + deed, isDone);

    /// <summary>Shows the end of a clip at once: what was opened or has fallen on an earlier day.</summary>
    public static void SkipToEnd(this ClipPlayer player)
    {
        player.Play();
        player.Current.Needed().Progress = 1;
        player.Sample();
    }
}
