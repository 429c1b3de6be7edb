/*
 * Keeps the copies of one component in two linked lists, free and in use, so that Get and Free
 * move a copy across instead of making or ending one. New copies come from the Capacity setter,
 * and TakeIn enters them in the free list; Get has Grow add more when that list is empty. The
 * struct is copied into each instance, but the list objects are shared, so Free works through such
 * a copy too.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>A component whose copies are used again and again.</summary>
public interface IPoolObject<T> where T : IntrusiveListNode<T>, IPoolObject<T>
{
    Pool<T> Pool { get; set; }
    bool IsUsed { get; set; }
    uint InstanceID { get; set; }

    /// <summary>Once, when the copy was made.</summary>
    void OnInstantiation();
    void OnRequested();
    void OnFreed();
}

/// <summary>Copies of one object, handed out and taken back without making new ones.</summary>
public struct Pool<T> where T : IntrusiveListNode<T>, IPoolObject<T>
{
    /// <summary>
    /// Static in a generic type, so each component type has growth settings of its own.
    /// </summary>
    static int minimumGrowth = 8;
    static float growFactor = 2;

    T? original;
    uint nextInstanceID;
    IntrusiveList<T>? freeList, usedList;

    /// <param name="isAPrefab">The source stays outside as a template; otherwise it is the first copy itself.</param>
    public Pool(T source, bool isAPrefab, int startCapacity = 0)
    {
        (original, freeList, usedList) = (source, [], []);
        if (!isAPrefab) TakeIn(source);
        if (startCapacity > Capacity) Capacity = startCapacity;
    }

    public static int MinimumGrowth
    {
        get => minimumGrowth;
        set => minimumGrowth = Math.Max(value, growFactor <= 1 ? 1 : 0);
    }

    public static float GrowFactor
    {
        get => growFactor;
        set => growFactor = Math.Max(value, 1);
    }

    public readonly bool IsNull => original == null;
    public readonly T? Original => original;
    public readonly IntrusiveList<T>? FreeList => freeList;
    public readonly IntrusiveList<T>? UsedList => usedList;

    /// <summary>All copies. Lowering it ends free ones; those in use stay.</summary>
    public int Capacity
    {
        readonly get => (freeList?.Count ?? 0) + (usedList?.Count ?? 0);
        set
        {
            if (original == null) return;
            for (var missing = value - Capacity; missing > 0; missing--)
                TakeIn(original.Owner.Copy(original.Owner.Position, original.Owner.Rotation).Need<T>());
            // Only free copies can go: with 7 in use, 3 free and a value of 5, the surplus is
            // min(3, 5) = 3, and 7 remain.
            for (var surplus = Math.Min(freeList!.Count, Capacity - value); surplus > 0; surplus--)
            {
                var last = freeList.Tail!;
                // Unlinked first, so that a later OnDestroyed call for this copy finds no links
                // and leaves the count alone.
                freeList.Remove(last);
                last.Owner.Destroy();
            }
        }
    }

    public T? Get()
    {
        if (original == null) return null;
        if (freeList!.Count == 0) Grow();
        var instance = freeList.Tail!;
        freeList.Remove(instance);
        usedList!.Add(instance);
        instance.Owner.SetActive(true);
        instance.OnRequested();
        // Set last, so a Free call from within OnRequested is ignored.
        instance.IsUsed = true;
        return instance;
    }

    public readonly void Free(T instance)
    {
        if (original == null || !instance.IsUsed) return;
        // Cleared first, so a Free call from within OnFreed returns at once.
        instance.IsUsed = false;
        instance.OnFreed();
        instance.Owner.SetActive(false);
        usedList!.Remove(instance);
        freeList!.Add(instance);
    }

    /// <summary>A copy tells that it is destroyed.</summary>
    public readonly void OnDestroyed(T instance)
    {
        // Remove can't tell which list a node is linked in, yet lowers its own count, so the flag
        // has to pick the right one.
        if (original != null) (instance.IsUsed ? usedList : freeList)!.Remove(instance);
    }

    public void Destroy()
    {
        if (original == null) return;
        Capacity = 0;
        freeList!.Clear();
        usedList!.Clear();
        (original, freeList, usedList) = (null, null, null);
    }

    void Grow()
    {
        var before = Capacity;
        // With the default settings 10 copies become 20 + 8 = 28, and an empty pool gets 8.
        var target = (int)MathF.Round(GrowFactor * before) + MinimumGrowth;
        Capacity = target;
        Log.Info($"Growing pool for object \"{original!.Owner.Name}\" (previous capacity: {before}, new capacity: {target})");
    }

    void TakeIn(T instance)
    {
        freeList!.Add(instance);
        instance.InstanceID = nextInstanceID++;
        instance.Pool = this;
        instance.IsUsed = false;
        instance.OnInstantiation();
        instance.Owner.SetActive(false);
    }
}
