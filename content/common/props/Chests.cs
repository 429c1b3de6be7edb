/*
 * Builds the scene objects of treasure chests. Small, Middle and Big differ just in look, size and
 * contents; Chest does the work for them, putting the box and lid from Make together with a heap
 * of gold under one model. The opening clip finds body, Lid and Hoard by their paths below that
 * model, so the names there and in the clip have to change together. Buried takes a finished
 * treasure, switches it off and puts a sand heap in the same place.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;
using static Wyrmbinder.Item;

namespace Content;

/// <summary>Treasure chests, which look along their yaw. A name is remembered in all worlds, so each needs one of its own.</summary>
public static class Chests
{
    /// <summary>
    /// These stand above the sculpts because static fields are set in the order of the text, and
    /// Make takes the colours as arguments at once. Further down they would still be unset.
    /// </summary>
    static readonly Colour iron = 0x4A5060, steel = 0xC4CCD8, gold = 0xF0B030;

    /// <summary>For each size the box, and its lid, which turns about the origin.</summary>
    public static readonly Sculpt[]
        Plain = Make("chest", 0xA8682E, iron),
        Blue = Make("chest-blue", 0x2C62B0, steel),
        Royal = Make("chest-royal", 0xB42A30, gold);

    public static readonly Sculpt Hoard = new("chest-hoard", cell: 0.02f, triangles: 120, s =>
    {
        // It fits the hollow that Make carves: 0.42 to each side against 0.45, and 0.42 * 0.62 =
        // 0.26 to front and back against 0.27.
        s.Ball("root", Up(0.44f), 0.42f, 0xFFC030).Squashed(1, 0.36f, 0.62f).Hard().Shining().Glowing(0.6f);
        for (var i = -1; i <= 1; i++) Molds.Coin(s, new(i * 0.22f, 0.58f, i * 0.05f), i * 50);
    });

    public static readonly Sculpt Sand = new("sand-heap", cell: 0.03f, triangles: 220, s =>
    {
        s.Ball("root", default, 1, 0xE0BC78).Squashed(1, 0.42f, 0.85f).Soft(0.1f);
        // Two strips, turned 45 degrees either way, make a cross. Their middle is at 0.41, just
        // below the heap's top at 0.42, so they lie half sunk in the sand.
        s.BothSides((_, x) => s.Box("root", Up(0.41f), new(0.42f, 0.035f, 0.06f), 0.02f, 0xB8302A).Turned(0, x * 45, 0).Hard());
    });

    public static readonly Portrait Sign = new("map-chest", s =>
    {
        s.Box("root", default, new(0.85f, 0.62f, 0.3f), 0.2f, 0xB8702E).Hard();
        s.Box("root", Up(0.1f), new(0.88f, 0.09f, 0.33f), 0.03f, gold).Hard();
        s.Box("root", default, new(0.17f, 0.24f, 0.38f), 0.06f, 0xFFE070).Hard();
    })
    { IsFlat = true, Height = 2, Pixels = (72, 72), ShownAt = 24 };

    // It ducks, jumps, and throws its lid back. The gold sinks as the coins fly.
    static readonly ObjectClip opening = new("ChestOpen@", 1.5f)
    {
        ["body"] =
        {
            Position = { { 0.07f, default }, { 0.2f, Up(0.22f), Ease.Out }, { 0.36f, default, Ease.In } },
            Angles = { { 0, default } },
            Scale =
            {
                { 0, 1 }, { 0.07f, new Vector3(1.12f, 0.8f, 1.12f) }, { 0.18f, new Vector3(0.94f, 1.14f, 0.94f) },
                { 0.4f, new Vector3(1.06f, 0.9f, 1.06f) }, { 0.55f, 1 },
            },
        },
        ["body/Lid"] =
        {
            Angles = { { 0.07f, default }, { 0.3f, new(-125, 0, 0), Ease.Out }, { 0.45f, new(-98, 0, 0) }, { 0.62f, new(-110, 0, 0) } },
        },
        ["body/Hoard"] =
        {
            Active = { { 0, false }, { 0.05f, true }, { 1.45f, false } },
            Position = { { 0.5f, default }, { 1.45f, Up(-0.4f), Ease.In } },
        },
    };

    public static SceneObject Small(string name, Vector3 at, float yaw = 0) => Chest(name, at, yaw, Plain, size: 1, gold: 30);

    public static SceneObject Middle(string name, Vector3 at, float yaw = 0) => Chest(name, at, yaw, Blue, size: 1.15f, gold: 80, gems: 1);

    /// <summary>It may hold a piece of an artifact.</summary>
    public static SceneObject Big(string name, Vector3 at, float yaw = 0) =>
        Chest(name, at, yaw, Royal, size: 1.35f, gold: 150, gems: 2, potions: 1, artifactChance: 15);

    /// <summary>Heaps sand over a treasure. Five taps dig it out.</summary>
    public static SceneObject Buried(SceneObject treasure)
    {
        treasure.SetActive(false);
        var sand = new SceneObject("Sand", treasure.LocalPosition, layer: Layers.Tappable)
        {
            new KelmarSecretChest { RequiredTaps = 5, SecretTreasure = treasure },
            Touchable(1),
            Body(Sand, Heavy(squash: 0.3f)),
            EffectKit.Motes(Glimmers.Gold, 4, 1.2f, 1, 0.3f),
        };
        // They are siblings, so the treasure doesn't depend on whether the sand is active. The
        // sand has copied the treasure's local position, which is why a treasure must be placed
        // before it is buried.
        return new($"Buried {treasure.Name}") { sand.Tapped(nameof(KelmarSecretChest.OnTapSand), isSecret: true), treasure };
    }

    static SceneObject Chest(
        string name, Vector3 at, float yaw, Sculpt[] look, float size, int gold, int gems = 0, int potions = 0, float artifactChance = 0)
    {
        var body = Body(look[0], new() { Sway = 0.7f, Breath = 0.02f });
        // The lid turns about its own origin, so that goes to the back of the box's rim, 0.34
        // behind the middle. The lid's shapes lie 0.34 ahead of their origin, which brings them
        // back over the box.
        body.Add(new SceneObject("Lid", at: new(0, 0.52f, -0.34f)) { Shown(look[1]) });
        // Off while the chest is closed. The clip shows it from 0.05 s to 1.45 s.
        body.Add(new SceneObject("Hoard", active: false) { new ModelView(Hoard) { CastsShadow = false } });
        // Only the model is scaled. The collider is on the unscaled object and has to multiply by
        // size itself: for a big chest it is 1.15 * 1.35 = 1.55 wide.
        var model = new SceneObject("model", scale: new(size)) { new ClipPlayer(opening), body };
        var sign = new SceneObject("Sign") { new MapIcon { Sprite = Sign }, new MasterCartographerIcon() };

        return new($"Treasure {name}", at, yaw)
        {
            new RewardData
            {
                Rewards = [new(ItemID.Gold, gold), new(ItemID.Gem, gems), new(ItemID.Potion, potions)], artifactChance = artifactChance,
                gemConsolation = 1,
            },
            new SceneObject(name, layer: Layers.Tappable)
            {
                new TreasureChest
                {
                    Mask = Tap.Felt, SkaeMask = Tap.Felt, gfxMdl = model, MinimapIcon = sign,
                    distanceFxPrefab = Glimmers.ChestReach, distanceEffectStartSize = 3.2f * size,
                    innerAuraPrefab = Glimmers.ChestInner, innerAuraPosition = Up(0.5f), outherAuraPrefab = Glimmers.ChestOuter,
                    outherAuraPosition = Up(0.7f),
                },
                new BoxCollider { Size = new Vector3(1.15f, 1.1f, 0.8f) * size, Centre = Up(0.45f * size) },
                model,
                sign,
            },
        };
    }

    static Sculpt[] Make(string name, Colour wood, Colour band) =>
    [
        new(name, cell: 0.016f, triangles: 300, s =>
        {
            s.Box("root", Up(0.22f), new(0.5f, 0.29f, 0.32f), 0.02f, wood).Hard();
            s.Box("root", Up(0.48f), new(0.53f, 0.04f, 0.35f), 0.01f, band).Hard().Shining(0.5f);
            s.BothSides((_, x) => s.Box("root", new(x * 0.34f, 0.2f, 0), new(0.06f, 0.29f, 0.345f), 0.01f, band).Hard().Shining(0.5f));
            // Hollows the box from 0.6 - 0.44 = 0.16 upwards, through the rim. The dark paint that
            // follows reaches 0.465 to each side, past the hollow's 0.45 but short of the outside
            // at 0.5, so it colours only the inner walls.
            s.Box("root", Up(0.6f), new(0.45f, 0.44f, 0.27f), 0.01f, wood).Carving().Hard();
            s.Box("root", Up(0.3f), new(0.465f, 0.19f, 0.285f), 0, 0x3A2418).Painting().Hard();
        }),
        new(name + "-lid", cell: 0.016f, triangles: 400, s =>
        {
            s.Box("root", new(0, 0, 0.34f), new(0.8f, 0.33f, 0.33f), 0.32f, wood).Squashed(1, 0.85f, 1).Hard();
            s.BothSides((_, x) =>
            {
                s.Box("root", new(x * 1.01f, 0, 0.34f), new(0.5f), 0, wood).Carving().Hard();
                s.Ring("root", new(x * 0.34f, 0, 0.34f), 0.31f, 0.04f, band).Squashed(0.85f, 1.6f, 1).Turned(0, 0, 90).Hard().Shining(0.5f);
            });
            // Cuts away what is below y = 0 and leaves half a barrel with a flat edge. The rings
            // come earlier so that they are cut too; the lock comes later, because it hangs down
            // to -0.13.
            s.Box("root", new(0, -0.5f, 0.34f), new(1, 0.5f, 1), 0, wood).Carving().Hard();
            s.Box("root", new(0, -0.02f, 0.34f), new(0.44f, 0.2f, 0.26f), 0.14f, wood).Carving().Hard();
            s.Box("root", new(0, 0, 0.34f), new(0.455f, 0.2f, 0.275f), 0.14f, 0x3A2418).Painting().Hard();
            s.Detail(0.012f, () => s.Box("root", new(0, -0.02f, 0.7f), new(0.085f, 0.11f, 0.03f), 0.025f, 0xFFC83C)
                .Hard().Shining().Glowing(0.35f));
        }),
    ];
}
