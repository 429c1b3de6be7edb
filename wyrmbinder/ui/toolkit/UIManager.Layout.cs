using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Fits the interface to the screen whenever that changes its size.
public sealed partial class UIManager
{
    int prevScreenWidth, prevScreenHeight;
    bool shouldDoLayout;

    /// <summary>A layout that is switched on later is placed at once.</summary>
    public void AddLayout(UILayoutAndScaling layout)
    {
        layouts.Add(layout);
        if (UICamera is { } camera) layout.UpdateLayoutAndScaling(HeightScale(camera), AspectScale(camera));
    }

    public void RemoveLayout(UILayoutAndScaling layout) => layouts.Remove(layout);

    /// <summary>The scale that a layout of that type has on this screen.</summary>
    public Vector3 GetScaling(Vector3 initialScale, UILayoutAndScaling.ScalingType type) => UICamera is { } camera
        ? UILayoutAndScaling.GetScaling(initialScale, type, HeightScale(camera), AspectScale(camera))
        : initialScale;

    /// <inheritdoc cref="GetScaling(Vector3, UILayoutAndScaling.ScalingType)"/>
    public Vector3 GetScaling(UILayoutAndScaling.ScalingType type) => GetScaling(Vector3.One, type);

    void WatchScreenSize()
    {
        if (UICamera is not { } camera || (camera.PixelWidth, camera.PixelHeight) == (prevScreenWidth, prevScreenHeight)) return;
        foreach (var layout in layouts) layout.ResetLayoutAndScaling();
        (prevScreenWidth, prevScreenHeight) = (camera.PixelWidth, camera.PixelHeight);
        shouldDoLayout = true;
    }

    void UpdateLayouts()
    {
        shouldDoLayout = false;
        if (UICamera is not { } camera) return;
        foreach (var layout in layouts) layout.UpdateLayoutAndScaling(HeightScale(camera), AspectScale(camera));
    }

    float HeightScale(Camera camera) => (float)baseScreenHeight / camera.PixelHeight;
    float AspectScale(Camera camera) => camera.Aspect * baseScreenHeight / baseScreenWidth;
}
