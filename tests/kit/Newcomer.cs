using Content;
using Engine;

namespace Tests;

/// <summary>Somebody who knows nothing but what the lesson said: when a sign appears, he presses its key, so much later.</summary>
/// <param name="holds">He keeps the key down until the blow is over, instead of tapping it.</param>
/// <param name="strikes">So often in a second, until a sign is there.</param>
/// <param name="overlooks">Signs that he leaves unanswered.</param>
sealed class Newcomer(float reaction, bool holds, float strikes = 0, Predicate<WarningSign>? overlooks = null)
{
    const float Tap = 0.08f, HoldsOn = 0.2f;

    readonly Eyes eyes = new();
    readonly List<(WarningSign Sign, Keyboard Key, float At)> wishes = [];
    readonly Dictionary<Keyboard, (WarningSign Sign, float Until)> held = [];

    // His hands know nothing of slow motion.
    float now, nextStroke;

    public IReadOnlyList<WarningSign> NewSigns => eyes.NewSigns;

    public void Play()
    {
        now += Time.RealDelta;
        eyes.Look();
        foreach (var sign in eyes.NewSigns)
            if (overlooks?.Invoke(sign) != true) wishes.Add((sign, Eyes.KeyFor(sign.Side), now + reaction));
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
        // It takes him as long to see that a sign has gone.
        if (eyes.SeesASign) nextStroke = now + reaction;
        else if (strikes > 0 && now >= nextStroke) Strike();
    }

    void Strike()
    {
        Fingers.Hold(Keyboard.Space, true);
        Fingers.Hold(Keyboard.Space, false);
        nextStroke = now + Chance.Range(0.8f, 1.2f) / strikes;
    }

    void Let(Keyboard key)
    {
        if (held.Remove(key)) Fingers.Hold(key, false);
    }
}
