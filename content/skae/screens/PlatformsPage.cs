/*
 * Builds the page with the three switches for the turning platforms, and an exit. As on the bow
 * page, the hud is put on the page first, because the buttons call its methods by name. The
 * switches are passed in order from first to third, each with its own handler, sign and key.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content.Skae;

/// <summary>The switches of the turning platforms, in the order in which these are seen.</summary>
public static class PlatformsPage
{
    public static SceneObject Create()
    {
        var hud = new UISkaeMinigamePlatformsHUD();
        var page = new SceneObject(UISkaeMinigamePlatformsHUD.Name) { hud };
        page.Add([
            Paper("Task", Paragraph("Text", out _, 24, Skin.Ink).Saying("platforms_task")).AtMost(6.4f).Anchored(0, 1),
            Row("Switches",
                    Switch(nameof(hud.OnSwitchClick_1), BowPictures.FirstSwitch, Controls.FirstSwitch, out hud.SwitchButton_1),
                    Switch(nameof(hud.OnSwitchClick_2), BowPictures.SecondSwitch, Controls.SecondSwitch, out hud.SwitchButton_2),
                    Switch(nameof(hud.OnSwitchClick_3), BowPictures.ThirdSwitch, Controls.ThirdSwitch, out hud.SwitchButton_3))
                .Gap(1.3f).Anchored(0, -1, margin: 0.35f),
            Round("ExitButton", hud.ExitButton = Calls(page, nameof(hud.OnExitClick)), Icons.Close, 0.7f).AsBack().Anchored(1, 1, margin: 0.2f),
        ]);
        return page.OnLayer(0).Having(new UIPage());

        // The button is stored in the hud's field and built into the visible key in one go, so
        // both refer to the same one.
        SceneObject Switch(string handler, SpriteName sign, Keyboard key, out UIButton button) =>
            Keyed.Button("Switch", button = Calls(page, handler), sign, 1.1f, key);
    }
}
