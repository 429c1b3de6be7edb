/*
 * Draws triangles into a picture in software, with one panel of fixed width for each view. The
 * constructor does all the work: it finds the bounds the parts share, picks one scale for all
 * views, lays a grey background and then sends each part through Draw, Light and Fill. One depth
 * for each pixel of the sheet lets parts of the same view hide each other in whatever order they
 * are drawn.
 */
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Draws a model several times side by side, so that its maker can look at it.</summary>
sealed class ContactSheet
{
    const int Width = 390;

    readonly Picture picture;
    readonly float[] depths;
    readonly Vector3 middle;
    readonly float scale;

    /// <summary>The finest level from the front, the side, the back, and from above the left shoulder.</summary>
    public static Picture OfSides(params Model[] parts) => new ContactSheet(parts, [(0, 0, 180), (0, 0, -90), (0, 0, 0), (0, 14, 145)]).picture;

    /// <summary>
    /// The first part decides how many levels are shown, so the others need at least as many.
    /// </summary>
    public static Picture OfLevels(params Model[] parts) => new ContactSheet(parts, [.. parts[0].Levels.Select((_, level) => (level, 14f, 155f))]).picture;

    ContactSheet(Model[] parts, (int Level, float Pitch, float Yaw)[] views)
    {
        var min = parts.Aggregate(new Vector3(float.MaxValue), (least, p) => Vector3.Min(least, p.Bounds.Min));
        var max = parts.Aggregate(new Vector3(float.MinValue), (most, p) => Vector3.Max(most, p.Bounds.Max));
        // The diagonal on the ground is the widest the model gets at any yaw, so turning it never
        // pushes it out of its panel sideways.
        var (across, tall) = (new Vector2(max.X - min.X, max.Z - min.Z).Length(), max.Y - min.Y);
        // A model 2 m across and 4 m tall gets 780 pixels; one 4 m across and 1 m tall would get
        // 97, and is raised to 200.
        var height = (int)Math.Clamp(Width * tall / across, 200, 780);
        middle = (min + max) / 2;
        scale = 0.93f * MathF.Min(Width / across, height / tall);
        picture = new(Width * views.Length, height, new byte[Width * views.Length * height * 4]);
        depths = new float[picture.Width * height];
        Array.Fill(depths, float.MaxValue);
        for (var at = 0; at < depths.Length; at++) Paint(at, new(0.45f - 0.2f * at / depths.Length));
        for (var i = 0; i < views.Length; i++)
            foreach (var part in parts) Draw(part.Levels[views[i].Level], Quaternion.Inverse(Angles.Rotation(views[i].Pitch, views[i].Yaw)), i * Width);
    }

    // The camera looks along z after the model was turned.
    void Draw(ModelLevel level, Quaternion turn, int left)
    {
        var centre = new Vector3(left + Width / 2, picture.Height / 2, 0);
        // Picture rows count downwards, so y is turned over. Depth stays unscaled, as only its
        // order matters.
        var places = Array.ConvertAll(level.Vertices, v => Vector3.Transform(v.Position - middle, turn) * new Vector3(scale, -scale, 1) + centre);
        var colours = Array.ConvertAll(level.Vertices, v => Light(v, turn));
        for (var i = 0; i < level.Indices.Length; i += 3)
        {
            var (a, b, c) = (level.Indices[i], level.Indices[i + 1], level.Indices[i + 2]);
            Fill((places[a], colours[a]), (places[b], colours[b]), (places[c], colours[c]), left);
        }
    }

    static Vector3 Light(Vertex v, Quaternion turn)
    {
        var normal = Vector3.Transform(new Vector3(v.NormalX, v.NormalY, v.NormalZ) / 127, turn);
        var sun = Vector3.Normalize(new(-0.6f, 0.8f, -0.7f));
        var colour = new Vector3(v.Red, v.Green, v.Blue) / 255;
        // Light from around goes from a dim warm tone for what faces down to a bluer one for what
        // faces up; the sun is added only on the side that faces it.
        var light = Vector3.Lerp(new(0.30f, 0.27f, 0.27f), new(0.42f, 0.5f, 0.62f), normal.Y / 2 + 0.5f)
            + new Vector3(0.75f, 0.68f, 0.55f) * MathF.Max(0, Vector3.Dot(normal, sun));
        // The viewer is on the side of negative z, so this is the direction halfway between him
        // and the sun.
        var shine = v.Shine / 255f * MathF.Pow(MathF.Max(0, Vector3.Dot(normal, Vector3.Normalize(sun - Vector3.UnitZ))), 40);
        return Vector3.Lerp(colour * light, colour, v.Glow / 255f) + new Vector3(shine);
    }

    void Fill((Vector3 At, Vector3 Colour) a, (Vector3 At, Vector3 Colour) b, (Vector3 At, Vector3 Colour) c, int left)
    {
        var area = Area(a.At, b.At, c.At);
        // Seen from behind: left out, as the game does, so that a wrong winding shows.
        if (area <= 0) return;
        var (min, max) = (Vector3.Min(a.At, Vector3.Min(b.At, c.At)), Vector3.Max(a.At, Vector3.Max(b.At, c.At)));
        for (var y = Math.Max(0, (int)min.Y); y <= Math.Min(picture.Height - 1, max.Y); y++)
            for (var x = Math.Max(left, (int)min.X); x <= Math.Min(left + Width - 1, max.X); x++)
            {
                var pixel = new Vector3(x, y, 0);
                // Each corner's weight is the share of the triangle opposite to it. They add up to
                // 1, and a negative one means that the pixel lies outside.
                var (u, v, w) = (Area(pixel, b.At, c.At) / area, Area(a.At, pixel, c.At) / area, Area(a.At, b.At, pixel) / area);
                var depth = a.At.Z * u + b.At.Z * v + c.At.Z * w;
                var at = y * picture.Width + x;
                // At equal depth, what was drawn first stays.
                if (u < 0 || v < 0 || w < 0 || depth >= depths[at]) continue;
                depths[at] = depth;
                Paint(at, a.Colour * u + b.Colour * v + c.Colour * w);
            }
    }

    static float Area(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    void Paint(int at, Vector3 colour)
    {
        colour = Vector3.Clamp(colour, Vector3.Zero, Vector3.One) * 255;
        ReadOnlySpan<byte> pixel = [(byte)colour.X, (byte)colour.Y, (byte)colour.Z, 255];
        pixel.CopyTo(picture.Pixels.AsSpan(at * 4));
    }
}
