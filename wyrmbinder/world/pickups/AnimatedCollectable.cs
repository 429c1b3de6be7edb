using Engine;

namespace Wyrmbinder;

/// <summary>Stands in for a shell or a flower while that opens.</summary>
public sealed class AnimatedCollectable : Component
{
    /// <summary>On a child. It has the state "collectable_open".</summary>
    public Animator animatorComp = null!;
    public float deActivateAfterTime = 1;

    Item? myWorldItem;

    public void SetWorldItem(Item item) => myWorldItem = item;

    public void PlayAnimation()
    {
        animatorComp.Play("collectable_open", 0);
        if (Owner.Name.Contains("Flower")) Deeds.Report(QuestStep.GenericTaskTypes.OpenFlowers);
        else if (Owner.Name.Contains("Shell")) Deeds.Report(QuestStep.GenericTaskTypes.OpenShell);
        Start(DeActivateAfter(deActivateAfterTime));
    }

    /// <summary>Makes room for the opened thing.</summary>
    public void ForceDeactivation()
    {
        if (myWorldItem is { ID: not Item.ItemID.AnimatedDestructible } item)
            AnimatedCollectablesManager.Instance.OnPlaceOpenAnimatedCollectable(item);
        Owner.SetActive(false);
    }

    IEnumerator<Wait> DeActivateAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        ForceDeactivation();
    }
}
