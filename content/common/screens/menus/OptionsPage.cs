/*
 * Builds the options popup: rows for music, sounds and controls, two small buttons, and a foot for
 * going on or clearing the data. Create makes the UIOptionsPopup and its object first, then passes
 * the component's fields to the helpers, which fill them with ticks, strokes and texts. No option
 * is changed here; presses go by name to handlers on the popup.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>Three switches, and below them what is seldom wanted.</summary>
public static class OptionsPage
{
    public static SceneObject Create()
    {
        var options = new UIOptionsPopup();
        var popup = new SceneObject("OptionsPopup");
        // Makes a new button at each call. The window's close button and btContinue are thus two
        // buttons with one handler, and closing does the same as continuing.
        UIButton On(string handler) => Calls(popup, handler);

        return popup.Overlaying(options, Window("animation", out options.tfTitle, On(nameof(options.Signal_OnContinueRelease)),
            Switch("MusicButton", On(nameof(options.Signal_OnMusicOnRelease)), Label("Text", "options_music"), out options.IconMusicOn,
                Sign(OptionSigns.Music, out options.IconMusicOff)),
            Switch("SoundsButton", On(nameof(options.Signal_OnSoundsOnRelease)), Label("Text", "options_sounds"), out options.IconSoundOn,
                Sign(OptionSigns.Sounds, out options.IconSoundOff)),
            Switch("SwitchInputButton", On(nameof(options.Signal_OnChangeInputRelease)), Line("Text", out options.tfControls),
                out options.ControlCheckIcon,
                Picture("Sign", Icons.Left, 0.5f)),
            Row("More",
                Small("CreditsButton", On(nameof(options.Signal_OnCreditsRelease)), "credits"),
                Small("InfoButton", On(nameof(options.Signal_OnInfoRelease)), "options_write").As(out options.InfoButton)).Padded(0, 0.1f),
            Row("Foot",
                MainButton("btContinue", On(nameof(options.Signal_OnContinueRelease)), Label("Text", "continue", 26)).Silent().Grows(),
                // On the side on which the question has its "No", so that a double click deletes nothing.
                Button("ClearDataButton", On(nameof(options.Signal_OnClearRelease)),
                    Picture("Sign", MenuIcons.Bin, 0.32f), Line("Text", out options.tfClearData, 21)).Silent().Grows()),
            Line("tfVersionNumber", out options.tfVersionNumber, 16, 0x9FB0D8)).Wide(6.4f));
    }

    /// <summary>
    /// The tick is set in the midst of the argument list and handed out without being hidden, so
    /// whether it shows is up to the component that holds it.
    /// </summary>
    static SceneObject Switch(string name, UIButton button, SceneObject label, out SceneObject tick, SceneObject sign) => Button(name, button,
        sign,
        label.Left().Grows(),
        Stack("Box", Picture("Ring", Frames.Button, 0.5f), tick = Picture("Tick", QuestPictures.Tick, 0.46f)).Centred())
        .Gap(0.16f).Centred().Silent().High(0.7f);

    static SceneObject Small(string name, UIButton button, string key) => Button(name, button, Label("Text", key, 21)).Silent().Grows();

    /// <summary>
    /// The stroke has the sign's own size and is stacked after it, so it lies across the whole
    /// picture.
    /// </summary>
    static SceneObject Sign(Portrait sign, out SceneObject off) =>
        Stack("Sign", Picture("On", sign, 0.5f), off = Picture("Off", OptionSigns.Stroke, 0.5f));
}
