using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Who a fighter is, and what follows from that alone.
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

    public ID id;
    /// <summary>The key of the name above his health bar, if that is not his id.</summary>
    public string nameKey = "";
    /// <summary>His picture beside that bar. Without one it is that of his kind.</summary>
    public SpriteName? Icon;

    public bool isBoss => id is ID.Frisel or ID.BlackWolf or ID.GoblinChief or ID.FishPirateCaptain or ID.CrabBoss or ID.Kelmar or ID.Skae
        or ID.HellHoundBoss or ID.EternalKnightBoss;

    public bool WeakToFire =>
        id is ID.Frisel or ID.BlackWolf or ID.HungryWolf or ID.IceMarauder or ID.GoblinChief or ID.Crab or ID.CrabBoss;

    public bool WeakToIce =>
        id is ID.HungryWolf or ID.FishPirate or ID.FishPirateCaptain or ID.Kelmar or ID.FishCorsair or ID.Skae or ID.HellHound
        or ID.DailyFishPirate or ID.DailyCorsair or ID.DailyHellHound;

    /// <summary>The name above a health bar. Lesser enemies come in five strengths.</summary>
    public string CharacterName => (nameKey == "" ? GetNameFromID(id) : LocalizationsManager.GetLocaleString(nameKey))
        + (isBoss ? "" : $" Lv {(int?)currentBattleData?.Difficulty + 1}");

    /// <summary>The name of a kind of fighter in the player's language.</summary>
    public static string GetNameFromID(ID id) => LocalizationsManager.GetLocaleString($"{EverydayID(id)}");

    /// <summary>The English name, which does not depend on the player's language.</summary>
    public static string GetNameFromIDForOmniata(ID id) => LocalizationsManager.GetLocaleStringWithLocale("en", $"{EverydayID(id)}");

    /// <summary>Where a rune's effect sits on the fighter, seen from him.</summary>
    public Vector3 GetRuneFxOffset => id switch
    {
        ID.Frisel => new(0.118f, 2.54f, 1.35f),
        ID.BlackWolf or ID.RunicWolf or ID.HungryWolf or ID.HellHound or ID.HellHoundBoss or ID.DailyRunicWolf or ID.DailyHellHound =>
            new(-2, 0.11f, 0),
        ID.IceMarauder or ID.GoblinChief or ID.IceMarauderRanger or ID.DailyMarauderRanger => new(-0.537f, 0.044f, 0.3f),
        ID.Crab or ID.CrabBoss => new(0.032f, 1.061f, 0.786f),
        ID.Kelmar => new(0.103f, -2.5f, 2.511f),
        ID.Skae => new(-2.68f, -1.41f, 0),
        ID.IceGolem or ID.DailyIceGolem => new(-0.156f, 0.0666f, 0.886f),
        ID.VampireBat or ID.Mosquito or ID.BlueMosquito or ID.FlameBat or ID.Undefined or ID.Jory or ID.Ysolde => default,
        _ => new(0.084f, 1.281f, 0.215f),
    };

    // The enemies of daily tasks are those of every day.
    static ID EverydayID(ID id) => id switch
    {
        ID.DailyRunicWolf => ID.RunicWolf,
        ID.DailyMarauderRanger => ID.IceMarauderRanger,
        ID.DailyFishPirate => ID.FishPirate,
        ID.DailyCorsair => ID.FishCorsair,
        ID.DailyHellHound => ID.HellHound,
        ID.DailyIceGolem => ID.IceGolem,
        ID.DailyEternalHunter => ID.EternalHunter,
        _ => id,
    };
}
