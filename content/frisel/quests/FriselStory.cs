/*
 * Assembles the story from its chapters and passes them the props and scene objects they have in
 * common. Write builds one SpecificEvents from the props, then a bedroom and a trail of
 * footprints, and hands the same instances to the chapters that need them. TheScript, the first
 * chapter, puts that SpecificEvents into a scene object of its own.
 */
using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>The story of the snow world, chapter after chapter. The quest before a boss sees to it that the hero has two potions.</summary>
public static class FriselStory
{
    public static Story Write(StoryProps props)
    {
        var events = new SpecificEvents
        {
            DeadTrunkBlocker = props.DeadTrunkBlocker, DeadTrunkBridge = props.DeadTrunkBridge,
            animatedBell = props.animatedBell, staticBell = props.staticBell, staticRope = props.staticRope,
            GoblinBridge = props.GoblinBridge, GoblinFenceNormal = props.GoblinFenceNormal, GoblinFenceAnim = props.GoblinFenceAnim,
            FriselsDoor = props.Door, goblin_light = props.goblin_light, wolf_light = props.wolf_light,
        };
        var bedroom = new SceneObject("Frisel's bedroom");
        // TheTrail and TheCamp get this same object, so what one does to it the other sees;
        // TheSleep and TheDays share the bedroom likewise.
        var footprints = new SceneObject("Footprints") { Footprints.Along(Roads.Trail, after: SnowTrail.Duel.Middle) };
        return new(
            new TheScript(events),
            new TheTrail(events, footprints),
            new TheCamp(events, footprints),
            new TheWood(events, props),
            new TheBell(events, props),
            new TheRiver(events, props),
            new TheWizard(events),
            new ThePass(events),
            new TheLake(props),
            new TheHollow(events, props),
            new TheHall(events),
            new TheSleep(events, bedroom),
            new TheDays(bedroom));
    }

    sealed class TheScript(SpecificEvents events) : Chapter
    {
        protected override void Write() => Always(new("SpecificEvents") { events }, new("FriselCompletedEvents") { new FriselCompletedEvents() });
    }
}
