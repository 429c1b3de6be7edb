using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The game stands still, and there is time to read how it is played. What one can do here grows with what the game has.</summary>
public static class PausePage
{
    const float Row = 0.44f;

    static readonly ObjectClip opens = new("PauseOpen@", length: 0.22f) { Scale = { { 0, 0.6f }, { 0.22f, 1, Ease.Overshoot } } };

    public static SceneObject Create()
    {
        UIButton close = new() { inputLayer = PopupParts.Buttons }, quit = new() { inputLayer = PopupParts.Buttons };
        var pause = new UIPausePopup { tfQuitGame = Skin.PlaqueText() };
        var popup = new SceneObject("PausePopup", at: new(0, -0.2f, -1.5f))
        {
            pause, new UIAnimationsUpdater(), PopupParts.BlockButton(),
            new SceneObject("animation")
            {
                new ClipPlayer(opens) { StartsByItself = true },
                Skin.Panel("Panel", default, 6.3f, 4.4f),
                Titles.Banner(new(0, 2.25f, -0.05f), out pause.tfTitle, scale: 0.9f),
                Controls(new(0, 0.3f, Skin.Above)),
                new SceneObject("Stuff", at: new(0, -1.55f, 2 * Skin.Above))
                {
                    Skin.Plaque("btClose", new(-1.48f, 0, 0), MenuIcons.Play, Menus.Label("Continue", default, "continue", Skin.PlaqueText()), close, isRed: true).AsMain(),
                    Skin.Plaque("QuitButton", new(1.48f, 0, 0), MenuIcons.Home, new("Quit") { pause.tfQuitGame }, quit),
                },
            },
            new UIPopup(),
        };
        close.onReleaseEvent.Add(popup, nameof(UIPausePopup.Signal_OnContinueRelease));
        quit.onReleaseEvent.Add(popup, nameof(UIPausePopup.Signal_OnQuitRelease));
        return popup;
    }

    static SceneObject Controls(Vector3 at) => new("Controls", at)
    {
        Skin.Panel("Paper", default, 5.8f, 2.55f, isParchment: true),
        new SceneObject("Fold", at: new(0, 0, Skin.Above), scale: new(0.02f, 2.1f, 1)) { new SpriteView(Sprite.White) { Colour = 0xB89C68 } },
        Column(-1.42f, "web_help_movements",
            ("web_help_run", [Key("W")]), ("web_help_camera", [new("Mouse") { new SpriteView(MenuIcons.Mouse) }]),
            ("controls_turn", [Key("A"), Key("D")]), ("controls_pause", [Key("Esc")])),
        Column(1.42f, "web_help_combat",
            ("web_help_attack", [Key(" ")]), ("web_help_block", [Key("S")]), ("web_help_evade", [Key("A"), Key("D")]), ("item_potion", [Key("E")])),
    };

    static SceneObject Column(float x, string heading, params (string Text, SceneObject[] Keys)[] rows)
    {
        var column = new SceneObject("Column", at: new(x, 0.9f, Skin.Above)) { Menus.Label("Heading", default, heading, Menus.Bold("", 2.5f, 26, 0x8A2A2E)) };
        foreach (var (i, (key, caps)) in rows.Index())
        {
            var (y, text) = (-0.04f - (i + 1) * Row, Skin.Text("", 1.6f, 23, Skin.Ink));
            text.alignment = TextAnchor.MiddleLeft;
            column.Add(Menus.Label("Text", new(0.52f, y, 0), key, text));
            foreach (var (place, cap) in caps.Index()) cap.LocalPosition = new(-0.8f + (place - (caps.Length - 1) / 2f) * 0.38f, y, 0);
            column.Add(caps);
        }
        return column;
    }

    static SceneObject Key(string name)
    {
        const float height = 0.26f;
        var width = name is " " or "Esc" ? 0.54f : height;
        return new("Key", scale: new(1.35f))
        {
            new UINineSlice { sprite = FightSigns.Key, coreRect = FightSigns.KeyCore, width = width, height = height, pivot = new(width / 2, height / 2) },
            new SceneObject("Sign", at: new(0, 0.012f, Skin.Above)) { name == " " ? new SpriteView(FightSigns.SpaceBar) : Menus.Bold(name, width, 15, Skin.Ink) },
        };
    }
}
