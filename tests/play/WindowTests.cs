/*
 * Checks how the game starts and ends as a real program. Failed starts run through Complaint or
 * straight through LastLineOf, in a process of their own that must leave with code 1 and an error
 * line. Tests with a window either play inside the test process through PlayedGame, or let
 * OpenByHand start a second process that takes its orders from standard input, so that it can be
 * killed or lose its window while the test goes on. Tests that need a screen are skipped when
 * PlayedAttribute.NoScreen gives a reason.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Text;
using Engine;
using Wyrmbinder;

namespace Tests;

public partial class WindowTests
{
    static string Program(string folder) => Path.Combine(folder, "wyrmbinder-game.dll");

    /// <summary>Starts the real program without a screen, and returns the one line that it ends with.</summary>
    static string Complaint(string program, string scene = "preloader", params (string Name, string Value)[] variables)
    {
        var start = new ProcessStartInfo("dotnet", [program, scene]) { RedirectStandardOutput = true, RedirectStandardError = true };
        (start.Environment["DISPLAY"], start.Environment["WYRMBINDER_DATA"]) = ("", Path.GetTempPath());
        // These come after the defaults and so replace them: the pair ("DISPLAY", ":none") wins
        // over the empty DISPLAY.
        foreach (var (name, value) in variables) start.Environment[name] = value;
        return LastLineOf(start);
    }

    static string LastLineOf(ProcessStartInfo start)
    {
        using var game = Process.Start(start)!;
        // Reading to the end comes before the wait, because a child whose error pipe is full would
        // block and never exit.
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal((1, ""), (game.ExitCode, game.StandardOutput.ReadToEnd()));
        Assert.Matches(@"^error: .*\n$", said);
        return said;
    }

    /// <summary>
    /// DISPLAY is empty in all three rows, so the expected words also show that these complaints
    /// come ahead of the one about the missing screen. Nothing can be created below /dev/null,
    /// since it is no folder.
    /// </summary>
    [Theory]
    [InlineData("Atlantis", "DISPLAY", "", "no scene")]
    [InlineData("Frisel", "WYRMBINDER_SAVE_KEY", "not a key", "WYRMBINDER_SAVE_KEY")]
    [InlineData("Frisel", "WYRMBINDER_DATA", "/dev/null/saves", "folder for saved games")]
    public void WhatKeepsTheGameFromStartingIsSaidInOneLine(string scene, string variable, string value, string word) =>
        Assert.Contains(word, Complaint(Program(AppContext.BaseDirectory), scene, (variable, value)));

    [Fact]
    public void TooFewFilesAreNoticedBeforeTheyRunOut()
    {
        if (!OperatingSystem.IsLinux()) return;
        // The shell lowers its own limit to 64 open files, and exec then puts dotnet in its place,
        // so the limit is inherited and the exit code is the game's. The argument after the script
        // arrives as $0.
        var start = new ProcessStartInfo("sh", ["-c", "ulimit -n 64; exec dotnet \"$0\"", Program(AppContext.BaseDirectory)])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        start.Environment["DISPLAY"] = "";
        Assert.Contains("ulimit -n", LastLineOf(start));
    }

    [Fact]
    public void WhoSeesNoTerminalIsToldOnTheScreen()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var game = new TestGame();
        var tool = Path.Combine(game.Folder, "zenity");
        // This script plays the part of zenity: its empty loop leaves text at the last argument,
        // which it writes to a file beside itself.
        File.WriteAllText(tool, "#!/bin/sh\nfor text; do :; done\necho $text > $0.said\n");
        File.SetUnixFileMode(tool, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        // The test's folder comes first in PATH, so this zenity is found before an installed one.
        var said = Complaint(Program(AppContext.BaseDirectory), "Atlantis",
            ("DISPLAY", ":none"), ("PATH", $"{game.Folder}:{Environment.GetEnvironmentVariable("PATH")}"));
        Assert.Equal(said, "error: " + File.ReadAllText(tool + ".said"));
    }

    [Fact]
    public void WithoutAScreenTheGameSaysWhatToDo()
    {
        if (OperatingSystem.IsLinux()) Assert.Contains("./play", Complaint(Program(AppContext.BaseDirectory)));
    }

    [Fact]
    public void ADamagedHeadStartKeepsNobodyFromPlaying()
    {
        if (!OperatingSystem.IsLinux()) return;
        using var game = new TestGame();
        var list = Path.Combine(game.Folder, "head-start");
        string Start() => Complaint(Program(AppContext.BaseDirectory), variables: ("WYRMBINDER_DATA", game.Folder));
        Start();
        var names = File.ReadAllText(list, Encoding.Latin1);
        Assert.Contains(", Version=", names);
        // Latin1 maps each byte to one character and back, so all but the exchanged commas stays
        // the same, and so does the length.
        File.WriteAllText(list, names.Replace(", Version=", "; Version="), Encoding.Latin1);
        Assert.Contains("./play", Start());
    }

    [Fact]
    public void APackThatIsMissingOrCutShortIsNamed()
    {
        using var copy = new TestGame();
        foreach (var file in Directory.GetFiles(AppContext.BaseDirectory)) File.Copy(file, Path.Combine(copy.Folder, Path.GetFileName(file)));
        var packs = Directory.CreateDirectory(Path.Combine(copy.Folder, "packs")).FullName;
        // Links spare a copy of each pack. Only frisel.pack is left out, so it is the one that the
        // first start misses.
        foreach (var pack in Directory.GetFiles(Pack.Folder))
            if (Path.GetFileName(pack) is var name and not "frisel.pack") File.CreateSymbolicLink(Path.Combine(packs, name), pack);
        Assert.Contains("frisel.pack", Complaint(Program(copy.Folder)));
        File.WriteAllBytes(Path.Combine(packs, "frisel.pack"), File.ReadAllBytes(Path.Combine(Pack.Folder, "frisel.pack"))[..100_000]);
        Assert.Contains("frisel.pack", Complaint(Program(copy.Folder)));
    }

    [Fact]
    public void ThePicturesOfAFightAreLoadedBeforeTheFirstOne()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start("Yard", inWindow: true);
        game.Wait(0.5f);
        var page = UIManager.Instance.GetPage("IngamePage")!.Owner;
        var pictures = page.GetAllBelow<SpriteView>(inactiveToo: true).Select(static view => view.Sprite)
            .Concat(page.GetAllBelow<UINineSlice>(inactiveToo: true).Select(static panel => panel.sprite));
        // The page must still be hidden here, or its pictures might have been loaded by being
        // shown.
        Assert.False(page.IsActive);
        Assert.All(pictures.OfType<Sprite>(), static picture => Assert.True(picture.Sheet.IsLoaded, picture.Name));
    }

    [Fact]
    public void ASignalEndsTheGameLikeClosingItsWindow()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start("Frisel", inWindow: true);
        // Without an option kill sends SIGTERM, here to the test process itself, in which the game
        // runs. If the game did not catch it, the whole test run would end.
        Process.Start("kill", [$"{Environment.ProcessId}"]).WaitForExit();
        game.Until(() => Game.IsQuitting);
    }

    /// <summary>A real window that plays for a moment, and then stands still for as long as nobody says anything.</summary>
    static Process OpenByHand(string soundServer = "")
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, ["exec", typeof(WindowTests).Assembly.Location, "by-hand", "Yard"])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        };
        if (soundServer != "") start.Environment["PULSE_SERVER"] = soundServer;
        var game = Process.Start(start)!;
        game.StandardInput.WriteLine("wait 0.1");
        // The loop also stops at the end of the stream, so a game that dies early does not hang
        // the test.
        while (game.StandardOutput.ReadLine() is { } line && !line.Contains("played")) { }
        return game;
    }

    [Fact]
    public void AGameThatHangsEndsAllTheSame()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = OpenByHand();
        Process.Start("kill", [$"{game.Id}"]).WaitForExit();
        var ends = game.WaitForExit(TimeSpan.FromSeconds(30));
        // The answer is already stored in ends, so this kill cannot make the test pass; it only
        // clears away a game that still hangs.
        game.Kill();
        Assert.True(ends);
    }

    [Fact]
    public async Task TheGameDoesNotWaitForItsSound()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        if (!OperatingSystem.IsLinux()) return;
        using var folder = new TestGame();
        var path = Path.Combine(folder.Folder, "server");
        using var deaf = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        deaf.Bind(new UnixDomainSocketEndPoint(path));
        deaf.Listen();
        // Linux's sound library gives up after 30 seconds.
        var asked = deaf.AcceptAsync(TestContext.Current.CancellationToken).AsTask().ContinueWith(static _ => Stopwatch.StartNew(), TestContext.Current.CancellationToken);
        using var game = OpenByHand($"unix:{path}");
        // The watch starts when the game connects to the server that never answers, and is read
        // once the game has played. The bound of 25 seconds lies below the library's 30, so a game
        // that waits for the library to give up fails. If nobody connected, there is nothing to
        // measure.
        if (asked.IsCompletedSuccessfully) Assert.InRange((await asked).Elapsed.TotalSeconds, 0, 25);
        game.Kill();
    }

    [Fact]
    public void AGameWhoseWindowIsTakenAwaySavesAndEnds()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        if (!OperatingSystem.IsLinux()) return;
        using var game = OpenByHand();
        var screen = XOpenDisplay(0);
        // This destroys every child of the root window, the game's among them. XCloseDisplay then
        // sends the requests that are still buffered.
        XDestroySubwindows(screen, XDefaultRootWindow(screen));
        XCloseDisplay(screen);
        // The game stands still until it is told something, so it needs this order to run on and
        // notice the loss.
        game.StandardInput.WriteLine("wait 1");
        var ends = game.WaitForExit(TimeSpan.FromSeconds(30));
        game.Kill();
        Assert.True(ends && game.ExitCode == 1);
    }

    const string X11 = "libX11.so.6";

    [LibraryImport(X11)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(X11)] private static partial int XCloseDisplay(nint display);
    [LibraryImport(X11)] private static partial nuint XDefaultRootWindow(nint display);
    [LibraryImport(X11)] private static partial int XDestroySubwindows(nint display, nuint window);

    /// <summary>
    /// Each side is limited for itself: 1280 by 720 on a screen of 1024 by 768 gives 1024 by 720,
    /// so the proportions may change. A screen of 0 by 0 sets no limit.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1024, 768, 1024, 720)]
    [InlineData(0, 0, 1280, 720)] // a driver that does not say
    public void TheWindowIsNeverLargerThanTheScreen(int wide, int high, int width, int height) =>
        Assert.Equal((width, height), WindowShape.Fit((1280, 720), (wide, high)));

    [Fact]
    public void AFullScreenIsFullTheNextTimeToo()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start("Yard", inWindow: true);
        Preferences.Set("FullScreen", 1);
        game.StartAgain();
        Assert.True(Raylib_cs.Raylib.IsWindowState(Raylib_cs.ConfigFlags.BorderlessWindowMode));
        game.Press(Keyboard.F11);
        // The fallback is 1, so only a stored 0 passes.
        Assert.Equal(0, Preferences.Get("FullScreen", 1));
    }
}
