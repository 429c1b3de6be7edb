/*
 * Compares the distances spoken in the dialogue with those in the world. For each claim the test
 * finds the spoken line by its beginning, reads the number from it, and measures the legs between
 * the claim's places, either along a found path or straight. Lines that are too far off are
 * gathered, so that one run names them all. Whoever moves a place or rewrites such a line has to
 * keep the two in step here.
 */
using System.Numerics;
using Content;
using Content.Frisel;
using Content.Kelmar;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Ysolde counts everything. A pace of hers is a metre.</summary>
public class DistanceTests
{
    /// <summary>A line of hers, by its beginning, and what lies between these places: on foot, or as the crow flies.</summary>
    sealed record Claim(string Words, bool OnFoot, params Vector3[] Places)
    {
        /// <summary>What she has counted before, from the last place on.</summary>
        public float Further { get; init; }
    }

    [Theory, InlineData("Frisel"), InlineData("Kelmar"), InlineData("Skae")]
    public void WhatYsoldeSaysOfADistanceIsRight(string world)
    {
        // Whoever reads them plays them.
        var lines = Stories.ByWorld[world];
        using var game = new Bookmark(world, Quest: null, Bookmark.Camp).Open();
        game.EnterTheWorld();
        var ways = new Ways();
        var wrong = new List<string>();
        foreach (var claim in ClaimsOf(world))
        {
            // First throws if no line begins so, which means that rewording the start of a line
            // breaks its claim even where the number is still right.
            var line = lines.First(text => text.Words.StartsWith(claim.Words, StringComparison.Ordinal)).Words;
            Func<Vector3, Vector3, float> measure = claim.OnFoot ? Walk : Vector3.Distance;
            // Of several numbers in a line the largest counts as the distance. Zip pairs each
            // place with the next, so three places give two legs, and a single place would give 0.
            var (said, real) = (WrittenNumbers.In(line).Max(), claim.Further + claim.Places.Zip(claim.Places.Skip(1), measure).Sum());
            // The leeway is 12 percent of the real distance and 2 more: where it is 100, anything
            // from about 86 to 114 passes; where it is 10, from about 7 to 13.
            if (MathF.Abs(said - real) > 0.12f * real + 2) wrong.Add($"It is {real:F0}: {line}");
        }
        Assert.Empty(wrong);

        // The length of the path, summed from point to point. A point less than 3 from the goal is
        // accepted as its end, so the result may fall a little short of the place itself.
        float Walk(Vector3 from, Vector3 to)
        {
            var way = ways.Find(from, to, at => Vector3.Distance(at, to) < 3);
            Assert.True(way != null, $"There is no way from {from} to {to}.");
            return way.Zip(way.Skip(1), Vector3.Distance).Sum();
        }
    }

    /// <summary>
    /// The last arm takes any world that is not named above it, so a new world needs its own arm or
    /// it is checked against the claims of Skae. Places stand in walking order, and a detour is
    /// forced by naming the places on it. Further is added to what is measured: with 1100 counted
    /// before, a spoken 1500 leaves about 400 for the walk, and the leeway, taken from the whole
    /// sum, lets roughly 240 to 600 pass.
    /// </summary>
    static Claim[] ClaimsOf(string world) => world switch
    {
        "Frisel" =>
        [
            new("There's a tower down the trail", OnFoot: true, At(SnowTrail.Meadow), At(Content.Frisel.BaseCamp.Yard)),
            new("A man. West, in the old wood", OnFoot: true, At(WolfDen.Lair), At(OldWood.Dooryard)),
            new("You do. It's eighty", OnFoot: true, At(BellLedge.Landing), At(BellLedge.Tower)),
            new("Good, because the bridge is", OnFoot: true, At(BellLedge.Ledge), At(River.Bridge.Moved(0, -13))),
            new("He's at home. Under the two horns", OnFoot: false, At(BellLedge.Tower), At(FriselsHall.Door)),
            new("Ulgrot has a fence. He also has a shed", OnFoot: true, At(River.Scarecrow), At(River.Stores)),
            new("Walk ahead of me. Further.", OnFoot: false, At(River.Stores), At(UlgrotsCamp.Fence)),
            new("This is the bridge. He has missed by", OnFoot: false, At(River.Bridge), At(Content.Frisel.BaseCamp.Yard)),
            new("One goblin hasn't heard the news", OnFoot: true, At(UlgrotsCamp.Ring), At(HighPass.Bend)),
            new("A stone circle. West along the ridge", OnFoot: true, At(HighPass.Court), At(StoneCircle.Circle)),
            new("Downhill, like everything. The lake.", OnFoot: true, At(StoneCircle.Circle), At(FrozenLake.Golem)),
            new("And beyond the lake is the bridge", OnFoot: true, StoryProps.OnTheHeights.OnGround(), At(River.Bridge.Moved(0, 13))),
            new("That's four. Back up to the circle", OnFoot: true, At(FrozenLake.Golem), At(StoneCircle.Circle)),
            new("Murkjaw. We walked right past his door", OnFoot: true, At(StoneCircle.Circle), At(MurkjawsHollow.Hollow)),
            new("That was the door.", OnFoot: true, At(MurkjawsHollow.Hollow), At(FriselsHall.Door)),
        ],
        "Kelmar" =>
        [
            new("Three. They're all looking at two stones", OnFoot: false, At(Content.Kelmar.BaseCamp.Yard), At(CrabFlats.Stones)),
            new("Fifty-eight paces of deep water", OnFoot: false, At(PalmCoast.Mooring), At(QuillopIsland.Mooring)),
            new("Ninety paces. And somebody is standing in front", OnFoot: true, At(PiratesTotem.Levers.Moved(0, 3)), At(SkullCave.Mouth.Moved(0, -6))),
        ],
        _ =>
        [
            new("South of the road, twenty-six", OnFoot: false, At(AshRoad.Embers), At(AshRoad.Pole)),
            new("South-east.", OnFoot: false, At(Ridge.LeftAlone), At(OldBattlefield.Nest)),
            // The short way is still shut.
            new("Two hundred and", OnFoot: true, At(Ridge.Fork), At(KnightsCave.End), At(SiegeYard.Gate), At(OldBattlefield.Nest)),
            new("Fifteen hundred", OnFoot: true, At(Eyrie.Lair), At(Ridge.Fork)) { Further = 1100 },
            new("A battlefield, a river of lava", OnFoot: false, At(Ridge.Outlook), At(KingsTomb.Tomb)),
            new("That dome, to the east", OnFoot: false, At(LavaFields.Den), At(KingsTomb.Tomb)),
            new("East of the ring of fires", OnFoot: false, At(LavaPits.Ring), At(LavaPits.Perch)),
            new("Her nest is behind you.", OnFoot: false, At(Eyrie.Lair), At(Eyrie.Nest.Moved(0, 10.5f))),
            new("It was the best shot", OnFoot: false, At(SiegeYard.Catapult), At(SiegeYard.Gate)),
        ],
    };

    /// <summary>
    /// The points lie on the ground with their heights, so a straight distance between them
    /// includes the climb and is longer than it would be on a map.
    /// </summary>
    static Vector3 At(Spot spot) => spot.OnGround();
    static Vector3 At(Clearing place) => place.Middle.OnGround();
}
