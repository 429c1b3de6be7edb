using Engine;

namespace Wyrmbinder;

/// <summary>The beats of the sea world's story. Clips, quests and cut-scenes call them by name.</summary>
public sealed class KelmarSpecificEvents : Component
{
    public void AddWaterSplash()
    {
        if (WorldGame.Instance?.CurrentFishingSpot is { } spot) EffectsManager.Instance?.AddWaterSplash(spot.GetFishingBobber().Owner.Position);
    }

    /// <summary>A fish bites.</summary>
    public void AddFishingWaterSplash()
    {
        AddWaterSplash();
        WorldGame.Instance?.FishingHUD?.Bite();
        WorldGame.Instance?.CurrentFishingSpot?.Jolt(0.08f);
        GameAudioManager.Instance?.PlaySoundRange("water_splash", 8);
    }
}
