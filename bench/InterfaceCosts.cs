/*
 * Times two uses of the interface, a frame of a full page and the opening and closing of a large
 * popup. Both start from Begin, which sets up the stage and the UIManager, and fill their parent
 * with rows of four elements. Begin has to come first, as Popup takes the manager from
 * UIManager.Instance.
 */
using Engine;
using Wyrmbinder;

namespace Bench;

static class InterfaceCosts
{
    public static string Page()
    {
        var (host, root) = Begin();
        // 50 rows of four elements make 200. They stand ten abreast: row 37 is at x = 7 - 5 = 2
        // and y = 3 * 0.5 - 2 = -0.5.
        for (var i = 0; i < 50; i++) root.Add(Row(i));
        // The finger is never lifted, so it rests on the page in every measured frame.
        host.Input.Finger(0).Begin(new(640, 360));
        var cost = Measure.Best(host.NextFrame, 500);
        Game.End();
        return cost;
    }

    public static string Popup()
    {
        var (_, root) = Begin();
        var popup = new UIPopup { pausesGame = false };
        var window = new SceneObject("Popup") { popup };
        for (var i = 0; i < 100; i++) window.Add(Row(i));
        root.Add(window);
        var manager = UIManager.Instance;
        var cost = Measure.Best(() =>
        {
            // Pushed and popped within one action, so each repetition finds the popup closed; no
            // frame runs in between.
            manager.PushPopup(popup);
            manager.PopPopup();
        }, 20);
        Game.End();
        return cost;
    }

    /// <summary>Four elements: a button, its panel, its text, and a layout.</summary>
    static SceneObject Row(int i) => new("Row", at: new(i % 10 - 5, i / 10 * 0.5f - 2, 0), layer: Layers.Interface)
    {
        new FlatCollider { Size = new(0.9f, 0.4f) },
        new UIButton(),
        new UINineSlice { sprite = Sprite.White, coreRect = new(0, 0, 1, 1) },
        new SceneObject("Text") { new UITextField { text = "Attack", dynamic = true } },
        new SceneObject("Place") { new UILayoutAndScaling { xLayout = UILayoutAndScaling.LayoutType.Outer } },
    };

    static (HeadlessHost Host, SceneObject Root) Begin()
    {
        var host = Stage.Begin();
        return (host, Scenes.Add(new SceneObject("UIManager") { new UIManager { uiLayers = Layers.Mask(Layers.Interface), pixelsPerUnit = 100 } }));
    }
}
