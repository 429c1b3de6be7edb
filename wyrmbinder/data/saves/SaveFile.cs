using Engine;
using SQLite;

namespace Wyrmbinder;

/// <summary>
/// The file with all that the player has reached, open as long as the game runs. What is written in one frame is committed
/// together: whoever ends the game at any moment finds all of a frame or nothing of it.
/// </summary>
static class SaveFile
{
    const string FileName = "WyrmbinderDB.bytes";

    static SQLiteConnection? connection;
    static Task commit = Task.CompletedTask;
    static bool wasReplaced;

    static SaveFile() => Game.Forgotten += Close;

    static string Folder => Game.Host?.DataFolder ?? Folders.Data;

    public static SQLiteConnection Reader
    {
        get
        {
            WaitForDisk();
            return connection ??= Open();
        }
    }

    /// <summary>
    /// For every change. There is none between the moment when another game came into the file and the start of the next
    /// world: the one that still runs would write itself over it.
    /// </summary>
    public static SQLiteConnection? Writer
    {
        get
        {
            if (wasReplaced) return null;
            if (!Reader.IsInTransaction) Reader.BeginTransaction();
            return Reader;
        }
    }

    public static void BeginWorld() => wasReplaced = false;

    /// <summary>Commits while the game goes on, as many a disk takes longer than a frame. Whoever needs the file next waits.</summary>
    public static void CommitMeanwhile()
    {
        if (commit.IsCompleted && connection is { IsInTransaction: true }) commit = Task.Run(connection.Commit);
    }

    public static void Commit()
    {
        CommitMeanwhile();
        WaitForDisk();
    }

    static void WaitForDisk()
    {
        try { commit.GetAwaiter().GetResult(); }
        catch (SQLiteException e) { Log.Error($"The game could not be saved ({e.Message}). Make room, or give yourself the right to write in {Folder}."); }
        commit = Task.CompletedTask;
    }

    /// <summary>Begins the game anew.</summary>
    public static void Clear() => Replace(SavedGame.AddFirstRows);

    /// <summary>Puts another saved game in the place of this one. One that can't be played is refused, and changes nothing.</summary>
    public static void Restore(byte[] database) => SavedGame.Use(database, other => Replace(own => SavedGame.CopyRows(other, own)));

    public static byte[] ToBytes()
    {
        DelayedCallsManager.Flush();
        return SavedGame.ToBytes(Reader);
    }

    static void Replace(Action<SQLiteConnection> fill)
    {
        Commit();
        Reader.RunInTransaction(() =>
        {
            foreach (var table in SavedGame.Tables) Reader.DeleteAll(Reader.GetMapping(table));
            fill(Reader);
        });
        wasReplaced = true;
    }

    static SQLiteConnection Open()
    {
        var path = Path.Combine(Folder, FileName);
        try
        {
            Directory.CreateDirectory(Folder);
            var database = Connect(path);
            if (SavedGame.ProblemOf(database) is { } problem)
            {
                database.Close();
                SetAside(path, problem);
                database = Connect(path);
            }
            if (SavedGame.IsEmpty(database)) SavedGame.Create(database);
            // The first write takes the file until the game ends.
            database.Execute("begin exclusive");
            database.Execute("commit");
            return database;
        }
        catch (Exception e) when (e is SQLiteException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The saved game can't be used ({e.Message}), so nothing will be saved. See to {path}, end other games that use it, and start again.");
            var substitute = new SQLiteConnection(":memory:");
            SavedGame.Create(substitute);
            return substitute;
        }
    }

    // Of two games at once, the one that ends last would write its old state over what the other has reached.
    static SQLiteConnection Connect(string path)
    {
        var database = new SQLiteConnection(path);
        database.ExecuteScalar<string>("pragma locking_mode = exclusive");
        return database;
    }

    static void SetAside(string path, string problem)
    {
        var number = 1;
        while (File.Exists($"{path}.damaged{number}")) number++;
        var aside = $"{path}.damaged{number}";
        // A journal belongs to its file: it may still help that one, and would spoil the next.
        if (File.Exists(path + "-journal")) File.Move(path + "-journal", aside + "-journal");
        File.Move(path, aside);
        Log.Warn($"The saved game is damaged ({problem}). It is now called {Path.GetFileName(aside)}, and a new game starts.");
    }

    static void Close()
    {
        Commit();
        connection?.Close();
        (connection, wasReplaced) = (null, false);
    }
}
