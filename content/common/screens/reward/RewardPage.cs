using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What was won, on medals to be tapped. They lie on a band across the screen, so that the purse above stays bright.</summary>
public static class RewardPage
{
    const float Size = 1.6f, Top = 2.05f, Bottom = -1.26f;

    static readonly ObjectClip
        bounce = new("RewardCirclesAnim", length: 0.6f) { Scale = { { 0, 1 }, { 0.14f, 1.14f, Ease.Out }, { 0.3f, 0.95f }, { 0.44f, 1.04f }, { 0.6f, 1 } }, Angles = { { 0, default } } },
        nod = new("RewardCircleAnimSingle", length: 0.6f)
        {
            Angles = { { 0, default }, { 0.15f, new(0, 0, 9) }, { 0.33f, new(0, 0, -7) }, { 0.48f, new(0, 0, 3) }, { 0.6f, default } }, Scale = { { 0, 1 } },
        },
        taps = new("Taps", length: 0.9f, Wrap.Loop)
        {
            Position = { { 0, new(0.8f, -0.52f, -0.1f) }, { 0.3f, new(0.62f, -0.34f, -0.1f), Ease.In }, { 0.42f, new(0.62f, -0.34f, -0.1f) }, { 0.9f, new(0.8f, -0.52f, -0.1f) } },
            Scale = { { 0, 1 }, { 0.28f, 1 }, { 0.36f, 0.88f }, { 0.55f, 1 } },
        };

    public static SceneObject Create()
    {
        var popup = PopupParts.Unveiled("RewardPage", UIRoot.REWARD_POPUP_PRIORITY, new UIRewardPage()).PausingOnBack();
        var (page, animated, quest) = (popup.Get<UIRewardPage>()!, popup.Child("AnimatedObj")!, Skin.Text("", 6, 24));
        (page.tfQuestTitle, page.QuestTitleObj, page.IncreaseTextObject) = (quest, new("QuestTitle", at: new(0, 1.5f, 0)) { quest }, Increase());
        UIRewardElement[] circles =
        [
            page.gemsElement = Circle("Gems", -2, MenuIcons.Gems, Icons.Gem, 0x7EDCFF, RewardSounds.Gem, nameof(page.Signal_OnCollectGems), static bar => bar.GemsText),
            page.goldElement = Circle("Gold", -1, MenuIcons.Coins, Icons.Coin, 0xFFD45E, InterfaceSounds.Coin, nameof(page.Signal_OnCollectGold), static bar => bar.GoldText),
            page.xpElement = Circle("XP", 0, MenuIcons.Experience, MenuIcons.Experience, 0xA8F098, RewardSounds.Experience, nameof(page.Signal_OnCollectXP), static bar => bar.XPText),
            page.potionsElement = Circle("Potions", 1, Icons.Potion, Icons.Potion, 0xFF9A92, RewardSounds.Potion, nameof(page.Signal_OnCollectPotions), static bar => bar.Potions?.tfPotionsNum),
            page.artifactElement = Circle("Artifact", 2, MenuIcons.Fragment, null, 0xD8A0FF, RewardSounds.Fragment, nameof(page.Signal_OnCollectArtifact), null),
        ];
        popup.Get<UIPopup>()!.onShow.Add(popup, nameof(page.OnShow));
        animated.LocalPosition = new(0, -0.62f, 0);
        animated.Add([
            Band(), Titles.Banner(new(0, Top + 0.04f, -0.05f), out page.tfTitle, scale: 0.85f), page.Fireworks = PopupParts.Confetti(new(0, Top, -0.2f)),
            page.QuestTitleObj, page.IncreaseTextObject, Hint(popup, circles), .. circles.Select(static circle => circle.Owner),
        ]);
        return popup;

        UIRewardElement Circle(
            string name, int place, SpriteName thing, SpriteName? piece, Colour colour, SoundName sound, string collect, Func<UIStatusBar, Component?>? counter)
        {
            var circle = Medal(name, place, thing, piece, colour, counter);
            circle.collectSound = sound.Name;
            circle.collectButton!.onReleaseEvent.Add(popup, collect);
            return circle;
        }
    }

    static SceneObject Band()
    {
        static SceneObject Stripe(float y, float height, float z, Colour colour) =>
            new("Stripe", at: new(0, y, z), scale: Skin.WholeScreen with { Y = height }) { new SpriteView(Sprite.White) { Colour = colour } };
        return new("Band")
        {
            Stripe((Top + Bottom) / 2, Top - Bottom, 0.2f, ((Colour)0x111C42).WithAlpha(0.9f)), Stripe(Top, 0.03f, 0.19f, 0xE3B75A), Stripe(Bottom, 0.03f, 0.19f, 0xE3B75A),
        };
    }

