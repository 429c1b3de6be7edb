using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>Tells the player once, as soon as he has time for it, that something is wrong with his saved game, and where it lies.</summary>
public sealed class SaveNotice : Component
{
    const string Popup = "NoticePopup";

    static readonly Queue<(string Title, string Reason, string Path)> untold = [];

    static SaveNotice() => Game.Forgotten += untold.Clear;

    internal static void Damaged(string setAsideAs) => untold.Enqueue(("save_damaged", "save_set_aside", setAsideAs));
    internal static void NotSaved(string reason, string path) => untold.Enqueue(("save_failed", reason, path));

    protected override void EachFrame()
    {
        if (untold.Count == 0 || UIRoot.IfAny is not { } root || root.IsOpen(Popup) || UIManager.Instance.GetPopup(Popup) == null) return;
        var (title, reason, path) = untold.Dequeue();
        var text = $"{GetLocaleString(reason)}\n{Shortened(path)}";
        root.OpenPopup(Popup).Needed().Need<UINoticePopup>().SetupHard(GetLocaleString(title), text, GetLocaleString("ok"), null);
    }

    static string Shortened(string path) =>
        Environment.GetEnvironmentVariable("HOME") is { Length: > 1 } home && path.StartsWith(home + "/")
            ? "~" + path[home.Length..] : path;
}
