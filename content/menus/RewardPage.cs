/*
 * Builds the page that shows rewards: a title, a quest title, five circles and a template for an
 * increase. Create makes the UIRewardPage first and fills its elements from Circle, then puts
 * their owners into the popup, and at last ties each collect button to its own method on the page.
 * Circle and Increase share Size, so that the increase can cover a circle exactly.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What was won, in circles to be tapped.</summary>
public static class RewardPage
{
    const float Size = 1.5f;

    /// <summary>
    /// Both bounce and nod end as they begin, at scale 1 and at no angle, so a circle is left as it
    /// was after either of them.
    /// </summary>
    static readonly ObjectClip
        bounce = new("RewardCirclesAnim", length: 0.6f) { Scale = { { 0, 1 }, { 0.14f, 1.14f, Ease.Out }, { 0.3f, 0.95f }, { 0.44f, 1.04f }, { 0.6f, 1 } } },
        nod = new("RewardCircleAnimSingle", length: 0.6f) { Angles = { { 0, default }, { 0.15f, new(0, 0, 9) }, { 0.33f, new(0, 0, -7) }, { 0.48f, new(0, 0, 3) }, { 0.6f, default } } },
        rises = new("Rises", length: 0.35f) { Scale = { { 0, 0.2f }, { 0.35f, 1, Ease.Overshoot } } };

    public static SceneObject Create()
    {
        var quest = Skin.Text("", 6, 26);
        // The page and the tree must hold the same text fields, so these are made before both.
        var (title, second) = (Menus.Bold("", 6, 50, Skin.Gold, 0.8f), Menus.Shaded("QuestTitle", new(0, 1.37f, 0), quest));
        var increase = Increase();
        var page = new UIRewardPage { tfTitle = title, tfQuestTitle = quest, QuestTitleObj = second, IncreaseTextObject = increase };
        // The circles stand 1.65 apart from -3.3 to 3.3, which is wider than their Size of 1.5, so
        // their colliders don't overlap.
        page.gemsElement = Circle("Gems", -3.3f, Icons.Gem, 0x9EEBFF, "Interface/get_diamond");
        page.goldElement = Circle("Gold", -1.65f, Icons.Coin, 0xFFE08A, "Interface/cash");
        page.xpElement = Circle("XP", 0, MenuIcons.Experience, 0xB8F0A8, "Interface/get_xp");
        page.potionsElement = Circle("Potions", 1.65f, Icons.Potion, 0xFFB0A8, "");
        page.artifactElement = Circle("Artifact", 3.3f, MenuIcons.Fragment, 0xE0B0FF, "Interface/artifact_fragment");
        var popup = PopupParts.Animated("RewardPage", UIRoot.REWARD_POPUP_PRIORITY, page,
            Menus.Shaded("Title", new(0, 1.78f, 0), title), second, increase,
            page.gemsElement.Owner, page.goldElement.Owner, page.xpElement.Owner, page.potionsElement.Owner, page.artifactElement.Owner);
        // Each method is found by its name on popup, which holds the page. A new circle needs its
        // field, its place in the popup and its own line here.
        page.gemsElement.collectButton!.onReleaseEvent.Add(popup, nameof(UIRewardPage.Signal_OnCollectGems));
        page.goldElement.collectButton!.onReleaseEvent.Add(popup, nameof(UIRewardPage.Signal_OnCollectGold));
        page.xpElement.collectButton!.onReleaseEvent.Add(popup, nameof(UIRewardPage.Signal_OnCollectXP));
        page.potionsElement.collectButton!.onReleaseEvent.Add(popup, nameof(UIRewardPage.Signal_OnCollectPotions));
        page.artifactElement.collectButton!.onReleaseEvent.Add(popup, nameof(UIRewardPage.Signal_OnCollectArtifact));
        return popup;
    }

    /// <summary>
    /// Returns the element and not its object, which the caller reaches through Owner. That is why
    /// the new SceneObject below can be discarded: adding the element to it ties the two together.
    /// </summary>
    static UIRewardElement Circle(string name, float x, SpriteName thing, Colour colour, string sound)
    {
        SpriteView icon = new(thing), disc = new(Frames.Button), rays = new(MenuIcons.Rays) { Colour = Colour.Mix(0x2A3558, colour, 0.75f) };
        var number = Skin.Number("", Skin.Title, colour, width: 1.5f);
        number.jump = 0.06f;
        var button = new UIButton { inputLayer = PopupParts.Buttons };
        // These don't play when the object is switched on, but wait until they are started.
        var sparks = new Particles
        {
            PlaysWhenEnabled = false, Burst = 26, Cone = 180, Speed = (0.8f, 2.4f), Life = (0.3f, 0.8f), Size = (0.12f, 0.3f), Speck = Speck.Star, Glow = 1, Gravity = 2, Colour = colour,
        };
        var circle = new UIRewardElement { Icon = icon, circle = disc, raysRndr = rays, tfNumber = number, collectButton = button, collectFX = sparks, collectSound = sound };
        // The outer two, at 3.3 to either side, sit lower at 0.28 and the inner three at 0.43, so
        // the row is a shallow arch.
        _ = new SceneObject(name, at: new(x, MathF.Abs(x) > 3 ? 0.28f : 0.43f, -0.02f))
        {
            circle,
            new SceneObject("Rays", at: new(0, 0, 0.02f), scale: new(1.1f)) { rays },
            new SceneObject("CollectButton")
            {
                new FlatCollider { Size = new(Size) }, button,
                new SceneObject("Circle")
                {
                    new ClipPlayer(bounce, nod),
                    new SceneObject("Disc", scale: new(Size)) { disc },
                    new SceneObject("Icon", at: new(0, 0, Skin.Above), scale: new(1.25f)) { icon },
                },
            },
            new SceneObject("Number", at: new(0, -0.98f, 2 * Skin.Above)) { number },
            new SceneObject("Sparks", at: new(0, 0, 3 * Skin.Above)) { sparks },
        };
        return circle;
    }

    static SceneObject Increase()
    {
        // It lies over the whole circle, and is tapped in its place.
        var button = new UIButton { inputLayer = PopupParts.Buttons + 1 };
        // Depths within a circle are multiples of Skin.Above: the icon has 1, the number 2 and the
        // sparks 3. With 5 this one lies beyond them all, and its collider is as large as the
        // circle's.
        var template = new SceneObject("Increase", at: new(0, 0, 5 * Skin.Above))
        {
            new SceneObject("Number", at: new(0.5f, 0.72f, 0)) { Skin.Number("", Skin.Title, Skin.Gold), new ClipPlayer(rises) { StartsByItself = true } },
            new FlatCollider { Size = new(Size) }, button,
        };
        button.onReleaseEvent.Add(template, nameof(RewardIncrease.OnBlockButton_SkipPrizes));
        return template;
    }
}
