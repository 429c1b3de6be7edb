using System.Numerics;

namespace Engine;

/// <summary>The one source of chance in the game. A test seeds it and knows what will happen.</summary>
public static class Chance
{
    static Random random = new();

    static Chance() => Game.Forgotten += static () => random = new();

    public static void Seed(int seed) => random = new(seed);

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="to"/>.</summary>
    public static int Range(int from, int to) => to <= from ? from : random.Next(from, to);

    public static float Range(float from, float to) => from + (to - from) * (float)random.NextDouble();

    public static Vector3 OnSphere()
    {
        var (height, around) = (Range(-1f, 1f), Range(0, 2 * MathF.PI));
        var radius = MathF.Sqrt(1 - height * height);
        return new(radius * MathF.Cos(around), height, radius * MathF.Sin(around));
    }
}
