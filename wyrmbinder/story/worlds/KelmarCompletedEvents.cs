using Engine;

namespace Wyrmbinder;

/// <summary>The sea world after its story: the great beast is gone, and so is what barred the way to it.</summary>
public static class KelmarCompletedEvents
{
    public static void ExecuteEvent()
    {
        foreach (var name in (string[])["MonsterSpawner(kelmar 4)", "magicStonesDoor", "ActivateTotems(Explore)"]) Scenes.Find(name)?.Destroy();
        Scenes.Find("Habitats")?.Child("3_OpenSea/MonsterSpawn(kelmar2)")?.Destroy();
    }
}
