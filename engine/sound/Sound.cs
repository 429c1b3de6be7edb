using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A sound as it lies in the pack or in memory, read page by page while it plays. Each page can be read without the
/// others, so any moment is as near as the start. Short sounds are kept as they are, long ones in a quarter of the space.
/// </summary>
public sealed class Sound(byte[] bytes)
{
    /// <summary>Frames a second, of all sounds and of what is heard.</summary>
    public const int Rate = 48000;

    /// <summary>Frames that a page adds to the ones before.</summary>
    public const int Page = 2048;

    /// <summary>Frames in a page: it also has one frame before and two after its own, which smooth resampling looks at.</summary>
    public const int Window = Page + 3;

    const int Header = 8, LongSeconds = 10;
    static readonly int packedLine = Unsafe.SizeOf<Foresight>() + (Window + 1) / 2;

    // Where its pages are, if only its header is in memory.
    Stretch? stretch;

    /// <summary>The length in frames.</summary>
    public int Frames { get; } = BinaryPrimitives.ReadInt32LittleEndian(bytes);
    public int Channels { get; } = bytes[4];
    /// <summary>Its end leads into its start, so it does not begin in silence.</summary>
    public bool IsSeamless { get; } = bytes[5] != 0;
    public float Length => (float)Frames / Rate;

    /// <summary>A sound that stays in its file; nothing if it is not whole.</summary>
    internal static Sound? In(Stretch stretch)
    {
        var header = new byte[Header];
        return stretch.Read(0, header) && Announces(header, stretch.Length) ? new(header) { stretch = stretch } : null;
    }

    /// <summary>Reads a page into a window, channels side by side.</summary>
    public void Read(int page, Span<float> window)
    {
        var size = PageSize(Frames, Channels);
        var at = Header + page * size;
        var from = stretch == null ? bytes.AsSpan(at, size) : stackalloc byte[size];
        if (stretch?.Read(at, from) == false) window.Clear();
        else Unpack(from, window);
    }

    void Unpack(ReadOnlySpan<byte> from, Span<float> window)
    {
        if (!IsLong(Frames))
        {
            var samples = MemoryMarshal.Cast<byte, short>(from)[..(Window * Channels)];
            for (var i = 0; i < samples.Length; i++) window[i] = samples[i] / 32768f;
            return;
        }
        for (var channel = 0; channel < Channels; channel++)
        {
            var line = from.Slice(channel * packedLine, packedLine);
            var foresight = MemoryMarshal.Read<Foresight>(line);
            var codes = line[Unsafe.SizeOf<Foresight>()..];
            for (var i = 0; i < Window; i++)
                window[i * Channels + channel] = foresight.Next((i % 2 == 0 ? codes[i / 2] & 15 : codes[i / 2] >> 4) - 8);
        }
    }

    /// <summary>False for bytes that were cut off or never were a sound.</summary>
    public static bool IsWhole(ReadOnlySpan<byte> bytes) => bytes.Length > Header && Announces(bytes, bytes.Length);

    static bool Announces(ReadOnlySpan<byte> header, long size) =>
        header[4] is 1 or 2 && BinaryPrimitives.ReadInt32LittleEndian(header) is > 0 and var frames
        && size == Header + Pages(frames) * (long)PageSize(frames, header[4]);

    /// <summary>Writes samples from -1 to 1, channels side by side.</summary>
    public static byte[] Write(ReadOnlySpan<float> samples, int channels, bool isSeamless)
    {
        var frames = samples.Length / channels;
        var size = PageSize(frames, channels);
        var bytes = new byte[Header + Pages(frames) * size];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, frames);
        (bytes[4], bytes[5]) = ((byte)channels, (byte)(isSeamless ? 1 : 0));

        // A page, and the two frames before it that its first one is foretold from.
        var line = new float[Window + 2];
        for (var page = 0; page < Pages(frames); page++)
            for (var channel = 0; channel < channels; channel++)
            {
                for (var i = 0; i < line.Length; i++)
                {
                    var frame = page * Page + i - 3;
                    if (isSeamless) frame = (frame + frames) % frames;
                    line[i] = frame >= 0 && frame < frames ? samples[frame * channels + channel] : 0;
                }
                var to = bytes.AsSpan(Header + page * size, size);
                if (IsLong(frames)) WritePacked(line, to.Slice(channel * packedLine, packedLine));
                else WritePlain(line, MemoryMarshal.Cast<byte, short>(to)[channel..], channels);
            }
        return bytes;
    }

    static void WritePlain(float[] line, Span<short> to, int channels)
    {
        for (var i = 0; i < Window; i++) to[i * channels] = (short)MathF.Round(Math.Clamp(line[i + 2], -1, 1) * short.MaxValue);
    }

    static void WritePacked(float[] line, Span<byte> to)
    {
        var foresight = Foresight.For(line);
        MemoryMarshal.Write(to, foresight);
        var codes = to[Unsafe.SizeOf<Foresight>()..];
        for (var i = 0; i < Window; i++)
        {
            var code = foresight.Code(line[i + 2]);
            foresight.Next(code);
            codes[i / 2] |= (byte)(code + 8 << (i % 2 * 4));
        }
    }

    static bool IsLong(int frames) => frames > LongSeconds * Rate;
    static int Pages(int frames) => (frames + Page - 1) / Page;
    static int PageSize(int frames, int channels) => channels * (IsLong(frames) ? packedLine : Window * sizeof(short));
}
