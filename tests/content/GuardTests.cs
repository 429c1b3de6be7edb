using Content;

namespace Tests;

public class GuardTests
{
    /// <summary>How long a blade can be held that has been drawn back.</summary>
    const float Patience = 2.3f;

    /// <summary>"Don't strike!" can be obeyed by who has drawn back already: he waits, and his blow falls on a beast without a guard.</summary>
    [Fact]
    public void EachSinksBeforeAHeavyBlowHasToFall() => Assert.All(
        from meeting in Arena.Meetings
        let usual = meeting.Duel.Fighter.Manner.Guard
        from guard in meeting.Duel.Moves.OfType<Guard>().Concat(meeting.Duel.Rounds.Select(round => usual with { Lasts = round.GuardsFor }))
        select (meeting.Name, Seconds: guard.Rises.Length + guard.Lasts.Most),
        static guard => Assert.InRange(guard.Seconds, 0, Patience));
}
