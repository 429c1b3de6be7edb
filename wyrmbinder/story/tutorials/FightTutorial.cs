using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>A lesson in the middle of a duel: its own buttons move the hero, and it counts what he gets right.</summary>
public abstract class FightTutorial : Tutorial
{
    const float SecondsToLinger = 1.2f;

    /// <summary>One of these appears for each success.</summary>
    public SceneObject[] TutorialSteps = [];

    int successes;
    float m_fTimeSpentAfter;

    internal override bool HasItsMoment => Mode == GameplayTypes.Fight;

    /// <summary>How many successes it takes.</summary>
    protected abstract int Target { get; }

    protected int Successes => successes;
    protected bool IsComplete => successes >= Target;

    protected static SceneObject Hero => GameManager.Instance.playerGO.Needed();
    protected static BattleData? Battle => GameplaysManager.Instance.CurrentBattleData;

    protected static void Tick() => GameAudioManager.Instance.PlaySound("Interface/snowball_tap");

    protected static void TellBeast(Message message) => Battle?.mainBeastGO.OrNone()?.Broadcast(message);

    protected static void Force(MoveSequence[]? moves)
    {
        if (moves != null) Battle?.Owner.Send(Messages.OnForceSliceMoveSequence, moves, required: true);
    }

    protected override void Begin() => ShowSteps();

    protected void CountSuccess(bool ticks = true)
    {
        if (IsComplete) return;
        if (ticks) Tick();
        successes++;
        ShowSteps();
    }

    /// <summary>The last success has been on the screen long enough.</summary>
    protected bool HasLingered(float seconds = SecondsToLinger) => IsComplete && (m_fTimeSpentAfter += Delta) > seconds;

    void ShowSteps()
    {
        for (var i = 0; i < TutorialSteps.Length; i++) TutorialSteps[i].SetActive(successes > i);
    }
}
