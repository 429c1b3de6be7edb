using Engine;

namespace Wyrmbinder;

/// <summary>The achievements that a platform shows beside the game. No platform is connected yet, so they are only kept on this machine.</summary>
public sealed class GameCenterAchievements : Manager<GameCenterAchievements>
{
    public enum AchievementType
    {
        SurviveFrisel_ID, SaveCorwen_ID, RepairBridge_ID, RecoverSatchel_ID, BlowupFence_ID, KillUlgrot_ID, KillMurkjaw_ID, CompleteFrisel_ID,
        DefendBaseCamp_ID, SurviveKelmar_ID, RepairBoat_ID, DefeatTitanCrab_ID, SurviveKelmar2_ID, OpenPiratesLair_ID, DefeatReefgrin_ID, CompleteKelmar_ID,
        KillIceGolem_ID,
        SurviveSkaeFirstTime_ID, ActivateCatapult_ID, DefeatEternalKing_ID, PlatformPuzzleSolved_ID, SurviveSkaeSecondTime_ID, DefeatSpecter_ID, CompleteSkae_ID,
    }

    const float LevelToReach = 1;

    public static GameCenterAchievements? Instance => GetOrCreate(dontDestroyOnLoad: true);

    public bool IsDone(AchievementType type) => Preferences.Get(LocalId(type) + "_d", 0) == 1;

    /// <summary>Counts progress. What is done stays as it is.</summary>
    public void AchievementEvent(AchievementType type, float updateValue)
    {
        Log.Info($"[ GameCenter ] : Achievement Event , type = {type}");
        if (IsDone(type)) return;
        var id = LocalId(type);
        var counter = Preferences.Get(id + "_c", 0f) + updateValue;
        Preferences.Set(id + "_c", counter);
        Preferences.Set(id + "_d", counter >= LevelToReach ? 1 : 0);
        Preferences.Save();
    }

    // The number is its place in the list by worlds, where the golem comes before those of the sea.
    static string LocalId(AchievementType type) => $"{type}_{type switch
    {
        AchievementType.KillIceGolem_ID => (int)AchievementType.DefendBaseCamp_ID,
        >= AchievementType.DefendBaseCamp_ID and <= AchievementType.CompleteKelmar_ID => (int)type + 1,
        _ => (int)type,
    }}";
}
