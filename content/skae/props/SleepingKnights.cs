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
        new SceneObject("Armour") { new ModelView(Model) { CastsShadow = false }, new Lively { Sway = 0, Breath = 0.012f } },
        new CapsuleCollider { Radius = 0.6f, Height = 2, Centre = PropKit.Up(0.8f) },
    };
}
