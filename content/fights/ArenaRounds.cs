/*
 * Runs fights in an endless coroutine and counts how they end. Each round sets off the spawner's
 * trigger, waits for the fight to begin and then for victory or the hero's death, and goes on only
 * once the open world is back. Health, shield and beast are then restored for the next round.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>Begins a fight soon after the last one is over, whoever has won.</summary>
public sealed class ArenaRounds : Component
{
    public int Won { get; private set; }
    public int Lost { get; private set; }

    protected override void WhenStarted()
    {
        Get<GameplaysManager>()?.OnChangeGameplay(GameplayTypes.OpenWorld);
        Start(Play());
    }

    IEnumerator<Wait> Play()
    {
        var (rules, hero) = (Get<GameplaysManager>()!, GameManager.Instance!.playerGO!);
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            var spawner = Scenes.FindFirst<MonsterSpawner>()!;
            // Has to be cleared before the battle starts. A flag left over from the last round
            // would end the second wait below at once and count as a win.
            rules.completedBattle = false;
            spawner.Owner.GetBelow<BattleTrigger>()?.ActivateBattle();
            yield return Wait.Until(() => rules.CurrentGameplayType == GameplayTypes.Fight);
            yield return Wait.Until(() => rules.completedBattle || hero.Get<Character>()!.IsDead);
            if (rules.completedBattle) Won++;
            else
            {
                Lost++;
                yield return Wait.Seconds(2.5f);
                Owner.Send("OnSurrenderPlayerButton");
            }
            yield return Wait.Until(() => rules.CurrentGameplayType == GameplayTypes.OpenWorld);
            yield return Wait.Seconds(3);
            hero.Send("OnRestoreHealth");
            hero.Send("OnResetShieldEnergy", rules.MaxPlayerShieldBasedOnRank());
            spawner.Owner.Send("OnRespawnBattle");
        }
    }
}
