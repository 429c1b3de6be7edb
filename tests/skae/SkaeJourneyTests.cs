using Content;
using Content.Skae;
using static Wyrmbinder.GameCenterAchievements;
using static Wyrmbinder.GameCenterAchievements.AchievementType;

namespace Tests;

public class SkaeJourneyTests() : JourneyTest("Skae")
{
    protected override string[] GreatMoments =>
    [
        "00_Ash", "00_Pole", "cutscene_garrow_saved", "04_Ridge", "04_Ridge_2", "07_Fork", "08_Sleepers", "08_SiegeYard", "cutscene_garrow_after_scraps2",
        "12_Shot", "12_Gate", "13_Nest", "18_Tomb", "19_Tomb", "19_Asleep", "21_Teeth", "24_Portal", "26_Candle", "26_Sky", "Skae_SpamBubbles",
    ];

    protected override string[] NeverStrolledThrough => ["10_ColdTube"];

    protected override IEnumerable<Meeting> Meetings => FireFighters.All;
    protected override string SecondQuest => "01_TalkToGarrow";
    private protected override ToldWorldTest Told => new SkaeToldWorldTests();

    protected override AchievementType[] Deeds =>
    [
        SurviveSkaeFirstTime_ID, ActivateCatapult_ID, DefeatEternalKing_ID, PlatformPuzzleSolved_ID, SurviveSkaeSecondTime_ID, DefeatSpecter_ID,
        CompleteSkae_ID,
    ];
}
