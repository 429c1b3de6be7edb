using System.Numerics;
using Engine;

namespace Content;

/// <summary>
/// Something to do with one's hands at one place, in a click or a few. He goes there, puts his sword away and does it. What that
/// changes is seen to happen, and is still so after a restart.
/// <code>
/// new Job(Crafts.Hammers, Bridge, Clicks: 3) { Leaves = [.. planks] }
/// new Job(Crafts.Heaves, Rock, Clicks: 2) { Moves = [(rock, By: new(3, -1, 0), Turned: new(0, 0, -140))] }
/// </code>
/// </summary>
/// <param name="Place">Of what he works on, on the ground. It glitters there.</param>
public sealed record Job(Craft Craft, Mark Place, int Clicks = 1)
{
    /// <summary>Of the ball that a finger has to hit. It has to reach out of anything solid there.</summary>
    public float Size { get; init; } = 1.2f;
    /// <summary>This is what glitters and what one clicks, as large as it is.</summary>
    public SceneObject? On { get; init; }
    /// <summary>Where he stands, and which way he looks. Without it he steps up from where he is.</summary>
    public Mark? From { get; init; }

    /// <summary>These are there afterwards. If they are several they come one after another, as the clicks do.</summary>
    public SceneObject[] Leaves { get; init; } = [];
    /// <summary>These are gone afterwards, in the same way.</summary>
    public SceneObject[] Clears { get; init; } = [];
    /// <summary>These get there bit by bit, seen from where they stand and as they stand: a trunk leans further, a stone rolls away.</summary>
    public (SceneObject Thing, Vector3 By, Vector3 Turned)[] Moves { get; init; } = [];

    /// <summary>Happens each time he sets to work, and never again after a restart: a helper, a sound.</summary>
    public Direction[] With { get; init; } = [];

    internal IEnumerable<SceneObject> Things => [.. Leaves, .. Clears, .. Moves.Select(static move => move.Thing)];
}
