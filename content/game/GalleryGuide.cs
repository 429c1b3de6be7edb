/*
 * Looks at the number keys each frame and calls the matching part of the interface with sample
 * texts; without a UIRoot it does nothing. Popups are opened first and then filled in through the
 * component found on them. Answers and taps come back to methods of this class, which are given by
 * name together with the owner.
 */
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Shows what comes only when it is called, on the number keys: dialogs, what flies, the pages of the gallery, and the veil.</summary>
sealed class GalleryGuide : Component
{
    protected override void EachFrame()
    {
        if (UIRoot.IfAny is not { } root) return;
        // The two answers are passed as plain strings, so these have to change along with OnRest
        // and OnLeave.
        if (Keyboard.One.WentDown && root.OpenPopup("ConfirmPopup")?.Get<UIConfirmPopup>() is { } confirm)
            confirm.Setup("Rest here until the morning? The night is cold, and the beast is near.", Item.ItemID.Gold, 50, "OnRest", "OnLeave", Owner);
        if (Keyboard.Two.WentDown && root.OpenPopup("NoticePopup")?.Get<UINoticePopup>() is { } notice)
            notice.SetupHard("Well done!", "The way to the frozen lake is open now.", "Continue", null);
        if (Keyboard.Three.WentDown) Warn();
        if (Keyboard.Four.WentDown) root.LaunchFightFeedbackFlyer("Perfect block!", bad: false);
        if (Keyboard.Five.WentDown) root.LaunchLocationFlyer("The Frozen Lake", new(0, 1.5f, 0));
        if (Keyboard.Six.WentDown) root.LaunchBlinkFlyer(new(0, -1, 0), 0.4f, 0.2f, 4, 1, -0.05f, 3);
        if (Keyboard.Seven.WentDown) root.OpenPage("World");
        if (Keyboard.Eight.WentDown) root.OpenPage("Gallery");
        if (Keyboard.Nine.WentDown) root.SpawnFlyingButton(default, Owner, nameof(OnTapped), lifeTime: 4);
        if (Keyboard.Zero.WentDown) root.FadeToTransparent(1);
    }

    // Both answers only close it here.
    static void Warn()
    {
        // The push has to come first, since the next step takes the popup that is then in front
        // and gives up if it is not the warning.
        UIManager.IfAny?.PushPopup("WarningPopup");
        if (UIManager.IfAny?.FrontPopup?.Get<UIWarningPopup>() is not { } warning) return;
        foreach (var button in (UIButton?[])[warning.btYes, warning.btNo])
            button?.onReleaseEvent.AddTarget(warning.Owner, nameof(UIWarningPopup.Signal_OnCancel));
    }

    void OnTapped() => UIRoot.IfAny?.LaunchFightFeedbackFlyer("Well hit!", bad: false);
    void OnRest(SceneObject popup) => UIRoot.IfAny?.ClosePopup(popup);
    void OnLeave(SceneObject popup) { }
}
