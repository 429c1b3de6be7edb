using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The real snow world with its saved game, past the title. Its beasts let the hero pass.</summary>
public abstract class SnowWorldTest : SavedWorldTest
{
    /// <summary>The length of the next frame.</summary>
    protected Func<double> FrameTime = static () => 1 / 60.0;

    protected static WorldGame Hub => WorldGame.Instance;
    protected static WorldPlayer Hero => Hub.Player;
    protected static WorldCamera Cam => Hub.Cam;
    protected static Vector3 Place => Hero.Owner.Position;

    /// <summary>The road from where a new game begins to its end.</summary>
    protected static Vector2[] Road
    {
        get
        {
            var start = Flat(Scenes.Find("TP_BaseCamp")!.Position);
            var nearest = Roads.Main.Line.MinBy(point => Vector2.Distance(point, start));
            return [.. Roads.Main.Line.SkipWhile(point => point != nearest)];
        }
    }

    protected SnowWorldTest()
    {
        Worlds.Register(withStory: false);
        Begin();
    }

    protected void Begin()
    {
        UIStartPage.ChangedScene = true;
        Enter("Frisel");
        foreach (var trigger in Scenes.FindAll<BattleTrigger>()) trigger.Owner.SetActive(false);
        Seconds(0.5f);
    }

    protected void Seconds(float seconds, Action? afterEachFrame = null)
    {
        for (var end = Host.Now + seconds; Host.Now < end;)
        {
            Frames(1, FrameTime());
            afterEachFrame?.Invoke();
        }
    }

    /// <summary>Holds the key and steers from point to point, looking a little ahead as a player does.</summary>
    protected void RunAlong(IEnumerable<Vector2> way, Action? afterEachFrame = null)
    {
        Host.Input.Key(Keyboard.W).Begin();
        foreach (var goal in way)
            for (var end = Host.Now + 3 + Vector2.Distance(goal, Flat(Place)) / 4; Vector2.Distance(goal, Flat(Place)) > 3;)
            {
                Assert.True(Host.Now < end, $"On his way to {goal} he is stuck at {Place}.");
                Cam.SetLook(Heading(goal - Flat(Place)), 0);
                Frames(1, FrameTime());
                afterEachFrame?.Invoke();
            }
        Host.Input.Key(Keyboard.W).End();
        Frames(2);
    }

    protected static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
    protected static float Heading(Vector2 way) => MathF.Atan2(way.X, way.Y) * 180 / MathF.PI;

    public override void Dispose()
    {
        base.Dispose();
        Assert.Empty(Errors);
    }
}
