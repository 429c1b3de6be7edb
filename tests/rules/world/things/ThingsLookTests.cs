/*
 * Needs a screen and is skipped without one. Each test starts the game in a window, leads the hero
 * from thing to thing, and calls Picture at set moments around a tap or shot. The pictures are for
 * a person to look at; the tests themselves fail on warnings, on a missing thing, or when control
 * does not come back to the hero.
 */
using Engine;

namespace Tests;

/// <summary>Walks through the yards in a window, and leaves pictures of each thing before, at and after its tap.</summary>
public class ThingsLookTests : ThingsTest
{
    [Theory, Long]
    [InlineData("Things", "BlueMushroom Gold Shell Flower PalmLog Clay Rabbit Crab Paguro Glimmer StoneHand Lever2 Yard_Trunk Persistent_YardWall Tent Yard_BigChest")]
    [InlineData("FireThings", "Brimstone LavaFlower Beetle FireToad Persistent_YardMosquito Yard_Heap Yard_Rocks")]
    public void EverythingIsDrawnAndAnswersWithoutAComplaint(string yard, string things)
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, "no screen");
        Begin(yard, inWindow: true);
        foreach (var name in things.Split(' '))
        {
            var thing = GoTo(name, away: name == "Yard_Rocks" ? 7 : 3.5f);
            Picture($"{name}.0");
            // These two are pictured untouched.
            if (name is "StoneHand" or "Tent") continue;
            // The trunk takes three strikes and the wall five; Strike itself chooses between a tap
            // and an arrow by the thing's layer.
            Strike(thing, times: name switch { "Yard_Trunk" => 3, "Persistent_YardWall" => 5, _ => 1 });
            Play.Wait(0.3f);
            Picture($"{name}.1");
            Play.Wait(0.7f);
            Picture($"{name}.2");
        }
        Assert.Empty(Play.Warnings);
    }

    [Fact, Long]
    public void GateFlightAndNightAreSeen()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, "no screen");
        Begin(inWindow: true);
        GoTo("Dynamite");
        // Taken without Picture, so the quality is not raised to the last step as it is for the
        // other views.
        Play.TakePicture("things/lowest");
        Tap(GoTo("Yard_Trunk"), times: 3);
        Play.Wait(1.8f);
        Picture("bridge");

        for (var lever = 1; lever <= 3; lever++) Tap(GoTo($"Lever{lever}"));
        Play.Wait(3.4f);
        Picture("gate");
        // The gate scene takes control away, so the hero must be free again before he is moved on.
        Play.Until(static () => IsFree);

        GoTo("FrostwindRiver");
        Picture("viewpoint");
        StandAt(0, -16);
        Play.Wait(2.5f);
        Picture("flight");
        Play.Until(static () => IsFree);

        // A healthy hero would get a dialogue instead of the tent's question.
        Hero.SetHp(20, Hero.HpMax);
        Tap(GoTo("Tent"));
        Play.Wait(1);
        Picture("night");
        Assert.Empty(Play.Warnings);
    }

    void Picture(string name)
    {
        // The last quality step is used only while the picture is taken. Afterwards the first step
        // is set, whatever was in force before, so the play in between runs at that one.
        Quality.Current = Quality.Steps[^1];
        Play.TakePicture($"things/{name}");
        Quality.Current = Quality.Steps[0];
    }
}
