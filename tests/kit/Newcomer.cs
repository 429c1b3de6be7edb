using Content;
using Engine;

namespace Tests;

/// <summary>Somebody who knows nothing but what the lesson said: when a sign appears, he presses its key, so much later.</summary>
/// <param name="holds">He keeps the key down until the blow is over, instead of tapping it.</param>
sealed class Newcomer(float reaction, bool holds)
{
    const float Tap = 0.08f, HoldsOn = 0.2f;

    readonly Eyes eyes = new();
    readonly List<(WarningSign Sign, Keyboard Key, float At)> wishes = [];
    readonly Dictionary<Keyboard, (WarningSign Sign, float Until)> held = [];

    // His hands know nothing of slow motion.
    float now;

    public IReadOnlyList<WarningSign> NewSigns => eyes.NewSigns;

    public void Play()
    {
        now += Time.RealDelta;
        eyes.Look();
        foreach (var sign in eyes.NewSigns) wishes.Add((sign, Eyes.KeyFor(sign.Side), now + reaction));
        foreach (var (key, (sign, until)) in held)
        {
            if (holds && eyes.Shows(sign)) held[key] = (sign, now + HoldsOn);
            else if (now >= until) Let(key);
        }
        for (var i = 0; i < wishes.Count; i++)
        {
            if (now < wishes[i].At) continue;
            Let(wishes[i].Key);
            Fingers.Hold(wishes[i].Key, true);
            held[wishes[i].Key] = (wishes[i].Sign, now + Tap);
            wishes.RemoveAt(i--);
        }
    }

    void Let(Keyboard key)
    {
        if (held.Remove(key)) Fingers.Hold(key, false);
    }
}
