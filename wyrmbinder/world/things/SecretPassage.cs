using Engine;

namespace Wyrmbinder;

/// <summary>A wall that the hero walks through. It fades around him. Its trigger has to reach out of it on both sides.</summary>
public sealed class SecretPassage : Component
{
    const float SolidFrom = 2.4f;

    Colour DefaultColor;
    bool inside;

    protected override void WhenStarted() => DefaultColor = Need<ModelView>().Tint;

    protected override void WhenEntered(Collider other) => Pass(other, isInside: true);

    protected override void WhenLeft(Collider other) => Pass(other, isInside: false);

    protected override void EachFrame()
    {
        if (inside) Need<ModelView>().Tint = DefaultColor.WithAlpha(Math.Min(MathF.Sqrt(Tap.SquareToPlayer(Owner)) / SolidFrom, 1));
    }

    void Pass(Collider who, bool isInside)
    {
        if (!who.Owner.IsHero) return;
        inside = isInside;
        Need<MeshCollider>().Enabled = !inside;
        Need<ModelView>().Tint = DefaultColor;
    }
}
