using Engine;

namespace Wyrmbinder;

/// <summary>The snow world after its story: the door stands open, and the great beast is gone.</summary>
public static class FriselCompletedEvents
{
    public static void ExecuteEvent()
    {
        var door = Scenes.Find("fri_door");
        door?.Get<Animator>()?.Play("open");
        door?.Get<BoxCollider>()?.Enabled = false;
        Scenes.Find("MonsterSpawner(frisel 4)")?.Destroy();
    }
}
