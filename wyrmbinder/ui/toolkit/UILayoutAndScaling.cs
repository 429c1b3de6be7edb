using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Takes an object that was placed for the reference screen to where it belongs on this one. Nothing above it may have a layout
/// of its own or be scaled by a clip.
/// </summary>
public sealed class UILayoutAndScaling : IntrusiveListNode<UILayoutAndScaling>
{
    /// <summary>Outer keeps the distance to the nearer edge, Inner the share of the way from the middle.</summary>
    public enum LayoutType { None, Outer, Inner }

    public enum ScalingType { None, KeepPixelSize, KeepScreenSize, Scale, KeepScreenSizeMin }

    public LayoutType xLayout;
    /// <summary>All screens show the same height of the interface, so no object has to move up or down.</summary>
    public LayoutType yLayout;
    public ScalingType scalingType;

    Vector3 initialPivot, initialScale;
    bool doReset;

    public static Vector3 GetScaling(Vector3 initialScaling, ScalingType type, float heightScale, float aspectScale) => type switch
    {
        ScalingType.KeepPixelSize => initialScaling * heightScale,
        ScalingType.KeepScreenSize => initialScaling * MathF.Min(aspectScale, 1 / aspectScale),
        ScalingType.Scale => initialScaling with { X = initialScaling.X * aspectScale },
        ScalingType.KeepScreenSizeMin => initialScaling * MathF.Min(aspectScale, 1),
        _ => initialScaling,
    };

    public static Vector3 GetScaling(ScalingType type, float heightScale, float aspectScale) =>
        GetScaling(Vector3.One, type, heightScale, aspectScale);

    protected override void WhenEnabled()
    {
        ResetLayoutAndScaling();
        UIManager.IfAny?.AddLayout(this);
    }

    protected override void WhenDisabled() => UIManager.IfAny?.RemoveLayout(this);

    /// <summary>Takes the object back to where it was placed.</summary>
    public void ResetLayoutAndScaling()
    {
        if (!doReset) return;
        if (xLayout != LayoutType.None || yLayout != LayoutType.None) Owner.LocalPosition = initialPivot;
        Owner.LocalScale = initialScale;
        doReset = false;
    }

    public void UpdateLayoutAndScaling(float heightScale, float aspectScale)
    {
        ResetLayoutAndScaling();
        doReset = true;
        (initialPivot, initialScale) = (Owner.LocalPosition, Owner.LocalScale);
        Owner.LocalScale = GetScaling(initialScale, scalingType, heightScale, aspectScale);
        if (xLayout != LayoutType.None && UIManager.IfAny?.UICamera is { } camera) Move(camera, aspectScale);
    }

    void Move(Camera camera, float aspectScale)
    {
        // Below something that is shrunk to nothing there are no places.
        if (Owner.Parent is { } parent && parent.Scale.X == 0) return;
        var right = camera.Owner.Right;
        var x = Vector3.Dot(Owner.Position, right);
        var halfWidth = camera.FlatHalfHeight * camera.Aspect;
        var wider = halfWidth - halfWidth / aspectScale;
        Owner.Position += right * (xLayout == LayoutType.Inner ? x * aspectScale - x : x < 0 ? -wider : wider);
    }
}
