/*
 * Walls the valley with scaled copies of three sculpted rock faces. Build goes along the stretches
 * of ValleyMap.Rim, measures the ground before and behind each, and sets up either a face
 * stretched to fit or, where the land hardly rises, a parapet. Face sculpts the rock from stacked
 * blocks with snow and icicles, drawing its irregularities from a seeded Random.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Placing;

namespace Content.Frisel;

/// <summary>The walls of the valley: a face of rock for each stretch of its rim, as high as the land behind it.</summary>
public static class Cliffs
{
    /// <summary>
    /// Width and Height are the size the faces are sculpted to, by which Build divides to get their
    /// scale. A stretch 22 long and 12 high gives 2 and 1.5; the depth stays as it is.
    /// </summary>
    const float Width = 11, Height = 8, LowestFace = 3;
    static readonly Colour snow = 0xEDF3FA, ice = 0x9FDFF5;

    public static readonly Sculpt[] Faces =
    [
        Face("cliff-broken", seed: 3, [2.2f, 8], [5.4f, 8.9f], [3.4f, 7.6f]),
        Face("cliff-stepped", seed: 7, [4.6f, 8.6f], [1.5f, 5.6f, 8], [3, 8.4f]),
        Face("cliff-split", seed: 14, [2.8f, 8.4f], [7.6f], [1.8f, 4.8f, 9.2f]),
    ];

    public static IEnumerable<SceneObject> Build() => ValleyMap.Rim.Stretches.Select(static (stretch, number) =>
    {
        var (middle, length) = stretch;
        float Level(float along, float behind) => middle.Moved(along * length, -behind).OnGround().Y;
        // The lowest of three points, so that neither end of the face hangs above a slope.
        var foot = MathF.Min(Level(0, 0), MathF.Min(Level(-0.5f, 0), Level(0.5f, 0)));
        var height = MathF.Max(Level(0, 5), MathF.Max(Level(-0.35f, 5), Level(0.35f, 5))) - foot;
        // The ground 5 metres behind the middle must lie at least 3 higher to be worth a face.
        if (Level(0, 5) - Level(0, 0) < LowestFace) return Barrier(RuinThings.Parapet, middle, RuinThings.ParapetLength + 0.4f, 0.8f, length / RuinThings.ParapetLength);

        // The extra step after each four stretches breaks the plain round of three: 0, 1, 2, 0,
        // then 2, 0, 1, 2, then 1. Neighbours still differ, as the index moves on by 1 or 2.
        var face = Faces[(number + number / 4) % Faces.Length];
        return Stony(Hiding(new(face.Name, new(middle.X, foot, middle.Z), middle.Yaw, scale: new(length / Width, height / Height, 1))
        {
            new ModelView(face),
            new MeshCollider(face),
            // It fills the clefts, in which somebody might be caught.
            new BoxCollider { Size = new(Width + 0.4f, Height + 4, 4), Centre = new(0, Height / 2, -1.6f) },
        }));
    });

    /// <summary>Three buttresses of tilted blocks, each block a step behind the one below. Its foot lies along x.</summary>
    /// <param name="columns">For each buttress, the heights of its ledges.</param>
    static Sculpt Face(string name, int seed, params float[][] columns) => new(name, cell: 0.14f, triangles: 560, s =>
    {
        // The seed fixes the shape. Each call of Between takes the next number, so adding,
        // removing or reordering one changes all that is drawn after it.
        var random = new Random(seed);
        float Between(float least, float most) => least + (most - least) * random.NextSingle();

        for (var column = 0; column < columns.Length; column++)
        {
            // The lowest block starts at -2.5, below the foot, so the rock goes on under uneven
            // ground.
            float[] levels = [-2.5f, .. columns[column]];
            for (var layer = 0; layer < levels.Length - 1; layer++)
            {
                var isTop = layer == levels.Length - 2;
                // Its top lies on the ledge before tilting, and the extra 0.5 pushes the bottom 1
                // metre below the ledge beneath. From -2.5 to 2.2 the half height is 2.85, the
                // centre -0.65 and the bottom -3.5.
                var half = new Vector3(Between(2.1f, 2.5f), (levels[layer + 1] - levels[layer]) / 2 + 0.5f, 2.6f);
                var front = Between(-0.6f, -0.3f) - 0.95f * layer;
                var middle = new Vector3((column - 1) * Width / 3 + Between(-0.4f, 0.4f), levels[layer + 1] - half.Y, front - half.Z);
                // A corner comes forward, on the left and on the right in turn.
                var (pitch, yaw, roll) = (Between(-6, 1), Between(10, 30) * ((column + seed) % 2 * 2 - 1), Between(-7, 9));
                // Takes a place measured from the block's own centre and tilts it along, so that
                // snow and icicles stay on the turned block.
                Vector3 On(float x, float y, float z) => middle + Vector3.Transform(new(x, y, z), Angles.Rotation(pitch, yaw, roll));

                s.Box("root", middle, half, 0.03f, Rocks.Slate).Turned(pitch, yaw, roll).Hard();
                var depth = isTop ? 0.45f : 0.34f;
                s.Box("root", On(0, half.Y + depth * 0.3f, 0), new(half.X + 0.1f, depth, half.Z + 0.12f), depth * 0.7f, snow).Turned(pitch, yaw, roll).Soft(0.1f);
                // Icicles hang only from the lowest block, and one column goes without: seeds 3, 7
                // and 14 leave out columns 0, 1 and 2.
                if (layer > 0 || column == seed % 3) continue;
                for (var i = -1; i <= 1; i++)
                {
                    var root = On(i * 0.45f - yaw / 30, half.Y, half.Z + 0.02f);
                    s.Limb("root", root, root - new Vector3(0, i == 0 ? Between(1.3f, 1.8f) : Between(0.7f, 1.1f), -0.25f), 0.19f, 0.03f, ice).Hard().Shining().Glowing(0.2f);
                }
            }
        }
        s.Box("root", new(0, Height, 0), new(Width, Height * 2, 8), 0, snow).Painting().Soft(0.02f).OnTop(0.7f);
    });
}
