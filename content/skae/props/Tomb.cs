/*
 * Builds a round tomb with a dome of eight slices, in three states that the Mausoleum component is
 * given: whole, bursting and ruined. Create makes all three and leaves only the whole one active;
 * InRuins makes just the last. Landing and Lying say where each slice ends, and both the burst
 * clip and Ruins read them, so the flight stops exactly where the rubble lies. Slices turn about
 * the axis of the dome, not about their own middle.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.EffectKit;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>The king's domed tomb: whole, bursting, and in ruins.</summary>
public static class Tomb
{
    public const float Radius = 6;
    /// <summary>
    /// The angles of 45 and 22.5 degrees are written out for eight slices and would have to change
    /// with this.
    /// </summary>
    const int Slices = 8;
    const float Wall = 4.2f;

    static readonly Colour marble = 0x8C8CA0, shade = 0x6A6A80, gold = 0xC89838, cold = 0xB8E8FF, dust = 0x8A8694;

    /// <summary>An eighth of the dome, with its middle at z and the axis of the dome at the origin.</summary>
    public static readonly Sculpt Slice = new("tomb-slice", cell: 0.12f, triangles: 460, s =>
    {
        s.Ball("root", default, Radius, marble).Squashed(1, 0.85f, 1).Hard();
        // Leaves a shell 0.7 m thick at the foot.
        s.Ball("root", default, Radius - 0.7f, shade).Squashed(1, 0.85f, 1).Carving().Hard();
        // Takes away the lower half, so that the dome stands on y = 0.
        s.Box("root", Up(-6), new(9, 6, 9), 0, shade).Carving().Hard();
        // Two big boxes whose inner faces run through the axis, turned 22.5 degrees each way: what
        // remains is a wedge of 45 degrees around +z.
        foreach (var side in (float[])[-1, 1])
            s.Box("root", Vector3.Transform(new(side * 9, 0, 0), Angles.Turn(side * 22.5f)), new(9, 9, 12), 0, shade).Turned(0, side * 22.5f, 0).Carving().Hard();
        // Added after the carving, which would otherwise cut into it.
        s.Limb("root", new(0, 0.4f, Radius), new(0, 3.6f, Radius * 0.7f), 0.28f, 0.22f, gold).Hard().Shining(0.3f);
    });

    /// <summary>The round wall under it, with a door at -z.</summary>
    public static readonly Sculpt Drum = new("tomb-drum", cell: 0.13f, triangles: 1300, s =>
    {
        // The ring is 2 * 0.62 = 1.24 m thick, so this stretches it to the full height of the
        // wall.
        s.Ring("root", Up(Wall / 2), Radius - 0.4f, 0.62f, marble).Squashed(1, Wall / 1.24f, 1).Hard();
        // Number 6 would stand at 180 degrees, right in the door.
        for (var i = 0; i < 12; i++)
            if (i != 6) s.Limb("root", Around(i * 30, Radius + 0.3f, -0.3f), Around(i * 30, Radius + 0.2f, Wall), 0.46f, 0.38f, shade).Hard();
        s.Ring("root", Up(Wall), Radius + 0.1f, 0.4f, shade).Hard();
        s.Ring("root", Up(0.1f), Radius + 0.5f, 0.42f, shade).Hard();
        // Goes right through the wall. The slab set in next closes the opening again, so the order
        // matters.
        s.Box("root", new(0, 1.3f, -Radius), new(1.3f, 2, 1.6f), 0.9f, shade).Carving().Hard();
        s.Box("root", new(0, 1.2f, -Radius + 0.4f), new(1.3f, 1.9f, 0.2f), 0.1f, 0x4A4658).Hard();
        // The light that he wants put out.
        s.Box("root", new(0, 1.3f, -Radius + 0.18f), new(0.06f, 1.6f, 0.06f), 0.02f, 0xB8E8FF).Hard().Glowing(1);
    });

    /// <summary>On both wings of the door, with the crack of light between them: four holes, each the size of a fist.</summary>
    public static readonly Sculpt Lock = new("tomb-lock", cell: 0.022f, triangles: 700, s =>
    {
        foreach (var x in (float[])[-1, 1]) s.Box("root", new(x * 0.58f, 1.43f, -Radius + 0.14f), new(0.44f, 0.92f, 0.1f), 0.06f, 0x5E5A76).Hard(0.02f);
        for (var i = 0; i < 4; i++)
        {
            // Hole counts across, then down: 0 is at (0.55, 1.9), 3 at (-0.55, 0.95). Here it is
            // moved onto the front of the plates, at Radius - 0.04.
            var hole = Hole(i) with { Z = -Radius + 0.04f };
            s.Ball("root", hole, 0.21f, shade).Squashed(1, 1, 0.8f).Carving().Hard();
            // Painting only colours what is there; it is a little larger than the hollow so that
            // it covers all of its inside.
            s.Ball("root", hole, 0.235f, 0x0E0C16).Painting().Hard();
            s.Ring("root", hole, 0.25f, 0.04f, gold).Turned(90, 0, 0).Hard().Shining(0.5f);
        }
    });

    /// <summary>Seen from the middle of the tomb, with the door at -z.</summary>
    public static Vector3 Hole(int number) => new(number % 2 * -1.1f + 0.55f, 1.9f - number / 2 * 0.95f, -Radius);

    /// <summary>What is left of the wall.</summary>
    public static readonly Sculpt Ruin = new("tomb-ruin", cell: 0.13f, triangles: 1000, s =>
    {
        for (var i = 0; i < 12; i++)
        {
            // Leaves a wide gap where the door was.
            if (i is 5 or 6 or 7) continue;
            // Broken heights from 0.8 m to 3.8 m, all below the old wall: i = 1 gives 7 % 5 = 2
            // and so 2.3 m.
            var high = 0.8f + i * 7 % 5 * 0.75f;
            s.Limb("root", Around(i * 30, Radius + 0.3f, -0.3f), Around(i * 30, Radius + 0.2f, high), 0.46f, 0.4f, shade).Hard();
            // Stands between this column and the next, and reaches to nine tenths of the column's
            // height.
            s.Box("root", Around(i * 30 + 15, Radius - 0.3f, high * 0.4f), new(1.5f, high * 0.5f, 0.4f), 0.12f, marble).Turned(0, i * 30 + 15, i % 3 * 5 - 5).Hard();
        }
        s.Ring("root", Up(0.1f), Radius + 0.5f, 0.42f, shade).Hard();
    });

    /// <summary>
    /// Made once and shared by all tombs, which works because it names its targets by path only.
    /// </summary>
    static readonly ObjectClip burst = Bursting();

    /// <param name="spot">Its middle; the door looks along the yaw.</param>
    public static SceneObject Create(Spot spot)
    {
        SceneObject whole = new("MausoleumStart") { Walls(Drum), Dome(), new SceneObject("Lock") { new ModelView(Lock) { IsLookedAt = true } } }, breaking = new("MausoleumAnim", active: false) { Walls(Ruin), Dome() };
        var ruin = Ruins();
        // The paths in the clip begin at this object, so the dome must stay its direct child.
        breaking.Add(new ClipPlayer(burst) { StartsByItself = true });
        breaking.Add(new SceneObject("Burst", Up(3))
        {
            Puff(dust, 5, 40, 16, 2.6f), Sparks(cold, 90, 22, 0.14f, 1.6f), Shards(marble, 60, 17, 0.9f, 2.4f), Ring(cold, 16, 0.7f),
        });
        // His light gets out, and the dome flies up before it.
        breaking.Add(new SceneObject("Light", Up(4))
        {
            new Lamp { Colour = cold, Strength = 7, Reach = 24 }, Glow(cold, 15, 1.1f), Motes(cold, 60, 5, 9, 0.5f),
        });
        ruin.SetActive(false);
        // The door is at -z in the sculpts; the half turn makes it look along the yaw of the spot.
        return new("Mausoleum", spot.OnGround(), spot.Yaw + 180)
        {
            new Mausoleum { MausoleumStart = whole, MausoleumAnim = breaking, MausoleumEnd = ruin }, whole, breaking, ruin,
        };
    }

    /// <summary>As the story leaves it.</summary>
    public static SceneObject InRuins(Spot spot) => new("Mausoleum", spot.OnGround(), spot.Yaw + 180) { Ruins() };

    // Those over the door fall in, the others out.
    static Vector3 Landing(int slice) => Around(slice * 45, slice is 3 or 4 or 5 ? -2.5f : 3.4f + slice % 2, -2.4f);
    /// <summary>
    /// Keeps the yaw of the standing slice, so that it only tips over: inwards by 28 degrees at the
    /// door, elsewhere by 38 to 73. Landing goes with it; its negative distance at the door draws a
    /// slice back across the axis.
    /// </summary>
    static Vector3 Lying(int slice) => new(slice is 3 or 4 or 5 ? -28 : 38 + slice * 5, slice * 45, slice % 3 * 9 - 9);

    static ObjectClip Bursting()
    {
        var clip = new ObjectClip("Tomb bursts", 4);
        for (var i = 0; i < Slices; i++)
        {
            // Each slice starts 0.04 s after the one before, so the last lands at 0.28 + 2.2 =
            // 2.48 s.
            var (slice, start) = (clip[$"Dome/Slice{i}"], 0.04f * i);
            slice.Position.Add(start, Up(Wall));
            // Halfway out, but 5 m above the wall: this makes the arc.
            slice.Position.Add(start + 0.9f, Vector3.Lerp(Up(Wall), Landing(i), 0.5f) with { Y = Wall + 5 }, Ease.Out);
            slice.Position.Add(start + 2.2f, Landing(i), Ease.In);
            slice.Angles.Add(start, new(0, i * 45, 0));
            slice.Angles.Add(start + 2.2f, Lying(i), Ease.Out);
        }
        return clip;
    }

    /// <summary>
    /// Slices and wall are set down directly in their last pose, without any clip.
    /// </summary>
    static SceneObject Ruins() => new("MausoleumEnd")
    {
        Walls(Ruin),
        Enumerable.Range(0, Slices).Select(static i => new SceneObject($"Slice{i}", Landing(i), angles: Lying(i)) { Shell() }),
    };

    /// <summary>
    /// The same sculpt serves for looks and collision, so the gap in the ruin can be walked
    /// through.
    /// </summary>
    static SceneObject Walls(Sculpt model) => new("Wall", tag: "Rock", layer: WorldCamera.GroundLayer)
    {
        new ModelView(model) { SharedMaterial = Cinders.Landscape.Stone }, new MeshCollider(model),
    };

    /// <summary>
    /// The names Dome and Slice0 to Slice7 are the paths of the burst clip.
    /// </summary>
    static SceneObject Dome() =>
        new("Dome") { Enumerable.Range(0, Slices).Select(static i => new SceneObject($"Slice{i}", Up(Wall), i * 45) { Shell() }) };

    static ModelView Shell() => new(Slice) { SharedMaterial = Cinders.Landscape.Stone };
}
