using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>How the player, his quests and his lessons learn what happens in a fight.</summary>
static class FightFeedback
{
    /// <returns>False if he would not have seen it.</returns>
    public static bool TellPlayer(string text, bool bad) =>
        UIRoot.Instance.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString(text), bad);

    public static void TellTutorial(string tutorial, Message message) => TutorialsManager.IfAny?.NotifyTutorial(tutorial, message);

    /// <summary>One step of an achievement, and one for the quests that ask for the same.</summary>
    public static void Count(string achievement, QuestStep.GenericTaskTypes task)
    {
        AchievementsManager.Instance.AddStep(achievement, 1);
        Deeds.Report(task);
    }

    public static void Shake(ShakeTypes type, float strength, float duration, float smoothStart = 0,
        float smoothEnd = 0.1f, bool target = true) =>
        CameraManager.Instance.StartShake(type, strength, duration, smoothStart, smoothEnd, shakeTarget: target);
}
