using Engine;

namespace Wyrmbinder;

/// <summary>How the fire world's beast rises from the lava.</summary>
public sealed class SkaeCutscene : Component
{
    public ClipPlayer CutsceneAnim = null!;
    public Animator SkaeAnim = null!;

    protected override void WhenStarted() => Start(Enter());

    IEnumerator<Wait> Enter()
    {
        GameAudioManager.Instance.PlaySound("big_splash_magma");
        SkaeAnim.Play("Skae_entrance_air2");
        yield return Wait.Seconds(4);
        CutsceneAnim.Play();
    }
}
