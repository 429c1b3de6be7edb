using static Content.Kelmar.CrabBlows;
using static Content.Kelmar.CrabScenes;

namespace Content.Kelmar;

/// <summary>The crabs of the story, from the one who waves to those who come with the tide.</summary>
public static class CrabDuels
{
    /// <summary>He shows his claw, and where he goes.</summary>
    public static readonly Duel Shore = Crab.Duel.Does([Scythe], [Hammer], [Backhand], [ComesUpLeft], [ComesUpRight]);

    /// <summary>He is late, and in a hurry: up here, and down with the claw.</summary>
    public static readonly Duel LateGuest = Crab.Duel.Comes(ComesTooNear).Does([ComesUpLeft, Hammer], [Hammer], [ComesUpRight, Hammer], [ComesUpLeft, ComesUpRight]);

    /// <summary>Here nobody needs to hide. He mows, there and back.</summary>
    public static readonly Duel Pools = Crab.WithFriends.Hurts(8.3f, 13.8f).Does([Scythe.AndAtOnce, AndBack], [Hammer], [Backhand.AndAtOnce, AndForth]);

    public static readonly Duel HighTide = Crab.WithFriends.Hurts(4.4f, 7.6f).Comes(ComesTooNear)
        .Does([ComesUpRight], [Scythe.AndAtOnce, AndBack], [Hammer, ComesUpLeft], [Hammer]);
}
