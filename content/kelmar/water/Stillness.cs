using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>As long as it is there, nobody swims in circles, and the sea lies flat.</summary>
public sealed class Stillness : Component
{
    const float Left = 0.04f;

    Ocean? calmed;
    (float Height, float Crests) swell;

    protected override void EachFrame()
    {
        if (calmed != null || Ocean.Instance is not { } sea) return;
        (calmed, swell) = (sea, (sea.scale, sea.choppy_scale));
        (sea.scale, sea.choppy_scale) = (swell.Height * Left, swell.Crests * Left);
    }

    protected override void WhenDisabled()
    {
        if (calmed != null) (calmed.scale, calmed.choppy_scale) = swell;
        calmed = null;
    }
}
