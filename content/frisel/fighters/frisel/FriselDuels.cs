using Wyrmbinder;
using static Content.Frisel.FriselMoves;
using static Content.GiantBlows;

namespace Content.Frisel;

/// <summary>Frisel's three meetings with the hero. Each time he has slept less.</summary>
public static class FriselDuels
{
    /// <summary>He waits behind his arms for a blow, and pays that back at once.</summary>
    static readonly Guard lure = FriselBeast.Fighter.Manner.Guard with { Lasts = (1, 1.3f) };

    /// <summary>Dazed from his fall, he is slow. But he has the last word.</summary>
    public static readonly Duel First = new(FriselBeast.Fighter with
    {
        Sleeps = Giants.Manner.Rest, Traits = static () => [FriselBeast.Fists()],
    })
    {
        Damage = (8, 12), Pays = (0, 0, 0), Music = SnowMusic.GreatBattle, Spares = true,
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
                Health = 520, Poise = 70, BlocksOneIn = 0, Pause = (1.5f, 2.1f), KeepsOrder = true, Ends = FriselScenes.StompsOff,
                Sequences = [[Hammer with { Pace = 0.85f }], [Hook], [Hook.Mirrored], [Smash]],
            },
        ],
    };

    public static readonly Duel Second = new(FriselBeast.Fighter)
    {
        Damage = (14.6f, 22.5f), Pays = (90, 100, 1), Music = SnowMusic.GreatBattle,
        Begins = FriselEntrance.OutOfTheSnow, Adds = Snowballs.Join, AlsoKnows = SnowballMoves.All,
        Rounds =
        [
            new()
            {
                Health = 940, Poise = 70, Ends = FriselScenes.StompsOff,
                Sequences = [[Hook], [Hook.Mirrored], [Hammer], [Smash], [Ram], [lure]],
            },
        ],
    };

    public static readonly Duel Last = new(FriselBeast.Fighter with { Sleeps = LiesAwake })
    {
        Damage = (14.8f, 23.5f), Pays = (120, 150, 2), Music = SnowMusic.GreatBattle,
        Begins = FriselEntrance.FromTheFloor, Adds = Snowballs.Join, AlsoKnows = SnowballMoves.All,
        Rounds =
        [
            new()
            {
                Health = 230, Poise = 55, Pause = (1.7f, 2.7f), Ends = Scripts.Rages,
                Sequences = [[Hook], [Hammer], [Smash]],
            },
            new()
            {
                Health = 230, Poise = 55, Pause = (1.5f, 2.4f), Ends = Scripts.Rages,
                Sequences = [[Ram], [Hook.Mirrored.AndAtOnce, SecondHook], [lure]],
            },
            new()
            {
                Health = 230, Poise = 55, Pause = (1.2f, 2.1f), Breath = (0.4f, 0.8f), Ends = FriselScenes.FallsAsleep,
                Sequences = [[Hook.AndAtOnce, SecondHook.Mirrored], [Ram], [Hammer, Smash.Mirrored], [lure]],
            },
        ],
    };

    /// <summary>For the days after the story: as at their second meeting, but he is soon tired, and goes back to sleep.</summary>
    public static readonly Duel Rested = Second.AtHisOwnPace() with
    {
        Fighter = FriselBeast.WithoutRing, Damage = (15.2f, 22.6f),
        Rounds = [Second.Rounds[0] with { Health = 615, Pause = (1.7f, 2.7f), Ends = FriselScenes.FallsAsleep }],
    };
}
