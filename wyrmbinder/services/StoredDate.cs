using System.Globalization;
using Engine;

namespace Wyrmbinder;

/// <summary>Keeps a moment in the preferences, as its ticks in digits.</summary>
static class StoredDate
{
    public static DateTime Now => Game.Host!.UtcNow;

    /// <summary>What can't be read is the first moment of the year 1.</summary>
    public static DateTime Get(string key) =>
        long.TryParse(Preferences.Get(key, ""), NumberStyles.None, CultureInfo.InvariantCulture, out var ticks)
            && ticks <= DateTime.MaxValue.Ticks
            ? new(ticks, DateTimeKind.Utc)
            : default;

    public static void Set(string key, DateTime date) => Preferences.Set(key, date.Ticks.ToString(CultureInfo.InvariantCulture));
}
