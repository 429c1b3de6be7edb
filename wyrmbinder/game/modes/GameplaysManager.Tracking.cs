using Engine;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

// What the world outside the game hears of a victory.
public sealed partial class GameplaysManager
{
    /// <summary>The name under which the current battle against a beast is counted.</summary>
    /// <param name="baseID">The beast's English name.</param>
    public string CheckSpecialNamingForTracking(string baseID) =>
        MeetingWith(baseID)?.Name ?? baseID;

    World.Meeting? MeetingWith(string beast) => World.All.SelectMany(static world => world.Meetings)
        .FirstOrDefault(meeting => beast.Contains(meeting.Beast) && meeting.Difficulty == CurrentBattleData?.Difficulty);

    void ReportVictory(ID beaten)
    {
        GameManager.Instance.Start(GCForEnemy(beaten));
        if (MeetingWith(GetNameFromIDForOmniata(beaten))?.Award is { } award) GameCenterAchievements.IfAny?.AchievementEvent(award, 1);
    }

    /// <summary>A platform may announce an achievement on the screen, so the beast's fall is seen to its end first.</summary>
    static IEnumerator<Wait> GCForEnemy(ID id)
    {
        yield return Wait.Seconds(1);
        while (Attention.IsOn(Sight.Cutscene)) yield return Wait.Frame;
        if (AchievementFor(id) is { } achievement) GameCenterAchievements.IfAny?.AchievementEvent(achievement, 1);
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
