/*
 * Plays pirate fights at their real places in Kelmar, to see that the surroundings leave them
 * room. Meet starts the world and RunAt sends the hero towards a spawner until the fight begins;
 * the tests go on from there. While a boarding is under way, IsHeroHidden checks the line from
 * camera to hero each time a wait asks it.
 */
using System.Numerics;
using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Where the pirates really wait there must be room for a run, a leap, and a camera that goes round them.</summary>
public class PirateDensTests() : EncounterPlayTest("kelmar/pirates")
{
    [Theory, InlineData("reefgrin"), InlineData("tar pits"), InlineData("skull guard")]
    public void HaveRoomForABoarding(string fight)
    {
        using var _ = Meet(fight);
        Wound(to: 10);
        // One boarding for each minion of the battle: wait for the prompt, answer it, and wait
        // until the fight goes on.
        for (var deckhand = 0; deckhand < Rules.CurrentBattleData!.MinionsCount; deckhand++)
        {
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.KillQTE);
            // IsHeroHidden never ends the wait, as it returns false; it is there to fail the test
            // the moment the view is blocked.
            game.Until(static () => Prompts.Arrow != null || IsHeroHidden());
            PressForArrow(fight);
            game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight || IsHeroHidden());
        }
    }

    /// <summary>By the name of the blow.</summary>
    [Fact]
    public void CountTheirKicks()
    {
        using var _ = Meet("beachcomber");
        // Forces a sequence of nothing but the kick, so the first health the hero loses is due to
        // it.
        Rules.CurrentBattleData!.Owner.Send(Messages.OnForceSliceMoveSequence, Round.Numbered([[PirateMoves.Kick]]));
        game.Until(static () => Hero.Hp < Hero.HpMax);
        Assert.Equal(1, AchievementsManager.Instance.GetWorldAchievements(WorldGame.Instance.CurrentWorld)["KickingDay"].Steps[0].CurrentStep);
    }

    /// <summary>
    /// An assertion in the shape of a condition. The ray ends 1.2 above the hero's position, so
    /// that it aims at his body and not at the ground under him.
    /// </summary>
    static bool IsHeroHidden()
    {
        var (eye, hero) = (Camera.Main!.Owner.Position, Hero.Owner.Position + Vector3.UnitY * 1.2f);
        Assert.False(Physics.IsBlocked(eye, hero, Layers.Mask(WorldCamera.GroundLayer)), $"From {eye} something hides the hero at {hero}.");
        return false;
    }

    /// <summary>
    /// Fills the field that the helpers use and also returns the game, so that the caller's using
    /// disposes of it.
    /// </summary>
    PlayedGame Meet(string fight)
    {
        UIStartPage.ChangedScene = true;
        game = PlayedGame.Start("Kelmar", inWindow: false, withStory: false);
        game.Wait(1);
        RunAt(game.Find($"MonsterSpawner({fight})"));
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight, within: 15);
        return game;
    }

    void RunAt(SceneObject spawner)
    {
        // For a spawner at the origin without rotation the hero starts at (0, 0.5, -8.5) and looks
        // along +Z, straight at it.
        var (hero, way) = (WorldGame.Instance.Player.Owner, Vector3.Transform(Vector3.UnitZ, spawner.Rotation));
        (hero.Position, hero.Rotation) = (spawner.Position - way * 8.5f + Vector3.UnitY * 0.5f, spawner.Rotation);
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
        game.Wait(0.3f);
        // W stays down until any other mode takes over from the open world.
        game.Hold(Keyboard.W, () => game.Until(static () => Rules.CurrentGameplayType != GameplayTypes.OpenWorld));
    }
}
