using Engine;

namespace Wyrmbinder;

/// <summary>Reads and writes the tables of the saved game. A row's class is its table, and the first column its key.</summary>
public abstract class DBManager : Component
{
    /// <summary>Begins the game anew. The world that still runs can't write any more.</summary>
    public static void ClearDatabase() => SaveFile.Clear();

    public void Insert(object row) => SaveFile.Writer?.Insert(row);

    /// <summary>Writes a row over the one with its key. False if there is none.</summary>
    public bool Save(object row) => SaveFile.Writer?.Update(row) > 0;

    public void SaveOrInsert(object row) => SaveFile.Writer?.InsertOrReplace(row);

    public T? Load<T>(string key) where T : class, new() => SaveFile.Reader.Find<T>(key);

    /// <summary>The saved row with the key of this one, or this one, which is saved then.</summary>
    public T InsertOnce<T>(T row) where T : class, new()
    {
        if (Load<T>((string)SaveFile.Reader.GetMapping<T>().PK.GetValue(row)) is { } saved) return saved;
        Insert(row);
        return row;
    }

    /// <summary>What is written from now on is committed together.</summary>
    public void WaitForCommit() => _ = SaveFile.Writer;

    public void Commit() => SaveFile.Commit();

    protected override void WhenPaused(bool paused) => Commit();

    protected override void WhenQuit()
    {
        Log.Info("The game is being saved.");
        Commit();
    }
}
