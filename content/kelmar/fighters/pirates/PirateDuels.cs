using static Content.Kelmar.PirateEntrances;
using static Content.Kelmar.PirateMoves;

namespace Content.Kelmar;

/// <summary>The fish in boots of the story. Most are busy with something else when somebody comes, and each has two things that he likes best.</summary>
public static class PirateDuels
{
    static readonly Blow lightly = Kick with { Dents = 1 };

    /// <summary>The first one shows one thing after the other.</summary>
    public static readonly Duel Beachcomber = FishPirate.Duel.Hurts(15.1f, 21.8f).Does([Slash], [Kick], [Backslash], [Cleave], [Parry]);

    /// <summary>He strikes twice. Tar sticks, and so does he.</summary>
    public static readonly Duel TarBoiler = FishPirate.WithAFriend.Hurts(18.9f, 27.9f).Takes(health: 845).Does([Slash.AndAtOnce, AndBack], [Cleave], [Kick], [Slash, Cleave]);

    /// <summary>Fished up, and not amused. He kicks whoever has just stepped aside.</summary>
    public static readonly Duel Bather = FishPirate.Duel.Hurts(20.8f, 30.8f).Takes(health: 825).FoundAt(Flops).Comes(FlipsToHisFeet, GetsUp)
        .Does([Slash, Kick], [Cleave], [Backslash], [Cleave, Slash]);

    /// <summary>Up to his gills in other people's bags. For a hero who can hardly stand.</summary>
    public static readonly Duel Salvager = FishPirate.Gentle.FoundAt(Rummages).Comes(IsCaught, TurnsRound)
        .Does([Slash], [Backslash], [Cleave], [Slash, Cleave]);

    /// <summary>He waits for others to make the mistake.</summary>
    public static readonly Duel ToothPicker = FishPirate.WithAFriend.Hurts(15.7f, 23.3f).FoundAt(PicksHisTeeth).Comes(TakesHisTime)
        .Does([Parry], [Backslash, Parry], [Slash.AndAtOnce, AndBack], [Cleave], [Kick]);

    /// <summary>All boots. Whoever has sworn not to step aside can stand his ground before him, behind a shield.</summary>
    public static readonly Duel Kicker = FishPirate.Duel.Does([lightly], [lightly, lightly], [Parry]);

    /// <summary>All blade. Whoever has lent his shield to somebody can step aside from everything.</summary>
    public static readonly Duel Fencer = FishPirate.Duel.Does([Slash], [Backslash], [Cleave], [Slash.AndAtOnce, AndBack]);
}
