using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A frame around the button that Enter would press, for whoever plays with keys.</summary>
public sealed class UIChoice : Component
{
    const float Margin = 0.07f, InFront = -0.08f;

    public UINineSlice Frame = null!;

    internal void Surround(UIButton? button)
    {
        Owner.SetActive(button != null);
        if (button == null) return;
        var (middle, reach) = UIManager.PlaceOf(button);
        Owner.Position = new(middle, button.Owner.Position.Z + InFront);
        (Frame.width, Frame.height) = (2 * (reach.X + Margin), 2 * (reach.Y + Margin));
        Frame.pivot = reach + new Vector2(Margin);
        Frame.UpdateSlices();
    }
}
