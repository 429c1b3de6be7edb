using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>Pictures as PNG files.</summary>
public static class Png
{
    /// <summary>Nothing, if the file is none or damaged.</summary>
    public static unsafe Picture? Read(byte[] file)
    {
        WindowLog.Listen();
        var image = Raylib.LoadImageFromMemory(".png", file);
        if (image.Data == null) return null;
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        var picture = new Picture(image.Width, image.Height, new ReadOnlySpan<byte>(image.Data, image.Width * image.Height * 4).ToArray());
        Raylib.UnloadImage(image);
        return picture;
    }

    public static byte[] Write(Picture picture)
    {
        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
        (header[8], header[9]) = (8, 6);
        WritePart(file, "IHDR", header);
        using var packed = new MemoryStream();
        using (var lines = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            for (var y = 0; y < picture.Height; y++)
            {
                lines.WriteByte(0);
                lines.Write(picture.Pixels, y * picture.Width * 4, picture.Width * 4);
            }
        WritePart(file, "IDAT", packed.ToArray());
        WritePart(file, "IEND", []);
        return file.ToArray();
    }

    static void WritePart(Stream file, string kind, byte[] content)
    {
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
            for (var bit = 0; bit < 8; bit++) sum = (sum >> 1) ^ (0xEDB88320 & (0 - (sum & 1)));
        }
        return ~sum;
    }
}
