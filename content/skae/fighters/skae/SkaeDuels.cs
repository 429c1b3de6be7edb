using static Content.Skae.FireMoves;
using static Content.Skae.SkaeBlows;

namespace Content.Skae;

/// <summary>Skae's three meetings with the hero, and the days after them.</summary>
public static class SkaeDuels
{
    /// <summary>She waits behind her wings for a blow, and pays that back at once.</summary>
    static readonly Guard lure = SkaeMoves.Manner.Guard with { Lasts = (1, 1.3f), Counter = Retort };

    /// <summary>She only wants to know what it is that shines there.</summary>
    public static readonly Duel First = new(SkaeBeast.Fighter)
    {
        Damage = (11.5f, 14.8f), Pays = (0, 0, 0), Music = FireMusic.Battle,
        Begins = SkaeScenes.TakesWing, Adds = ThrownFire.Join,
        Rounds =
        [
            new()
            {
                Health = 850, Poise = 35, Pause = (1.4f, 2.1f), Ends = SkaeScenes.CarriesHimOff,
                Sequences = [[WingSweep], [WingSweep.Mirrored], [Rake], [FromTheWing], [Dive], [FromTheWing.Mirrored], [lure]],
            },
        ],
    };

    /// <summary>The same at the edge of the ridge, where she keeps what she has caught.</summary>
    internal static readonly Duel Told = First.Ending(SkaeScenes.CarriesHimAway) with { Begins = SkaeScenes.TakesWingAtTheEdge };

    public static readonly Duel Second = new(SkaeBeast.Tired)
    {
        Damage = (13.4f, 19), Pays = (110, 120, 1), Music = FireMusic.Battle,
        Begins = SkaeScenes.TakesWingInTheDusk, Adds = ThrownFire.Join,
        Rounds =
        [
            new()
            {
                Health = 1090, Poise = 70, Ends = SkaeScenes.TheRingCracks,
                Sequences =
                [
                    [WingSweep.AndAtOnce, SecondSweep.Mirrored], [Rake.Mirrored], [FromTheWing.AndAtOnce, AndAnother.Mirrored],
                    [Dive], [PastHim], [AllAtOnce], [lure],
                ],
            },
        ],
    };

    public static readonly Duel Last = new(SkaeBeast.Wild)
    {
        Damage = (9.4f, 16.7f), Pays = (130, 160, 2), Music = FireMusic.GreatBattle,
        Begins = SkaeScenes.TakesWingForTheLastTime, Adds = LastArrows.Join,
        Rounds =
        [
            new()
            {
                Health = 435, Poise = 60, Ends = Scripts.Rages,
                Sequences = [[WingSweep], [Rake], [FromTheWing.AndAtOnce, AndAnother.Mirrored], [Dive], [lure]],
            },
            new()
            {
                Health = 515, Poise = 60, Pause = (0.9f, 1.5f), Breath = (0.4f, 0.8f), Ends = SkaeScenes.GoesOut,
                Sequences =
                [
                    [Feint.AndAtOnce, SecondSweep.Mirrored], [Rake.Mirrored], [FromTheWing.Mirrored.AndAtOnce, AndAnother, PastHim], [AllAtOnce], [lure],
                ],
            },
        ],
    };

    /// <summary>For the days after the story: a bad night, and she has caught fire again.</summary>
    public static readonly Duel Daily = Second with
    {
        Fighter = SkaeBeast.Fighter, Damage = (7, 11), Begins = SkaeScenes.TakesWing,
        Rounds = [Second.Rounds[0] with { Health = 785, Ends = SkaeScenes.GoesOut }],
    };
}
