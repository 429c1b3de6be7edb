using Engine;

namespace Wyrmbinder;

/// <summary>The sea world after its story: the great beast is gone, and what barred the way. It looks once, and takes its object away.</summary>
public sealed class KelmarCompletedEvents : Component
{
    public static void ExecuteEvent()
    {
        foreach (var name in (string[])["MonsterSpawner(kelmar 4)", "magicStonesDoor", "ActivateTotems(Explore)"])
            Scenes.Find(name, inactiveToo: true)?.Destroy();
        Scenes.Find("Habitats")?.Child(KelmarSpecificEvents.SeaBattle)?.Destroy();
    }

    protected override void WhenStarted()
    {
        Log.Info($"FINISHED KELMAR STAGE {Beats.IsStoryTold}");
        if (Beats.IsStoryTold) ExecuteEvent();
        Owner.Destroy();
    }
}
