using Engine;

namespace Wyrmbinder;

/// <summary>A moment in which the player only watches: a gate opens, rocks fall, the view flies over the land.</summary>
static class Cutaway
{
    static float lastEnd;

    static Cutaway() => Scenes.Ended += static () => lastEnd = 0;

    /// <summary>The player watches something that nothing may cover.</summary>
    public static bool IsOn => Time.Now < lastEnd;

    public static void Begin()
    {
        var hub = WorldGame.Instance;
        hub.LockInput();
        hub.HUD.Owner.SetActive(false);
        hub.BowHUD?.Owner.SetActive(false);
    }

    /// <summary>
    /// The same for what an arrow has set off. If Ysolde aims, she lowers her bow to watch, until <see cref="EndWithBow"/>.
    /// </summary>
    public static Ysolde? BeginWithBow()
    {
        var archer = Ysolde.BowEnabled ? WorldGame.Instance.YsoldeNPC : null;
        Begin();
        Ysolde.DontRotate = archer != null;
        archer?.BowToIdle();
        archer?.SetArrowActive(false);
        return archer;
    }

    /// <summary>Waits while the player watches.</summary>
    public static Wait Hold(float seconds)
    {
        var end = Time.Now + seconds;
        lastEnd = Math.Max(lastEnd, end);
        return Wait.Until(() => Time.Now >= end);
    }

    public static void End()
    {
        WorldGame.Instance.UnlockInput();
        ShowPage();
    }

    /// <summary>Ends it, and lets her raise her bow again.</summary>
    public static IEnumerable<Wait> EndWithBow(Ysolde? archer)
    {
        WorldGame.Instance.UnlockInput();
        if (archer != null)
        {
            Ysolde.DontRotate = false;
            archer.BowIdle();
            yield return Wait.Seconds(0.2f);
            archer.SetArrowActive(true);
            yield return Wait.Seconds(0.5f);
        }
        ShowPage();
    }

    public static void ShowPage()
    {
        WorldGame.Instance.HUD.Owner.SetActive(!Ysolde.BowEnabled);
        WorldGame.Instance.BowHUD?.Owner.SetActive(Ysolde.BowEnabled);
    }
}
