namespace Content;

/// <summary>The few curves that grounds are made of.</summary>
public static class Relief
{
    /// <summary>From -1 to 1, without straight lines.</summary>
    public static float Wave(float x, float z) => MathF.Sin(x + 0.6f * MathF.Sin(z * 0.7f)) * MathF.Cos(z + 0.5f * MathF.Sin(x * 0.8f));

    /// <summary>Goes softly from 0 to 1 while the value goes from one number to another.</summary>
    public static float Rise(float value, float from, float to)
    {
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Chance that is always the same at one point of the map, whatever changes elsewhere.</summary>
    public static Random Luck(float x, float z, int seed)
    {
        var mixed = (uint)((int)MathF.Floor(x * 4) * 73_856_093 ^ (int)MathF.Floor(z * 4) * 19_349_663 ^ seed * 83_492_791) * 2_654_435_761;
        return new((int)((mixed ^ mixed >> 15) * 2_246_822_519 >> 1));
    }

    public static float Between(this Random random, float least, float most) => least + (most - least) * random.NextSingle();

    /// <summary>Crests where waves of several lengths break.</summary>
    public static float Mountains(float x, float z)
    {
        var (height, size, length) = (0f, 30f, 0.026f);
        for (var i = 0; i < 3; i++)
        {
            var crest = 1 - MathF.Abs(Wave(x * length + i * 1.7f, z * length + i * 2.3f + 0.4f));
            height += size * crest * crest;
            (x, z) = (x * 0.8f + z * 0.6f, z * 0.8f - x * 0.6f);
            (size, length) = (size * 0.42f, length * 2.1f);
        }
        return height;
    }
}
