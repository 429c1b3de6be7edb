using System.Numerics;
using Engine;

namespace Tests;

public class HandsTests
{
    sealed class Witness : Component
    {
        public readonly List<TouchPhase> Phases = [];
        public Vector2 Way;
        public int Backs, HeldFrames;

        protected internal override void EachFrame()
        {
            if (Touches.First is { } touch)
            {
                if (Phases.Count == 0 || Phases[^1] != touch.Phase) Phases.Add(touch.Phase);
                Way += touch.Moved;
            }
            if (Keyboard.Back.WentDown) Backs++;
            if (Keyboard.Space.IsDown) HeldFrames++;
        }
    }

    [Theory, Played]
    public void OfThePlayerReachTheGame(bool inWindow)
    {
        var witness = new Witness();
        Scenes.Register("Hands", () => [new SceneObject("Witness") { witness }]);
        using var game = PlayedGame.Start("Hands", inWindow);
        game.Hold(Keyboard.Space, () => game.Swipe(1, 0));
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended], witness.Phases);
        Assert.Equal(Screen.Height / 3f, witness.Way.X, 0.5f);
        Assert.InRange(witness.HeldFrames, 6, 9);
        game.Press(Keyboard.Back);
        game.Touch(new(10, 10));
        Assert.Equal((1, TouchPhase.Ended), (witness.Backs, witness.Phases[^1]));
    }
}
