/*
 * Sets up a gate of two hinged wings with palisade on both sides, and a chain barrier. Shut and
 * Open differ only in the angle they give to Gate, which places each wing by itself on the ground;
 * the root stays without a position, so the spot has to be right when it is built.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Placing;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>A gate of two wings, 4 m each, in a palisade that reaches to the rocks on both sides.</summary>
public static class SiegeGate
{
    const float Half = 4;

    /// <summary>Five metres of chain between two posts, along x.</summary>
    public static readonly Sculpt Chains = new("chain-barrier", cell: 0.03f, triangles: 420, s =>
    {
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 2.4f, -0.5f, 0), new(x * 2.4f, 1.3f, 0), 0.17f, 0.14f, WarThings.Beam).Hard();
            s.Ball("root", new(x * 2.4f, 1.4f, 0), 0.18f, WarThings.Gold).Hard().Shining();
        });
        // Two chains, 12 links each, from x = -2.2 to 2.2; every other link is flattened the other
        // way, as if turned.
        foreach (var drop in (float[])[0.25f, 0.7f])
            for (var i = 0; i < 12; i++) s.Ball("root", Link(i, drop), 0.13f, WarThings.Iron).Squashed(1, i % 2 == 0 ? 0.45f : 1, i % 2 == 0 ? 1 : 0.45f).Hard().Shining(0.5f);

        // The sine lets the middle hang half as deep again: with a drop of 0.7 the ends are at
        // 0.55 m and the middle near 0.2 m.
        static Vector3 Link(int i, float drop) => new(-2.2f + i * 0.4f, 1.25f - drop * (1 + 0.5f * MathF.Sin(i / 11f * MathF.PI)), 0);
    });

    public static SceneObject Shut(string name, Spot spot) => Gate(name, spot, open: 0);

    public static SceneObject Open(string name, Spot spot) => Gate(name, spot, open: 78);

    public static SceneObject Chain(Spot spot) => Boxed(Chains, spot, 5, 0.3f);

    /// <summary>
    /// The wing's object is the hinge, 4 m out. A positive angle is taken off the yaw for side 1
    /// and added for side -1, so the two swing as mirror images.
    /// </summary>
    static SceneObject Gate(string name, Spot spot, float open) => new(name)
    {
        from side in (float[])[-1, 1]
        select new SceneObject("Wing", spot.Moved(side * Half, 0).OnGround(), spot.Yaw - side * open, tag: "Wood", layer: WorldCamera.GroundLayer)
        {
            // Half a wing back towards the middle, as the sculpt is centred. The collider has the
            // same offset and so turns with the leaf.
            new SceneObject("Leaf", at: new(-side * Half / 2, 0, 0)) { new ModelView(Siege.Wing) },
            new BoxCollider { Size = new(Half, 5, 0.6f), Centre = new(-side * Half / 2, 2, 0) },
        },
        from side in (float[])[-1, 1] from piece in UpToTheRim(WarThings.Palisade, spot.Moved(side * (Half + 0.2f), 0), side, length: 4, depth: 0.6f) select Hiding(piece),
    };
}
