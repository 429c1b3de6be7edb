/*
 * Sculpts the small wooden things of a slope: a log, a stump, a signpost and a fence. Each recipe
 * sets up rounded wood, cuts or adds details, and puts snow both as lumps and as paint on what
 * faces upwards. The paint balls are centred on the origin and larger than the model, so a model
 * that outgrows a radius of 4 needs a larger one.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Small things that make a slope a place where somebody has been.</summary>
public static class SlopeThings
{
    static readonly Colour bark = 0x553A2A, cutWood = 0xB98A58, plank = 0x7A5638, darkPlank = 0x553A28, snow = 0xEDF3FA, iron = 0x3A3F4A;

    public static readonly Sculpt FallenLog = new("fallen-log", cell: 0.03f, triangles: 450, s =>
    {
        s.Limb("root", new(-1.5f, 0.22f, 0), new(1.4f, 0.27f, 0.15f), 0.27f, 0.22f, bark).Soft(0.03f);
        s.Strand("root", new(0.3f, 0.35f, 0), new(0.45f, 0.7f, 0.05f), new(0.75f, 0.85f, 0.2f), 0.075f, 0.03f, bark).Soft(0.04f);
        s.Strand("root", new(-0.5f, 0.3f, 0.1f), new(-0.55f, 0.4f, 0.4f), new(-0.75f, 0.45f, 0.6f), 0.07f, 0.03f, bark).Soft(0.04f);
        // Takes off the rounded end of the log and leaves a slanted face near x -1.45. The pale
        // disc that follows has the same place and the same 12 degrees, so the three numbers
        // belong together.
        s.Box("root", new(-1.95f, 0.3f, 0), new(0.5f, 0.6f, 0.6f), 0, cutWood).Turned(0, 0, 12).Carving().Hard();
        s.Ball("root", new(-1.45f, 0.22f, 0), 0.2f, cutWood).Squashed(0.12f, 1, 1).Turned(0, 0, 12).Hard();
        s.Ball("root", Vector3.Zero, 4, snow).Painting().OnTop(0.55f);
        // The log's top is at about 0.49 here and the snow's at 0.52, so only a thin ridge shows.
        s.Limb("root", new(-1.2f, 0.43f, 0), new(0.1f, 0.46f, 0.06f), 0.13f, 0.12f, snow).Squashed(1, 0.7f, 1.4f).Soft(0.08f);
    });

    public static readonly Sculpt Stump = new("stump", cell: 0.03f, triangles: 140, s =>
    {
        s.Limb("root", new(0, -0.2f, 0), new(0.03f, 0.7f, 0), 0.38f, 0.24f, bark).Hard();
        // The underside of the box is at about 0.5 and tilted, which saws the stump off there; the
        // snow cap at 0.52 sits on the cut.
        s.Box("root", new(0, 1, 0), new(0.6f, 0.5f, 0.6f), 0, cutWood).Turned(8, 0, 5).Carving().Hard();
        s.Ball("root", new(0.02f, 0.52f, 0), 0.3f, snow).Squashed(1, 0.42f, 1).Soft(0.03f);
    });

    public static readonly Sculpt Signpost = new("signpost", cell: 0.022f, triangles: 500, s =>
    {
        s.Limb("root", new(0, -0.2f, 0), new(0.04f, 1.95f, 0), 0.07f, 0.055f, darkPlank).Hard();
        Board(1.62f, 12, 1);
        Board(1.27f, -20, -1);
        s.Ball("root", new(0.04f, 1.97f, 0), 0.1f, snow).Squashed(1.1f, 0.7f, 1.1f).Soft(0.02f);
        s.Ball("root", new(0, 0, 0), 0.24f, snow).Squashed(1.2f, 0.6f, 1.2f).Soft(0.05f);
        s.Ball("root", Vector3.Zero, 4, snow).Painting().OnTop(0.75f);

        // An arrow of a plank, its end sawn to a point.
        void Board(float y, float yaw, float way)
        {
            var turn = Angles.Rotation(0, yaw);
            // From the board's own measures to the post's: x runs towards the tip and is mirrored
            // by way, so -1 points the arrow to the other side, while z is not, which keeps both
            // boards in front of the post.
            Vector3 At(float x, float up, float z) => new Vector3(0.03f, y + up, 0) + Vector3.Transform(new(x * way, 0, z), turn);
            s.Box("root", At(0.2f, 0, 0.07f), new(0.36f, 0.11f, 0.025f), 0.01f, plank).Turned(0, yaw, way * 3).Hard();
            s.Gem("root", At(0.55f, way * 0.018f, 0.07f), 0.17f, plank).Squashed(0.8f, 0.8f, 0.18f).Turned(0, yaw, way * 3).Hard();
            s.Ball("root", At(0.02f, 0.02f, 0.1f), 0.016f, iron).Hard().Shining();
            s.Limb("root", At(-0.1f, 0.125f, 0.07f), At(0.42f, 0.14f, 0.07f), 0.045f, 0.035f, snow).Soft(0.02f);
        }
    });

    public static readonly Sculpt Fence = new("fence", cell: 0.025f, triangles: 450, s =>
    {
        foreach (var (x, height, roll) in new[] { (-1.2f, 0.95f, 4f), (0f, 1.05f, -5f), (1.2f, 0.9f, 7f) })
        {
            // A leaning post's top moves sideways, and the snow cap needs the same point: 4
            // degrees over 0.95 shift the first one from -1.2 to about -1.27.
            var top = new Vector3(x - MathF.Sin(roll * MathF.PI / 180) * height, height, 0);
            s.Limb("root", new(x, -0.25f, 0), top, 0.075f, 0.06f, darkPlank).Hard();
            s.Ball("root", top + new Vector3(0, 0.03f, 0), 0.1f, snow).Squashed(1.1f, 0.7f, 1.1f).Soft(0.02f);
        }
        s.Limb("root", new(-1.45f, 0.72f, 0.06f), new(1.4f, 0.66f, 0.06f), 0.045f, 0.05f, plank).Hard();
        s.Limb("root", new(-1.4f, 0.36f, 0.06f), new(0.5f, 0.42f, 0.07f), 0.05f, 0.045f, plank).Hard();
        // Begins exactly where the rail before it ends, so the two read as one that has snapped
        // and dropped to 0.1.
        s.Limb("root", new(0.5f, 0.42f, 0.07f), new(1.3f, 0.1f, 0.15f), 0.045f, 0.045f, plank).Hard();
        s.Ball("root", Vector3.Zero, 4, snow).Painting().OnTop(0.6f);
    });
}
