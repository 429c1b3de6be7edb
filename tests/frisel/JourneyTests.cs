/*
 * Supplies the inherited journey tests with what belongs to the Frisel world: its great moments,
 * meetings, second quest and deeds. The tests themselves come from JourneyTest, so a quest,
 * cutscene or achievement renamed in the world has to be renamed here too.
 */
using Content;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Tests;

public class JourneyTests() : JourneyTest("Frisel")
{
    protected override string[] GreatMoments =>
    [
        "00_Storm", "06_Roof", "09_Timber", "11_Bell", "13_Bridge", "17_Fence", "18_Seal", "19_Orvin", "23_Satchel", "27_Answer", "29_Door",
        "30_Beds", "31_Sleep", "32_Snow", "Frisel_Throw", "BlackWolf_SpamBubbles",
    ];

    protected override IEnumerable<Meeting> Meetings => SnowFighters.All;
    protected override string SecondQuest => "01_GatherArcticHerbs";
    /// <summary>
    /// Makes a new instance at each read, so nothing is kept between two uses.
    /// </summary>
    private protected override ToldWorldTest Told => new ToldWorldTests();

    protected override AchievementType[] Deeds =>
    [
        SurviveFrisel_ID, SaveCorwen_ID, RepairBridge_ID, BlowupFence_ID, KillUlgrot_ID, RecoverSatchel_ID, KillIceGolem_ID, KillMurkjaw_ID, CompleteFrisel_ID,
    ];
}
