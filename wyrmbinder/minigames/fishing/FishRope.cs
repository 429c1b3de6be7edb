using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The line of a fishing rod, from where it is on the rod to the bobber.</summary>
// After the rod and the bobber have moved.
[Order(900)]
public sealed class FishRope : Component
{
    public LineView Line = null!;

    float sag;

    public SceneObject? End { get; set; }
    /// <summary>Nothing pulls at it.</summary>
    public bool IsSlack { get; set; }

    protected override void EachFrameLast()
    {
        if (End == null) return;
        sag = float.Lerp(sag, IsSlack ? 0.5f : 0, Math.Min(1, 8 * TimeManager.deltaTime));
        for (var i = 0; i < Line.Points.Count; i++)
        {
            var share = i / (Line.Points.Count - 1f);
            Line.Points[i] = Vector3.Lerp(Line.Owner.Position, End.Position, share) - Vector3.UnitY * (4 * sag * share * (1 - share));
        }
    }
}
