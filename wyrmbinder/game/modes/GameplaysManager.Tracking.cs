using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Wyrmbinder;

// What the world outside the game hears of a victory.
public sealed partial class GameplaysManager
{
    /// <summary>Beasts that are met more than once: a part of the English name, and what each meeting is called.</summary>
    static readonly (string Beast, MonsterSpawner.SpawnDifficulty Difficulty, string Name)[] meetings =
    [
        ("Frisel", hard, "Frisel_2"), ("Frisel", nightmare, "Frisel_3"), ("Frisel", hell, "Frisel_Daily"),
        ("Vilemaw", hell, "Vilemaw_Daily"),
        ("Ulgrot", hell, "Ulgrot_Daily"),
        ("Kelmar", medium, "Kelmar_1"), ("Kelmar", hard, "Kelmar_2"), ("Kelmar", nightmare, "Kelmar_3"), ("Kelmar", hell, "Kelmar_Daily"),
        ("Reefgrin", hell, "Reefgrin_Daily"),
        ("Titan Crab", hell, "Titan Crab_Daily"),
        ("Ice Golem", hell, "Ice Golem_Daily"),
        ("Eternal King", hell, "Eternal King Daily"),
        ("Spect", hell, "Specter Daily"),
        ("Skae", hard, "Skae_2"), ("Skae", nightmare, "Skae_3"), ("Skae", hell, "Skae_Daily"),
    ];

    /// <summary>The name under which the current battle against a beast is counted.</summary>
    /// <param name="baseID">The beast's English name.</param>
    public string CheckSpecialNamingForTracking(string baseID) =>
        Array.Find(meetings, meeting => baseID.Contains(meeting.Beast) && meeting.Difficulty == CurrentBattleData?.Difficulty).Name ?? baseID;

    void ReportVictory(ID beaten)
    {
        GameManager.Instance?.Start(GCForEnemy(beaten));
        if (CheckSpecialNamingForTracking(GetNameFromIDForOmniata(beaten)) == "Frisel_2")
            GameCenterAchievements.Instance?.AchievementEvent(AchievementType.RecoverSatchel_ID, 1);
    }

    /// <summary>A platform may announce an achievement on the screen, so the beast's fall is seen to its end first.</summary>
    static IEnumerator<Wait> GCForEnemy(ID id)
    {
        yield return Wait.Seconds(1);
        while (CutscenesManager.Instance?.InCutscene() == true) yield return Wait.Frame;
        if (AchievementFor(id) is { } achievement) GameCenterAchievements.Instance?.AchievementEvent(achievement, 1);
    }

    static AchievementType? AchievementFor(ID beaten) => beaten switch
    {
        ID.GoblinChief => AchievementType.KillUlgrot_ID,
        ID.BlackWolf => AchievementType.KillMurkjaw_ID,
        ID.CrabBoss => AchievementType.DefeatTitanCrab_ID,
        ID.FishPirateCaptain => AchievementType.DefeatReefgrin_ID,
        ID.IceGolem or ID.DailyIceGolem => AchievementType.KillIceGolem_ID,
        ID.HellHoundBoss => AchievementType.DefeatSpecter_ID,
        ID.EternalKnightBoss => AchievementType.DefeatEternalKing_ID,
        _ => null,
    };
}
