/*
 * Tries every sea meeting by name with a player who answers the signs, then the whole list with
 * one who strikes until a sign comes.
 */
using Content.Kelmar;

namespace Tests;

public class SeaAnswerTests : AnswerTest
{
    public static TheoryData<string> Everybody => [.. SeaFighters.All.Select(static meeting => meeting.Name)];

    [Theory, Long, MemberData(nameof(Everybody))]
    public void EverySignCanBeAnswered(string fighter) => WhoAnswersTheSignsGoesUnhurt(fighter);

    [Fact, Long]
    public void AlsoInTheMiddleOfABlow() => WhoStrikesUntilASignComesIsSeldomTooLate(SeaFighters.All);
}
