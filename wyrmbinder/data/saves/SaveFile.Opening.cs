using Engine;
using SQLite;

namespace Wyrmbinder;

// Finding the file, and going on without it.
static partial class SaveFile
{
    static string FilePath => Path.Combine(Game.Host?.DataFolder ?? Folders.Data, "WyrmbinderDB.bytes");

    static SQLiteConnection Open()
    {
        SQLiteConnection? database = null;
        try
        {
            database = Connect();
            if (SavedGame.ProblemOf(database) is { } problem && !Mend(database, problem))
            {
                database.Close();
                database = null;
                SetAside(problem);
                database = Connect();
            }
            // The first write takes the file until the game ends.
            database.Execute("begin exclusive");
            database.Execute("commit");
            // Adds the tables and columns that are newer than it. In its rows, those hold what a new row begins with.
            database.CreateTables(CreateFlags.None, SavedGame.Tables);
            return database;
        }
        catch (Exception e) when (e is SQLiteException or IOException or UnauthorizedAccessException) { return Substitute(database, e); }
    }

    static SQLiteConnection Connect()
    {
        if (!File.Exists(FilePath)) Create();
        var database = new SQLiteConnection(FilePath);
        // Of two games at once, the one that ends last would write its old state over what the other has reached.
        database.ExecuteScalar<string>("pragma locking_mode = exclusive");
        return database;
    }

    // It gets its name when it is whole, so an empty file is always one that has lost something.
    static void Create()
    {
        if (File.Exists(FilePath + "-journal")) File.Delete(FilePath + "-journal");
        using var fresh = SavedGame.InMemory(SavedGame.AddFirstRows);
        KeptFile.Write(FilePath, file => file.Write(SavedGame.ToBytes(fresh)), replaces: false);
    }

    // If only an index is damaged, the rows can make it anew. Otherwise the file stays as it was found.
    static bool Mend(SQLiteConnection database, string problem)
    {
        database.BeginTransaction();
        try { database.Execute("reindex"); }
        catch (SQLiteException e) when (SavedGame.IsDamage(e)) { }
        if (SavedGame.ProblemOf(database) != null)
        {
            database.Rollback();
            return false;
        }
        database.Commit();
        Log.Warn($"An index of the saved game was damaged ({problem}). It was made anew from the rows, and the game goes on.");
        return true;
    }

    static void SetAside(string problem)
    {
        var path = FilePath;
        var aside = KeptFile.NameAside(path);
        // A journal belongs to its file: it may still help that one, and would spoil the next.
        if (File.Exists(path + "-journal")) File.Move(path + "-journal", aside + "-journal");
        File.Move(path, aside);
        Log.Warn($"The saved game is damaged ({problem}). It is now called {Path.GetFileName(aside)}, and a new game starts.");
        SaveNotice.Damaged(aside);
    }

    /// <summary>
    /// Goes on in memory with what can still be read. The file stays as its last whole frame left it: were later frames to
    /// reach it without the one that failed, it would hold pay without its deed.
    /// </summary>
    static SQLiteConnection Substitute(SQLiteConnection? file, Exception failure)
    {
        Log.Error($"The saved game can't be used ({failure.Message}), so nothing will be saved. "
            + $"See to {FilePath}, end other games that use it, and start again.");
        SaveNotice.NotSaved(ReasonOf(failure), FilePath);
        // They hold deeds, and those belong to what is saved.
        Preferences.StopSaving();
        using (file) return Rescue(file) ?? SavedGame.InMemory(SavedGame.AddFirstRows);
    }

    static SQLiteConnection? Rescue(SQLiteConnection? file)
    {
        if (file == null) return null;
        // Some failures have ended the transaction already, and then this answers with an error that is none.
        SQLitePCL.raw.sqlite3_exec(file.Handle, "rollback");
        try
        {
            // A file that can't be mended, or set aside, may never have been a game.
            var rows = SavedGame.InMemory(memory => SavedGame.CopyRows(file, memory));
            return SavedGame.ProblemOf(rows) == null ? rows : null;
        }
        catch (SQLiteException) { return null; }
    }

    static string ReasonOf(Exception failure)
    {
        const int NoRoom = 28, NoRoomOnWindows = unchecked((int)0x80070070);
        return failure switch
        {
            SQLiteException { Result: SQLite3.Result.Busy or SQLite3.Result.Locked } => "save_in_use",
            SQLiteException { Result: SQLite3.Result.Full } or IOException { HResult: NoRoom or NoRoomOnWindows } => "save_disk_full",
            _ => "save_not_writable",
        };
    }
}