    static SceneObject Hint(SceneObject popup, UIRewardElement[] circles)
    {
        var hand = new SceneObject("Hand") { new SceneObject("Glove") { new SpriteView(MenuIcons.Hand), new ClipPlayer(taps) { StartsByItself = true } } };
        var key = Boxes.Stack("Key", FightButtons.KeyCap(Keyboard.Space, radius: 0.02f)).Sized(0.62f, 0.26f);
        var words = Boxes.Row("Words", Boxes.Label("Text", "tap_to_collect", 25), key).Gap(0.14f).Centred().AsMain();
        words.LocalPosition = new(0, -0.98f, 0);
        words.Add(new FlatCollider { Size = new(3, 0.4f) });
        words.Add(new UIButton { inputLayer = PopupParts.Buttons, onReleaseEvent = { { popup, nameof(UIRewardPage.Signal_OnCollectNext) } } });
        return new("Hint") { new PointsAtPrize { Circles = circles, Hand = hand, Words = words }, hand, words };
    }

    /// <param name="place">Counted from the middle, where all five are shown.</param>
    /// <param name="piece">What flies to the counter.</param>
    static UIRewardElement Medal(string name, int place, SpriteName thing, SpriteName? piece, Colour colour, Func<UIStatusBar, Component?>? counter)
    {
        SpriteView icon = new(thing), medal = new(Ornaments.Medal), rays = new(Ornaments.Rays) { Colour = colour }, glow = new(Ornaments.Glow) { Colour = colour };
        var number = Skin.Number("", 0.34f, colour, width: 0.95f);
        number.jump = 0.04f;
        var button = new UIButton { inputLayer = PopupParts.Buttons };
        var sparks = new Particles
        {
            PlaysWhenEnabled = false, Burst = 30, Cone = 180, Speed = (1.5f, 4), Drag = 2.5f, Life = (0.6f, 0.75f), Size = (0.16f, 0.4f), Speck = Speck.Star, Glow = 1, Colour = colour,
        };
        var circle = new UIRewardElement { Icon = icon, circle = medal, glow = glow, raysRndr = rays, tfNumber = number, collectButton = button, collectFX = sparks };
        var delay = 0.24f + place * 0.07f;
        _ = new SceneObject(name, at: new(place * 1.6f, Math.Abs(place) == 2 ? 0.28f : 0.43f, -0.02f))
        {
            circle,
            new SceneObject("Light", at: new(0, 0, 0.1f))
            {
                PopupParts.PopsIn(delay + 0.1f),
                new SceneObject("Rays", scale: new(3.3f)) { rays }, new SceneObject("Glow", scale: new(2.5f)) { glow },
            },
            new SceneObject("CollectButton", scale: new(0.95f))
            {
                new FlatCollider { Size = new(Size, 1.9f), Centre = new(0, -0.1f) }, button,
                new SceneObject("Circle")
                {
                    new ClipPlayer(bounce, nod),
                    new SceneObject("Medal")
                    {
                        PopupParts.PopsIn(delay), medal,
                        new SceneObject("Icon", at: new(0, 0.04f, Skin.Above), scale: new(1.6f)) { icon },
                        new SceneObject("Number", at: new(0, -0.78f, 2 * Skin.Above)) { number },
                    },
                },
            },
            new SceneObject("Sparks", at: new(0, 0, -0.15f))
            {
                sparks, new FliesToPurse { Counter = counter },
                Enumerable.Range(0, piece == null ? 0 : 7).Select(_ => new SceneObject("Piece", scale: new(0.6f)) { new SpriteView(piece) }),
            },
        };
        return circle;
    }

    static SceneObject Increase()
    {
        // It lies over the whole circle, and is tapped in its place.
        var button = new UIButton { inputLayer = PopupParts.Buttons + 1 };
        var template = new SceneObject("Increase", at: new(0, 0, 5 * Skin.Above))
        {
            new SceneObject("Number", at: new(0.55f, 0.62f, 0)) { Skin.Number("", Skin.Title, Colour.White), PopupParts.PopsIn() },
            new FlatCollider { Size = new(Size) }, button,
        };
        button.onReleaseEvent.Add(template, nameof(RewardIncrease.OnBlockButton_SkipPrizes));
        return template;
    }
}
