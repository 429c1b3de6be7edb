/*
 * Makes round buttons that a key can press: Button builds one, and With adds the key and its drawn
 * cap.
 */
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Round buttons that show the key which presses them.</summary>
public static class Keyed
{
    public static SceneObject Button(string name, UIButton button, SpriteName sign, float size, Keyboard key, bool isRed = false) =>
        Boxes.Round(name, button, sign, size, isRed, sound: null).With(key, size);

    /// <summary>
    /// Changes the button it is given and returns the same one.
    /// </summary>
    public static SceneObject With(this SceneObject button, Keyboard key, float size)
    {
        button.Add(new UIButtonKey { Key = key });
        button.Add(FightButtons.KeyCap(key, size / 2));
        return button;
    }
}
