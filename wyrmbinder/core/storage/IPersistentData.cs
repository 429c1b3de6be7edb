namespace Wyrmbinder;

/// <summary>Typed values under names, wherever they are kept.</summary>
public interface IPersistentData
{
    float GetFloat(string key, float defaultValue);
    void SetFloat(string key, float value);
    int GetInt(string key, int defaultValue);
    void SetInt(string key, int value);
    long GetLong(string key, long defaultValue);
    void SetLong(string key, long value);
    string GetString(string key, string defaultValue);
    void SetString(string key, string value);
    DateTime GetUtcDate(string key);
    void SetUtcDate(string key, DateTime value);
    bool GetBool(string key, bool defaultValue);
    void SetBool(string key, bool value);
    bool HasKey(string key);
    void DeleteAll();
    void DeleteKey(string key);
    /// <summary>Setters don't write to the device; this does.</summary>
    void Save();
}
