namespace Wyrmbinder;

/// <summary>Spits out a prize at each tap, and closes again.</summary>
public sealed class LavaFlower : OpeningCollectable
{
    protected override void OnCollect()
    {
        Open();
        HideForAMoment();
    }
}
