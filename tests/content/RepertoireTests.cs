namespace Tests;

/// <summary>Whoever meets a great beast gets to know all of it, however he fights.</summary>
public class RepertoireTests : BalanceTest
{
    const int SomeFights = 6;

    public static TheoryData<string> GreatBeasts =>
        ["Ulgrot", "Satchel", "IceGolem", "Murkjaw", "Frisel", "TitanCrab", "Reefgrin", "Kelmar", "EternalKing", "Specter", "Skae"];

    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void WhoStrikesAtEveryGuardMeetsItAll(string beast) => ShowsAllItCanDo(beast, Skill.Defiant);

    [Theory, Long, MemberData(nameof(GreatBeasts))]
    public void SoDoesWhoWaits(string beast) => ShowsAllItCanDo(beast, Skill.Patient);

    void ShowsAllItCanDo(string beast, Skill skill)
    {
        var diaries = new List<FightDiary>();
        Try(beast, skill, Arrival, SomeFights, begins: () =>
        {
            diaries.Add(new());
            Battle.Owner.Add(diaries[^1]);
        });
        foreach (var diary in diaries) Terminal.Say($"{beast,-11} {diary.Shown,4:P0} {diary}");
        // Chance may spare him one of its moves, but not often.
        Assert.InRange(diaries.Average(static diary => diary.Shown), 0.93, 1);
        Assert.All(diaries, static diary => Assert.InRange(diary.Shown, 0.75, 1));
        Assert.All(diaries, static diary => Assert.InRange(diary.MostPaidBackInARow, 0, 2));
    }
}
