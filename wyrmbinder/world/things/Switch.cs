using Engine;

namespace Wyrmbinder;

/// <summary>A lever. It stays down if it was its turn in the <see cref="SwitchGroup"/> above it, and springs back otherwise.</summary>
public sealed class Switch : Component, IGoal
{
    public const string Down = "SwitchDown@", Up = "SwitchUp@";

    /// <summary>It is down, and counts.</summary>
    public bool Triggered;

    bool IGoal.IsOver => Triggered;

    ClipPlayer Arm => Owner.GetBelow<ClipPlayer>(inactiveToo: true).Needed();

    public void OnSwitchPress()
    {
        if (Triggered || !WorldGame.Instance.Cam.InputEnabled) return;
        Arm.Play(Down);
        GameAudioManager.Instance.PlaySound("lever_down");
        Owner.GetAbove<SwitchGroup>()?.SwitchDown(this);
        Start(SpringBack());
    }

    public void Reset()
    {
        if (Triggered) return;
        Arm.Play(Up);
        GameAudioManager.Instance.PlaySound("lever_up");
    }

    public void ResetIfDown()
    {
        if (Triggered) Arm.Play(Up);
        Triggered = false;
    }

    /// <summary>The story puts it down for good, whether it has come to life or not. Its group is not told.</summary>
    public void ForceDownSafe() => GameManager.Instance.Start(ForceDown());

    IEnumerator<Wait> SpringBack()
    {
        yield return Wait.Seconds(0.3f);
        Reset();
    }

    // A group puts its levers up when it starts, so this waits until the frame after that.
    IEnumerator<Wait> ForceDown()
    {
        while (!IsOn) yield return Wait.FrameEnd;
        yield return Wait.Frame;
        Need<SphereCollider>().Enabled = false;
        Triggered = true;
        Arm.Play(Down);
    }
}
