/*
 * Makes the dead trunk in its two states, a standing blocker and a fallen bridge, from one sculpt.
 * Both hang it in a child named "Trunk" whose pivot is near the foot on the near bank, so that
 * pitch alone tells them apart. LeansFurther gives the turn that brings the standing one to the
 * angle at which the fall begins.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>It stands at the edge of the ravine, leaning over it, until it falls and is a bridge.</summary>
public static class DeadTrunk
{
    const float Reach = 8.4f, Radius = 1.15f, Lean = 9, Gives = 7;

    /// <summary>It stands along y. The side at -z has split off, and is on top when it lies.</summary>
    public static readonly Sculpt Model = new("ravine-trunk", cell: 0.1f, triangles: 1300, s =>
    {
        Colour bark = 0x5A4840, pale = 0x8C7A68, crack = 0x604C3E;
        // The fixed seed gives the same trunk at each build. One more draw anywhere changes all
        // that are drawn after it.
        var random = new Random(9);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        s.Limb("root", new(0, 0.2f, 0), new(0, 2 * Reach, 0), Radius + 0.2f, Radius, bark).Soft(0.2f);
        // Takes away all beyond z -0.6, which leaves the flat side to walk on. It must come before
        // the boughs, which reach out through that side and would be cut off. The paint after it
        // goes 0.06 deeper, so that it covers the new face.
        s.Box("root", new(0, Reach, -1.6f), new(3, Reach + 3, 1), 0, bark).Carving().Soft(0.05f);
        s.Box("root", new(0, Reach, -1.54f), new(0.85f, Reach + 3, 1), 0, pale).Painting().Soft(0.05f);
        for (var i = 0; i < 12; i++)
            s.Box("root", new(Between(-0.75f, 0.75f), 1.4f + i * 1.35f, -1), new(0.05f, Between(0.5f, 1.3f), 1), 0, crack)
                .Turned(0, 0, Between(-3, 3)).Painting().Hard();
        s.BothSides((_, x) =>
        {
            // The stubs of its boughs are the rails.
            for (var i = 0; i < 8; i++)
            {
                // Drawn anew for each side, so the two rails differ. The stubs end at z -1 to -2,
                // above the flat side once it lies.
                var (y, height) = (1.8f + i * 1.9f + Between(-0.5f, 0.5f), Between(0.5f, 1.5f));
                s.Strand("root", new(x * 0.9f, y, 0), new(x * 1.45f, y + 0.1f, -0.4f),
                    new(x * Between(1.3f, 1.8f), y + 0.5f * height, -0.5f - height), Between(0.2f, 0.3f), 0.08f, bark).Soft(0.1f);
            }
            s.Strand("root", new(x * 0.9f, 1, 0), new(x * 1.6f, 0.2f, 0), new(x * 2.4f, -0.5f, -0.3f), 0.5f, 0.12f, bark).Soft(0.2f);
            s.Strand("root", new(x * 0.7f, 15.5f, 0.2f), new(x * 2.6f, 16.5f, 0.2f), new(x * 2.9f, 19, -0.3f), 0.4f, 0.06f, bark)
                .Soft(0.2f);
        });
    });

    /// <summary>
    /// Starts at 9 + 7 = 16 degrees, where LeansFurther ends, strikes at 90, springs back to 87 and
    /// settles. The last angle must stay that of the trunk in Fallen.
    /// </summary>
    static readonly ObjectClip falls = new("falls", length: 2.4f)
    {
        ["Trunk"] =
        {
            Angles =
            {
                { 0, new(Lean + Gives, 0, 0) },
                { 1.8f, new(90, 0, 0), Ease.In },
                { 2.05f, new(87, 0, 0), Ease.Out },
                { 2.3f, new(90, 0, 0), Ease.In },
            },
        },
    };

    /// <param name="crossing">The middle of the ravine, looking over it.</param>
    public static SceneObject Standing(Spot crossing) =>
        new("DeadTrunkBlocker", Foot(crossing), crossing.Yaw, tag: "Wood", layer: WorldCamera.GroundLayer)
    {
        new BoxCollider { Size = new(3.4f, 8, 3.6f), Centre = new(0, 3, 1) },
        Trunk(Lean),
    };

    /// <summary>What some good knocks do to the one that stands.</summary>
    public static (SceneObject Thing, Vector3 By, Vector3 Turned) LeansFurther(SceneObject standing) =>
        (standing.Child("Trunk")!, default, new(Gives, 0, 0));

    /// <summary>It falls whenever it is switched on.</summary>
    public static SceneObject Fallen(Spot crossing)
    {
        var bridge = new SceneObject("DeadTrunkBridge", Foot(crossing))
        {
            new ClipPlayer(falls) { StartsByItself = true },
            Trunk(90),
            new SceneObject("Deck", tag: "Wood", layer: WorldCamera.GroundLayer)
            {
                new BoxCollider { Size = new(2.6f, 0.6f, 2 * Reach), Centre = new(0, -0.26f, Reach) },
            },
            from side in (float[])[-1, 1]
               select new SceneObject("Rail") { new BoxCollider { Size = new(0.5f, 2, 14), Centre = new(side * 1.3f, 0.4f, Reach) } },
        };
        // Aims at the ground of the far bank, so the bridge follows the slope when one bank is
        // higher.
        bridge.LookAt(crossing.Moved(0, Reach).OnGround());
        return bridge;
    }

    static Vector3 Foot(Spot crossing) => crossing.Moved(0, -Reach).OnGround();

    /// <summary>
    /// The clip and LeansFurther find it by this name. Lying, its flat side is 0.6 above its axis;
    /// lowered by 0.55, that comes to 0.05, just over the top of the deck's collider at 0.04.
    /// </summary>
    static SceneObject Trunk(float pitch) => new("Trunk", at: new(0, -0.55f, 0), angles: new(pitch, 0, 0)) { new ModelView(Model) };
}
