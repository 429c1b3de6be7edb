namespace Wyrmbinder;

/// <summary>What all who show rewarded videos have in common. By itself it has none.</summary>
public class VideoAdsManager : Service<VideoAdsManager>
{
    public string placementId = "rewardedVideo";

    public static void Log(string text) => Engine.Log.Info("### VideoAdsManager - " + text);

    public virtual void RequestVideoAd() { }
    public virtual bool AreVideoAdsAvailable() => false;
}
