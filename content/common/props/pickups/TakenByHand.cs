using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>On a pick-up: whoever stands beside it bows for it; to all others it flies.</summary>
sealed class TakenByHand : Component
{
    const float Longest = 4;

    // He bows where he stands: steps might lead him into a fight.
    static readonly Craft picks = Crafts.Picks with { Reach = 1.7f };

    /// <summary>What is seen until his hand is there.</summary>
    public SceneObject? Lying;

    int taps;

    void OnCollect()
    {
        // He would take the finger's aim along with him.
        if (++taps % Math.Max(1, Get<Collectable>()!.NumTaps) != 0) return;
        if (Effects.AddCachedEffect(Owner.Position, Lying, Longest, cache: true, Owner.Rotation)?.Get<IntoHisHand>() is not { } thing) return;
        if (Hands.OfThePlayer is { IsCalledAway: false } hands && Vector3.Distance(hands.Owner.Position, Owner.Position) < picks.Reach)
            hands.Do(new(picks, Owner.Position, From: null, Begins: static () => { }, thing.Go, thing.Go));
        else thing.Go();
    }
}
