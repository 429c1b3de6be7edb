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

    /// <summary>For a quest that was done without its scene, because the player left before it.</summary>
    public void OpenIfShut()
    {
        if (Get<BoxCollider>() is { Enabled: true }) Open(Owner);
    }

    protected override void WhenStarted()
    {
        if (QuestManager.Instance?.HasCompleted(MurkjawQuest) == true) Open(Owner);
    }
}
