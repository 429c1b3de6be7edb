namespace Wyrmbinder;

/// <summary>Numbers as texts, each written once: a fight shows the same ones again and again.</summary>
public static class Numerals
{
    const int Largest = 999;

    static readonly string?[] written = new string?[2 * Largest + 1];

    public static string Of(int number) => number is < -Largest or > Largest ? $"{number}" : written[number + Largest] ??= $"{number}";
}
