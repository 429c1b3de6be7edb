namespace Engine;

/// <summary>How a movement gets from one key to the next.</summary>
public enum Ease
{
    /// <summary>Starts and ends softly, but does not stop at a key that lies on the way: for almost everything.</summary>
    Flow,
    Linear,
    /// <summary>Starts slowly: a weight that is set in motion, a blow.</summary>
    In,
    /// <summary>Ends slowly: a swing that runs out.</summary>
    Out,
    /// <summary>Starts and ends slowly, and so rests at each key for a moment.</summary>
    InOut,
    /// <summary>Goes a little too far and comes back: a lid, a button, a head that turns in surprise.</summary>
    Overshoot,
    /// <summary>Stays where it was and jumps when the key is reached.</summary>
    Hold,
}

static class Easing
{
    /// <summary>How much of the way is done after a part of the time, both from 0 to 1.</summary>
    public static float Apply(this Ease ease, float time) => ease switch
    {
        Ease.Linear => time,
        Ease.In => time * time,
        Ease.Out => time * (2 - time),
        Ease.Overshoot => 1 + (time - 1) * (time - 1) * (2.7f * (time - 1) + 1.7f),
        Ease.Hold => time < 1 ? 0 : 1,
        _ => time * time * (3 - 2 * time),
    };
}
