namespace Wyrmbinder;

/// <summary>Spits out a prize at each tap, and closes again.</summary>
public sealed class LavaFlower : Collectable
{
    void OnCollect()
    {
        Open();
        HideForAMoment();
    }
}
