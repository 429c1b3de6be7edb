using Engine;

namespace Wyrmbinder;

/// <summary>A place that a quest sends the player to. The step that names it shows and hides it.</summary>
public sealed class ReachTrigger : Component
{
    public Signal OnReach = Signal.CreateVoid();
    /// <summary>It tells of every arrival, not only of the first.</summary>
    public bool DontDeactivate;

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsSteered) return;
        Owner.Send(Messages.OnReach, Owner.Name);
        OnReach.Invoke();
        QuestManager.Instance.Notify(Messages.Reach, Owner, allQuests: false);
        QuestManager.Instance.Notify(Messages.Explore, Owner, allQuests: false);
        if (!DontDeactivate) Owner.SetActive(false);
    }
}
