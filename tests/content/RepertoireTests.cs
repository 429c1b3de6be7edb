namespace Tests;

/// <summary>Whoever fights a beast gets to know it. Who strikes at every guard sees that most, but not only.</summary>
public class RepertoireTests : BalanceTest
{
    const int SomeFights = 6;

    public static TheoryData<string> GreatBeasts =>
    [
        "Ulgrot", "Satchel", "Murkjaw", "Frisel", "TitanCrab", "Reefgrin", "Splash", "Kelmar",
        "EternalKing", "Specter", "Ridge", "Bracelet", "Skae",
    ];

    public static TheoryData<string> LesserBeasts =>
    [
        "Gnawer", "Lurker", "RunicWolf", "Landing", "Marauder", "Ambush", "Ranger", "RearGuard", "IceGolem", "StarSeller", "Scout",
        "Beachcomber", "ShoreCrab", "LateGuest", "Corsair", "FlatCrab", "HighTide", "TwoPirates", "Bather", "Islander", "ToothPicker", "SkullGuard", "Cook",
        "Ember", "SecondEmber", "Sentry", "Hunter", "DeepHound", "Hounds", "Watch", "Captain", "PitHound", "LastHounds", "LastHunter",
    ];

    /// <summary>A great one may sleep before it has come to its last move.</summary>
    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void OneFightShowsMostOfAGreatOne(string beast)
    {
        Shows(beast, Skill.Average, least: 0.75);
        Shows(beast, Skill.Good, least: 0.75);
    }

    /// <summary>A lesser one may be beaten before it has come to its last move.</summary>
    [Theory, Long, MemberData(nameof(LesserBeasts))]
    public void AlsoOfALesserOneHardlyAnythingIsMissed(string beast) => Shows(beast, Skill.Patient, least: 0.85);

    [Theory, Long, MemberData(nameof(GreatBeasts)), MemberData(nameof(LesserBeasts))]
    public void WhoStrikesAtEveryGuardMeetsMoreThanHalfOfIt(string beast) => Shows(beast, Skill.Defiant, least: 0.55);

    void Shows(string beast, Skill skill, double least)
    {
        Try(beast, skill, Arrival, SomeFights);
        foreach (var diary in Diaries) Terminal.Say($"{beast,-11} {diary.Shown,4:P0} {diary}");
        Assert.InRange(Diaries.Average(static diary => diary.Shown), least, 1);
    }
}
