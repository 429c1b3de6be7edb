namespace Engine;

/// <summary>A file that a player would miss.</summary>
public static class KeptFile
{
    /// <summary>Gives it its content at once: whoever is stopped halfway leaves the old file whole.</summary>
    public static void Write(string path, Action<Stream> write, bool replaces = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var draft = path + ".new";
        try
        {
            using (var file = File.Create(draft))
            {
                write(file);
                file.Flush(flushToDisk: true);
            }
            File.Move(draft, path, replaces);
        }
        catch
        {
            // Where the disk is full, half a file would take the room that the next try needs.
            File.Delete(draft);
            throw;
        }
    }

    /// <summary>What to call it when it is damaged, so that it takes no other's place.</summary>
    public static string NameAside(string path)
    {
        var number = 1;
        while (File.Exists($"{path}.damaged{number}")) number++;
        return $"{path}.damaged{number}";
    }
}
