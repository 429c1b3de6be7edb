using Engine;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>She takes the arrow off the string while somebody speaks: it would float there, as she speaks with her hands.</summary>
sealed class OnTheString : Component
{
    protected override void EachFrame() => Owner.Child("Nocked")!.SetActive(!Attention.IsOn(Sight.Talk));
}
