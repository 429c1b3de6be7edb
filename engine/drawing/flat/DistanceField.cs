namespace Engine;

/// <summary>Turns a picture of a letter into the distances from its outline.</summary>
static class DistanceField
{
    const float Far = 1e10f;

    /// <summary>
    /// For each point of the picture, and of an edge around it: 0 that far outside, 255 that far inside, 128 on the outline.
    /// </summary>
    public static byte[] Of(ReadOnlySpan<byte> picture, int pictureWidth, int reach)
    {
        var (width, height) = (pictureWidth + 2 * reach, picture.Length / pictureWidth + 2 * reach);
        var (outside, inside) = (new float[width * height], new float[width * height]);
        Array.Fill(outside, Far);
        for (var i = 0; i < picture.Length; i++)
        {
            var at = (i / pictureWidth + reach) * width + i % pictureWidth + reach;
            // A half covered pixel lies on the outline, which begins that much nearer or farther.
            var toEdge = 0.5f - picture[i] / 255f;
            outside[at] = picture[i] == 0 ? Far : toEdge > 0 ? toEdge * toEdge : 0;
            inside[at] = picture[i] == 255 ? Far : toEdge < 0 ? toEdge * toEdge : 0;
        }
        Spread(outside, width, height);
        Spread(inside, width, height);
        var distances = new byte[width * height];
        for (var i = 0; i < distances.Length; i++)
            distances[i] = (byte)Math.Clamp(127.5f + (MathF.Sqrt(inside[i]) - MathF.Sqrt(outside[i])) / reach * 127.5f, 0, 255);
        return distances;
    }

    /// <summary>From the squared distances at some points to those at all, first down the columns, then along the rows.</summary>
    static void Spread(float[] field, int width, int height)
    {
        var line = new Line(Math.Max(width, height));
        for (var x = 0; x < width; x++) line.Spread(field.AsSpan(x), width, height);
        for (var y = 0; y < height; y++) line.Spread(field.AsSpan(y * width), 1, width);
    }

    /// <summary>Each known distance is the foot of a parabola; the distance of a point is the lowest parabola there.</summary>
    readonly struct Line(int longest)
    {
        readonly float[] feet = new float[longest], starts = new float[longest + 1];
        readonly int[] lowest = new int[longest];

        public void Spread(Span<float> field, int step, int count)
        {
            var last = -1;
            for (var i = 0; i < count; i++)
            {
                feet[i] = field[i * step];
                if (feet[i] >= Far) continue;
                var start = float.NegativeInfinity;
                while (last >= 0 && (start = Crossing(lowest[last], i)) <= starts[last]) last--;
                if (last < 0) start = float.NegativeInfinity;
                (lowest[++last], starts[last]) = (i, start);
            }
            if (last < 0) return;
            starts[last + 1] = float.PositiveInfinity;
            for (int i = 0, at = 0; i < count; i++)
            {
                while (starts[at + 1] < i) at++;
                field[i * step] = (i - lowest[at]) * (i - lowest[at]) + feet[lowest[at]];
            }
        }

        float Crossing(int a, int b) => (feet[b] + b * b - feet[a] - a * a) / (2 * (b - a));
    }
}
