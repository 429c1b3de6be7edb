/*
 * Makes beetles that are tapped and mosquitoes that arrows hit. The sculpts name the bones, the
 * clips turn them by those names, and each creature gets an animator of its own that plays the
 * shared clips. A beetle is put together in Beetle, while both mosquitoes go through Hovering,
 * which fills in what they have in common. The layers decide how they are reached: Tappable with
 * Beatle.OnTap for the one, ArrowHit with an ArrowTarget for the others.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content;

/// <summary>Beetles to tap, and mosquitoes to shoot at.</summary>
public static class Insects
{
    static readonly Colour dark = 0x2A2430, veil = 0xD8ECF8;

    public static readonly Sculpt BeetleModel = new("jewel-beetle", cell: 0.011f, triangles: 460, s =>
    {
        // The bones "body" and "wing" with a side are the ones that the clips turn; a new name
        // here has to be changed there too.
        s.Bone("body", null, Up(0.12f));
        s.Limb("body", new(0, 0.13f, -0.1f), new(0, 0.13f, 0.2f), 0.1f, 0.08f, dark).Hard();
        s.Ball("body", new(0, 0.15f, -0.1f), 0.1f, 0xFFA028).Hard().Glowing(0.9f);
        s.Strand("body", new(0, 0.15f, 0.25f), new(0, 0.17f, 0.4f), new(0, 0.33f, 0.37f), 0.038f, 0.014f, 0xF0B030).Hard().Shining();
        s.BothSides((side, x) =>
        {
            s.Bone("wing" + side, "body", new(x * 0.03f, 0.22f, 0.12f));
            s.Detail(0.011f, () => s.Ball("wing" + side, new(x * 0.065f, 0.19f, -0.05f), 0.2f, 0x1EB890)
                .Squashed(0.52f, 0.5f, 1).Hard().Shining(0.9f).Glowing(0.2f));
            // Three legs a side: they start at z -0.09, 0 and 0.09 and end at -0.17, 0 and 0.17,
            // so the feet are spread wider than the hips.
            for (var i = -1; i <= 1; i++)
                s.Limb("body", new(x * 0.08f, 0.11f, i * 0.09f), new(x * 0.23f, 0.01f, i * 0.17f), 0.02f, 0.016f, dark).Hard();
        });
    });

    public static readonly Sculpt MosquitoModel =
        Gnat("mosquito", 0xD84830, glow: 0.3f), BlueMosquitoModel = Gnat("blue-mosquito", 0x38A8FF, glow: 0.8f);

    /// <summary>
    /// The wings flick open by 24 degrees at 1.8 s and are shut again at 2 s, which leaves 0.6 s of
    /// the loop after the last key.
    /// </summary>
    static readonly Clip preen = new("Preen", 2.6f, loops: true)
    {
        Wings(0, 0, turn: 0), Wings(0.9f, 0, turn: 14), Wings(1.6f, 0, turn: -10), Wings(1.8f, 24, turn: -10), Wings(2, 0, turn: -6),
    };

    /// <summary>
    /// Ten beats a second between 75 and 35 degrees, so the wings do not shut in flight.
    /// </summary>
    static readonly Clip whirr = new("Whirr", 0.1f, loops: true) { Wings(0, 75, turn: 0), Wings(0.05f, 35, turn: 0) };

    static readonly Clip hover = new("Hover", 0.1f, loops: true)
    {
        new Key(0).Pair("wing", 0, 0, 35), new Key(0.05f).Pair("wing", 0, 0, -20),
    };

    /// <summary>
    /// Built when it is first read and kept from then on, so all beetles share one effect.
    /// </summary>
    static SceneObject Startled => field ??= new("Beetle starts") { Ring(Glimmers.Gold, 1.2f), Sparks(0x40E0B0, 14, 3) };
    static SceneObject Burst =>
        field ??= new("Mosquito bursts") { Flare(Glimmers.Light, 1.4f), Splinters(0xA0D040, 18, 4), Shards(veil, 8, 3) };

    public static SceneObject Beetle(Vector3 at)
    {
        var moves = new Animator { States = { ["Beatle_Stay"] = preen, ["Beatle_Fly"] = whirr } };
        // The same figure and animator go to the Beatle and into the tree, so that it steers what
        // is seen.
        var figure = new SceneObject("model") { Shown(BeetleModel), moves };
        return new SceneObject("Beetle", at, AnyYaw(at), layer: Layers.Tappable)
        {
            new Beatle { Anim = moves, GFXModel = figure, KillEffect = Startled, RespawnTime = 60 },
            Touchable(0.7f, above: 0.2f),
            figure,
        }.Tapped(nameof(Beatle.OnTap));
    }

    /// <param name="at">In the air, 2 m above the ground or more.</param>
    public static SceneObject Mosquito(Vector3 at) => Hovering("Mosquito", at, MosquitoModel, new Mosquito());

    /// <summary>It carries a gem: once, if its name begins with "Persistent".</summary>
    public static SceneObject BlueMosquito(string name, Vector3 at)
    {
        var pest = new BlueMosquito();
        var mosquito = Hovering(name, at, BlueMosquitoModel, pest);
        // The model is made inside Hovering, so it can only be looked up afterwards, and by the
        // name that it is given there.
        pest.GFXModel = mosquito.Child("model");
        return mosquito;
    }

    static SceneObject Hovering(string name, Vector3 at, Sculpt model, HoveringPest pest)
    {
        (pest.Anim, pest.KillEffect) = (new() { States = { ["stay"] = hover } }, Burst);
        (pest.Wander, pest.WanderSpeed, pest.WanderFrequency, pest.WanderRadius, pest.RotationSpeed) = (true, 1.5f, 1, 1.5f, 5);
        // The model is turned by half a circle inside the root, as the sculpt has its head towards
        // positive z.
        return new(name, at, layer: Layers.ArrowHit)
        {
            pest,
            new ArrowTarget { DestroyArrow = true },
            Touchable(0.7f),
            new SceneObject("model", yaw: 180) { Shown(model), pest.Anim },
        };
    }

    /// <summary>
    /// The body tips back by a third of the opening: with open 24 it pitches by -8, and the wings
    /// get 12 and -24. With open 0 only the turn of the body is left.
    /// </summary>
    static Key Wings(float at, float open, float turn) => new Key(at) { ["body"] = new(-open / 3, turn, 0) }.Pair("wing", open / 2, -open, 0);

    static Sculpt Gnat(string name, Colour belly, float glow) => new(name, cell: 0.011f, triangles: 420, s =>
    {
        // The body is centred on the root, not raised above it as the beetle's is, because a
        // mosquito is placed in the air.
        s.Bone("body", null, default);
        s.Limb("body", default, new(0, 0.02f, 0.15f), 0.1f, 0.07f, dark).Hard();
        s.Limb("body", new(0, -0.06f, -0.18f), new(0, -0.2f, -0.38f), 0.12f, 0.04f, belly).Hard().Shining().Glowing(glow);
        s.Limb("body", new(0, 0, 0.2f), new(0, -0.12f, 0.5f), 0.022f, 0.012f, dark).Hard();
        s.BothSides((side, x) =>
        {
            s.Bone("wing" + side, "body", new(x * 0.05f, 0.09f, 0));
            s.Detail(0.011f, () => s.Limb("wing" + side, new(x * 0.08f, 0.1f, 0), new(x * 0.38f, 0.1f, -0.12f), 0.04f, 0.09f, veil)
                .Squashed(1, 0.25f, 1).Hard().Glowing(0.3f));
            s.Ball("body", new(x * 0.058f, 0.06f, 0.19f), 0.048f, 0xFFD040).Hard().Glowing(0.5f);
            for (var i = 0; i < 2; i++)
                s.Limb("body", new(x * 0.06f, -0.06f, i * 0.07f), new(x * 0.15f, -0.34f, i * 0.18f - 0.06f), 0.016f, 0.013f, dark).Hard();
        });
    });
}
