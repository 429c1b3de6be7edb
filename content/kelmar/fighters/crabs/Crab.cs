/*
 * Defines the lone crab from his looks to his duels, each field built from those above it: Look
 * shapes Figure, Figure goes into Icon and Fighter, Fighter into Duel, and Duel into WithFriends.
 * Static fields are set in the order of the text, so one moved above a field that it reads would
 * find it still unset. CrabBand and CrabDuels copy from here.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.CrabBlows;

namespace Content.Kelmar;

/// <summary>One claw is too large for him. He digs himself in and comes up elsewhere: step to the side on which the claw is.</summary>
public static class Crab
{
    internal static readonly CrabFigure Look = new()
    {
        Shell = 0x4A5FB4, Legs = 0x34407E, Belly = 0xE6D6B8, Claws = 0xF2E6CA, Tips = 0xD98AA6, Spots = 0x9FB4F0, Eyes = 0xFFD24A, RightClaw = 1.3f, LeftClaw = 0.55f, Stalks = 1.15f,
    };

    public static readonly Sculpt Figure = new("crab", cell: 0.02f, triangles: 5200, Look.Describe);
    public static readonly Portrait Icon = new("crab-icon", Figure) { Middle = new(0, 0.82f, 0.3f), Height = 1.1f, Yaw = 18, ShownAt = 80, IsInRing = true };

    /// <summary>
    /// The reach of each fist follows its claw: fingers end 0.87 times the size ahead of the wrist,
    /// 1.13 for the right and 0.48 for the left. Change them together with Look.
    /// </summary>
    public static readonly Measures Measures = new()
    {
        Target = ("head", new(0, 0.12f, 0.08f)), Feet = ["middleShinR", "middleShinL"],
        Fist = new(0, 0, 1.05f), LeftFist = new(0, 0, 0.45f), Snout = new(0, 0, 0.1f), Crown = new(0, 0.5f, 0), Thickness = 0.34f,
    };

    public static readonly Fighter Fighter = new(Character.ID.Crab)
    {
        Figure = Figure, Icon = Icon, Size = 1.15f, Measures = Measures, Framing = Framing.Roomy,
        Manner = Crabs.Manner with { Guard = PaysBack }, Voice = CrabCries.Voice, Strolls = 0.9f, Acts = [Crabs.Arrives], Wears = Digger.On,
    };

    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (24.7f, 41.6f), Pays = (28, 20, 0), Music = SeaMusic.Battle, Begins = CrabScenes.Arrives,
        Rounds =
        [
            new()
            {
                // WithFriends copies this round by its index and sets only Poise, so health and
                // sequences changed here change there too.
                Health = 660,
                Sequences = [[ComesUpLeft], [Scythe], [ComesUpRight], [Backhand], [Hammer]],
                WhenHard = [[Scythe.AndAtOnce, AndBack], [Backhand.AndAtOnce, AndForth]],
            },
        ],
    };

    /// <summary>With friends who stay below the sand until it is too late.</summary>
    public static readonly Duel WithFriends = Duel with
    {
        Damage = (11.7f, 19.5f), Band = (1, 2), Adds = CrabBand.Join, Rounds = [Duel.Rounds[0] with { Poise = 60 }],
    };
}
