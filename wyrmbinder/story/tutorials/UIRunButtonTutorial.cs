namespace Wyrmbinder;

/// <summary>Asks for a short run, with the view held.</summary>
public sealed class UIRunButtonTutorial : WalkTutorial
{
    const float SecondsToRun = 1.5f, Pitch = 20;

    /// <summary>Where the run goes. Without it, the way that the hero faces.</summary>
    public float? Heading = 80;

    bool isRunning;
    float runTime;

    public void TutorialRun(UIButton button)
    {
        Hero.Run(bForced: true);
        HideHint();
        isRunning = true;
    }

    public void TutorialRunRelease(UIButton button)
    {
        Hero.Stop();
        isRunning = false;
    }

    protected override void Begin()
    {
        Say("tutorial_run_button");
        Heading ??= Hero.Owner.Angle.Y;
    }

    protected override void Watch()
    {
        View.SetLook(Heading ?? 0, Pitch);
        if (!isRunning) HintAfter(4, Delta);
        else if ((runTime += Delta) > SecondsToRun) Finish();
    }
}
