/*
 * Keeps one pool per original in an array indexed by the original's number, with a dictionary from
 * names to numbers beside it. Initialize has to run before anything is registered, since a default
 * value holds no dictionary. Register picks a number and builds the pool; Instantiate finds the
 * pool by that number and marks the copy with it. Free needs no lookup, as it goes by the pool the
 * copy carries.
 */
using System.Collections;

namespace Wyrmbinder;

/// <summary>A pooled component that knows which of several pools it belongs to.</summary>
public interface IPoolCollectionObject<T> : IPoolObject<T> where T : IntrusiveListNode<T>, IPoolCollectionObject<T>
{
    PoolCollection<T> PoolCollection { get; set; }
    uint OriginalID { get; set; }
}

/// <summary>Several pools of one kind of component, found by a number or by the original's name.</summary>
public struct PoolCollection<T> : IEnumerable<T> where T : IntrusiveListNode<T>, IPoolCollectionObject<T>
{
    /// <summary>What a search for an unknown name gives: the number of no pool.</summary>
    public const uint None = 0xFFFFFFFF;

    /// <summary>
    /// The lowest number not given out yet; numbers that Unregister returns wait in freeIDs and are
    /// used first.
    /// </summary>
    uint nextOriginalID;
    Dictionary<string, uint>? idsByName;
    Pool<T>[] poolsByID;
    Stack<uint> freeIDs;

    public readonly bool IsNull => idsByName == null;

    public void Initialize() => (nextOriginalID, idsByName, poolsByID, freeIDs) = (0, [], new Pool<T>[16], []);

    /// <summary>The original stays a template.</summary>
    public uint RegisterPrefab(T original, int poolSize = 0) => Register(original, isAPrefab: true, poolSize);

    /// <summary>The original is the first copy itself.</summary>
    public uint RegisterInstance(T original, int poolSize = 0) => Register(original, isAPrefab: false, poolSize);

    uint Register(T original, bool isAPrefab, int poolSize)
    {
        var name = original.Owner.Name;
        // Checked before a number is taken, so a refused name uses none up.
        if (idsByName!.ContainsKey(name)) throw new ArgumentException($"There is a pool for \"{name}\" already.");
        var id = GetNextID();
        // Lets the overloads that take an original find its pool, even if it is only a template.
        original.OriginalID = id;
        idsByName.Add(name, id);
        poolsByID[id] = new(original, isAPrefab, poolSize);
        return id;
    }

    public readonly void Unregister(uint originalID)
    {
        if (!Has(originalID)) return;
        // The name is read from the original, which Destroy forgets, so this entry has to go
        // first.
        idsByName!.Remove(poolsByID[originalID].Original!.Owner.Name);
        poolsByID[originalID].Destroy();
        freeIDs.Push(originalID);
    }

    public void Destroy()
    {
        if (IsNull) return;
        for (var id = 0; id < poolsByID.Length; id++) poolsByID[id].Destroy();
        (nextOriginalID, idsByName, poolsByID, freeIDs) = (0, null, [], []);
    }

    public readonly uint GetOriginalID(string originalName) =>
        idsByName != null && idsByName.TryGetValue(originalName, out var id) ? id : None;
    public readonly uint GetOriginalID(T original) => original.OriginalID;

    public readonly IntrusiveList<T>? GetActiveList(uint originalID) => Has(originalID) ? poolsByID[originalID].UsedList : null;
    public readonly IntrusiveList<T>? GetActiveList(T original) => GetActiveList(original.OriginalID);
    public readonly IntrusiveList<T>? GetActiveList(string originalName) => GetActiveList(GetOriginalID(originalName));
    public readonly IntrusiveList<T>? GetInactiveList(uint originalID) => Has(originalID) ? poolsByID[originalID].FreeList : null;
    public readonly IntrusiveList<T>? GetInactiveList(T original) => GetInactiveList(original.OriginalID);
    public readonly IntrusiveList<T>? GetInactiveList(string originalName) => GetInactiveList(GetOriginalID(originalName));

    public readonly T? Instantiate(T original) => Instantiate(original.OriginalID);
    public readonly T? Instantiate(string originalName) => Instantiate(GetOriginalID(originalName));

    public readonly T? Instantiate(uint originalID)
    {
        // Get runs on the array element itself, not on a copy of the struct, so the pool's next
        // instance number is kept when it grows.
        if (!Has(originalID) || poolsByID[originalID].Get() is not { } instance) return null;
        (instance.OriginalID, instance.PoolCollection) = (originalID, this);
        return instance;
    }

    public readonly bool Free(T instance)
    {
        // True says that the instance has a pool, even if it was free already and nothing
        // happened.
        if (instance.Pool.IsNull) return false;
        instance.Pool.Free(instance);
        return true;
    }

    /// <summary>A copy tells that it is destroyed; its own pool looks after it.</summary>
    public readonly void OnDestroyed(T instance) { }

    /// <summary>
    /// Without the cast, a uint shifted by 32 would stay as it is. Original 2 and instance 5 give 2
    /// * 4294967296 + 5 = 8589934597.
    /// </summary>
    public static ulong GetObjectKey(uint originalID, uint instanceID) => (ulong)originalID << 32 | instanceID;
    public static ulong GetObjectKey(T instance) => GetObjectKey(instance.OriginalID, instance.InstanceID);

    /// <summary>Everything in use, pool by pool.</summary>
    public readonly IEnumerator<T> GetEnumerator()
    {
        // Freeing the instance just yielded ends the walk of its pool, and the next pool follows.
        foreach (var pool in poolsByID ?? [])
            if (pool.UsedList is { } used)
                foreach (var instance in used) yield return instance;
    }

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// None lies beyond the array's length, so a failed name search ends here as false.
    /// </summary>
    readonly bool Has(uint originalID) => poolsByID != null && originalID < poolsByID.Length && !poolsByID[originalID].IsNull;

    uint GetNextID()
    {
        if (freeIDs.TryPop(out var used)) return used;
        // The array starts with 16 slots, so a 17th pool at the same time doubles it to 32.
        if (nextOriginalID == poolsByID.Length) Array.Resize(ref poolsByID, poolsByID.Length * 2);
        return nextOriginalID++;
    }
}
