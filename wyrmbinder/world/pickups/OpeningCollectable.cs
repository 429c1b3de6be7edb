using Engine;

namespace Wyrmbinder;

/// <summary>It opens at a tap, and pays a moment later. Another model does that in its place.</summary>
public abstract class OpeningCollectable : Collectable
{
    protected virtual void OnCollect()
    {
        Open();
        if (Chance.Range(0, 3) == 0) WorldGame.Instance.Start(PayAfter(0.26f));
    }

    protected void Open()
    {
        AnimatedCollectablesManager.Instance.OnCollectableCollect(Need<Item>());
        WorldGame.Instance.Start(PayAfter(0.1f));
    }

    protected override void Take() => TellQuests();

    IEnumerator<Wait> PayAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        PrepareMoldReward(isAnimated: true);
    }
}
