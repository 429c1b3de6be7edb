using Engine;

namespace Wyrmbinder;

/// <summary>A door that a quest has opened is still open the next time.</summary>
public sealed class OpenIfCompleted : Component
{
    public Quest MurkjawQuest = null!;

    internal static void Open(SceneObject door)
    {
        door.Need<Animator>().Play("open");
        door.Need<BoxCollider>().Enabled = false;
    }

    protected override void WhenStarted()
    {
        if (QuestManager.Instance.HasCompleted(MurkjawQuest)) Open(Owner);
    }
}
