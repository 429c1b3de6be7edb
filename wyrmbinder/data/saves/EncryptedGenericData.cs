using System.Security.Cryptography;

namespace Wyrmbinder;

/// <summary>
/// Keeps the small things of a saved game illegible, so that nobody gives himself gold with a text editor. Every game has a
/// key of its own; it stands in the file too, wrapped with a key that all games know.
/// </summary>
static class EncryptedGenericData
{
    const int WrappedLength = 16;

    static readonly Dictionary<string, string> encodedKeys = [];
    static TextCipher? bfForData;

    static TextCipher Cipher => bfForData ??= Initialize();

    public static string GetEncryptedGenericData(string key, string defaultValue)
    {
        if (!DataManager.HasGenericData(key))
            return Cipher.Decipher(DataManager.GetGenericDataInternal(GetEncodedKey(key), Cipher.Encipher(defaultValue)));

        // An entry from before there were ciphers moves over, unless a newer one is there.
        var value = DataManager.GetGenericDataInternal(key, defaultValue);
        DataManager.DeleteGenericData(key);
        DataManager.GetGenericDataInternal(GetEncodedKey(key), Cipher.Encipher(value));
        return value;
    }

    public static void SetEncryptedGenericData(string key, string value) =>
        DataManager.SetGenericDataInternal(GetEncodedKey(key), Cipher.Encipher(value));

    public static string GetEncodedKey(string key)
    {
        if (!encodedKeys.TryGetValue(key, out var encoded)) encodedKeys[key] = encoded = Cipher.Encipher(key);
        return encoded;
    }

    /// <summary>Forgets the key of the game that was in the file.</summary>
    public static void DeleteAll()
    {
        encodedKeys.Clear();
        bfForData = null;
    }

    static TextCipher Initialize()
    {
        var master = new TextCipher(Convert.FromHexString(SaveKeys.Master));
        var wrapped = DataManager.GetGenericDataInternal(SaveKeys.KeyString, SaveKeys.NoKeyYet);
        if (wrapped.Length != WrappedLength)
        {
            wrapped = master.Encipher(RandomNumberGenerator.GetBytes(WrappedLength / 2));
            DataManager.SetGenericDataInternal(SaveKeys.KeyString, wrapped);
        }
        return new(master.DecipherBytes(wrapped));
    }
}
