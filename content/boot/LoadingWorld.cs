/*
 * Builds the scene with the loading bar, a tip and an error message. Build first makes the texts
 * and the bar, then hangs them into one tree under the LoadingScreen component, which is given the
 * same instances to work on.
 */
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What is seen between two worlds.</summary>
public static class LoadingWorld
{
    public static IEnumerable<SceneObject> Build()
    {
        // Each of these is used twice below, as a field of a component and as a part of the tree,
        // so it needs a variable. The shade has the tip's size and lies 0.02 to the right, 0.02
        // down and 0.1 behind it, as a dark edge.
        var (loading, tip, shade) = (Line(0.32f, 0xFFF3D0), Line(0.26f, Colour.White), Line(0.26f, Colour.Black));
        var (lost, info, tap) = (Line(0.4f, 0xFFD45E), Line(0.26f, Colour.White), Line(0.26f, 0xFFF3D0));
        var (fill, track) = (Stripe("Fill", 0xE3B75A), Stripe("Track", 0x2A3B73));
        var bar = new UIBar { Bar = fill };
        var error = new LoadingScreenErrorObject { ErrorText = lost, ErrorInfoText = info, TapToContinueText = tap };
        // ShowStuff starts active and ErrorObj inactive. The camera sees 3.2 up and down from the
        // middle, so the bar at -1.6 lies halfway to the lower edge.
        return
        [
            Preloader.Night(),
            new("LoadingScreen")
            {
                new LoadingScreen { LoadingText = loading, TipText = tip, TipTextStroke = shade, LoadingBar = bar, ErrorObj = error },
                new SceneObject("ShowStuff")
                {
                    new SceneObject("LoadingText", at: new(0, -1.1f, 0)) { loading },
                    new SceneObject("TipTextStroke", at: new(0.02f, -0.02f, 0.1f)) { shade },
                    new SceneObject("TipText") { tip },
                    new SceneObject("LoadingBar", at: new(0, -1.6f, 0)) { bar, track, fill },
                },
                new SceneObject("ErrorObj", active: false)
                {
                    error,
                    new SceneObject("ErrorText", at: new(0, 0.8f, 0)) { lost },
                    new SceneObject("ErrorInfoText") { info },
                    new SceneObject("TapToContinueText", at: new(0, -1, 0)) { tap },
                },
                new SceneObject("Camera", at: new(0, 0, -5)) { new Camera { FlatHalfHeight = 3.2f } },
            },
        ];
    }

    /// <summary>
    /// The size is on the child, so the outer object keeps a scale of one: set to 0.5 across, it
    /// would show the stripe 2 wide instead of 4.
    /// </summary>
    static SceneObject Stripe(string name, Colour colour) => new(name, at: new(-2, 0, 0))
    {
        new SceneObject("Colour", scale: new(4, 0.12f, 1)) { new SpriteView(Preloader.Bar) { Colour = colour } },
    };

    static TextView Line(float size, Colour colour) => new() { Size = size, Anchor = TextAnchor.MiddleCentre, Colour = colour };
}
