using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Things that come back grow out of the ground, and things that go shrink into it.</summary>
static class Growth
{
    /// <summary>Brings a model a frame nearer to a size. True once it has it.</summary>
    public static bool GrowTo(this SceneObject model, Vector3 size, float perSecond)
    {
        model.LocalScale = model.LocalScale.Towards(size, perSecond * Time.Delta);
        return model.LocalScale == size;
    }
}
