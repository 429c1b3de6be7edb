using Engine;

namespace Wyrmbinder;

/// <summary>Something that is in its zone only while the player is.</summary>
public sealed class WorldEntity : Component
{
    public Signal OnEntityActivation = Signal.CreateVoid();
    /// <summary>It stays when the player leaves and when a battle begins.</summary>
    public bool dontDeactivate;

    public void CheckActivation(bool isQuestManager)
    {
        if (!Enabled) return;
        Owner.SetActive(true);
        OnEntityActivation.Invoke();
    }

    public void Deactivate()
    {
        if (!dontDeactivate) Owner.SetActive(false);
    }
}
