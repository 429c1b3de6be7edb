using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>What the screens that show artifacts have in common.</summary>
public static class ArtifactParts
{
    public static readonly Colour Pieces = 0xB878F0, Faint = 0xB4C2E4, Gems = 0x9EEBFF;

    /// <summary>Common, rare and epic.</summary>
    static readonly Colour[] rarities = [0xB0C0D0, 0x40B8FF, 0xE060FF];

    static readonly ObjectClip turns = new("Turns", length: 24, Wrap.Loop) { Angles = { { 0, default }, { 24, new Vector3(0, 0, 360), Ease.Linear } } };

    /// <summary>Any artifact, in the light of its rarity.</summary>
    public static SceneObject Likeness(out UIArtifactPicture picture, float size)
    {
        picture = new()
        {
            Pictures = ArtifactPictures.ByType(), Whole = new(), Pieces = [new(), new(), new(), new()],
            Rarities = [.. rarities.Select(colour => new SceneObject("Rarity", scale: new(1.5f)) { new SpriteView(Ornaments.Glow) { Colour = colour } })],
        };
        return new SceneObject("Icons")
        {
            picture,
            new SceneObject("Likeness", scale: new(size))
            {
                picture.Rarities,
                new SceneObject("Whole", at: new(0, 0, Skin.Above)) { picture.Whole },
                picture.Pieces.Select(static (piece, i) => new SceneObject($"Piece{i}", at: new(0, 0, 2 * Skin.Above)) { piece }),
            },
        }.Sized(size, size);
    }

    /// <summary>"Level" and its number.</summary>
    public static SceneObject LevelPaddle(out UIBitmapTextField level, int pixels) =>
        Row("LevelPaddle", Label("Caption", "level", pixels, Faint), Number("tfLevel", out level, pixels * 0.012f, Skin.Gold)).Gap(0.06f);

    /// <summary>Light that turns behind something new.</summary>
    public static SceneObject Rays(string name, float size, Colour colour) => new(name, at: new(0, 0, -Skin.Above), scale: new(size))
    {
        new SpriteView(Ornaments.Rays) { Colour = colour }, new ClipPlayer(turns) { StartsByItself = true },
    };

    /// <summary>A flash and stars, each time that it is switched on.</summary>
    public static SceneObject Burst(string name, Colour colour, float size = 1) => new(name, at: new(0, 0, -0.7f), active: false)
    {
        EffectKit.Glow(colour, 1.8f * size, 0.6f), EffectKit.Ring(colour, 2.6f * size, 0.6f), EffectKit.Flare(Colour.White, 2.2f * size, 0.4f),
        new SceneObject("Stars")
        {
            new Particles
            {
                Burst = 36, Cone = 180, Speed = (1.2f * size, 4 * size), Drag = 2.4f, Gravity = 0.8f, Life = (0.7f, 1.6f), Size = (0.14f, 0.36f),
                Spin = (-200, 200), Speck = Speck.Star, Glow = 0.6f, Colour = Skin.Cream, LastColour = colour,
            },
        },
    };

    /// <summary>What the player can pay with.</summary>
    public static SceneObject Purse()
    {
        var bar = new UIStatusBar();
        return Row("Purse", Amount("Gold", Icons.Coin, 0xFFE08A, out bar.GoldText), Amount("Gems", Icons.Gem, Gems, out bar.GemsText)).Gap(0.22f).Having(bar);

        static SceneObject Amount(string name, Workshop.Portrait thing, Colour colour, out UIBitmapTextField amount)
        {
            var row = Row(name, Picture("Thing", thing, 0.36f), Number("Amount", out amount, colour: colour)).Gap(0.05f);
            amount.jump = 0.06f;
            return row;
        }
    }
}
