using System.Text.Json;
using Engine;
using Wyrmbinder.Publisher;

namespace Analytics.Managers.Flurry;

/// <summary>The publisher's key for the agent, and what it may report. Unless a file beside the game says otherwise, nothing.</summary>
public sealed record FlurryAnalyticsSettings(string Android_ApplicationKey, bool ReportLocation, bool CrashReporting, bool EnableFlurryLog)
{
    public static FlurryAnalyticsSettings Load()
    {
        var path = Path.Combine(Folders.Game, "FlurrySettingsResource.json");
        var said = File.Exists(path) ? Json.ObjectIn(File.ReadAllText(path)) : null;
        return new(said?[nameof(Android_ApplicationKey)].OnlyText ?? "",
            IsOn(nameof(ReportLocation)), IsOn(nameof(CrashReporting)), IsOn(nameof(EnableFlurryLog)));

        bool IsOn(string name) => said?[name]?.GetValueKind() == JsonValueKind.True;
    }
}
