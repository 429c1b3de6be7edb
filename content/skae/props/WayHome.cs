using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;
using static Content.Skae.WarThings;

namespace Content.Skae;

/// <summary>What stands at the end of the road home: a garden gate, and behind it a door that is ajar. In it one sees a street, and somebody's window.</summary>
static class WayHome
{
    /// <summary>Half of how wide the gate is, with its posts.</summary>
    public const float Half = 1.1f;

    const float DoorsSize = 1.55f;

    /// <summary>It is shut, and has a letter box.</summary>
    public static readonly Sculpt Gate = new("home-gate", cell: 0.025f, triangles: 900, s =>
    {
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 1, -0.4f, 0), new(x * 1, 2.3f, 0), 0.1f, 0.085f, Pale).Hard();
            s.Limb("root", new(x * 1.25f, 2.15f, 0), new(0, 2.85f, 0), 0.085f, 0.085f, 0x9A4A3C).Hard();
        });
        for (var i = -3; i <= 3; i++)
        {
            var top = 1.15f - i * i * 0.03f;
            s.Limb("root", new(i * 0.25f, 0.12f, 0), new(i * 0.25f, top, 0), 0.07f, 0.06f, 0xE0CBA0).Hard();
            s.Gem("root", new(i * 0.25f, top + 0.06f, 0), 0.1f, 0xE0CBA0).Hard();
        }
        foreach (var y in (float[])[0.35f, 0.85f]) s.Box("root", new(0, y, 0.06f), new(0.9f, 0.05f, 0.03f), 0.01f, Pale).Hard();
        // Somebody has been away for a while.
        s.Box("root", new(1.06f, 1.25f, -0.16f), new(0.17f, 0.15f, 0.12f), 0.03f, 0xC83C30).Hard();
        s.Box("root", new(1.06f, 1.33f, -0.27f), new(0.11f, 0.015f, 0.03f), 0, 0x3A1A18).Carving().Hard();
        foreach (var (tilt, up) in ((float, float)[])[(-9, 1.4f), (6, 1.44f), (16, 1.42f)])
            s.Box("root", new(1.04f + tilt * 0.004f, up, -0.17f), new(0.1f, 0.08f, 0.008f), 0, 0xF8F0DC).Turned(0, 0, tilt).Hard();
    });

    /// <summary>Seen through the door: it becomes smaller the farther it goes, and all of it is as thin as a picture.</summary>
    public static readonly Sculpt Street = new("home-street", cell: 0.012f, triangles: 1300, s =>
    {
        for (var i = 0; i < 9; i++)
        {
            var (y, half) = (0.06f + i * 0.1f - i * i * 0.0035f, 0.5f * MathF.Pow(0.78f, i));
            s.Box("root", new(0, y, 0), new(half, 0.052f, 0.03f), 0.01f, i % 2 == 0 ? 0x8C6458u : 0x6E4C46).Hard();
        }
        s.BothSides((side, x) =>
        {
            for (var i = 0; i < 4; i++)
            {
                var size = MathF.Pow(0.68f, i);
                var (middle, foot) = (x * (0.13f + 0.42f * size), 0.74f - 0.56f * size);
                var (wide, high) = (0.16f * size, (side == "R" ? 0.34f : 0.42f) * size);
                s.Box("root", new(middle, foot + high, 0), new(wide, high, 0.03f), 0.01f, Colour.Mix(0xA06850, 0x7A4A50, i * 0.3f)).Hard();
                s.Gem("root", new(middle, foot + 2 * high, 0), wide * 2.5f, i % 2 == 0 ? 0x7A2620u : 0x4A2A58).Squashed(1, 0.8f, 0.2f).Hard();
                foreach (var row in (float[])[0.75f, 1.4f])
                    s.Box("root", new(middle, foot + high * row, 0.034f), new(wide * 0.45f, high * 0.17f, 0.014f), 0, 0xFFF0A0).Hard().Glowing(1);
            }
        });
        // Hers is the one at the end.
        s.Box("root", new(0, 0.86f, 0), new(0.07f, 0.09f, 0.03f), 0, 0xB88060).Hard();
        s.Gem("root", new(0, 0.97f, 0), 0.17f, 0x1F7A46).Squashed(1, 0.8f, 0.2f).Hard();
        s.Box("root", new(0, 0.85f, 0.034f), new(0.025f, 0.03f, 0.014f), 0, 0xFFF8C0).Hard().Glowing(1);
    });

    public static readonly Sculpt Steps = new("home-path", cell: 0.05f, triangles: 260, s =>
    {
        for (var i = 0; i < 7; i++) s.Ball("root", new(i % 2 * 0.3f - 0.15f, 0.02f, i * 0.85f), 0.42f, i % 2 == 0 ? 0xA89A90u : 0x8E827E).Squashed(1, 0.16f, 0.75f).Hard();
    });

    /// <param name="gate">In its middle, looking home.</param>
    public static IEnumerable<SceneObject> Beyond(Spot gate)
    {
        yield return Placing.Boxed(Gate, gate, 2 * Half, 0.4f);
        yield return Placing.Thing(Steps, gate.Moved(0, 0.9f));
        var door = DoorInTheAir.Create(gate.Moved(0, 7, 180));
        door.SetActive(true);
        door.LocalScale = new(DoorsSize);
        door.Add(new SceneObject("Street", new Vector3(0, 0.03f, 0.05f)) { new ModelView(Street) { CastsShadow = false, IsLookedAt = true } });
        yield return door;
    }
}
