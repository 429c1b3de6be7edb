using Engine;
using Wyrmbinder;

namespace Tests;

public class PoolTests : GameTest
{
    sealed class Spark : IntrusiveListNode<Spark>, IPoolCollectionObject<Spark>
    {
        public int Made, Asked, Freed;
        public Pool<Spark> Pool { get; set; }
        public PoolCollection<Spark> PoolCollection { get; set; }
        public bool IsUsed { get; set; }
        public uint InstanceID { get; set; }
        public uint OriginalID { get; set; }
        public void OnInstantiation() => Made++;
        public void OnRequested() => Asked++;
        public void OnFreed() => Freed++;
    }

    static Spark Original(string name) => new SceneObject(name) { new Spark() }.Get<Spark>()!;

    [Fact]
    public void HandOutAndTakeBack()
    {
        var pool = new Pool<Spark>(Original("Spark"), isAPrefab: true);
        var first = pool.Get()!;
        Expect.All((8, 7, true, "Spark"), (pool.Capacity, pool.FreeList!.Count, first.Owner.IsActive, first.Owner.Name));
        pool.Free(first);
        pool.Free(first);
        Assert.False(first.Owner.IsActive);
        Assert.Same(first, pool.Get());
        Expect.All((1, 2, 1), (first.Made, first.Asked, first.Freed));
        for (var i = 0; i < 8; i++) pool.Get();
        Assert.Equal(24, pool.Capacity);
        pool.Capacity = 0;
        Assert.Equal(9, pool.Capacity);

        var source = Scenes.Add(Original("Source").Owner).Get<Spark>()!;
        var own = new Pool<Spark>(source, isAPrefab: false);
        Assert.Same(source, own.Get());
        own.Get();
        Assert.Equal(10, own.Capacity);
    }

    [Fact]
    public void CollectionsFindThemByNameAndNumber()
    {
        var pools = new PoolCollection<Spark>();
        Assert.True(pools.IsNull);
        pools.Initialize();
        for (var i = 0; i < 17; i++) Assert.Equal((uint)i, pools.RegisterPrefab(Original($"Spark {i}"), 1));
        Assert.Throws<ArgumentException>(() => pools.RegisterPrefab(Original("Spark 3")));
        var (b, a) = (pools.Instantiate("Spark 16")!, pools.Instantiate(3)!);
        Assert.Equal([a, b], pools.ToArray());
        Assert.Equal((16u << 0, 0u), (b.OriginalID, b.InstanceID));
        Assert.Equal(16UL << 32, PoolCollection<Spark>.GetObjectKey(b));
        Assert.True(pools.Free(b));
        Assert.Equal([a], pools.ToArray());
        pools.Unregister(3);
        Assert.Empty(pools);
        Assert.Null(pools.Instantiate("Spark 3"));
        Assert.Equal(3u, pools.RegisterInstance(Scenes.Add(Original("New").Owner).Get<Spark>()!));
        pools.Destroy();
        Assert.Null(pools.Instantiate(0));
    }

    [Fact]
    public void ListsLinkTheirNodes()
    {
        var nodes = Enumerable.Range(0, 4).Select(_ => new Spark()).ToArray();
        IntrusiveList<Spark> list = [.. nodes];
        Assert.True(list.Remove(nodes[1]) && list.Remove(nodes[0]) && list.Remove(nodes[3]));
        Assert.False(list.Remove(nodes[0]));
        Assert.Equal([nodes[2]], list);
        Assert.True(list.Remove(nodes[2]));
        Expect.All((0, null, null), (list.Count, list.Head, list.Tail));
        list.Add(nodes[1]);
        list.Add(nodes[0]);
        list.Clear();
        IntrusiveList<Spark> other = [nodes[0], nodes[1]];
        Assert.Equal([nodes[0], nodes[1]], other);
    }
}
