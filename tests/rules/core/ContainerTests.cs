using Wyrmbinder;

namespace Tests;

public class ContainerTests
{
    [Fact]
    public void HashKeepsEveryKeyApart()
    {
        var hash = new Hash<int>();
        var expected = new Dictionary<ulong, List<int>>();
        var random = new Random(3);
        for (var i = 0; i < 3000; i++)
        {
            var key = (ulong)random.Next(80) * 0x1_0000_0001;
            var own = expected.TryGetValue(key, out var known) ? known : expected[key] = [];
            switch (random.Next(8))
            {
                case 0:
                    hash.RemoveAll(key);
                    own.Clear();
                    break;
                case 1 when own.Count <= 1:
                    hash.Set(key, i);
                    if (own.Count == 0) own.Add(i);
                    else own[0] = i;
                    break;
                case 2 when hash.GetFirst(key, out var first):
                    Assert.True(own.Remove(first.GetValue()));
                    hash.Remove(ref first);
                    Assert.False(first.IsValid);
                    break;
                default:
                    hash.Add(key, i);
                    own.Insert(0, i);
                    break;
            }
        }
        Assert.Equal(expected.Values.Sum(v => v.Count), hash.Count);
        foreach (var (key, values) in expected)
        {
            var found = new List<int>();
            for (var goesOn = hash.GetFirst(key, out var it); goesOn; goesOn = hash.GetNext(ref it)) found.Add(it.GetValue());
            Assert.Equal(values.Order(), found.Order());
            Assert.Equal(values.Count > 0, hash.Has(key));
        }
    }

    [Fact]
    public void IntervalsHaveOpenEnds()
    {
        var range = Interval<int>.Create(2, 5);
        Expect.All((true, false, 5, 2), (range.IsInRange(2), range.IsInRange(5), range.Clamp(7), range.Clamp(1)));
        Assert.True(range.Overlaps(Interval<int>.Create(5, 9)) && range.Overlaps(Interval<int>.CreateNoBounds()));
        Assert.False(range.Overlaps(Interval<int>.Create(6, 9)));
        Assert.Equal("[2, 9]", Interval<int>.Merge(range, Interval<int>.Create(4, 9)).ToString());
        Assert.Equal("[-Inf, +Inf]", Interval<int>.Merge(Interval<int>.CreateLowerBound(2), Interval<int>.CreateUpperBound(4)).ToString());
        Assert.Equal("Interval ranges do not overlap.",
            Assert.Throws<InvalidOperationException>(() => Interval<int>.Merge(range, Interval<int>.Create(6, 9))).Message);
    }

    [Fact]
    public void BagsDealTheirWeightsAndGoOnAfterARestart()
    {
        RNXTuple<string, float>[] pairs = [new("a", 0.34f), new("b", 0.66f), new("never", 0)];
        var data = new StreamedPersistentData();
        var bag = new RandomSet<string>(pairs, 10);
        bag.LoadData(data, "x");
        for (var pass = 0; pass < 3; pass++)
        {
            var dealt = new string[10];
            bag.GetNextRandomValues(dealt);
            Assert.Equal(3, dealt.Count(v => v == "a"));
        }
        bag.GetNextRandomValue();
        bag.SaveData(data, "x");
        var again = new RandomSet<string>(pairs, 10);
        again.LoadData(data, "x");
        for (var i = 0; i < 9; i++) Assert.Equal(bag.GetNextRandomValue(), again.GetNextRandomValue());
        var two = new string[2];
        again.GetNextRandomValues(two, withElimination: true);
        Assert.NotEqual(two[0], two[1]);
        Assert.Null(default(RandomSet<string>).GetNextRandomValue());
        Assert.Equal(["a", "a", "b", null], Deal(new RandomSet<string>([new("a", 0.5f), new("b", 0.25f)], 4)).OrderBy(v => v ?? "z"));
    }

    static string?[] Deal(RandomSet<string> bag)
    {
        var dealt = new string[4];
        bag.GetNextRandomValues(dealt);
        return dealt;
    }
}
