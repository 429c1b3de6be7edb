using Engine;
using static Content.Nooks;

namespace Content.Skae;

/// <summary>Nobody has to go into a fight hurt: a tent stands before each great beast, and near each gate to which the fallen are carried.</summary>
static class Comforts
{
    public static IEnumerable<SceneObject> All() =>
    [
        Shelter("Ridge", Beside(CinderRoads.Main, 160, 106, right: 5.4f)),
        Shelter("SiegeYard", Beside(CinderRoads.ToTheCave, 268, 116, right: -5)),
        Shelter("Battlefield", OldBattlefield.Nest.Edge(10, 3)),
        Shelter("Fields", Beside(CinderRoads.ToTheFields, 211, -3, right: -5.4f)),
        Shelter("Tomb", Beside(CinderRoads.ToTheTomb, 243, -22, right: -5)),
        Shelter("Pits", Beside(CinderRoads.ToThePits, 153, -76, right: -6)),
        Shelter("Eyrie", Beside(CinderRoads.ToTheEyrie, 178, -167, right: 4.4f)),
    ];

    /// <summary>Looking at the way.</summary>
    static Spot Beside(Way way, float x, float z, float right) => way.Near(Cinders.At(x, z)).Moved(right, 0, right > 0 ? -90 : 90);
}
