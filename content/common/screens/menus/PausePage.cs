/*
 * Builds the pause popup as one tree of scene objects around a UIPausePopup component. While the
 * window is put together, out arguments and inline assignments fill the component's fields with
 * the very labels, buttons and sparkles that are being placed. Buttons reach their handlers by
 * method name, through the popup they are bound to. Component and popup must therefore exist
 * before the window does, and Overlaying joins the three at the end.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The game stands still. There are the places that one can go to from here.</summary>
public static class PausePage
{
    public static SceneObject Create()
    {
        var (pause, popup) = (new UIPausePopup(), new SceneObject("PausePopup"));
        // Binds a button to the popup by the name of a method; nameof at the call sites makes the
        // compiler notice when a handler is renamed or removed.
        UIButton On(string handler) => Calls(popup, handler);

        // An assignment such as pause.worldMapButton = On(...) yields the button itself, so
        // component and window share one object. The buttons for help, options and the lower row
        // are placed without being kept in a field.
        var window = Window("animation", out pause.tfTitle, close: null,
            Row("Places",
                Way("MapButton", MenuIcons.Map, pause.worldMapButton = On(nameof(pause.Signal_OnBackToMapRelease)),
                    out pause.tfWorldMap, Sparkles(out pause.mapParticles)),
                Way("StoreButton", MenuIcons.Gems, pause.magicStoreButton = On(nameof(pause.Signal_OnStoreButtonRelease)),
                    out pause.tfMagicStore, Sparkles(out pause.magicParticles)),
                Way("OrvinChestButton", PauseSigns.MagicChest, pause.orvinChestButton = On(nameof(pause.Signal_OnOrvinChest)),
                    out pause.tfOrvinChest, Sparkles(out pause.orvinParticles)),
                Way("AncientChestButton", PauseSigns.AncientChest, pause.ancientChestButton = On(nameof(pause.Signal_OnAncientChest)),
                    out pause.tfAncientChest, Sparkles(out pause.ancientParticles)),
                Way("FreeGemsButton", Icons.Gem, pause.freeGemsButton = On(nameof(pause.Signal_OFreeGemsButtonRelease)),
                    out pause.tfFreeGems).As(out pause.freeGemsOffer),
                Way("HelpButton", ServiceSigns.Question, On(nameof(pause.Signal_OnHelpButtonRelease)), out pause.tfHelp),
                Way("OptionsButton", OptionSigns.Cog, On(nameof(pause.Signal_OnOptionsButtonRelease)), out pause.tfOptions)).Gap(0.04f),
            Line("Why", out pause.tfWhy, 18, ArtifactParts.Faint).High(0.24f),
            Row("Stuff",
                MainButton("btClose", On(nameof(pause.Signal_OnContinueRelease)), Picture("Sign", MenuIcons.Play, 0.42f),
                    Label("Continue", "continue", 28))
                    .AsBack().Silent().Grows(),
                Button("QuitButton", On(nameof(pause.Signal_OnQuitRelease)), Picture("Sign", MenuIcons.Home, 0.42f),
                    Line("Quit", out pause.tfQuitGame, 28))
                    .Silent().Grows(),
                Button("LeaveButton", On(nameof(pause.Signal_OnStartPageRelease)), Picture("Sign", PauseSigns.WayOut, 0.42f),
                    Line("Leave", out pause.tfLeaveGame, 28))
                    .Silent().Grows()).Gap(0.16f).High(0.66f)).Gap(0.2f).Wide(7.8f);
        // Read once while the popup is built, so a popup that already stands keeps or lacks this
        // button whatever happens to the flag later.
        if (CheatsManager.CHEATS_ENABLED)
            window.Add(Round("CheatsButton", On(nameof(pause.ToggleCheats)), MenuIcons.Experience, 0.5f).Pinned(-1, 1));
        return popup.Overlaying(pause, window);
    }

    /// <summary>
    /// Sparkles follow the round button in the same stack. Free gems, help and options pass none,
    /// and then the spread adds nothing.
    /// </summary>
    static SceneObject Way(string name, Portrait sign, UIButton button, out UITextField label, params SceneObject[] sparkles) => Column(name,
        Stack("Sign", [Round("Button", button, sign, 0.95f, sound: null), .. sparkles]).Centred(),
        Paragraph("Text", out label, 19)).Gap(0.02f).Along(UIBox.Places.Start).Grows();

    /// <summary>
    /// The assignment is also the value returned, so one call both fills the component's field and
    /// hands the object on to Way.
    /// </summary>
    static SceneObject Sparkles(out SceneObject sparkles) => sparkles = new("Sparkles", at: new(0, 0, -0.05f))
    {
        new Particles
        {
            Rate = 2, From = Source.Box(0.8f, 0.8f, 0), Life = (0.5f, 0.9f), Size = (0.12f, 0.26f), FadeIn = 0.4f,
            Speck = Speck.Star, Glow = 1, Colour = Skin.Cream,
        },
    };
}
