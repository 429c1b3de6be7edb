using System.Globalization;
using Engine;

namespace Wyrmbinder;

/// <summary>What the framework remembers between starts goes through here.</summary>
public static class PersistentData
{
    static readonly DefaultPersistentData __default = new();

    static PersistentData() => Game.Forgotten += ResetImplementation;

    public static IPersistentData Implementation = __default;

    public static void ResetImplementation() => Implementation = __default;
}

/// <summary>
/// Keeps the values in the preferences. Long numbers and dates are decimal texts there, and a yes is a 1.
/// </summary>
public sealed class DefaultPersistentData : IPersistentData
{
    public float GetFloat(string key, float defaultValue) => Preferences.Get(key, defaultValue);
    public void SetFloat(string key, float value) => Preferences.Set(key, value);
    public int GetInt(string key, int defaultValue) => Preferences.Get(key, defaultValue);
    public void SetInt(string key, int value) => Preferences.Set(key, value);
    public string GetString(string key, string defaultValue) => Preferences.Get(key, defaultValue);
    public void SetString(string key, string value) => Preferences.Set(key, value);

    // Digits only: a negative number reads as the default.
    public long GetLong(string key, long defaultValue) =>
        long.TryParse(Preferences.Get(key, ""), NumberStyles.None, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    public void SetLong(string key, long value) => Preferences.Set(key, value.ToString(CultureInfo.InvariantCulture));

    public DateTime GetUtcDate(string key) => ToDate(GetLong(key, 0));
    public void SetUtcDate(string key, DateTime value) => SetLong(key, value.Ticks);

    public bool GetBool(string key, bool defaultValue) => GetInt(key, defaultValue ? 1 : 0) == 1;
    public void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public bool HasKey(string key) => Preferences.Has(key);
    public void DeleteAll() => Preferences.DeleteAll();
    public void DeleteKey(string key) => Preferences.Delete(key);
    public void Save() => Preferences.Save();

    /// <summary>A count that is no date, as a damaged entry may hold, is the first of all dates.</summary>
    internal static DateTime ToDate(long ticks) => new(ticks >= 0 && ticks <= DateTime.MaxValue.Ticks ? ticks : 0, DateTimeKind.Utc);
}
