using Analytics.Core;
using Analytics.Managers.Flurry;

namespace Tests;

public class AnalyticsTests : ServiceTest
{
    readonly ScriptedDevice device = new();

    [Fact]
    public void TheAgentHearsEverythingUntilItsBridgeIsGivenUp()
    {
        Begin();
        var bridge = new FlurryBridgeAndroid(device, "key");
        bridge.SendEvent("began");
        bridge.OnError("fell", "into the sea", "Fall");
        bridge.OnPageView();
        bridge.SetUserID("jory");
        bridge.SetAge(17);
        bridge.Dispose();
        bridge.SendEvent("too late");
        bridge.OnEndSession();
        Assert.Equal(["began", "error fell", "page", "user jory", "age 17"], device.Asked);
    }

    [Theory]
    [InlineData(null, "", "", false)]
    [InlineData("{ not JSON", "", "", false)]
    [InlineData("""{"Android_ApplicationKey": 7, "ReportLocation": "true", "Flurry_Enabled": 1}""", "", "", false)]
    [InlineData("""{"IOS_ApplicationKey": "a", "Android_ApplicationKey": "b", "ReportLocation": true, "Flurry_Enabled": true}""", "a", "b", true)]
    public void OnlyWhatASettingsFileSaysPlainlyIsOn(string? text, string firstKey, string secondKey, bool isOn)
    {
        Begin();
        Directory.CreateDirectory(Played.Folder);
        if (text != null)
            foreach (var name in (string[])["FlurrySettingsResource.json", "AnalyticsManagerSettings.json"])
                File.WriteAllText(Path.Combine(Played.Folder, name), text);

        Assert.Equal(new(firstKey, secondKey, ReportLocation: isOn, false, false), FlurryAnalyticsSettings.Load(Played.Folder));
        Assert.Equal(new(Flurry_Enabled: isOn, false, false, false, false), AnalyticsManagerSettings.Load(Played.Folder));
    }
}
