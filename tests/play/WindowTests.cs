using System.Diagnostics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class WindowTests
{
    static string Program(string folder) => Path.Combine(folder, "wyrmbinder-game.dll");

    /// <summary>Starts the real program without a screen, and returns the one line that it ends with.</summary>
    static string Complaint(string program, string scene = "preloader", string variable = "DISPLAY", string value = "")
    {
        var start = new ProcessStartInfo("dotnet", [program, scene]) { RedirectStandardOutput = true, RedirectStandardError = true };
        (start.Environment["DISPLAY"], start.Environment["WYRMBINDER_DATA"]) = ("", Path.GetTempPath());
        start.Environment[variable] = value;
        using var game = Process.Start(start)!;
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal((1, ""), (game.ExitCode, game.StandardOutput.ReadToEnd()));
        Assert.Matches(@"^error: .*\n$", said);
        return said;
    }

    [Theory]
    [InlineData("Atlantis", "DISPLAY", "", "no scene")]
    [InlineData("Frisel", "WYRMBINDER_SAVE_KEY", "not a key", "WYRMBINDER_SAVE_KEY")]
    [InlineData("Frisel", "WYRMBINDER_DATA", "/dev/null/saves", "folder for saved games")]
    public void WhatKeepsTheGameFromStartingIsSaidInOneLine(string scene, string variable, string value, string word) =>
        Assert.Contains(word, Complaint(Program(AppContext.BaseDirectory), scene, variable, value));

    [Fact]
    public void WithoutAScreenTheGameSaysWhatToDo()
    {
        if (OperatingSystem.IsLinux()) Assert.Contains("./play", Complaint(Program(AppContext.BaseDirectory)));
    }

    [Fact]
    public void APackThatIsMissingOrCutShortIsNamed()
    {
        using var copy = new TestGame();
        foreach (var file in Directory.GetFiles(AppContext.BaseDirectory)) File.Copy(file, Path.Combine(copy.Folder, Path.GetFileName(file)));
        var packs = Directory.CreateDirectory(Path.Combine(copy.Folder, "packs")).FullName;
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
        var page = UIManager.Instance!.GetPage("IngamePage")!.Owner;
        var pictures = page.GetAllBelow<SpriteView>(inactiveToo: true).Select(static view => view.Sprite)
            .Concat(page.GetAllBelow<UINineSlice>(inactiveToo: true).Select(static panel => panel.sprite));
        Assert.False(page.IsActive);
        Assert.All(pictures.OfType<Sprite>(), static picture => Assert.True(picture.Sheet.IsLoaded, picture.Name));
    }

    [Fact]
    public void ASignalEndsTheGameLikeClosingItsWindow()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start("Frisel", inWindow: true);
        Process.Start("kill", [$"{Environment.ProcessId}"]).WaitForExit();
        game.Until(() => Game.IsQuitting);
    }
}
