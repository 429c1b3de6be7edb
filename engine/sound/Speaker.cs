using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Brings the mix to the ears. Without a device the game is silent, and sounds still take their time.</summary>
static unsafe class Speaker
{
    static readonly float[] piece = new float[Limiter.Piece * 2];
    static Limiter limiter = new();
    static int taken;
    static AudioStream stream;
    static bool isOpen;
    static double owed;

    public static Mixer Mixer { get; } = new();

    public static void Open()
    {
        QuietTheSystem();
        // The device's own complaints would fill a page. One line says it all.
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        isOpen = Raylib.IsAudioDeviceReady();
        if (!isOpen)
        {
            Log.Info("There is no sound device: the game is silent.");
            return;
        }
        (limiter, taken) = (new(), piece.Length);
        stream = Raylib.LoadAudioStream(Sound.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Lets time pass for the sounds where no device does.</summary>
    public static void Advance(float seconds)
    {
        if (isOpen) return;
        owed += (double)seconds * Sound.Rate;
        var frames = (int)owed;
        owed -= frames;
        Mixer.Skip(frames);
    }

    /// <summary>Holds all sounds while the game stands still.</summary>
    public static void Pause() => Mixer.IsPaused = true;

    public static void Resume() => Mixer.IsPaused = false;

    public static void Close()
    {
        if (isOpen)
        {
            Raylib.UnloadAudioStream(stream);
            Raylib.CloseAudioDevice();
        }
        (isOpen, owed) = (false, 0);
        Mixer.Clear();
    }

    // The device's thread calls this some hundred times a second, for any number of frames.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var rest = new Span<float>(buffer, (int)frames * 2);
        while (!rest.IsEmpty)
        {
            if (taken == piece.Length)
            {
                Mixer.Mix(piece);
                limiter.Pass(piece);
                taken = 0;
            }
            var count = Math.Min(rest.Length, piece.Length - taken);
            piece.AsSpan(taken, count).CopyTo(rest);
            rest = rest[count..];
            taken += count;
        }
    }

    // Where there is no sound card, Linux's sound library prints its search for one.
    static void QuietTheSystem()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }
}
