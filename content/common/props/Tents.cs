/*
 * Sculpts a round tent and two floating letters, and Rest joins them into an object that can be
 * tapped. The letters hang over the door on a billboard, so they turn to the viewer while the
 * heavy tent barely moves.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>The tent in which the hero can sleep.</summary>
public static class Tents
{
    public static readonly Sculpt Model = new("rest-tent", cell: 0.04f, triangles: 800, s =>
    {
        Colour cloth = 0xF0DCB0, stripe = 0x2C9A78, pole = 0x553A28;
        s.Limb("root", Up(-0.2f), Up(2.75f), 1.62f, 0.1f, cloth).Hard();
        // Cuts the rounded foot of the cone flat at -0.15, just under the ground.
        s.Box("root", Up(-2.15f), new(3, 2, 3), 0, cloth).Carving().Hard();
        // Painting only recolours cloth that is there, so these big boxes show as a band up to 0.4
        // and a cap from 1.98.
        s.Box("root", Up(0.1f), new(2, 0.3f, 2), 0, stripe).Painting().Hard();
        s.Box("root", Up(2.6f), new(2, 0.62f, 2), 0, stripe).Painting().Hard();
        s.Limb("root", new(0, 0, 1.5f), new(0, 1.35f, 0.95f), 0.62f, 0.16f, cloth).Carving().Hard();
        s.Limb("root", new(0, 0, 1.35f), new(0, 1.3f, 0.85f), 0.6f, 0.17f, 0xF08A28).Painting().Hard().Glowing(0.8f);
        s.BothSides((_, x) => s.Limb("root", new(x * 0.12f, 1.5f, 0.86f), new(x * 0.68f, 0.1f, 1.44f), 0.06f, 0.12f, 0xC8402F).Hard());
        // Each pole starts 0.08 beyond the middle, on the far side, so the four cross at the tip.
        for (var i = 0; i < 4; i++)
            s.Limb("root", Around(i * 90 + 45, -0.08f, 2.55f), Around(i * 90 + 45, 0.3f, 3.35f), 0.05f, 0.045f, pole).Hard();
    });

    public static readonly Sculpt Snores = new("rest-snores", cell: 0.014f, triangles: 220, s =>
    {
        foreach (var (x, y, half) in ((float, float, float)[])[(-0.3f, 0, 0.11f), (0.14f, 0.26f, 0.19f)])
        {
            // In this order, joining neighbours draws a Z: top edge, diagonal, bottom edge.
            Vector3[] corners =
                [new(x - half, y + half, 0), new(x + half, y + half, 0), new(x - half, y - half, 0), new(x + half, y - half, 0)];
            for (var i = 0; i < 3; i++) s.Limb("root", corners[i], corners[i + 1], half * 0.3f, half * 0.3f, 0xFFC02A).Hard().Glowing(0.6f);
        }
    });

    /// <param name="yaw">Where its door looks.</param>
    public static SceneObject Rest(string name, Vector3 at, float yaw = 0) => new(name, at, yaw, tag: "Wood", layer: WorldCamera.GroundLayer)
    {
        new RestTent { Mask = Tap.Felt },
        new CapsuleCollider { Radius = 1.4f, Height = 4.2f, Centre = Up(0.9f) },
        Body(Model, Heavy()),
        new SceneObject("Sign", at: new(0, 2.25f, 1.25f)) { new BillboardObject(), Body(Snores, new() { Sway = 9, Breath = 0.1f }) },
    };
}
