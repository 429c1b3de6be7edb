using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.PropKit;

namespace Content;

/// <summary>Places from which the view flies over the land.</summary>
public static class Viewpoints
{
    public static readonly Sculpt Circle = Ring("viewpoint", [0x6A6670, 0x56525C], cover: 0x8C868A);

    /// <summary>Stones of a world, the tallest where the view goes.</summary>
    public static Sculpt Ring(string name, Colour[] tones, Colour cover) => new(name, cell: 0.04f, triangles: 500, s =>
    {
        for (var i = 0; i < 9; i++)
        {
            var height = 0.2f + i * 4 % 5 * 0.03f + (i is 1 or 8 ? 0.15f : 0);
            s.Box("root", Around(i * 40 + i % 2 * 6, 1.75f, height * 0.3f), new(0.27f + i * 5 % 4 * 0.05f, height, 0.25f), 0.19f, tones[i % tones.Length])
                .Turned(i * 7 % 4 * 7 - 10, i * 40 + i * 11 % 5 * 10 - 20, i % 3 * 14 - 14).Soft(0.03f);
        }
        s.Ball("root", default, 4, cover).Painting().Soft(0.02f).OnTop(0.6f);
    });

    public static readonly Sculpt Eagle = new("viewpoint-eagle", cell: 0.02f, triangles: 320, s =>
    {
        Colour gold = 0xFFB829;
        s.Limb("root", Up(-0.25f), Up(0.15f), 0.07f, 0.14f, gold).Hard().Shining().Glowing(0.4f);
        s.Limb("root", Up(0.33f), new(0.17f, 0.3f, 0), 0.1f, 0.025f, 0xFFF0C0).Hard().Glowing(0.5f);
        s.BothSides((_, x) =>
        {
            for (var i = 0; i < 3; i++)
                s.Limb("root", new(x * 0.12f, 0.1f - i * 0.05f, 0), new(x * (0.75f - i * 0.1f), 0.5f - i * 0.24f, 0), 0.1f, 0.04f, gold)
                    .Squashed(1, 1, 0.5f).Hard().Glowing(0.4f);
            s.Limb("root", Up(-0.2f), new(x * 0.12f, -0.48f, 0), 0.05f, 0.06f, gold).Hard().Glowing(0.4f);
        });
    });

    /// <summary>A ring of stones under a golden eagle. It needs level ground of 2 m around it, and free air 5 m behind.</summary>
    /// <param name="name">Also the key of the text that says what is seen.</param>
    /// <param name="yaw">Where the view goes.</param>
    /// <param name="flight">In the world's own places. Without one the view rises, sweeps from left to right, and comes back.</param>
    /// <param name="ring">Of the world's own stone.</param>
    public static SceneObject Over(string name, Vector3 at, float yaw, ObjectClip? flight = null, ModelName? ring = null)
    {
        var (hero, companion) = (new SceneObject("Hero"), new SceneObject("Companion", at: new(1.1f, 0, -0.4f)));
        return new($"Viewpoint {name}", at, yaw)
        {
            new ModelView(ring ?? Circle),
            hero,
            companion,
            new SceneObject(name, layer: Layers.Volumes)
            {
                new Panorama { PanoramaCamAnimation = flight ?? Sweep(at, yaw), playerForcedTr = hero, YsoldeForcedTr = companion },
                Touchable(1.5f, above: 0.8f),
                new SceneObject("panorama_fx")
                {
                    Glimmers.Halo("Halo", radius: 1.3f),
                    new SceneObject("Sign", Up(2.5f)) { new BillboardObject(), Body(Eagle, new() { Sway = 5, Breath = 0.08f }) },
                },
            },
        };
    }

    /// <summary>From point to point, each with what one looks at from there.</summary>
    public static ObjectClip Flight(params (float At, Vector3 From, Vector3 To)[] points)
    {
        var (flight, turn) = (new ObjectClip("Flight", points[^1].At) { Position = { }, Angles = { } }, 0f);
        foreach (var (at, from, to) in points)
        {
            var look = Angles.Of(Angles.Look(to - from));
            turn += (float)Math.IEEERemainder(look.Y - turn, 360);
            flight.Position.Add(at, from);
            flight.Angles.Add(at, new((float)Math.IEEERemainder(look.X, 360), turn, 0));
        }
        return flight;
    }

    static ObjectClip Sweep(Vector3 from, float yaw)
    {
        return new("Flight", 9)
        {
            Position =
            {
                { 0, At(0, 1.7f, -4.5f) }, { 2.4f, At(-2, 6, 0) }, { 4.6f, At(0, 11, 9) }, { 6.8f, At(3, 7, 2) }, { 9, At(0, 1.7f, -5) },
            },
            Angles = { { 0, Look(2, 0) }, { 2.4f, Look(10, -42) }, { 4.6f, Look(15, 0) }, { 6.8f, Look(11, 42) }, { 9, Look(0, 0) } },
        };

        Vector3 At(float right, float up, float ahead) => from + Vector3.Transform(new(right, up, ahead), Angles.Turn(yaw));
        Vector3 Look(float down, float aside) => new(down, yaw + aside, 0);
    }
}
