using System.Numerics;
using Engine;
using RNX.Math;

namespace Wyrmbinder;

/// <summary>
/// Lays a curve through markers and carries a frame along it: x to the side, y up, z ahead. The frame turns only as the curve
/// does, so it never twists. All that it hands out is in the world.
/// </summary>
public sealed partial class ParallelTransportFrame : Component
{
    readonly record struct State(float space, Matrix4x4 frame, Vector3 tangent, Matrix4x4 final);

    readonly Curve curve = new(Interpolation.CatmullRom);
    readonly Stack<State> statesStack = [];
    State state;

    /// <summary>At least two, in the order of the path.</summary>
    public List<PTFPoint> points = [];
    public Interpolation curveIntType = Interpolation.CatmullRom;
    public bool curveIsClosed;
    /// <summary>How far the frame is rolled about the path, in quarter turns, from 0 at its start to 1 at its end.</summary>
    public Func<float, float> data = static _ => 0;

    public float Length => curve.Length;
    public float Space => state.space;
    public Matrix4x4 Frame => Owner.ToWorld.FastMultiply(state.final);

    public Interpolation InterpolationType { get => curve.InterpolationType; set => curve.InterpolationType = value; }
    public bool IsClosed { get => curve.IsClosed; set => curve.IsClosed = value; }

    protected override void WhenCreated()
    {
        (InterpolationType, IsClosed) = (curveIntType, curveIsClosed);
        curve.BuildFromPointsList(points.Concat(points.Take(curveIsClosed ? 1 : 0)).Select(static marker => marker.Owner.LocalPosition));
        Reset();
    }

    public Evaluation EvaluateAtSpace(float space) => InWorld(curve.EvaluateAtSpace(space));
    public float GetClosestSpace(Vector3 worldPos) => curve.GetClosestSpace(Owner.PointToLocal(worldPos));

    public void PushState() => statesStack.Push(state);

    public void PopState()
    {
        if (statesStack.TryPop(out var saved)) state = saved;
    }

    public Evaluation Reset() => Place(0, curve.EvaluateAtSpace(IsClosed ? Length : 0));

    /// <summary>Sets the frame down level at a distance, without carrying it there.</summary>
    public Evaluation ResetAtSpaceFast(float space) => Place(space, curve.EvaluateAtSpace(space));

    /// <summary>Carries the frame from the start to a distance.</summary>
    public Evaluation ResetAtSpace(float spaceStep, float space, float maxError = 0.01f)
    {
        Reset();
        return Step(StepForward(spaceStep, space, maxError));
    }

    /// <summary>Carries it on to a distance, but never back.</summary>
    public Evaluation MoveToSpace(float spaceStep, float space) =>
        Step(StepForward(spaceStep, MathF.Max(0, MathF.Min(Length, space) - Space)));

    /// <summary>Goes about so far, in steps of about a length. What is left to go comes back, negative if it went too far.</summary>
    public float StepForward(float spaceStep, float relSpace, float maxError = 0.01f)
    {
        var way = MathF.Min(relSpace, Length - Space);
        var (goal, steps) = (Space + way, (int)MathF.Floor(way / spaceStep));
        for (var i = 0; i < steps; i++) Step(Stride(spaceStep, way, steps, maxError));
        return goal - Space;
    }

    /// <param name="smoothMult">How fast a tilted frame comes level on a level stretch.</param>
    /// <param name="rotThreshold">The sine of the smallest bend that turns the frame.</param>
    public Evaluation Step(float space, float smoothMult = 5, float rotThreshold = 0.001f)
    {
        if (space < RNXMath.Epsilon) return EvaluateAtSpace(Space);
        var reached = Math.Clamp(Space + space, 0, Length);
        var place = curve.EvaluateAtSpace(reached);
        var (frame, tangent) = (state.frame, Heading(place, state.tangent));
        // The frame's own axis and not the last tangent, or bends that are each too small to count would never add up.
        var bend = Vector3.Cross(frame.GetZAxis(), tangent);
        if (bend.Length() > rotThreshold) frame = Turned(frame, bend, Angles.Apart(frame.GetZAxis(), tangent));
        else if (MathF.Abs(tangent.Y) < 0.001f) frame = Levelled(frame, MathF.Min(1, space * smoothMult));
        return Arrive(reached, frame, tangent, place);
    }

    static float Stride(float spaceStep, float way, int steps, float maxError) =>
        spaceStep - Math.Clamp(((steps - 1) * spaceStep - way) / steps, -maxError, maxError);

    // A curve that stands still somewhere goes on as it did.
    static Vector3 Heading(Evaluation place, Vector3 before) =>
        place.f1.LengthSquared() > RNXMath.SqrEpsilon ? Vector3.Normalize(place.f1) : before;

    static Matrix4x4 Turned(Matrix4x4 frame, Vector3 axis, float degrees) =>
        frame * Matrix4x4.CreateFromQuaternion(Angles.About(axis, degrees));

    static Matrix4x4 Levelled(Matrix4x4 frame, float share)
    {
        var side = frame.GetXAxis();
        var level = Vector3.Normalize(side with { Y = 0 });
        var tilt = Vector3.Cross(side, level);
        return tilt.Length() > 0.01f ? Turned(frame, tilt, Angles.Apart(side, level) * share) : frame;
    }

    Evaluation Place(float space, Evaluation place)
    {
        var tangent = Heading(place, Vector3.UnitZ);
        return Arrive(space, Matrix4x4.CreateFromQuaternion(Angles.Look(tangent)), tangent, place);
    }

    Evaluation Arrive(float space, Matrix4x4 frame, Vector3 tangent, Evaluation place)
    {
        frame.Translation = place.f0;
        var roll = Matrix4x4.CreateRotationZ(MathF.PI / 2 * data(Length > 0 ? space / Length : 0));
        state = new(space, frame, tangent, frame.FastMultiply(roll));
        return InWorld(place);
    }

    Evaluation InWorld(Evaluation place) =>
        place with { f0 = Owner.PointToWorld(place.f0), f1 = Vector3.TransformNormal(place.f1, Owner.ToWorld) };
}
