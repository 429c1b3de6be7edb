using Engine;

namespace Bench;

/// <summary>A game without a window: an empty scene to measure in, and its frames.</summary>
static class Stage
{
    public static HeadlessHost Begin()
    {
        var host = new HeadlessHost();
        Scenes.Register("Empty", () => []);
        Game.Begin(host, "Empty");
        return host;
    }

    public static void NextFrame(this HeadlessHost host)
    {
        host.Pass(1 / 60.0);
        Game.NextFrame();
    }
}
