/*
 * Checks that BattleCheck finds nothing in a sound battle and names the one thing that is wrong in
 * a spoiled one. Each test builds the first fight afresh, spoils at most one part of it, and looks
 * for a few words in the only problem reported.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

public class BattleCheckTests
{
    /// <summary>
    /// Every reading builds a new fight. A test that changes the battle must therefore keep it in a
    /// local, or it would check an unspoiled one.
    /// </summary>
    static BattleData Battle => FirstFight.Create().GetBelow<BattleData>(inactiveToo: true)!;

    static readonly AttackMoveData half = new("half") { chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", firstHitMaxTime = 0.5f };

    [Fact]
    public void TheFirstFightIsSound() => Assert.Empty(BattleCheck.ProblemsWith(Battle));

    /// <summary>
    /// Each row pairs words from the expected report with a move. The first four share one blow
    /// with a single flaw, such as an attackSpeed of 0 for "stands still".
    /// </summary>
    public static TheoryData<string, MoveData> Moves => new()
    {
        { "Wolf_barks", new AttackMoveData("m") { chargeAnim = "Wolf_barks", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return", firstHitMaxTime = 0.5f } },
        { "stands still", new AttackMoveData("m") { chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return", firstHitMaxTime = 0.5f, attackSpeed = 0 } },
        { "never comes", new AttackMoveData("m") { chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return" } },
        { "ever hit", new AttackMoveData("m") { chargeAnim = "Wolf_bite_charge", attackAnim = "Wolf_bite_attack", attackReturnAnim = "Wolf_bite_return", firstHitMaxTime = 0.5f, firstHitZone = EvadeDirections.Left } },
        { "follow at once", half },
        { "report its end", WolfFights.Roar },
        { "over before it begins", new DefenseMoveData("m", MoveData.MoveTypes.Block) },
    };

    /// <summary>
    /// The rows hold live move objects, so they are read when the test runs and not while tests are
    /// being listed.
    /// </summary>
    [Theory, MemberData(nameof(Moves), DisableDiscoveryEnumeration = true)]
    public void AMoveThatWouldStopTheBeastIsNamed(string problem, MoveData move)
    {
        var battle = Battle;
        // The spoiled move becomes the slice's only one, so that the single problem can come from
        // nothing else.
        battle.slices[0].MoveSequences = [new() { { 0, move } }];
        Assert.Contains(problem, Assert.Single(BattleCheck.ProblemsWith(battle)));
    }

    [Fact]
    public void ASliceThatCannotEndIsNamed()
    {
        var battle = Battle;
        battle.slices[0].endSliceCutscene = null;
        Assert.Contains("never ends", Assert.Single(BattleCheck.ProblemsWith(battle)));
    }
}
