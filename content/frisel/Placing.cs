using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Puts things on the ground of the valley, as solid as they look.</summary>
static class Placing
{
    /// <summary>A thing that one can walk through or over.</summary>
    public static SceneObject Thing(ModelName model, float x, float z, float yaw = 0, float size = 1, float above = 0) =>
        new(model.Name, FriselValley.At(x, z, above), yaw, scale: new(size)) { new ModelView(model) };

    /// <summary>A trunk or a post: it stops whoever walks, but not the view.</summary>
    public static SceneObject Trunk(ModelName model, float x, float z, float yaw = 0, float size = 1, float radius = 0.3f)
    {
        var thing = Thing(model, x, z, yaw, size);
        thing.Add(new CapsuleCollider { Radius = radius, Height = 4, Centre = new(0, 1.5f, 0) });
        return thing;
    }

    /// <summary>A thing as solid as its own surface, which hides what is behind it.</summary>
    public static SceneObject Solid(ModelName model, float x, float z, float yaw = 0, float size = 1, float above = 0, string tag = "Rock")
    {
        var thing = Thing(model, x, z, yaw, size, above);
        thing.Add(new MeshCollider(model));
        (thing.Tag, thing.Layer) = (tag, WorldCamera.GroundLayer);
        return thing;
    }

    /// <summary>A thing in a box around its middle.</summary>
    public static SceneObject Boxed(ModelName model, float x, float z, float yaw, Vector3 box, float size = 1, bool hidesView = true)
    {
        var thing = Thing(model, x, z, yaw, size);
        thing.Add(new BoxCollider { Size = box, Centre = new(0, box.Y / 2 - 0.3f, 0) });
        if (hidesView) thing.Layer = WorldCamera.GroundLayer;
        return thing;
    }
}
