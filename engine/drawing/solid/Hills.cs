using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Tells what the ground hides. For each direction around the eye it knows how steeply one has to look up to see over all
/// the ground so far, at ever greater distances.
/// </summary>
sealed class Hills
{
    const int Directions = 256, Rings = 56;
    const float Apart = 2, Nearest = 3, Wider = 1.09f;
    // No ground: through a hole one may look at what lies under the rest.
    const float Hole = float.NegativeInfinity;

    readonly Vector2 corner;
    readonly int columns, rows;
    readonly float[] heights;
    readonly float[] skylines = new float[Directions * Rings];
    Vector3 eye = new(float.NaN);

    public Hills(IEnumerable<Model> tiles, Matrix4x4 toWorld)
    {
        var surfaces = tiles.Select(tile => tile.Levels[0])
            .Select(level => (level.Indices, Points: Array.ConvertAll(level.Vertices, v => Vector3.Transform(v.Position, toWorld))))
            .ToArray();
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var point in surfaces.SelectMany(s => s.Points)) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        (corner, columns, rows) = (new(min.X, min.Z), (int)((max.X - min.X) / Apart) + 1, (int)((max.Z - min.Z) / Apart) + 1);

        var tops = new float[columns * rows];
        Array.Fill(tops, Hole);
        foreach (var (indices, points) in surfaces)
            for (var i = 0; i < indices.Length; i += 3) Lay(points[indices[i]], points[indices[i + 1]], points[indices[i + 2]], tops);
        // Between its points the ground is trusted only to be as high as the lowest around.
        heights = new float[tops.Length];
        for (var i = 0; i < tops.Length; i++)
        {
            heights[i] = tops[i];
            for (var near = 0; near < 9; near++)
            {
                var (x, z) = (Math.Clamp(i % columns + near % 3 - 1, 0, columns - 1), Math.Clamp(i / columns + near / 3 - 1, 0, rows - 1));
                heights[i] = MathF.Min(heights[i], tops[z * columns + x]);
            }
        }
    }

    public void LookFrom(Vector3 place)
    {
        if (place == eye) return;
        eye = place;
        var isBelow = HeightAt(new(eye.X, eye.Z)) is not { } floor || floor == Hole || floor > eye.Y;
        for (var direction = 0; direction < Directions; direction++)
        {
            var (sin, cos) = float.SinCosPi((direction + 0.5f) * 2 / Directions);
            var (steepest, isOpen, away) = (float.NegativeInfinity, isBelow, Nearest);
            for (var ring = 0; ring < Rings; ring++, away *= Wider)
            {
                if (!isOpen && HeightAt(new(eye.X + sin * away, eye.Z + cos * away)) is { } height)
                {
                    // From afar the ground is drawn less exactly.
                    steepest = float.MaxNative(steepest, (height - 0.2f - eye.Y) / away - 0.003f);
                    isOpen = height == Hole;
                }
                skylines[ring * Directions + direction] = steepest;
            }
        }
    }

    /// <summary>Whether nothing is seen of an upright cylinder that ends at some height.</summary>
    public bool Hide(Vector3 centre, float radius, float top)
    {
        var (x, z) = (centre.X - eye.X, centre.Z - eye.Z);
        var away = MathF.Sqrt(x * x + z * z);
        if (away < radius * 1.5f + Nearest * Wider) return false;
        var slope = (top - eye.Y) / (top > eye.Y ? away - radius : away + radius);
        var ring = Math.Min(Rings - 1, (int)(MathF.Log((away - radius) / Nearest) / MathF.Log(Wider)));
        var (middle, half) = (float.Atan2Pi(x, z) * Directions / 2 + Directions, float.AsinPi(radius / away) * Directions / 2 + 0.5f);
        for (var direction = (int)(middle - half); direction <= middle + half; direction++)
            if (skylines[ring * Directions + direction % Directions] <= slope) return false;
        return true;
    }

    /// <summary>How far up in a picture the lowest sky may show, from -1 at the bottom to 1 at the top.</summary>
    public float LowestSky(in View view)
    {
        // For one who looks up, or with his head on one side, it may be anywhere.
        if (view.Forward.Y > 0.5f || MathF.Abs(view.Right.Y) > 0.01f) return -1;
        // Ground beyond what the camera sees hides nothing.
        var ring = Math.Clamp((int)(MathF.Log(view.Camera.Far * 0.8f / Nearest) / MathF.Log(Wider)), 0, Rings - 1);
        var (half, lowest) = (1 / view.ToScreen.M22, 1f);
        for (var direction = 0; direction < Directions; direction++)
        {
            var (sin, cos) = float.SinCosPi((direction + 0.5f) * 2 / Directions);
            // The coarser the ground is drawn, the lower it may be.
            var ray = new Vector3(sin, MathF.Max(skylines[ring * Directions + direction] - 0.03f, -9), cos);
            var ahead = Vector3.Dot(ray, view.Forward) * half;
            if (ahead > 0 && MathF.Abs(Vector3.Dot(ray, view.Right)) < ahead * view.Width / view.Height * 1.1f)
                lowest = MathF.Min(lowest, Vector3.Dot(ray, view.Up) / ahead);
        }
        return MathF.Max(lowest, -1);
    }

    float? HeightAt(Vector2 place)
    {
        var at = (place - corner) / Apart + new Vector2(0.5f);
        return at.X < 0 || at.Y < 0 || at.X >= columns || at.Y >= rows ? null : heights[(int)at.Y * columns + (int)at.X];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Lay(Vector3 a, Vector3 b, Vector3 c, float[] tops)
    {
        var (p, q, r) = (OnGrid(a), OnGrid(b), OnGrid(c));
        var area = Vector2.Cross(q - p, r - p);
        if (MathF.Abs(area) < 1e-4f) return;
        var (min, max) = (Vector2.Min(p, Vector2.Min(q, r)), Vector2.Max(p, Vector2.Max(q, r)));
        for (var z = (int)min.Y; z <= MathF.Min(max.Y + 0.01f, rows - 1); z++)
            for (var x = (int)min.X; x <= MathF.Min(max.X + 0.01f, columns - 1); x++)
            {
                var at = new Vector2(x, z);
                var (u, v) = (Vector2.Cross(q - at, r - at) / area, Vector2.Cross(r - at, p - at) / area);
                if (u < -0.01f || v < -0.01f || u + v > 1.01f) continue;
                tops[z * columns + x] = MathF.Max(tops[z * columns + x], a.Y * u + b.Y * v + c.Y * (1 - u - v));
            }
    }

    Vector2 OnGrid(Vector3 point) => (new Vector2(point.X, point.Z) - corner) / Apart;
}
