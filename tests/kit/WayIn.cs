using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The way from the title into the world behind it.</summary>
public static class WayIn
{
    /// <summary>Presses Play on the title, and again on the world map.</summary>
    public static void PlayFromTitle(this PlayedGame game)
    {
        game.Tap(UIRoot.Instance.Owner.Child("StartPage/PlayButton")!);
        var play = WorldGame.Instance.WorldMap.btPlay;
        game.Until(() => play.IsShown() && !UIStartPage.IsFading);
        game.Tap(play!.Owner);
        game.Until(() => !play.IsShown() && !UIWorldMapPage.IsFading);
        // The veil opens.
        game.Wait(0.5f);
    }

    /// <summary>The same from a <see cref="Bookmark"/>, until he can run about. He doesn't read what is to be done.</summary>
    public static void ComeBackToTheWorld(this PlayedGame game)
    {
        game.Until(static () => UIManager.Get()?.ActivePageName == "StartPage", within: 20);
        // Its button flies in.
        game.Wait(4);
        game.PlayFromTitle();
        game.Until(static () => UIManager.Instance.ActivePageName == "WorldHUD" && !WorldGame.IsFading, within: 20);
        game.Wait(3);
        if (WorldGame.Instance.QuestMenu.Owner.IsActive) game.Press(Keyboard.Back);
        game.Until(static () => WorldGame.CanInteractWithWorld);
    }
}
