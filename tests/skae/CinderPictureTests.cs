/*
 * Lists the spots from which the base class takes pictures of the land of Skae, first with its
 * ways open and then with them barred. The spots are worked out from the same places and roads
 * that build the land, so they move along when a place is moved. Names tell the pictures apart, so
 * each has to be different.
 */
using Content;

namespace Tests;

public class CinderPictureTests() : PlacePictureTest("Skae")
{
    /// <summary>
    /// A road is entered by its nearest point to a given position. Where the road's own direction
    /// would look the wrong way, the spot is turned or pointed at a landmark.
    /// </summary>
    protected override (string Name, Spot From)[] Views =>
    [
        ("road", AshRoad.Start),
        ("pole", AshRoad.Rescue),
        ("camp", ForgeCamp.Start),
        ("ridge", CinderRoads.Main.Near(Cinders.At(164, 104)).Towards(Ridge.Duel.Middle)),
        ("outlook", Ridge.Outlook.Middle),
        ("home", Ridge.Fork),
        ("cave-mouth", KnightsCave.Barred.Moved(0, -6)),
        ("cave", KnightsCave.Mouth.Moved(0, 6)),
        ("yard", SiegeYard.Yard.Edge(180, -4)),
        ("gate", SiegeYard.Catapult.Moved(4, -6)),
        ("battlefield", OldBattlefield.Nest.Middle),
        ("tower", OldBattlefield.Hunt.Middle.Towards(OldBattlefield.Tower)),
        ("platforms", LavaFields.Bridge.Moved(0, -8)),
        ("fields", LavaFields.Field.Edge(180, -4)),
        ("rocks", LavaFields.Rocks.Moved(0, 11, 180)),
        ("tomb", KingsTomb.Court.Edge(180, 2)),
        ("pits", LavaPits.Camp.Moved(0, 6)),
        ("portal", LavaPits.Portal.Moved(0, 13, 180)),
        ("climb", CinderRoads.ToTheEyrie.Near(Cinders.At(101, -146))),
        ("eyrie", Eyrie.Lair.Edge(180, 0).Turned(30)),
        ("home-end", Ridge.HomesEnd.Moved(0, -9)),
        ("perch", LavaPits.Perch.Middle.Turned(90)),
        ("lake", Ridge.Duel.Edge(20, -2).Turned(180)),
        ("fields-west", LavaFields.Field.Middle.Turned(50)),
        .. LavaFields.Isles.Select(static (isle, i) => ($"isle{i + 1}", isle.On(Cinders.Terrain).Moved(0, 5.6f, 180))),
        ("tube", CinderRoads.ColdTube.Near(Cinders.At(71, -18))),
        ("tube-end", CinderRoads.ColdTube.Near(Cinders.At(51, 35))),
    ];

    /// <summary>
    /// Bars the ways first and then returns the views that show it. The land has to be loaded by
    /// then, because BarTheWays looks through its zones. The prefix keeps these names apart from
    /// the ones above.
    /// </summary>
    protected override (string Name, Spot From)[] Bar()
    {
        CindersTests.BarTheWays();
        return
        [
            ("barred-cave", KnightsCave.Barred.Moved(1, -6.5f)),
            ("barred-gate", SiegeYard.Gate.Moved(1.5f, -9)),
            ("barred-ramp", Ridge.RampGate.Moved(0, -8)),
            ("barred-platforms", LavaFields.Bridge.Moved(1, -7)),
            ("barred-rocks", LavaFields.Rocks.Moved(0, 9, 180)),
            ("barred-tomb", KingsTomb.Court.Edge(180, -4)),
            ("barred-portal", LavaPits.Portal.Moved(0, 12, 180)),
            ("barred-tube", CinderRoads.ColdTube.Near(Cinders.At(39, 122)).Turned(180)),
        ];
    }
}
