using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On the place before a totem: whoever comes back another day need not light it again.</summary>
/// <param name="isLit">Told when somebody has lit it.</param>
sealed class KeepsShining(SceneObject totem, Action isLit) : Component
{
    bool wasLit;

    public bool IsLit => DataManager.GetFlag(Deed);

    string Deed => $"{totem.Name}_Lit";

    void OnReach()
    {
        DataManager.SetGenericData(Deed, true);
        isLit();
    }

    protected override void WhenEnabled() => wasLit = IsLit;

    protected override void EachFrame()
    {
        if (!wasLit) return;
        totem.Child("Totem_ON")?.SetActive(true);
        totem.Child("Totem_OFF")?.SetActive(false);
        QuestManager.IfAny?.Notify(Messages.Explore, Owner, allQuests: false);
    }
}
