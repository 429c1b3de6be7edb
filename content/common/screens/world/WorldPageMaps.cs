using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>The small map in the corner of the world page, and the big one in its middle. Both are windows on the same picture.</summary>
static class WorldPageMaps
{
    const float Across = 1.58f;
    static readonly Vector2 big = new(7.2f, 5.8f);

    public static void Add(UIWorldHUD hud, Chart chart)
    {
        var page = hud.Owner;
        MapView small = new() { UnitsPerMetre = 0.024f, SignSize = 0.85f }, large = new() { UnitsPerMetre = 0.04f, SignSize = 1.3f };
        page.Add(new Minimap { Small = small, Big = large });

        hud.Minimap = new("Minimap", at: new(-1.05f, -1.05f, 0.05f))
        {
            new FlatCollider { Size = new(Across) }, new UIButton { inputLayer = -1, onPressedEvent = { { page, nameof(hud.ToggleBigMap) } } },
            Window(small, chart, new(Across), isRound: true),
            new SceneObject("Rim", at: new(0, 0, 3 * Skin.Above)) { new SpriteView(MapSigns.Rim) },
        };
        var hides = new UIButton { onReleaseEvent = { { page, nameof(hud.ToggleMinimap) } } };
        hud.ButtonsAnchor!.Add([
            hud.Minimap,
            Skin.RoundButton("MinimapButton", new(-0.34f, -1.82f, 0), MenuIcons.Map, 0.56f, button: hud.MinimapButton = new(), sound: null)
                .WithKey(Controls.Map).Named("map"),
            Skin.RoundButton("ToggleMinimapButton", new(-0.89f, -2.02f, 0), MapSigns.Eye, 0.38f, button: hides),
        ]);
        var leaves = new UIButton { onPressedEvent = { { page, nameof(hud.ToggleBigMap) } } };
        hud.MapOffIcon = Skin.RoundButton("MapOffIcon", new(-0.34f, -1.82f, 0), MenuIcons.Map, 0.56f, isRed: true, button: leaves, sound: null)
            .WithKey(Controls.Map);
        hud.ButtonsAnchor.Parent!.Add(hud.MapOffIcon);

        hud.BigMapPanel = new("BigMapPanel", active: false)
        {
            new SceneObject("Veil", at: new(0, 0, 0.1f), scale: Skin.WholeScreen) { new SpriteView(Sprite.White) { Colour = new(0.04f, 0.06f, 0.13f, 0.55f) } },
            Skin.Panel("mapFrame", new(0, 0, 0.05f), big.X, big.Y),
            Window(large, chart, big - new Vector2(0.36f), isRound: false),
            Skin.RoundButton("closeButton", new(big * 0.49f - new Vector2(0.1f), -0.1f), Icons.Close, 0.66f, isRed: true, button: hud.CloseMinimapButton = new(), sound: null).AsWayOut(),
        };
        page.Add(new SceneObject("CenterAnchor") { hud.BigMapPanel });
    }

    static SceneObject Window(MapView view, Chart chart, Vector2 size, bool isRound)
    {
        var mask = new Mask { Area = new(-size.X / 2, -size.Y / 2, size.X, size.Y), IsRound = isRound };
        (view.Land, view.Pointer) = (chart.Land, MapSigns.Pointer);
        view.Picture = new("Picture") { new SpriteView(chart) { Mask = mask } };
        view.Arrow = new("Arrow", scale: new(0.44f * view.SignSize)) { new SpriteView(MenuIcons.Here) { Mask = mask } };
        var window = new SceneObject("Map") { view, mask, view.Picture, view.Arrow };
        // Near the cliffs the small map looks over the edge of the picture.
        if (isRound) window.Add(new SceneObject("Paper", at: new(0, 0, -Skin.Above), scale: new(size, 1)) { new SpriteView(Sprite.White) { Colour = chart.Paper, Mask = mask } });
        return window;
    }
}
