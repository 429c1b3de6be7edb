/*
 * Lists what stands in the camp, most of it placed by hand in x and z on the valley's ground. The
 * helper chosen for a thing decides what it stops: Thing adds no collider, Trunk a capsule and
 * Boxed a box. The wall and the gate are reckoned from one middle and one radius, so they move
 * together, but the things placed by hand do not follow.
 */
using System.Numerics;
using Engine;
using static Content.Placing;

namespace Content;

/// <summary>Where the hunters live: tents around a fire, behind a wall of trunks, below a tower.</summary>
public static class BaseCamp
{
    const float WallAway = 18;
    /// <summary>
    /// In x and z. FriselValley levels its ground around this same point, fully up to 17 metres, so
    /// the wall at 18 stands just past the flat part; move both together.
    /// </summary>
    static readonly Vector2 middle = new(0, -73);

    public static IEnumerable<SceneObject> Build() =>
    [
        Campfire.Create(FriselValley.At(0, -72)),
        Ysolde.Create("Ysolde", FriselValley.At(2.2f, -73.6f), yaw: -55),
        Boxed(CampThings.Pavilion, 0.5f, -83.5f, 0, new(4.2f, 4, 4.2f)),
        Boxed(CampThings.Tent, -8.5f, -76, 62, new(3.4f, 3, 3.4f)),
        Boxed(CampThings.BlueTent, -7.6f, -67.5f, 112, new(3.4f, 3, 3.4f)),
        Boxed(CampThings.Tent, 8.8f, -75.5f, -66, new(3.4f, 3, 3.4f)),
        Thing(SlopeThings.FallenLog, -2.6f, -70.4f, 48, 0.75f), Thing(SlopeThings.FallenLog, 2.7f, -70.6f, -40, 0.75f), Thing(SlopeThings.FallenLog, 0.2f, -75, 0, 0.75f),
        Boxed(CampThings.Watchtower, 10.4f, -62.4f, 200, new(3.2f, 12, 3.2f), hidesView: false),

        Trunk(CampThings.Crate, 4.6f, -82.2f, 12, radius: 0.5f), Trunk(CampThings.Crate, 5.6f, -81.9f, 40, 0.85f, 0.5f), Thing(CampThings.Crate, 5, -82, 70, 0.7f, above: 0.86f),
        Trunk(CampThings.Barrel, -3.6f, -82.7f, 0, radius: 0.45f), Trunk(CampThings.Barrel, -4.4f, -82, 50, 0.9f, 0.45f),
        Trunk(CampThings.Barrel, 12.4f, -71.5f, 0, radius: 0.45f), Trunk(CampThings.Crate, 12.6f, -70.2f, 24, radius: 0.5f),
        Trunk(CampThings.Crate, -12.4f, -71.8f, 64, radius: 0.5f), Trunk(CampThings.Barrel, -12.2f, -70.6f, 0, 0.95f, 0.45f),
        Trunk(CampThings.Lantern, -3.4f, -61.5f, 200), Trunk(CampThings.Lantern, 3.7f, -80.6f, 130),

        .. Wall(),
        .. Gate(),
    ];

    // A ring that is open where the road goes out.
    static IEnumerable<SceneObject> Wall()
    {
        // A ring of 18 metres is about 113 around, so 28 pieces come every 4.04 metres and their
        // boxes of 4.1 leave no gap.
        const int pieces = 28;
        for (var i = 0; i < pieces; i++)
        {
            var yaw = i * 360f / pieces;
            // Drops only the piece at 0 degrees, as its neighbours stand at 12.9 and 347.1.
            // Another count of pieces may open a wider or narrower gap.
            if (yaw is < 12 or > 348) continue;
            var at = middle + WallAway * new Vector2(MathF.Sin(yaw * MathF.PI / 180), MathF.Cos(yaw * MathF.PI / 180));
            yield return Boxed(CampThings.Palisade, at.X, at.Y, yaw, new(4.1f, 5, 0.5f));
        }
    }

    static IEnumerable<SceneObject> Gate()
    {
        // Just where the dropped piece would have stood: x 0, z -55.
        var (x, z) = (middle.X, middle.Y + WallAway);
        var gate = Thing(CampThings.Gate, x, z);
        // A single box would shut the road, so each post gets its own capsule. About 4.46 metres
        // stay free between them.
        foreach (var side in (float[])[-2.55f, 2.55f]) gate.Add(new CapsuleCollider { Radius = 0.32f, Height = 5, Centre = new(side, 2, 0) });
        gate.Add(new SceneObject("Light", at: new(0, 2.9f, 0.8f)) { new Lamp { Colour = 0xFFC070, Strength = 2.2f, Reach = 7 } });
        yield return gate;
    }
}
