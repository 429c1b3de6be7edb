using Content;
using Engine;
using SQLite;
using Wyrmbinder;

namespace Tests;

/// <summary>Small worlds that are played, left and played again with the same saved game.</summary>
public abstract class SavedWorldTest : IDisposable
{
    readonly TestGame game = new();

    /// <summary>What the next world has besides its managers.</summary>
    protected readonly List<Func<SceneObject>> Things = [];

    protected string Folder => game.Folder;
    protected List<string> Errors => game.Errors;
    protected List<string> Warnings => game.Warnings;
    protected string SavedFile => Path.Combine(Folder, "WyrmbinderDB.bytes");
    protected static WyrmbinderDBManager Database => WorldGame.Instance.WyrmbinderDB!;
    protected HeadlessHost Host { get; private set; } = new();

    protected SavedWorldTest()
    {
        foreach (var world in (string[])["Frisel", "Frisel_WEB", "Kelmar", "Skae"])
            Scenes.Register(world, () => [.. WorldManagers.Create(), .. Things.Select(make => make())]);
        Scenes.Register("loading", () => []);
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        game.Dispose();
    }

    /// <summary>Starts the game in a world, or leaves one for another.</summary>
    protected void Enter(string world)
    {
        if (Game.Host != null)
        {
            Scenes.Load(world);
            Frames(1);
            return;
        }
        game.Begin(Host = new() { Folder = Folder }, world);
    }

    protected void Frames(int count, double seconds = TestGame.FrameTime) => game.Frames(count, seconds);

    /// <summary>Plays in a world from its start to the end of the game.</summary>
    protected void Play(string world, Action action)
    {
        Enter(world);
        Frames(1);
        action();
        Game.End();
    }

    /// <summary>Goes on from the file as it is now, as if the game had had no time to end.</summary>
    protected void KillAndStartAgain()
    {
        var world = Scenes.Current;
        _ = Database.HasGenericData(""); // waits for the disk
        var left = File.ReadAllBytes(SavedFile);
        Game.End();
        File.WriteAllBytes(SavedFile, left);
        Enter(world);
    }

    /// <summary>Looks into a copy of the file with other eyes than the game's.</summary>
    protected T InFile<T>(Func<SQLiteConnection, T> look)
    {
        var copy = Path.Combine(Folder, "copy");
        File.Copy(SavedFile, copy, overwrite: true);
        using var file = new SQLiteConnection(copy);
        return look(file);
    }
}
