/*
 * Runs the HUD's notices, banner, hints and popups in a played world and checks that they take
 * turns and leave the screen when a talk, fight, scene or popup needs it. Most tests start a world
 * with Begin, ask for something on the notice layer, let time pass through Played and then look at
 * what is active, where it stands or which words it shows. The layer, talks, gameplay and popups
 * are reached through singletons, so what a test sets on one of them is seen by the others until
 * it is set back. The order of request and interruption is what is being tested: a notice asked
 * for during a talk is another case than one that a talk interrupts.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameCenterAchievements;

namespace Tests;

public class NoticeLayerTests : StoryTest
{
    /// <summary>
    /// Looked up anew at each use, so after a scene has been loaded again it gives the layer of the
    /// world that now runs, not the old one.
    /// </summary>
    static UIGenericHUD Layer => WorldGame.Instance.GenericHUD;

    sealed class Offer : Component
    {
        /// <summary>
        /// Keeps order and repeats, so a comparison with the expected list shows both a wrong order
        /// and an offer made twice.
        /// </summary>
        public readonly List<AchievementType> Shown = [];

        public void Setup(AchievementType achievement) => Shown.Add(achievement);
    }

    [Fact]
    public void AchievementsComeOneAfterAnotherAndGoByThemselves()
    {
        Begin(static () => { });
        string[] ids = ["00_3q", "00_10q", "00_20q"];
        foreach (var id in ids) Layer.ShowAchievementNotice(new() { ID = id });
        // This second puts the readings at about 1, 4 and 7 seconds, with the last look at 10. A
        // notice therefore has to give way to the next within each three-second step, and the
        // third has to go with nothing behind it to push it out.
        Played.Wait(1);
        foreach (var id in ids)
        {
            Assert.Equal($"Achievement! | {LocalizationsManager.GetLocaleString("achievement_name_" + id)}", Words(Layer.AchievNotice!));
            Played.Wait(3);
        }
        Assert.False(Layer.AchievNotice!.IsActive);

        var scene = new Cutscene { totalDuration = 2, nextGameplay = GameplaysManager.GameplayTypes.OpenWorld };
        Scenes.Add(new SceneObject("Scene") { scene });
        CutscenesManager.Instance.PlayCutscene(scene);
        Layer.ShowAchievementNotice(new() { ID = ids[0] });
        // The scene lasts 2 seconds. At 1.5 it is still running and the notice has to wait; the
        // further second leads to 2.5, past its end, where the notice must have come without being
        // asked for again.
        Played.Wait(1.5f);
        Assert.False(Layer.AchievNotice.IsActive);
        Played.Wait(1);
        Assert.True(Layer.AchievNotice.IsActive);
    }

    [Fact]
    public void NoticesWaitForTheEndOfAFight()
    {
        Begin(static () => { });
        GameplaysManager.Instance.OnChangeGameplay(GameplaysManager.GameplayTypes.Fight);
        Layer.ShowQuestStep("Done");
        Layer.ShowAchievementNotice(new() { ID = "00_3q" });
        Played.Wait(1);
        Assert.Equal((false, false), (Layer.QuestStepObj!.IsActive, Layer.AchievNotice!.IsActive));
        GameplaysManager.Instance.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        // Only the banner may appear this soon. The achievement was asked for second and waits for
        // the banner, which is why it gets up to 4 seconds below.
        Played.Frames(2);
        Assert.Equal((true, false), (Layer.QuestStepObj.IsActive, Layer.AchievNotice.IsActive));
        Played.Until(static () => Layer.AchievNotice!.IsActive, within: 4);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void ANoticeMakesWayForATalkThatBeginsUnderItAndComesAgain(bool isDeed)
    {
        Begin(static () => { });
        if (isDeed) Layer.ShowDeedNotice("Still standing");
        else Layer.ShowAchievementNotice(new() { ID = "00_3q" });
        var notice = isDeed ? Layer.DeedNotice! : Layer.AchievNotice!;
        // The talk may begin only once the notice is up. Otherwise this would test a notice that
        // waits for a talk, not one that is interrupted.
        Played.Until(() => notice.IsActive);
        DialogsManager.Instance.IsInDialog = true;
        Played.Frames(2);
        Assert.False(notice.IsActive);
        Played.Wait(4);
        Assert.False(notice.IsActive);
        DialogsManager.Instance.IsInDialog = false;
        Played.Until(() => notice.IsActive, within: 3);
        // The first showing was cut off as soon as it began, so the notice came back. This one
        // gets two seconds before the next talk, and that counts as read.
        Played.Wait(2);
        DialogsManager.Instance.IsInDialog = true;
        Played.Frames(2);
        Assert.False(notice.IsActive);
        DialogsManager.Instance.IsInDialog = false;
        // By then it had been read.
        Played.Wait(3);
        Assert.False(notice.IsActive);
    }

    [Fact]
    public void LabelsAndButtonsMakeWayForATalk()
    {
        Begin(static () => { });
        // The world's own page goes as a whole.
        UIManager.Instance.GoToPage("WorldMapPage");
        // The page's owner is kept here, so the later checks follow this page even while another
        // one is active.
        var (effects, page) = (EffectsManager.Instance, UIManager.Instance.ActivePage!.Owner);
        void Label(string words) => effects.AddCollectText(Hero.Position, words);
        Label("Wooden plank");
        Played.Frames(2);
        Assert.Equal((true, true), (IsRead("Wooden plank"), IsOnTheScreen()));
        DialogsManager.Instance.ShowDialog(new SceneObject("Line") { new Dialog { DialogText = "I could do this all day." } }.Get<Dialog>()!, null);
        // One label was there before the talk and this one is asked for during it. Neither may be
        // readable while somebody speaks.
        Label("Rope");
        Played.Frames(2);
        Assert.Equal((false, false, false), (IsRead("Wooden plank"), IsRead("Rope"), IsOnTheScreen()));
        DialogsManager.Instance.EndAllDialog();
        Played.Wait(1);
        // The page is asked for again after the talk, so the last check shows that it can return
        // to its place, not that it does so by itself.
        UIManager.Instance.GoToPage("WorldMapPage");
        Played.Frames(2);
        Assert.True(IsOnTheScreen());

        static bool IsRead(string words) => Scenes.FindAll<TextView>().Exists(text => text.Text == words);
        // Goes by height, not by IsActive: a page counts as seen while its Y lies between -10 and
        // 10, and as put away beyond that.
        bool IsOnTheScreen() => page.Position.Y is > -10 and < 10;
    }

    [Fact]
    public void ACardThatHasWaitedForATalkDoesNotComeOverTheFightThatFollows()
    {
        Begin(static () => { });
        var (card, talks, rules) = (WorldGame.Instance.RewardPopup, DialogsManager.Instance, GameplaysManager.Instance);
        // The half second gives the test a gap to step into: the talk begins after 0.2 seconds,
        // when the card has been pushed but has not yet appeared.
        card.Get<UIAnimatedPopup>()!.Delay = 0.5f;
        card.PushRewardDatas(new() { rewardType = RewardTypes.Treasure, dGoldWon = 5 });
        Played.Wait(0.2f);
        talks.IsInDialog = true;
        Played.Wait(1);
        // The fight begins before the talk ends, so there is no calm moment in between in which
        // the card could rightly come.
        rules.OnChangeGameplay(GameplaysManager.GameplayTypes.Fight);
        talks.IsInDialog = false;
        Played.Wait(1);
        Assert.False(card.Owner.IsActive);
        rules.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        Played.Until(() => card.Owner.IsActive);
    }

    [Fact]
    public void TheBannerMakesRoomForARewardAndForTheNameOfAPlace()
    {
        Begin(() => Quest("01_Block", "Block", Blocks(), Pay(gold: 1)));
        CloseBook();
        // The usual height is read before anything is shown, because both later checks measure how
        // far the banner has moved down from it.
        var (banner, usual) = (Layer.QuestStepObj!, Layer.QuestStepObj!.LocalPosition.Y);
        UIGenericHUD.FlyerActive = true;
        Layer.ShowQuestStep("Halfway");
        Played.Wait(2);
        Assert.Equal(usual - 0.42f, banner.LocalPosition.Y, 2);
        // Finishes the only step, whose pay brings the reward card. The banner then has to move
        // from 0.42 to 3.7 below its usual height.
        Block();
        Played.Frames(3);
        Assert.Equal(usual - 3.7f, banner.LocalPosition.Y, 2);
    }

    [Fact]
    public void NoticesCoverNeitherALevelNorEachOtherNorWhatIsReadInAPause()
    {
        Begin(static () => { });
        var (banner, achievement, usual) = (Layer.QuestStepObj!, Layer.AchievNotice!, Layer.QuestStepObj!.LocalPosition.Y);
        Layer.ShowQuestStep("Done");
        Layer.ShowAchievementNotice(new() { ID = "00_3q" });
        UIRoot.Instance.OpenPopup("LevelUpPopup");
        Played.Wait(0.5f);
        Assert.Equal((true, false), (banner.IsActive, achievement.IsActive));
        Assert.True(banner.LocalPosition.Y < usual - 3);
        // The inventory comes by itself, and is read first.
        Played.Until(static () => UIRoot.Instance.IsOpen("EquipmentPopup"));
        // Three seconds with the inventory open show that the achievement really waits for it to
        // be closed and is not merely late.
        Played.Wait(3);
        Assert.False(achievement.IsActive);
        UIRoot.Instance.ClosePopup("EquipmentPopup");
        Played.Until(() => achievement.IsActive, within: 3);
        Assert.False(banner.IsActive);

        UIManager.Instance.PushPopup("PausePopup");
        Played.Frames(2);
        // Asks where the notice is, not whether it is active: during a pause it is enough that it
        // has been moved out of the picture.
        Assert.False(achievement.Position.Y is > -10 and < 10, "It is still on the screen.");
    }

    [Theory, InlineData(null), InlineData("LevelUpPopup")]
    public void WhateverComesAtOnceNoNoticeLiesOnAnotherOrIsCutOff(string? popup)
    {
        Begin(static () => { });
        if (popup != null) UIRoot.Instance.OpenPopup(popup);
        Layer.ShowPanoramaNotice("Everything sees one");
        Layer.ShowQuestStep("Jars broken 5/5\nDone!");
        Layer.ShowAchievementNotice(new() { ID = "00_3q" });
        Layer.ShowDeedNotice("Still standing");
        // Problems are gathered over the whole run and judged at the end, so a failure lists the
        // different ones together. The second set remembers which of the four notices were ever
        // up; a notice that was dropped leaves it at fewer than four.
        var (problems, seen) = (new HashSet<string>(), new HashSet<SceneObject>());
        // Sixty turns of 0.2 seconds make 12 seconds. An arrow notice joins in on every sixth
        // turn, which is every 1.2 seconds, as a miss on turns 0, 12, 24 and so on and as a hit on
        // 6, 18, 30. The inventory, if open, is closed on turn 15, after 3 seconds.
        for (var i = 0; i < 60; i++)
        {
            if (i % 6 == 0) Layer.ShowArrowNotice(bMiss: i % 12 == 0);
            // It comes after a new level, and whatever else there is waits for its end.
            if (i == 15 && UIRoot.Instance.IsOpen("EquipmentPopup")) UIRoot.Instance.ClosePopup("EquipmentPopup");
            Played.Wait(0.2f);
            // A popup that wants an answer has the screen for itself.
            if (Layer.QuestStepObj!.Parent!.LocalPosition.Y < 10) problems.UnionWith(Looks.Problems(Layer.Owner));
            seen.UnionWith(((SceneObject[])[Layer.PanoramaNotice, Layer.QuestStepObj!, Layer.AchievNotice!, Layer.DeedNotice!]).Where(static notice => notice.IsActive));
        }
        Assert.Empty(problems);
        Assert.Equal(4, seen.Count);
    }

    [Theory, InlineData(0.01f, 0.1f), InlineData(0.99f, 0.5f), InlineData(0.5f, 0.98f)]
    public void AHintStaysInThePictureAndOffTheButtons(float x, float y)
    {
        Begin(static () => { });
        var camera = Camera.Main!;
        EffectsManager.Instance.AddHintText(camera.FromViewport(new(x, y, 12)), "Too far away");
        Played.Wait(0.5f);
        var hint = Scenes.FindAll<TextView>().Find(static text => text.Text == "Too far away")!;
        // The two ends of the text are taken from its own space to the world and from there to the
        // picture, where 0 to 1 spans the screen.
        var (left, right) = (End(hint.Area.X), End(hint.Area.Right));
        // The smaller and larger X are used because either end may come out on the left. The text
        // has to stay between 0 and 0.87 across and between 0.25 and 0.85 in height, which is
        // narrower than the picture, to keep off the buttons.
        Assert.True(MathF.Min(left.X, right.X) > 0 && MathF.Max(left.X, right.X) < 0.87f && left.Y is > 0.25f and < 0.85f, $"It reaches from {left} to {right}.");

        System.Numerics.Vector3 End(float side) => camera.ToViewport(hint.Owner.PointToWorld(new(side, 0, 0)));
    }

    [Fact]
    public void OffersToShareWaitForACalmWorldAndComeOnceEach()
    {
        Begin(() => Quest("01_Block", "Block", Blocks()));
        var offer = new Offer();
        Layer.Owner.Add(Layer.ShareOnFBObj = new("Offer", active: false) { offer });
        AwaitBook();
        // Asked for while the book is open, so nothing may be offered yet. The bridge comes twice
        // to see that a repeat is dropped.
        foreach (var type in (AchievementType[])[AchievementType.SaveCorwen_ID, AchievementType.RepairBridge_ID, AchievementType.RepairBridge_ID])
            Layer.ShowFacebookSharePopup(type);
        Played.Wait(2);
        Assert.Empty(offer.Shown);
        CloseBook();
        // Two rounds would do for the two different offers; the third gives the repeated one a
        // chance to show itself. Each offer has to be hidden before the next can come.
        for (var i = 0; i < 3; i++)
        {
            Played.Wait(1.5f);
            Layer.HideFacebookSharePopup();
        }
        Assert.Equal([AchievementType.SaveCorwen_ID, AchievementType.RepairBridge_ID], offer.Shown);
    }

    [Fact]
    public void WhoHasBeenInTheWorldMaySkipTheFlightToItsTitle()
    {
        Scenes.Register("Frisel_Flight", static () =>
        {
            var flight = Content.TitlePage.Flight(default, distance: 9, height: 2);
            flight.Add(new ClipPlayer(new ObjectClip("Flight", length: 20)));
            return FriselWorld.Stage(default).Around([], flight);
        });
        using var game = PlayedGame.Start("Frisel_Flight", inWindow: false);
        game.Wait(1);
        Assert.False(Layer.SkipCutsceneButton!.IsActive);
        // The first start ran without this flag and showed no button. It is set and saved before
        // the scene is loaded again, because the second start has to find it.
        GameData.FriselStarted = true;
        DataManager.SaveGlobalData();
        Scenes.Load("Frisel_Flight");
        game.Wait(3);
        var play = WorldGame.Instance.StartPage.btPlay!.Owner;
        Assert.Equal((true, 0), (Layer.SkipCutsceneButton!.IsActive, play.LocalScale.X));
        game.Tap(Layer.SkipCutsceneButton);
        // Only about 5 of the flight's 20 seconds have passed by the end of this wait, so the play
        // button can have grown to full size only because of the tap.
        game.Wait(2);
        Assert.Equal((false, 1), (Layer.SkipCutsceneButton.IsActive, play.LocalScale.X));
    }

    [Theory, Played]
    public void TheBookAndTheNoticesFitEveryScreen(bool inWindow)
    {
        const QuestStep.GenericTaskTypes block = QuestStep.GenericTaskTypes.Blocks;
        Begin(() =>
        {
            Quest("01_Herbs", "Something for the bruises", Skippable(gems: 3), Do("Scare off the rabbits that sit on the trail.", 3, block));
            Quest("02_Prints", "Big feet", Alongside,
                Do("Follow Frisel's footprints down the trail to the camp, and find out who lives there.", 3, block));
            Quest("03_Wood", "Firewood", Alongside, Blocks(3));
            // Whole-number division makes three groups of three: i = 0 to 2 gives 1, 3 to 5 gives
            // 2 and 6 to 8 gives 3, both as the first argument and as the number of blocks asked
            // for.
            for (var i = 0; i < 9; i++)
                Daily(1 + i / 3, $"Daily_{i}", "Vilemaw is hungry",
                    Do("The black wolf missed its supper. Beat it before it picks you.", 1 + i / 3, block));
        }, inWindow);
        AwaitBook();
        Played.CheckLooks(Book, "quests/book");
        CloseBook();
        Layer.ShowAchievementNotice(new() { ID = "00_3q" });
        Played.Frames(1);
        Block();
        Played.Wait(0.5f);
        Played.CheckLooks(Layer.Owner, "quests/notices");
        // With the block above this makes three, which is what each of the three quests side by
        // side asks for, so they end together and the dailies can follow.
        Block(2);
        Block();
        AwaitBook();
        Played.Wait(1);
        Played.CheckLooks(Book, "quests/daily");
        CloseBook();
        Block(2);
        AwaitBook();
        Played.Wait(1);
        Played.TakePicture("quests/daily-earned");
        Played.Tap(Book.Get<UIQuestMenu>()!.RewardClosed!);
        Played.Wait(0.5f);
        Played.TakePicture("quests/daily-paid");
    }
}
