using Wyrmbinder;

namespace Tests;

/// <summary>The way from the title into the world behind it.</summary>
public static class WayIn
{
    /// <summary>Presses Play on the title, and again on the world map.</summary>
    public static void PlayFromTitle(this PlayedGame game)
    {
        game.Tap(UIRoot.Instance!.Owner.Child("StartPage/PlayButton")!);
        var play = WorldGame.Instance!.WorldMap!.btPlay;
        game.Until(() => play.IsShown() && !UIStartPage.IsFading);
        game.Tap(play!.Owner);
        game.Until(() => !play.IsShown() && !UIWorldMapPage.IsFading);
        // The veil opens.
        game.Wait(0.5f);
    }
}
