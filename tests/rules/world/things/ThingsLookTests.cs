using Engine;

namespace Tests;

/// <summary>Walks through the yards in a window, and leaves pictures of each thing before, at and after its tap.</summary>
public class ThingsLookTests : ThingsTest
{
    [Theory, Long]
    [InlineData("Things", "BlueMushroom Gold Shell Flower PalmLog Clay Rabbit Crab Paguro Glimmer StoneHand Lever2 Yard_Trunk Persistent_YardWall Tent Yard_BigChest")]
    [InlineData("FireThings", "Brimstone LavaFlower Beetle FireToad Mosquito Yard_Heap Yard_Rocks")]
    public void EverythingIsDrawnAndAnswersWithoutAComplaint(string yard, string things)
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, "no screen");
        Begin(yard, inWindow: true);
        foreach (var name in things.Split(' '))
        {
            var thing = GoTo(name, away: name == "Yard_Rocks" ? 7 : 3.5f);
            Picture($"{name}.0");
            if (name is "StoneHand" or "Tent") continue;
            Tap(thing, times: name switch { "Yard_Trunk" => 3, "Persistent_YardWall" => 5, _ => 1 });
            Play.Wait(0.3f);
            Picture($"{name}.1");
            Play.Wait(0.7f);
            Picture($"{name}.2");
        }
        Assert.Empty(Play.Warnings);
    }

    void Picture(string name)
    {
        Quality.Current = Quality.Steps[^1];
        Play.TakePicture($"things/{name}");
        Quality.Current = Quality.Steps[0];
    }
}
