/*
 * Registers a yard with one inhabitant who is switched off, starts the game in it, walks for two
 * seconds, and checks how far the player came and that the inhabitant was woken.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class YardTests
{
    [Fact]
    public void AYardIsPlayedAtOnceAndWakesItsInhabitants()
    {
        Scenes.Register("Try", static () => Yard.With([new("Somebody", active: false) { new WorldEntity { questRequirement = WorldEntity.QuestRequirementForEntity.None } }]));
        using var game = PlayedGame.Start("Try", inWindow: false);
        game.Until(static () => UIManager.Instance.ActivePageName == "WorldHUD");
        game.Hold(Keyboard.W, () => game.Wait(2));
        Assert.InRange(game.Find("Player").Position.Z, 10, 13);
        Assert.True(game.Find("Somebody").IsActive);
    }
}
