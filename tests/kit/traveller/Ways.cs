using System.Numerics;
using Wyrmbinder;
using static Tests.Footing;

namespace Tests;

/// <summary>Finds the way to a place over ground that can be walked. It keeps clear of walls and of beasts where it can.</summary>
sealed class Ways
{
    const float BesideAWall = 0.8f, PastABeast = 3, Haste = 1.15f;

    static readonly (int East, int North)[] around = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    readonly Footing footing = new();
    readonly Dictionary<Cell, float> stumbled = [];

    /// <summary>Makes a place dear in which he has been stuck.</summary>
    public void Shun(Vector3 place)
    {
        var cell = Cell.Of(place);
        foreach (var (east, north) in around.Append((0, 0)))
        {
            var beside = new Cell(cell.X + east, cell.Z + north, 0);
            stumbled[beside] = stumbled.GetValueOrDefault(beside) + 10;
        }
    }

    /// <summary>The steps to the first place that is good enough, or nothing if there is no way.</summary>
    public List<Vector3>? Find(Vector3 from, Vector3 goal, Func<Vector3, bool> isGoodEnough)
    {
        var reached = new Dictionary<Cell, (Vector3 At, float Cost, Cell? Before)> { [Cell.Of(from)] = (from, 0, null) };
        var (open, done, steps) = (new PriorityQueue<Cell, float>([(Cell.Of(from), 0f)]), new HashSet<Cell>(), new Vector3?[around.Length]);
        while (open.TryDequeue(out var cell, out _))
        {
            if (!done.Add(cell)) continue;
            var (at, cost, _) = reached[cell];
            if (isGoodEnough(at))
            {
                var way = new List<Vector3>();
                for (Cell? back = cell; back is { } one; back = reached[one].Before) way.Add(reached[one].At);
                way.Reverse();
                return way;
            }

            // Across a corner only where both ways around it are free.
            for (var i = 0; i < around.Length; i++)
                steps[i] = i < 4 || (steps[i - 4] != null && steps[(i - 3) % 4] != null) ? footing.Step(at, around[i].East, around[i].North) : null;
            cost += steps.Count(static step => step == null) * BesideAWall + stumbled.GetValueOrDefault(cell with { Floor = 0 });
            if (footing.Touches<BattleTrigger>(at)) cost += PastABeast;
            foreach (var step in steps)
            {
                if (step is not { } to) continue;
                var (next, all) = (Cell.Of(to), cost + Vector3.Distance(at, to));
                if (done.Contains(next) || (reached.TryGetValue(next, out var known) && known.Cost <= all)) continue;
                reached[next] = (to, all, cell);
                open.Enqueue(next, all + Haste * Vector3.Distance(to, goal));
            }
        }
        return null;
    }
}
