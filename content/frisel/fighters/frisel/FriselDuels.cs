using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Content.GiantBlows;

namespace Content.Frisel;

/// <summary>Frisel's three meetings with the hero. Each time he has slept less.</summary>
public static class FriselDuels
{
    /// <summary>He waits behind his arms for a blow, and pays that back at once, with one arm or the other.</summary>
    static readonly Guard lure = FriselBeast.Fighter.Manner.Guard with { Lasts = (1.4f, 1.8f) }, otherLure = lure.Each[1];

    /// <summary>Dazed from his fall, he is slow. But he has the last word.</summary>
    public static readonly Duel First = new(FriselBeast.Fighter with
    {
        Sleeps = Giants.Manner.Rest, Traits = static () => [FriselBeast.Fists()],
    })
    {
        Damage = (10.4f, 15.6f), Pays = (0, 0, 0), Music = SnowMusic.GreatBattle, Spares = true,
        Begins = FriselScenes.TurnsOnThem,
        AlsoKnows = SnowballMoves.All,
        Adds = static (field, battle) =>
        {
            battle.Owner.Add(new FightLesson());
            Snowballs.EndWithOne(field, battle);
        },
        Rounds =
        [
            new()
            {
                Health = 570, Poise = 70, BlocksOneIn = 0, Pause = (1.5f, 2.1f), KeepsOrder = true, Ends = FriselScenes.StompsOff,
                Sequences = [[Hammer with { Pace = 0.85f }], [Hook], [Hook.Mirrored], [Smash]],
            },
        ],
    };

    public static readonly Duel Second = new(FriselBeast.Fighter)
    {
        Damage = (23.4f, 36), Pays = (90, 100, 1), Music = SnowMusic.GreatBattle,
        Begins = FriselEntrance.OutOfTheSnow, Adds = Snowballs.Join, AlsoKnows = SnowballMoves.All,
        Rounds =
        [
            new()
            {
                Health = 1040, Poise = 70, Pause = (1, 1.5f), Ends = FriselScenes.StompsOff,
                // Whom a heavy blow has thrown down must not get up to a full charge.
                Sequences = [[Hook], [Hook.Mirrored], [Smash], [Hammer, Hook.Mirrored], [Ram, Smash.Mirrored]],
            },
        ],
    };

    public static readonly Duel Last = new(FriselBeast.Fighter with { Sleeps = LiesAwake })
    {
        Damage = (22, 36), Pays = (120, 150, 2), Music = SnowMusic.GreatBattle,
        Begins = FriselEntrance.FromTheFloor, Adds = Snowballs.Join, AlsoKnows = SnowballMoves.All,
        Rounds =
        [
            new()
            {
                // He begins with a blow: after a guard there would be time for a full charge, and one of those ends a round.
                Health = 255, Poise = 55, Pause = (0.6f, 0.9f), GuardsOneIn = 0, KeepsOrder = true, Ends = Scripts.Rages,
                Sequences = [[Hammer, Hook], [lure, Smash], [otherLure, Hook.Mirrored]],
            },
            new()
            {
                Health = 255, Poise = 55, Pause = (1.1f, 1.6f), GuardsFor = (1.3f, 1.7f), KeepsOrder = true, Ends = Scripts.Rages,
                Sequences = [[Hook.Mirrored.AndAtOnce, SecondHook], [Ram, Smash.Mirrored]],
            },
            new()
            {
                Health = 255, Poise = 55, Pause = (1.1f, 1.6f), GuardsFor = (1.3f, 1.7f), Breath = (0.4f, 0.8f), Ends = FriselScenes.FallsAsleep,
                Sequences = [[Hook.AndAtOnce, SecondHook.Mirrored], [Ram, Hook], [Hammer, Smash.Mirrored]],
            },
        ],
    };

    /// <summary>For the days after the story: as at their second meeting, but he is soon tired, and goes back to sleep.</summary>
    public static readonly Duel Rested = Second.AtHisOwnPace() with
    {
        Fighter = FriselBeast.WithoutRing, Damage = (23, 34.3f),
        Rounds = [Second.Rounds[0] with { Health = 705, Ends = FriselScenes.FallsAsleep }],
    };
}
