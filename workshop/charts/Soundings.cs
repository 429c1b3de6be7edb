using Engine;

namespace Workshop;

/// <summary>Something that is dear to find out, measured once at every metre of a land and guessed between.</summary>
public sealed class Soundings
{
    readonly Area land;
    readonly float[,] values;

    public Soundings(Area land, Func<float, float, float> measure)
    {
        this.land = land;
        values = new float[(int)land.Width + 2, (int)land.Height + 2];
        Parallel.For(0, values.GetLength(0), x =>
        {
            for (var z = 0; z < values.GetLength(1); z++) values[x, z] = measure(land.X + x, land.Y + z);
        });
    }

    public float this[float x, float z]
    {
        get
        {
            (x, z) = (Math.Clamp(x - land.X, 0, land.Width), Math.Clamp(z - land.Y, 0, land.Height));
            var (i, j) = ((int)x, (int)z);
            return float.Lerp(float.Lerp(values[i, j], values[i + 1, j], x - i), float.Lerp(values[i, j + 1], values[i + 1, j + 1], x - i), z - j);
        }
    }
}
