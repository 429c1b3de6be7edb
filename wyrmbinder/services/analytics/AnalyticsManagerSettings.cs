using Analytics.Utils;

namespace Analytics.Core;

/// <summary>Whom the publisher wants to count. The game has one provider, and starts it whatever this says.</summary>
public sealed record AnalyticsManagerSettings(
    bool Flurry_Enabled, bool Google_Enabled, bool Localytics_Enabled, bool GameAnalytics_Enabled, bool Engine_Enabled)
{
    public static AnalyticsManagerSettings Load(string folder)
    {
        var file = new SettingsFile(folder, nameof(AnalyticsManagerSettings));
        return new(file.IsOn(nameof(Flurry_Enabled)), file.IsOn(nameof(Google_Enabled)), file.IsOn(nameof(Localytics_Enabled)),
            file.IsOn(nameof(GameAnalytics_Enabled)), file.IsOn(nameof(Engine_Enabled)));
    }
}
