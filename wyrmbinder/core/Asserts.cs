using System.Diagnostics;
using System.Runtime.CompilerServices;
using Engine;

namespace Wyrmbinder;

/// <summary>Says where something that must hold did not.</summary>
public static class Asserts
{
    public static void Assert(bool value, string? msg = null, object? context = null,
        [CallerFilePath] string file = "empty", [CallerLineNumber] int line = -1)
    {
        if (value) return;
        Log.Error($"assertion failed @ {Path.GetFileName(file)} ({line})" + (msg == null ? "" : $"\nmessage: {msg}") + (context == null ? "" : $" ({context})"));
        if (Debugger.IsAttached) Debugger.Break();
    }
}
