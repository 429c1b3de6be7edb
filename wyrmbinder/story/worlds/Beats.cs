using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>The words in which the scripts of the worlds are written.</summary>
static class Beats
{
    public static GameAudioManager Audio => GameAudioManager.Instance;

    public static void Award(AchievementType achievement) => GameCenterAchievements.Instance.AchievementEvent(achievement, 1);

    public static void Shake(ShakeTypes type, float strength, float seconds) =>
        CameraManager.Instance.StartShake(type, strength, seconds, 0.1f, 0.1f);

    /// <summary>Short and hard, whatever shook before.</summary>
    public static void Jolt(float strength, float seconds)
    {
        CameraManager.Instance.EndShakeImmediately();
        Shake(ShakeTypes.Random, strength, seconds);
    }

    public static void PlayInstead(string music, float volume)
    {
        Audio.StopTemporaryMusic();
        Audio.PlayTemporaryMusic(music, volume);
    }

    /// <summary>A quest that the world does not have is not done.</summary>
    public static bool IsDone(Quest? quest) => quest != null && QuestManager.Instance.HasCompleted(quest);
    public static bool IsStoryTold => QuestManager.Instance.HasCompletedAllNormalQuests();

    public static void Put(SceneObject? somebody, SceneObject? on)
    {
        if (somebody != null && on != null) (somebody.Position, somebody.Rotation) = (on.Position, on.Rotation);
    }

    /// <summary>The wizard steps out of a puff of light.</summary>
    public static void BringOrvin(SceneObject? to, float volume = 1)
    {
        if (WorldGame.Instance.OrvinNPC is not { } wizard) return;
        Put(wizard, on: to);
        wizard.SetActive(true);
        EffectsManager.Instance.AddLightPofEffect(wizard.Position);
        Audio.PlaySound("orvin", volume);
    }
}
