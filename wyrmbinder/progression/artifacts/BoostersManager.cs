/*
 * Shows or hides the scene objects for bought blessings on the hero's armor, sword and shield. All
 * of them are hidden at creation, and each handler then switches its own set only, so several can
 * be seen at once.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Shows on the hero the blessings that he has bought for a fight.</summary>
public sealed class BoostersManager : Component
{
    public SceneObject[] armorPieces = [], shieldPieces = [], swordPieces = [];

    protected override void WhenCreated() => OnDeactivateAllBoostersGfx();

    void OnActivateArmorBoosterGfx(bool activate) => Show(armorPieces, activate);
    void OnActivateSwordBoosterGfx(bool activate) => Show(swordPieces, activate);
    void OnActivateShieldBoosterGfx(bool activate) => Show(shieldPieces, activate);

    void OnDeactivateAllBoostersGfx() => Show([.. armorPieces, .. swordPieces, .. shieldPieces], false);

    static void Show(SceneObject[] pieces, bool shown)
    {
        foreach (var piece in pieces) piece.SetActive(shown);
    }
}
