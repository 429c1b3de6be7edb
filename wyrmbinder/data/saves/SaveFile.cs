using Engine;
using SQLite;
using static SQLite.SQLite3;

namespace Wyrmbinder;

/// <summary>
/// The file with all that the player has reached, open as long as the game runs. What is written in one frame is committed
/// together: whoever ends the game at any moment finds all of a frame or nothing of it.
/// </summary>
static partial class SaveFile
{
    // What the open transaction holds. If the disk refuses it, it is done once more in memory.
    static readonly List<Func<SQLiteConnection, int>> uncommitted = [];
    static SQLiteConnection? connection;
    static Task? commit;
    static bool wasReplaced;

    static SaveFile() => Game.Forgotten += Close;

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
    /// <returns>What the change returns: the number of rows.</returns>
    public static int Write(Func<SQLiteConnection, int> change)
    {
        if (wasReplaced) return 0;
        try
        {
            if (!Reader.IsInTransaction) Reader.BeginTransaction();
            var rows = change(Reader);
            uncommitted.Add(change);
            return rows;
        }
        catch (SQLiteException e) when (e.Result is Result.Full or Result.IOError or Result.ReadOnly or Result.CannotOpen or Result.Corrupt)
        {
            GoOnInMemory(e);
            return change(Reader);
        }
    }

    public static void BeginWorld() => wasReplaced = false;

    /// <summary>Commits while the game goes on, as many a disk takes longer than a frame. Whoever needs the file next waits.</summary>
    public static void CommitMeanwhile()
    {
        if (commit is { IsCompleted: true }) WaitForDisk();
        if (commit == null && connection is { IsInTransaction: true }) commit = Task.Run(connection.Commit);
    }

    public static void Commit()
    {
        CommitMeanwhile();
        WaitForDisk();
    }

    static void WaitForDisk()
    {
        if (commit is not { } running) return;
        commit = null;
        try { running.GetAwaiter().GetResult(); }
        catch (SQLiteException e) { GoOnInMemory(e); }
        uncommitted.Clear();
    }

    static void GoOnInMemory(SQLiteException failure)
    {
        connection = Substitute(connection, failure);
        foreach (var change in uncommitted) change(connection);
        uncommitted.Clear();
    }

    /// <summary>Begins the game anew.</summary>
    public static void Clear() => Replace(SavedGame.AddFirstRows);

    /// <summary>Puts another saved game in the place of this one. One that is none is refused, and changes nothing.</summary>
    public static void Restore(byte[] database) => SavedGame.Use(database, static other =>
    {
        // Its rows may break the rules of ours, which must be known before ours are gone.
        using var game = SavedGame.InMemory(memory => SavedGame.CopyRows(other, memory));
        Replace(own => SavedGame.CopyRows(game, own));
    });

    public static byte[] ToBytes()
    {
        DelayedCallsManager.Flush();
        return SavedGame.ToBytes(Reader);
    }

    static void Replace(Action<SQLiteConnection> fill)
    {
        Commit();
        wasReplaced = false;
        Write(database =>
        {
            foreach (var table in SavedGame.Tables) database.DeleteAll(database.GetMapping(table));
            fill(database);
            return 0;
        });
        Commit();
        wasReplaced = true;
    }

    static void Close()
    {
        Commit();
        connection?.Close();
        (connection, wasReplaced) = (null, false);
    }
}
