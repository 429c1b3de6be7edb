/*
 * Plays three of Kelmar's battles inside the world instead of an arena, and checks what they leave
 * behind: where the hero stands, whether he has his sword, and whether the sea is still there.
 * Enter starts the world, switches on the wanted battle, sets the hero down beside it and returns
 * once the opening cutscene runs. Hurt then pushes the fight on to its next phase, while Look
 * takes pictures on the way. The three properties ask the managers anew each time, so they follow
 * the changes of mode.
 */
using System.Numerics;
using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;
using BaseCamp = Content.Kelmar.BaseCamp;

namespace Tests;

/// <summary>Kelmar's battles where the story has them: at the edge of the real sea, and far out on it.</summary>
public class SeaBattlesInTheWorldTests
{
    static GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;
    static SceneObject Hero => WorldGame.Instance.Player.Owner;
    static BattleData Battle => GameplaysManager.Instance.CurrentBattleData!;

    [Theory, Played]
    public void FromTheShallowsIntoTheDeepAndBack(bool inWindow)
    {
        using var game = Enter(inWindow, static () => Scenes.Find("MonsterSpawner(kelmar 1)"), BaseCamp.Surf.Moved(0, -1).OnGround());
        Look(game, "first", 1, 1.5f);
        game.Until(static () => Mode == GameplayTypes.Fight, within: 10);
        Look(game, "first", 0.6f);
        // Sixty percent at one blow is enough to bring on the pumping.
        Hurt(Battle, 60);
        game.Until(static () => Mode == GameplayTypes.Pump);
        // The sword is put away while he pumps, and must be back in the open world below.
        Assert.False(WorldGame.Instance.Player.Sword!.IsActive);
        // Hammers the key until the mode changes, however many strokes that takes. A picture is
        // taken at strokes 6, 18, 30 and so on, as one for each stroke would be far too many.
        for (var look = 0; Mode == GameplayTypes.Pump; look++)
        {
            game.Press(Keyboard.Space);
            game.Wait(0.08f);
            if (look % 12 == 6) Look(game, "first", 0);
        }
        Look(game, "first", 1.5f, 2);
        game.Until(static () => Mode == GameplayTypes.OpenWorld, within: 12);
        game.Wait(1);
        Assert.True(WorldGame.Instance.Player.Sword.IsActive);
        Assert.InRange(Vector3.Distance(Hero.Position, BaseCamp.Surf.OnGround()), 0, 8);
    }

    [Theory, Played]
    public void TheVoyageEndsInTheWaterWhateverHappens(bool inWindow)
    {
        using var game = Enter(inWindow, static () =>
        {
            // The last battle is entered from the same spot at the whirl, so its spawner is
            // switched off, or it could begin in place of this one.
            Scenes.Find("MonsterSpawner(kelmar 4)")!.SetActive(false);
            return Scenes.Find("Habitats/3_OpenSea")!.Child("MonsterSpawn(kelmar2)");
        }, OpenSea.Whirl.OnGround(0.8f));
        game.Until(static () => Mode == GameplayTypes.Fight, within: 12);
        Look(game, "whirl", 0.6f);
        var hero = Hero.Get<Character>()!;
        // The hero's feet belong 0.18 above the boat's own position, which follows the waves.
        Assert.Equal(Battle.Get<PlayerFollowBoat>()!.boat!.Owner.Position.Y + 0.18f, Hero.Position.Y, tolerance: 0.01f);
        // A fifth of his health is what ends the voyage: the cutscene must come within a second,
        // without any blow from the beast.
        hero.SetHp(hero.HpMax / 5, hero.HpMax);
        game.Until(static () => Mode == GameplayTypes.Cutscene, within: 1);
        Look(game, "whirl", 2.5f, 1, 1.5f);
        game.Until(static () => Mode == GameplayTypes.OpenWorld, within: 12);
        // The mode turns to OpenWorld before the battle is let go, so both are awaited before the
        // place is judged.
        game.Until(static () => GameplaysManager.Instance.CurrentBattleData == null);
        Assert.True(Vector3.Distance(Hero.Position, OpenSea.Whirl.OnGround()) > 40, "He is still out there.");
        Assert.True(Ocean.Instance!.IsOn, "The sea has gone with the battle.");
    }

    [Theory, Played]
    public void AfterTheLastFightHeStandsOnTheDeckAndKelmarSleepsBesideIt(bool inWindow)
    {
        using var game = Enter(inWindow, static () => Scenes.Find("MonsterSpawner(kelmar 4)"), OpenSea.Whirl.OnGround(0.8f));
        game.Until(static () => UIManager.Instance.FrontPopup != null, within: 12);
        // The popup holds up the start of the fight until it is answered.
        UIManager.Instance.FrontPopup!.Get<UIFightBoostPopup>()!.Signal_OnBtContinueRelease();
        for (var round = 0; round < 3; round++)
        {
            game.Until(static () => Mode == GameplayTypes.Fight);
            // All at once, or the jaws would come between.
            Battle.CurrentSliceData!.secondGameplay = GameplayTypes.None;
            // A full bar is taken in each of three rounds, and each time a cutscene follows.
            Hurt(Battle, 100);
            game.Until(static () => Mode == GameplayTypes.Cutscene);
        }
        game.Until(static () => Mode == GameplayTypes.OpenWorld, within: 15);
        UIManager.Instance.ClearPopups();
        var boat = Scenes.FindAll<Boat>().First(static boat => boat.Owner.IsActive).Owner;
        // Looks five times, a second apart, so that a hero who slowly sinks or slides off the deck
        // is noticed too.
        for (var second = 0; second < 5; second++)
        {
            game.Wait(1);
            Assert.InRange(Hero.Position.Y - boat.Position.Y, 0.1f, 0.4f);
        }
        Assert.True(Scenes.Find("Kelmar asleep") is { IsActive: true } && Ocean.Instance!.IsOn);
        Look(game, "asleep", 0.5f);
    }

    /// <summary>
    /// The order counts. The spawner is looked up only when the player is enabled, and it is active
    /// before the hero is put beside it. The function must find a spawner, as null would throw
    /// here.
    /// </summary>
    static PlayedGame Enter(bool inWindow, Func<SceneObject?> battle, Vector3 hero)
    {
        UIStartPage.ChangedScene = true;
        var game = PlayedGame.Start("Kelmar", inWindow, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        battle()!.SetActive(true);
        Hero.Position = hero;
        game.Until(static () => Mode == GameplayTypes.Cutscene, within: 5);
        return game;
    }

    /// <summary>
    /// The percentage is of full health, not of what is left: 60 takes 300 from a beast with 500,
    /// however hurt it already is.
    /// </summary>
    static void Hurt(BattleData battle, int percent)
    {
        var beast = battle.mainBeastGO!.Get<Character>()!;
        beast.Owner.Send(Messages.OnHealthDamage, beast.HpMax * percent / 100);
    }

    /// <summary>
    /// Waits before each picture, so 0 means at once. The time played, to a tenth of a second, is
    /// part of the name and keeps the pictures apart.
    /// </summary>
    static void Look(PlayedGame game, string what, params float[] waits)
    {
        foreach (var seconds in waits)
        {
            game.Wait(seconds);
            game.TakePicture($"kelmar/world-{what}-{game.Played:000.0}");
        }
    }
}
