using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>
/// Four levers, each below a sign of its own, that open a barred rock. A stone nearby has the same signs in the order in which they are to be
/// pulled. That is another one for each player, and after each mistake.
/// </summary>
public sealed class LeverRiddle : Component
{
    const float Apart = 0.56f, Height = 0.98f, Face = 0.23f;

    static readonly Colour slate = 0x3C4456;

    /// <summary>Different in shape and in colour.</summary>
    public static readonly Sculpt[] Tokens =
    [
        Sign("ring", s => s.Ring("root", default, 0.17f, 0.05f, 0xFFC030).Turned(90, 0, 0).Hard().Glowing(0.8f)),
        Sign("gem", s => s.Gem("root", default, 0.24f, 0x40A8FF).Squashed(0.75f, 1, 0.35f).Hard().Glowing(0.8f)),
        Sign("cross", s =>
        {
            s.Box("root", default, new(0.21f, 0.06f, 0.05f), 0.01f, 0xFF5040).Hard().Glowing(0.8f);
            s.Box("root", default, new(0.06f, 0.21f, 0.05f), 0.01f, 0xFF5040).Hard().Glowing(0.8f);
        }),
        Sign("bars", s =>
        {
            foreach (var y in (float[])[-0.15f, 0, 0.15f]) s.Box("root", Up(y), new(0.2f, 0.045f, 0.05f), 0.01f, 0x60E070).Hard().Glowing(0.8f);
        }),
    ];

    public static readonly Sculpt Post = new("lever-post", cell: 0.03f, triangles: 240, s =>
    {
        s.Limb("root", default, Up(1.5f), 0.24f, 0.18f, Stones.Firm).Squashed(1, 1, 0.7f).Soft(0.08f);
        s.Ball("root", Up(1.62f), 0.37f, slate).Squashed(1, 1, 0.32f).Soft(0.05f);
    });

    public static readonly Sculpt Stone = new("order-stone", cell: 0.035f, triangles: 640, s =>
    {
        s.Box("root", Up(0.75f), new(1.42f, 0.85f, 0.2f), 0.2f, slate).Soft(0.05f);
        s.Ball("root", Up(1.35f), 1.25f, slate).Squashed(1, 0.4f, 0.16f).Soft(0.1f);
        foreach (var (x, z, size) in ((float, float, float)[])[(-1.4f, 0.1f, 0.42f), (1.36f, 0.06f, 0.5f), (0.95f, 0.3f, 0.24f), (-0.95f, 0.28f, 0.2f)])
            s.Ball("root", new(x, 0.08f, z), size, Stones.Firm).Squashed(1, 0.9f, 0.8f).Soft(0.06f);
        // As many dots below each as levers have been pulled by then.
        for (var place = 0; place < 4; place++)
            for (var dot = 0; dot <= place; dot++)
                s.Ball("root", new(At(place) - (dot - place / 2f) * 0.12f, 0.55f, Face - 0.02f), 0.045f, 0xF4F0E0).Hard().Glowing(0.7f);
    });

    public SwitchGroup Levers = null!;
    /// <summary>The levers, and for each its sign on the stone.</summary>
    public Switch[] Pulled = [];
    public SceneObject[] Signs = [];

    /// <param name="rock">From <see cref="Secrets.Barred"/>, at the spot.</param>
    /// <param name="order">Where the stone stands, and from where its signs are seen.</param>
    public static SceneObject Create(string name, SceneObject rock, Spot spot, Spot order)
    {
        var gate = rock.GetBelow<GatePassage>()!;
        SceneObject[] levers = [.. Tokens.Select((sign, i) => Lever($"{name}Lever{i + 1}", sign, spot.Moved(i < 2 ? i * 1.5f - 4.3f : i * 1.5f - 0.2f, 2.3f)))];
        SceneObject[] shown = [.. Tokens.Select((sign, i) => new SceneObject("Sign", at: new(At(i), Height, Face)) { Flat(sign) })];
        var group = new SwitchGroup
        {
            Combination = [.. levers.Select(static lever => lever.GetBelow<Switch>()!)], RandomizeCombination = true,
            OnCombinationComplete = { { gate.Owner, nameof(GatePassage.OpenPassage) } },
        };
        var hint = new SceneObject("Order", order.OnGround(), order.Yaw, tag: "Rock", layer: WorldCamera.GroundLayer)
        {
            new LeverRiddle { Levers = group, Pulled = [.. group.Combination], Signs = shown },
            new ModelView(Stone) { IsLookedAt = true, SharedMaterial = Grounds.Rock }, new MeshCollider(Stone), shown,
        };
        group.OnReset.Add(hint, nameof(ShowOrder));
        gate.SwitchToHide = new("Levers") { levers, hint };
        return new(name) { group, rock, gate.SwitchToHide };
    }

    public void ShowOrder()
    {
        for (var i = 0; i < Pulled.Length; i++) Signs[i].LocalPosition = new(At(Array.IndexOf(Levers.Combination, Pulled[i])), Height, Face);
    }

    // The first is on the left of whoever reads.
    static float At(int place) => (1.5f - place) * Apart;

    static Sculpt Sign(string name, Action<Sculptor> shape) => new($"lever-sign-{name}", cell: 0.014f, triangles: 160, shape);

    static ModelView Flat(Sculpt sign) => new(sign) { CastsShadow = false, IsLookedAt = true };

    static SceneObject Lever(string name, Sculpt sign, Spot spot) => new("Lever and sign")
    {
        Content.Levers.Lever(name, spot.OnGround(), spot.Yaw),
        new SceneObject("Post", spot.Moved(0, -0.72f).OnGround(-0.1f), spot.Yaw)
        {
            new ModelView(Post) { SharedMaterial = Grounds.Rock }, new BoxCollider { Size = new(0.68f, 2, 0.26f), Centre = Up(1) },
            new SceneObject("Sign", at: new(0, 1.62f, 0.13f)) { Flat(sign) },
        },
    };
}
