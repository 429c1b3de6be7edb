using Engine;
using static Content.Skae.FireMoves;
using static Content.Skae.SkaeBlows;

namespace Content.Skae;

/// <summary>Skae's three meetings with the hero, and the days after them.</summary>
public static class SkaeDuels
{
    /// <summary>Room for a short heavy blow. She is behind her wings again when a long one comes that was begun without looking.</summary>
    static readonly Between pause = (1.4f, 1.7f), guardsFor = (1.8f, 2), breath = (0.2f, 0.4f);

    /// <summary>She only wants to know what it is that shines there.</summary>
    public static readonly Duel First = new(SkaeBeast.Fighter)
    {
        Damage = (17.9f, 23.1f), Pays = (0, 0, 0), Music = FireMusic.Battle,
        Begins = SkaeScenes.TakesWing, Adds = ThrownFire.Join,
        Rounds =
        [
            new()
            {
                Health = 920, Poise = 70, Ends = SkaeScenes.CarriesHimOff,
                Sequences = [[WingSweep], [WingSweep.Mirrored], [Rake], [FromTheWing], [Dive], [FromTheWing.Mirrored]],
            },
        ],
    };

    /// <summary>The same at the edge of the ridge, where she keeps what she has caught.</summary>
    internal static readonly Duel Told = First.Ending(SkaeScenes.CarriesHimAway) with { Begins = SkaeScenes.TakesWingAtTheEdge };

    public static readonly Duel Second = new(SkaeBeast.Tired)
    {
        Damage = (18.9f, 26.9f), Pays = (110, 120, 1), Music = FireMusic.Battle,
        Begins = SkaeScenes.TakesWingInTheDusk, Adds = ThrownFire.Join,
        Rounds =
        [
            new()
            {
                Health = 1300, Poise = 70, Pause = pause, GuardsFor = guardsFor, Breath = breath, Ends = SkaeScenes.TheRingCracks,
                Sequences =
                [
                    [WingSweep.AndAtOnce, SecondSweep.Mirrored], [Rake.Mirrored], [FromTheWing.AndAtOnce, AndAnother.Mirrored],
                    [Dive], [PastHim], [AllAtOnce],
                ],
            },
        ],
    };

    public static readonly Duel Last = new(SkaeBeast.Wild)
    {
        Damage = (15.5f, 27.3f), Pays = (130, 160, 2), Music = FireMusic.GreatBattle,
        Begins = SkaeScenes.TakesWingForTheLastTime, Adds = LastArrows.Join,
        Rounds =
        [
            new()
            {
                Health = 440, Poise = 75, Pause = pause, GuardsFor = guardsFor, Breath = breath, Ends = Scripts.Rages,
                Sequences = [[WingSweep], [Rake], [FromTheWing.AndAtOnce, AndAnother.Mirrored], [Dive]],
            },
            new()
            {
                Health = 650, Poise = 75, Pause = pause, GuardsFor = guardsFor, Breath = breath, Ends = SkaeScenes.GoesOut,
                Sequences =
                [
                    [Feint.AndAtOnce, SecondSweep.Mirrored], [Rake.Mirrored], [FromTheWing.Mirrored.AndAtOnce, AndAnother, PastHim], [AllAtOnce],
                ],
            },
        ],
    };

    /// <summary>For the days after the story: a bad night, and she has caught fire again.</summary>
    public static readonly Duel Daily = Second with
    {
        Fighter = SkaeBeast.Fighter, Damage = (14, 21), Begins = SkaeScenes.TakesWing,
        Rounds = [Second.Rounds[0] with { Health = 865, Ends = SkaeScenes.GoesOut }],
    };
}
