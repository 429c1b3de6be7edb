/*
 * Makes the red crystals that break when tapped, the relic amulets and the loose gems, each as a
 * model and a method that builds the object around it. A tapped crystal calls DestroyCrystal by
 * name, and Fragments supplies the manager and a pool of broken sets. The amulet is shaped once in
 * Amulet and used at two heights: over its stone, and around its own origin where it has to turn.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>What glitters in the ash: red crystals, loose gems, and the relics of the dead.</summary>
public static class Crystals
{
    public static readonly Colour Ruby = 0xF0283C, Sapphire = 0x48C8FF;

    public static readonly Sculpt Cluster = new("red-crystal", cell: 0.022f, triangles: 320, s =>
    {
        s.Ball("root", default, 0.55f, 0x3A3238).Squashed(1, 0.35f, 1).Soft(0.03f);
        s.Gem("root", Up(0.62f), 0.72f, Ruby).Squashed(0.42f, 1.15f, 0.42f).Hard().Shining().Glowing(0.45f);
        // Size and tint alternate together: 0.36 in plain ruby, 0.48 mixed halfway to orange. The
        // yaw repeats the angle of the place, so that each gem leans along its own direction.
        for (var i = 0; i < 4; i++)
            s.Gem("root", Around(i * 95, 0.36f, 0.3f), 0.36f + i % 2 * 0.12f, Colour.Mix(Ruby, 0xFF7A50, i % 2 * 0.5f))
                .Squashed(0.42f, 1.1f, 0.42f).Turned(32, i * 95, 0).Hard().Shining().Glowing(0.45f);
    });

    public static readonly Sculpt Fragment = new("red-crystal-fragment", cell: 0.014f, triangles: 30, s =>
        s.Gem("root", default, 0.22f, Ruby).Squashed(0.6f, 1, 0.6f).Hard().Shining().Glowing(0.45f));

    public static readonly Sculpt GemModel = new("loose-gem", cell: 0.012f, triangles: 60, s =>
        s.Gem("root", default, 0.26f, Sapphire).Squashed(0.85f, 1.1f, 0.85f).Hard().Shining().Glowing(0.5f));

    public static readonly Sculpt RelicModel = new("relic-amulet", cell: 0.014f, triangles: 300, static s => Amulet(s, height: 0.92f));

    /// <summary>It stands on this, which stays when it is taken.</summary>
    public static readonly Sculpt RelicsStone = new("relics-stone", cell: 0.03f, triangles: 140, static s =>
        s.Box("root", Up(0.3f), new(0.3f, 0.34f, 0.16f), 0.08f, 0x5E5866).Turned(-6, 0, 4).Soft(0.02f));

    /// <summary>
    /// At height 0 its middle is the origin, so the clip spins it in place. RelicModel would swing
    /// round in a circle of 0.92.
    /// </summary>
    public static readonly Sculpt AmuletModel = new("relic-in-its-hole", cell: 0.014f, triangles: 300, static s => Amulet(s, height: 0));

    /// <summary>
    /// It winds to -50, gives back to -40, and then makes one whole turn: -400 is -40 - 360, so it
    /// ends as it stood at 1.3.
    /// </summary>
    static readonly ObjectClip turns = new("Turns", 3) { Angles = { { 0, default }, { 1, new(0, 0, -50), Ease.Out }, { 1.3f, new(0, 0, -40) }, { 3, new(0, 0, -400), Ease.In } } };

    static readonly Pickup relic = new(Item.ItemID.RelicAmulet, RelicModel, 0x70F0C8, Middle: 0.7f, ThingSounds.Metal);

    /// <summary>
    /// Made when first asked for, and then the same object for each crystal, so a change to it
    /// reaches all of them.
    /// </summary>
    static SceneObject Chips => field ??= new("Crystal chips")
    {
        new SceneObject("Above", Up(0.7f)) { Flare(0xFFB0A0, 1.5f), Shards(Ruby, 10, 4, 0.2f) },
    };

    /// <summary>
    /// DestroyCrystal is handed over as a name. With nameof, a renamed method is caught when this
    /// is built.
    /// </summary>
    public static SceneObject Red(Vector3 at) => new SceneObject("RedCrystal", at, AnyYaw(at), layer: Layers.Tappable)
    {
        new RedCrystal
        {
            TapEffect = Chips, tapSound = "crystal_tap", brokeSound = "crystal_broke",
            distanceFxPrefab = Glimmers.Reach, distanceEffectPosition = Up(0.05f),
        },
        Shown(Cluster),
        Touchable(0.9f, above: 0.6f),
    }.Tapped(nameof(RedCrystal.DestroyCrystal));

    /// <summary>It is remembered by its name.</summary>
    public static SceneObject Relic(string name, Vector3 at) => relic.Lying(name, at, new RelicAmulet());

    public static SceneObject StoneOfRelic(Vector3 at) => new("Stone of a relic", at, AnyYaw(at)) { new ModelView(RelicsStone) };

    /// <summary>It is hidden until somebody has put it there, and turns when it is told to play.</summary>
    internal static SceneObject InItsHole(Vector3 at, float yaw) => new("Relic in its hole", at, yaw, active: false)
    {
        new SceneObject("Amulet", scale: new(1.1f)) { Shown(AmuletModel), new ClipPlayer(turns) },
        Sparks(0x70F0C8, 18, 4),
    };

    /// <summary>It flies to the hero, and is only a show.</summary>
    /// <param name="waits">It lies there for a moment first.</param>
    public static SceneObject LooseGem(Vector3 at, float size = 1, bool waits = false) =>
        new("Gem", at + Up(0.5f * size), scale: new(size)) { new Gem { Magnet = !waits }, Shown(GemModel) };

    /// <summary>
    /// It starts inactive, and whoever holds it has to turn it on.
    /// </summary>
    public static SceneObject GemInHand() => new("A gem in hand", active: false)
    {
        new SceneObject("Gem", Up(0.12f), scale: new(0.55f)) { new ModelView(GemModel) { IsLookedAt = true } },
    };

    /// <summary>
    /// All parts are placed from the one height, so the whole amulet moves with it.
    /// </summary>
    static void Amulet(Sculptor s, float height)
    {
        Colour gold = 0xE8B038;
        s.Ring("root", Up(height), 0.2f, 0.045f, gold).Turned(90, 0, 0).Hard().Shining();
        s.Gem("root", Up(height), 0.19f, 0x70F0C8).Squashed(0.9f, 1, 0.5f).Hard().Glowing(0.9f);
        // The rays start at 0.22, inside the ring, whose outer edge is at 0.2 + 0.045, so they are
        // joined to it. At 0 a ray points up and at 180 down: with height 0.92 the lowest tip is
        // at 0.56.
        foreach (var degrees in (float[])[-50, 0, 50, 180])
            s.Limb("root", Ray(degrees, 0.22f), Ray(degrees, 0.36f), 0.05f, 0.015f, gold).Hard().Shining();

        Vector3 Ray(float turned, float away) => Up(height) + Vector3.Transform(Up(away), Angles.Rotation(0, 0, turned));
    }

    internal static SceneObject Fragments()
    {
        // The manager and the scene objects must get the same four instances, or the manager would
        // hold sets that are in no scene. Each set has seven pieces and starts inactive.
        RedCrystalBroken[] pool = [new(), new(), new(), new()];
        return new("RedCrystals")
        {
            new RedCrystalsManager { pool = pool },
            pool.Select(static set => new SceneObject("Fragments", active: false) { set, Enumerable.Range(0, 7).Select(Piece) }),
        };
    }

    /// <summary>
    /// Angle and height both grow with the number, from 0.3 up to 1.08, so the pieces start apart
    /// and do not push each other away at once.
    /// </summary>
    static SceneObject Piece(int number) => new("Fragment", Around(number * 103, 0.3f, 0.3f + number * 0.13f), number * 103)
    {
        new ModelView(Fragment) { CastsShadow = false }, new BoxCollider { Size = new(0.16f, 0.3f, 0.16f) }, new RigidBody(),
    };
}
