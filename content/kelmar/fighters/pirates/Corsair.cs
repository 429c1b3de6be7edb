/*
 * Builds the corsair from the sculpt in CorsairFigure and the blows in CorsairMoves: figure,
 * portrait, fighter, then duel, each resting on the one before. Static fields are set from the top
 * down, so that order has to stay. Again and WithAFriend are copies of Duel made by "with", so a
 * change to its health, pauses or sequences reaches them too.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Kelmar.CorsairMoves;

namespace Content.Kelmar;

/// <summary>A swordfish whose nose is the sword. That leaves both his hands free for bombs.</summary>
public static class Corsair
{
    public static readonly Sculpt Figure = new("corsair", cell: 0.011f, triangles: 5400, CorsairFigure.Describe);

    public static readonly Portrait Icon = new("corsair-icon", Figure) { Middle = new(0.02f, 1.06f, 0.2f), Height = 1.04f, Yaw = 34, ShownAt = 80, IsInRing = true };

    public static readonly Fighter Fighter = new(Character.ID.FishCorsair)
    {
        DailyId = Character.ID.DailyCorsair,
        Figure = Figure, Icon = Icon, Size = 1.45f, Framing = Framing.Close,
        Measures = FishBody.Measures with { Fist = new(0, -0.1f, 0), Snout = new(0, 0.225f, 0.86f), Crown = new(0, 0.74f, 0), Thickness = 0.08f },
        Manner = CorsairMoves.Manner with { Guard = Counters }, Voice = PirateCries.SharpVoice, Strolls = 1.5f,
        Wears = static body => body.Add(new MinionGfxHider { weaponToHide = PirateArms.GiveBomb(body, "handL") }),
    };

    /// <summary>
    /// Adds is one value and not a list: WithAFriend puts Deckhands.JoinOnHisRight in place of
    /// Bombs.ForHim, and that method has to see to his own bombs as well.
    /// </summary>
    public static readonly Duel Duel = new(Fighter)
    {
        Damage = (19.5f, 29.2f), Pays = (34, 26, 0), Music = SeaMusic.PiratesBattle, Adds = Bombs.ForHim,
        Rounds =
        [
            new()
            {
                // RakeBack winds up from Pointing(-1, 0, 0.95), the pose in which Rake's strike
                // ends. Behind another blow his nose would jump there.
                Health = 860, Pause = (1.2f, 1.8f), Breath = (1, 1.3f),
                Sequences = [[Lob, Thrust], [Rake], [Lob, Rake.Mirrored], [Thrust.Mirrored], [Lob, Thrust.Mirrored], [Rake.AndAtOnce, RakeBack]],
            },
        ],
    };

    /// <summary>For a daily task, which finds him at his worst.</summary>
    public static readonly Duel Again = Duel with { Damage = (8.8f, 13.5f) };

    /// <summary>Somebody has to carry the other bombs.</summary>
    public static readonly Duel WithAFriend = Duel with
    {
        Fighter = Fighter with { Manner = CorsairMoves.Manner with { Guard = Counters with { Counter = Pierce, OtherCounter = null } } },
        Damage = (12.3f, 18.2f), Band = (1, 1), Adds = Deckhands.JoinOnHisRight,
    };
}
