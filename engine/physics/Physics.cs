using Jitter2;
using Jitter2.Collision;

namespace Engine;

/// <summary>Questions about what is where, and the steps in which things touch.</summary>
public static partial class Physics
{
    static readonly World world = Tumbling.NewWorld();
    static readonly List<SceneObject> moved = [];

    /// <summary>All colliders, by the boxes around them.</summary>
    internal static DynamicTree Tree => world.DynamicTree;

    /// <summary>The pull on bodies, in metres per second and second.</summary>
    public static float Gravity => 9.81f;

    internal static void Step(float seconds)
    {
        Tumbling.Step(world, seconds);
        Meetings.Step();
    }

    internal static void Join(Collider collider)
    {
        collider.Outline.Follow(isNew: true);
        Tree.AddProxy(collider.Outline, false);
        collider.Owner.TellsPhysics = true;
        collider.Outline.Life++;
        collider.Outline.Before = null;
        Meetings.Note(collider);
        (collider.Carrier as RigidBody)?.Reshape();
    }

    internal static void Leave(Collider collider)
    {
        Tree.RemoveProxy(collider.Outline);
        (collider.Carrier as RigidBody)?.Reshape();
    }

    internal static void NoteMoved(SceneObject sceneObject) => moved.Add(sceneObject);

    /// <summary>Takes the colliders to where their objects are by now. What rests costs nothing.</summary>
    internal static void Follow()
    {
        // While nothing moves a ray only reads, so that many threads may ask at once.
        if (moved.Count == 0) return;
        foreach (var sceneObject in moved)
        {
            if (sceneObject.IsDestroyed) continue;
            for (var i = 0; i < sceneObject.Components.Count; i++)
            {
                if (sceneObject.Components[i] is not Collider { IsOn: true } collider) continue;
                if (collider.Outline.Follow(isNew: false)) Tree.Update(collider.Outline);
                sceneObject.TellsPhysics = true;
                Meetings.Note(collider);
            }
        }
        moved.Clear();
    }

    /// <summary>What was found last would be held until somebody asks again, and through it all of a scene that is over.</summary>
    internal static void ForgetAnswers()
    {
        pieces.Clear();
        moved.RemoveAll(static sceneObject => sceneObject.IsDestroyed);
        Mover.ForgetSurroundings();
        Meetings.ForgetSurroundings();
    }

    internal static void Reset()
    {
        moved.Clear();
        Meetings.Reset();
        Tumbling.Reset();
        world.Clear();
    }
}
