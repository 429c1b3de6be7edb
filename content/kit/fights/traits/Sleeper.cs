using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A beast that lies still until somebody comes. For a rematch it lies down again.</summary>
public sealed class Sleeper : Component
{
    public GenericAnimData? Sleep;

    void OnRespawnBattle()
    {
        Get<Character>()!.CurrentIdleData = Sleep;
        Owner.Send(Messages.OnIstantIdle, required: true);
    }
}
