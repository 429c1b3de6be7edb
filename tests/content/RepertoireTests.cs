namespace Tests;

/// <summary>Whoever meets a beast gets to know all of it, however he fights.</summary>
public class RepertoireTests : BalanceTest
{
    const int SomeFights = 6;

    public static TheoryData<string> GreatBeasts =>
        ["Ulgrot", "Satchel", "IceGolem", "Murkjaw", "Frisel", "TitanCrab", "Reefgrin", "Kelmar", "EternalKing", "Specter", "Skae"];

    public static TheoryData<string> LesserBeasts =>
    [
        "Gnawer", "Lurker", "RunicWolf", "Landing", "Marauder", "Ambush", "Ranger", "RearGuard", "StarSeller", "Scout",
        "Beachcomber", "ShoreCrab", "LateGuest", "Corsair", "FlatCrab", "HighTide", "TwoPirates", "Bather", "Islander", "ToothPicker", "SkullGuard", "Cook", "Splash",
        "Ember", "SecondEmber", "Sentry", "Hunter", "DeepHound", "Hounds", "Watch", "Captain", "PitHound", "LastHounds", "LastHunter",
    ];

    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void WhoStrikesAtEveryGuardMeetsItAll(string beast) => ShowsAllItCanDo(beast, Skill.Defiant);

    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void SoDoesWhoWaits(string beast) => ShowsAllItCanDo(beast, Skill.Patient);

    /// <summary>A lesser one may be beaten before it has come to its last move.</summary>
    [Theory, Long, MemberData(nameof(LesserBeasts))]
    public void AlsoOfALesserOneHardlyAnythingIsMissed(string beast)
    {
        ShowsAllItCanDo(beast, Skill.Defiant, inEach: 0.6);
        ShowsAllItCanDo(beast, Skill.Patient, inEach: 0.6);
    }

    void ShowsAllItCanDo(string beast, Skill skill, double inEach = 0.75)
    {
        Try(beast, skill, Arrival, SomeFights);
        foreach (var diary in Diaries) Terminal.Say($"{beast,-11} {diary.Shown,4:P0} {diary}");
        // Chance may spare him one of its moves, but not often.
        Assert.InRange(Diaries.Average(static diary => diary.Shown), 0.93, 1);
        Assert.All(Diaries, diary => Assert.InRange(diary.Shown, inEach, 1));
        Assert.All(Diaries, static diary => Assert.InRange(diary.MostPaidBackInARow, 0, 2));
    }
}
