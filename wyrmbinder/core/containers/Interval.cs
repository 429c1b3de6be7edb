namespace Wyrmbinder;

/// <summary>A range of anything that has an order; a missing bound is no bound. The start belongs to it, the end does not.</summary>
public readonly struct Interval<T> where T : IComparable<T>
{
    public T Start { get; private init; }
    public T End { get; private init; }
    public bool HasStart { get; private init; }
    public bool HasEnd { get; private init; }

    public static Interval<T> Create(T start, T end) => new() { Start = start, End = end, HasStart = true, HasEnd = true };
    public static Interval<T> CreateLowerBound(T start) => new() { Start = start, HasStart = true };
    public static Interval<T> CreateUpperBound(T end) => new() { End = end, HasEnd = true };
    public static Interval<T> CreateNoBounds() => new();

    public bool IsInRange(T item) => (!HasStart || item.CompareTo(Start) >= 0) && (!HasEnd || item.CompareTo(End) < 0);

    public T Clamp(T value)
    {
        if (HasStart && value.CompareTo(Start) < 0) value = Start;
        return HasEnd && value.CompareTo(End) > 0 ? End : value;
    }

    /// <summary>Ranges that only touch count too.</summary>
    public bool Overlaps(Interval<T> other) =>
        (HasStart && other.IsInRange(Start)) || (HasEnd && other.IsInRange(End)) ||
        (other.HasStart && IsInRange(other.Start)) || (other.HasEnd && IsInRange(other.End));

    public static Interval<T> Merge(Interval<T> a, Interval<T> b)
    {
        if (!a.Overlaps(b)) throw new InvalidOperationException("Interval ranges do not overlap.");
        return new()
        {
            HasStart = a.HasStart && b.HasStart,
            HasEnd = a.HasEnd && b.HasEnd,
            Start = a.HasStart && b.HasStart ? (a.Start.CompareTo(b.Start) < 0 ? a.Start : b.Start) : default!,
            End = a.HasEnd && b.HasEnd ? (a.End.CompareTo(b.End) > 0 ? a.End : b.End) : default!,
        };
    }

    public override string ToString() =>
        (HasStart ? $"[{Start}, " : "[-Inf, ") + (HasEnd ? $"{End}]" : "+Inf]");
}
