namespace Wyrmbinder;

// Who a fighter is.
public sealed partial class Character
{
    /// <summary>The names are keys of the texts.</summary>
    public enum ID
    {
        Undefined, Jory, Ysolde, Frisel, BlackWolf, RunicWolf, HungryWolf, IceMarauder, GoblinChief, IceMarauderRanger, FishPirate,
        FishPirateCaptain, Crab, CrabBoss, Kelmar, FishCorsair, Skae, HellHound, HellHoundBoss, EternalKnight, EternalKnightBoss,
        DailyRunicWolf, DailyMarauderRanger, DailyFishPirate, DailyCorsair, VampireBat, Mosquito, BlueMosquito, FlameBat, IceGolem,
        DailyIceGolem, DailyHellHound, EternalHunter, DailyEternalHunter,
    }

    /// <summary>A side that is dodged to, or that a blow reaches.</summary>
    public enum EvadeDirections { Left, Right, Center, LeftOrRight, None }
}
