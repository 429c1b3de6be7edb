/*
 * Renders a model in software into one picture, with a panel of Side by Side pixels for each yaw
 * and level. The constructor fits the scale to the model and paints the background; Draw then
 * turns, lights and projects the vertices of a level, and Fill paints its triangles pixel by
 * pixel. All panels share one depth buffer, which works because Fill stays within its own panel.
 */
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>Draws a model from four sides, one row a level of detail, so that its maker can look at it.</summary>
sealed class ContactSheet
{
    const int Side = 420;
    static readonly float[] yaws = [180, -90, 0, 145];

    readonly Picture picture;
    readonly float[] depths;
    readonly Vector3 middle;
    readonly float scale;

    public static Picture Of(Model model)
    {
        var sheet = new ContactSheet(model);
        for (var row = 0; row < model.Levels.Length; row++)
            for (var column = 0; column < yaws.Length; column++)
                sheet.Draw(model.Levels[row], yaws[column], column * Side, row * Side);
        return sheet.picture;
    }

    ContactSheet(Model model)
    {
        var (width, height) = (Side * yaws.Length, Side * model.Levels.Length);
        picture = new(width, height, new byte[width * height * 4]);
        depths = new float[picture.Width * picture.Height];
        Array.Fill(depths, float.MaxValue);
        var (min, max) = model.Bounds;
        middle = (min + max) / 2;
        // The diagonal of the ground plan is the widest a model can look at any yaw, so one scale
        // serves all columns. A model 2 high and 3 by 4 wide has a diagonal of 5: 420 * 0.95 / 5 =
        // 79.8 pixels for each unit.
        scale = Side * 0.95f / MathF.Max(max.Y - min.Y, new Vector2(max.X - min.X, max.Z - min.Z).Length());
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++) Paint(x, y, new(0.45f - 0.15f * (y % Side) / Side));
    }

    void Draw(ModelLevel level, float yaw, int left, int top)
    {
        // The camera looks along z after the model was turned.
        var turn = Quaternion.Inverse(Angles.Rotation(yaw == 145 ? 12 : 0, yaw));
        var centre = new Vector3(left + Side / 2, top + Side / 2, 0);
        // Y is turned over because rows count downwards. Z keeps the model's units, as it is only
        // compared: smaller is nearer.
        var places = Array.ConvertAll(level.Vertices, v => Vector3.Transform(v.Position - middle, turn) * new Vector3(scale, -scale, 1) + centre);
        var colours = Array.ConvertAll(level.Vertices, v => Light(v, turn));
        for (var i = 0; i < level.Indices.Length; i += 3)
        {
            var (a, b, c) = (level.Indices[i], level.Indices[i + 1], level.Indices[i + 2]);
            Fill(places[a], places[b], places[c], colours[a], colours[b], colours[c], left, top);
        }
    }

    static Vector3 Light(Vertex v, Quaternion turn)
    {
        var normal = Vector3.Transform(new Vector3(v.NormalX, v.NormalY, v.NormalZ) / 127, turn);
        // Points towards the sun, up and left on the viewer's side. Normals are turned before they
        // meet it, so the light stays put while the model turns.
        var sun = Vector3.Normalize(new(-0.6f, 0.8f, -0.7f));
        var albedo = new Vector3(v.Red, v.Green, v.Blue) / 255;
        var light = Vector3.Lerp(new(0.30f, 0.27f, 0.27f), new(0.42f, 0.5f, 0.62f), normal.Y / 2 + 0.5f)
            + new Vector3(0.75f, 0.68f, 0.55f) * MathF.Max(0, Vector3.Dot(normal, sun));
        // The way to the viewer is -z, so this is the direction halfway between sun and viewer;
        // the power of 40 keeps the highlight small.
        var shine = v.Shine / 255f * MathF.Pow(MathF.Max(0, Vector3.Dot(normal, Vector3.Normalize(sun - Vector3.UnitZ))), 40);
        return Vector3.Lerp(albedo * light, albedo, v.Glow / 255f) + new Vector3(shine);
    }

    void Fill(Vector3 a, Vector3 b, Vector3 c, Vector3 colourA, Vector3 colourB, Vector3 colourC, int left, int top)
    {
        // Twice the area, positive if the corners run clockwise on the picture: (0, 0), (1, 0),
        // (1, 1) gives 1. Zero is left out as well, so it can be divided by below.
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        // Seen from behind: left out, as the game does, so that a wrong winding shows.
        if (area <= 0) return;
        // Cut to the panel, so that nothing spills into a neighbour or past the arrays. The cast
        // rounds down, hence the 1 added at the far end.
        var (fromX, toX) = (Math.Max(left, (int)MathF.Min(a.X, MathF.Min(b.X, c.X))), Math.Min(left + Side - 1, (int)MathF.Max(a.X, MathF.Max(b.X, c.X)) + 1));
        var (fromY, toY) = (Math.Max(top, (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y))), Math.Min(top + Side - 1, (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) + 1));
        for (var y = fromY; y <= toY; y++)
            for (var x = fromX; x <= toX; x++)
            {
                // The share of corner a: 1 at a itself, 0 on the opposite edge. A negative share
                // means that the pixel lies outside.
                var u = ((b.X - x) * (c.Y - y) - (b.Y - y) * (c.X - x)) / area;
                var v = ((c.X - x) * (a.Y - y) - (c.Y - y) * (a.X - x)) / area;
                var w = 1 - u - v;
                if (u < 0 || v < 0 || w < 0) continue;
                var depth = a.Z * u + b.Z * v + c.Z * w;
                if (depth >= depths[y * picture.Width + x]) continue;
                depths[y * picture.Width + x] = depth;
                Paint(x, y, colourA * u + colourB * v + colourC * w);
            }
    }

    void Paint(int x, int y, Vector3 colour)
    {
        // Sun, sky and shine can add up to more than 1, which wouldn't fit into a byte.
        colour = Vector3.Clamp(colour, Vector3.Zero, Vector3.One) * 255;
        var at = (y * picture.Width + x) * 4;
        (picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2], picture.Pixels[at + 3]) = ((byte)colour.X, (byte)colour.Y, (byte)colour.Z, 255);
    }
}
