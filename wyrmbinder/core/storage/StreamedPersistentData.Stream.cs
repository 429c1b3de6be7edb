/*
 * Turns the store into one binary stream and back. Save writes a mark, a version, the key entries
 * and then the typed lists; Load reads them in that same order, so the two must change together.
 * The entries point into the typed lists by offset, and their order tells which value of a key is
 * the newest. Load gathers all in locals and swaps them in only after the checks.
 */
using System.Text;
using Engine;

namespace Wyrmbinder;

// The form of the stream. Yes and no are packed, 32 to a word.
public sealed partial class StreamedPersistentData
{
    const uint kMagic = 0xDEADC0DE;
    /// <summary>
    /// Raise it when the form changes: Load empties the store on another version instead of
    /// misreading the bytes.
    /// </summary>
    const byte kVersion = 0;

    /// <summary>Writes everything, if there is something new and somewhere to write.</summary>
    public void Save()
    {
        if (outputStream == null || !isDirty) return;
        // The stream stays open for its owner; disposing the writer only flushes it.
        using var writer = new BinaryWriter(outputStream, Encoding.UTF8, leaveOpen: true);
        writer.Write(kMagic);
        writer.Write(kVersion);
        // Offsets can go out as they are because the typed lists are written whole, with the slots
        // that deleted keys left behind.
        WriteAll(writer, values, value =>
        {
            writer.Write(value.key);
            writer.Write((byte)value.type);
            writer.Write(value.offsetInArray);
        });
        WriteAll(writer, floatsValues, writer.Write);
        WriteAll(writer, intsValues, writer.Write);
        WriteAll(writer, longsValues, writer.Write);
        WriteAll(writer, stringsValues, writer.Write);
        writer.Write(boolsValues.Count);
        // Rounds up to whole words: 33 values take (33 + 31) / 32 = 2, with the last one in bit 0
        // of the second; none take no word.
        for (var word = 0; word < (boolsValues.Count + 31) / 32; word++)
        {
            var bits = 0u;
            for (var bit = 0; bit < 32 && word * 32 + bit < boolsValues.Count; bit++)
                if (boolsValues[word * 32 + bit]) bits |= 1u << bit;
            writer.Write(bits);
        }
        // Comes last, so that a write that throws leaves the store dirty and the next Save tries
        // again.
        isDirty = false;
    }

    /// <summary>Replaces everything by the stream's content. One that breaks off is thrown, and changes nothing.</summary>
    public void Load()
    {
        if (inputStream == null) return;
        using var reader = new BinaryReader(inputStream, Encoding.UTF8, leaveOpen: true);
        if (reader.ReadUInt32() != kMagic)
        {
            Log.Warn("StreamedPersistentData: invalid inputStream");
            DeleteAll();
            return;
        }
        if (reader.ReadByte() != kVersion)
        {
            Log.Warn("StreamedPersistentData: different version");
            DeleteAll();
            return;
        }
        var readValues = ReadAll(reader, () => new Value(reader.ReadString(), (ValueType)reader.ReadByte(), reader.ReadInt32()));
        var floats = ReadAll(reader, reader.ReadSingle);
        var ints = ReadAll(reader, reader.ReadInt32);
        var longs = ReadAll(reader, reader.ReadInt64);
        var strings = ReadAll(reader, reader.ReadString);
        var bools = ReadBools(reader);
        // Indexed by ValueType, so the order here must be that of the enum.
        int[] counts = [floats.Count, ints.Count, longs.Count, strings.Count, bools.Count];
        var readPlaces = new Dictionary<string, List<int>>();
        for (var i = 0; i < readValues.Count; i++)
        {
            var (key, type, offset) = readValues[i];
            // Get and Set index the typed lists without a check of their own, so a bad type or
            // offset has to be stopped here.
            if ((int)type >= counts.Length || offset < 0 || offset >= counts[(int)type])
                throw new InvalidDataException($"\"{key}\" has no value in the stream.");
            // Places are added in stream order, which leaves the newest last, where Get looks.
            if (!readPlaces.TryGetValue(key, out var own)) readPlaces[key] = own = [];
            own.Add(i);
        }
        (values, places, isDirty) = (readValues, readPlaces, false);
        (floatsValues, intsValues, longsValues, stringsValues, boolsValues) = (floats, ints, longs, strings, bools);
    }

    static void WriteAll<T>(BinaryWriter writer, List<T> all, Action<T> write)
    {
        writer.Write(all.Count);
        foreach (var one in all) write(one);
    }

    // Grows as it reads: a damaged count must not ask for memory that the stream can't fill.
    static List<T> ReadAll<T>(BinaryReader reader, Func<T> read)
    {
        var count = reader.ReadInt32();
        var all = new List<T>();
        for (var i = 0; i < count; i++) all.Add(read());
        return all;
    }

    static List<bool> ReadBools(BinaryReader reader)
    {
        var count = reader.ReadInt32();
        var bools = new List<bool>();
        for (var word = 0u; bools.Count < count;)
        {
            // A new word is due at 0, 32, 64 and so on, as Save packed them, lowest bit first.
            if (bools.Count % 32 == 0) word = reader.ReadUInt32();
            bools.Add((word >> bools.Count % 32 & 1) != 0);
        }
        return bools;
    }
}
