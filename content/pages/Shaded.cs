using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Texts that are read over the world, whatever colour it has there.</summary>
public static class Shaded
{
    public static SceneObject Text(string name, Vector3 at, UITextField text)
    {
        var shade = Skin.Text("", text.width, text.size / 2, height: text.height);
        (shade.alignment, shade.pivot) = (text.alignment, text.pivot);
        return new(name, at)
        {
            text, new TextStroke { RealText = text, Stroke = shade, StrokeColor = 0x0B1020 },
            new SceneObject("Shade", at: new(0.014f, -0.02f, 0.005f)) { shade },
        };
    }
}
