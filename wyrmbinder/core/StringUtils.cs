using System.Globalization;

namespace Wyrmbinder;

/// <summary>Numbers and times as texts that are the same in every language.</summary>
public static class StringUtils
{
    /// <summary>Minutes and seconds of a time in seconds, with hundredths if wanted.</summary>
    public static string MillisecondsToTime(float time, bool printCents)
    {
        var t = MathF.Max(time, 0);
        var text = $"{(int)MathF.Floor(t / 60):D2}:{(int)MathF.Floor(t) % 60:D2}";
        return printCents ? $"{text}:{(int)MathF.Floor(t * 100) % 100:D2}" : text;
    }

    /// <summary>Hours and minutes of a time in seconds, with seconds if wanted.</summary>
    public static string MillisecondsToHours(float time, bool printSeconds)
    {
        var t = MathF.Max(time, 0);
        var minutes = (int)MathF.Floor(t / 60);
        var text = $"{minutes / 60:D2}:{minutes % 60:D2}";
        return printSeconds ? $"{text}:{(int)MathF.Floor(t) % 60:D2}" : text;
    }

    public static string FormatGroupSeparator(int number, string separator = ",")
    {
        var format = (NumberFormatInfo)CultureInfo.InvariantCulture.NumberFormat.Clone();
        (format.NumberDecimalDigits, format.NumberGroupSeparator) = (0, separator);
        return number.ToString("n", format);
    }
}
