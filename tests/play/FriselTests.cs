using System.Numerics;
using Engine;

namespace Tests;

public class FriselTests
{
    sealed class Breather : Component
    {
        protected internal override void EachFrame() => Owner.LocalScale = Vector3.One * (1 + 0.1f * MathF.Sin(Time.Now));
    }

    [Theory, Played]
    public void EveryoneBreathes(PlayedGame game)
    {
        Scenes.Register("Frisel", () => [new SceneObject("Jory") { new Breather() }]);
        game.Start("Frisel");
        var before = game.Find("Jory").LocalScale;
        game.Wait(1);
        Assert.NotEqual(before, game.Find("Jory").LocalScale);
    }
}
