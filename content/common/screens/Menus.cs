using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The pages and popups that every world has: <c>WorldInterface.Build([fightPage, .. Menus.InWorld()])</c>.</summary>
public static class Menus
{
    /// <param name="chart">The picture of the land. Without it there are no maps.</param>
    public static SceneObject[] InWorld(Workshop.Chart? chart = null) =>
        [WorldPage.Create(chart), PausePage.Create(), HelpPage.Create(), RewardPage.Create(), LevelUpPage.Create()];

    /// <summary>A text that stands out among others.</summary>
    public static UITextField Bold(string text, float width, int pixels, Colour? colour = null, float height = 0.4f)
    {
        var bold = Skin.Text(text, width, pixels, colour, height);
        bold.font = Font.Bold;
        return bold;
    }

    /// <summary>A text that is always the same, by its key.</summary>
    public static SceneObject Label(string name, Vector3 at, string key, UITextField text) => new(name, at) { text, new Translated { Key = key } };

    /// <summary>A text over the world, whose shade lets it be read on snow.</summary>
    public static SceneObject Shaded(string name, Vector3 at, UITextField text)
    {
        var shade = Skin.Text("", text.width, text.size / 2, height: text.height);
        (shade.font, shade.alignment) = (text.font, text.alignment);
        return new(name, at)
        {
            text, new TextStroke { RealText = text, Stroke = shade, StrokeColor = 0x0B1020 },
            new SceneObject("Shade", at: new(0.014f, -0.02f, 0.005f)) { shade },
        };
    }
}
