/*
 * Builds two chests from sculpts, clips and one shared assembly. Orvins and Ancient each pass
 * their own component, box, lid, opening clip and light to Chest, which nests them in an outer
 * object and returns that. Both boxes end at the same height, because Chest hangs either lid on
 * one fixed hinge at the top of the back wall. The opening clips turn the child called "Lid", so
 * that name links the clips to the object tree.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>
/// The two chests that cost something: <c>PrizeChests.Orvins(at, yaw)</c>. Each looks along its yaw, wants 5 m of level
/// ground in front of it for the camera, and is unlocked as long as the object that is returned is active.
/// </summary>
public static class PrizeChests
{
    static readonly Colour gold = 0xE0A030, night = 0x3C2C8C, starlight = 0xFFE08A, magic = 0xB890FF,
        stone = 0x3E4A5C, oldStone = 0x28303E, moss = 0x3C6438, glow = 0x40F0D0;

    /// <summary>It has feet, and Orvin says that it has never used them.</summary>
    public static readonly Sculpt MagicBox = new("magic-chest", cell: 0.016f, triangles: 1500, s =>
    {
        // The third argument works as half sizes: 0.48 + 0.28 puts the top at 0.76, which is the
        // height at which Chest hangs the lid. Change one and the other must follow.
        s.Box("root", new(0, 0.48f, 0), new(0.62f, 0.28f, 0.4f), 0.06f, night).Hard().Shining(0.3f);
        // Hollows the box from 0.62 up through its open top, which leaves walls 0.1 thick.
        s.Box("root", new(0, 0.82f, 0), new(0.52f, 0.2f, 0.3f), 0.03f, 0x1C1440).Carving().Hard();
        s.Detail(0.012f, () =>
        {
            // A flat pool of light on the floor of the hollow. Squashed, it reaches 0.5 by 0.29
            // from the middle, just inside the hollow's 0.52 by 0.3.
            s.Ball("root", new(0, 0.62f, 0), 0.5f, starlight).Squashed(1, 0.2f, 0.58f).Hard().Glowing(0.9f);
            s.Box("root", new(0, 0.24f, 0), new(0.65f, 0.04f, 0.43f), 0.03f, gold).Hard().Shining();
            s.Gem("root", new(0, 0.58f, 0.41f), 0.15f, gold).Squashed(1, 1.1f, 0.4f).Hard().Shining();
            s.Gem("root", new(0, 0.58f, 0.45f), 0.08f, 0xE050C8).Hard().Shining().Glowing(0.6f);
            // The sign of x mirrors the shapes, and with the two values of z each side gets a
            // front and a back corner, so four posts and feet in all.
            s.BothSides((_, x) =>
            {
                Star(s, new(x * 0.33f, 0.48f, 0.4f), 0.1f);
                foreach (var z in (float[])[-0.36f, 0.36f])
                {
                    s.Box("root", new(x * 0.58f, 0.5f, z), new(0.06f, 0.27f, 0.06f), 0.03f, gold).Hard().Shining();
                    s.Strand("root", new(x * 0.52f, 0.24f, z * 0.9f), new(x * 0.72f, 0.2f, z * 1.1f), new(x * 0.6f, 0.06f, z), 0.075f, 0.05f, gold).Hard().Shining();
                    // The toe adds 0.13 to z instead of scaling it, so the back feet point
                    // forwards as the front ones do.
                    s.Limb("root", new(x * 0.6f, 0.05f, z), new(x * 0.66f, 0.05f, z + 0.13f), 0.06f, 0.055f, gold).Hard().Shining();
                }
            });
        });
    });

    /// <summary>Lids lie in front of their hinge.</summary>
    public static readonly Sculpt MagicLid = new("magic-chest-lid", cell: 0.016f, triangles: 1100, s =>
    {
        // Modelled around the hinge at the origin, hence the 0.4 in z: turning the lid about its
        // own origin then swings it open at the back edge. The large rounding makes a barrel of
        // it.
        s.Box("root", new(0, 0, 0.4f), new(0.64f, 0.36f, 0.42f), 0.33f, night).Hard().Shining(0.3f);
        s.BothSides((_, x) => s.Ring("root", new(x * 0.3f, 0, 0.4f), 0.39f, 0.045f, gold).Squashed(0.9f, 1.2f, 1.05f).Turned(0, 0, 90).Hard().Shining());
        // Cuts away what lies from -0.6 to 0, so that the lid ends flat on the box. It comes after
        // the bands, whose rings reach below 0 and have to be trimmed with it.
        s.Box("root", new(0, -0.3f, 0.4f), new(1, 0.3f, 1), 0, 0x8C2C6C).Carving().Hard();
        s.Detail(0.012f, () =>
        {
            s.Box("root", new(0, 0.03f, 0.4f), new(0.66f, 0.035f, 0.44f), 0.03f, gold).Hard().Shining();
            s.Box("root", new(0, 0, 0.4f), new(0.55f, 0.02f, 0.33f), 0.02f, 0x8C1C4C).Hard();
            Star(s, new(0, 0.2f, 0.76f), 0.11f);
            // His hat, which he put down here.
            s.Ball("root", new(0.05f, 0.37f, 0.38f), 0.27f, 0x6C48B8).Squashed(1, 0.12f, 1).Turned(0, 0, -6).Hard();
            s.Strand("root", new(0.05f, 0.42f, 0.38f), new(0.02f, 0.85f, 0.38f), new(0.28f, 0.76f, 0.38f), 0.14f, 0.02f, 0x6C48B8).Hard();
            s.Ring("root", new(0.05f, 0.43f, 0.38f), 0.135f, 0.025f, gold).Hard().Shining();
        });
    });

    /// <summary>
    /// The slab reaches from -0.08 to 0.16, a little into the ground, and the box stands on it from
    /// 0.16 to 0.76. Top and hollow match the magic chest in height, as both share one hinge
    /// position.
    /// </summary>
    public static readonly Sculpt AncientBox = new("ancient-chest", cell: 0.018f, triangles: 1500, s =>
    {
        s.Box("root", new(0, 0.04f, 0), new(0.95f, 0.12f, 0.7f), 0.06f, oldStone).Hard();
        s.Box("root", new(0, 0.46f, 0), new(0.66f, 0.3f, 0.42f), 0.05f, stone).Hard();
        s.Box("root", new(0, 0.82f, 0), new(0.54f, 0.2f, 0.3f), 0.03f, 0x203840).Carving().Hard();
        s.BothSides((_, x) =>
        {
            foreach (var z in (float[])[-0.4f, 0.4f]) s.Limb("root", new(x * 0.65f, 0.2f, z), new(x * 0.63f, 0.68f, z), 0.12f, 0.09f, oldStone).Hard();
            // Using x for z as well puts the moss on two corners that lie diagonally opposite.
            s.Ball("root", new(x * 0.75f, 0.15f, x * 0.5f), 0.3f, moss).Painting().Soft(0.08f);
        });
        // Knocks a piece out of a corner of the slab that has no moss.
        s.Ball("root", new(0.95f, 0.18f, -0.68f), 0.2f, stone).Carving().Hard();
        s.Detail(0.01f, () =>
        {
            s.Ball("root", new(0, 0.62f, 0), 0.5f, glow).Squashed(1, 0.2f, 0.58f).Hard().Glowing(0.9f);
            s.Ring("root", new(0, 0.46f, 0.42f), 0.15f, 0.022f, glow).Turned(90, 0, 0).Hard().Glowing(0.9f);
            s.Gem("root", new(0, 0.46f, 0.43f), 0.09f, 0x2FB4E0).Hard().Shining().Glowing(0.6f);
            s.BothSides((_, x) =>
            {
                // One stroke after another, starting at 0.16, right beside the ring of radius
                // 0.15, and mirrored to the other side.
                Vector2[] rune = [new(0.16f, 0.46f), new(0.28f, 0.46f), new(0.34f, 0.6f), new(0.48f, 0.46f), new(0.38f, 0.32f), new(0.35f, 0.43f)];
                // Pairs each point with the next one. Zip stops at the shorter list, so six points
                // give five lines and the last point starts none.
                foreach (var (from, to) in rune.Zip(rune[1..]))
                    s.Limb("root", new(x * from.X, from.Y, 0.42f), new(x * to.X, to.Y, 0.42f), 0.018f, 0.018f, glow).Hard().Glowing(0.9f);
            });
        });
    });

    /// <summary>
    /// Its slab begins at exactly 0, so it needs no carving to lie flat on the box. The horns bend
    /// outwards and in again around the gem, and the ring on the underside shows once the lid is
    /// up.
    /// </summary>
    public static readonly Sculpt AncientLid = new("ancient-chest-lid", cell: 0.018f, triangles: 900, s =>
    {
        s.Box("root", new(0, 0.07f, 0.4f), new(0.76f, 0.07f, 0.52f), 0.04f, oldStone).Hard();
        s.Box("root", new(0, 0.18f, 0.4f), new(0.56f, 0.08f, 0.36f), 0.05f, stone).Hard();
        s.BothSides((_, x) => s.Strand("root", new(x * 0.3f, 0.22f, 0.4f), new(x * 0.62f, 0.36f, 0.4f), new(x * 0.3f, 0.68f, 0.4f), 0.11f, 0.025f, stone).Hard());
        s.Ball("root", new(-0.6f, 0.15f, 0.7f), 0.28f, moss).Painting().Soft(0.08f);
        s.Detail(0.012f, () => s.Ring("root", new(0, 0, 0.45f), 0.26f, 0.025f, glow).Hard().Glowing(0.9f));
        s.Detail(0.012f, () => s.Gem("root", new(0, 0.46f, 0.4f), 0.22f, glow).Squashed(0.7f, 1, 0.7f).Turned(0, 45, 0).Hard().Shining(0.9f).Glowing(0.6f));
    });

    /// <summary>It thinks it over, with a rattle and a hop.</summary>
    static readonly ObjectClip magicOpens = new("ChestOpen@", length: 0.8f)
    {
        Angles = { { 0, default }, { 0.1f, new(0, 0, 6) }, { 0.2f, new(0, 0, -7) }, { 0.3f, new(0, 0, 8) }, { 0.4f, new(0, 0, -6) }, { 0.5f, default } },
        Position = { { 0, default }, { 0.48f, default }, { 0.62f, new(0, 0.25f, 0), Ease.Out }, { 0.8f, default, Ease.In } },
        ["Lid"] = { Angles = { { 0, default }, { 0.48f, default }, { 0.72f, new(-108, 0, 0), Ease.Overshoot } } },
    };

    /// <summary>
    /// A negative pitch lifts the front of the lid. Most of the way is done by 0.26 s, and the last
    /// 12 degrees follow slowly, as befits stone.
    /// </summary>
    static readonly ObjectClip ancientOpens = new("ChestOpen@", length: 0.4f)
    {
        ["Lid"] = { Angles = { { 0, default }, { 0.26f, new(-88, 0, 0), Ease.Out }, { 0.4f, new(-100, 0, 0) } } },
    };

    /// <summary>
    /// Serves both chests, so it starts at -104, midway between the -108 and -100 at which their
    /// opening clips end. The lid falls shut at 0.34 s, bounces up 8 degrees and settles.
    /// </summary>
    static readonly ObjectClip closes = new("ChestClose@", length: 0.55f)
    {
        ["Lid"] = { Angles = { { 0, new(-104, 0, 0) }, { 0.34f, default, Ease.In }, { 0.44f, new(-8, 0, 0), Ease.Out }, { 0.55f, default, Ease.In } } },
    };

    public static SceneObject Orvins(Vector3 at, float yaw) => Chest("OrvinMagicChest", at, yaw, new OrvinMagicChest(), MagicBox, MagicLid, magicOpens, magic);

    public static SceneObject Ancient(Vector3 at, float yaw) => Chest("ArtifactsChest", at, yaw, new ArtifactsChest(), AncientBox, AncientLid, ancientOpens, glow);

    /// <summary>
    /// Places inside are seen from the chest, with its front along z. The camera stands 4.5 m ahead
    /// and 0.95 m to the side; its yaw of 168 leads back to the middle, and 15 degrees down over
    /// some 4.6 m meets the chest at about 0.77, where the lid opens.
    /// </summary>
    static SceneObject Chest(string name, Vector3 at, float yaw, PrizeChest chest, Sculpt box, Sculpt lid, ObjectClip opens, Colour light)
    {
        (chest.Mask, chest.PlayerExitPos) = (Tap.Felt, new("PlayerExitPos", at: new(1.7f, 0.05f, 0.9f), yaw: -105));
        return new(name + "_BaseCamp", at, yaw)
        {
            new SceneObject(name, layer: Layers.Tappable)
            {
                // The exit position is the same object that the component refers to, so it has to
                // be a child here to move with the chest. It lies at 1.7, outside the collider,
                // whose half width is 0.75 and whose bottom is on the ground.
                chest, chest.PlayerExitPos, new BoxCollider { Size = new(1.5f, 1.3f, 1.05f), Centre = new(0, 0.65f, 0) },
                new SceneObject("aura", at: new(0, 0.4f, 0)) { EffectKit.Motes(light, rate: 12, width: 1.7f, speed: 0.7f, size: 0.22f) },
                new SceneObject("treasure_chest_model")
                {
                    new ModelView(box) { IsLookedAt = true }, new ClipPlayer(opens, closes),
                    new SceneObject("Lid", at: new(0, 0.76f, -0.4f)) { new ModelView(lid) { IsLookedAt = true } },
                    new SceneObject("inner_aura", at: new(0, 0.9f, 0))
                    {
                        EffectKit.Glow(light, 2.2f, 1.3f), EffectKit.Motes(light, rate: 60, width: 0.8f, speed: 2.4f, size: 0.26f, seconds: 1.3f),
                    },
                },
                new SceneObject("camera", at: new(-0.95f, 2, 4.5f), angles: new(15, 168, 0)),
            },
        };
    }

    /// <summary>
    /// Crosses two flat gems, one narrowed in width and one in height, for a star with four points.
    /// A size of 0.1 gives arms 0.1 long and 0.04 wide.
    /// </summary>
    static void Star(Sculptor s, Vector3 at, float size)
    {
        s.Gem("root", at, size, starlight).Squashed(0.4f, 1, 0.3f).Hard().Glowing(0.7f);
        s.Gem("root", at, size, starlight).Squashed(1, 0.4f, 0.3f).Hard().Glowing(0.7f);
    }
}
