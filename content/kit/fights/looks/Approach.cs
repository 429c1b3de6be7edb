using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What a fighter has coming for the hero, and how long it still takes: the blow itself, or what it throws.</summary>
sealed class Approach(SceneObject body)
{
    public Blow? Blow { get; private set; }
    /// <summary>Until it reaches him.</summary>
    public float Seconds { get; private set; }
    /// <summary>How far the wind-up has come, in its own seconds.</summary>
    public float WoundUp { get; private set; }
    /// <summary>It has left the hand, and comes whatever becomes of the thrower.</summary>
    public bool HasThrown { get; private set; }

    /// <param name="next">The blow that he is at, if any.</param>
    public void Follow(Character fighter, Blow? next)
    {
        Seconds -= TimeManager.deltaTime;
        if (next == null && !HasThrown) Forget();
        if (next == null || body.Get<Animator>() is not { } animator) return;

        Blow = next;
        var isWindingUp = fighter.IsAttackingCharge;
        var (motion, rest) = isWindingUp ? (next.WindUp, next.Waits + next.Arrives) : (next.Strike, next.Arrives - next.Strike.Length);
        var playing = animator.Latest;
        // Between two motions, and after the last one, only the clock goes on.
        if (playing.Progress < 1) Seconds = (1 - playing.Progress) * motion.Length / MathF.Max(animator.Speed, 0.1f) + rest;
        WoundUp = isWindingUp ? playing.Progress * motion.Length : 0;
        HasThrown = next.Throws is { } hand && !isWindingUp && Seconds <= next.Arrives - hand.At;
    }

    public void Forget() => (Blow, Seconds, HasThrown) = (null, 0, false);
}
