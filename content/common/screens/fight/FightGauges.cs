using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What the page of a fight shows of the fighters.</summary>
public static class FightGauges
{
    const float Height = 0.3f, Inside = 0.2f, Width = 2.3f;

    /// <summary>The hero's face and health, from the near end of the bar.</summary>
    public static SceneObject Hero(string name, Vector3 at)
    {
        var bar = new UIHealthBar { barText = Skin.Text("", 1.5f, 18, Colour.White, Inside) };
        return Bar(name, at, bar, 0x4FC46F, Frames.Button, new SpriteView(FightSigns.Jory), new(1.1f, 0, -0.02f));
    }

    /// <summary>The same for a beast, mirrored, with its name below the bar.</summary>
    public static SceneObject Beast(string name, Vector3 at)
    {
        const float width = 1.86f;
        var nameAt = new Vector3(width / 2, -0.4f, -0.02f);
        var plate = Skin.Plate(Frames.Plate, width, Colour.White, 0.36f);
        var bar = new UIHealthBar { barText = Skin.Text("", width - 0.3f, 20, Skin.Cream, 0.26f), charIco = new(), barTextBG = new() { disabled = plate } };
        var whole = Bar(name, at, bar, 0xE85A4A, Frames.RedButton, bar.charIco, nameAt);
        whole.Add(new SceneObject("Plate", at: nameAt with { Z = 0 }) { bar.barTextBG, plate });
        var mirror = new Vector3(-1, 1, 1);
        whole.LocalScale = whole.Child("BarText")!.LocalScale = whole.Child("Face")!.LocalScale = mirror;
        return whole;
    }

    static SceneObject Bar(string name, Vector3 at, UIHealthBar bar, Colour colour, SpriteName disc, SpriteView face, Vector3 textAt)
    {
        bar.barLight = new(FightSigns.Glint);
        bar.barDecoration = new("Stud", at: new(0, 0, -0.03f)) { new SpriteView(FightSigns.Stud) };
        return new(name, at)
        {
            new UINineSlice { sprite = FightSigns.BarFrame, coreRect = Frames.PlateCore, width = Width, height = Height, pivot = new(0, Height / 2) },
            bar,
            Filling("BarFill", 0.01f, colour), Filling("BarFake", 0.02f, 0xF6E3B4), Filling("BarBG", 0.03f, 0x10182B),
            new SceneObject("Light", at: new(0, 0, -0.01f)) { bar.barLight },
            bar.barDecoration,
            Menus.Shaded("BarText", textAt, bar.barText!),
            new SceneObject("Face", at: new(-0.36f, -0.12f, -0.04f))
            {
                new SceneObject("Disc", at: new(0, 0, 0.01f), scale: new(0.78f)) { new SpriteView(disc) },
                new SceneObject("Head", at: new(0, 0.03f, 0)) { face },
            },
        };
    }

    static SceneObject Filling(string name, float depth, Colour colour) => new(name, at: new((Height - Inside) / 2, 0, depth))
    {
        new UINineSlice { sprite = Frames.Fill, coreRect = Frames.FillCore, color = colour, width = Width - 0.1f, height = Inside, pivot = new(0, Inside / 2) },
    };

    /// <summary>One dot for each part of the battle, from the right.</summary>
    public static SceneObject Slices(string name, Vector3 at)
    {
        var dots = new UISlicesBar();
        var row = new SceneObject(name, at) { dots };
        for (var i = 0; i < dots.dotsBlack.Length; i++)
        {
            var black = dots.dotsBlack[i] = new("Black", scale: new(0.19f)) { new SpriteView(Frames.Button) };
            row.Add(new SceneObject($"Dot{i + 1}", at: new(-0.24f * i, 0, 0))
            {
                black, new SceneObject("Red", at: new(0, 0, Skin.Above), scale: new(0.19f)) { new SpriteView(Frames.LitRedButton) },
            });
        }
        return row;
    }
}
