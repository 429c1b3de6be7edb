/*
 * Builds the pirate with the cutlass and his duels from the body, moves and arms that the pirates
 * share. Duel is the pattern and the others are copies with a few values changed. Static fields
 * are set from the top down, so each has to stand below the one it copies.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.PirateMoves;

namespace Content.Kelmar;

/// <summary>A fish in boots. He parries, and whoever strikes at that gets a boot.</summary>
public static class FishPirate
{
    /// <summary>
    /// The body is the deckhand's too; only the colours and the bandana, in place of a woollen hat,
    /// tell them apart.
    /// </summary>
    public static readonly Sculpt Figure = new("fish-pirate", cell: 0.011f, triangles: 5400, static s =>
    {
        PirateFigure.Describe(s, scales: 0xB5568E, darkScales: 0x7E3470, stripe: 0x2F4C86);
        PirateFigure.Bandana(s);
    });

    public static readonly Portrait Icon = FishBody.Icon("fish-pirate-icon", Figure);

    public static readonly Fighter Fighter = new(Character.ID.FishPirate)
    {
        DailyId = Character.ID.DailyFishPirate,
        Figure = Figure, Icon = Icon, Size = 1.4f, Measures = FishBody.Measures, Framing = Framing.Close,
        Manner = PirateMoves.Manner, Voice = PirateCries.Voice, Wears = PirateArms.GiveCutlass,
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (13, 19.5f), Pays = (28, 20, 0), Music = SeaMusic.PiratesBattle, Adds = PirateArms.ShortenWhileHeGuards,
        Rounds =
        [
            new()
            {
                // Gentle takes over this round alone, as Rounds[0], so a second one added here
                // would not reach it.
                Health = 725, Poise = 90, Pause = (1.3f, 2), Breath = (1, 1.3f),
                Sequences = [[Slash], [Cleave], [Backslash], [Parry], [Slash.AndAtOnce, AndBack], [Kick]],
            },
        ],
    };

    /// <summary>
    /// Join takes the place of the Adds in Duel, and therefore calls
    /// PirateArms.ShortenWhileHeGuards itself.
    /// </summary>
    public static readonly Duel WithAFriend = Duel with { Damage = (13, 19.5f), Band = (1, 1), Adds = Deckhands.Join };

    public static readonly Duel WithTwoFriends = WithAFriend with { Band = (2, 2) };

    /// <summary>For a daily task, which finds him at his worst.</summary>
    public static readonly Duel Again = Duel with { Damage = (9.6f, 14.3f) };

    /// <summary>For a hero who can hardly stand.</summary>
    public static readonly Duel Gentle = Duel with { Damage = (8.5f, 11.3f), Rounds = [Duel.Rounds[0] with { Health = 1430 }] };
}
