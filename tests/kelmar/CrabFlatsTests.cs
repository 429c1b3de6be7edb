using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The crabs in their pools, and the Titan Crab on his reef.</summary>
public class CrabFlatsTests() : EncounterPlayTest("kelmar")
{
    [Theory, Played]
    public void TheLesserOnesAreMetAtTheirPools(bool inWindow) => Meet("pools", inWindow);

    [Theory, Played]
    public void TheTitanIsMetOnHisReefAndLeavesTheKeel(bool inWindow) => Meet("titan crab", inWindow, () =>
        Assert.InRange(Vector3.Distance(game.Find("Keel").Position, WorldGame.Instance.Player.Owner.Position), 1, 8));

    void Meet(string fight, bool inWindow, Action? afterwards = null)
    {
        UIStartPage.ChangedScene = true;
        using var _ = game = PlayedGame.Start("Kelmar", inWindow, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        var lair = game.Find($"MonsterSpawner({fight})");
        MoveTo(lair, away: 11);
        Look(fight, 1.2f);
        MoveTo(lair, away: 5);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Cutscene);
        Look(fight, 1, 1.2f, 1);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 15);
        Look(fight, 1);
        while (Rules.CurrentGameplayType != GameplayTypes.OpenWorld)
        {
            if (Rules.CurrentGameplayType == GameplayTypes.Fight) Wound(to: 0);
            game.Wait(0.5f);
        }
        Look(fight, 0);
        afterwards?.Invoke();
    }

    static void MoveTo(SceneObject lair, float away)
    {
        var hub = WorldGame.Instance;
        (hub.Player.Owner.Position, hub.Player.Owner.Rotation) = (lair.PointToWorld(new(0, 0.2f, -away)), lair.Rotation);
        hub.Cam.Restore(0, bInstantRestore: true);
    }
}
