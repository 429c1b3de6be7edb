using static Content.Kelmar.CrabBlows;
using static Content.Kelmar.CrabScenes;

namespace Content.Kelmar;

/// <summary>The crabs of the story, from the one who waves to those who come with the tide.</summary>
public static class CrabDuels
{
    /// <summary>He shows his claw, and where he goes.</summary>
    public static readonly Duel Shore = Crab.Duel.Does([Scythe], [Hammer], [Backhand], [ComesUpLeft], [ComesUpRight]);

    /// <summary>
    /// He is late, and then in a hurry: up here, down with the claw, and into his shell. Who has a better sword by then draws back while
    /// he is on his way, and is through with him at one blow.
    /// </summary>
    public static readonly Duel LateGuest = Crab.Duel.Hurts(31.2f, 37.7f).Comes(ComesTooNear) with
    {
        Rounds =
        [
            new()
            {
                Health = 745, Poise = 105, Pause = (0.1f, 0.3f), KeepsOrder = true,
                Sequences = [[ComesLate, PaysBack, Hammer, PaysBack], [ComesUpRight, PaysBack, Hammer, PaysBack], [ComesUpLeft, PaysBack, ComesUpRight, PaysBack]],
            },
        ],
    };

    /// <summary>Here nobody needs to hide. He mows, there and back.</summary>
    public static readonly Duel Pools = Crab.WithFriends.Hurts(15.6f, 25.4f).Takes(health: 760).Does([Scythe.AndAtOnce, AndBack], [Hammer], [Backhand.AndAtOnce, AndForth]);

    public static readonly Duel HighTide = Crab.WithFriends.Hurts(8.5f, 14.6f).Comes(ComesTooNear)
        .Does([ComesUpRight], [Scythe.AndAtOnce, AndBack], [Hammer, ComesUpLeft], [Hammer]);
}
