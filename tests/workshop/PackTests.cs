/*
 * Makes a small pack from the sculpts and icons in the static fields, and checks what is made
 * again, shared between builds, thrown away or refused. MakePack gathers the products of this
 * assembly, so a test changes the outcome by assigning First before it calls it. Each test works
 * in a temporary folder of its own, but the static fields outlive it, so Dispose puts them back.
 */
using System.IO.Compression;
using Workshop;

namespace Tests;

public sealed class PackTests : IDisposable
{
    public static Sculpt First = Ball("first", 1), Second = Ball("second", 1);
    public static Portrait[] Icons = [Icon("one", 16), Icon("two", 32)];

    static Sculpt Ball(string name, float radius) => new(name, 0.2f, 100, s => s.Ball("root", default, radius, 0x808080));
    static Portrait Icon(string name, int pixels) => new(name, s => s.Ball("root", default, 1, 0x808080)) { Pixels = (pixels, pixels) };

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    string Pack => Path.Combine(folder, "tests.pack");

    void MakePack() => new Packer(new(Path.Combine(folder, "made")), folder).Make("tests", Products.Of(typeof(PackTests).Assembly));

    public void Dispose()
    {
        (First, Second) = (Ball("first", 1), Ball("second", 1));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void OnlyWhatChangedIsMadeAgain()
    {
        string[] Make()
        {
            MakePack();
            return [.. Directory.GetFiles(Path.Combine(folder, "made")).Order()];
        }
        var before = Make();
        var written = File.GetLastWriteTimeUtc(Pack);
        // Nothing has changed, so neither the list of made files nor the time the pack was written
        // may differ.
        Assert.Equal(before, Make());
        Assert.Equal(written, File.GetLastWriteTimeUtc(Pack));

        // Another radius must lead to exactly one new file, beside the old one.
        First = Ball("first", 2);
        var after = Make();
        Assert.Single(after.Except(before));
        // Another build may still want the old one.
        Assert.Empty(before.Except(after));
        using var pack = ZipFile.OpenRead(Pack);
        Assert.Superset(new HashSet<string> { "models/first", "models/second", "sheets/tests/interface", "sprites/tests" }, pack.Entries.Select(e => e.FullName).ToHashSet());
    }

    [Fact]
    public void BuildsSideBySideMakeEachThingOnceAndOnlyWhatIsLongUnusedGoes()
    {
        var made = 0;
        Product Thing(string recipe) => new("thing", recipe, () =>
        {
            // The pause keeps the first making under way while the other workbenches ask, and all
            // four must be handed its result, 1.
            Thread.Sleep(100);
            return [(byte)Interlocked.Increment(ref made)];
        });
        Parallel.For(0, 4, _ => Assert.Equal([1], new Workbench(folder).Get(Thing("old"))));

        // Single also proves that the four left one file between them.
        File.SetLastWriteTimeUtc(Directory.GetFiles(folder).Single(), DateTime.UtcNow.AddDays(-30));
        var bench = new Workbench(folder);
        bench.Get(Thing("new"));
        bench.Tidy();
        // The new thing, made second, is still kept. The old one was tidied away and has to be
        // made again, as the third.
        Assert.Equal([2], bench.Get(Thing("new")));
        Assert.Equal([3], bench.Get(Thing("old")));
    }

    /// <summary>
    /// The last case gives First the name that Second already has, so two sculpts claim it.
    /// </summary>
    public static readonly TheoryData<Sculpt, string> Wrong = new()
    {
        { new("first", 0.1f, 100, s => s.Ball("hat", default, 1, 0)), "There is no bone \"hat\"." },
        { new("first", 0.1f, 100, _ => { }), "models/first: There is no clay." },
        { new("first", 0.001f, 100, s => s.Ball("root", default, 5, 0)), "too large for cells" },
        { Ball("second", 2), "described 2 times" },
    };

    [Theory]
    [MemberData(nameof(Wrong))]
    public void AWrongDescriptionIsToldInOneLine(Sculpt wrong, string complaint)
    {
        First = wrong;
        var thrown = Assert.ThrowsAny<Exception>(MakePack);
        var line = Complaint.About(thrown);
        Assert.Contains(complaint, line);
        Assert.Contains(" : error : ", line);
        Assert.DoesNotContain('\n', line);
    }
}
