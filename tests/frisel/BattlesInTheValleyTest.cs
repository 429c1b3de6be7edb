/*
 * Gives tests the steps of a battle in the open world: begin the game, run into a beast, win or
 * fall, take the reward and check that the hero is free again. Begin comes first, then Meet, which
 * leads up to the fight, and then Win with TakeReward, or Surrender. The steps play through keys,
 * messages and the buttons of pages, and wait with Seconds and Until, which run frames by the
 * host's clock. Nearly all state is read from the game's own instances whenever it is asked for.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The real snow world with a hero who looks for fights. How they end is up to the test, not to his skill.</summary>
public abstract class BattlesInTheValleyTest : SavedWorldTest
{
    protected static readonly string[] Fights = ["first", "goblins", "frisel", "golem"];
    public static TheoryData<string> EachFight => [.. Fights];

    protected static WorldGame Hub => WorldGame.Instance;
    protected static GameplaysManager Rules => GameplaysManager.Instance;
    protected static GameplayTypes Mode => Rules.CurrentGameplayType;
    protected static BattleData Battle => Rules.CurrentBattleData!;
    protected static Character Hero => Hub.PlayerChar;
    protected static UIManager Pages => UIManager.Instance;
    protected static float GameSpeed => TimeManager.Instance.MasterSource!.TimeMultiplier;

    protected BattlesInTheValleyTest() => Worlds.Register(withStory: false);

    /// <summary>Begins the game past its title, after the test has had its say about the world.</summary>
    protected void Begin(Func<SceneObject[], IEnumerable<SceneObject>>? change = null)
    {
        // A changed world must be registered before Enter builds the scene. The change gets the
        // roots of the world and returns those to be used.
        if (change != null) Scenes.Register("Frisel", () => change([.. FriselWorld.Untold()]));
        UIStartPage.ChangedScene = true;
        Enter("Frisel");
        Chance.Seed(1);
        Seconds(0.5f);
    }

    public override void Dispose()
    {
        // The errors are looked at after the base has cleaned up, so those from the cleaning count
        // too.
        base.Dispose();
        Assert.Empty(Errors.Distinct());
    }

    protected static MonsterSpawner Spawner(string fight) => Spawner(fight, Scenes.FindAll<MonsterSpawner>(inactiveToo: true));
    /// <summary>
    /// Searches roots that are not in a scene yet, as a change passed to Begin receives them.
    /// </summary>
    protected static MonsterSpawner Spawner(string fight, SceneObject[] world) => Spawner(fight, world.SelectMany(static root => root.GetAllBelow<MonsterSpawner>(inactiveToo: true)));
    static MonsterSpawner Spawner(string fight, IEnumerable<MonsterSpawner> among) => among.Single(spawner => spawner.Owner.Name == $"MonsterSpawner({fight})");

    protected static Character BeastOf(string fight) => Spawner(fight).Owner.GetBelow<BeastFightLogic>(inactiveToo: true)!.Get<Character>()!;

    /// <summary>Runs at a beast from some side. False if something was in the way.</summary>
    protected bool RunAt(string fight, float heading)
    {
        var trigger = Spawner(fight).battleTrigger!;
        // He starts outside the trigger, 2.5 beyond its radius, and faces it. With heading 0 and a
        // radius of 5 that is 7.5 towards negative z.
        var from = trigger.Position - Vector3.Transform(Vector3.UnitZ, Angles.Turn(heading)) * ((trigger.Get<SphereCollider>()?.Radius ?? 5) + 2.5f);
        (Hero.Owner.Position, Hero.Owner.Rotation) = (Rimewold.At(from.X, from.Z).OnGround(0.1f), Angles.Turn(heading));
        // The camera turns with him at once, because W runs the way the camera looks.
        Hub.Cam.Restore(0, bInstantRestore: true);
        Seconds(0.5f);
        Host.Input.Key(Keyboard.W).Begin();
        // Gives up after 120 frames, so that an obstacle costs one try and not the whole test.
        for (var i = 0; i < 120 && Mode == GameplayTypes.OpenWorld; i++) Frames(1);
        Frames(5);
        Host.Input.Key(Keyboard.W).End();
        return Mode != GameplayTypes.OpenWorld;
    }

    /// <summary>Comes to the moment in which a fight begins.</summary>
    protected void Meet(string fight)
    {
        // Tries eight sides, 45 degrees apart, beginning with the way the spawner faces, and stops
        // at the first that leads to the fight.
        Assert.True(Enumerable.Range(0, 8).Any(side => RunAt(fight, Spawner(fight).Owner.Angle.Y + side * 45)), $"There is no way to {fight}.");
        WaitForTheFight();
    }

    /// <summary>
    /// A popup that offers a boost would hold up the fight, so it is dismissed whenever it is in
    /// front.
    /// </summary>
    protected void WaitForTheFight() => Until(() => Mode == GameplayTypes.Fight, within: 30, meanwhile: static () =>
        Pages.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease());

    /// <summary>Strikes with the best sword, and lets nothing hurt him, until the beast has fallen.</summary>
    protected void Win(Func<bool>? until = null)
    {
        GameData.SwordLevel = 17;
        var duelist = new Duelist(Hero, Battle.mainBeastGO!.Get<Character>()!, Skill.Good);
        // His health is restored and a swipe in a random direction sent before every frame, while
        // the duelist answers the prompts that swipes alone would not get past. Without a
        // condition of its own the wait ends in the open world.
        Until(until ?? (static () => Mode == GameplayTypes.OpenWorld), within: 180, meanwhile: () =>
        {
            Hero.Owner.Send(Messages.OnRestoreHealth);
            var swipe = (PlayerInputs.SwipeDirections)Chance.Range(1, 9);
            Hero.Owner.Send(Messages.OnSwipeRequest, swipe);
            duelist.FollowPrompts();
        });
    }

    protected void TakeReward()
    {
        Until(() => UIRoot.Instance.IsActive("RewardPage"));
        var (page, anyButton) = (Hub.RewardPopup, new UIButton());
        // Which reward is due is not known here, so all four are collected in each frame until the
        // page closes.
        Until(() => !page.Owner.IsActive, meanwhile: () =>
        {
            page.Signal_OnCollectGold(anyButton);
            page.Signal_OnCollectXP(anyButton);
            page.Signal_OnCollectGems(anyButton);
            page.Signal_OnCollectArtifact(anyButton);
        });
        // A new level may want to be celebrated.
        Seconds(6, static () => UIRoot.Instance.CloseActivePopupOnPause());
    }

    /// <summary>Stands there until he has fallen and is asked whether he goes on.</summary>
    protected UISaveMePopup Fall()
    {
        // The protection from death has to go first. With one point of health left, the next hit
        // fells him.
        Battle.tempCannotDie = false;
        Hero.SetHp(1, Hero.HpMax);
        Until(() => Pages.IsPopupInStack("SaveMePopup"), within: 60);
        return Pages.FrontPopup!.Get<UISaveMePopup>()!;
    }

    protected void Surrender()
    {
        Fall().Signal_OnSkipSaveMePopupRelease();
        // The battle's data goes only after the popup has been answered, and the extra 1.1 seconds
        // let the world settle.
        Until(() => Rules.CurrentBattleData == null);
        Seconds(1.1f);
    }

    /// <summary>The open world has him back: its page, its speed, and legs that run.</summary>
    protected void AssertIsFree()
    {
        Expect.All((GameplayTypes.OpenWorld, "WorldHUD", 1f, false), (Mode, Pages.ActivePageName, GameSpeed, Hero.IsDead));
        Assert.True(Hub.HUD.Owner.IsActive && !Hub.BattleHUD.Owner.IsActive);
        Assert.True(Hero.Owner.GetBelow<Animator>()!.Current.Is("Pla_idle_simple"), "He does not stand at ease.");
        Assert.InRange(Vector3.Distance(Camera.Main!.Owner.Position, Hero.Owner.Position), 1, 8);
        Assert.Equal(45, Camera.Main.FieldOfView, 0.1f);
        // Standing at ease does not prove that he can run. A short press of W has to move him at
        // least 0.3, and no more than 3, which would be a leap.
        var from = Hero.Owner.Position;
        Host.Input.Key(Keyboard.W).Begin();
        Seconds(0.3f);
        Host.Input.Key(Keyboard.W).End();
        Seconds(0.5f);
        Assert.InRange(Vector3.Distance(from, Hero.Owner.Position), 0.3f, 3);
    }

    protected void Seconds(float seconds, Action? meanwhile = null)
    {
        // The action runs before each frame, and not at all if the time is zero.
        for (var end = Host.Now + seconds; Host.Now < end; Frames(1)) meanwhile?.Invoke();
    }

    /// <summary>
    /// The condition is checked before the first frame, so one that already holds costs no time.
    /// Its source text is filled in by the compiler and appears in the failure message.
    /// </summary>
    protected void Until(Func<bool> happens, float within = 10, Action? meanwhile = null, [CallerArgumentExpression(nameof(happens))] string what = "")
    {
        for (var end = Host.Now + within; !happens(); Frames(1))
        {
            if (Host.Now > end) Assert.Fail($"In {within} seconds this did not happen: {what}");
            meanwhile?.Invoke();
        }
    }
}
