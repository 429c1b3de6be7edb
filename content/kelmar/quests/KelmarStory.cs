using Engine;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The story of the sea world, chapter after chapter. The quest before a boss sees to it that the hero has two potions.</summary>
public static class KelmarStory
{
    public static Story Write(SeaProps props)
    {
        var people = new People();
        SceneObject bed = new("Kelmar's bed"), angler = People.TobricAtPeace();
        var story = new Story(
            new TheScript(people),
            new TheBeach(props, people),
            new TheStones(props),
            new TheBoat(props),
            new TheVoyage(props),
            new TheCoast(props, people),
            new TheSwords(props, people),
            new TheSkull(props),
            new TheCalm(props, bed, angler),
            new TheDays(props, bed, angler.Child("Tobric, fishing")!));
        var things = props.Things;
        things.Tobric_And_Ysolde_NearBoat = people.AtThePond;
        (things.RecoverHealth, things.ValleyOfTears) = (story["21_RecoverHealth"], story["23_ReachValleyOfTears"]);
        return story;
    }

    sealed class TheScript(People people) : Chapter
    {
        protected override void Write() => Always(people.All, new("KelmarCompletedEvents") { new KelmarCompletedEvents() });
    }
}
