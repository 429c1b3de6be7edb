using System.Reflection;
using Xunit.Sdk;
using Xunit.v3;

namespace Tests;

/// <summary>Plays a test twice: without a window, and in one.</summary>
public sealed class PlayedAttribute : DataAttribute
{
    public static readonly string? NoScreen = Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } ? null : "no screen; ./test makes one";

    public override ValueTask<IReadOnlyCollection<ITheoryDataRow>> GetData(MethodInfo test, DisposalTracker tracker)
    {
        var (headless, window) = (new PlayedGame(inWindow: false), new PlayedGame(inWindow: true));
        tracker.AddRange([headless, window]);
        return new([new TheoryDataRow<PlayedGame>(headless), new TheoryDataRow<PlayedGame>(window) { Skip = NoScreen }]);
    }

    /// <summary>A game can't be written down, only played.</summary>
    public override bool SupportsDiscoveryEnumeration() => false;
}
