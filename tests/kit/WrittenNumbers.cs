/*
 * Splits a text at spaces and hyphens and builds each number in one running value, which a local
 * function stores and resets. "Two hundred and twelve" goes 2, 200, 200, 212.
 */
namespace Tests;

/// <summary>Reads numbers that are written out: "two hundred and twelve".</summary>
static class WrittenNumbers
{
    static readonly string[] units =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen", "fifteen",
        "sixteen", "seventeen", "eighteen", "nineteen",
    ], tens = ["", "", "twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    /// <summary>All that a text has, in order. An "a" counts before a hundred only.</summary>
    public static List<int> In(string text)
    {
        var (numbers, current) = (new List<int>(), (int?)null);
        foreach (var word in text.ToLowerInvariant().Split([' ', '-']))
        {
            var bare = word.Trim('.', ',', '!', '?', '"');
            // Null means that no number is open, so a "zero" still counts as one.
            if (Array.IndexOf(units, bare) is >= 0 and var unit) current = (current ?? 0) + unit;
            else if (Array.IndexOf(tens, bare) is > 1 and var ten) current = (current ?? 0) + 10 * ten;
            else if (bare == "hundred") current = Math.Max(1, current ?? 1) * 100;
            else if (bare != "and" || current == null) End();
            // Punctuation closes a number too: "two, three" gives 2 and 3, not 5.
            if (bare != word) End();
        }
        End();
        return numbers;

        void End()
        {
            if (current is { } number) numbers.Add(number);
            current = null;
        }
    }
}
