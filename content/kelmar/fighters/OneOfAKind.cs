using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What tells one pirate, or crab, from the next: what he is found at, how he comes, and what he likes to do.</summary>
static class OneOfAKind
{
    /// <summary>Until somebody comes.</summary>
    public static Duel FoundAt(this Duel duel, Act pastime) => duel with { Fighter = duel.Fighter with { Sleeps = pastime } };

    /// <param name="acts">What his entrance asks of him, beyond what all of his kind can do.</param>
    public static Duel Comes(this Duel duel, Func<Battlefield, Cutscene> entrance, params Act[] acts) =>
        duel with { Begins = entrance, Fighter = duel.Fighter with { Acts = [.. duel.Fighter.Acts, .. acts] } };

    /// <summary>These, and nothing else.</summary>
    public static Duel Does(this Duel duel, params Move[][] sequences) => duel with { Rounds = [duel.Rounds[0] with { Sequences = sequences, WhenHard = [] }] };

    public static Duel Hurts(this Duel duel, float normal, float heavy) => duel with { Damage = (normal, heavy) };

    /// <summary>Until he is beaten.</summary>
    public static Duel Takes(this Duel duel, float health) => duel with { Rounds = [duel.Rounds[0] with { Health = health }] };
}
