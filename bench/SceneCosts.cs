/*
 * Measures two costs of the engine in the scene that Stage.Begin opens: a message sent to one
 * object with six components, and a frame with a thousand objects. Objects can be added only once
 * Begin has run, and the game ends after the measuring.
 */
using Engine;

namespace Bench;

static class SceneCosts
{
    class Bystander : Component
    {
        public float Age;
        protected internal override void EachFrame() => Age += Time.Delta;
    }

    /// <summary>
    /// Differs from its base in type alone, and has no OnHit either.
    /// </summary>
    sealed class Other : Bystander;

    sealed class Listener : Component
    {
        public int Sum;
        void OnHit(int power) => Sum += power;
    }

    static readonly Message<int> hit = new("OnHit");

    public static string Message()
    {
        Stage.Begin();
        var target = Scenes.Add(new SceneObject("Target")
        {
            new Bystander(), new Other(), new Bystander(), new Listener(), new Other(), new Bystander(),
        });
        var cost = Measure.Best(() => target.Send(hit, 7), 200_000);
        Game.End();
        return cost;
    }

    public static string SteadyFrame()
    {
        var host = Stage.Begin();
        // Three components on each make 3,000 EachFrame calls a frame.
        for (var i = 0; i < 1000; i++)
            Scenes.Add(new SceneObject("Thing") { new Bystander(), new Other(), new Bystander() });
        var cost = Measure.Best(host.NextFrame, 500);
        Game.End();
        return cost;
    }
}
