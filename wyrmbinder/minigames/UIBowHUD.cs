using Engine;

namespace Wyrmbinder;

/// <summary>The page while the companion aims.</summary>
public sealed class UIBowHUD : Component
{
    public UIButton? ShootButton;
    public SceneObject? ArrowsToggleGo;
    /// <summary>What a shot that the story asks for does without: the panels, the way out and the purse.</summary>
    public List<SceneObject> HiddenInQuests = [];

    public void SetupForQuest()
    {
        foreach (var thing in HiddenInQuests) thing.SetActive(false);
    }
}
