using Engine;

namespace Wyrmbinder;

/// <summary>Takes the weapon, if there is one, out of a minion's hand while it flies.</summary>
public sealed class MinionGfxHider : Component
{
    public SceneObject? weaponToHide;

    protected override void WhenEnabled() => OnShowMinionWeapon();

    void OnHideMinionWeapon() => weaponToHide?.SetActive(false);
    void OnShowMinionWeapon() => weaponToHide?.SetActive(true);
}
