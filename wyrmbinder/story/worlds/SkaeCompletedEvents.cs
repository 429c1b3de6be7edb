using Engine;

namespace Wyrmbinder;

/// <summary>The fire world after its story: nothing begins a cut-scene any more.</summary>
public static class SkaeCompletedEvents
{
    public static void ExecuteEvent()
    {
        Scenes.Find("Stage/Cutscenes")?.Destroy();
        Scenes.Find("Stage/ReachStuff")?.Destroy();
    }
}
