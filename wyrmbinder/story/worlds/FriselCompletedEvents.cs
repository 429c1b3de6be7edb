using Engine;

namespace Wyrmbinder;

/// <summary>
/// The snow world after its story: the door stands open, and the great beast is gone. It looks once, and takes its object away.
/// </summary>
public sealed class FriselCompletedEvents : Component
{
    public static void ExecuteEvent()
    {
        if (Scenes.FindFirst<SpecificEvents>() is not { } events) return;
        OpenIfCompleted.Open(events.FriselsDoor);
        events.LastBattle.Destroy();
    }

    protected override void WhenStarted()
    {
        Log.Info($"FINISHED {Beats.IsStoryTold}");
        if (Beats.IsStoryTold) ExecuteEvent();
        Owner.Destroy();
    }
}
