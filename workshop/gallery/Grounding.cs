/*
 * Measures how the clips of a figure meet the ground at height 0. Of plays each state in steps of
 * at most a thirtieth of a second, poses a few chosen vertices and keeps the extremes it meets.
 * Ends chooses these vertices beforehand, Posed moves them with their bones, and Slide looks at
 * the feet once all moments of a state are known. The figure is altered by this: its speed,
 * breathing and overlay are set to 0, and it stays in the last pose.
 */
using System.Numerics;
using Engine;

namespace Workshop;

/// <summary>
/// How a clip treats the ground, in metres: how deep a body sinks into it, how high it hovers, how far a foot slides while it stands, how
/// deep a fist digs that strikes the ground, and how high above it he ends.
/// </summary>
readonly record struct Grounding(float Sinks, string Deepest, float Hovers, float Slides, string Foot, float Digs, float EndsAbove)
{
    static readonly string[] areSoft = ["cloth", "tail"], mayDig = ["fore", "hand", "pincer"];

    /// <summary>The skin of a heel follows the shin.</summary>
    const int Firm = 230;
    const float Seconds = 1 / 30f, Touches = 0.02f, Upright = 0.5f, Low = 0.4f;

    public override string ToString() => $"sinks {Sinks * 100:F0} cm ({Deepest}), hovers {Hovers * 100:F0}, slides {Slides * 100:F0} ({Foot}), digs {Digs * 100:F0}";

    /// <summary>What the figure leaves in each of its clips.</summary>
    public static IEnumerable<(string State, Grounding Left)> Of(SceneObject figure)
    {
        if (figure.GetBelow<Animator>(inactiveToo: true) is not { } animator || animator.Owner.GetBelow<ModelView>(inactiveToo: true) is not { Model: { } name } view
            || Models.Get(name) is not { Skeleton: { Soles: { } soles } skeleton } model) yield break;
        (animator.Speed, animator.Breathing, animator.Overlay.Weight) = (0, 0, 0);
        // A bone that stands is never a fist, even when its name starts with "fore". Cloth and
        // tails are neither fist nor firm, so they aren't measured.
        var isFist = skeleton.Bones.Select((bone, i) => !soles.Stand(i) && mayDig.Any(bone.Name.StartsWith)).ToArray();
        var isFirm = skeleton.Bones.Select((bone, i) => soles.Stand(i) || !areSoft.Concat(mayDig).Any(bone.Name.StartsWith)).ToArray();
        var ends = Ends([.. model.Levels[0].Vertices.Where(vertex => isFirm[vertex.Bone0])]);
        var fists = Ends([.. model.Levels[0].Vertices.Where(vertex => isFist[vertex.Bone0])]);
        var areFeet = Array.ConvertAll(ends, end => soles.Stand(end.Bone0) && end.Weight0 > Firm);
        foreach (var state in animator.States)
        {
            var (sinks, deepest, highest, digs, last) = (0f, "", 0f, 0f, 0f);
            // Both ends count: a state of one second has 31 moments.
            var moments = (int)MathF.Ceiling(state.Length / Seconds) + 1;
            var places = new Vector3[moments, ends.Length];
            var lies = new bool[moments];
            for (var i = 0; i < moments; i++)
            {
                animator.Play(state.Name, i / (moments - 1f) * 0.999f);
                animator.Evaluate();
                var (lowest, bone) = (float.MaxValue, 0);
                for (var end = 0; end < ends.Length; end++)
                {
                    places[i, end] = Posed(ends[end], view.Pose!) * figure.LocalScale;
                    if (places[i, end].Y < lowest) (lowest, bone) = (places[i, end].Y, ends[end].Bone0);
                }
                // Who falls or lies doesn't stand.
                var hips = skeleton.Bones[0].Head;
                // The hip bone's upward direction has a y below 0.5 when it leans more than 60
                // degrees. Hips lower than 0.4 of their height at rest count as lying too.
                lies[i] = Vector3.TransformNormal(Vector3.UnitY, view.Pose![0]).Y < Upright || Vector3.Transform(hips, view.Pose[0]).Y < Low * hips.Y;
                var second = i / (moments - 1f) * state.Length;
                // What the soles sink at ease, and what a clip allows at this second, isn't held
                // against the figure: a lowest point at -5 cm with 2 cm allowed sinks 3 cm.
                var under = (soles.DepthAtEase + state.Clips.Max(clip => clip.UnderAt(second))) * figure.LocalScale.Y;
                var depth = -lowest - under;
                // Fists are kept out of the lowest point, so a blow into the ground shows as
                // digging and not as sinking.
                foreach (var fist in fists) digs = MathF.Max(digs, -Posed(fist, view.Pose!).Y * figure.LocalScale.Y - under);
                if (depth > sinks) (sinks, deepest) = (depth, $"{skeleton.Bones[bone].Name} at {second:F1} s");
                // The lowest point of each moment counts, so this is the greatest height at which
                // nothing measured touches the ground.
                highest = MathF.Max(highest, lowest);
                last = lowest;
            }
            var (slides, foot, slidAt) = Slide(places, areFeet, lies, state.Loops);
            yield return (state.Name, new(sinks, deepest, highest, slides, slides > 0 ? $"{skeleton.Bones[ends[foot].Bone0].Name} at {slidAt / (moments - 1f) * state.Length:F1} s" : "", digs, last));
        }
    }

    /// <summary>Of each bone what sticks out the farthest: nothing else of it can touch the ground first.</summary>
    static Vertex[] Ends(Vertex[] vertices)
    {
        // The 26 directions to the sides, edges and corners of a cube. One vertex may win several
        // of them, hence the Distinct.
        var ways = (from x in (int[])[-1, 0, 1] from y in (int[])[-1, 0, 1] from z in (int[])[-1, 0, 1] where (x, y, z) != (0, 0, 0) select new Vector3(x, y, z)).ToArray();
        return [.. vertices.GroupBy(static vertex => vertex.Bone0).SelectMany(bone => ways.Select(way => bone.MaxBy(vertex => Vector3.Dot(vertex.Position, way)))).Distinct()];
    }

    /// <summary>
    /// Dividing by the sum makes the unit of the weights irrelevant, but they must not all be 0.
    /// </summary>
    static Vector3 Posed(Vertex at, Matrix4x4[] pose) =>
        (Vector3.Transform(at.Position, pose[at.Bone0]) * at.Weight0 + Vector3.Transform(at.Position, pose[at.Bone1]) * at.Weight1
            + Vector3.Transform(at.Position, pose[at.Bone2]) * at.Weight2 + Vector3.Transform(at.Position, pose[at.Bone3]) * at.Weight3)
        / (at.Weight0 + at.Weight1 + at.Weight2 + at.Weight3);

    /// <summary>Who walks on the spot has the ground pass below him, evenly.</summary>
    static (float Far, int End, int Moment) Slide(Vector3[,] soles, bool[] areFeet, bool[] lies, bool loops)
    {
        var steps = new List<Vector3>();
        var farthest = (Far: 0f, End: 0, Moment: 0);
        for (var end = 0; end < soles.GetLength(1); end++)
            for (var i = 1; i < soles.GetLength(0); i++)
                if (Stands(i, end)) steps.Add(soles[i, end] - soles[i - 1, end]);
        // The median step is taken for the pace of the ground, so that a few slips don't shift it.
        // Steps of -4, -4 and -10 cm give -4, and the last one counts as a slide of 6 cm. A state
        // that doesn't loop has to keep its feet where they are.
        var passes = loops && steps.Count > 0 ? new Vector3(0, 0, steps.Select(static step => step.Z).Order().ElementAt(steps.Count / 2)) : default;
        for (var end = 0; end < soles.GetLength(1); end++)
        {
            var slid = Vector3.Zero;
            for (var i = 1; i < soles.GetLength(0); i++)
            {
                // The way adds up with its direction while the foot stands, so going back cancels
                // going forth; lifting the foot starts again from 0.
                slid = Stands(i, end) ? slid + soles[i, end] - soles[i - 1, end] - passes : default;
                if (new Vector2(slid.X, slid.Z).Length() is var far && far > farthest.Far) farthest = (far, end, i);
            }
        }
        return farthest;

        // Both ends of a step must lie within 2 cm of the ground, above or below. It looks one
        // moment back, so i starts at 1.
        bool Stands(int i, int end) => areFeet[end] && !lies[i] && MathF.Abs(soles[i, end].Y) < Touches && MathF.Abs(soles[i - 1, end].Y) < Touches;
    }
}
