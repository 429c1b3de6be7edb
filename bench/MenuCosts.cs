/*
 * Times the menus in the running game, either the slowest frame of a first opening or the average
 * frame while a list scrolls. Begin loads the yard, enables the artifacts, and opens and closes
 * the quest book, so that what all menus share is not charged to the one measured. Open does the
 * timing for both callers and fails loudly if the popup is not there at the end.
 */
using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>The two screens with long lists.</summary>
static class MenuCosts
{
    /// <summary>The longest frame of its first opening. As in every game, the quest book was seen before it.</summary>
    public static string FirstOpening(string popup)
    {
        var host = Begin();
        var longest = Open(host, popup);
        Game.End();
        return Measure.Time(longest.TotalNanoseconds);
    }

    public static string Scrolling()
    {
        var (host, frames) = (Begin(), 0);
        Open(host, "AchievementsMenu");
        var list = WorldGame.Instance.AchievementMenu.List!.Get<UIScroller>()!;
        var cost = Measure.Best(() =>
        {
            // Turns the list every tenth frame and changes direction every 250, so the 500 frames
            // of a round hold 25 turns each way.
            if (frames++ % 10 == 0) list.Turn(frames / 250 % 2 == 0 ? 1 : -1);
            host.NextFrame();
        }, 500);
        Game.End();
        return cost;
    }

    static TimeSpan Open(HeadlessHost host, string popup)
    {
        // The watch starts before OpenPopup, so the first of the 40 intervals holds the opening as
        // well as the frame after it.
        var (longest, watch) = (TimeSpan.Zero, Stopwatch.StartNew());
        UIEquipmentPopup.NextMenu = UIEquipmentPopup.SubMenus.Amulets;
        UIRoot.Instance.OpenPopup(popup);
        for (var i = 0; i < 40; i++, watch.Restart())
        {
            host.NextFrame();
            if (watch.Elapsed > longest) longest = watch.Elapsed;
        }
        return UIRoot.Instance.IsActive(popup) ? longest : throw new InvalidOperationException($"{popup} did not open.");
    }

    /// <summary>
    /// Waits until no popup is open any more, since closing may take several frames.
    /// </summary>
    static HeadlessHost Begin()
    {
        var host = new HeadlessHost();
        Worlds.Register();
        Game.Begin(host, "Yard");
        host.NextFrame();
        ArtifactsManager.Instance.EnableArtifacts();
        Open(host, "QuestMenu");
        UIRoot.Instance.ClosePopup("QuestMenu");
        while (UIRoot.Instance.IsAnyPopupOpen()) host.NextFrame();
        return host;
    }
}
