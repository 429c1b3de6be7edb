using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class SeaScriptTests() : WorldScriptTest("Kelmar")
{
    const string Voyage = "20_TakeTheBoatToSeaFixed", Recovery = "21_RecoverHealth", Valley = "23_ReachValleyOfTears";
    /// <summary>
    /// SeaBattle is a path and not a quest: it works because Build hangs the battle below an object
    /// called "3_OpenSea".
    /// </summary>
    const string Swords = "25_Swords", Placed = "26_Placed", Levers = "27_Levers", SeaBattle = "3_OpenSea/MonsterSpawn(kelmar2)";

    static readonly string[] all = [Voyage, Recovery, Valley, Swords, Placed, Levers];
    /// <summary>
    /// Used both for the teleporter's target and for measuring, so the two cannot drift apart.
    /// </summary>
    static readonly Vector3 stranded = new(30, 0, 30);

    /// <summary>
    /// Goes by the name of the object, because the skeleton's head carries a KelmarSpecificEvents
    /// as well and a search by type could return that one.
    /// </summary>
    KelmarSpecificEvents Script => Played.Find("Script").Get<KelmarSpecificEvents>()!;
    static float MetresFromStranded => Vector3.Distance(Hub.Player.Owner.Position, stranded);

    protected override void Write()
    {
        foreach (var name in all) Quest(name, name, WaitFor("Wait.", name), At(Vector3.Zero));
    }

    protected override IEnumerable<SceneObject> Build(Story story)
    {
        story[Voyage].Owner.Add(new HackKelmar());
        var things = new KelmarThings
        {
            RecoverHealth = story[Recovery], ValleyOfTears = story[Valley],
            SeaBattle = new("MonsterSpawn(kelmar2)"), LastBattle = new("MonsterSpawner(kelmar 4)", active: false), ReachValleyOfTears = new("ReachValleyOfTears"),
            magicStonesDoor = new("magicStonesDoor") { new BoxCollider { Centre = new(50, 0, 0) }, new SceneObject("particles", active: false) { new Particles { Rate = 20 } } },
            bigSkeletonHead = new("bigSkeletonHead") { new KelmarSpecificEvents() },
            Quillop_Island = new("Quillop_Island", active: false), Quillop_Beach = new("Quillop_Beach"),
            PiratesSwordsSwitches = new("PiratesSwordsSwitches", at: new(-40, 0, 0))
            {
                new SceneObject("Lever") { new Switch(), new SphereCollider(), new SceneObject("anim") { new SceneObject("sword") } },
            },
        };
        SceneObject[] scene = [.. Yard.With([], story: story)];
        // These two hang below objects that the yard already has, so they need no entry in the
        // list returned further down.
        Below(scene, "Teleporter").Add(new SceneObject("TP_Stranded", stranded));
        Below(scene, "Habitats").Add(new SceneObject("3_OpenSea") { things.SeaBattle });
        return
        [
            .. scene,
            new("Script")
            {
                things,
                new KelmarSpecificEvents
                {
                    FindSwordSwitchesQuest = story[Swords], SwordSwitchesQuestCutscene = story[Placed], SwordSwitchesQuest = story[Levers],
                },
            },
            new("Afterwards") { new KelmarCompletedEvents() },
            things.ReachValleyOfTears, things.LastBattle, things.magicStonesDoor, things.bigSkeletonHead, things.PiratesSwordsSwitches,
            new("Quillops") { things.Quillop_Island, things.Quillop_Beach },
        ];
    }

    /// <summary>
    /// Thirty health and the place of recovery must outlast both ways back: a new start of the game
    /// and a mere reload of the scene within it.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheLostFightLeavesHimHalfDeadAtHisRecoveryAlsoWhenHeComesBack(bool inTheNextGame)
    {
        Begin();
        // Shows that he does not begin at the place of recovery, or the later check of the
        // distance would prove nothing.
        Assert.True(MetresFromStranded > 10);
        Script.CompleteKelmarQuest2();
        Played.Until(static () => Quests.IsActive(Recovery) && !Quests.IsActive(Voyage));
        Assert.Equal(30, Hub.PlayerChar.Hp);
        if (inTheNextGame) ComeBack();
        else
        {
            Scenes.Load("Kelmar");
            Settle();
        }
        Assert.InRange(MetresFromStranded, 0, 0.5f);
        Expect.All((30, true, false), (Hub.PlayerChar.Hp, Quests.IsActive(Recovery), IsShown(SeaBattle)));
    }

    [Fact]
    public void AWorldWhoseStoryIsToldBeginsWithoutWhatLedThroughIt()
    {
        string[] things = ["MonsterSpawner(kelmar 4)", "magicStonesDoor", "MonsterSpawn(kelmar2)", "ReachValleyOfTears"];
        Begin();
        // The last battle is hidden from the start, so the search has to include inactive objects.
        // Otherwise finding nothing later could mean hidden instead of removed.
        Assert.All(things, static name => Assert.NotNull(Scenes.Find(name, inactiveToo: true)));
        Complete(all);
        ComeBack();
        Assert.All(things, static name => Assert.Null(Scenes.Find(name, inactiveToo: true)));
        Assert.True(MetresFromStranded > 10);
        // By now the four things are gone, and the handlers have to cope with that.
        CallEveryHandler(Script);
    }

    /// <summary>
    /// With only the first quest done the lever has no sword and cannot be used. The second adds
    /// the sword and switches the collider on; the third leaves the lever down with its collider
    /// off again.
    /// </summary>
    [Theory]
    [InlineData(false, false, Swords)]
    [InlineData(true, false, Swords, Placed)]
    [InlineData(true, true, Swords, Placed, Levers)]
    public void TheLeversGoByTheirThreeQuests(bool hasSword, bool isDown, params string[] done)
    {
        Begin();
        Complete(done);
        Script.ActivateSwitchSwords();
        Played.Frames(3);
        var lever = Played.Find("Lever");
        Assert.Equal((hasSword, isDown), (IsShown("Lever/anim/sword"), lever.Get<Switch>()!.Triggered));
        Assert.Equal(hasSword && !isDown, lever.Get<SphereCollider>()!.Enabled);
    }

    [Fact]
    public void TheStonesOpenInDustThatSettles()
    {
        Begin();
        Script.OpenKelmarDoorPortal();
        Played.Wait(1);
        Assert.True(Played.Find("magicStonesDoor/particles").Get<Particles>()!.Count > 0);
        Played.Wait(1.8f);
        // At 2.8 seconds the dust is hidden and the door no longer blocks the way.
        Assert.Equal((false, false), (IsShown("magicStonesDoor/particles"), Played.Find("magicStonesDoor").Get<BoxCollider>()!.Enabled));
    }

    [Fact]
    public void TheQuillopsFollowHimOverAndAreBackAtOnceWhenHeFalls()
    {
        Begin();
        Script.ActivateQuillop_Island();
        // Right after the call they are still on the beach and cross within 1.1 seconds. The way
        // back after a death is checked with no time in between, so it must not wait.
        Assert.Equal((true, false), Shores());
        Played.Wait(1.1f);
        Assert.Equal((false, true), Shores());
        Script.OnDeathWhileOnIsland();
        Assert.Equal((true, false), Shores());

        static (bool, bool) Shores() => (IsShown("Quillops/Quillop_Beach"), IsShown("Quillops/Quillop_Island"));
    }
}
