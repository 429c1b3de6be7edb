using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A part of an open file, which any thread may read bit by bit.</summary>
readonly record struct Stretch(SafeFileHandle File, long Start, long Length)
{
    /// <summary>Fills a span from some place on. False if the file does not give that much.</summary>
    public bool Read(long from, Span<byte> into)
    {
        try { return RandomAccess.Read(File, into, Start + from) == into.Length; }
        catch (IOException) { return false; }
    }

    /// <summary>Reads it all once and keeps nothing: the system has it at hand then, and later readers don't wait for a disk.</summary>
    public void ReadAhead()
    {
        Span<byte> piece = stackalloc byte[32 * 1024];
        for (var at = 0L; at < Length; at += piece.Length) Read(at, piece);
    }
}
