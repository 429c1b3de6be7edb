/*
 * Points Folders.Game at a temporary folder, puts a two-byte pack there and checks what
 * Pack.ProblemOf says; Dispose restores the old folder.
 */
using Engine;

namespace Tests;

public sealed class DamagedPackTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("wyrmbinder-test-").FullName, before = Folders.Game;

    public DamagedPackTests() => Folders.Game = folder;

    public void Dispose()
    {
        Folders.Game = before;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void IsToldAndCanBeWrittenAnew()
    {
        Directory.CreateDirectory(Pack.Folder);
        var path = Path.Combine(Pack.Folder, "short.pack");
        File.WriteAllText(path, "PK");
        Assert.Contains("Build the game again.", Pack.ProblemOf(["short"]));
        // Opening without sharing throws if ProblemOf still holds the file.
        using var anew = new FileStream(path, FileMode.Open, FileAccess.Write, FileShare.None);
    }
}
