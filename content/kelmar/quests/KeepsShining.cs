using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>On the place before a totem: whoever comes back another day need not light it again.</summary>
sealed class KeepsShining(SceneObject totem) : Component
{
    bool wasLit;

    string Deed => $"{totem.Name}_Lit";

    void OnReach() => DataManager.SetGenericData(Deed, true);

    protected override void WhenEnabled() => wasLit = DataManager.GetFlag(Deed);

    protected override void EachFrame()
    {
        if (!wasLit) return;
        totem.Child("Totem_ON")?.SetActive(true);
        totem.Child("Totem_OFF")?.SetActive(false);
        QuestManager.Instance?.Notify(Messages.Explore, Owner, allQuests: false);
    }
}
