/*
 * Checks that the land of Skae can be walked, seen and shot across as its story needs. The base
 * class gets the landscape, the roads and the start, and takes the clearings for fights and
 * outlooks from the overrides. The tests here add landmarks, barriers, isles and the tube;
 * BarTheWays, which the picture tests share, swaps the open props for the barred ones.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class CindersTests() : LandTest("Skae", Cinders.Landscape, CinderRoads.All, AshRoad.Start)
{
    protected override Clearing[] Fights =>
    [
        Ridge.Duel, KingsTomb.Court, LavaPits.Ring, LavaPits.Perch, Eyrie.Lair,
        AshRoad.Embers, AshRoad.Cinderfield, Ridge.Watch, SiegeYard.Dump, OldBattlefield.Hunt, LavaFields.Field, LavaFields.Den, KingsTomb.Watch,
        LavaPits.Den, Eyrie.Ledge,
    ];

    protected override Clearing[] Outlooks =>
        [ForgeCamp.Yard, ForgeCamp.Butts, Ridge.Outlook, KnightsCave.Hall, SiegeYard.Yard, OldBattlefield.Nest, OldBattlefield.Range];

    [Fact]
    public void FromEachPlaceALandmarkOfTheNextIsSeenOverTheLand()
    {
        var nest = Eyrie.Nest.OnGround(6);
        // Each pair is a place and a landmark that must be seen from it. The number given to
        // OnGround lifts the point to be seen above the ground, as 16 does for the tower.
        SeesLandmarks(
            (AshRoad.Place, ForgeCamp.Forge.OnGround(8)), (AshRoad.Place, nest), (ForgeCamp.Place, nest), (Ridge.Place, nest),
            (Ridge.Place, OldBattlefield.Tower.OnGround(16)), (SiegeYard.Place, OldBattlefield.Tower.OnGround(16)), (OldBattlefield.Place, nest),
            (LavaFields.Place, KingsTomb.Tomb.OnGround(9)), (KingsTomb.Place, nest), (LavaPits.Place, LavaPits.Portal.OnGround(8)));
    }

    [Fact]
    public void WhatBarsAWayOpensItsPlacesAndNoOthers()
    {
        using var game = Begin();
        var shut = BarTheWays();
        // The steps build on each other: each opens one more barrier and names the places that
        // this must add. The first opens nothing and so tells what can be reached from the start.
        OpensInTurn(game,
            (() => { }, [AshRoad.Embers, ForgeCamp.Yard, Ridge.Duel]),
            (() => shut.Barricade.SetActive(false), [KnightsCave.Hall, SiegeYard.Yard]),
            (() => shut.Catapult.Child("GateStart")!.SetActive(false), [OldBattlefield.Nest, OldBattlefield.Hunt]),
            (() => LineUp(shut), [LavaFields.Field, KingsTomb.Court]),
            (() => shut.Rocks.SetActive(false), [LavaPits.Ring, LavaPits.Perch]),
            (() => shut.Portal.SetActive(false), [Eyrie.Lair]));
    }

    [Fact]
    public void FromTheShoreAnArrowFindsTheEyeOfEachIsle()
    {
        using var game = Begin();
        foreach (var (i, isle) in LavaFields.Isles.Index())
        {
            // Isles are counted from 0 but named from 1, so the isle at index 0 is SkaeIsle1.
            var (bow, eye) = (isle.On(Cinders.Terrain).Moved(0, 5.6f).OnGround(1.2f), game.Find($"SkaeIsle{i + 1}").Child("Switch")!);
            var way = eye.Position - bow;
            // The first thing on the arrow's way must be the eye itself. The ray is just as long
            // as the distance to it, so anything hit earlier stands in between.
            Assert.Equal(eye, WorldGame.Instance.ArrowRaycast(bow, new(Vector3.Normalize(way), 0), way.Length())[0].Collider.Owner);
        }
    }

    [Fact]
    public void TheColdTubeHasARoofWithOneHoleAndRoomForAView()
    {
        using var game = Begin();
        // Only steps more than 2 inside the tube's edge count, which leaves its open ends out.
        var steps = CinderRoads.ColdTube.Every(2).Where(static step => ColdTube.Place.Away(step.X, step.Z) < -2);
        // The ray starts 1 above the ground, so 1 is added to get the full height. Where it meets
        // nothing within 30 the result is null, which marks the hole.
        var roofs = steps.Select(static step => Physics.Ray(step.OnGround(1), Vector3.UnitY, 30, Solid)?.Distance + 1).ToList();
        Assert.InRange(roofs.Count(static high => high == null), 1, 6);
        Assert.All(roofs.OfType<float>(), static high => Assert.InRange(high, 4.5f, 9));
    }

    /// <summary>Puts what the story finds in the place of what it leaves.</summary>
    internal static FireProps BarTheWays()
    {
        var shut = new FireProps(areWaysOpen: false);
        // Takes the names from the open props and clears them out of each zone before the barred
        // ones are added. A zone may hold several of one name, hence the inner loop; it ends only
        // because DestroyNow removes the child at once.
        foreach (var name in new FireProps(areWaysOpen: true).All.Select(static prop => prop.Name).Distinct())
            foreach (var zone in Scenes.FindAll<Habitat>())
                while (zone.Owner.Child(name) is { } prop) prop.DestroyNow();
        Scenes.Add(new("Props") { shut.All });
        return shut;
    }

    /// <summary>
    /// Brings the platforms straight to where the solved puzzle leaves them: chains off, and each
    /// group of pillars in its final position.
    /// </summary>
    static void LineUp(FireProps props)
    {
        props.PlatformChains.SetActive(false);
        foreach (var pillar in props.Platforms.GetAllBelow<PlatformsGroup>()) pillar.GotoFinalPos();
    }
}
