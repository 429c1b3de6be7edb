using System.Globalization;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// How everyone remembers things: small ones as texts under a key, at once, and the player's progress by a wish to save it.
/// </summary>
public static class DataManager
{
    /// <summary>There is none outside the worlds.</summary>
    internal static WyrmbinderDBManager? Database
    {
        get
        {
            var database = WorldGame.IfAny?.WyrmbinderDB;
            database?.SafeInit();
            return database;
        }
    }

    /// <summary>What is kept under a key. A new key keeps the value that is given.</summary>
    public static string GetGenericData(string key, object defaultValue) =>
        Database == null ? TextOf(defaultValue) : EncryptedGenericData.GetEncryptedGenericData(key, TextOf(defaultValue));

    /// <summary>A yes or no that is kept under a key. A new one is a no.</summary>
    public static bool GetFlag(string key) => GetGenericData(key, false) == bool.TrueString;

    /// <summary>A number that is kept under a key. A new one is the number that is given.</summary>
    public static int GetNumber(string key, int defaultValue = 0) =>
        int.TryParse(GetGenericData(key, defaultValue), CultureInfo.InvariantCulture, out var number) ? number : defaultValue;

    public static void SetGenericData(string key, object info)
    {
        if (Database != null) EncryptedGenericData.SetEncryptedGenericData(key, TextOf(info));
    }

    public static void SavePlayerData()
    {
        if (Database is { } database) DelayedCallsManager.Call(database.SavePlayerData);
    }

    public static void SaveGlobalData()
    {
        if (Database is { } database) DelayedCallsManager.Call(database.SaveGlobalData);
    }

    /// <summary>Forgets everything, and begins anew.</summary>
    public static void Clear()
    {
        Log.Info("[ CLEARED ALL GAME DATA ]\n");
        Database?.ClearData();
        Preferences.DeleteAll();
        // Or a deed that is done again would not be saved again.
        GameCenterAchievements.IfAny?.Reset();
        // He who begins anew has known no earlier version.
        Wyrmbinder_PlayTimeCounter.IfAny?.OverridePlayTime(0);
        Preferences.Save();
    }

    // Entries as they stand in the file.
    internal static bool HasGenericData(string key) => Database?.HasGenericData(key) ?? false;
    internal static string GetGenericDataInternal(string key, string defaultValue) =>
        Database?.GetGenericData(key, defaultValue) ?? defaultValue;
    internal static void SetGenericDataInternal(string key, string info) => Database?.SetGenericData(key, info);
    internal static void DeleteGenericData(string key) => Database?.DeleteGenericData(key);

    static string TextOf(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
