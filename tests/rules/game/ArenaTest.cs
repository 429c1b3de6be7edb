using System.Runtime.CompilerServices;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Stands in the arena, face to face with a beast. What goes wrong unseen ends in the log, and fails the test.</summary>
public abstract class ArenaTest : IDisposable
{
    protected const float FrameTime = 1 / 60f;

    readonly List<string> errors = [];
    protected readonly HeadlessHost host = new();

    protected ArenaTest()
    {
        Scenes.Register("Arena", Build);
        Log.Written += Note;
    }

    public void Dispose()
    {
        Game.End();
        Log.Written -= Note;
        Assert.True(errors.Count == 0, string.Join('\n', errors.Distinct()));
        GC.SuppressFinalize(this);
    }

    /// <summary>The arena, with the fight that is tried.</summary>
    protected virtual IEnumerable<SceneObject> Build() => Arena.Build();

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) errors.Add(text);
    }

    protected static GameplaysManager Rules => GameplaysManager.Instance!;
    protected static BattleData Battle => Rules.CurrentBattleData!;
    protected static Character Hero => GameManager.Instance!.playerGO!.Get<Character>()!;
    protected static Character Beast => Battle.mainBeastGO!.Get<Character>()!;

    /// <summary>What asks a fallen hero whether he goes on.</summary>
    protected static UISaveMePopup? Fallen => Scenes.Find("SaveMePopup")?.Get<UISaveMePopup>();

    /// <summary>Comes to the moment in which the fight begins.</summary>
    protected void BeginFight(int seed = 1)
    {
        Game.End();
        Game.Begin(host, "Arena");
        Chance.Seed(seed);
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 20, meanwhile: static () =>
        {
            if (UIManager.Instance?.FrontPopup?.Get<UIFightBoostPopup>() is { } blessings) blessings.Signal_OnBtContinueRelease();
        });
    }

    /// <summary>The same against a beast that does one thing only.</summary>
    protected void BeginFight(params MoveData[] moves)
    {
        BeginFight();
        var sequence = new MoveSequence();
        for (var i = 0; i < moves.Length; i++) sequence.Add(i, moves[i]);
        Battle.Owner.Send("OnForceSliceMoveSequence", new[] { sequence });
    }

    protected void Frames(int count, Action? each = null)
    {
        for (var i = 0; i < count; i++)
        {
            each?.Invoke();
            host.Pass(FrameTime);
            Game.NextFrame();
        }
    }

    protected void Until(Func<bool> happens, float within = 10, Action? meanwhile = null, [CallerArgumentExpression(nameof(happens))] string what = "")
    {
        for (var left = within; !happens(); left -= FrameTime)
        {
            if (left < 0) Assert.Fail($"In {within} seconds this did not happen: {what}");
            Frames(1, meanwhile);
        }
    }
}
