/*
 * Plays yards of things with simulated taps and checks what a taken thing leaves behind: its
 * active state, the hero's health and wealth, the texts on screen and the news in Told. A test
 * first calls Begin, which starts the game, waits until the hero is free and seeds Chance; GoTo
 * then places him and Tap strikes the thing's collider. Told is filled by a witness quest in the
 * base class, so it must be cleared where only the latest news counts. Rewards that vary by chance
 * are checked as ranges, and rare finds by a chosen seed.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class PickUpTests : ThingsTest
{
    [Theory]
    [InlineData("Things", 18)]
    [InlineData("FireThings", 5)]
    public void EveryGatherableIsTakenAndToldOnceByAName(string yard, int atLeast)
    {
        Begin(yard);
        // Opened things send more than one piece of news, a shell both OpenShell and
        // AnimatedCollectable, so they would fail the comparison with a single entry below.
        Item.ItemID[] paying = [Item.ItemID.Mold, Item.ItemID.AnimatedCollectable, Item.ItemID.AnimatedDestructible];
        var all = Scenes.FindAll<Collectable>().FindAll(thing => !paying.Contains(thing.Get<Item>()!.ID));
        // Without a lower bound, a yard that yields no gatherables would pass, because the loop
        // would have nothing to check.
        Assert.True(all.Count >= atLeast);
        // Gathering gives experience; a threshold this high keeps the hero from reaching the next
        // level during the loop.
        GameData.PlayerExpNext = 10_000;
        foreach (var thing in all)
        {
            Told.Clear();
            // A thing with NumTaps 0 still gets one tap, one with 3 gets three.
            Tap(GoTo(thing.Owner.Name), Math.Max(thing.NumTaps, 1));
            Assert.False(thing.Owner.IsActive, thing.Owner.Name);
            Assert.Equal([$"{thing.Get<Item>()!.ID}"], Told);
            Assert.DoesNotContain("item_", thing.Get<Item>()!.ItemName);
        }
        Assert.Empty(Play.Warnings);
    }

    [Fact]
    public void AHerbHealsAndGrowsAgainButALastingOneStaysTaken()
    {
        Begin();
        Hero.SetHp(50, Hero.HpMax);
        var herb = GoTo("ArcticHerb");
        Tap(herb);
        // The herb gives 8 to 12 points, so 50 becomes 58 to 62. A second one adds as much again,
        // which gives the 66 to 74 further down.
        Assert.InRange(Hero.Hp, 58, 62);
        Assert.InRange(GameData.PlayerExp, 2, 3);

        // After 119 seconds the herb is still gone; 123 more make 242, by when it must stand at
        // full size and not merely have begun to grow.
        SkipSeconds(119);
        Assert.False(herb.IsActive);
        SkipSeconds(123);
        Assert.Equal(Vector3.One, herb.Child("model")!.LocalScale);
        Tap(herb);
        Assert.InRange(Hero.Hp, 66, 74);

        Tap(GoTo("Persistent_YardHerb"));
        // Health is read after the lasting herb is eaten, so the comparison after the restart
        // proves that the healing was saved along with the taking.
        var health = Hero.Hp;
        KillAndStartAgain();
        Assert.Null(Scenes.Find("Persistent_YardHerb"));
        Assert.NotNull(Scenes.Find("ArcticHerb"));
        Assert.Equal(health, Hero.Hp);
    }

    [Theory]
    [InlineData("too far")]
    [InlineData("locked")]
    [InlineData("paused")]
    [InlineData("another quest")]
    [InlineData("behind a rock")]
    public void ATapIsRefused(string why)
    {
        Begin();
        // GoTo also steps 1.4 aside, so the true distances are about 6.55 for 6.4 and 3.77 for
        // 3.5. Only the first is out of reach.
        var log = GoTo("PineLog", away: why == "too far" ? 6.4f : 3.5f);
        if (why == "locked") Hub.LockInput();
        if (why == "paused") TimeManager.Instance.MasterSource!.Pause();
        // The quest is put in the scene but not among the active ones, so the log's condition does
        // not hold.
        if (why == "another quest") log.Get<Collectable>()!.OnlyOnQuest = Scenes.Add(new("Later")).Add<Quest>();
        // The hero stands on the lower Z side, so a thin wall one unit towards him on the ground
        // layer cuts the line to the log.
        if (why == "behind a rock")
            Scenes.Add(new("Rock", log.Position - Vector3.UnitZ, layer: WorldCamera.GroundLayer) { new BoxCollider { Size = new(3, 3, 0.2f) } });
        Play.Wait(0.3f);
        Tap(log);
        Assert.True(log.IsActive);
        Assert.True(IsSeen(log));
        Assert.Empty(Told);
        // Distance is the one refusal that is explained to the player; the others stay silent.
        Assert.Equal(why == "too far", Texts.Exists(static text => text.Text == "Too far away"));
    }

    [Fact]
    public void WhoTakesWhatIsInReachHearsNothingOfWhatLiesBehindIt()
    {
        Begin();
        // The first log is about 5.7 away and within reach. The second lies 1.3 further, about 6.9
        // away, where a tap alone would bring the complaint.
        var log = GoTo("PineLog", away: 5.5f);
        Scenes.Add(Pickups.PineLog("Another log", log.Position + new Vector3(0, -0.3f, 1.3f)));
        Play.Wait(0.5f);
        Tap(log);
        Assert.False(log.IsActive);
        Assert.DoesNotContain(Texts, static text => text.Text == "Too far away");
    }

    [Theory]
    [InlineData(12)]
    [InlineData(1)]
    public void NobodyTouchesTheWorldThroughAPrize(float reach)
    {
        // The log is about 3.8 away, so a reach of 12 would let the tap through and a reach of 1
        // would call it too far. Behind the popup neither may happen.
        Begin();
        var log = GoTo("PineLog");
        // The mask is built from the log's own layer, so the added InteractiveObject looks for
        // taps on the very collider that is tapped.
        var mask = Layers.Mask(log.Layer);
        log.Add(new InteractiveObject { InteractDistance = reach, Mask = mask, InteractionsCount = 1 });
        Hub.RewardPopup!.PushRewardDatas(new() { rewardType = RewardTypes.Quest, dGoldWon = 5 });
        Play.Until(static () => UIManager.Instance.FrontPopup != null);
        Play.Wait(0.5f);
        Tap(log);
        Assert.Empty(Told);
        Assert.DoesNotContain(Texts, static text => text.Text == "Too far away");
    }

    /// <summary>The second click of two that were meant for the button.</summary>
    [Fact]
    public void NorWhereAButtonHasJustBeen()
    {
        Begin();
        var log = GoTo("PineLog");
        // The button is laid over the log's place on the screen, so the touch and both later taps
        // land on the same spot.
        var at = Camera.Main!.ToScreen(log.Position).AsVector2();
        var button = new SceneObject("Button", UIManager.Instance.ScreenToWorld(new(at, 0)), layer: UIRoot.Instance.Owner.Layer)
        {
            new FlatCollider { Size = new(0.5f) }, new UIButton { inputLayer = 99 },
        };
        Scenes.Add(button);
        Play.Frames(2);
        Play.Touch(at);
        button.Destroy();
        // A tap 0.2 seconds after the button went is still swallowed; after 0.6 seconds more the
        // same tap takes the log.
        Play.Wait(0.2f);
        Tap(log);
        Assert.True(log.IsActive);
        Play.Wait(0.6f);
        Tap(log);
        Assert.False(log.IsActive);
    }

    static List<TextView> Texts => Scenes.FindAll<TextView>();

    [Fact]
    public void WhatHeEatsIsNamedApartFromHisNumbers()
    {
        Begin();
        var herb = GoTo("ArcticHerb");
        StandAt(herb.Position.X - 0.5f, herb.Position.Z - 1.5f);
        // Only a hurt hero gains health from the herb, and that gain puts up the number the name
        // must keep clear of.
        Hero.SetHp(50, Hero.HpMax);
        Tap(herb);
        Play.Wait(0.3f);
        var name = OnScreen(Texts.Find(static text => text.Text == "Arctic herb")!);
        // Two boxes overlap only if they do so on both axes. Spans of 0 to 2 and 1 to 3 in X are
        // fine as long as the Y spans are apart; touching edges pass.
        foreach (var number in Texts.FindAll(static text => text.Text.StartsWith('+')).ConvertAll(OnScreen))
            Assert.False(name.Min.X < number.Max.X && number.Min.X < name.Max.X && name.Min.Y < number.Max.Y && number.Min.Y < name.Max.Y);

        static (Vector3 Min, Vector3 Max) OnScreen(TextView text) =>
            (text.Owner.PointToWorld(new(text.Area.X, text.Area.Y, 0)), text.Owner.PointToWorld(new(text.Area.Right, text.Area.Top, 0)));
    }

    [Fact]
    public void GlowsGoBackToThePoolAndModelsAreHiddenFromAfar()
    {
        // The logs are 140 units apart, so standing at one leaves the other far enough away to
        // lose its model and its glow.
        Begin(static () => [Pickups.PineLog("Near", new(0, 0, -70)), Pickups.PineLog("Far", new(0, 0, 70))]);
        var (near, far) = (GoTo("Near"), Play.Find("Far"));
        var glow = near.Child("Reach");
        Assert.True(glow is { IsActive: true });
        Assert.False(IsSeen(far));

        GoTo("Far");
        GoTo("Near");
        GoTo("Far");
        Assert.False(IsSeen(near));
        Assert.Null(near.GetBelow<Particles>());
        // Inactive glows are counted too. Walking back and forth must reuse them, so the total
        // stays at four or fewer instead of growing with each visit.
        Assert.InRange(Scenes.FindAll<Particles>(inactiveToo: true).Count(static p => p.Owner.Parent?.Name == "Reach"), 2, 4);
    }

    [Theory]
    [InlineData("Coins", 3, "")]
    [InlineData("Gold", 5, "")]
    [InlineData("Shell", 1, "OpenShell AnimatedCollectable")]
    [InlineData("Flower", 1, "OpenFlowers AnimatedCollectable")]
    [InlineData("LavaFlower", 3, "OpenFlowers OpenFlowers OpenFlowers AnimatedDestructible")]
    public void WhatPaysDoesSoAtEachTapUntilItIsEmptyAndFillsAgain(string name, int taps, string told)
    {
        Begin(name == "LavaFlower" ? "FireThings" : "Things");
        var thing = GoTo(name);
        for (var i = 0; i < taps; i++)
        {
            // Wealth is measured anew for each tap, since every single one must pay 1 to 4 and not
            // just the last.
            var before = Wealth;
            Assert.True(IsSeen(thing));
            Tap(thing);
            Play.Wait(0.8f);
            Assert.InRange(Wealth - before, 1, 4);
        }
        Assert.False(thing.IsActive);
        // GoldByTappingEnv is dropped before comparing, so Coins and Gold expect an empty text,
        // while LavaFlower must tell OpenFlowers three times and then its item.
        Assert.Equal(told, string.Join(' ', Told.Where(static news => news != "GoldByTappingEnv")));

        SkipSeconds(10);
        Assert.False(IsSeen(Play.Find("AnimatedCollectables")));
        // Together with the 10 seconds before, this makes 182, by when the thing must be full and
        // pay again.
        SkipSeconds(172);
        var rested = Wealth;
        Tap(thing);
        Play.Wait(0.5f);
        Assert.True(Wealth > rested);
    }

    [Fact]
    public void MoreShellsThanThereAreModelsAllOpenAndLieOpen()
    {
        Begin(static () => [Openers.OfTheSea(), .. Enumerable.Range(0, 6).Select(i => Openers.Shell($"Shell{i}", new(i * 1.5f - 3.75f, 0, 4.5f)))]);
        StandAt(0, 0);
        for (var i = 0; i < 6; i++)
        {
            Tap(Play.Find($"Shell{i}"));
            // With 0.12 seconds between taps the six openings overlap, so more shells are open at
            // once than the four models can show.
            Play.Wait(0.12f);
        }
        Play.Wait(1.2f);
        Assert.Equal(6, Told.Count(static news => news == "OpenShell"));
        Assert.Equal(4, Play.Find("AnimatedCollectables").GetAllBelow<ModelView>().Count);
    }

    [Fact]
    public void WhatLiesOpenInThePlaceOfAnotherStaysForItsOwnTime()
    {
        Begin(static () => [Openers.OfTheSea(), .. Enumerable.Range(0, 5).Select(i => Openers.Shell($"Shell{i}", new(i * 1.5f - 3, 0, 4.5f)))]);
        // An opened copy lies for 0.3 of the respawn time. If that were 50 seconds, the fifth
        // shell would open at 49 and be checked at 52, past the end of the first four, and at 102,
        // past its own at 99.
        var (opened, seconds) = (AnimatedCollectablesManager.Instance, 0.3f * Play.Find("Shell0").Get<Collectable>()!.RespawnTime);
        var places = Enumerable.Range(0, 5).Select(i => Play.Find($"Shell{i}").Get<Item>()!).ToArray();
        // The manager is called directly, without taps, so that four copies are in use at the same
        // moment and the fifth has to take one over.
        foreach (var shell in places[..4]) opened.OnPlaceOpenAnimatedCollectable(shell);
        Play.Wait(seconds - 1);
        opened.OnPlaceOpenAnimatedCollectable(places[4]);
        Play.Wait(3);
        Assert.True(Lies(places[4]));
        Play.Wait(seconds);
        Assert.False(Lies(places[4]));

        // Copies are shared between shells, so the one belonging to a shell is recognised by lying
        // active at exactly its position.
        bool Lies(Item shell) => opened.typeAPoolOpened.Concat(opened.typeBPoolOpened).Any(copy => copy.IsActive && copy.Position == shell.Owner.Position);
    }

    [Theory]
    [InlineData(false, 50)]
    [InlineData(true, 35)]
    public void TheCollectorFindsTheRarestPrizeMoreOften(bool hasCollector, int oneIn)
    {
        Begin();
        GameData.HasCollector = hasCollector;
        FindAPiece(oneIn);
        // The piece must already be on disk when it is found, as the restart discards whatever is
        // written at the end of the game.
        KillAndStartAgain();
        Assert.Equal(1, ArtifactsManager.Instance.GetArtifact(Artifact.ArtifactTypes.AmuletOfLife)!.Data.ArtifactExp);
    }

    [Fact]
    public void APieceIsShownWhenNobodySpeaks()
    {
        Begin();
        FindAPiece(oneIn: 50);
        // The dialogue starts before the piece is shown and holds the menu back for three seconds;
        // once it ends, the menu has one second to appear.
        DialogsManager.Instance.IsInDialog = true;
        Play.Wait(3);
        Assert.Null(UIArtifactCollectedMenu.Shown);
        DialogsManager.Instance.IsInDialog = false;
        Play.Until(static () => UIArtifactCollectedMenu.Shown != null, within: 1);
    }

    /// <summary>
    /// The two odds add up to 85, so 85 - oneIn is the rival of either: 35 for 50, and 50 for 35. A
    /// game that used the wrong odds would find nothing with this seed.
    /// </summary>
    void FindAPiece(int oneIn)
    {
        ArtifactsManager.Instance.EnableArtifacts();
        // A seed whose first draw wins at these odds, and not at the others.
        Chance.Seed(Enumerable.Range(0, 9999).First(seed => new Random(seed).Next(0, oneIn) == 1 && new Random(seed).Next(0, 85 - oneIn) != 1));
        // Called directly instead of by a tap, so no frame passes after seeding in which something
        // else could use up the first draw.
        Play.Find("Gold").Get<GoldBag>()!.OnTapGoldBag();
        Play.Frames(2);
    }

    [Fact]
    public void ACoinFliesAlikeAtAnyRateAndHangsInAPause()
    {
        Begin();
        Assert.Equal(Height(rate: 60), Height(rate: 240), tolerance: 0.1f);
        Assert.Equal(Height(rate: 60), Height(rate: 30), tolerance: 0.15f);

        var coin = EffectsManager.Instance.AddGemCoin(default, 1, 0.5f)!;
        Play.Wait(0.7f);
        TimeManager.Instance.MasterSource!.Pause();
        // One frame lets the pause take hold before the position is noted.
        Play.Frames(1);
        var hanging = coin.Position;
        Play.Wait(1);
        Assert.Equal(hanging, coin.Position);

        float Height(int rate)
        {
            // The same seed gives each coin the same throw, so the frame rate is the only
            // difference. Rates of 60, 240 and 30 run 54, 216 and 27 frames, 0.9 seconds each.
            Chance.Seed(3);
            var thrown = EffectsManager.Instance.AddCoin(default, 1, 0.3f)!;
            Play.Frames(rate * 9 / 10, 1.0 / rate);
            Assert.InRange(thrown.Position.Y, 0.3f, 2);
            return thrown.Position.Y;
        }
    }

    [Fact]
    public void ThingsAroundThePlayerMakeNoGarbage()
    {
        Begin();
        GoTo("Dynamite");
        foreach (var bird in Scenes.FindAll<Bird>()) bird.BirdSoundFrequency = 0;
        // Twenty seconds, 300 frames, let work done only at the start pass before a single frame
        // is measured.
        SkipSeconds(20);
        Assert.Equal(0, GameTest.Garbage(() => Play.Frames(1)));
    }
}
