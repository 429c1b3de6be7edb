/*
 * Stretches the dialogue box in proportion to the screen's aspect. MeasureDialogBox must run
 * first, as it finds the parts and keeps their authored widths; each fit starts from these, so
 * repeated changes don't add up. FitDialogBox is called every frame but returns early while the
 * aspect is unchanged.
 */
using Engine;

namespace Wyrmbinder;

// The box in which people talk is made for a screen of 3 to 2, and grows with a wider one.
public sealed partial class UIGenericHUD
{
    const float AuthoredAspect = 1.5f;

    SceneObject dialogBox = null!;
    UINineSlice dialogPanel = null!;
    UITextField dialogText = null!;
    float authoredPanelWidth, authoredTextWidth, fittedAspect;

    void MeasureDialogBox()
    {
        dialogBox = Owner.Need("AnimatedBottomCenterAnchor/DialogCharacter/animation");
        (dialogPanel, dialogText) = (dialogBox.Need<UINineSlice>("BG"), dialogBox.Need<UITextField>("txtObj/tfDialogTextChar"));
        (authoredPanelWidth, authoredTextWidth) = (dialogPanel.width, dialogText.width);
        FitDialogBox();
    }

    void FitDialogBox()
    {
        // Without a screen or with a height of zero nothing is fitted, and a later frame tries
        // again.
        if (Game.Host is not { Height: > 0 } screen) return;
        var aspect = (float)screen.Width / screen.Height;
        if (aspect == fittedAspect) return;
        fittedAspect = aspect;

        dialogPanel.width = aspect * authoredPanelWidth / AuthoredAspect;
        dialogPanel.pivot = new(0, dialogPanel.height / 2);
        dialogText.width = aspect * authoredTextWidth / AuthoredAspect - 0.25f;
        dialogText.ApplyParameters();
        // Parts are placed from the edges: a panel 8 wide has left = -4, portraits at -3.85, text
        // at -2.75 and the skip button at 3.5.
        var left = -dialogPanel.width / 2;
        Put(dialogPanel.Owner, left);
        Put(dialogBox.Need("Portraits"), left + 0.15f);
        Put(dialogBox.Need("txtObj"), left + 1.25f);
        Put(dialogBox.Need("SkipButton"), -left - 0.5f);

        // Each keeps its depth: that says what covers what.
        static void Put(SceneObject part, float x) => part.LocalPosition = new(x, 0, part.LocalPosition.Z);
    }
}
