using Engine;
using static Content.Kelmar.KelmarMoves;

namespace Content.Kelmar;

/// <summary>Kelmar's three meetings with the hero.</summary>
public static class KelmarDuels
{
    /// <summary>He waits behind his frill for a blow, and pays that back at once.</summary>
    static readonly Guard lure = Counters with { Lasts = (1, 1.3f) };

    /// <summary>He only comes to see who is splashing. From the shallows, until it gets deep.</summary>
    public static readonly Duel First = new(KelmarBeast.Fighter)
    {
        Damage = (24.7f, 35.8f), Pays = (40, 50, 0), Music = SeaMusic.GreatBattle, IsMoored = true,
        Begins = KelmarScenes.ComesUp, Adds = Chase.Join, AlsoKnows = InTheWater,
        Rounds =
        [
            new Round
            {
                Health = 1900, Poise = 60, Ends = KelmarScenes.LosesInterest,
                Sequences = [[Snap], [Plunge], [Lash], [Snap.Mirrored]], KeepsOrder = true,
            }.TakesHisTime(),
        ],
    };

    /// <summary>On Tobric's boat. It is a good boat, but not that good.</summary>
    public static readonly Duel Second = new(KelmarBeast.Fighter)
    {
        Damage = (11.7f, 16.9f), Pays = (0, 0, 0), Music = SeaMusic.GreatBattle, IsMoored = true, Spares = true,
        Begins = KelmarScenes.ComesUp, Adds = Wrecking.Join, AlsoKnows = [Sweep],
        Rounds =
        [
            new()
            {
                Health = 1375, Poise = 80, Pause = (1.3f, 2.1f),
                Sequences = [[Snap], [Snap.Mirrored], [Lash], [Lash.Mirrored], [Plunge], [Snap.Mirrored.AndAtOnce, SecondSnap], [lure]],
            },
        ],
    };

    /// <summary>On Reefgrin's.</summary>
    public static readonly Duel Last = new(KelmarBeast.Fighter)
    {
        Damage = (19, 30), Pays = (120, 150, 2), Music = SeaMusic.GreatBattle, IsMoored = true,
        Begins = KelmarScenes.ComesUpForTheLastTime, AlsoKnows = AtTheBoat,
        Adds = static (field, battle) =>
        {
            // Both ends of the boat are for Jory, and what shows him there shows nobody amidships. He holds on to the mast.
            var her = StandIn.For(Ysolde.Create("Ysolde on Reefgrin's boat", new(0.95f, 0.2f, -0.15f), 0, "Ysolde_Idle"));
            Aboard.Launch(field, battle, Hulls.Reefgrins, Tobric.Create(new(-0.75f, 0.2f, 0.45f), 60, "Tobric on Reefgrin's boat"), her);
            Jaws.Join(field, battle, [], [50], [55]);
        },
        Rounds =
        [
            new Round
            {
                Health = 400, Poise = 70, Ends = KelmarScenes.SwimsRound,
                Sequences = [[Snap], [Snap.Mirrored], [Plunge], [Lash]],
            }.TakesHisTime(),
            new Round
            {
                Health = 370, Poise = 70, Ends = KelmarScenes.SwimsRound,
                Sequences = [[Snap.AndAtOnce, SecondSnap.Mirrored], [Plunge], [Lash.Mirrored]],
            }.TakesHisTime(),
            new Round
            {
                Health = 370, Poise = 70, Ends = KelmarScenes.FallsAsleep,
                Sequences =
                [
                    [Snap.AndAtOnce, SecondSnap.Mirrored],
                    [Snap.Mirrored.AndAtOnce, SecondSnap, Plunge],
                    [Lash, Lash.Mirrored],
                ],
            }.TakesHisTime(),
        ],
    };

    /// <summary>For the days after the story: rested, and no better for it. Then he goes back to sleep.</summary>
    public static readonly Duel Again = Last with
    {
        Fighter = KelmarBeast.WithoutRing, Damage = (19.5f, 30.6f), Pays = (90, 100, 1), Begins = KelmarScenes.ComesUp,
        Adds = static (field, battle) =>
        {
            Aboard.Launch(field, battle, Hulls.Reefgrins);
            Jaws.Join(field, battle, [55]);
            // Faster than his own strike, nobody but a master could step aside.
            battle.HellAccelerateAnim = false;
        },
        Rounds =
        [
            new Round
            {
                Health = 845, Poise = 40, Ends = KelmarScenes.FallsAsleep,
                Sequences = [[Snap], [Snap.Mirrored], [Plunge], [Lash]],
            }.TakesHisTime(),
        ],
    };
}
