using Wyrmbinder;
using static Content.HoundBlows;
using static Content.Skae.FireBlows;

namespace Content.Skae;

/// <summary>The hounds of the story. Each comes in a way of his own, and has two things that he likes best.</summary>
public static class HoundDuels
{
    /// <summary>With so much behind it that one is thrown down.</summary>
    static readonly Blow toss = Gore with { Name = "Toss", IsHeavy = true };

    /// <summary>Fire from afar, horns from near.</summary>
    public static readonly Duel First =
        (HellHound.Duel with { Damage = (13.7f, 22.4f) }).As(Scripts.RunsUp, [Spit], [Gore], [Spit, Gore.Mirrored], [Gore, Gore.Mirrored]);

    /// <summary>He has no fire left to spit. He bites, and throws himself upon who has learnt to step aside.</summary>
    public static readonly Duel Second = (HellHound.Duel with { Fighter = AshHound.Fighter, Damage = (13, 17.4f) }).As(HoundEntrances.FollowsATrack,
        [Bite], [HellHound.Slam], [Bite, Bite.Mirrored], [Bite.Mirrored, HellHound.Slam]);

    /// <summary>The one who growls low: all weight.</summary>
    public static readonly Duel Deep = (HellHound.Duel with { Damage = (14.6f, 22.4f) }).As(HoundEntrances.Stamps,
        [toss, HellHound.Slam], [Gore.AndAtOnce, toss.Mirrored], [toss.Mirrored, toss], [Gore.Mirrored.AndAtOnce, SuddenSlam]);

    /// <summary>The one who growls high: paws from both sides, and a friend.</summary>
    public static readonly Duel High =
        HellHound.WithAFriend.As(Scripts.RunsUp, [Sweep.AndAtOnce, SecondSweep.Mirrored], [Spit], [Sweep.Mirrored.AndAtOnce, SecondSweep], [Spit, Sweep]);

    /// <summary>Two balls in one breath, and the paw that one doesn't look at.</summary>
    public static readonly Duel OfThePits = (HellHound.Duel with { Damage = (12.1f, 18.2f) }).As(HoundEntrances.Blazes,
        [Spit.AndAtOnce, SpitAgain.Mirrored], [Feint.Mirrored], [Spit.Mirrored, Feint], [Feint.Mirrored, Spit.Mirrored.AndAtOnce, SpitAgain]);

    /// <summary>The last ones at the portal.</summary>
    public static readonly Duel ByTheFire = (HellHound.WithAFriend with { Damage = (12.1f, 18.1f), Fighter = HellHound.Fighter with { Sleeps = HoundEntrances.Dozes } })
        .As(HoundEntrances.GetsUp, [Bite], [Gore.AndAtOnce, SecondSweep.Mirrored], [Bite.Mirrored, Gore], [Gore.Mirrored.AndAtOnce, SecondSweep]);

    static Duel As(this Duel duel, Func<Battlefield, Cutscene> begins, params Move[][] sequences) =>
        duel with { Begins = begins, Rounds = [duel.Rounds[0] with { Sequences = sequences, WhenHard = [] }] };
}
