using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The shelf of cups: a row for each achievement of the world, and the button of the world page that leads there.</summary>
public static class AchievementsPage
{
    const int Priority = 2;

    static readonly Colour notYet = new(0.4f, 0.47f, 0.66f), green = 0x4FC46F;

    static readonly ObjectClip
        bounces = new("CupBounce@", length: 0.32f) { Scale = { { 0, 0.4f }, { 0.18f, 1.35f, Ease.Out }, { 0.32f, 1 } } },
        beats = new("Beats", length: 1, Wrap.Loop) { Scale = { { 0, 1 }, { 0.15f, 1.25f, Ease.Out }, { 0.45f, 1, Ease.InOut }, { 1, 1 } } };

    public static SceneObject Create()
    {
        var (menu, close) = (new UIAchievementsMenu { UIAchiItemTemplate = Entry(new()) }, new UIButton());
        var popup = Popup("AchievementsMenu", Priority, menu, Window("Menu", out menu.AchiMenuTitle, close,
            Row("World", Heading("Percent", out menu.AchiWorldPercentTextLabel, 22), Bar("Bar", out menu.WorldBar, 3, Skin.Gold)).Gap(0.2f).Centred(),
            List("List", out menu.List)).Wide(7.9f).High(5.7f));
        popup.Child("AnimatedObj/btClose")!.Add(new UIButtonKey { Key = Controls.Cups });
        menu.List.Snaps = true;
        close.onReleaseEvent.Add(popup, nameof(menu.OnClose));
        return popup;
    }

    public static SceneObject WorldButton(UIWorldHUD hud, Vector3 at, float size)
    {
        hud.achievementButton = Calls(hud.Owner, nameof(hud.OnOpenAchievementsMenu));
        hud.CollectAchiFeedback = new("CollectAchiFeedback", at: new(0.36f * size, 0.36f * size, 5 * Skin.Above), active: false)
        {
            new ClipPlayer(beats) { StartsByItself = true },
            new SceneObject("Disc", scale: new(0.36f)) { new SpriteView(Frames.LitRedButton) },
            new SceneObject("Star", at: new(0, 0, Skin.Above)) { new SpriteView(Cups.Star) },
        };
        var button = Skin.RoundButton("AchievementButton", at, Cups.Gold, size, button: hud.achievementButton, sound: null)
            .WithKey(Controls.Cups).Named("achievements");
        button.Add(hud.CollectAchiFeedback);
        return button;
    }

    static SceneObject Entry(UIAchievementItem item)
    {
        var collect = new UIButton();
        var row = Tile("AchievementItem",
            Shelf(item),
            Column("Words",
                Heading("AchiTitleText", out item.AchiTitleText, 23).Left(),
                Paragraph("AchiDescText", out item.AchiDescText, 18).Left()).Gap(0).Grows(),
            Stack("State",
                Stack("Progress", Bar("AchiBar", out item.AchiBar, 1.7f, green), Number("AchiStatusText", out item.AchiStatusText, 0.18f))
                    .Centred().As(out item.Progress),
                Column("Reward",
                    Label("RewardLabelText", "reward", 15),
                    MainButton("CollectButton", collect,
                        Picture("icon_gold", Icons.Coin, 0.36f).As(out item.GoldIcon),
                        Picture("icon_gem", Icons.Gem, 0.36f).As(out item.GemIcon),
                        Picture("icon_pot", Icons.Potion, 0.36f).As(out item.PotionIcon),
                        Number("tfAmount", out item.RewardAmountText)).Silent().Wide(1.5f)).Gap(0).As(out item.Reward),
                Picture("CompleteIcon", QuestPictures.Tick, 0.6f).As(out item.CompleteIcon)).Centred().Wide(1.7f))
            .Gap(0.16f).Padded(0.16f, 0.06f).Centred().High(1.11f).Having(item);
        collect.onPressedEvent.Add(row, nameof(item.OnCollectClick));
        return row;
    }

    static SceneObject Shelf(UIAchievementItem item)
    {
        item.Particles = new()
        {
            PlaysWhenEnabled = false, Burst = 26, Cone = 180, Speed = (0.8f, 2.2f), Drag = 2.5f, Life = (0.4f, 0.8f), Size = (0.14f, 0.3f),
            Speck = Speck.Star, Glow = 0.6f, Colour = Skin.Gold,
        };
        return Column("Shelf",
            Stack("Cups",
                Picture("CupGhost", Cups.Silver, 0.78f, notYet).As(out item.CupGhost),
                Cup("CupBronze", Cups.Bronze).As(out item.CupBronze),
                Cup("CupSilver", Cups.Silver).As(out item.CupSilver),
                Cup("CupGold", Cups.Gold).As(out item.CupGold),
                new SceneObject("particles") { item.Particles }),
            Row("Stars", Star("Star1", out item.Star1), Star("Star2", out item.Star2), Star("Star3", out item.Star3)).Gap(0.02f).As(out item.Stars))
            .Gap(0).Centred().Wide(0.8f);

        static SceneObject Cup(string name, Portrait cup) => Picture(name, cup, 0.78f).Having(new ClipPlayer(bounces));

        static SceneObject Star(string name, out SceneObject lit) =>
            Stack("Place", Picture("Unlit", Cups.Star, 0.22f, notYet), lit = Picture(name, Cups.Star, 0.22f));
    }
}
