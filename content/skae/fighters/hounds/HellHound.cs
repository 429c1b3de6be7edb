using Workshop;
using Wyrmbinder;
using static Content.HoundBlows;
using static Content.Skae.FireBlows;

namespace Content.Skae;

/// <summary>Embers under a crust. He springs back and spits fire down the middle: whoever steps out of its way is safe.</summary>
public static class HellHound
{
    public static readonly Sculpt Figure = new("hell-hound", cell: 0.014f, triangles: 5200, new Cinderhound(Flame.Hot).Describe);

    public static readonly Portrait Icon = Cinderhound.Icon("hell-hound-icon", Figure);

    static readonly Guard guard = HoundWays.OfStone.Guard with { Counter = SuddenSlam };

    public static readonly Fighter Fighter = new(Character.ID.HellHound)
    {
        DailyId = Character.ID.DailyHellHound,
        Figure = Figure, Icon = Icon, Size = 1.5f, Measures = Cinderhound.Measures, Framing = Framing.Roomy,
        Manner = HoundWays.OfStone with { Guard = guard }, Voice = HoundCries.Voice, Burst = Flame.Hot.Blaze("HoundBurst", size: 0.9f),
        Wears = static body => Coals.Light(body, Flame.Hot), Skin = Coals.Skin,
        Acts = HoundEntrances.All,
    };

    public static readonly Blow Slam = HoundBlows.Slam with { Bursts = 2.1f };

    public static readonly Duel Duel = new(Fighter)
    {
        Adds = Fire.Join,
        Damage = (13, 19.5f), Pays = (26, 20, 0), Music = HoundsMusic.Battle,
        Rounds =
        [
            new()
            {
                Health = 790,
                Sequences = [[Spit], [Gore, Spit], [Gore.Mirrored, Slam], [Gore, Gore.Mirrored], [Spit, Gore.Mirrored]],
                WhenHard = [[Spit.AndAtOnce, SpitAgain], [Gore.AndAtOnce, SecondSweep.Mirrored]],
            },
        ],
    };

    /// <summary>For a daily task, which doubles what he does to the hero.</summary>
    public static readonly Duel Again = Duel with { Damage = (10.4f, 15.6f) };

    /// <summary>With one of the young at his side, who is also to be answered: so he takes more time himself.</summary>
    public static readonly Duel WithAFriend = Duel with
    {
        Band = (1, 1),
        Adds = YoungHounds.Join,
        Damage = (14.3f, 21.3f),
        Rounds = [Duel.Rounds[0] with { Health = 925, GuardsOneIn = 1, Pause = (1.5f, 1.9f), Breath = (1.3f, 1.7f) }],
    };

    /// <summary>The young one has grown, and both are at their worst.</summary>
    public static readonly Duel GrownUp = WithAFriend with { Damage = (9.4f, 14) };

    public static readonly Duel InAPack = WithAFriend with { Band = (2, 2) };
}
