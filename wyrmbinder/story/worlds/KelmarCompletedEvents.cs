using Engine;

namespace Wyrmbinder;

/// <summary>
/// The sea world after its story: the great beast is gone, and what barred the way. It looks once, and takes its object away.
/// </summary>
public sealed class KelmarCompletedEvents : Component
{
    public static void ExecuteEvent()
    {
        // A world may end that nobody has told of.
        if (KelmarThings.IfAny is not { } things) return;
        foreach (var thing in (SceneObject?[])[things.LastBattle, things.magicStonesDoor, things.ActivateTotems, things.SeaBattle])
            thing?.Destroy();
    }

    protected override void WhenStarted()
    {
        Log.Info($"FINISHED KELMAR STAGE {Beats.IsStoryTold}");
        if (Beats.IsStoryTold) ExecuteEvent();
        Owner.Destroy();
    }
}
