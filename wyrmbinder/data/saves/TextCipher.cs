using System.Text;
using Engine;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Parameters;

namespace Wyrmbinder;

/// <summary>Blowfish, each block by itself: a text always becomes the same digits, so that it can be looked up by them.</summary>
sealed class TextCipher
{
    const int Block = 8;

    readonly BlowfishEngine encipherer = new(), decipherer = new();

    public TextCipher(byte[] key)
    {
        encipherer.Init(true, new KeyParameter(key));
        decipherer.Init(false, new KeyParameter(key));
    }

    public string Encipher(string text)
    {
        if (!Ascii.IsValid(text))
            Log.Error($"\"{text}\" can't be saved as it is. Names and values that are saved have plain English letters.");
        var bytes = new byte[(text.Length + Block - 1) / Block * Block];
        Encoding.ASCII.GetBytes(text, bytes);
        return Encipher(bytes);
    }

    public string Encipher(byte[] bytes) => Convert.ToHexStringLower(Run(encipherer, bytes));

    public string Decipher(string digits) => Encoding.ASCII.GetString(DecipherBytes(digits)).Replace("\0", "");

    public byte[] DecipherBytes(string digits)
    {
        var bytes = new byte[digits.Length / 2];
        // Of damaged digits, what can be read is read.
        Convert.FromHexString(digits, bytes, out _, out _);
        return Run(decipherer, bytes);
    }

    static byte[] Run(BlowfishEngine engine, byte[] bytes)
    {
        for (var at = 0; at + Block <= bytes.Length; at += Block) engine.ProcessBlock(bytes, at, bytes, at);
        return bytes;
    }
}
