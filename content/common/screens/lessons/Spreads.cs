using Engine;

namespace Content;

/// <summary>Lets a ring grow and fade again and again, also while the game stands still.</summary>
sealed class Spreads : Component
{
    protected override void EachFrame()
    {
        var grown = (float)(Time.Real % 1);
        Owner.LocalScale = new(2 + 1.1f * grown);
        if (Get<SpriteView>() is { } ring) ring.Colour = ring.Colour.WithAlpha(1 - grown * grown);
    }
}
