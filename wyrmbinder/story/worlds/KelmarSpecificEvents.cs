using Engine;

namespace Wyrmbinder;

/// <summary>The beats of the sea world's story. Clips, quests and cut-scenes call them by name.</summary>
/// <remarks>
/// They move what <see cref="KelmarThings"/> lists, and skip what is gone. Besides the one with the settings, one stands on the
/// magic stones, one on the skull, and one on the sea battle: some beats concern the object that hears them.
/// </remarks>
public sealed partial class KelmarSpecificEvents : Component
{
    static KelmarThings Things => KelmarThings.Instance;

    public void AddWaterSplash()
    {
        if (WorldGame.Instance.CurrentFishingSpot is { } spot)
            EffectsManager.Instance.AddWaterSplash(spot.GetFishingBobber().Owner.Position);
    }

    /// <summary>A fish bites.</summary>
    public void AddFishingWaterSplash()
    {
        AddWaterSplash();
        WorldGame.Instance.FishingHUD?.Bite();
        WorldGame.Instance.CurrentFishingSpot?.Jolt(0.08f);
        GameAudioManager.Instance.PlaySoundRange("water_splash", 8);
    }
}
