using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content.Frisel;

/// <summary>The throwers offer themselves to the hero's sword some times. If he never takes them up on it, they run home.</summary>
public sealed class Patience : Component
{
    const int Tries = 3;
    const float SecondsToRun = 1.1f, Metres = 11;

    readonly List<(SceneObject Thrower, SceneObject Place, Vector3 From, Quaternion Turn)> running = [];
    int missed;
    float ran;
    bool wasTheirTurn;

    protected override void WhenDisabled() => PutPlacesBack();

    void OnInitBattle() => (missed, wasTheirTurn) = (0, false);

    void OnGameplayChanged(GameplayTypes mode)
    {
        var isMissed = wasTheirTurn && Get<MinionFightDirector>()?.QteMinion?.Get<Character>() is { IsDead: false };
        if (mode == GameplayTypes.Fight && isMissed && ++missed >= Tries && Get<BattleData>() is { } battle)
        {
            ran = 0;
            RunHome(battle.minionLeft, battle.minionLeftPos);
            RunHome(battle.minionRight, battle.minionRightPos);
        }
        wasTheirTurn = mode == GameplayTypes.KillQTE;
    }

    void RunHome(SceneObject? thrower, SceneObject? place)
    {
        if (place == null || thrower.OrNone() is not { IsActive: true } runner || runner.Get<Character>() is not { IsDead: false } character) return;
        running.Add((runner, place, place.Position, place.Rotation));
        place.Rotation = Angles.Look(-place.Forward);
        character.Perform(Get<MinionFightDirector>()!.escapeMove);
    }

    protected override void EachFrame()
    {
        if (running.Count == 0) return;
        ran += Time.Delta / SecondsToRun;
        // In a fight they are held in their places, so these run.
        foreach (var (_, place, from, _) in running) place.Position = from + place.Forward * Metres * ran;
        if (ran < 1) return;
        foreach (var one in running) one.Thrower.SetActive(false);
        PutPlacesBack();
    }

    void PutPlacesBack()
    {
        foreach (var (_, place, from, turn) in running) (place.Position, place.Rotation) = (from, turn);
        running.Clear();
    }
}
