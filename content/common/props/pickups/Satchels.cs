using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>Satchels of gold, which give up a little at each tap.</summary>
public static class Satchels
{
    public static readonly Sculpt Model = new("satchel", cell: 0.014f, triangles: 360, s =>
    {
        Colour leather = 0xA85E2C;
        s.Limb("root", Up(0.22f), Up(0.46f), 0.29f, 0.1f, leather).Soft(0.06f);
        for (var i = 0; i < 4; i++) s.Limb("root", Up(0.54f), Around(i * 90, 0.13f, 0.67f), 0.06f, 0.07f, leather).Soft(0.02f);
        s.Ring("root", Up(0.53f), 0.105f, 0.032f, 0xD83028).Hard();
        Molds.Coin(s, Up(0.74f), 0);
        Molds.Coin(s, new(0.3f, 0.09f, 0.2f), 50);
        Molds.Coin(s, new(-0.3f, 0.08f, -0.18f), 230);
    });

    static readonly ObjectClip shake = new("Shaken", 0.17f)
    {
        ["body"] =
        {
            Scale = { { 0, new Vector3(1.25f, 0.7f, 1.25f) }, { 0.12f, new Vector3(0.88f, 1.22f, 0.88f), Ease.Out } },
            Active = { { 0, true }, { 0.165f, false } },
        },
    };

    static readonly SceneObject shaken = new("Shaken satchel")
    {
        new ClipPlayer(shake) { StartsByItself = true },
        new SceneObject("body") { Shown(Model) },
    };

    /// <summary>Good for five taps, and full again after a while.</summary>
    public static SceneObject Gold(string name, Vector3 at)
    {
        var model = new SceneObject("model") { Body(Model, new() { Sway = 2 }) };
        return new(name, at, AnyYaw(at), layer: Layers.Tappable)
        {
            new Item { ID = Item.ItemID.GoldBag },
            new GoldBag
            {
                Value = 5, RespawnTime = 1, GoldBagModel = model, ParticleEffect = Sparkles.Gold, distanceFxPrefab = Glimmers.Reach,
            },
            new OnTapSignal { PlayerDistance = Tap.COLLECT_DISTANCE, Mask = Tap.Felt },
            new AnimatedMold { Template = shaken },
            Touchable(0.75f, above: 0.35f),
            model,
        };
    }
}
