/*
 * Shows the lost-connection texts, stops the routines of WorldLoader and forgets the kept bundle
 * versions. The first touch then sets LevelToLoad to the first world and loads the "loading"
 * scene.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Says that the connection was lost, and begins again with the first world when the player taps.</summary>
public sealed class LoadingScreenErrorObject : Component
{
    public TextView ErrorText = null!, ErrorInfoText = null!;
    public TextView? TapToContinueText;

    protected override void WhenStarted()
    {
        Write(ErrorText, "connection_lost");
        Write(ErrorInfoText, "connection_lost_info");
        Write(TapToContinueText, "tap_to_continue");
        Scenes.Find("ShowStuff")?.SetActive(false);
        WorldLoader.Instance.StopRoutines();
        WorldLoader.ClearBundles();
    }

    protected override void EachFrame()
    {
        if (Touches.All.Count == 0) return;
        WorldLoader.Instance.StopRoutines();
        UIStartPage.ChangedScene = false;
        LoadingScreen.LevelToLoad = World.First.Scene;
        Write(TapToContinueText, "please_wait");
        Scenes.Load("loading");
        // Without this, a finger that stays down would ask for the scene again in the next frame.
        Enabled = false;
        Owner.SetActive(false);
    }

    /// <summary>
    /// For a null view the lookup of the text is skipped too.
    /// </summary>
    static void Write(TextView? view, string key) => view?.Text = LocalizationsManager.GetLocaleString(key);
}
