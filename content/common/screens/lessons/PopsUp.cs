using Engine;

namespace Content;

/// <summary>Lets its object spring into view, also while the game stands still.</summary>
sealed class PopsUp : Component
{
    const float Seconds = 0.28f;

    double since;

    protected override void WhenEnabled()
    {
        since = Time.Real;
        EachFrame();
    }

    protected override void EachFrame()
    {
        var left = 1 - MathF.Min(1, (float)(Time.Real - since) / Seconds);
        Owner.LocalScale = new(1 + left * left * (1 - 1.6f * left));
    }
}
