using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What is seen between two worlds.</summary>
public static class LoadingWorld
{
    public static IEnumerable<SceneObject> Build()
    {
        var (loading, tip) = (Line(0.26f, Skin.Cream), Line(0.22f, Skin.Ink));
        var (lost, info, tap) = (Line(0.4f, Skin.Gold), Line(0.26f, Colour.White), Line(0.26f, Skin.Cream));
        var bar = new UIBar();
        var error = new LoadingScreenErrorObject { ErrorText = lost, ErrorInfoText = info, TapToContinueText = tap };
        return
        [
            Preloader.Night(),
            new("LoadingScreen")
            {
                new LoadingScreen { LoadingText = loading, TipText = tip, LoadingBar = bar, ErrorObj = error },
                new SceneObject("ShowStuff")
                {
                    new UILoadingPage { LoadingText = loading },
                    Preloader.Name(),
                    Skin.Panel("Paper", new(0, -0.9f, 0), 7.9f, 0.8f, isParchment: true),
                    new SceneObject("TipText", at: new(0, -0.9f, Skin.Above)) { tip, new Shrinks { Text = tip, Width = 7.5f } },
                    new SceneObject("LoadingText", at: new(0, -1.85f, 0)) { loading },
                    Skin.Bar("LoadingBar", new(0, -2.25f, 0), 4, 0xE3B75A, bar),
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

    static TextView Line(float size, Colour colour) => new() { Size = size, Anchor = TextAnchor.MiddleCentre, Colour = colour };

    /// <summary>Some languages need more words.</summary>
    sealed class Shrinks : Component
    {
        public TextView? Text;
        public float Width;

        protected override void EachFrameLate()
        {
            if (Text is { Area.Width: var width } && width > Width) Text.Size *= Width / width;
        }
    }
}
