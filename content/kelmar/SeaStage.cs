using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>What is played with by the sea, also in the makers' yard: a hero who can fish, and what is heard and seen there.</summary>
public static class SeaStage
{
    public static Stage At(Vector3 start, float yaw = 0, Story? story = null, Chart? map = null)
    {
        story ??= new();
        story.Dialogs.Owner.Add(FishingSpots.Expired());
        return new(start, yaw) { Map = map, Weather = Storm.Rain(), Story = story, Outfit = Angler.Equip, Pages = [FishingPage.Create(), FishingPrompt.Create()], Senses = SeaSenses.Create() };
    }
}
