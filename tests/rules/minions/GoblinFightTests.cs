using Content;
using Wyrmbinder;

namespace Tests;

/// <summary>The chief and his throwers.</summary>
public class GoblinFightTests : GoblinStage
{
    [Fact]
    public void TheFightIsSound() => Assert.Empty(BattleCheck.ProblemsWith(GoblinFight.Create().GetBelow<BattleData>(inactiveToo: true)!));
}
