using Content.Skae;

namespace Tests;

public class FireAnswerTests : AnswerTest
{
    public static TheoryData<string> Everybody => [.. FireFighters.All.Select(static meeting => meeting.Name)];

    [Theory, Long, MemberData(nameof(Everybody))]
    public void EverySignCanBeAnswered(string fighter) => WhoAnswersTheSignsGoesUnhurt(fighter);

    [Fact, Long]
    public void AlsoInTheMiddleOfABlow() => WhoStrikesUntilASignComesIsSeldomTooLate(FireFighters.All);
}
