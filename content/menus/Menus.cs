using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The pages and popups that every world has: <c>WorldInterface.Build([fightPage, .. Menus.InWorld()])</c>.</summary>
public static class Menus
{
    public static SceneObject[] InWorld() => [PausePage.Create(), RewardPage.Create(), new("EscapeKey") { new StartsEscapeKey() }];

    /// <summary>A text that stands out among others.</summary>
    internal static UITextField Bold(string text, float width, int pixels, Colour? colour = null, float height = 0.4f)
    {
        var bold = Skin.Text(text, width, pixels, colour, height);
        bold.font = Font.Bold;
        return bold;
    }

    /// <summary>The same over the world, with a shade.</summary>
    internal static SceneObject Heading(string name, Vector3 at, UITextField bold)
    {
        var heading = Shaded.Text(name, at, bold);
        heading.Get<TextStroke>()!.Stroke!.font = bold.font;
        return heading;
    }

    /// <summary>One listens to the key in all worlds, and the first world brings it along.</summary>
    sealed class StartsEscapeKey : Component
    {
        protected override void WhenCreated() => Wyrmbinder_BackButtonManager.GetOrCreate(dontDestroyOnLoad: true);
    }
}
