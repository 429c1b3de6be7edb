using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;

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

    static readonly Act peeps = new([(0, Kneeling(1, 2.4f)), (0.8f, Kneeling(1, 2.2f)), (1.3f, Kneeling(1, -4.4f), Out), (60, Kneeling(1, -4.4f))]);

    /// <summary>One who lifts his head a little, and there is a light in it.</summary>
    public static SceneObject Peeping(Spot spot)
    {
        var knight = EternalKnight.Fighter.Body("He who peeps", begins: peeps, moves: peeps);
        (knight.LocalPosition, knight.LocalRotation) = (spot.OnGround(), Angles.Turn(spot.Yaw));
        knight.SetActive(false);
        return knight;
    }

    /// <summary>An arrow has struck him, or the wall right beside him.</summary>
    internal sealed class Ear : Component
    {
        public bool HasHeard;

        protected override void WhenEntered(Collider other) => HasHeard |= other.Get<Arrow>() != null;
    }
}
