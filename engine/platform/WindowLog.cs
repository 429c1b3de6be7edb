using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Brings the warnings and errors of the window library into the game's log.</summary>
static unsafe class WindowLog
{
    // What the library says when there can be no window: no OpenGL, a too old one, no fitting picture format, no screen.
    static readonly string[] fatal = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545", "GLFW: Error: 65550"];

    public static void Listen()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* values)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)values);
        // A device's own complaints fill a page. The speaker says it in one line.
        if (text.StartsWith("AUDIO: ", StringComparison.Ordinal) || text.StartsWith("miniaudio", StringComparison.Ordinal)) return;
        // After these the library goes on without a window and crashes, so this is the last moment to say it well.
        if (fatal.Any(text.StartsWith)) WindowHost.GiveUp(text[(text.LastIndexOf("Description: ") + 13)..]);
        if (level >= (int)TraceLogLevel.Error) Log.Error(text);
        else Log.Warn(text);
    }
}
