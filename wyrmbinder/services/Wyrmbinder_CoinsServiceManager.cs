namespace Wyrmbinder;

/// <summary>Offers gems for watching a video. Nobody who shows videos is connected yet, so no world has it.</summary>
public sealed class Wyrmbinder_CoinsServiceManager : Manager<Wyrmbinder_CoinsServiceManager>
{
    public enum SourceType { None = -1, GemsStore, PauseMenu }

    public static Wyrmbinder_CoinsServiceManager? Instance => Get();

    /// <summary>Shows the video that is loaded, for the screen that asked. Nothing while there is none.</summary>
    public Action<SourceType>? LoadedVideo { get; set; }

    /// <summary>There are videos in this game, even if none is ready now. Else no screen speaks of them.</summary>
    public bool IsOffered => IsFreeGemsVideoAvailable() || WyrmbinderDataLoader.Instance.GetConfigValue("video_ads_enabled") > 0;

    public int NumGemsReward => (int)WyrmbinderDataLoader.Instance.GetConfigValue("gems_reward_for_video");

    public bool IsFreeGemsVideoAvailable() => LoadedVideo != null;
    public void OnFreeCoinsSelected(SourceType source) => LoadedVideo?.Invoke(source);
}
