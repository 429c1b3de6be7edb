using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>On a pick-up: whoever stands goes there and bows for it; to a runner it flies.</summary>
sealed class TakenByHand : Component
{
    const float Longest = 4, ArmsLength = 1.7f;

    /// <summary>What is seen until his hand is there.</summary>
    public SceneObject? Lying;

    int taps;

    void OnCollect()
    {
        // He would take the finger's aim along with him.
        if (++taps % Math.Max(1, Get<Collectable>()!.NumTaps) != 0) return;
        if (Effects.AddCachedEffect(Owner.Position, Lying, Longest, cache: true, Owner.Rotation)?.Get<IntoHisHand>() is not { } thing) return;
        if (Hands.OfThePlayer is { IsCalledAway: false } hands) hands.Do(new(Crafts.Picks, Owner.Position, From: null, Begins: static () => { }, thing.Go, thing.Go) { Within = ArmsLength });
        else thing.Go();
    }
}
