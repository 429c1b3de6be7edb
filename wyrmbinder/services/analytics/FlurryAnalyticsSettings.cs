using Analytics.Utils;

namespace Analytics.Managers.Flurry;

/// <summary>The publisher's keys for the agent, and what it may report. Unless a file says otherwise, nothing.</summary>
public sealed record FlurryAnalyticsSettings(
    string IOS_ApplicationKey, string Android_ApplicationKey, bool ReportLocation, bool CrashReporting, bool EnableFlurryLog)
{
    public static FlurryAnalyticsSettings Load(string folder)
    {
        var file = new SettingsFile(folder, "FlurrySettingsResource");
        return new(file.Text(nameof(IOS_ApplicationKey)), file.Text(nameof(Android_ApplicationKey)),
            file.IsOn(nameof(ReportLocation)), file.IsOn(nameof(CrashReporting)), file.IsOn(nameof(EnableFlurryLog)));
    }
}
