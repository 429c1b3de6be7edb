using Engine;

namespace Wyrmbinder;

/// <summary>A place where a talk begins when the player comes there.</summary>
public sealed class DialogTrigger : Component
{
    public Dialog? DialogToShow;
    /// <summary>Afterwards the place is switched off, or gone for good.</summary>
    public bool Deactivate, DestroyAfter;

    protected override void WhenEntered(Collider other)
    {
        if (DialogToShow == null || !other.Owner.IsSteered) return;
        DialogsManager.Instance.ShowDialog(DialogToShow, null);
        if (DestroyAfter) Owner.Destroy();
        else if (Deactivate) Owner.SetActive(false);
    }
}
