/*
 * Plays the arena fight of the hounds, wounds the foe down to zero and waits for the cutscene,
 * then takes two pictures while the young hound leaves.
 */
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

public class YoungHoundTests() : EncounterPlayTest("skae")
{
    [Theory, Played]
    public void WhoIsLeftWhenHisChiefFallsIsSeenToGo(bool inWindow)
    {
        using var _ = Begin("ArenaHounds", inWindow);
        // The fight must begin with minions out, since the scene is about the one left over.
        Assert.True(Rules.CurrentBattleData!.HasMinionsOut);
        Wound(to: 0);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look("young-hound-leaves", 0.9f, 0.4f, 0.4f);
        game.Until(static () => Scenes.Find("Young hound leaves") != null, within: 2);
        Look("young-hound-leaves", 0.05f, 0.15f, 0.2f);
    }
}
