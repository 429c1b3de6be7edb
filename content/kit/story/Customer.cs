using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Shows somebody while the player has something to do for him, and until the talk after it is over.</summary>
sealed class Customer : Component
{
    public required Quest Task;
    public required SceneObject Figure;

    protected override void EachFrame()
    {
        if (QuestManager.IfAny is not { } story) return;
        var isThere = story.IsActive(Task) || (Figure.IsActiveSelf && Attention.IsOn(Sight.Sequel | Sight.Talk));
        if (isThere != Figure.IsActiveSelf) Figure.SetActive(isThere);
    }
}
