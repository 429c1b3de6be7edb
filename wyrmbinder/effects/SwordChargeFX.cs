/*
 * Hangs three effects on the sword at the start, all switched off, and lights one with its sound
 * as each step is reached. A step does not put out the one before it: after the second, the first
 * still shows, until DisableSwordChargeFX switches off all three.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The power that gathers in the hero's sword, in three steps.</summary>
public sealed class SwordChargeFX : Component
{
    // Blades lie along z.
    static readonly Vector3 upTheBlade = new(0, 0, 0.3f);

    public SceneObject SwordController = null!;
    public SceneObject FX_PowerAttackLv1 = null!, FX_PowerAttackLv2 = null!, FX_PowerAttackLv3 = null!;

    protected override void WhenStarted()
    {
        DisableSwordChargeFX();
        foreach (var level in (SceneObject[])[FX_PowerAttackLv1, FX_PowerAttackLv2, FX_PowerAttackLv3])
        {
            // The world place is dropped, so the local position set next counts from the sword:
            // 0.3 along its z.
            level.SetParent(SwordController, keepWorldPlace: false);
            level.LocalPosition = upTheBlade;
        }
    }

    void SwordChargeLv1() => Show(FX_PowerAttackLv1, "special_1");
    void SwordChargeLv2() => Show(FX_PowerAttackLv2, "special_2");
    void SwordChargeLv3() => Show(FX_PowerAttackLv3, "special_3");

    void DisableSwordChargeFX()
    {
        FX_PowerAttackLv1.SetActive(false);
        FX_PowerAttackLv2.SetActive(false);
        FX_PowerAttackLv3.SetActive(false);
    }

    static void Show(SceneObject level, string sound)
    {
        GameAudioManager.Instance.PlaySound(sound, 0.6f);
        level.SetActive(true);
    }
}
