using System.Numerics;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Lets bodies fall and tumble. The solver knows only them; what they bump into it learns from the colliders around them.
/// </summary>
static class Tumbling
{
    static readonly List<Tumbler> all = [];
    static readonly List<RayHit> path = [];

    public static World NewWorld()
    {
        var world = new World { AllowDeactivation = false, Gravity = new(0, -Physics.Gravity, 0), BroadPhaseFilter = new Surroundings() };
        // Colliders among themselves are no business of the solver.
        world.DynamicTree.Filter = static (a, b) => (a is RigidBodyShape || b is RigidBodyShape) && World.DefaultDynamicTreeFilter(a, b);
        return world;
    }

    public static void Join(RigidBody body) => all.Add(body.Tumbler);

    public static void Leave(RigidBody body)
    {
        body.Tumbler.Stop();
        all.Remove(body.Tumbler);
    }

    public static void Step(World world, float seconds)
    {
        var any = false;
        foreach (var tumbler in all) any |= tumbler.Begin(world);
        if (!any) return;
        Physics.Follow();
        world.Step(seconds, multiThread: false);
        foreach (var tumbler in all) tumbler.End();
    }

    /// <summary>True if there is something solid between two places, and how far one gets.</summary>
    public static bool IsStopped(Vector3 from, Vector3 to, out Vector3 at)
    {
        at = to;
        var way = Vector3.Distance(from, to);
        if (way < 1e-4f) return false;
        Physics.RayAll(from, to - from, way, Layers.Everything, path);
        foreach (var hit in path)
        {
            if (!IsSolid(hit.Collider)) continue;
            at = hit.Point + hit.Normal * 0.01f;
            return true;
        }
        return false;
    }

    /// <summary>Stops bodies, and is not one that tumbles itself.</summary>
    static bool IsSolid(Collider collider) => !collider.IsTrigger && collider.Carrier is not RigidBody { IsKinematic: false };

    public static void Reset() => all.Clear();

    /// <summary>Answers the solver when a body comes near a collider that is none of its own.</summary>
    sealed class Surroundings : IBroadPhaseFilter
    {
        readonly List<Piece> near = [];

        public bool Filter(IDynamicTreeProxy one, IDynamicTreeProxy two)
        {
            if (one is RigidBodyShape && two is RigidBodyShape) return true;
            var shape = (one as BodyShape ?? two as BodyShape)!;
            var collider = (one as Outline ?? two as Outline)!.Collider;
            if (!IsSolid(collider)) return false;

            var rigid = shape.RigidBody!;
            near.Clear();
            collider.Gather(shape.WorldBoundingBox.Min, shape.WorldBoundingBox.Max, near);
            foreach (ref readonly var piece in Physics.Span(near))
            {
                if (!NarrowPhase.MprEpa(shape, piece, rigid.Orientation, JQuaternion.Identity, rigid.Position, JVector.Zero,
                    out var onBody, out var onPiece, out var normal, out _)) continue;
                var touch = new CollisionManifold();
                touch.BuildManifold(shape, piece, rigid.Orientation, JQuaternion.Identity, rigid.Position,
                    JVector.Zero, onBody, onPiece, normal);
                rigid.World.RegisterContact(shape.ShapeId, piece.Mark, rigid, rigid.World.NullBody, normal, ref touch);
            }
            return false;
        }
    }
}

/// <summary>One collider of a tumbling body, as seen from the body's middle.</summary>
sealed class BodyShape(Piece piece) : RigidBodyShape
{
    public override void SupportMap(in JVector direction, out JVector result) => piece.SupportMap(direction, out result);
    public override void GetCenter(out JVector point) => piece.GetCenter(out point);
}
