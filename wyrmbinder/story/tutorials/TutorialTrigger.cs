using Engine;

namespace Wyrmbinder;

/// <summary>A place where a lesson is shown, the first time that the hero comes there.</summary>
public sealed class TutorialTrigger : Component
{
    public string TutorialToShow = "";

    protected override void WhenStarted()
    {
        if (!TutorialsManager.TutorialsEnabled || TutorialsManager.Instance.HasWatched(TutorialToShow)) Owner.Destroy();
    }

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsHero) return;
        TutorialsManager.Instance.ShowTutorial(TutorialToShow);
        Owner.Destroy();
    }
}
