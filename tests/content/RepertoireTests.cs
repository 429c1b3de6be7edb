namespace Tests;

/// <summary>Whoever looks before he strikes gets to know a beast. Who strikes at every guard sees that most, but not only.</summary>
public class RepertoireTests : BalanceTest
{
    const int SomeFights = 6;

    public static TheoryData<string> GreatBeasts =>
        ["Ulgrot", "Satchel", "IceGolem", "Murkjaw", "Frisel", "TitanCrab", "Reefgrin", "Splash", "Kelmar", "EternalKing", "Specter", "Skae"];

    public static TheoryData<string> LesserBeasts =>
    [
        "Gnawer", "Lurker", "RunicWolf", "Landing", "Marauder", "Ambush", "Ranger", "RearGuard", "StarSeller", "Scout",
        "Beachcomber", "ShoreCrab", "LateGuest", "Corsair", "FlatCrab", "HighTide", "TwoPirates", "Bather", "Islander", "ToothPicker", "SkullGuard", "Cook",
        "Ember", "SecondEmber", "Sentry", "Hunter", "DeepHound", "Hounds", "Watch", "Captain", "PitHound", "LastHounds", "LastHunter",
    ];

    /// <summary>A great one guards itself before each sequence, and may sleep before it has come to the last.</summary>
    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void WhoWaitsMeetsMostOfIt(string beast) => Shows(beast, Skill.Patient, least: 0.55);

    /// <summary>A lesser one may be beaten before it has come to its last move.</summary>
    [Theory, Long, MemberData(nameof(LesserBeasts))]
    public void AlsoOfALesserOneHardlyAnythingIsMissed(string beast) => Shows(beast, Skill.Patient, least: 0.85);

    /// <summary>Every guard of a great one pays him back, and he sees little else.</summary>
    [Theory, Long, MemberData(nameof(LesserBeasts))]
    public void WhoStrikesAtEveryGuardMeetsMoreThanHalfOfIt(string beast) => Shows(beast, Skill.Defiant, least: 0.55);

    void Shows(string beast, Skill skill, double least)
    {
        Try(beast, skill, Arrival, SomeFights);
        foreach (var diary in Diaries) Terminal.Say($"{beast,-11} {diary.Shown,4:P0} {diary}");
        Assert.InRange(Diaries.Average(static diary => diary.Shown), least, 1);
    }
}
