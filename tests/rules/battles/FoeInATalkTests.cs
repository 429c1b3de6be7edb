/*
 * Lets the hero stand inside a foe's battle trigger while a dialog is running and counts the
 * battles triggered. The fight must wait until the dialog ends, and must not start if he has left
 * by then.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class FoeInATalkTests : StoryTest
{
    sealed class Spawner : Component
    {
        public int Fights;

        public void OnBattleTriggered() => Fights++;
    }

    [Theory, InlineData(false, 1), InlineData(true, 0)]
    public void WhoeverStrollsUpToHimWaitsForTheLastWordAndDoesNotFollowHimElsewhere(bool isTakenAway, int fights)
    {
        Begin(static () => { });
        var spawner = new Spawner();
        DialogsManager.Instance.IsInDialog = true;
        Scenes.Add(new SceneObject("Foe", Hero.Position)
        {
            spawner, new SceneObject("Trigger", layer: Layers.Volumes) { new SphereCollider { Radius = 2, IsTrigger = true }, new BattleTrigger() },
        });
        Played.Wait(1);
        Assert.Equal(0, spawner.Fights);
        // Moving 9 units takes him well outside the trigger's radius of 2.
        if (isTakenAway) Hero.Position += new System.Numerics.Vector3(9, 0, 0);
        DialogsManager.Instance.IsInDialog = false;
        Played.Wait(0.5f);
        Assert.Equal(fights, spawner.Fights);
    }
}
