namespace Wyrmbinder;

/// <summary>Values under 64-bit keys, several to a key if need be, kept in flat arrays.</summary>
public sealed class Hash<T>
{
    const int kNullIndex = -1;
    const float kMaxLoadFactor = 0.7f;

    struct Element
    {
        public ulong key;
        public int prev, next;
    }

    int[] hashMap = [kNullIndex];
    Element[] elements = [];
    T[] values = [];
    int elementsCount;

    /// <summary>Walks the values of one key, newest first.</summary>
    public struct Iterator
    {
        internal int index;
        internal T[]? values;

        public ulong Key { get; internal set; }
        public readonly bool IsValid => index != kNullIndex && values != null;
        public readonly T GetValue() => values![index];
        public readonly void SetValue(T value) => values![index] = value;
    }

    public int Count => elementsCount;
    public T this[int index] { get => values[index]; set => values[index] = value; }
    public bool Has(ulong key) => Find(key) != kNullIndex;

    public void Add(ulong key, T value)
    {
        if (hashMap.Length * kMaxLoadFactor <= elementsCount + 1) Rehash(hashMap.Length * 2 + 8);
        if (elementsCount == elements.Length)
        {
            Array.Resize(ref elements, elementsCount * 2 + 8);
            Array.Resize(ref values, elements.Length);
        }
        elements[elementsCount].key = key;
        values[elementsCount] = value;
        Link(elementsCount++);
    }

    /// <summary>Replaces the key's newest value, or adds the first.</summary>
    public void Set(ulong key, T value)
    {
        var at = Find(key);
        if (at == kNullIndex) Add(key, value);
        else values[at] = value;
    }

    public void RemoveAll(ulong key)
    {
        for (var at = Find(key); at != kNullIndex; at = Find(key)) RemoveAt(at);
    }

    public bool GetFirst(ulong key, out Iterator it)
    {
        var at = Find(key);
        it = new() { Key = key, index = at, values = at == kNullIndex ? null : values };
        return it.IsValid;
    }

    public bool GetNext(ref Iterator it)
    {
        if (!it.IsValid) return false;
        for (var at = elements[it.index].next; at != kNullIndex; at = elements[at].next)
        {
            if (elements[at].key != it.Key) continue;
            it.index = at;
            return true;
        }
        return false;
    }

    public void Remove(ref Iterator it)
    {
        if (it.IsValid) RemoveAt(it.index);
        (it.index, it.values) = (kNullIndex, null);
    }

    ref int Bucket(ulong key) => ref hashMap[key % (ulong)hashMap.Length];

    int Find(ulong key)
    {
        var at = Bucket(key);
        while (at != kNullIndex && elements[at].key != key) at = elements[at].next;
        return at;
    }

    void Link(int at)
    {
        ref var first = ref Bucket(elements[at].key);
        (elements[at].prev, elements[at].next) = (kNullIndex, first);
        if (first != kNullIndex) elements[first].prev = at;
        first = at;
    }

    void Unlink(int at)
    {
        var (prev, next) = (elements[at].prev, elements[at].next);
        if (prev == kNullIndex) Bucket(elements[at].key) = next;
        else elements[prev].next = next;
        if (next != kNullIndex) elements[next].prev = prev;
    }

    void Rehash(int newSize)
    {
        hashMap = new int[newSize];
        Array.Fill(hashMap, kNullIndex);
        for (var i = 0; i < elementsCount; i++) Link(i);
    }

    // The last element moves into the gap, so that all stay packed; it keeps its place in its chain.
    void RemoveAt(int at)
    {
        Unlink(at);
        var last = --elementsCount;
        if (at != last)
        {
            (elements[at], values[at]) = (elements[last], values[last]);
            if (elements[at].prev == kNullIndex) Bucket(elements[at].key) = at;
            else elements[elements[at].prev].next = at;
            if (elements[at].next != kNullIndex) elements[elements[at].next].prev = at;
        }
        values[last] = default!;
    }
}
