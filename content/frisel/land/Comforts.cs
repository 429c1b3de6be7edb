using Engine;
using static Content.Nooks;

namespace Content.Frisel;

/// <summary>
/// Nobody has to go into a fight hurt. A tent stands before each great beast and near each gate to which a fallen hero is carried,
/// and what heals grows on the way to the lesser ones.
/// </summary>
public static class Comforts
{
    public static IEnumerable<SceneObject> All() =>
    [
        Shelter("Wood", Beside(Roads.Main, 19, -67, right: -5.5f)),
        Shelter("Bank", Beside(Roads.Main, 10, 5, right: -5.5f)),
        Shelter("Fence", Beside(Roads.Main, 46, 40, right: -4.6f)),
        Shelter("Hollow", MurkjawsHollow.Hollow.Edge(152, 10)),
        Shelter("Door", FriselsHall.Door.Moved(5, -19, -70)),

        .. Herbs(Beside(Roads.Trail, -40, -175, right: 2.6f)),
        .. Herbs(Beside(Roads.Main, 108, -110, right: -3.2f)),
        .. Herbs(Beside(Roads.Main, 124, -84, right: -3.2f)),
        .. Herbs(Beside(Roads.Main, 28, 27, right: 3.2f)),
        .. Herbs(Beside(Roads.Main, 83, 103, right: 3.2f)),
        .. Herbs(Beside(Roads.ToTheBell, -94, -73, right: 2.6f)),
        .. Herbs(Beside(Roads.ToTheBell, -107, -89, right: -2.6f)),
    ];

    /// <summary>Looking at the way.</summary>
    static Spot Beside(Way way, float x, float z, float right) => way.Near(Rimewold.At(x, z)).Moved(right, 0, right > 0 ? -90 : 90);

    static IEnumerable<SceneObject> Herbs(Spot patch) =>
        from aside in (float[])[-1.3f, 0, 1.2f] select Nearby(Pickups.ArcticHerb("ArcticHerb", patch.Moved(aside, -0.4f * MathF.Abs(aside)).OnGround()));
}
