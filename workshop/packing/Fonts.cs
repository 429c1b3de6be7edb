using System.Reflection;

namespace Workshop;

/// <summary>
/// Takes the font files out of the package that brings them. Its assembly holds one resource: the length of a table, a
/// version, the table (path, place, length), and after it the files.
/// </summary>
static class Fonts
{
    static readonly Assembly package = Assembly.Load("Avalonia.Fonts.Inter");

    public static IEnumerable<Product> All => ((string[])["Regular", "Bold"]).Select(style =>
        new Product("fonts/inter-" + style.ToLowerInvariant(), package.ManifestModule.ModuleVersionId.ToString(), () => Read($"/Assets/Inter-{style}.ttf")));

    static byte[] Read(string path)
    {
        using var resource = package.GetManifestResourceStream("!AvaloniaResources") ?? throw new InvalidDataException("The font package has no fonts any more.");
        using var reader = new BinaryReader(resource);
        var files = reader.ReadInt32() + sizeof(int);
        if (reader.ReadInt32() != 2) throw new InvalidDataException("The font package has a new format.");
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var (name, place, length) = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());
            if (name != path) continue;
            resource.Position = files + place;
            return reader.ReadBytes(length);
        }
        throw new InvalidDataException($"The font package has no \"{path}\".");
    }
}
