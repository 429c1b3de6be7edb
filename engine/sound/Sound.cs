using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A sound as it lies in the pack and in memory: pages of four bits a sample, read one by one while it plays. Each page can
/// be read without the others, so any moment is as near as the start.
/// </summary>
public sealed class Sound(byte[] bytes)
{
    /// <summary>Frames a second, of all sounds and of what is heard.</summary>
    public const int Rate = 48000;

    /// <summary>Frames that a page adds to the ones before.</summary>
    public const int Page = 2048;

    /// <summary>Frames in a page: it also has one frame before and two after its own, which smooth resampling looks at.</summary>
    public const int Window = Page + 3;

    const int Header = 6;
    static readonly int ChannelSize = Unsafe.SizeOf<Foresight>() + (Window + 1) / 2;

    /// <summary>The length in frames.</summary>
    public int Frames { get; } = BinaryPrimitives.ReadInt32LittleEndian(bytes);
    public int Channels { get; } = bytes[4];
    /// <summary>Its end leads into its start, so it does not begin in silence.</summary>
    public bool IsSeamless { get; } = bytes[5] != 0;
    public float Length => (float)Frames / Rate;

    /// <summary>Reads a page into a window, channels side by side.</summary>
    public void Read(int page, Span<float> window)
    {
        for (var channel = 0; channel < Channels; channel++)
        {
            var from = bytes.AsSpan(Header + (page * Channels + channel) * ChannelSize, ChannelSize);
            var foresight = MemoryMarshal.Read<Foresight>(from);
            var codes = from[Unsafe.SizeOf<Foresight>()..];
            for (var i = 0; i < Window; i++)
                window[i * Channels + channel] = foresight.Next((i % 2 == 0 ? codes[i / 2] & 15 : codes[i / 2] >> 4) - 8);
        }
    }

    /// <summary>False for bytes that were cut off or never were a sound.</summary>
    public static bool IsWhole(ReadOnlySpan<byte> bytes) =>
        bytes.Length > Header && bytes[4] is 1 or 2 && BinaryPrimitives.ReadInt32LittleEndian(bytes) is > 0 and var frames
        && bytes.Length == Header + (long)PagesFor(frames) * bytes[4] * ChannelSize;

    /// <summary>Writes samples from -1 to 1, channels side by side.</summary>
    public static byte[] Write(ReadOnlySpan<float> samples, int channels, bool isSeamless)
    {
        var frames = samples.Length / channels;
        var bytes = new byte[Header + PagesFor(frames) * channels * ChannelSize];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, frames);
        (bytes[4], bytes[5]) = ((byte)channels, (byte)(isSeamless ? 1 : 0));

        // A page, and the two frames before it that its first one is foretold from.
        var line = new float[Window + 2];
        for (var at = Header; at < bytes.Length; at += ChannelSize)
        {
            var (page, channel) = Math.DivRem((at - Header) / ChannelSize, channels);
            for (var i = 0; i < line.Length; i++)
            {
                var frame = page * Page + i - 3;
                if (isSeamless) frame = (frame + frames) % frames;
                line[i] = frame >= 0 && frame < frames ? samples[frame * channels + channel] : 0;
            }
            WriteChannel(line, bytes.AsSpan(at, ChannelSize));
        }
        return bytes;
    }

    static int PagesFor(int frames) => (frames + Page - 1) / Page;

    static void WriteChannel(ReadOnlySpan<float> line, Span<byte> to)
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
}
