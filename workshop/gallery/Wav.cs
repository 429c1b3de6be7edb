/*
 * Packs float samples into an in-memory WAV file of 16-bit PCM: a 44-byte header, then the
 * samples, clipped and scaled to whole numbers.
 */
using System.Text;
using Engine;

namespace Workshop;

/// <summary>Writes sounds as WAV files, for makers who want to hear them.</summary>
static class Wav
{
    public static byte[] Write(Wave wave) => Write(wave.Interleaved(), wave.Channels.Length);

    /// <param name="samples">Channels side by side.</param>
    public static byte[] Write(float[] samples, int channels)
    {
        var size = samples.Length * 2;
        using var file = new MemoryStream();
        using var to = new BinaryWriter(file, Encoding.ASCII);
        to.Write("RIFF"u8);
        // Counts the bytes after this field: 36 more of the header, and two for each sample.
        to.Write(36 + size);
        to.Write("WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)channels);
        to.Write(Sound.Rate);
        to.Write(Sound.Rate * channels * 2);
        to.Write((short)(channels * 2));
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(size);
        // A peak of 1.2 is held at 1 and becomes 32767, the most a short can hold.
        foreach (var sample in samples) to.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
        return file.ToArray();
    }
}
