using System.Reflection;
using Xunit.Sdk;
using Xunit.v3;

namespace Tests;

/// <summary>Runs a test twice, as its argument "inWindow" says: without a window, and in one.</summary>
public sealed class PlayedAttribute : DataAttribute
{
    public static string? NoScreen { get; } = Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } ? null : "no screen; ./test makes one";

    public override ValueTask<IReadOnlyCollection<ITheoryDataRow>> GetData(MethodInfo test, DisposalTracker tracker) =>
        new([new TheoryDataRow<bool>(false), new TheoryDataRow<bool>(true) { Skip = NoScreen }]);

    public override bool SupportsDiscoveryEnumeration() => true;
}
