using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Things that come back grow out of the ground, and things that go shrink into it.</summary>
static class Growth
{
    /// <summary>Something that was taken comes back, from nothing. It can't be touched before it has grown.</summary>
    public static void Sprout(this SceneObject thing, SceneObject model)
    {
        thing.Need<Collider>().Enabled = false;
        model.LocalScale = Vector3.Zero;
        model.SetActive(true);
        thing.SetActive(true);
    }

    /// <summary>Brings a model a frame nearer to a size. True once it has it.</summary>
    public static bool GrowTo(this SceneObject model, Vector3 size, float perSecond)
    {
        model.LocalScale = model.LocalScale.Towards(size, perSecond * Time.Delta);
        return model.LocalScale == size;
    }
}
