/*
 * Puts together the map page: night, table, chart and doors, and in front of them the purse, the
 * buttons and a foot with progress and play. Create hangs the UIWorldMapPage on the page before
 * the helpers run, because they read map.Owner for their handlers. The helpers write the texts,
 * bars and signs they make into that component's fields. Presses go back to it by method name, and
 * entering the page calls its OnShow.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>The map of the worlds with a door for each. The purse hangs above it, and below is how far the chosen world is done.</summary>
public static class WorldMapPage
{
    /// <summary>
    /// A smaller z is nearer, and the doors' foremost effects lie at -0.3, so the boxes stay in
    /// front of them.
    /// </summary>
    const float InFront = -0.45f;

    /// <summary>
    /// Both clips begin and end at scale 1, so the button is left at its own size.
    /// </summary>
    static readonly ObjectClip
        bouncesTwice = new("RewardCirclesAnim", 0.6f) { Scale = { { 0, 1 }, { 0.15f, 1.06f }, { 0.3f, 1 }, { 0.45f, 1.04f }, { 0.6f, 1 } } },
        bounces = new("RewardCircleAnimSingle", 0.6f) { Scale = { { 0, 1 }, { 0.2f, 1.07f, Ease.Out }, { 0.6f, 1, Ease.InOut } } };

    public static SceneObject Create()
    {
        // A world without a door gives null, which OfType drops. The doors keep the order of
        // World.All, but once a world is left out their indices no longer match it.
        SceneObject[] doors = [.. World.All.Select(static world => world.Door?.Invoke()).OfType<SceneObject>()];
        var map = new UIWorldMapPage { doors = Array.ConvertAll(doors, static door => door.Get<UIBeastDoor>()!) };
        var page = new SceneObject("WorldMapPage") { map };
        page.Add(
        [
            new("Dark", at: new(0, 0, 0.7f), scale: Skin.WholeScreen) { new SpriteView(Sprite.White) { Colour = ChartTable.Night } },
            new("Table", at: new(0, 0, 0.6f), scale: new(ChartTable.Chart.Land.Width / 10)) { new SpriteView(ChartTable.Chart) },
            new("Chart", at: new(0, 0, 0.5f), scale: new(WorldChart.Chart.Land.Width / 10)) { new SpriteView(WorldChart.Chart) },
            new("Doors") { doors },
            Purse(map).Anchored(-1, 1),
            Buttons(map).Anchored(1, 1),
            Row("Foot", Progress(map).Grows(), Play(map)).Gap(0.16f).Centred().Wide(7.9f).Anchored(0, -1),
        ]);
        // Has to run after the children are added, since it looks among them for those with a
        // UIBox and brings these forward.
        foreach (var box in page.Children.Where(static child => child.Get<UIBox>() != null)) box.LocalPosition = new(0, 0, InFront);
        page.Add(new UIPage { IsMenu = true, onEnter = { { page, nameof(map.OnShow) } } });
        return page;
    }

    /// <summary>
    /// The sparks are made first, as the signs for gold and gems carry them. Potions passes no
    /// plus, so there the params array is empty.
    /// </summary>
    static SceneObject Purse(UIWorldMapPage map)
    {
        (map.FxAddGold, map.FxAddGems) = (StatusBars.Sparks(0xFFE08A), StatusBars.Sparks(0x9EEBFF));
        return Row("Purse",
            Counter("Potions", Picture("Sign", Icons.Potion, 0.38f), out map.tfPotions),
            Counter("Gold", Picture("Sign", Icons.Coin, 0.38f).Having(map.FxAddGold), out map.tfGold,
                Sign(map, "Plus", Icons.Plus, 0.38f, nameof(map.Signal_OnGoldPlusRelease))),
            Counter("Gems", Picture("Sign", Icons.Gem, 0.38f).Having(map.FxAddGems), out map.tfGems,
                Sign(map, "Plus", Icons.Plus, 0.38f, nameof(map.Signal_OnGemsPlusRelease))));

        static SceneObject Counter(string name, SceneObject sign, out UIBitmapTextField amount, params SceneObject[] plus) =>
            Row(name, [sign, Number("Amount", out amount).AtLeast(0.36f), .. plus]).On(Frames.Panel).Padded(0.12f, 0.08f).Centred();
    }

    static SceneObject Buttons(UIWorldMapPage map)
    {
        map.btClose = Calls(map.Owner, nameof(map.Signal_OnCloseButtonRelease));
        map.btClose.inputLayer = 1;
        return Row("Buttons",
            Sign(map, "btAchievements", ServiceSigns.Medal, 0.68f, nameof(map.Signal_ShowAchievementsRelease)).As(out map.PlatformAchievementsButton),
            Sign(map, "btOptions", OptionSigns.Cog, 0.68f, nameof(map.Signal_OnOptionsButtonRelease)),
            Round("btClose", map.btClose, Icons.Close, 0.68f, isRed: true, sound: null).AsBack());
    }

    /// <summary>
    /// The widths fit closely. The foot's 7.9 less 2.25 for Play and a gap of 0.16 leaves 5.49, or
    /// 5.05 inside the padding, and three shares of 1.6 with two gaps of 0.12 need 5.04.
    /// </summary>
    static SceneObject Progress(UIWorldMapPage map) => Panel("Progress",
        Row("World", Heading("tfWorldName", out map.tfWorldName, 27).Left()
            .Grows(), Heading("tfWorldProgress", out map.tfWorldProgress, 27, Skin.Cream)),
        Row("Shares", Share(map.Achievements, 0xE3B75A), Share(map.Treasures, 0x4FC46F), Share(map.Equipment, 0x58A8F0)).Gap(0.12f))
        .Gap(0.02f).Padded(0.22f, 0.14f);

    /// <summary>
    /// Fills a share that the map already has, so the map can reach the label, bar and percent
    /// without a search.
    /// </summary>
    static SceneObject Share(UIWorldMapPage.Share share, Colour colour) => Column("Share",
        Line("Label", out share.Label, 17).Left(),
        Stack("Gauge", Bar("Bar", out share.Bar, 1.6f, colour), Number("Percent", out share.Percent, 0.18f)).Centred()).Gap(0.02f).Wide(1.6f);

    /// <summary>While the first door opens, a sign in its place says what the player waits for.</summary>
    static SceneObject Play(UIWorldMapPage map)
    {
        // Button and sign stand in one object of fixed size, 2.25 by 0.8, so the foot keeps its
        // layout whichever of them shows.
        map.btPlay = Calls(map.Owner, nameof(map.Signal_OnPlayButtonRelease));
        map.btPlay.inputLayer = 1;
        var label = Menus.Label("tfPlay", default, "play", Menus.Bold("", 1.25f, 34, height: 0.6f));
        var button = Skin.Plaque("btPlay", default, MenuIcons.Play, label, map.btPlay, isRed: true, size: 0.85f);
        var sign = Paper("FirstDoorSign", Paragraph("Text", out _, 22, Skin.Ink).Saying("first_door_opens")).Padded(0.2f, 0.1f).Wide(2.25f);
        return new SceneObject("Play") { button.AsMain().Having(new ClipPlayer(bouncesTwice, bounces)), sign.As(out map.FirstDoorSign) }
            .Sized(2.25f, 0.8f);
    }

    // On a page, so it lies below the veil of every popup.
    static SceneObject Sign(UIWorldMapPage map, string name, Portrait sign, float size, string handler) =>
        Round(name, new() { inputLayer = 1, onReleaseEvent = { { map.Owner, handler } } }, sign, size, sound: null);
}
