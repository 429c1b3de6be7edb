using Engine;

namespace Bench;

/// <summary>The first scene, which is the title over the snow world, all the way around.</summary>
static class PictureCosts
{
    const int Views = 8;

    public static string Lowest() => InTitle(Quality.Steps[0], Around);
    public static string Highest() => InTitle(Quality.Steps[^1], Around);

    /// <summary>Against a loop that only sends the same triangles through the same shaders.</summary>
    public static string AgainstBare() => InTitle(Quality.Steps[0], static () =>
    {
        var (game, bare) = (Window.Rate(Game.NextFrame, seconds: 4), Window.Rate(BareLoop.Create(), seconds: 4));
        return $"{game / bare:0.00} of {bare:0} frames/s";
    });

    static string Around()
    {
        var way = Scenes.FindFirst<Content.CirclingCamera>()!;
        return Window.AtEach([.. Enumerable.Range(0, Views)], view => way.Yaw = view * 360f / Views);
    }

    static string InTitle(Quality quality, Func<string> measure) => Window.Show(quality, withTitle: true, measure);
}
