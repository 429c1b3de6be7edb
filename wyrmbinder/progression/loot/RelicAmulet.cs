using Engine;

namespace Wyrmbinder;

/// <summary>A pick-up that is taken once and for all.</summary>
public sealed class RelicAmulet : Collectable
{
    const string Taken = "Taken";

    public void OnCollect()
    {
        Owner.Remember(Taken);
        Vanish();
    }

    protected override void WhenStarted()
    {
        if (Owner.Was(Taken)) Vanish();
    }

    void Vanish()
    {
        Owner.SetActive(false);
        Owner.Destroy();
    }
}
