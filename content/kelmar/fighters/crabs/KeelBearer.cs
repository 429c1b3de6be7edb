using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On the body of the Titan Crab: what he carries stays where he goes under. For a rematch he has fetched it back.</summary>
public sealed class KeelBearer : Component
{
    public const float Size = 1.35f;

    SceneObject back = null!, keel = null!;

    public static void On(SceneObject body)
    {
        var back = body.Place("hips", new(0, 0.46f, -0.2f));
        var keel = new SceneObject("Keel", scale: new(Size)) { new ModelView(TitanCrab.Keel) };
        back.Add(keel);
        body.Add(new KeelBearer { back = back, keel = keel });
    }

    public void LetsGo()
    {
        if (Owner.GetAbove<Character>()?.CurrentBattleData?.CurrentSliceData?.beastPosTr is not { } place) return;
        keel.SetParent(place, keepWorldPlace: true);
        keel.Position = keel.Position with { Y = place.Position.Y };
    }

    protected override void WhenEnabled()
    {
        if (keel.Parent == back) return;
        keel.SetParent(back, keepWorldPlace: false);
        (keel.LocalPosition, keel.LocalRotation) = (default, System.Numerics.Quaternion.Identity);
    }
}
