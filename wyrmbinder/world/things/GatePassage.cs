using Engine;

namespace Wyrmbinder;

/// <summary>A gate that opens before the player's eyes, and stays open.</summary>
public sealed class GatePassage : Component
{
    /// <summary>Its clip opens the gate.</summary>
    public ClipPlayer Anim = null!;
    /// <summary>From where that is seen.</summary>
    public SceneObject? CamPosition;
    /// <summary>What is gone on later visits, and what is gone at once.</summary>
    public SceneObject SwitchToHide = null!;
    public SceneObject? SwitchToHideEffect;

    protected override void WhenStarted()
    {
        if (!Owner.Was("Opened")) return;
        Anim.SkipToEnd();
        SwitchToHide.SetActive(false);
    }

    public void OpenPassage()
    {
        SwitchToHideEffect?.Destroy();
        WorldGame.Instance.Start(Open());
    }

    IEnumerator<Wait> Open()
    {
        // The riddle is solved, whether the player watches to the end or not.
        Owner.Remember("Opened");
        Cutaway.Begin();
        yield return Cutaway.Hold(1);
        if (CamPosition != null) WorldGame.Instance.Cam.StartCamAnim(CamPosition, 4, 2, false);
        yield return Cutaway.Hold(0.5f);

        GameAudioManager.Instance.PlaySound("fence_open");
        Anim.Play();
        yield return Cutaway.Hold(Anim.Length + 1.5f);
        WorldGame.Instance.UnlockInput();
        yield return Wait.Seconds(0.5f);
        Cutaway.ShowPage();
    }
}
