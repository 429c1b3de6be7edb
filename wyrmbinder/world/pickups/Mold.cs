namespace Wyrmbinder;

/// <summary>Something in the ground that pays at each tap. There is nothing to take along.</summary>
public class Mold : Collectable
{
    void OnCollect() => PrepareMoldReward(isAnimated: false);

    protected override void Take() { }
}
