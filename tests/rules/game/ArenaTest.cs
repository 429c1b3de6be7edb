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

    readonly TestGame game = new();
    protected readonly HeadlessHost host = new();

    protected ArenaTest() => Scenes.Register("Arena", Build);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        game.Dispose();
    }

    /// <summary>The arena, with the fight that is tried.</summary>
    protected virtual IEnumerable<SceneObject> Build() => Arena.Build();

    protected static GameplaysManager Rules => GameplaysManager.Instance;
    protected static BattleData Battle => Rules.CurrentBattleData!;
    protected static Character Hero => GameManager.Instance.playerGO.Get<Character>()!;
    protected static Character Beast => Battle.mainBeastGO!.Get<Character>()!;

    /// <summary>What asks a fallen hero whether he goes on.</summary>
    protected static UISaveMePopup? Fallen => Scenes.Find("SaveMePopup")?.Get<UISaveMePopup>();

    /// <summary>Comes to the moment in which the fight begins.</summary>
    /// <param name="meanwhile">Is done in each frame until then.</param>
    protected void BeginFight(int seed = 1, Action? meanwhile = null)
    {
        game.Begin(host, "Arena");
        Chance.Seed(seed);
        Until(() => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 20, meanwhile: () =>
        {
            meanwhile?.Invoke();
            if (UIManager.IfAny?.FrontPopup?.Get<UIFightBoostPopup>() is { } blessings) blessings.Signal_OnBtContinueRelease();
        });
    }

    /// <summary>The same against a beast that does one thing only.</summary>
    protected void BeginFight(params MoveData[] moves)
    {
        BeginFight();
        var sequence = new MoveSequence();
        for (var i = 0; i < moves.Length; i++) sequence.Add(i, moves[i]);
        Battle.Owner.Send(Messages.OnForceSliceMoveSequence, new[] { sequence });
    }

    protected void Frames(int count, Action? each = null)
    {
        for (var i = 0; i < count; i++)
        {
            each?.Invoke();
            game.Frames(1, FrameTime);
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
