/*
 * Checks how UIManager moves between pages: which one is active, what is signalled, and where
 * going back leads. Page builds a page whose enter and exit signals go to a separate listener, and
 * News returns and clears what was heard. Tests read the visible page from Shown and compare it
 * with the manager's own record. The later tests change pages from inside a signal, when the
 * manager or a button is still in the middle of its work.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class PageTests : ToolkitTest
{
    UIPage Page(string name, bool keep = false, bool back = false, bool first = false, Action<string>? does = null)
    {
        // The listener sits on an object of its own, so it still hears the exit of a page that is
        // switched off. The does callback runs inside the signal.
        var ear = Listen(name, does);
        var page = new UIPage
        {
            keepInStack = keep, hasBackButton = back, showOnAwake = first,
            onEnter = { { ear, "Entered" } },
            onExit = { { ear, "Left" } },
        };
        Root.Add(new SceneObject(name) { page });
        return page;
    }

    string Shown => string.Join(", ", Root.Children.Where(c => c.IsActive));

    [Fact]
    public void OnePageAtATimeIsShown()
    {
        var map = Page("Map");
        // A page shown on awake becomes the active one without an "entered" signal, as the empty
        // News shows.
        Page("Title", first: true);
        Expect.All(("Title", "Title", "", ""), (Shown, Manager.ActivePageName, Manager.PreviousPageName, News()));
        Manager.GoToPage("Map");
        Expect.All(("Map", "Map", "Title", "Title left, Map entered"), (Shown, Manager.ActivePageName, Manager.PreviousPageName, News()));
        // Going to the page that is already active leaves and enters it again.
        Manager.GoToPage(map);
        Assert.Equal(("Map", "Map left, Map entered"), (Shown, News()));
        // An unknown name still closes the current page: nothing is active afterwards, and "Map"
        // counts as the previous one.
        Manager.GoToPage("Nowhere");
        Expect.All(("", "", "Map"), (Shown, Manager.ActivePageName, Manager.PreviousPageName));
    }

    [Fact]
    public void BackLeadsThroughThePagesThatAreKept()
    {
        Page("Title", keep: true);
        Page("Options", keep: true, back: true);
        Page("Credits", back: true);
        // Title and Options are each visited twice, yet two steps back from Credits end at Title,
        // where a third step changes nothing.
        foreach (var name in (string[])["Title", "Options", "Title", "Options", "Credits"]) Manager.GoToPage(name);
        Manager.GoBack();
        Assert.Equal("Options", Shown);
        Manager.GoBack();
        Assert.Equal("Title", Shown);
        Assert.False(Manager.CanGoBack());
        Manager.GoBack();
        Assert.Equal("Title", Shown);
    }

    [Fact]
    public void GoingBackForgetsNoOtherPage()
    {
        Page("A", keep: true);
        Page("B", keep: true);
        Page("C", keep: true, back: true);
        Page("D", keep: true, back: true);
        Manager.GoToPage("A");
        Manager.GoToPage("C");
        Manager.GoToPage("B");
        Manager.GoToPage("D");
        Manager.GoBack();
        // D gives way to B, and the page beneath is then A. C is kept as well, but it was left for
        // B, which has no back button, and it does not turn up here.
        Assert.Equal(("B", "A"), (Shown, Manager.PeekPreviousPageFromStack()?.Owner.Name));
    }

    [Fact]
    public void ADestroyedPageIsNoPage()
    {
        var title = Page("Title", keep: true);
        var map = Page("Map", back: true);
        Manager.GoToPage(title);
        Manager.GoToPage(map);
        // The active page goes first and the one in the history second, so both places have to let
        // go of a destroyed page.
        map.Owner.DestroyNow();
        title.Owner.DestroyNow();
        Expect.All((null, "", false), (Manager.ActivePage, Manager.ActivePageName, Manager.CanGoBack()));
    }

    /// <summary>
    /// The page, and the button with it, is switched off while the button is still sending the
    /// named signal. On return the button must be Normal and not stuck in the state it was left in.
    /// </summary>
    [Theory]
    [InlineData("pressed")]
    [InlineData("released")]
    [InlineData("out")]
    public void AButtonMayLeaveItsOwnPage(string when)
    {
        var title = Page("Title");
        Page("Map");
        var button = Button("button", under: title.Owner, does: what => { if (what == when) Manager.GoToPage("Map"); });
        Manager.GoToPage("Title");
        Tap(0);
        Assert.Equal("Map", Shown);
        Manager.GoToPage("Title");
        Assert.Equal(UIButton.StateType.Normal, button.State);
    }

    [Fact]
    public void ALeavingPageMayChooseAnotherOne()
    {
        var asked = false;
        Page("Title", does: what =>
        {
            if (what != "left" || asked) return;
            // Set before the call, because going to News may leave Title again and re-enter this
            // callback. The outer request for Map must win over the one made inside it.
            asked = true;
            Manager.GoToPage("News");
        });
        Page("News");
        Page("Map");
        Manager.GoToPage("Title");
        Manager.GoToPage("Map");
        Assert.Equal(("Map", "Map"), (Shown, Manager.ActivePageName));
    }
}
