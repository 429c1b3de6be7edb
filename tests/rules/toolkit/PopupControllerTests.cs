/*
 * Checks how UIRoot queues animated popups on top of UIManager's popup stack. The constructor puts
 * root among its popups and adds the dialog, gameplay and tutorial managers, whose state can hold
 * a popup back. Tests ask for popups by name, let frames pass, and read the active one from Shown;
 * CloseOneByOne then empties the queue and reports its order. Frame counts have to outlast the
 * shared clips, 0.3 s to open and 0.2 s to close.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class PopupControllerTests : ToolkitTest
{
    /// <summary>
    /// The scale runs from 0 to 1 and back, so Size tells how far an opening or closing has come.
    /// </summary>
    static readonly ObjectClip open = new("QuestMenuOpen@", 0.3f) { Scale = { { 0, 0 }, { 0.3f, 1 } } },
        close = new("QuestMenuClose@", 0.2f) { Scale = { { 0, 1 }, { 0.2f, 0 } } };

    readonly UIRoot root = new();
    readonly DialogsManager dialogs = new();
    readonly GameplaysManager gameplays = new();
    readonly TutorialsManager tutorials = new();

    public PopupControllerTests()
    {
        Scenes.Add(new SceneObject("GameManagers") { dialogs, gameplays, tutorials });
        Root.Add(new SceneObject("UI", tag: "UI")
        {
            root,
            Popup("QuestMenu", UIRoot.QUEST_POPUP_PRIORITY), Popup("RewardPage", UIRoot.REWARD_POPUP_PRIORITY),
            Popup("EquipmentPopup", UIRoot.EQUIPMENT_POPUP_PRIORITY), Popup("LevelUpPopup", UIRoot.LEVEL_UP_POPUP_PRIORITY),
            Popup("CongratulationsPopup", UIRoot.CONGRATULATIONS_POPUP_PRIORITY),
            Popup("NoticePopup", 4), new SceneObject("PausePopup") { new UIPopup() },
        });
        root.Owner.Child("RewardPage")!.Add(new Rewards());
        root.Owner.Child("QuestMenu")!.Add(new UIQuestMenu());
    }

    /// <summary>
    /// Gives the RewardPage popup a component that meets IRewardPage but shows nothing, so that
    /// only the queueing is tested.
    /// </summary>
    sealed class Rewards : Component, IRewardPage
    {
        public void Show(Due won, float delay) { }
    }

    SceneObject Popup(string name, int priority = 0) => new(name)
    {
        new UIPopup { pausesGame = false, onShow = { { Listen(name), "Shown" } } },
        new UIAnimatedPopup { Priority = priority },
        new SceneObject("AnimatedObj") { new ClipPlayer(open, close) },
    };

    string Shown => string.Join(", ", root.Owner.Children.Where(c => c.IsActive));
    float Size(string name) => root.Owner.Child(name + "/AnimatedObj")!.LocalScale.X;

    void OpenAll(params string[] names) => Array.ForEach(names, n => root.OpenPopup(n));

    /// <summary>Closes what is shown, until nothing comes any more, and says in which order they came.</summary>
    string CloseOneByOne()
    {
        var order = new List<string>();
        // 20 frames, about 0.33 s, cover the 0.2 s closing and leave time for the next popup. A
        // longer gap would end the loop too early. Shown is passed on as a name, so this works
        // only while a single popup is active.
        for (; Shown != ""; Frames(20))
        {
            order.Add(Shown);
            root.ClosePopup(Shown);
        }
        return string.Join(", ", order);
    }

    [Fact]
    public void OneThatIsAskedForAgainJustAsItsTurnComesIsShownOnce()
    {
        OpenAll("EquipmentPopup", "LevelUpPopup");
        Frames(30);
        // The active popup is gone at once and LevelUpPopup is next in line. The new request
        // arrives in the same frame, before the queue has moved on, and must not count twice.
        root.CloseActivePopupOnPause();
        root.OpenPopup("LevelUpPopup");
        Assert.Equal("LevelUpPopup", CloseOneByOne());
    }

    [Fact]
    public void APopupGrowsAndShrinksAway()
    {
        Assert.Equal(root.Owner.Child("NoticePopup"), root.OpenPopup("NoticePopup"));
        // The object is active at once but still has size 0; the opening clip makes it grow over
        // the next frames.
        Expect.All(("NoticePopup", 0, true), (Shown, Size("NoticePopup"), root.IsOpen("NoticePopup")));
        Frames(30);
        Assert.Equal(1, Size("NoticePopup"));
        root.ClosePopup("NoticePopup");
        // 6 frames are about 0.1 s, half of the closing clip, so the popup is still visible and
        // partly shrunk.
        Frames(6);
        Assert.InRange(Size("NoticePopup"), 0.1f, 0.9f);
        Frames(10);
        Assert.Equal(("", false), (Shown, root.IsAnyPopupOpen()));
    }

    [Fact]
    public void TheMostImportantPopupComesNext()
    {
        // QuestMenu opens first since nothing else is up when it is asked for. The others come by
        // priority and not in the order of the requests, and the second EquipmentPopup is merged
        // with the first.
        OpenAll("QuestMenu", "EquipmentPopup", "NoticePopup", "CongratulationsPopup", "EquipmentPopup");
        Frames(10);
        Assert.Equal("QuestMenu, NoticePopup, CongratulationsPopup, EquipmentPopup", CloseOneByOne());
    }

    [Fact]
    public void EveryRewardIsShownButOtherPopupsComeOnce()
    {
        // Three requests for RewardPage give three showings, while the repeats of the other two
        // are dropped, even for LevelUpPopup, which is already open.
        OpenAll("LevelUpPopup", "RewardPage", "EquipmentPopup", "RewardPage", "EquipmentPopup", "RewardPage", "LevelUpPopup");
        Assert.Equal("LevelUpPopup, EquipmentPopup, RewardPage, RewardPage, RewardPage", CloseOneByOne());
    }

    [Fact]
    public void NoRewardIsLostWhenAPopupIsForcedToClose()
    {
        OpenAll("LevelUpPopup", "RewardPage", "RewardPage");
        // Forcing the open popup shut must not empty the queue: both rewards are still to come.
        root.CloseActivePopupOnPause();
        Assert.Equal("", Shown);
        Frames(2);
        Assert.Equal("RewardPage, RewardPage", CloseOneByOne());
    }

    [Fact]
    public void APopupWaitsForWhatThePlayerIsAt()
    {
        // Two reasons to wait hold at once, so ending the dialog alone is not enough.
        dialogs.IsInDialog = true;
        gameplays.OnChangeGameplay(GameplaysManager.GameplayTypes.Cutscene);
        root.OpenPopup("NoticePopup");
        void Pass(string expected)
        {
            Frames(3);
            Assert.Equal(expected, Shown);
        }
        Pass("");
        dialogs.IsInDialog = false;
        Pass("");
        // The tutorial is named before the cutscene ends, so that no frame is free of a reason to
        // wait. Attack_Tutorial holds a popup back; Collectables_Tutorial does not.
        tutorials.ActiveTutorialName = "Attack_Tutorial";
        gameplays.OnChangeGameplay(GameplaysManager.GameplayTypes.OpenWorld);
        Pass("");
        tutorials.ActiveTutorialName = "Collectables_Tutorial";
        Pass("NoticePopup");
    }

    [Fact]
    public void WhoeverSpeaksIsHeardBeforeAnyPopup()
    {
        root.Owner.Child("NoticePopup")!.Get<UIAnimatedPopup>()!.Delay = 0.2f;
        root.OpenPopup("NoticePopup");
        // 3 frames are far less than the 0.2 s delay, so the first dialog starts while the popup
        // still waits. The second one starts when it is open, and has to hide it and later bring
        // it back.
        Frames(3);
        foreach (var isTalk in (bool[])[true, false, true, false])
        {
            dialogs.IsInDialog = isTalk;
            Frames(30);
            Assert.Equal(isTalk ? "" : "NoticePopup", Shown);
        }
        Assert.Equal(1, Size("NoticePopup"));
        Assert.Equal("NoticePopup", CloseOneByOne());
    }

    [Fact]
    public void APopupThatIsClosedWhileItWaitsNeverOpens()
    {
        dialogs.IsInDialog = true;
        OpenAll("NoticePopup", "LevelUpPopup", "EquipmentPopup");
        // Closing a popup that is not up yet withdraws its request, both for the first in line and
        // for one further back.
        root.ClosePopup("NoticePopup");
        root.ClosePopup("LevelUpPopup");
        dialogs.IsInDialog = false;
        Frames(3);
        Assert.Equal("EquipmentPopup", CloseOneByOne());
    }

    [Fact]
    public void ASuppressedQuestMenuHoldsNobodyBack()
    {
        // The flag works once: it swallows the request for QuestMenu and is false again
        // afterwards. The suppressed menu must not keep its turn, or NoticePopup would never come.
        QuestManager.DontOpenQuestMenu = true;
        OpenAll("QuestMenu", "NoticePopup");
        Frames(20);
        Assert.Equal(("NoticePopup", false), (Shown, QuestManager.DontOpenQuestMenu));
    }

    [Fact]
    public void APauseCoversAPopupAndGivesItBack()
    {
        root.OpenPopup("RewardPage");
        Frames(30);
        // The pause popup goes straight to the manager's stack, past the queue of UIRoot. The
        // reward is then hidden, not finished: it returns at full size, and only once.
        Manager.PushPopup("PausePopup");
        root.CloseActivePopupOnPause();
        Frames(60);
        Assert.Equal("PausePopup", Shown);
        Manager.PopPopup();
        Frames(30);
        Assert.Equal(("RewardPage", 1), (Shown, Size("RewardPage")));
        Assert.Equal("RewardPage", CloseOneByOne());
    }

    [Fact]
    public void AnOldEndDoesNotCloseThePopupThatWasOpenedAnew()
    {
        root.OpenPopup("NoticePopup");
        root.ClosePopup("NoticePopup");
        // 5 frames are less than half of the closing clip, so a closing is under way when the
        // popup is forced shut and opened again. 60 frames give that old closing time to end,
        // which must not touch the new opening.
        Frames(5);
        root.CloseActivePopupOnPause();
        root.OpenPopup("NoticePopup");
        Frames(60);
        Assert.Equal("NoticePopup", Shown);
    }

    [Fact]
    public void ADelayHoldsForOneOpening()
    {
        // 20 frames (0.33 s) fall short of the delay and 40 (0.67 s) exceed it. The second opening
        // shows at once, so the delay is used up by the first.
        root.Owner.Child("NoticePopup")!.Get<UIAnimatedPopup>()!.Delay = 0.5f;
        root.OpenPopup("NoticePopup");
        Frames(20);
        Assert.Equal("", Shown);
        Frames(20);
        Assert.Equal("NoticePopup", CloseOneByOne());
        root.OpenPopup("NoticePopup");
        Assert.Equal("NoticePopup", Shown);
    }

    [Fact]
    public void AHundredRequestsInOneFrameShowOnePopup()
    {
        for (var i = 0; i < 100; i++) root.OpenPopup(i % 2 == 0 ? "NoticePopup" : "EquipmentPopup");
        Assert.Equal("NoticePopup, EquipmentPopup", CloseOneByOne());
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatIsNotInTheSceneIsOnlyLogged()
    {
        // A missing popup gives null and no entry in Errors, so a caller has to allow for null.
        Assert.Null(root.OpenPopup("Nobody"));
        Assert.Empty(Errors);
        Assert.False(root.IsOpen("Nobody") || root.IsActive("Nobody"));
    }

    [Fact]
    public void PagesStayWhileAPopupIsOpen()
    {
        Root.Add(new SceneObject("WorldHUD") { new UIPage() });
        root.OpenPopup("NoticePopup");
        // While a popup is open the request for a page has no effect; the same call works once the
        // popups are closed.
        root.OpenPage("WorldHUD");
        Assert.Equal("", Manager.ActivePageName);
        CloseOneByOne();
        root.OpenPage("WorldHUD");
        Assert.Equal("WorldHUD", Manager.ActivePageName);
    }
}
