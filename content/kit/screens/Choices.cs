using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Where something is one of several: dots that light up one after another, and buttons of which one is chosen.</summary>
public static class Choices
{
    static readonly ObjectClip lightsUp = new("LightsUp", length: 0.35f) { Scale = { { 0, 0.3f }, { 0.18f, 1.5f, Ease.Out }, { 0.35f, 1 } } };

    /// <summary>A row of dots, from its middle.</summary>
    public static SceneObject Dots(string name, Vector3 at, int count, UIDotsBar bar, float size = 0.22f)
    {
        var dots = new SceneObject("Dots");
        for (var i = 0; i < count; i++)
            dots.Add(new SceneObject($"Dot{i}", at: new((i - (count - 1) / 2f) * size * 1.2f, 0, 0))
            {
                new SceneObject("Off", scale: new(size)) { new SpriteView(Frames.Button) },
                new SceneObject("On", at: new(0, 0, Skin.Above))
                {
                    new ClipPlayer(lightsUp),
                    new SceneObject("Light", scale: new(size)) { new SpriteView(Frames.LitRedButton) },
                },
            });
        return new(name, at) { dots, bar };
    }

    /// <summary>Wide buttons side by side. The chosen one stays lit.</summary>
    public static SceneObject Tabs(string name, Vector3 at, float width, UIToggleButton choice, params ReadOnlySpan<UITextField> labels)
    {
        var row = new SceneObject(name, at);
        for (var i = 0; i < labels.Length; i++)
        {
            SceneObject plain = Skin.Plate(Frames.Plate, width, Colour.White), lit = Skin.Plate(Frames.LitPlate, width, Colour.White);
            var button = new UIButton { normal = plain, onHover = plain, onPressed = lit, disabled = lit };
            choice.firstActive ??= button;
            row.Add(new SceneObject($"Tab{i}", at: new((i - (labels.Length - 1) / 2f) * (width + 0.1f), 0, 0))
            {
                new FlatCollider { Size = new(width, 0.56f) }, plain, lit, button, new UIButtonSound(),
                new SceneObject("Text", at: new(0, 0, 2 * Skin.Above)) { labels[i] },
            });
        }
        // Last, so that it finds all buttons.
        row.Add(choice);
        return row;
    }
}
