/*
 * Keeps pixels as four bytes each, row by row, and packs them into a PNG. The indexer turns
 * colours from 0 to 1 into bytes. ToPng writes the signature, then header, data and end through
 * WritePart, which frames each with its length and the checksum from Check.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;
using System.Text;

namespace Workshop;

/// <summary>A picture in memory: red, green, blue and alpha from the top left, and how it becomes a PNG file.</summary>
sealed class Picture(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Bytes { get; } = new byte[width * height * 4];

    public Vector4 this[int x, int y]
    {
        set
        {
            // Clamping keeps the casts within a byte, and the half makes them round: 0.5 becomes
            // 128, 1 becomes 255.
            value = Vector4.Clamp(value, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
            var at = (y * Width + x) * 4;
            (Bytes[at], Bytes[at + 1], Bytes[at + 2], Bytes[at + 3]) = ((byte)value.X, (byte)value.Y, (byte)value.Z, (byte)value.W);
        }
    }

    public byte[] ToPng()
    {
        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), Height);
        (header[8], header[9]) = (8, 6);
        WritePart(file, "IHDR", header);
        using var packed = new MemoryStream();
        // Must be disposed before packed is read, since that writes the last compressed bytes.
        using (var lines = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            for (var y = 0; y < Height; y++)
            {
                // Each row starts with its filter type; 0 leaves the bytes as they are.
                lines.WriteByte(0);
                lines.Write(Bytes, y * Width * 4, Width * 4);
            }
        WritePart(file, "IDAT", packed.ToArray());
        WritePart(file, "IEND", []);
        return file.ToArray();
    }

    static void WritePart(Stream file, string kind, byte[] content)
    {
        // The checksum covers kind and content, but the length counts content alone.
        byte[] part = [.. Encoding.ASCII.GetBytes(kind), .. content];
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
        file.Write(number);
        file.Write(part);
        BinaryPrimitives.WriteUInt32BigEndian(number, Check(part));
        file.Write(number);
    }

    static uint Check(byte[] part)
    {
        var sum = uint.MaxValue;
        foreach (var b in part)
        {
            sum ^= b;
            // The bracket is all ones if the lowest bit is set, else 0, so the polynomial goes in
            // without a branch.
            for (var bit = 0; bit < 8; bit++) sum = (sum >> 1) ^ (0xEDB88320 & (0 - (sum & 1)));
        }
        return ~sum;
    }
}
