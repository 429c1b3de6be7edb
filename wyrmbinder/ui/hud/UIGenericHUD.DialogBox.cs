using Engine;

namespace Wyrmbinder;

// The box in which people talk is made for a screen of 3 to 2, and grows with a wider one.
public sealed partial class UIGenericHUD
{
    const float AuthoredAspect = 1.5f;

    SceneObject? dialogBox;
    UINineSlice? dialogPanel;
    UITextField? dialogText;
    float authoredPanelWidth, authoredTextWidth, fittedAspect;

    void MeasureDialogBox()
    {
        dialogBox = Owner.Child("AnimatedBottomCenterAnchor/DialogCharacter/animation");
        (dialogPanel, dialogText) = (dialogBox?.Child("BG")?.Get<UINineSlice>(), dialogBox?.Child("txtObj/tfDialogTextChar")?.Get<UITextField>());
        (authoredPanelWidth, authoredTextWidth) = (dialogPanel?.width ?? 0, dialogText?.width ?? 0);
        FitDialogBox();
    }

    void FitDialogBox()
    {
        if (dialogBox is not { } box || dialogPanel is not { } panel || dialogText is not { } text || Game.Host is not { Height: > 0 } screen) return;
        var aspect = (float)screen.Width / screen.Height;
        if (aspect == fittedAspect) return;
        fittedAspect = aspect;

        panel.width = aspect * authoredPanelWidth / AuthoredAspect;
        panel.pivot = new(0, panel.height / 2);
        text.width = aspect * authoredTextWidth / AuthoredAspect - 0.25f;
        text.ApplyParameters();
        var left = -panel.width / 2;
        Put(panel.Owner, left);
        Put(box.Child("Portraits"), left + 0.15f);
        Put(box.Child("txtObj"), left + 1.25f);
        Put(box.Child("SkipButton"), -left - 0.5f);

        // Each keeps its depth: that says what covers what.
        static void Put(SceneObject? part, float x) => part?.LocalPosition = new(x, 0, part.LocalPosition.Z);
    }
}
