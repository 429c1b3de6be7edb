/*
 * Checks the popup stack of UIManager: what is shown, what is signalled in which order, and
 * whether the game is paused. Popup builds a popup with a separate listener, and News returns and
 * clears the signals so far. Tests push, queue, remove or destroy popups and compare Shown,
 * FrontPopup and IsPaused. The pause is shared by the open popups, so many tests end by checking
 * that none of it is left over.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class PopupTests : ToolkitTest
{
    UIPopup Popup(string name, bool pauses = true, Action<string>? does = null)
    {
        var ear = Listen(name, does);
        var popup = new UIPopup
        {
            pausesGame = pauses,
            onShow = { { ear, "Shown" } },
            onHide = { { ear, "Hidden" } },
            onRemoveFromStack = { { ear, "Closed" } },
        };
        Root.Add(new SceneObject(name) { popup });
        return popup;
    }

    string Shown => string.Join(", ", Root.Children.Where(c => c.IsActive));
    static bool IsPaused => TimeManager.Instance.MasterSource!.IsPaused;

    [Fact]
    public void APopupOverAPopupHidesItUntilItCloses()
    {
        Popup("A");
        Popup("B");
        // Popups are switched off when they join the scene, and that raises no "hidden" signal.
        Assert.Equal(("", ""), (Shown, News()));
        Manager.PushPopup("A");
        Manager.PushPopup("B");
        // The old front is hidden before the new one is shown. On the way back the closed popup
        // leaves the stack first, then hides, and only then does the one below appear.
        Expect.All(("B", "A shown, A hidden, B shown", true), (Shown, News(), IsPaused));
        Assert.True(Manager.PopPopup());
        Expect.All(("A", "B closed, B hidden, A shown", true), (Shown, News(), IsPaused));
        Assert.True(Manager.PopPopup());
        Expect.All(("", false, false), (Shown, IsPaused, Manager.PopPopup()));
    }

    [Fact]
    public void OneBelowTheFrontHearsThatItIsClosedButIsNotShown()
    {
        var (a, b) = (Popup("A"), Popup("B", pauses: false));
        var own = 0;
        // This target sits on the covered popup itself, which is inactive. The count of 1 shows
        // that the signal reaches it all the same.
        a.Owner.Add(new Wakeful { Woken = () => own++ });
        a.onRemoveFromStack.AddTarget(a.Owner, "Wake");
        Manager.PushPopup(a);
        Manager.PushPopup(b);
        News();
        Assert.True(Manager.RemovePopupFromStack("A"));
        // A was hidden already, so only "closed" is heard. It was also the only one of the two
        // that pauses, so time runs again while B stays open.
        Expect.All(("B", "A closed", 1, false), (Shown, News(), own, IsPaused));
        Assert.False(Manager.RemovePopupFromStack("A"));
    }

    sealed class Wakeful : Component
    {
        public Action? Woken;
        void Wake() => Woken?.Invoke();
    }

    [Fact]
    public void APopupInTheQueueWaitsForAllOthers()
    {
        var (a, b, c) = (Popup("A"), Popup("B"), Popup("C"));
        Manager.EnqueuePopup(a);
        // B is pushed after A was queued and is shown before it. C is queued last and has to wait
        // for both.
        Manager.PushPopup(b);
        Manager.EnqueuePopup(c);
        Assert.Equal("B", Shown);
        Manager.PopPopup();
        Assert.Equal("A", Shown);
        Manager.PopPopup();
        Assert.Equal(("C", true), (Shown, IsPaused));
        Manager.PopPopup();
        Assert.False(IsPaused);
    }

    [Fact]
    public void APopupCanBeBroughtToTheFront()
    {
        var (a, b, c) = (Popup("A"), Popup("B"), Popup("C"));
        Manager.PushPopup(a);
        Manager.PushPopup(b);
        // Only a popup that is already in the stack can be brought forward: C exists but was not
        // pushed, so it gives false just as an unknown name does.
        Expect.All((true, false, false), (Manager.BringPopupToFront("A"), Manager.BringPopupToFront(c), Manager.BringPopupToFront("Nobody")));
        Assert.Equal(("A", a), (Shown, Manager.FrontPopup));
        News();
        Assert.True(Manager.BringPopupToFront(a));
        // Bringing the front popup forward succeeds but signals nothing, as it neither hides nor
        // shows.
        Assert.Equal("", News());
        Manager.ClearPopups();
        Assert.Equal(("", false), (Shown, IsPaused));
    }

    [Fact]
    public void ThePauseOfAPopupEndsWithItWhateverItSaysThen()
    {
        var shop = Popup("Shop");
        Manager.PushPopup(shop);
        // The flag changes while the popup is open. If closing went by its present value, the
        // pause would stay behind.
        shop.pausesGame = false;
        Manager.PopPopup();
        Assert.False(IsPaused);
        Manager.PushPopup(shop);
        // The reverse case: this opening took no pause, so its end must not release one. The last
        // push shows that pausing still works.
        shop.pausesGame = true;
        Manager.PopPopup();
        Manager.PushPopup(shop);
        Assert.True(IsPaused);
    }

    [Fact]
    public void ADestroyedPopupLeavesNothingBehind()
    {
        var (a, b) = (Popup("A", pauses: false), Popup("B"));
        Manager.PushPopup(a);
        Manager.PushPopup(b);
        // Pushed twice, then destroyed: neither a second entry nor a second pause may remain.
        Manager.PushPopup(b);
        b.Owner.DestroyNow();
        Expect.All(("A", a, false), (Shown, Manager.FrontPopup, IsPaused));
    }

    [Fact]
    public void PopupsThatDieTogetherDoNotWakeEachOther()
    {
        var group = new SceneObject("Group");
        Root.Add(group);
        foreach (var name in (string[])["A", "B"]) Popup(name).Owner.SetParent(group);
        Manager.PushPopup("B");
        // A is in front with B below, and both die with the group. If A goes first, B must not be
        // shown just before its own end.
        Manager.PushPopup("A");
        News();
        group.DestroyNow();
        Assert.DoesNotContain("shown", News());
        Assert.Equal((null, false), (Manager.FrontPopup, IsPaused));
    }

    [Fact]
    public void ListenersMayOpenAndCloseOthers()
    {
        // Hint is covered by Shop and pushes Late from within that very step; Late in turn removes
        // Hint when it is shown. Shop must still end up in front, with Late next below it.
        Popup("Hint", does: what => { if (what == "hidden") Manager.PushPopup("Late"); });
        Popup("Late", does: what => { if (what == "shown") Manager.RemovePopupFromStack("Hint"); });
        Popup("Shop");
        Manager.PushPopup("Hint");
        Manager.PushPopup("Shop");
        Assert.Equal("Shop", Shown);
        Manager.PopPopup();
        Assert.Equal("Late", Shown);
        Manager.ClearPopups();
        Assert.False(IsPaused);
    }

    [Fact]
    public void AHundredPopupsInOneFrameLeaveOneToSee()
    {
        for (var i = 0; i < 100; i++) Manager.PushPopup(Popup($"{i}"));
        Assert.Equal("99", Shown);
        Frames(1);
        // Closing 99 down to 50 leaves 49 in front, with fifty popups still open and the game
        // still paused.
        for (var i = 0; i < 50; i++) Manager.PopPopup();
        Assert.Equal(("49", true), (Shown, IsPaused));
        Manager.ClearPopups();
        Assert.Equal(("", false), (Shown, IsPaused));
        Assert.Empty(Errors);
    }

    [Fact]
    public void AnUnknownPopupIsNotOpened()
    {
        Manager.PushPopup("Nobody");
        Manager.EnqueuePopup("Nobody");
        Assert.Equal((null, false), (Manager.FrontPopup, Manager.IsPopupInStack("Nobody")));
    }
}
