/*
 * Swaps a flaming barrel that enters the trigger for its broken copy, with explosion, shake and
 * sound, and then has the Catapult component on the object "Catapult" destroy its gate.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>The room around the gate, in which the catapult's barrel blows up.</summary>
public sealed class CatapultTrigger : Component
{
    public SceneObject BrokenBarrelPrefab = null!;
    public SceneObject? FX_FenceExplosion;

    public void AddBrokenBarrel(SceneObject kPos) => BrokenBarrelPrefab.Copy(kPos.Position, kPos.Rotation);

    protected override void WhenEntered(Collider other)
    {
        // Matches part of the name, so "FlamingBarrel2" counts as well; upper and lower case
        // matter.
        if (other.Owner.Name.Contains("FlamingBarrel")) Burst(other.Owner);
    }

    internal void Burst(SceneObject barrel)
    {
        barrel.SetActive(false);
        barrel.Destroy();
        AddBrokenBarrel(barrel);
        Effects.AddCachedEffect(barrel.Position, FX_FenceExplosion, 3, cache: false);
        Beats.Shake(CameraManager.ShakeTypes.Random, 0.32f, 0.25f);
        GameAudioManager.Instance.PlaySound("explosion_door");
        Scenes.Find("Catapult").Needed().Need<Catapult>().DestroyGate();
    }
}
