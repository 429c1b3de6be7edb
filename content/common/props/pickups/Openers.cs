/*
 * Makes shells and flowers that open when tapped. Each kind is an Opener, which joins a sculpt to
 * a pose method, Gape or Bloom, that turns its bones by a share from shut to open. Place sets the
 * shut thing on the ground by way of Pickup, and the pools from OfTheSea or OfTheFire hold the
 * copies that play the opening.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;
using static Wyrmbinder.Item;

namespace Content;

/// <summary>
/// Shells and flowers, which open at a tap and pay. Their world needs <see cref="OfTheSea"/> or <see cref="OfTheFire"/> once.
/// </summary>
public static class Openers
{
    /// <summary>Three tenths of this are the seconds that they lie open.</summary>
    const int LiesOpen = 20;
    /// <summary>
    /// Length of the lava flower's clip. LavaFlower takes its delay from it, 0.05 s less, so the
    /// two change together.
    /// </summary>
    const float Spit = 0.55f;

    public static readonly Sculpt ShellModel = new("shell", cell: 0.014f, triangles: 440, s =>
    {
        s.Bone("root", null, default);
        // The lid's bone is at the back edge, z -0.3, so the lid swings up from there like a
        // hinge.
        s.Bone("lid", "root", new(0, 0.14f, -0.3f));
        Half("root", 0.08f, 0xE8A0A8);
        s.Detail(0.014f, () => Half("lid", 0.22f, 0xE0486C));
        s.Detail(0.012f, () => s.Ball("root", new(0, 0.17f, 0.02f), 0.075f, 0xFFFFFF).Hard().Shining(0.9f).Glowing(0.5f));

        void Half(string bone, float height, Colour colour)
        {
            // Five ribs fan out at -42, -21, 0, 21 and 42 degrees, and the odd ones are paler.
            for (var i = -2; i <= 2; i++)
                s.Limb(bone, new(0, height, -0.27f), Around(i * 21, 0.5f, height) - new Vector3(0, 0, 0.27f), 0.06f, 0.12f,
                    Colour.Mix(colour, 0xFFE8D8, i % 2 == 0 ? 0 : 0.5f))
                    .Squashed(1, 0.7f, 1).Hard().Shining(0.4f);
        }
    });

    public static readonly Sculpt FlowerModel = Bud("flower-bud", 0xE048B0, leaf: 0x2CA04C, heart: 0xFFD838, glow: 0.15f);
    public static readonly Sculpt LavaFlowerModel = Bud("lava-flower", 0xE8481A, leaf: 0x40343C, heart: 0xFFE060, glow: 0.5f);

    /// <summary>
    /// These must stay below the sculpts, since static fields are set from top to bottom and the
    /// kinds take the models at once.
    /// </summary>
    static readonly Opener
        shell = new("Shell", ShellModel, Gape),
        flower = new("Flower", FlowerModel, Bloom),
        lavaFlower = new("LavaFlower", LavaFlowerModel, Bloom, Spit) { Closes = true };

    /// <summary>
    /// The order counts: the shell is type A and the flower type B, and Flower marks its item to
    /// match.
    /// </summary>
    public static SceneObject OfTheSea() => Opener.Pools(shell, flower);

    public static SceneObject OfTheFire() => Opener.Pools(lavaFlower);

    public static SceneObject Shell(string name, Vector3 at) => Place(shell, ItemID.AnimatedCollectable, name, at, new Kelmar_Shell());

    public static SceneObject Flower(string name, Vector3 at)
    {
        var bud = Place(flower, ItemID.AnimatedCollectable, name, at, new Kelmar_Flower());
        bud.Get<Item>()!.animatedType = AnimatedCollectableType.typeB;
        return bud;
    }

    public static SceneObject LavaFlower(string name, Vector3 at) =>
        Place(lavaFlower, ItemID.AnimatedDestructible, name, at, new LavaFlower { NumTaps = 3, reactivateGfxMdlCollectDelay = Spit - 0.05f });

    static SceneObject Place(Opener kind, ItemID id, string name, Vector3 at, Collectable rule)
    {
        // Paying leaves this value alone, whereas Growing would overwrite it.
        rule.RespawnTime = LiesOpen;
        return new Pickup(id, kind.Model, Glimmers.Gold, Middle: 0) { Sparkle = kind == flower ? Sparkles.Purple : Sparkles.Gold }.Paying(name, at, rule);
    }

    /// <summary>
    /// The share may pass 1: while opening, the lid goes to -81.6 degrees at 1.2, falls back to
    /// -59.84 at 0.88 and rests at -68.
    /// </summary>
    static Key Gape(Key key, float share)
    {
        key["lid"] = new(-68 * share, 0, 0);
        return key;
    }

    static Key Bloom(Key key, float share)
    {
        (key["front"], key["back"]) = (new Vector3(62 * share, 0, 0), new Vector3(-62 * share, 0, 0));
        return key.Pair("petal", 0, 0, -62 * share);
    }

    static Sculpt Bud(string name, Colour petal, Colour leaf, Colour heart, float glow) => new(name, cell: 0.016f, triangles: 420, s =>
    {
        s.Bone("root", null, default);
        s.Limb("root", default, Up(0.28f), 0.07f, 0.05f, leaf).Hard();
        s.Ball("root", Up(0.36f), 0.1f, heart).Hard().Glowing(0.7f);
        for (var i = 0; i < 3; i++)
            s.Ball("root", Around(i * 120 + 45, 0.24f, 0.08f), 0.26f, leaf).Squashed(0.45f, 0.13f, 1).Turned(-15, i * 120 + 45, 0).Hard();
        // The names are those that Bloom turns. The side petals take 90 / 400 = 0.225 of the
        // heart's colour, front and back none.
        foreach (var (bone, yaw) in ((string, float)[])[("front", 0), ("petalR", 90), ("back", 180), ("petalL", 270)])
        {
            s.Bone(bone, "root", Around(yaw, 0.07f, 0.27f));
            s.Detail(0.016f, () => s.Ball(bone, Around(yaw, 0.1f, 0.52f), 0.28f, Colour.Mix(petal, heart, yaw % 180 / 400))
                .Squashed(0.58f, 1, 0.3f).Turned(-10, yaw, 0).Hard().Glowing(glow));
        }
    });
}
