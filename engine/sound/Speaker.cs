using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Brings the mix to the ears. Without a device the game is silent, and sounds still take their time.</summary>
static unsafe partial class Speaker
{
    /// <summary>Milliseconds after which a device that asks for nothing, or does not close, is taken for gone.</summary>
    const int Patience = 1000;

    /// <summary>Opens and closes the device, one after the other.</summary>
    static Task device = Task.CompletedTask;
    static readonly float[] piece = new float[Limiter.Piece * 2];
    static Limiter limiter = new();
    static int taken;
    static AudioStream stream;
    static volatile bool isOpen;
    static double owed;
    static bool stoodStill;
    static long askedAt;

    public static Mixer Mixer { get; } = new();

    /// <summary>The game goes on meanwhile: a sound server may take long to answer, or never do so.</summary>
    public static void Open()
    {
        QuietTheSystem();
        AskForALongerBuffer();
        device = device.ContinueWith(static _ => OpenDevice(), TaskScheduler.Default);
    }

    static void OpenDevice()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Info("There is no sound device: the game is silent.");
            return;
        }
        (limiter, taken, askedAt) = (new(), piece.Length, Environment.TickCount64);
        stream = Raylib.LoadAudioStream(Sound.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        isOpen = true;
    }

    /// <summary>Lets time pass for the sounds where no device does.</summary>
    public static void Advance(float seconds)
    {
        if (isOpen && Environment.TickCount64 - Volatile.Read(ref askedAt) < Patience) return;
        // The first frame after a pause is as long as the pause was.
        if (!stoodStill) owed += (double)seconds * Sound.Rate;
        stoodStill = false;
        var frames = (int)owed;
        owed -= frames;
        if (Mixer.Recording is { } recording) recording.Take(Mixer, frames);
        else Mixer.Skip(frames);
    }

    /// <summary>Holds all sounds while the game stands still.</summary>
    public static void Pause() => Mixer.IsPaused = true;

    public static void Resume() => (Mixer.IsPaused, stoodStill) = (false, true);

    public static void Close()
    {
        // A device whose sound server has ended waits for it for ever, and the game must not wait along.
        device = device.ContinueWith(static _ => CloseDevice(), TaskScheduler.Default);
        device.Wait(Patience);
        (owed, stoodStill) = (0, false);
        Mixer.Clear();
    }

    static void CloseDevice()
    {
        if (!isOpen) return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        isOpen = false;
    }

    // The device's thread calls this some hundred times a second, for any number of frames.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        Volatile.Write(ref askedAt, Environment.TickCount64);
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

    // The device would ask Linux's sound server for less than a frame, which runs dry on a busy machine. The player's own wish holds.
    static void AskForALongerBuffer()
    {
        if (OperatingSystem.IsLinux()) SetVariable("PULSE_LATENCY_MSEC", "60", overwrite: 0);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int overwrite);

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
