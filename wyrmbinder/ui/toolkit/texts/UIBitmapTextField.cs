using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A number or a short label in the letters of a <see cref="UIBitmapFont"/>. Without one it stays empty.</summary>
public sealed class UIBitmapTextField : UIText<UIBitmapTextField>
{
    const float JumpLasts = 0.22f;

    public UIBitmapFont? font;
    /// <summary>How high a new text jumps, in units: for counters, so that a change is noticed.</summary>
    public float jump;

    float jumpBegan = float.NegativeInfinity;

    protected override float Size => font?.Size ?? 0;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        UIManager.IfAny?.AddBitmapTextField(this);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        UIManager.IfAny?.RemoveBitmapTextField(this);
        jumpBegan = float.NegativeInfinity;
    }

    protected override void Style(TextView view)
    {
        view.Font = font?.Font;
        if (font != null)
            (view.LineSpacing, view.Edge, view.EdgeShift, view.EdgeColour) = (font.LineSpacing, font.Edge, font.EdgeShift, font.EdgeColour);
        base.Style(view);
    }

    protected override void Write(TextView view)
    {
        var before = view.Text;
        base.Write(view);
        // A number that counts changes in every frame, and would never leave the ground.
        if (before != "" && before != view.Text && Now - jumpBegan >= JumpLasts) jumpBegan = Now;
    }

    protected override void Place(TextView view)
    {
        base.Place(view);
        var share = (Now - jumpBegan) / JumpLasts;
        if (jump > 0 && share < 1) view.Owner.LocalPosition += new Vector3(0, 4 * share * (1 - share) * jump, 0);
    }

    static float Now => UIManager.IfAny?.UITimeSource.TotalTime ?? 0;
}
