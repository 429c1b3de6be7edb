namespace Wyrmbinder;

/// <summary>The copy of the saved game that a platform keeps for the player. No platform is connected yet, so all of it is off.</summary>
public sealed class Wyrmbinder_CloudManager : Manager<Wyrmbinder_CloudManager>
{
    public static bool SKIP_CLOUD_FUNCTIONALITY { get; set; } = true;

    public static Wyrmbinder_CloudManager? Instance => Get();

    /// <summary>The text that was loaded from the platform last.</summary>
    public string androidCloudData { get; set; } = "";

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.KeepAcrossScenes();
    }
}
