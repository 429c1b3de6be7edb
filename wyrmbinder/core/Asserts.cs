using System.Diagnostics;
using System.Runtime.CompilerServices;
using Engine;

namespace Wyrmbinder;

/// <summary>Says where something that must hold did not.</summary>
public static class Asserts
{
    public static void Assert(bool value, [CallerFilePath] string file = "empty", [CallerLineNumber] int line = -1)
    {
        if (!value) Fail($"assertion failed @ {Path.GetFileName(file)} ({line})");
    }

    public static void Assert(bool value, string msg, object? context = null,
        [CallerFilePath] string file = "empty", [CallerLineNumber] int line = -1)
    {
        if (!value)
            Fail($"assertion failed @ {Path.GetFileName(file)} ({line})\nmessage: {msg}" + (context == null ? "" : $" ({context})"));
    }

    static void Fail(string text)
    {
        Log.Error(text);
        if (Debugger.IsAttached) Debugger.Break();
    }
}
