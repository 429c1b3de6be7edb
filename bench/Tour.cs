using System.Numerics;
using Content;
using Content.Kelmar;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>Where a world is looked at: every few steps along its ways, ahead and back, and from the places that have most to show.</summary>
sealed record Tour(string World, Way[] Ways, Spot[] Places)
{
    const float Apart = 20;

    /// <summary>From the camp to the great beast.</summary>
    public static Tour Snow => new("Frisel", [Roads.Main], [HighPass.Outlook.Middle.Towards(Content.Frisel.BaseCamp.Yard.Middle)]);

    public static Tour Sea => new("Kelmar", [Paths.Shore, Paths.Inland, Paths.Valley, Paths.ToTheFlats],
    [
        WreckBeach.Start.Towards(WreckBeach.Wreck), SnapjawSight.Outlook.Middle, PiratesTotem.Ring.Edge(180, 4),
        SkullCave.Mouth.Moved(2, -22), SkullCave.Lair.Edge(0, 0), SkullCave.Top.Edge(180, 0), HiddenCove.Arrival,
        QuillopIsland.BeforeTheMooring.Turned(180),
    ]);

    public static Tour Fire => new("Skae",
        [CinderRoads.Main, CinderRoads.ToTheCave, CinderRoads.ThroughTheGate, CinderRoads.ToTheFields, CinderRoads.ToThePits, CinderRoads.ToTheEyrie],
        [
            Ridge.Outlook.Middle, OldBattlefield.Nest.Middle, OldBattlefield.Hunt.Middle.Towards(OldBattlefield.Tower),
            LavaFields.Bridge.Moved(0, -8), LavaFields.Field.Edge(180, -4), LavaFields.Rocks.Moved(0, 11, 180), KingsTomb.Court.Edge(180, 2),
            LavaPits.Portal.Moved(0, 13, 180), LavaPits.Perch.Middle.Turned(90), Eyrie.Lair.Edge(180, 0).Turned(30),
        ]);

    public IEnumerable<Spot> Views
    {
        get
        {
            foreach (var place in Places) yield return place;
            foreach (var way in Ways)
            {
                var walked = Apart;
                foreach (var (from, to) in way.Line.Zip(way.Line.Skip(1)))
                {
                    if ((walked += Vector2.Distance(from, to)) < Apart) continue;
                    walked = 0;
                    var spot = Spot.Facing(from, to - from) with { Floor = way.Floor };
                    yield return spot;
                    yield return spot.Turned(180);
                }
            }
        }
    }

    /// <summary>Puts the hero there, and the camera behind him.</summary>
    public static void Stand(Spot spot)
    {
        var hub = WorldGame.Instance;
        // From above, so that he stands on a bridge and not below it.
        var above = spot.OnGround(6);
        hub.Player.Owner.Position = Physics.Ray(above, -Vector3.UnitY, 7, hub.Cam.groundLayer)?.Point ?? spot.OnGround();
        hub.Player.Owner.Rotation = Angles.Turn(spot.Yaw);
        hub.Cam.Restore(0, true);
    }
}
