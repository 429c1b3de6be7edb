/*
 * Checks that fixed steps keep their pace when time slows, and that a random seed does not outlast
 * its game.
 */
using Engine;

namespace Tests;

public class TimeTests : GameTest
{
    sealed class Counter : Component
    {
        public int Steps;
        protected internal override void EachStep() => Steps++;
    }

    [Fact]
    public void StepsComeAsOftenInSlowMotion()
    {
        var counter = Scenes.Add(new SceneObject("Counter")).Add<Counter>();
        Frames(1, 0.019);
        (Time.Scale, Time.Step) = (0.05f, 0.02f * 0.05f);
        // The 0.019 s left from before must not burst into 19 of the new steps of 0.001 s.
        Frames(1, 0.0005);
        Assert.Equal(0, counter.Steps);
        Frames(60);
        Assert.InRange(counter.Steps, 50, 51);
    }

    [Fact]
    public void ASeedIsForOneGame()
    {
        Chance.Seed(5);
        var first = Chance.Range(0, int.MaxValue);
        Chance.Seed(5);
        Game.End();
        Game.Begin(new HeadlessHost(), "Empty");
        // The seed was set again just before the game ended, so an equal number would mean that it
        // had survived.
        Assert.NotEqual(first, Chance.Range(0, int.MaxValue));
    }
}
