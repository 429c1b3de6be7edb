using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>The bridge in three parts: a ramp from each bank, and between them what the goblins have taken out and Jory puts back.</summary>
public static class GoblinBridge
{
    /// <summary>That it takes, and that Jory carries here.</summary>
    public const int PlankCount = 5;

    const float Part = 6, Rise = 0.55f;

    static readonly Colour wood = 0x7A5638, darkWood = 0x553A28, oldPlank = 0x9C7448, newPlank = 0xC89C60, rope = 0xB79A6A;
    static readonly float slope = float.RadiansToDegrees(MathF.Atan(Rise / Part));

    /// <summary>Both lie along z, with their planks at height 0.</summary>
    public static readonly Sculpt Ramp = new("bridge-ramp", cell: 0.05f, triangles: 1000, s =>
    {
        Deck(s, [wood, oldPlank, darkWood]);
        Rails(s);
        s.BothSides((_, x) => s.Limb("root", new(x * 1.6f, -5, Part / 2 + 0.3f), new(x * 1.3f, -0.2f, Part / 2 - 0.2f), 0.24f, 0.18f,
            darkWood).Hard());
    });

    /// <summary>From ramp to ramp, and lashed to what is left of the bridge under it.</summary>
    public static readonly Sculpt Plank = new("bridge-plank", cell: 0.04f, triangles: 320, s =>
    {
        s.Box("root", default, new(0.29f, 0.06f, Part / 2 + 0.4f), 0.015f, newPlank).Hard();
        foreach (var z in (float[])[-2.9f, -1, 1, 2.9f])
            for (var i = -1; i <= 1; i++) s.Box("root", new(0, 0, z + i * 0.11f), new(0.31f, 0.095f, 0.045f), 0.03f, rope).Turned(0, i * 4, 0).Hard();
    });

    public static readonly Sculpt Ropes = new("bridge-ropes", cell: 0.05f, triangles: 500, Rails);

    /// <summary>The end of a ramp that leads nowhere: boards nailed across it, and planks that dangle.</summary>
    public static readonly Sculpt BrokenEnd = new("bridge-broken-end", cell: 0.045f, triangles: 300, s =>
    {
        s.BothSides((_, x) =>
        {
            s.Box("root", new(0, 0.6f, x * 0.05f), new(1.75f, 0.12f, 0.04f), 0.01f, x < 0 ? oldPlank : 0x9A2E22)
                .Turned(0, 0, x * 15).Hard();
            s.Strand("root", new(x * 1.6f, 0.9f, 0), new(x * 1.6f, 0.3f, 0.9f), new(x * 1.3f, -2, 0.8f), 0.04f, 0.04f, rope).Hard();
        });
        for (var i = 0; i < 3; i++)
            s.Box("root", new(0, -0.5f - i * 0.55f, 0.75f), new(1.5f, 0.2f, 0.05f), 0.01f, wood).Turned(0, 0, 6 + i * 7).Hard();
    });

    static readonly ObjectClip mended = new("mended", length: 0.5f)
    {
        ["Deck/Ropes"] = { Position = { { 0, new(0, 1.2f, 0) }, { 0.34f, default, Ease.In }, { 0.42f, new(0, 0.06f, 0), Ease.Out }, { 0.5f, default, Ease.In } } },
    };

    /// <param name="middle">Of the river, looking over it.</param>
    public static SceneObject Ramps(Spot middle) => new("Bridge ramps", Level(middle), middle.Yaw)
    {
        from yaw in (float[])[0, 180]
        select new SceneObject("Ramp", Outwards(yaw) * -Part - new Vector3(0, Rise / 2, 0),
            angles: new(-slope, yaw, 0)) { new ModelView(Ramp), Walk() },
    };

    /// <summary>One beside the other, as Jory lays them.</summary>
    public static SceneObject[] Planks() =>
    [
        .. from i in Enumerable.Range(0, PlankCount)
           select new SceneObject("Plank", new((i - (PlankCount - 1) / 2f) * 0.635f, 0.05f + i % 2 * 0.012f, i * 2 % 5 * 0.06f - 0.12f), yaw: i * 3 % 5 * 0.4f - 0.8f) { new ModelView(Plank) },
    ];

    /// <param name="planks">Those that lie there already. They go with it.</param>
    public static SceneObject Broken(Spot middle, SceneObject[] planks) => new("GoblinBridgeBroken", Level(middle), middle.Yaw)
    {
        planks,
        from yaw in (float[])[0, 180]
        select new SceneObject("End", Outwards(yaw) * -(Part / 2 + 0.2f), yaw)
        {
            new SceneObject("Bars") { new ModelView(BrokenEnd) }, new BoxCollider { Size = new(3.6f, 3, 0.3f) },
        },
    };

    /// <summary>Its ropes are drawn tight whenever it is switched on.</summary>
    public static SceneObject Mended(Spot middle) => new("GoblinBridge", Level(middle), middle.Yaw)
    {
        new ClipPlayer(mended) { StartsByItself = true }, Walk([new SceneObject("Ropes") { new ModelView(Ropes) }, .. Planks()]),
    };

    static Vector3 Level(Spot middle) => (middle.Moved(0, -1.5f * Part).OnGround(Rise) + middle.Moved(0, 1.5f * Part).OnGround(Rise)) / 2;

    // A board that one can run over without stumbling, and a rail on either side that the view passes. Whoever is on it sees all its parts.
    static SceneObject Walk(params SceneObject[] parts) => new("Deck", tag: "Wood", layer: WorldCamera.GroundLayer)
    {
        parts,
        new BoxCollider { Size = new(3.4f, 0.4f, Part + 0.1f), Centre = new(0, -0.2f, 0) },
        new SceneObject("Rails")
        {
            new BoxCollider { Size = new(0.4f, 2, Part + 0.3f), Centre = new(-1.7f, 0.6f, 0) },
            new BoxCollider { Size = new(0.4f, 2, Part + 0.3f), Centre = new(1.7f, 0.6f, 0) },
        },
    };

    static void Deck(Sculptor s, Colour[] planks)
    {
        for (var i = 0; i < 12; i++)
            s.Box("root", new(i * 37 % 5 * 0.03f - 0.06f, -0.05f, (i - 5.5f) * 0.5f), new(1.6f + i * 13 % 4 * 0.03f, 0.05f, 0.22f), 0.015f,
                planks[i * 7 % 3])
                .Turned(0, i * 29 % 5 - 2, 0).Hard();
    }

    static void Rails(Sculptor s)
    {
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 1.25f, -0.24f, -Part / 2), new(x * 1.25f, -0.24f, Part / 2), 0.14f, 0.14f, darkWood).Hard();
            for (var i = -1; i <= 1; i++)
            {
                var top = new Vector3(x * 1.62f, 1.05f, i * 2.8f);
                s.Limb("root", top with { Y = -0.4f }, top, 0.1f, 0.085f, darkWood).Hard();
                s.Ball("root", top + new Vector3(0, 0.04f, 0), 0.12f, White).Squashed(1.1f, 0.7f, 1.1f).Soft(0.02f);
                foreach (var down in i < 1 ? (float[])[0.1f, 0.55f] : [])
                    s.Strand("root", top - new Vector3(0, down, 0), top + new Vector3(0, -down - 0.38f, 1.4f),
                        top + new Vector3(0, -down, 2.8f), 0.04f, 0.04f, rope).Hard();
            }
        });
    }
}
