using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>A last word on the screen, for who has started the game from an icon and sees no terminal.</summary>
static partial class Notice
{
    const int Columns = 60;

    // What the desktops of Linux have for it. It stays when the game has ended.
    static readonly string[][] tools =
    [
        ["zenity", "--error", "--no-markup", "--title", WindowHost.Title, "--text"],
        ["kdialog", "--title", WindowHost.Title, "--error"],
        ["xmessage", "-center", "-title", WindowHost.Title],
    ];

    public static void Show(string text)
    {
        const uint StopSign = 0x10;
        if (OperatingSystem.IsWindows()) MessageBoxW(0, text, WindowHost.Title, StopSign);
        if (!OperatingSystem.IsLinux() || !Console.IsErrorRedirected || !HasScreen) return;
        var lines = Wrap(text);
        try
        {
            if (!Array.Exists(tools, tool => Start([.. tool, lines]))) ShowOwn(lines);
        }
        catch (IOException) { } // Where no more files can be opened, the terminal has to do.
    }

    static bool HasScreen => Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };

    static bool Start(string[] words)
    {
        try
        {
            using var tool = Process.Start(words[0], words[1..]);
            return true;
        }
        catch (Win32Exception) { return false; }
    }

    /// <summary>A small window, unless it is the lack of one that has to be told.</summary>
    static void ShowOwn(string text)
    {
        const int Size = 20, Margin = 30, Seconds = 60;
        if (Game.Host != null) return;
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitWindow(Columns * Size * 2 / 3 + 2 * Margin, (text.Count('\n') + 1) * Size * 6 / 5 + 2 * Margin, WindowHost.Title);
        Raylib.SetTargetFPS(20);
        while (!Raylib.WindowShouldClose() && Raylib.GetTime() < Seconds)
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.Black);
            Raylib.DrawText(text, Margin, Margin, Size, Color.RayWhite);
            Raylib.EndDrawing();
        }
        Raylib.CloseWindow();
    }

    static string Wrap(string text)
    {
        var (lines, length) = ("", 0);
        foreach (var word in text.Split(' '))
        {
            if (length > 0 && length + word.Length > Columns) (lines, length) = (lines + "\n", 0);
            lines += length > 0 ? " " + word : word;
            length += word.Length + 1;
        }
        return lines;
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
