/*
 * Keeps one GameCenterAchievement record for each row of table, filed by type, and does its work
 * by looking records up there. On creation Reset builds the records, which are then loaded and
 * updated. Later AchievementEvent passes progress on to a record, and OnAchievementProgressSent
 * marks it as sent and may lead to a notice or a share popup. A type without a record is passed
 * over, with at most a warning in the log.
 */
using Engine;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Wyrmbinder;

/// <summary>The great deeds of the story, which a platform shows beside the game. They are kept on this machine too.</summary>
public sealed partial class GameCenterAchievements : Service<GameCenterAchievements>
{
    /// <summary>
    /// A member's number is its index in Settings.AchievementIds, so inserting or moving one shifts
    /// the platform ids of those after it. The order differs from that of table: KillIceGolem_ID is
    /// 16 here but stands ninth there.
    /// </summary>
    public enum AchievementType
    {
        SurviveFrisel_ID, SaveCorwen_ID, RepairBridge_ID, RecoverSatchel_ID, BlowupFence_ID, KillUlgrot_ID,
        KillMurkjaw_ID, CompleteFrisel_ID,
        DefendBaseCamp_ID, SurviveKelmar_ID, RepairBoat_ID, DefeatTitanCrab_ID, SurviveKelmar2_ID, OpenPiratesLair_ID, DefeatReefgrin_ID,
        CompleteKelmar_ID, KillIceGolem_ID,
        SurviveSkaeFirstTime_ID, ActivateCatapult_ID, DefeatEternalKing_ID, PlatformPuzzleSolved_ID, SurviveSkaeSecondTime_ID,
        DefeatSpecter_ID, CompleteSkae_ID,
    }

    /// <summary>
    /// Lies outside the enum, so GetAchievementID turns it into the text "-1" and GetAchievement
    /// finds no record for it.
    /// </summary>
    public const AchievementType Unknown = (AchievementType)(-1);

    // An achievement's place here is part of the name under which it is saved.
    static readonly (AchievementType Type, string Title)[] table =
    [
        (SurviveFrisel_ID, "1_survivor"), (SaveCorwen_ID, "2_savior"), (RepairBridge_ID, "4_carpenter"),
        (RecoverSatchel_ID, "3_hardearned"), (BlowupFence_ID, "5_knock"), (KillUlgrot_ID, "6_deadly"),
        (KillMurkjaw_ID, "7_presence"), (CompleteFrisel_ID, "8_rimewold"), (KillIceGolem_ID, "9_stoneice"),

        (DefendBaseCamp_ID, "1_defend"), (SurviveKelmar_ID, "2_kelmar1"), (RepairBoat_ID, "3_carpenter"),
        (DefeatTitanCrab_ID, "4_crab"), (SurviveKelmar2_ID, "5_kelmar2"), (OpenPiratesLair_ID, "6_openlair"),
        (DefeatReefgrin_ID, "7_reefgrin"), (CompleteKelmar_ID, "8_endkelmar"),

        (SurviveSkaeFirstTime_ID, "1_survive_skae1"), (ActivateCatapult_ID, "2_catapult"), (DefeatEternalKing_ID, "3_eternalking"),
        (PlatformPuzzleSolved_ID, "4_platform"), (SurviveSkaeSecondTime_ID, "5_survive_skae2"), (DefeatSpecter_ID, "6_specter"),
        (CompleteSkae_ID, "7_endskae"),
    ];

    readonly Dictionary<AchievementType, GameCenterAchievement> achievements = [];

    /// <summary>World by world.</summary>
    public static IEnumerable<AchievementType> InOrder => table.Select(static row => row.Type);

    /// <summary>What the platform calls it; empty where there is none.</summary>
    public static string GetAchievementID(AchievementType type) =>
        Enum.IsDefined(type) ? Outside.Current.Settings.AchievementIds.ElementAtOrDefault((int)type) ?? "" : $"{type}";

    /// <summary>
    /// An empty id has to give Unknown. Without that test it would match the first type that has no
    /// platform id, since GetAchievementID answers with an empty text for those.
    /// </summary>
    public static AchievementType GetAchievementType(string id) =>
        Enum.GetValues<AchievementType>().FirstOrDefault(type => id != "" && GetAchievementID(type) == id, Unknown);

    public GameCenterAchievement? GetAchievement(AchievementType type) => achievements.GetValueOrDefault(type);
    public bool IsDone(AchievementType type) => GetAchievement(type) is { Done: true };

    /// <summary>The game reports progress.</summary>
    public void AchievementEvent(AchievementType type, float updateValue)
    {
        Log.Info($"[ GameCenter ] : Achievement Event , type = {type}");
        if (GetAchievement(type) is { } record) record.Update(updateValue);
        else Log.Warn($"[ GameCenter ] : Achievement NOT FOUND! , type = {type}");
    }

    /// <summary>The platform has taken a report.</summary>
    public void OnAchievementProgressSent(AchievementType type, bool newlyUnlocked = true)
    {
        // With newlyUnlocked false the record is still marked as sent, but the player sees
        // nothing.
        if (GetAchievement(type) is not { } record) return;
        record.Sent = true;
        if (newlyUnlocked) ShowShareOnFBMenu(record);
    }

    /// <summary>Offers to tell friends. Where there is no way to, the deed is only announced.</summary>
    public static void ShowShareOnFBMenu(GameCenterAchievement record)
    {
        // Without a world or its HUD there is nowhere to show anything, so the call ends silently.
        if (WorldGame.IfWorld?.GenericHUD is not { } notices) return;
        if (Wyrmbinder_FacebookManager.IfAny is not { CanShare: true }) notices.ShowDeedNotice(record.LocalizedTitle);
        else notices.ShowFacebookSharePopup(record.type);
    }

    /// <summary>Forgets what it holds in memory.</summary>
    public void Reset()
    {
        // The records are replaced, not emptied: a reference taken before this call no longer
        // belongs to the dictionary. Clearing first also brings the count that AddAchi uses back
        // to zero. Saved progress is not read again here; WhenCreated does that itself.
        achievements.Clear();
        foreach (var (type, title) in table) AddAchi(type, 1, "game_center_achiev_title_" + title);
    }

    public void ResetAchievement(AchievementType type) => GetAchievement(type)?.Counter = 0;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Reset();
        // Loading must follow Reset, which makes new records, and it is finished for all of them
        // before the first Update.
        foreach (var record in achievements.Values) record.load();
        foreach (var record in achievements.Values) record.Update(0);
    }

    void AddAchi(AchievementType type, float levelToReach, string titleTag)
    {
        var id = GetAchievementID(type);
        // The count is read before the record goes in, so it equals the row's place in table,
        // counted from zero. Without platform ids SurviveFrisel_ID gets the name
        // SurviveFrisel_ID_0, and KillIceGolem_ID gets KillIceGolem_ID_8.
        achievements[type] = new(id == "" ? $"{type}_{achievements.Count}" : id, type, levelToReach, titleTag);
    }
}
