using Engine;
using Wyrmbinder;
using static Wyrmbinder.UILayoutAndScaling;

namespace Content;

/// <summary>What one sees while walking about: how the hero is, what he has, and one big button to run.</summary>
public static class WorldPage
{
    public static SceneObject Create(Area land = default)
    {
        var status = StatusBars.Hero();
        var shield = new UIShieldStateButton { goodIcon = Shield(Colour.White), yellowIcon = Shield(0xFFD25A), redIcon = Shield(0xFF6A5A) };
        // There is no store yet for them to lead to.
        foreach (var plus in (string[])["PlusGold", "PlusGems"]) status.Child($"Corner/{plus}")!.SetActive(false);
        UIButton run = new(), pause = new();
        var buttons = new SceneObject("Buttons") { Skin.RoundButton("PauseButton", new(-0.5f, -0.5f, 0), Icons.Pause, 0.66f, button: pause, sound: null) };
        var page = new SceneObject("WorldHUD")
        {
            new UIWorldHUD { RunButton = run, ButtonsAnchor = buttons, TopStatusBar = status.Get<UIStatusBar>(), shieldButton = shield, HeroStuff = [status] },
            status,
            new SceneObject("TopLeftAnchor", at: new(-4.8f, 3.2f, 0))
            {
                new UILayoutAndScaling { xLayout = LayoutType.Outer },
                new SceneObject("Shield", at: new(4.28f, -0.45f, 0)) { shield, shield.goodIcon, shield.yellowIcon, shield.redIcon },
            },
            new SceneObject("TopRightAnchor", at: new(4.8f, 3.2f, 0)) { new UILayoutAndScaling { xLayout = LayoutType.Outer }, buttons },
            new SceneObject("BottomLeftAnchor", at: new(-4.8f, -3.2f, 0))
            {
                new UILayoutAndScaling { xLayout = LayoutType.Outer },
                Skin.RoundButton("RunButton", new(1, 1, 0), MenuIcons.Boot, 1.4f, button: run, sound: null),
            },
        };
        if (land.Width > 0) AddMap(page, buttons, land, status);
        pause.onReleaseEvent.Add(page, nameof(UIWorldHUD.Signal_OnPauseButtonRelease));
        page.Add(new UIPage());
        return page;
    }

    static void AddMap(SceneObject page, SceneObject buttons, Area land, SceneObject status)
    {
        UIButton opens = new(), closes = new();
        var player = new SceneObject("Player", at: new(0, 0, -0.1f), scale: new(0.8f)) { new SpriteView(MenuIcons.Here) };
        var eye = new Camera
        {
            FlatHalfHeight = 50, Near = -60, Far = 160, Depth = 10, Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer),
        };
        var panel = new SceneObject("BigMapPanel", active: false)
        {
            new BigMap { Eye = eye, Player = player, Land = land }, player,
            new SceneObject("Eye", angles: new(90, 0, 0), active: false) { eye },
            new SceneObject("Corner", at: new(4.8f, 3.2f, 0))
            {
                new UILayoutAndScaling { xLayout = LayoutType.Outer },
                Skin.RoundButton("closeButton", new(-0.5f, -0.5f, -0.2f), Icons.Close, 0.66f, button: closes, sound: null),
            },
        };
        buttons.Add(Skin.RoundButton("MinimapButton", new(-1.3f, -0.5f, 0), MenuIcons.Map, 0.66f, button: opens, sound: null));
        page.Add(panel);
        var hud = page.Get<UIWorldHUD>()!;
        (hud.MinimapButton, hud.CloseMinimapButton, hud.BigMapPanel) = (opens, closes, panel);
        hud.StuffToDisableWhenBigMap = [status, page.Child("TopLeftAnchor")!, page.Child("BottomLeftAnchor")!];
    }

    static SceneObject Shield(Colour colour) => new("Icon", scale: new(0.8f)) { new SpriteView(Icons.Shield) { Colour = colour } };
}
