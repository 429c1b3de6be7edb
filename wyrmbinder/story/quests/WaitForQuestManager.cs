using Engine;

namespace Wyrmbinder;

/// <summary>
/// Keeps its object out of the world until the quests run, and its <see cref="WorldEntity"/> can say whether it belongs there.
/// </summary>
public sealed class WaitForQuestManager : Component
{
    protected override void WhenStarted()
    {
        Owner.SetActive(false);
        // Its own routines have ended with its object.
        GameManager.Instance.Start(AskLater());
    }

    IEnumerator<Wait> AskLater()
    {
        while (QuestManager.IfAny is not { Enabled: true }) yield return Wait.Frame;
        if (this.IsAlive()) Need<WorldEntity>().CheckActivation(true);
    }
}
