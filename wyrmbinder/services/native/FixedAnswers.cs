namespace Wyrmbinder;

// What can be asked of every platform, and has the same answer on all that the game runs on.

public static partial class PluginsUtils
{
    public static string GetAndroidMainActivity() => "";
    public static string GetAndroidAdvertisingId() => "";
    public static string GetAndroidId() => "";
    public static string GetIosAppId() => "";
    public static string GetIosIdfa() => "";
    public static string GetIosIdentifierForVendor() => "";
    public static string GetIosRateItUrl() => "";
    public static string GetIosFacebookAppId() => "";
    public static bool IsIosDeviceJailbroken() => false;
    public static bool IsIphoneX() => false;
    public static void ShowCorporateInfo() { }
}

public static partial class PVUtilsBindings
{
    public static bool IsMassiveTestBuild() => false;
    public static string GetUniqueDeviceId() => "";
    public static void ShowCorporateInfo() { }
    public static void ShowMoreGames() { }
}

/// <summary>The system has no question for a rating of its own.</summary>
public static class SKReviewManager
{
    public static bool CanShowRequestReview() => false;
    public static void RequestReview() { }
}

/// <summary>The system has no videos of its own.</summary>
public static class CoinsServiceBindings
{
    public static bool AreVideoAdsAvailable() => false;
    public static int GetFreeCoinsReward() => 50;
    public static void SetDialogLocalizedText(int type, string text) { }
    public static void Show_noDialogAtEnd() { }
    public static void Show_withDialogAtEnd() { }
}
