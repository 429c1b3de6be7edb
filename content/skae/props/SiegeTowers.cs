/*
 * Sculpts the wrecks of siege towers and one burnt mast. Make builds both the tall tower and the
 * stump from a height and a lean; all its parts are placed upright and then tilted by At, so a new
 * part must go through At too, and be turned by the same lean if it is a box.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;
using static Content.Skae.WarThings;

namespace Content.Skae;

/// <summary>What was pushed against walls that are no more.</summary>
public static class SiegeTowers
{
    /// <summary>Its bridge still hangs out, at +z.</summary>
    public static readonly Sculpt Tower = Make("siege-tower", height: 10.5f, lean: 4);
    /// <summary>Half of one.</summary>
    public static readonly Sculpt Stump = Make("siege-tower-stump", height: 5.6f, lean: -9);

    /// <summary>The mast of a tower that burnt, with a seat on top for whoever has a reason.</summary>
    public static readonly Sculpt Pole = new("siege-pole", cell: 0.05f, triangles: 700, s =>
    {
        // Starts half a metre below the ground, so that no gap shows on uneven soil.
        s.Limb("root", Up(-0.5f), new(0, Seat, 0), 0.26f, 0.18f, Beam).Hard();
        s.Limb("root", new(-1.2f, Seat - 0.1f, 0), new(1.2f, Seat - 0.1f, 0), 0.13f, 0.13f, Pale).Hard();
        s.Box("root", Up(Seat), new(0.62f, 0.08f, 0.28f), 0.03f, Pale).Hard();
        s.BothSides((_, x) => s.Limb("root", new(x * 1, Seat - 0.15f, 0), new(0, Seat - 1.3f, 0), 0.08f, 0.08f, Beam).Hard());
        // Rungs at about 0.9, 1.8 and 2.7 m, each a little askew.
        for (var i = 0; i < 3; i++) s.Limb("root", new(-0.45f, 0.9f + i * 0.9f, 0.1f), new(0.45f, 0.95f + i * 0.9f, 0.1f), 0.05f, 0.05f, Pale).Hard();
        for (var i = 0; i < 4; i++) s.Limb("root", Around(i * 90 + 30, 0.3f, 0), Around(i * 90 + 30, 1.6f, 0.1f), 0.2f, 0.12f, Charred).Hard();
    });

    /// <summary>How high one sits on it.</summary>
    public const float Seat = 4.4f;

    static Sculpt Make(string name, float height, float lean) => new(name, cell: 0.09f, triangles: 1100, s =>
    {
        // The cast rounds down: 10.5 m gives 4 floors, 5.6 m gives 2.
        var (tilt, floors) = (Angles.Rotation(lean * 0.4f, 0, lean), (int)(height / 2.6f));
        foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
        {
            // The corners are broken off at different heights. For the tall tower they end, in the
            // order of the loop, at 10.5, 9.4, 7.2 and 8.3 m.
            var top = height - (x + z * 2 + 3) * 0.55f;
            s.Limb("root", At(x * 1.7f, -0.4f, z * 1.7f), At(x * 1.45f, top, z * 1.45f), 0.2f, 0.16f, Beam).Hard();
            s.Ball("root", At(x * 1.45f, top, z * 1.45f), 0.2f, Charred).Hard();
            s.Ring("root", At(x * 2, 0.6f, z * 1.1f), 0.62f, 0.15f, Beam).Turned(0, 0, 90).Hard();
        }
        for (var floor = 0; floor < floors; floor++)
        {
            var y = 1.6f + floor * 2.6f;
            s.Box("root", At(0, y, 0), new(1.7f, 0.12f, 1.7f), 0.04f, Pale).Turned(lean * 0.4f, 0, lean).Hard();
            // Hides and planks are gone where the fire was.
            for (var side = 0; side < 4; side++)
            {
                // True just where side equals floor, for the up to four floors there are: floor 1
                // with side 1 gives 3 + 5 = 8. The gap so climbs around the tower.
                if ((floor * 3 + side * 5) % 4 == 0) continue;
                for (var plank = -1; plank <= 1; plank++)
                {
                    // Laid out for the wall at +z, then turned to its side. On odd sides the outer
                    // planks shift by 0.15 m, one down and one up, as % keeps the sign.
                    var across = Vector3.Transform(new(plank * 1.02f, y + 1.05f + plank * side % 2 * 0.15f, 1.58f), Angles.Turn(side * 90));
                    s.Box("root", At(across.X, across.Y, across.Z), new(0.48f, 1.05f, 0.09f), 0.04f, Colour.Mix(Beam, (plank + side) % 2 == 0 ? Charred : Cloth, 0.3f))
                        .Turned(lean * 0.4f, side * 90, lean).Hard();
                }
            }
        }
        s.Box("root", At(0, height * 0.72f, 2.6f), new(1.2f, 0.1f, 1.2f), 0.04f, Pale).Turned(24, 0, lean).Hard();
        // Only the tall one has it; on the stump the cloth would end 0.6 m above the ground.
        if (height > 8) s.Strand("root", At(1.4f, height - 2, 1.4f), At(2, height - 2, 2.2f), At(1.7f, height - 5, 2.4f), 0.4f, 0.12f, Cloth).Squashed(1, 1, 0.3f).Hard();

        // Leans a point about the foot of the tower, at the origin.
        Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), tilt);
    });
}
