using System.Runtime.CompilerServices;
using Xunit.Sdk;

namespace Tests;

static class Expect
{
    /// <summary>Compares several values at once, and names those that are wrong.</summary>
    public static void All<T>(T expected, T actual, [CallerArgumentExpression(nameof(actual))] string values = "") where T : ITuple
    {
        var (names, wrong) = (NamesIn(values), new List<string>());
        for (var i = 0; i < actual.Length; i++)
        {
            try { Assert.Equal(expected[i], actual[i]); }
            catch (XunitException difference) { wrong.Add($"{(names.Count == actual.Length ? names[i] : $"Value {i + 1}")}: {difference.Message}"); }
        }
        if (wrong.Count > 0) Assert.Fail(string.Join('\n', wrong));
    }

    /// <summary>What stands between the commas of "(page.IsOpen, Price(gold, gems), text)".</summary>
    static List<string> NamesIn(string tuple)
    {
        var (names, depth, start) = (new List<string>(), 0, 1);
        for (var i = 0; i < tuple.Length; i++)
        {
            if (tuple[i] is '(' or '[' or '{') depth++;
            if (tuple[i] is ')' or ']' or '}') depth--;
            if (depth > 1 || (depth == 1 && tuple[i] != ',')) continue;
            names.Add(tuple[start..i].Trim());
            start = i + 1;
        }
        return names;
    }
}
