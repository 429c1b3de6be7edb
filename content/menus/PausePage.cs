/*
 * Builds the pause popup as a tree of scene objects and hands it back. Buttons and text fields are
 * made first, because the UIPausePopup or the wiring needs the same instances that go into the
 * tree. The opening clip starts by itself on the "animation" child, so everything within it grows
 * together.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The game stands still. What one can do here grows with what the game has.</summary>
public static class PausePage
{
    static readonly ObjectClip opens = new("PauseOpen@", length: 0.22f) { Scale = { { 0, 0.6f }, { 0.22f, 1, Ease.Overshoot } } };

    public static SceneObject Create()
    {
        UIButton close = new() { inputLayer = PopupParts.Buttons }, quit = new() { inputLayer = PopupParts.Buttons };
        var pause = new UIPausePopup { tfTitle = Menus.Bold("", 3.4f, 40, Skin.Gold, 0.6f), tfQuitGame = Skin.Text("", 1.5f, 22) };
        var popup = new SceneObject("PausePopup", at: new(0, 0, -1.5f))
        {
            pause, new UIAnimationsUpdater(), PopupParts.BlockButton(),
            new SceneObject("animation")
            {
                new ClipPlayer(opens) { StartsByItself = true },
                Skin.Panel("Panel", default, 4.4f, 3.2f),
                new SceneObject("Title", at: new(0, 1.05f, Skin.Above)) { pause.tfTitle },
                new SceneObject("Stuff", at: new(0, 0, 2 * Skin.Above))
                {
                    Skin.RoundButton("btClose", new(-0.85f, -0.35f, 0), MenuIcons.Play, 1.4f, isRed: true, close, sound: null),
                    Skin.RoundButton("QuitButton", new(1, -0.35f, 0), MenuIcons.Home, 1, button: quit, sound: null),
                    new SceneObject("Quit", at: new(1, -1.1f, 0)) { pause.tfQuitGame },
                },
            },
            new UIPopup(),
        };
        // Handlers are given as an object and a method name. They are wired last because popup has
        // to exist, and it carries the UIPausePopup that declares both methods.
        close.onReleaseEvent.Add(popup, nameof(UIPausePopup.Signal_OnContinueRelease));
        quit.onReleaseEvent.Add(popup, nameof(UIPausePopup.Signal_OnQuitRelease));
        return popup;
    }
}
