/*
 * Keeps named values in memory as boxed objects and brings them to disk as one JSON file. The
 * first access to the entries loads that file; setters and deletions then change only the memory
 * and note whether anything really differs, and Save writes when something does. On disk the
 * values lie in three tables by type, so that a float of 1 does not come back as an int. A file
 * that can't be read is moved aside, and if even that fails, saving is locked.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// Small things to remember from one start to the next, by name. An entry is a whole number, a number or a text; asked for
/// as something else it is not there.
/// </summary>
public static partial class Preferences
{
    const string FileName = "preferences.json";

    static Dictionary<string, object>? entries;
    static bool isChanged, isLocked, hasFailed;

    /// <summary>
    /// Null means not loaded yet, so the file is read at the first question or change, from the
    /// folder that holds at that moment.
    /// </summary>
    static Dictionary<string, object> Entries => entries ??= Load();
    static string Folder => Game.Host?.DataFolder ?? Folders.Data;

    public static int Get(string name, int otherwise) => Find(name, otherwise);
    public static float Get(string name, float otherwise) => Find(name, otherwise);
    public static string Get(string name, string otherwise) => Find(name, otherwise);

    public static void Set(string name, int value) => Put(name, value);
    public static void Set(string name, float value) => Put(name, value);
    public static void Set(string name, string value) => Put(name, value);

    public static bool Has(string name) => Entries.ContainsKey(name);

    public static void Delete(string name) => isChanged |= Entries.Remove(name);

    public static void DeleteAll()
    {
        isChanged |= Entries.Count > 0;
        Entries.Clear();
    }

    /// <summary>
    /// The type must match exactly, with no conversion: after Set("volume", 1), Get("volume", 0.5f)
    /// gives 0.5, for a boxed int is no float.
    /// </summary>
    static T Find<T>(string name, T otherwise) => Entries.TryGetValue(name, out var value) && value is T found ? found : otherwise;

    static void Put(string name, object value)
    {
        // Equals on boxed values compares the type too, so putting 1f over 1 counts as a change
        // and makes the entry a float.
        if (Entries.TryGetValue(name, out var old) && old.Equals(value)) return;
        Entries[name] = value;
        isChanged = true;
    }

    /// <summary>Nothing is written any more until the game starts again, for another one may be writing.</summary>
    public static void StopSaving() => isLocked = true;

    /// <summary>Writes everything to the disk now. The end of the game does so too.</summary>
    public static void Save()
    {
        if (!isChanged || isLocked) return;
        try
        {
            KeptFile.Write(Path.Combine(Folder, FileName),
                static file => JsonSerializer.Serialize(file, new(Pick<int>(), Pick<float>(), Pick<string>()), Json.Default.Content));
            (isChanged, hasFailed) = (false, false);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The failure is told once, until a save succeeds. isChanged stays true, so the next
            // Save tries again.
            if (hasFailed) return;
            hasFailed = true;
            Log.Error($"The preferences could not be saved ({e.Message}). Make room or give yourself the right to write in {Folder}.");
        }
    }

    static Dictionary<string, T> Pick<T>() => Entries.Where(e => e.Value is T).ToDictionary(e => e.Key, e => (T)e.Value);

    static Dictionary<string, object> Load()
    {
        var path = Path.Combine(Folder, FileName);
        var loaded = new Dictionary<string, object>();
        if (!File.Exists(path)) return loaded;
        try
        {
            // A file with the bare word null gives null here, while one of no bytes throws by
            // itself. Both end in the catch below.
            var content = JsonSerializer.Deserialize(File.ReadAllBytes(path), Json.Default.Content)
                ?? throw new JsonException("It is empty.");
            foreach (var (name, value) in content.Whole) loaded[name] = value;
            foreach (var (name, value) in content.Numbers) loaded[name] = value;
            // One null text condemns the whole file: the throw leads to the catch, which drops
            // what was loaded so far.
            foreach (var (name, value) in content.Texts) loaded[name] = value ?? throw new JsonException($"\"{name}\" has no text.");
            return loaded;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            SetAside(path, e.Message);
            return [];
        }
    }

    static void SetAside(string path, string reason)
    {
        try
        {
            var aside = KeptFile.NameAside(path);
            File.Move(path, aside);
            Log.Warn($"{path} can't be read ({reason}). It is now called {Path.GetFileName(aside)}, and the game starts with fresh preferences.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The unreadable file still has the name that Save writes to, and saving would replace
            // it.
            isLocked = true;
            Log.Warn($"{path} can't be read ({reason}) nor renamed ({e.Message}). Preferences will not be kept until you remove it.");
        }
    }

    /// <summary>
    /// Changes not yet saved are lost, and the next access reads the file again.
    /// </summary>
    internal static void Reset() => (entries, isChanged, isLocked, hasFailed) = (null, false, false, false);

    /// <summary>
    /// These names are the keys in the file, and all three are required: rename one, and an
    /// existing file no longer loads and is set aside.
    /// </summary>
    internal sealed record Content(Dictionary<string, int> Whole, Dictionary<string, float> Numbers, Dictionary<string, string> Texts);

    [JsonSourceGenerationOptions(WriteIndented = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
    [JsonSerializable(typeof(Content))]
    sealed partial class Json : JsonSerializerContext;
}
