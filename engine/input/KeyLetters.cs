using System.Runtime.InteropServices;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Tells what is printed on a key. The game knows keys by their place, so that W, A, S and D lie together on every keyboard; but
/// where an English one has its W, a French one has its Z, and that is what its player must be shown.
/// </summary>
public static unsafe partial class KeyLetters
{
    // Keyboards number the keys of a row from left to right.
    static readonly (string Letters, int First)[] rows = [("QWERTYUIOP", 16), ("ASDFGHJKL", 30), ("ZXCVBNM", 44)];
    static readonly nint display = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _) ? XOpenDisplay(0) : 0;

    static readonly Func<int, uint> ask =
        OperatingSystem.IsLinux() ? AskServer : OperatingSystem.IsWindows() ? AskWindows : static number => 0;

    public static string Printed(this Keyboard key) => Printed(key, ask);

    /// <summary>The words with the printed letter wherever they name a key by its place, as in "Hold the boot, or {W}".</summary>
    public static string NamingKeys(this string words) => NamingKeys(words, ask);

    /// <inheritdoc cref="Printed(Keyboard, Func{int, uint})"/>
    internal static string NamingKeys(string words, Func<int, uint> letter) =>
        words.Contains('{', StringComparison.Ordinal) ? KeyInWords().Replace(words, key => Printed((Keyboard)key.Value[1], letter)) : words;

    /// <param name="letter">The one on the key with a number, or 0 if it has none.</param>
    internal static string Printed(Keyboard key, Func<int, uint> letter)
    {
        foreach (var (letters, first) in rows)
            if (letters.IndexOf((char)key) is >= 0 and var place)
                // Keyboards of other alphabets have the English letters beside their own.
                return letter(first + place) is >= 'A' and <= 'Z' and var printed ? $"{(char)printed}" : $"{key}";
        return $"{key}";
    }

    static uint AskWindows(int number)
    {
        const uint toLetter = 1;
        return MapVirtualKeyW((uint)number, toLetter);
    }

    static uint AskServer(int number)
    {
        const uint coreKeyboard = 0x100;
        const int firstNumber = 8, sizeOfState = 32;
        var state = stackalloc byte[sizeOfState];
        if (display == 0 || XkbGetState(display, coreKeyboard, state) != 0) return 0;
        var letter = XkbKeycodeToKeysym(display, (byte)(number + firstNumber), group: state[0], level: 0);
        return letter is >= 'a' and <= 'z' ? char.ToUpperInvariant((char)letter) : 0u;
    }

    [GeneratedRegex("{[A-Z]}")] private static partial Regex KeyInWords();

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XkbGetState(nint display, uint device, byte* state);
    [LibraryImport("libX11.so.6")] private static partial nuint XkbKeycodeToKeysym(nint display, byte key, int group, int level);
    [LibraryImport("user32")] private static partial uint MapVirtualKeyW(uint code, uint kind);
}
