using Engine;
using SQLite;

namespace Wyrmbinder;

/// <summary>Reads and writes the tables of the saved game. A row's class is its table, and the first column its key.</summary>
public abstract class DBManager : Component
{
    /// <summary>Begins the game anew. The world that still runs can't write any more.</summary>
    public static void ClearDatabase() => SaveFile.Clear();

    public void Insert(object row) => SaveFile.Write(file => file.Insert(row));

    /// <summary>Writes a row over the one with its key. False if there is none.</summary>
    public bool Save(object row) => SaveFile.Write(file => file.Update(row)) > 0;

    public void SaveOrInsert(object row) => SaveFile.Write(file => file.InsertOrReplace(row));

    public T? Load<T>(string key) where T : class, new() => SaveFile.Reader.Find<T>(key);

    /// <summary>The first row of a table.</summary>
    public T? Load<T>() where T : class, new()
    {
        var row = SaveFile.Reader.Table<T>().FirstOrDefault();
        if (row == null) Log.Warn($"Table {typeof(T).Name} not found in database!");
        return row;
    }

    /// <summary>The saved row with the key of this one, or this one, which is saved then.</summary>
    public T InsertOnce<T>(T row) where T : class, new()
    {
        if (Load<T>((string)SaveFile.Reader.GetMapping<T>().PK.GetValue(row)) is { } saved) return saved;
        Insert(row);
        return row;
    }

    /// <summary>Adds a row as new ones are.</summary>
    public void InsertDefault<T>() where T : class, new() => Insert(new T());

    public void ClearTable<T>()
    {
        try { SaveFile.Write(static file => file.DeleteAll<T>()); }
        catch (SQLiteException e) { Log.Warn($"Table is not found! {typeof(T).Name} ({e.Message})"); }
    }

    /// <summary>Removes a table that has rows. An empty one takes its place.</summary>
    public void DropTable<T>() where T : class, new()
    {
        if (Load<T>() == null) return;
        SaveFile.Write(static file => file.DropTable<T>());
        SaveFile.Write(static file => (int)file.CreateTable<T>());
    }

    /// <summary>What is written from now on is committed together.</summary>
    public void WaitForCommit() => SaveFile.Write(static _ => 0);

    /// <summary>With all that waits to be written: half of a frame must never reach the disk.</summary>
    public void Commit() => DelayedCallsManager.Flush();

    protected override void WhenPaused(bool paused) => Commit();

    protected override void WhenQuit()
    {
        Log.Info("The game is being saved.");
        Commit();
    }
}
