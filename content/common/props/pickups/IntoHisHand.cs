/*
 * Flies a taken thing to the player's hand in 0.24 s. Template builds the object, Go starts the
 * flight, and EachFrame moves and shrinks it until the model is hidden. Enabling it again resets
 * all that, so one object can serve many times.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>A thing that lies there until it is taken, and then goes into the hand of whom the player steers.</summary>
sealed class IntoHisHand : Component
{
    const float Seconds = 0.24f, Height = 0.35f;

    float flown;
    bool isTaken;

    public static SceneObject Template(ModelName model, float middle) => new($"Lying {model.Name}")
    {
        new IntoHisHand(), new SceneObject("model", Up(-middle)) { new ModelView(model) { Tint = Bright, IsLookedAt = true, CastsShadow = false } },
    };

    public void Go() => isTaken = true;

    protected override void WhenEnabled()
    {
        (flown, isTaken, Owner.LocalScale) = (0, false, Vector3.One);
        Owner.Child("model")!.SetActive(true);
    }

    protected override void EachFrame()
    {
        if (!isTaken || flown >= 1) return;
        var before = flown;
        flown = MathF.Min(1, flown + Time.Delta / Seconds);
        var hand = WorldGame.IfAny?.PlayerTransform.GetBelow<ToolInHand>(inactiveToo: true)?.Owner.Position ?? Owner.Position;
        // The step is a share of the way that is left, so it still closes in when the hand moves:
        // from 0.5 to 0.75 it covers half of the rest. The added height lifts before the middle
        // and lowers after it.
        Owner.Position = Vector3.Lerp(Owner.Position, hand, (flown - before) / (1 - before)) + new Vector3(0, Height * (1 - 2 * flown) * (flown - before) * 4, 0);
        Owner.LocalScale = new(1 - 0.7f * flown);
        if (flown >= 1) Owner.Child("model")!.SetActive(false);
    }
}
