namespace Wyrmbinder;

/// <summary>A fast source of numbers that gather around a mean.</summary>
public static class RNG
{
    static ulong _seed = (ulong)Environment.TickCount;

    public static ulong seed { get => _seed; set => _seed = value; }

    public static int Get(int mean, int stdev) => mean + (int)MathF.Round(stdev * Deviate());
    public static float Get(float mean, float stdev) => mean + stdev * Deviate();

    // Three even draws from 0 to 2 add up to nearly a bell curve.
    static float Deviate()
    {
        var sum = 0.0;
        for (var i = 0; i < 3; i++)
        {
            var before = _seed;
            _seed ^= _seed << 13;
            _seed ^= _seed >> 17;
            _seed ^= _seed << 5;
            sum += unchecked(before + _seed) * Math.Pow(2, -63);
        }
        return (float)(sum - 3);
    }
}
