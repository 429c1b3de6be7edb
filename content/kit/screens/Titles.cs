using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Words in sculpted letters.</summary>
public static class Titles
{
    /// <summary>The name of the game around its middle, and the wyrm below it.</summary>
    public static SceneObject Game(Vector3 at = default) => new("Title", at)
    {
        Write("WYRMBINDER"), new SceneObject("Wyrm", at: new(0, -0.72f, 0.02f)) { new SpriteView(Ornaments.Wyrm) },
    };

    /// <summary>A heading on a ribbon, which is 5.8 wide.</summary>
    public static SceneObject Banner(Vector3 at, out UITextField text, float scale = 1)
    {
        const float room = 3.8f;
        text = Menus.Bold("", room, 44, Skin.Gold, 0.7f);
        return new("Title", at, scale: new(scale))
        {
            text, new SculptedText { Text = text, Width = room },
            new SceneObject("Ribbon", at: new(0, -0.1f, -Skin.Above)) { new SpriteView(Ornaments.Ribbon) },
        };
    }

    /// <summary>Capitals around their middle.</summary>
    public static SceneObject Write(string text)
    {
        var word = new SceneObject("Word");
        var x = -text.Sum(Alphabet.Room) / 2;
        foreach (var letter in text)
        {
            var room = Alphabet.Room(letter);
            // Each letter's stone lies a little over that of the one before.
            if (letter != ' ') word.Add(new SceneObject($"{letter}", at: new(x + room / 2, 0, word.Children.Count * -0.001f)) { new SpriteView(Alphabet.Of(letter)) });
            x += room;
        }
        return word;
    }
}
