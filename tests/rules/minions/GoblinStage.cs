using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The fight against the goblins, headless, from its first blow on. Tests may let it run, or direct it themselves.</summary>
public abstract class GoblinStage : IDisposable
{
    const float FrameTime = 1 / 60f;

    readonly HeadlessHost host = new();
    protected readonly List<string> Errors = [];

    protected GoblinStage()
    {
        Scenes.Register("ArenaGoblins", ArenaGoblins.Build);
        Log.Written += Note;
    }

    protected static GameplaysManager Rules => GameplaysManager.Instance!;
    protected static Character Hero => GameManager.Instance!.playerGO!.Get<Character>()!;
    protected static float GameSpeed => TimeManager.Instance!.MasterSource!.TimeMultiplier;
    protected BattleData Battle { get; private set; } = null!;
    protected SceneObject Left => Battle.minionLeft!;
    protected SceneObject Right => Battle.minionRight!;

    protected void Begin(int seed)
    {
        Game.Begin(host, "ArenaGoblins");
        Chance.Seed(seed);
        Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, 10);
        Battle = Rules.CurrentBattleData!;
    }

    /// <summary>The same with nobody attacking until the test says so.</summary>
    protected void BeginQuietly()
    {
        Begin(seed: 1);
        Battle.mainBeastGO!.Send("OnStopBeastAttacking");
        Battle.Get<MinionFightDirector>()!.attackSequence = null;
        Seconds(1);
    }

    protected void Until(Func<bool> isOver, float longest = 5)
    {
        for (var left = longest; !isOver(); left -= FrameTime)
        {
            if (left < 0) Assert.Fail($"Nothing came to an end for {longest} seconds: {Rules.CurrentGameplayType}");
            Frame();
        }
    }

    protected void Seconds(float seconds)
    {
        for (var left = seconds; left > 0; left -= FrameTime) Frame();
    }

    void Frame()
    {
        host.Pass(FrameTime);
        Game.NextFrame();
        // Who has fallen retreats.
        Scenes.Find("SaveMePopup")?.Get<UISaveMePopup>()?.Signal_OnSkipSaveMePopupRelease();
    }

    public void Dispose()
    {
        Game.End();
        Log.Written -= Note;
        GC.SuppressFinalize(this);
    }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Errors.Add(text);
    }
}
