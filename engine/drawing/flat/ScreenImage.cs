using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a picture pixel for pixel over all that the last camera draws. The position of its object is its middle, in shares
/// of the screen from the bottom left; a larger z is further in front.
/// </summary>
public sealed class ScreenImage : Component
{
    SpriteView? view;

    public Picture? Picture
    {
        get;
        set
        {
            field = value;
            if (view == null) Owner.Add(new SceneObject("Picture", layer: Owner.Layer) { (view = new() { SortingLayer = int.MaxValue }) });
            view.Sprite?.Sheet.Unload();
            view.Sprite = value is var (width, height, _)
                ? new("image", new("image", value), new(0, 0, width, height), new(width / 2, height / 2), 1) : null;
        }
    }

    protected internal override void EachFrameLast()
    {
        if (view == null || Camera.InOrder() is not [.., var camera]) return;
        var at = Owner.Position;
        var pixel = new Vector3(MathF.Round(at.X * Screen.Width), MathF.Round(at.Y * Screen.Height), camera.Near + 0.1f - at.Z);
        var middle = camera.FromScreen(pixel);
        (view.Owner.Position, view.Owner.Rotation) = (middle, camera.Owner.Rotation);
        view.Owner.LocalScale = new(Vector3.Distance(middle, camera.FromScreen(pixel + Vector3.UnitX)));
    }

    protected internal override void WhenDestroyed() => view?.Sprite?.Sheet.Unload();
}
