/*
 * Checks that dead minions are passed over when the director picks one for the kill, first with
 * both dead, then with the right one alive again.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class DeadMinionTests : GoblinStage
{
    [Fact]
    public void IsNotOfferedAgainThoughItStandsIdle()
    {
        BeginQuietly();
        // Setting the flag directly plays no death, so their animation still looks ready.
        Left.Get<Character>()!.IsDead = Right.Get<Character>()!.IsDead = true;
        Director.OnCheckHealthChange(1, 100);
        Seconds(1);
        Assert.Equal(GameplayTypes.Fight, Rules.CurrentGameplayType);

        Right.Get<Character>()!.IsDead = false;
        Director.OnCheckHealthChange(1, 100);
        Seconds(0.1f);
        Assert.Same(Right, Director.QteMinion);
    }
}
