using Engine;

namespace Tests;

public class MessageTests
{
    sealed class Listener : Component
    {
        public int Hits, Power;
        void OnHit() => Hits++;
        void OnPower(int power) => Power = power;
    }

    [Fact]
    public void ReachByNameAndConvert()
    {
        Game.Begin(new HeadlessHost(), "none");
        var listener = new Listener();
        var target = Scenes.Add(new SceneObject("Target") { listener });
        target.Send("OnHit", 3);
        target.Send("OnPower", 12.7f);
        Assert.Equal((1, 12), (listener.Hits, listener.Power));
        Game.End();
    }
}
