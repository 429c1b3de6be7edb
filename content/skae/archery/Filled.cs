using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>There are arrows in the quiver unless Ysolde has nothing left to shoot.</summary>
sealed class Filled : Component
{
    protected override void EachFrame()
    {
        // The quest for new ones is done before the talk in which they are tied.
        if (!Attention.IsOn(Sight.Sequel | Sight.Talk)) Owner.Child("Arrows")!.SetActive(!Wyrmbinder.Ysolde.CannotShoot);
    }
}
