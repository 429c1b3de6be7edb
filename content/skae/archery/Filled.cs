using Engine;

namespace Content.Skae;

/// <summary>There are arrows in the quiver unless Ysolde has nothing left to shoot.</summary>
sealed class Filled : Component
{
    protected override void EachFrame() => Owner.Child("Arrows")!.SetActive(!Wyrmbinder.Ysolde.CannotShoot);
}
