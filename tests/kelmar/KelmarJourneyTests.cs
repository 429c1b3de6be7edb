/*
 * Supplies what the shared journey test needs to know of Kelmar: the moments, zones, meetings,
 * second quest and achievements, as overrides alone.
 */
using Content;
using Content.Kelmar;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Tests;

public class KelmarJourneyTests() : JourneyTest("Kelmar")
{
    protected override string[] GreatMoments =>
    [
        "00_Door", "00_Knocking", "01_Tobric", "03_Meal", "06_Bubbles", "10_Stones", "13_Chain", "18_View", "19_Boat", "20_Farewell", "21_Awake", "23_Valley", "24_Pond", "26_Slots",
        "27_Skull", "30_Aboard", "31_SetSail", "31_Calm", "31_Evening",
    ];

    protected override string[] NeverStrolledThrough => ["4_SnapjawSight", "3_OpenSea", "11_HiddenCove"];

    /// <summary>
    /// SeaAnswerTests runs through the same list, so a meeting added there is picked up by both.
    /// </summary>
    protected override IEnumerable<Meeting> Meetings => SeaFighters.All;
    protected override string SecondQuest => "01_DefendTheBaseCamp";
    /// <summary>
    /// Ties the journey to the checks of KelmarToldWorldTests.
    /// </summary>
    private protected override ToldWorldTest Told => new KelmarToldWorldTests();

    protected override AchievementType[] Deeds =>
        [DefendBaseCamp_ID, SurviveKelmar_ID, DefeatTitanCrab_ID, RepairBoat_ID, SurviveKelmar2_ID, OpenPiratesLair_ID, CompleteKelmar_ID];
}
