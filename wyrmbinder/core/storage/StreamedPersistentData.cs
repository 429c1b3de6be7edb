using Engine;

namespace Wyrmbinder;

/// <summary>
/// Typed values in memory that are read from and written to one binary stream: a list of keys, then the values of each
/// type packed together. A key that gets a value of another type hides the older one until it is deleted.
/// </summary>
public sealed partial class StreamedPersistentData : IPersistentData
{
    enum ValueType : byte { Float, Int, Long, String, Bool }

    readonly record struct Value(string key, ValueType type, int offsetInArray);

    // Values by age; a name's newest entry counts.
    List<Value> values = [];
    Dictionary<string, List<int>> places = [];
    List<float> floatsValues = [];
    List<int> intsValues = [];
    List<long> longsValues = [];
    List<string> stringsValues = [];
    List<bool> boolsValues = [];
    bool isDirty;
    Stream? inputStream, outputStream;

    public bool IsDirty() => isDirty;
    public void SetInputStream(Stream? stream) => inputStream = stream;
    public Stream? GetInputStream() => inputStream;
    public Stream? GetOutputStream() => outputStream;

    public void SetOutputStream(Stream? stream)
    {
        if (stream == outputStream) return;
        (outputStream, isDirty) = (stream, true);
    }

    public float GetFloat(string key, float defaultValue) => Get(floatsValues, key, ValueType.Float, defaultValue);
    public void SetFloat(string key, float value) => Set(floatsValues, key, ValueType.Float, value);
    public int GetInt(string key, int defaultValue) => Get(intsValues, key, ValueType.Int, defaultValue);
    public void SetInt(string key, int value) => Set(intsValues, key, ValueType.Int, value);
    public long GetLong(string key, long defaultValue) => Get(longsValues, key, ValueType.Long, defaultValue);
    public void SetLong(string key, long value) => Set(longsValues, key, ValueType.Long, value);
    public string GetString(string key, string defaultValue) => Get(stringsValues, key, ValueType.String, defaultValue);
    public void SetString(string key, string? value) => Set(stringsValues, key, ValueType.String, value ?? "");
    public bool GetBool(string key, bool defaultValue) => Get(boolsValues, key, ValueType.Bool, defaultValue);
    public void SetBool(string key, bool value) => Set(boolsValues, key, ValueType.Bool, value);
    public DateTime GetUtcDate(string key) => DefaultPersistentData.ToDate(GetLong(key, 0));
    public void SetUtcDate(string key, DateTime value) => SetLong(key, value.Ticks);

    public bool HasKey(string key) => places.ContainsKey(key);

    /// <summary>Removes the newest value of the key. One of another type that it hid is there again.</summary>
    public void DeleteKey(string key)
    {
        isDirty = true;
        if (!places.TryGetValue(key, out var own)) return;
        var gap = own[^1];
        own.RemoveAt(own.Count - 1);
        if (own.Count == 0) places.Remove(key);
        // The others keep their order: when they are read again, it alone tells which value of a key is the newest.
        values.RemoveAt(gap);
        foreach (var all in places.Values)
            for (var i = 0; i < all.Count; i++)
                if (all[i] > gap) all[i]--;
    }

    public void DeleteAll()
    {
        (values, places, isDirty) = ([], [], false);
        (floatsValues, intsValues, longsValues, stringsValues, boolsValues) = ([], [], [], [], []);
    }

    /// <summary>Copies everything into what the framework uses now.</summary>
    public void OverridePersistentData()
    {
        var target = PersistentData.Implementation;
        foreach (var (key, type, at) in values)
            switch (type)
            {
                case ValueType.Float: target.SetFloat(key, floatsValues[at]); break;
                case ValueType.Int: target.SetInt(key, intsValues[at]); break;
                case ValueType.Long: target.SetLong(key, longsValues[at]); break;
                case ValueType.String: target.SetString(key, stringsValues[at]); break;
                case ValueType.Bool: target.SetBool(key, boolsValues[at]); break;
            }
    }

    T Get<T>(List<T> typed, string key, ValueType type, T defaultValue) =>
        places.TryGetValue(key, out var own) && values[own[^1]] is var value && value.type == type
            ? typed[value.offsetInArray] : defaultValue;

    void Set<T>(List<T> typed, string key, ValueType type, T value)
    {
        isDirty = true;
        if (places.TryGetValue(key, out var own) && values[own[^1]].type == type)
        {
            typed[values[own[^1]].offsetInArray] = value;
            return;
        }
        if (own == null) places[key] = own = [];
        own.Add(values.Count);
        values.Add(new(key, type, typed.Count));
        typed.Add(value);
    }
}
