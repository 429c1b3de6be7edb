using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// Paints clay by following a ray from each pixel: light from above left, from the sky and from the ground, a soft shadow, a
/// bright rim, and a dark outline.
/// </summary>
sealed class Painter
{
    const int Tile = 16;

    static readonly Vector3 outline = new(0.08f, 0.07f, 0.12f);
    static readonly Vector3 sunlight = new(2.3f, 2, 1.6f), skylight = new(0.5f, 0.6f, 0.85f), groundlight = new(0.3f, 0.24f, 0.3f), rimlight = new(0.5f, 0.65f, 1);

    readonly Clay clay;
    readonly Vector3 middle, right, up, forward, sun;
    // Half the picture's height: all lengths that the eye judges go with it.
    readonly float size;
    // How far away the eye stays.
    readonly float far;
    readonly int width, height;
    readonly bool isInRing, isLight;

    public static Picture Paint(Portrait portrait, Sculptor sculptor) => new Painter(portrait, sculptor).Run();

    Painter(Portrait portrait, Sculptor sculptor)
    {
        new Rest(sculptor).Settle(sculptor);
        clay = new(sculptor.Parts);
        var turn = Quaternion.Inverse(Angles.Rotation(portrait.Pitch, portrait.Yaw)) * Angles.Turn(180);
        (right, up, forward) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));
        sun = Vector3.Normalize(up * 0.9f - right * 0.6f - forward * 0.6f);

        far = clay.Extent.Size.Length();
        ((width, height), isInRing, isLight) = (portrait.Pixels, portrait.IsInRing, portrait.IsLight);
        var (seenMiddle, seenSize) = portrait is { Middle: not null, Height: not null } ? default : Frame();
        middle = portrait.Middle ?? seenMiddle;
        size = portrait.Height / 2 ?? seenSize;
    }

    /// <summary>Finds the picture that holds all the clay, by looking at it through a coarse grid.</summary>
    (Vector3 Middle, float Size) Frame()
    {
        const int fineness = 40;
        var (centre, cell) = (clay.Extent.Min + clay.Extent.Size / 2, far / 2 / fineness);
        var (min, max) = (new Vector2(far), new Vector2(-far));
        for (var y = -fineness; y <= fineness; y++)
            for (var x = -fineness; x <= fineness; x++)
            {
                var at = new Vector2(x, y) * cell;
                if (clay.Meet(centre + right * at.X + up * at.Y - forward * far, forward, 2 * far, cell / 2) != null) (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
            }
        // Room for the outline stays around it.
        var half = (max - min) / 2 * 1.08f;
        return (centre + right * (min.X + max.X) / 2 + up * (min.Y + max.Y) / 2, MathF.Max(half.Y, half.X * height / width));
    }

    Picture Run()
    {
        var (first, clear) = (new Vector4[width * height], new float?[width * height]);
        Parallel.For(0, (height + Tile - 1) / Tile, row =>
        {
            for (var x = 0; x < width; x += Tile) Approach(x, row * Tile, Tile, 0, clear);
        });
        Parallel.For(0, first.Length, i => first[i] = Look(i, 1, clear[i]));
        var seen = new Vector4[first.Length];
        Parallel.For(0, seen.Length, i => seen[i] = IsPlain(first, i) ? first[i] : Look(i, 3, clear[i]));
        var picture = new Picture(width, height, new byte[seen.Length * 4]);
        Parallel.For(0, seen.Length, i =>
        {
            var line = isLight || seen[i].W >= 1 ? 0 : Outline(seen, i % width, i / width) * (1 - seen[i].W);
            var share = seen[i].W + line;
            if (share == 0) return;
            var colour = (seen[i].AsVector3() + outline * line) / share * 255 + new Vector3(0.5f);
            ReadOnlySpan<byte> pixel = [(byte)colour.X, (byte)colour.Y, (byte)colour.Z, (byte)(share * 255 + 0.5f)];
            pixel.CopyTo(picture.Pixels.AsSpan(i * 4));
        });
        return picture;
    }

    /// <summary>Finds how far all rays through a square of pixels get before any comes near the clay, and then the same for its quarters.</summary>
    void Approach(int x, int y, int side, float way, float?[] clear)
    {
        if (x >= width || y >= height) return;
        var from = Eye(2 * x + side - width, 2 * y + side - height) + forward * way;
        if (clay.Meet(from, forward, 2 * far - way, side * Pixel) is not { } more) return;
        if (side == 1) clear[y * width + x] = way + more - Pixel;
        else
            for (var i = 0; i < 4; i++) Approach(x + i % 2 * side / 2, y + i / 2 * side / 2, side / 2, way + more - side * Pixel / 2, clear);
    }

    float Pixel => 2 * size / height;

    /// <summary>Where a ray begins, by half pixels from the middle of the picture.</summary>
    Vector3 Eye(float across, float down) => middle + (right * across - up * down) * size / height - forward * far;

    /// <summary>The colour of a pixel, with the share of it that the clay covers worked in and in the last number.</summary>
    /// <param name="clear">How far its rays surely meet nothing; none if they never do.</param>
    Vector4 Look(int pixel, int samples, float? clear)
    {
        var (sum, around) = (Vector4.Zero, new Surroundings());
        for (var i = 0; i < samples * samples && clear is { } start; i++)
        {
            var across = 2 * (pixel % width + (i % samples + 0.5f) / samples) - width;
            var down = 2 * (pixel / width + (i / samples + 0.5f) / samples) - height;
            if (isInRing && down > 0 && across * across + down * down > 0.81f * height * height) continue;
            var from = Eye(across, down) + forward * start;
            if (clay.Meet(from, forward, 2 * far - start, 0.001f * size) is not { } way) continue;
            sum += isLight ? new(Brightness(across / width, down / height)) : new Vector4(Light(from + forward * way, ref around), 1);
        }
        return sum / (samples * samples);
    }

    static float Brightness(float x, float y) => MathF.Pow(MathF.Max(0, 1 - x * x - y * y), 2);

    /// <summary>Whether a pixel looks like all its neighbours, so that one ray has seen enough.</summary>
    bool IsPlain(Vector4[] seen, int pixel)
    {
        var (x, y) = (pixel % width, pixel / width);
        for (var v = Math.Max(0, y - 1); v <= Math.Min(height - 1, y + 1); v++)
            for (var u = Math.Max(0, x - 1); u <= Math.Min(width - 1, x + 1); u++)
                if (Vector4.DistanceSquared(seen[v * width + u], seen[pixel]) > 0.002f) return false;
        return true;
    }

    /// <summary>How dark the line around the clay is at a pixel.</summary>
    float Outline(Vector4[] seen, int x, int y)
    {
        var thickness = height * 0.014f;
        var (reach, nearest) = ((int)thickness + 2, thickness + 1);
        for (var v = Math.Max(0, y - reach); v <= Math.Min(height - 1, y + reach); v++)
            for (var u = Math.Max(0, x - reach); u <= Math.Min(width - 1, x + reach); u++)
                if (seen[v * width + u].W is > 0 and var covered) nearest = MathF.Min(nearest, new Vector2(u - x, v - y).Length() + 1 - covered);
        return Math.Clamp(thickness + 0.5f - nearest, 0, 1);
    }

    Vector3 Light(Vector3 point, ref Surroundings last)
    {
        var lump = clay.Nearest(point, 0.01f * size).Lump;
        var normal = lump.At(point).Normal(point, 0.003f * size);
        var look = lump.Look(point, normal);
        var colour = look.Colour * look.Colour;
        // Shadow and shade are dear, and soft: what is known of a point close by holds here, too.
        if (Vector3.Dot(normal, last.Normal) < 0.9f || Vector3.Distance(point, last.Point) > 2 * Pixel)
            last = new(point, normal, Shadow(point + normal * 0.01f * size), clay.Shade(point, normal, 0.06f * size));
        var shadow = last.Shadow;
        var lit = MathF.Max(0, Vector3.Dot(normal, sun)) * shadow;
        var around = Vector3.Lerp(groundlight, skylight, Vector3.Dot(normal, up) / 2 + 0.5f) * last.Shade;
        var gleam = MathF.Pow(MathF.Max(0, Vector3.Dot(normal, Vector3.Normalize(sun - forward))), 40) * shadow * (0.15f + look.Shine);
        var rim = MathF.Pow(1 - MathF.Max(0, -Vector3.Dot(normal, forward)), 3) * 0.25f;
        var light = colour * (around + lit * sunlight + new Vector3(3 * look.Glow)) + new Vector3(gleam) + rimlight * rim;
        // The tone curve of a film, then the screen's own.
        light = light * (2.51f * light + new Vector3(0.03f)) / (light * (2.43f * light + new Vector3(0.59f)) + new Vector3(0.14f));
        return Vector3.SquareRoot(Vector3.Clamp(light, Vector3.Zero, Vector3.One));
    }

    /// <summary>How much of the sun gets past everything on its way: what it only just misses throws half a shadow.</summary>
    float Shadow(Vector3 point)
    {
        var (light, way) = (1f, 0.03f * size);
        while (way < 2 * size && light > 0)
        {
            var distance = clay.Distance(point + sun * way, 0.25f * size);
            light = MathF.Min(light, 8 * distance / way);
            way += Math.Clamp(distance, 0.02f * size, 0.2f * size);
        }
        return MathF.Max(0, light);
    }

    readonly record struct Surroundings(Vector3 Point, Vector3 Normal, float Shadow, float Shade);
}
