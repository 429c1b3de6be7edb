using Engine;

namespace Wyrmbinder;

/// <summary>A door that a quest has opened is still open the next time.</summary>
public sealed class OpenIfCompleted : Component
{
    public Quest? MurkjawQuest;

    internal static void Open(SceneObject? door)
    {
        door?.Get<Animator>()?.Play("open");
        door?.Get<BoxCollider>()?.Enabled = false;
    }

    protected override void WhenStarted()
    {
        if (QuestManager.Instance?.HasCompleted(MurkjawQuest) == true) Open(Owner);
    }
}
