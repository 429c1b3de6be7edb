using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>Round buttons that only have a sign say what they are called while the mouse is on them.</summary>
static class NamedButtons
{
    const float Wide = 3, InFront = -0.3f;

    /// <summary>The name stands at the left of the button, over its neighbours.</summary>
    public static SceneObject Named(this SceneObject button, string key)
    {
        var (radius, look) = (button.Get<FlatCollider>()!.Size.X / 2, button.Get<UIButton>()!.onHover!);
        var name = Row("Name", Row("Plate", Label("Text", key, 21)).On(Frames.Panel).Padded(0.18f, 0.08f)).Along(UIBox.Places.End).Wide(Wide);
        // The look that it belongs to is as large as the button.
        var scale = 1 / look.LocalScale.X;
        (name.LocalPosition, name.LocalScale) = (new(-(radius + Wide / 2) * scale, 0, InFront), new(scale));
        look.Add(name);
        return button;
    }
}
