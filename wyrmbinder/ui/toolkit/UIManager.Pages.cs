using Engine;

namespace Wyrmbinder;

// One page at a time, and the way back.
public sealed partial class UIManager
{
    readonly List<UIPage> pagesStack = [];
    UIPage? activePage, prevPage;

    public UIPage? ActivePage => activePage.OrNone();
    public UIPage? PreviousPage => prevPage.OrNone();
    public string ActivePageName => ActivePage?.Owner.Name ?? "";
    public string PreviousPageName => PreviousPage?.Owner.Name ?? "";

    public void AddPage(UIPage page) => pages.Add(page);

    public void RemovePage(UIPage page)
    {
        pages.Remove(page);
        pagesStack.Remove(page);
    }

    public UIPage? GetPage(string name) => Find(pages, name);

    public void GoToPage(string name)
    {
        LeavePage();
        if (GetPage(name) is { } page) Enter(page);
        else Log.Warn($"There is no page \"{name}\", so none is shown.");
    }

    public void GoToPage(UIPage page)
    {
        LeavePage();
        if (pages.Contains(page)) Enter(page);
        else RememberWayBack(to: page);
    }

    public UIPage? PeekPreviousPageFromStack() => pagesStack.Count > 0 ? pagesStack[^1] : null;

    public UIPage? PopPreviousPageFromStack()
    {
        var last = PeekPreviousPageFromStack();
        if (last != null) pagesStack.RemoveAt(pagesStack.Count - 1);
        return last;
    }

    public bool CanGoBack() => pagesStack.Count > 0;

    public void GoBack()
    {
        if (PopPreviousPageFromStack() is not { } target) return;
        var left = ActivePage;
        GoToPage(target);
        // Going back does not lead back again.
        if (left != null && PeekPreviousPageFromStack() == left && LeadsBack(from: left, to: target)) PopPreviousPageFromStack();
    }

    void LeavePage()
    {
        prevPage = ActivePage;
        if (ActivePage is not { } left) return;
        left.onExit.Invoke(left);
        // A listener may have gone elsewhere already, or ended the page.
        ActivePage?.Owner.SetActive(false);
        left.OrNone()?.Owner.SetActive(false);
        activePage = null;
    }

    void Enter(UIPage page)
    {
        activePage = page;
        RememberWayBack(to: page);
        page.Owner.SetActive(true);
    }

    void RememberWayBack(UIPage to)
    {
        if (PreviousPage is not { } left || !LeadsBack(left, to)) return;
        pagesStack.Remove(left);
        pagesStack.Add(left);
    }

    static bool LeadsBack(UIPage from, UIPage to) => to.hasBackButton && from.keepInStack;

    static T? Find<T>(IntrusiveList<T> among, string name) where T : IntrusiveListNode<T>
    {
        foreach (var one in among)
            if (one.Owner.Name == name) return one;
        return null;
    }
}
