/*
 * Exercises track pieces, the manager that finds them, and the branches and nodes that join them
 * into a track. Straight and Arc build pieces through Lay, which puts each in the scene and links
 * it to its predecessors; tests then wrap pieces in a TrackBranch or in BranchNodes under a Track.
 * Track.Build or UpdateLength has to run before lengths and positions are read from a track. The
 * test framework makes a new instance for each case, so each starts with its own manager.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TrackTests : GameTest
{
    readonly TokensManager manager = new() { tokensMask = Layers.Everything };

    public TrackTests() => Scenes.Add(new SceneObject("Manager") { manager });

    /// <summary>
    /// Links are written on both sides, prevLinks here and nextLinks on each predecessor, because
    /// searches and branches walk them. Predecessors must therefore be laid first.
    /// </summary>
    static Token Lay(Token token, Vector3 at = default, float yaw = 0, params Token[] after)
    {
        Scenes.Add(new SceneObject("Piece", at, yaw: yaw) { token, new BoxCollider() });
        token.prevLinks.AddRange(after);
        foreach (var before in after) before.nextLinks.Add(token);
        return token;
    }

    /// <summary>
    /// The piece starts at z = from and runs along +Z; a width of 4 puts its edges 2 either side of
    /// x.
    /// </summary>
    static Token Straight(float from, float length, float x = 0, params Token[] after) => Lay(new() { lengthOrRadius = length, width = 4 }, new(x, 0, from), 0, after);

    static Token Arc(float degrees, int side, float yaw = 0) =>
        Lay(new() { type = TokenType.Curve, lengthOrRadius = 10, width = 2, arcAngle = degrees, curveDir = side }, yaw: yaw);

    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{actual}, not {expected}");

    [Fact]
    public void AQuarterCircleEndsWhereItShould()
    {
        var arc = Arc(90, -1);
        // From +Z with side -1 the arc bends towards +X. A quarter of a circle of radius 10 is 5π
        // long and ends at (10, 0, 10).
        arc.TokenToWorld(1, 0, out var end, out var ahead);
        Assert.Equal(5 * MathF.PI, arc.Length, 0.001f);
        Near(new(10, 0, 10), end);
        Near(Vector3.UnitX, ahead);

        arc.CreateBoxColliders(3, 0, 2, 0.5f);
        // The second call has to replace the walls of the first: 24 children are three for each of
        // 8 sections, and 3 + 8 sections kept together could not give 24.
        arc.CreateBoxColliders(8, 0, 2, 0.5f);
        arc.TokenToWorld(0.3f, 0, out var on, out ahead);
        Assert.Equal(24, arc.Owner.Children.Count);
        // Crossing up with the heading gives the right-hand side. The wall stands half the width
        // of 2 away; the distance is rounded because flat boxes only approximate the curve.
        var wall = Physics.Ray(on + Vector3.UnitY, Vector3.Cross(Vector3.UnitY, ahead), 5, Layers.Everything)!.Value;
        Assert.Equal(("WallRight", 1), (wall.Collider.Owner.Name, MathF.Round(wall.Distance)));
    }

    [Theory]
    [InlineData(90, -1, 0)]
    [InlineData(170, 1, 35)]
    [InlineData(300, -1, 200)]
    [InlineData(350, 1, -70)]
    public void EveryPlaceOnAnArcIsFoundAgainAndLiesInItsBounds(float degrees, int side, float yaw)
    {
        var arc = Arc(degrees, side, yaw);
        var bounds = arc.GetWorldBounds();
        for (var along = 0.01f; along < 1; along += 0.02f)
            foreach (var across in (float[])[-0.99f, 0.3f, 0.99f])
            {
                arc.TokenToWorld(along, across, out var at, out _);
                // The point is raised by 1 to show that height does not spoil the search, and 0.99
                // across stays just inside the edge.
                Assert.True(manager.GetToken(at + Vector3.UnitY, out var hit), $"{along}, {across}");
                Near(new(along, across, 0), new(hit.longitudinal, hit.trasversal, 0));
                // Clamping leaves a point unchanged only if it is already inside the bounds. Arcs
                // beyond 180 degrees bulge past both their ends, so bounds taken from the ends
                // alone would fail here.
                Near(at, Vector3.Clamp(at, bounds.Min, bounds.Max));
            }
    }

    [Fact]
    public void ASearchGoesAlongTheLinksAndNoFurther()
    {
        var first = Straight(0, 10);
        Token[] twins = [.. Enumerable.Range(0, 4).Select(_ => Straight(10, 10, after: first))];
        // Four twins cover z = 15, but the count stops at the three places in the array. The
        // search starts at a piece that does not cover the point and gets there through nextLinks.
        Assert.Equal(3, manager.GetTokens(new(0, 0, 15), new TokenHit[3], first));
        // A hair past the end at 20 still counts, so a point on a seam is not lost; a thousandth
        // past it does not. Being 5 below makes no difference.
        Assert.True(manager.GetToken(new(1, -5, 20.00001f), out _, twins[0]));
        Assert.False(manager.GetToken(new(1, 0, 20.001f), out _, twins[0]));
        Assert.False(manager.GetToken(new(9, 0, 5), out var none));
        Assert.Equal(default, none);
        twins[0].Enabled = false;
        Assert.Equal([first, .. twins[1..]], manager.Tokens);
    }

    [Fact]
    public void EditingABranchMovesNoPieceThatStays()
    {
        var branch = new TrackBranch { startLength = 10 };
        Token[] pieces = [Straight(0, 2), Straight(2, 3), Straight(5, 5)];
        foreach (var piece in pieces) branch.PushBackToken(piece);
        var front = Straight(-4, 4);
        branch.PushFrontToken(front);
        // Pushing 4 in front lowers the start from 10 to 6, so the others keep their positions:
        // the last piece still begins at 10 + 2 + 3 = 15 and its middle is 17.5.
        Expect.All((6, 14, 17.5f), (branch.startLength, branch.Length, branch.GetTrackPosition(pieces[2], 0.5f)));
        // Position 12 is the seam between the first two pieces and belongs to the one that ends
        // there.
        Assert.Same(pieces[0], branch.EvaluateAt(12, 0, out _, out _));
        Assert.Equal((front, pieces[2]), (branch.PopFrontToken(), branch.PopBackToken()));
        Expect.All((10, 5, false, 1), (branch.startLength, branch.Length, front.IsTrackToken, pieces[1].TrackBranchIndex));
    }

    [Theory]
    [InlineData(10, 30)]
    [InlineData(30, 10)]
    public void BothWaysOfAForkMeetAtOnePosition(float left, float right)
    {
        var lead = Straight(0, 10);
        var stem = Straight(10, 10, after: lead);
        Token[] ways = [Straight(20, left, x: -5, stem), Straight(20, right, x: 5, stem)];
        var join = Straight(60, 20, after: ways);
        var tail = Straight(80, 30, after: join);
        var track = new Track { startTransforms = [Scenes.Add(new SceneObject("Start", new(0, 0, 15)))] };
        BranchNode Node(Token first, Token last, int mask = -1) => new() { startToken = first, endToken = last, mask = mask };
        // The lone bits 1 and 2 let a caller choose a way through the fork; the default -1 has all
        // bits set and lets every mask pass.
        BranchNode[] nodes = [Node(lead, stem), Node(ways[0], ways[0], 1), Node(ways[1], ways[1], 2), Node(join, join), Node(tail, tail)];
        Scenes.Add(new SceneObject("Track") { track, nodes.Select(static node => new SceneObject("Branch") { node }) });
        track.Build(isDynamic: false);
        // After the fork the longer way counts: 20 + 30 = 50 for the join, whichever side is
        // longer.
        Assert.Equal([0, 20, 20, 50, 70], nodes.Select(static node => node.StartTrackPosition));
        Expect.All((100, 15, true), (track.Length, track.GetStartOffset(), nodes[^1].NoThrough));

        // Positions count from the start line at 15, so 20 means 35, the middle of the stretch
        // from 20 to 50. A way of 10 is stretched to fit, putting the point 5 along it; a way of
        // 30 gives 15.
        Assert.Same(ways[0], track.EvaluateAt(track.GetRootBranch(), 20, 0, mask: 1, out var halfWay, out _));
        Near(new(-5, 0, 20 + left / 2), halfWay);
        Assert.Null(track.EvaluateAt(track.GetRootBranch(), 20, 0, mask: 4, out _, out _));

        var rider = new TrackData { track = track };
        Scenes.Add(new SceneObject("Rider", new(0, 0, 5)) { rider });
        Frames(1);
        // The rider stands 10 before the start line, and on a track of 100 that wraps round to 90.
        Assert.Equal(90, rider.TrackPosition);
        rider.Owner.Position = halfWay;
        Assert.Equal(0, Garbage(rider.ForceUpdate));
        rider.Owner.Position = new(50, 0, 0);
        Frames(1);
        // Away from every piece the rider keeps its last track position, the 20 set by the forced
        // update.
        Expect.All((false, true, 20), (rider.IsOnToken, rider.IsOnTrack, MathF.Round(rider.TrackPosition)));
    }

    [Fact]
    public void ATrackCanBeLaidByCode()
    {
        var track = new Track();
        Scenes.Add(new SceneObject("Track") { track });
        track.Build(isDynamic: true);
        var root = track.GetRootNode();
        root.Branch.PushBackToken(Straight(0, 10));
        BranchNode[] forks = [track.CreateBranch(root), track.CreateBranch(root), track.CreateBranch(root)];
        forks[1].Branch.PushBackToken(Straight(10, 7));
        track.UpdateLength();
        Assert.Equal(17, track.Length);
        Assert.True(root.RemoveNextLink(forks[0]));
        // The last link moves into the gap left by the removed one, so the order of links is not
        // kept.
        Assert.Equal([forks[2], forks[1]], root.NextLinks);
        forks[1].Owner.DestroyNow();
        Assert.Null(track.GetNodeFromBranch(forks[1].Branch));
    }

    [Fact]
    public void ABranchThatNeverReachesItsEndSaysSo()
    {
        var round = Straight(0, 10);
        // The piece leads back to itself, so the walk towards the end piece must notice the loop
        // instead of running for ever.
        round.nextLinks.Add(round);
        Scenes.Add(new SceneObject("Track") { new Track(), new SceneObject("Branch") { new BranchNode { startToken = round, endToken = Straight(20, 5) } } });
        Assert.Contains("does not lead to its last", Assert.Single(Errors));
    }
}
