/*
 * Lays each value out as many times as its weight asks and deals the array from front to back.
 * When a round is used up, a new seed is taken and the array is sorted and shuffled by it. Seed
 * and offset are enough to save, because sorting first makes the order depend on the seed alone.
 */
namespace Wyrmbinder;

/// <summary>A bag that deals values as often as their weights say, and can go on where it was after a restart.</summary>
public struct RandomSet<T>
{
    const float LeastWeight = 0.001f;

    int randomSeed, randomOffset;
    T[]? values;

    public RandomSet(RNXTuple<T, float>[] valuePercentagePairs, int size)
    {
        var placed = new List<T>();
        foreach (var (value, weight) in valuePercentagePairs)
        {
            if (weight < LeastWeight) continue;
            // A weight that counts gets at least one place: at size 10, weights 0.5 and 0.04 give
            // 5 and 1, and default values fill the other four.
            var count = Math.Max(1, (int)MathF.Round(size * weight));
            placed.AddRange(Enumerable.Repeat(value, count));
        }
        while (placed.Count < size) placed.Add(default!);
        values = [.. placed];
        randomSeed = Environment.TickCount;
        Array.Sort(values);
    }

    public readonly bool isValid => values != null;

    public T GetNextRandomValue()
    {
        if (values is not { Length: > 0 }) return default!;
        if (randomOffset >= values.Length)
        {
            (randomSeed, randomOffset) = (Environment.TickCount, 0);
            // Sorting needs a T that can be compared; LoadData repeats both steps to rebuild the
            // round.
            Array.Sort(values);
            CoreUtils.Shuffle(values, new SeededRandom(randomSeed));
        }
        return values[randomOffset++];
    }

    public void GetNextRandomValues(T[] output, bool withElimination = false) =>
        GetNextRandomValues(output, 0, output.Length, withElimination);

    /// <summary>Deals several at once; with elimination no value twice.</summary>
    public void GetNextRandomValues(T[] output, int startIndex, int count, bool withElimination = false)
    {
        for (var i = 0; i < count; i++)
        {
            // A value refused by elimination is used up all the same, and the set must hold at
            // least count different ones.
            var value = GetNextRandomValue();
            while (withElimination && i > 0 && Array.IndexOf(output, value, startIndex, i) >= 0) value = GetNextRandomValue();
            output[startIndex + i] = value;
        }
    }

    public void LoadData(IPersistentData data, string prefix)
    {
        if (values == null) return;
        randomSeed = data.GetInt(prefix + "rs", randomSeed);
        // An offset past the end is allowed: the next deal starts a new round.
        randomOffset = Math.Max(0, data.GetInt(prefix + "ro", randomOffset));
        Array.Sort(values);
        CoreUtils.Shuffle(values, new SeededRandom(randomSeed));
    }

    public readonly void SaveData(IPersistentData data, string prefix)
    {
        if (values == null) return;
        data.SetInt(prefix + "rs", randomSeed);
        data.SetInt(prefix + "ro", randomOffset);
    }
}
