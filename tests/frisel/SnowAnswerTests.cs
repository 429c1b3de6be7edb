/*
 * Runs the inherited answer tests against the fighters in SnowFighters.All, one by one by name and
 * then all together in a single test.
 */
using Content.Frisel;

namespace Tests;

public class SnowAnswerTests : AnswerTest
{
    public static TheoryData<string> Everybody => [.. SnowFighters.All.Select(static meeting => meeting.Name)];

    [Theory, Long, MemberData(nameof(Everybody))]
    public void EverySignCanBeAnswered(string fighter) => WhoAnswersTheSignsGoesUnhurt(fighter);

    [Fact, Long]
    public void AlsoInTheMiddleOfABlow() => WhoStrikesUntilASignComesIsSeldomTooLate(SnowFighters.All);
}
