using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>On what Jory has laid down beside him: as long as it lies there, it is not on his back.</summary>
/// <param name="arm">"Sword" or "Shield".</param>
sealed class OffHisBack(string arm) : Component
{
    SceneObject? OnHisBack => WorldGame.IfWorld?.Player.BackStuff.Child(arm);

    protected override void WhenEnabled() => OnHisBack?.SetActive(false);
    protected override void WhenDisabled() => OnHisBack?.SetActive(true);

    // He has taken it up again.
    protected override void EachFrame()
    {
        if (WorldGame.IfWorld?.Player is { BackStuff.IsActive: false }) Owner.SetActive(false);
    }
}
