/*
 * Runs the battle checker over the goblin duel and expects an empty list of problems.
 */
using Content;
using Wyrmbinder;

namespace Tests;

/// <summary>The chief and his throwers.</summary>
public class GoblinFightTests : GoblinStage
{
    [Fact]
    public void TheFightIsSound() => Assert.Empty(BattleCheck.ProblemsWith(Ulgrot.Duel.Roaming("goblins").GetBelow<BattleData>(inactiveToo: true)!));
}
