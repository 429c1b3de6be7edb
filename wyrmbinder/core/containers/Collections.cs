namespace Wyrmbinder;

public static class Collections
{
    static SeededRandom? rng;

    public static void Shuffle<C, T>(C c) where C : ICollection<T>
    {
        var elements = new T[c.Count];
        c.CopyTo(elements, 0);
        CoreUtils.Shuffle(elements, rng ??= new(Environment.TickCount));
        c.Clear();
        foreach (var element in elements) c.Add(element);
    }
}
