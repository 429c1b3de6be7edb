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
        Write("WYRMBINDER").Having(new ChineseName()), new SceneObject("Wyrm", at: new(0, -0.72f, 0.02f)) { new SpriteView(Ornaments.Wyrm) },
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

    /// <summary>Capitals around their middle, or Chinese.</summary>
    public static SceneObject Write(string text) => new("Word") { Letters(text) };

    static IEnumerable<SceneObject> Letters(string text)
    {
        var (x, depth) = (-text.Sum(Room) / 2, 0f);
        foreach (var letter in text)
        {
            var room = Room(letter);
            var at = new Vector3(x + room / 2, 0, depth);
            x += room;
            if (char.IsWhiteSpace(letter)) continue;
            yield return Alphabet.CanWrite(letter) ? Alphabet.Write(letter, at) : GiltLetters.Write(letter, at);
            // Each letter's stone lies a little over that of the one before.
            depth -= 0.001f;
        }
    }

    public static bool CanWrite(string text) => text.All(static letter => Alphabet.CanWrite(letter) || GiltLetters.CanWrite(letter));

    public static float Room(char letter) => Alphabet.CanWrite(letter) ? Alphabet.Room(letter) : GiltLetters.Room;

    /// <summary>Puts the name that the game has in Chinese in the place of the other.</summary>
    sealed class ChineseName : Component
    {
        protected override void WhenEnabled()
        {
            var name = LocalizationsManager.GetLocaleString("wyrm_binder");
            if (!name.All(GiltLetters.CanWrite) || Owner.Children[0].Name == $"{name[0]}") return;
            foreach (var letter in Owner.Children.ToArray()) letter.DestroyNow();
            Owner.Add(Letters(name));
            Owner.SetLayerBelow(Owner.Layer);
            Owner.LocalScale = new(1.25f);
        }
    }
}
