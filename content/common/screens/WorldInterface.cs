using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The interface of every world: what flies, fades and asks. Each world puts its pages and popups into it.</summary>
public static class WorldInterface
{
    public static SceneObject Build(params SceneObject[] pagesAndPopups)
    {
        var veil = new SceneObject("Veil", scale: Skin.WholeScreen) { new SpriteView(Sprite.White) { Colour = Colour.Black } };
        var root = new SceneObject("UIRoot", at: new(0, 0, 3), tag: "UI")
        {
            new UIRoot
            {
                flyers = [.. Flyers.All], FlyingButtonPrefab = Flyers.Button(), BlinkFlyerPrefab = Flyers.Prompt(),
            },
            // The clock of clips that go on in a pause.
            new TimeSource(),
            Dialogs.Confirm(), Dialogs.Notice(), Dialogs.Warning(),
            new SceneObject("Fader", at: new(0, 0, -2.8f)) { new UIFader { fadeGo = veil }, veil },
        };
        root.Add(pagesAndPopups);
        var choice = new UIChoice { Frame = new() { sprite = Frames.Choice, coreRect = Frames.ChoiceCore } };
        var manager = new SceneObject("UIManager")
        {
            new UIManager { uiLayers = Layers.Mask(Layers.Interface), pixelsPerUnit = 100, maxDepth = 20, Choice = choice }, new TimeSource(), root,
            new SceneObject("Choice", active: false) { choice, choice.Frame },
        };
        manager.SetLayerBelow(Layers.Interface);
        return manager;
    }
}
