using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>Empty armour that kneels on its sword. It breathes.</summary>
public static class SleepingKnights
{
    public static Sculpt Model => EternalKnight.Asleep;

    public static SceneObject Create(Spot spot) => new("SleepingKnight", spot.OnGround(), spot.Yaw)
    {
        new SceneObject("Armour") { new ModelView(Model) { CastsShadow = false, IsLookedAt = true }, new Lively { Sway = 0, Breath = 0.012f } },
        new CapsuleCollider { Radius = 0.6f, Height = 2, Centre = PropKit.Up(0.8f) },
        new SceneObject("Ear", layer: Layers.ArrowHit) { new Ear(), PropKit.Touchable(0.9f, above: 0.9f) },
    };

    /// <summary>An arrow has struck him, or the wall right beside him.</summary>
    internal sealed class Ear : Component
    {
        public bool HasHeard;

        protected override void WhenEntered(Collider other) => HasHeard |= other.Get<Arrow>() != null;
    }
}
