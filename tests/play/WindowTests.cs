using System.Diagnostics;
using Engine;

namespace Tests;

public class WindowTests
{
    [Fact]
    public void WithoutAScreenTheGameSaysWhatToDo()
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "wyrmbinder-game.dll")])
        {
            Environment = { ["DISPLAY"] = "" },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Assert.Matches(@"^error: .*\./play.*\n$", game.StandardError.ReadToEnd());
        game.WaitForExit();
        Assert.Equal((1, ""), (game.ExitCode, game.StandardOutput.ReadToEnd()));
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
