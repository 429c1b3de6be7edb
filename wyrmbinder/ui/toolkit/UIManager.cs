using Engine;

namespace Wyrmbinder;

/// <summary>Shows the pages of a scene, one at a time, by the names of their objects.</summary>
public sealed class UIManager : Manager<UIManager>
{
    SceneObject? page;

    public static UIManager? Instance => Get();
    public string ActivePageName => page.OrNone()?.Name ?? "";

    public void GoToPage(string pageName)
    {
        if (Owner.Child(pageName) is not { } next)
        {
            Log.Warn($"There is no page \"{pageName}\" below {Owner.Name}.");
            return;
        }
        page.OrNone()?.SetActive(false);
        page = next;
        next.SetActive(true);
    }
}
