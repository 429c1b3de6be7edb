using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Something to tap that is worked at: whoever stands goes there and does it, and only then does the thing hear of the tap.</summary>
public sealed class ByHand : Component
{
    public required Craft Craft;
    public required string Handler;

    /// <summary>Makes a thing that is tapped one that is worked at.</summary>
    public static SceneObject Make(SceneObject thing, Craft craft)
    {
        var tap = thing.Get<OnTapEvent>()!;
        thing.Add(new ByHand { Craft = craft, Handler = tap.Function });
        tap.Function = nameof(OnTouched);
        return thing;
    }

    public void OnTouched()
    {
        if (Hands.OfThePlayer is { IsCalledAway: false } hands) hands.Do(new(Craft, Owner.Position, From: null, Begins: static () => { }, Tell, GivesUp: static () => { }));
        else Tell();
    }

    void Tell()
    {
        if (!Owner.IsDestroyed) Owner.SendNamed(Handler);
    }
}
