using System.Numerics;

namespace Engine;

/// <summary>
/// Holds the feet of a fighter where they have come down, though a lunge carries his whole body off, he turns, or another clip begins.
/// Those that fall too far behind step after him, one after the other.
/// </summary>
sealed class Footing(Skeleton skeleton)
{
    readonly Foothold[] feet = Array.ConvertAll(skeleton.Legs, static leg => new Foothold(leg));
    Vector3 place;

    /// <summary>Whether any foot is not where it is drawn.</summary>
    public bool IsBusy { get; private set; }

    /// <param name="isFree">He walks, lies or floats: his feet are where they are drawn.</param>
    public void Hold(Pose pose, SceneObject figure, float seconds, bool isFree)
    {
        var (ahead, carried) = (figure.Forward, seconds > 0 ? (figure.Position - place) / seconds : default);
        place = figure.Position;
        var now = new Foothold.Moment(figure, MathF.Atan2(ahead.X, ahead.Z),
            (figure.Parent ?? figure).Position.Y, carried, seconds, isFree);
        skeleton.Turn(pose.Turns, pose.Shift);
        var (steps, next) = (0, default(Foothold));
        foreach (var foot in feet)
        {
            foot.Look(skeleton, now);
            if (!foot.Stands) steps++;
            else if (foot.IsTooFar && (next == null || foot.IsAheadOf(next))) next = foot;
        }
        if (2 * (steps + 1) <= feet.Length) next?.SetOut(now);
        IsBusy = false;
        foreach (var foot in feet)
        {
            foot.Put(skeleton, pose.Turns, now);
            IsBusy |= foot.IsBusy;
        }
    }
}
