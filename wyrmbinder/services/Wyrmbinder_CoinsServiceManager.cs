namespace Wyrmbinder;

/// <summary>Offers gems for watching a video. Nobody who shows videos is connected yet, so no world has it.</summary>
public sealed class Wyrmbinder_CoinsServiceManager : Manager<Wyrmbinder_CoinsServiceManager>
{
    public enum SourceType { None = -1, GemsStore, PauseMenu }

    public static Wyrmbinder_CoinsServiceManager? Instance => Get();

    /// <summary>Shows the video that is loaded, for the screen that asked. Nothing while there is none.</summary>
    public Action<SourceType>? LoadedVideo { get; set; }

    public bool IsFreeGemsVideoAvailable() => LoadedVideo != null;
    public void OnFreeCoinsSelected(SourceType source) => LoadedVideo?.Invoke(source);
}
