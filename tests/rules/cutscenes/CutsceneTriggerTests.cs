/*
 * Walks a figure twice into a trigger and out again, and counts the cut-scenes that this sets off.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class CutsceneTriggerTests : CutsceneTest
{
    [Theory]
    [InlineData("Player (Jory)", true, 1)]
    [InlineData("Player (Jory)", false, 2)]
    [InlineData("Wolf", false, 0)]
    public void TheHeroSetsItOff(string who, bool onlyOnce, int times)
    {
        // Without any length the story ends at once, so the ends noted by the coordinator count
        // the visits that set it off.
        var cutscene = Add(new("Story") { new Cutscene { totalDuration = 0 } });
        Scenes.Add(new("Place") { new BoxCollider { IsTrigger = true }, new CutsceneTrigger { CutsceneToPlay = cutscene, DisableCollider = onlyOnce } });
        // The cases differ in the name alone, so the trigger must tell the hero from a wolf by it.
        var walker = Scenes.Add(new(who, at: new(9, 0, 0)) { new SphereCollider(), new RigidBody { IsKinematic = true } });
        for (var visit = 0; visit < 2; visit++)
        {
            walker.Position = default;
            Frames(10);
            walker.Position = new(9, 0, 0);
            Frames(10);
        }
        Assert.Equal(times, Managers.Ended.Count);
    }
}
