using SQLite;
using SQLitePCL;

namespace Wyrmbinder;

/// <summary>What a saved game consists of, in whatever database it stands.</summary>
static class SavedGame
{
    public static readonly Type[] Tables =
    [
        typeof(PlayerData), typeof(GlobalData), typeof(QuestData), typeof(QuestStepData),
        typeof(AchievementData), typeof(ArtifactData), typeof(GenericData),
    ];

    public static SQLiteConnection InMemory(Action<SQLiteConnection> fill)
    {
        var database = new SQLiteConnection(":memory:");
        database.CreateTables(CreateFlags.None, Tables);
        fill(database);
        return database;
    }

    /// <summary>What a new player has. All other rows come when they are needed.</summary>
    public static void AddFirstRows(SQLiteConnection database)
    {
        foreach (var world in GameData.WorldsWithColumns) database.Insert(HeroOf(world.SceneName()));
        database.Insert(new GlobalData { GlobalDataID = GlobalData.TheID, Potions = 3 });
    }

    /// <summary>How the hero comes into a world for the first time.</summary>
    public static PlayerData HeroOf(string world) => new()
    {
        PlayerWorldID = world,
        PlayerExpNext = Setting.Whole("XPNeedToLevelUp2"),
        CurrentHP = Setting.Whole("Start_Health"),
        CurrentShieldEnergy = Setting.Whole("Start_Shield_Energy"),
        LastGateName = "TP_BaseCamp",
    };

    public static void CopyRows(SQLiteConnection from, SQLiteConnection to)
    {
        foreach (var table in Tables.Where(table => from.GetTableInfo(table.Name).Count > 0))
            to.InsertAll(from.Query(from.GetMapping(table), $"select * from {table.Name}"), runInTransaction: false);
    }

    /// <summary>Why a database is no saved game, or nothing if it is one.</summary>
    public static string? ProblemOf(SQLiteConnection database)
    {
        try
        {
            if (database.ExecuteScalar<string>("pragma integrity_check(1)") is var found and not "ok") return found;
            if (database.ExecuteScalar<int>("select count(*) from sqlite_master where type in ('view', 'trigger')") > 0)
                return "it has rules of its own";
            return database.Find<GlobalData>(GlobalData.TheID) == null ? "the row for all worlds is missing" : null;
        }
        catch (SQLiteException e) when (IsDamage(e)) { return e.Message; }
    }

    /// <summary>The fault lies in the database, and not with its disk or with others who use it.</summary>
    public static bool IsDamage(SQLiteException failure) => failure.Result is SQLite3.Result.Corrupt or SQLite3.Result.NonDBFile
        or SQLite3.Result.Error or SQLite3.Result.Format or SQLite3.Result.Constraint;

    /// <summary>Opens a saved game that came as bytes, for one use.</summary>
    public static unsafe void Use(byte[] bytes, Action<SQLiteConnection> use)
    {
        const int ReadOnly = 4;
        fixed (byte* start = bytes)
        {
            using var database = new SQLiteConnection(":memory:");
            raw.sqlite3_deserialize(database.Handle, "main", (IntPtr)start, bytes.Length, bytes.Length, ReadOnly);
            if (ProblemOf(database) is { } problem) throw new InvalidDataException(problem);
            use(database);
        }
    }

    public static unsafe byte[] ToBytes(SQLiteConnection database)
    {
        var start = raw.sqlite3_serialize(database.Handle, "main", out var length, 0);
        try { return new Span<byte>((void*)start, (int)length).ToArray(); }
        finally { raw.sqlite3_free(start); }
    }
}
