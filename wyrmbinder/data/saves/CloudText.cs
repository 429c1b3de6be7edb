using System.Globalization;
using System.IO.Compression;

namespace Wyrmbinder;

/// <summary>A saved game as a text: the seconds of play, "|", and the packed database.</summary>
static class CloudText
{
    const int LargestGame = 16 << 20;

    public static string Write(int seconds, byte[] game)
    {
        using var packed = new MemoryStream();
        using (var packer = new GZipStream(packed, CompressionLevel.Optimal, leaveOpen: true)) packer.Write(game);
        return string.Create(CultureInfo.InvariantCulture,
            $"{seconds}|{Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length)}");
    }

    /// <summary>What comes after a comma is for others.</summary>
    public static int SecondsOf(string text) =>
        text.IndexOf('|') is > 0 and var end && int.TryParse(text[..end].Split(',')[0], CultureInfo.InvariantCulture, out var seconds)
            ? seconds : 0;

    /// <summary>Throws if there is none, or one that is larger than any real one.</summary>
    public static byte[] GameOf(string text)
    {
        using var packed = new MemoryStream(Convert.FromBase64String(text[(text.IndexOf('|') + 1)..]));
        using var unpacker = new GZipStream(packed, CompressionMode.Decompress);
        using var game = new MemoryStream();
        var piece = new byte[1 << 16];
        for (int read; (read = unpacker.Read(piece)) > 0;)
        {
            game.Write(piece, 0, read);
            if (game.Length > LargestGame) throw new InvalidDataException("it is too large");
        }
        return game.ToArray();
    }
}
