/*
 * Runs along the track of the Tracks scene with the forward key, then steers while running.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class TracksGalleryTests
{
    [Theory, Played]
    public void JoryIsSteeredAlongTheTrack(bool inWindow)
    {
        using var game = PlayedGame.Start("Tracks", inWindow);
        var place = Scenes.FindFirst<TrackData>()!;
        game.Wait(1);
        var before = place.TrackPosition;
        game.Hold(Keyboard.W, () => game.Wait(0.8f));
        Assert.True(place.IsOnToken && place.TrackPosition > before + 9, $"from {before} to {place.TrackPosition}");
        // Forward stays held while A is added; this part is judged by the picture alone.
        game.Hold(Keyboard.W, () => game.Hold(Keyboard.A, () => game.Wait(0.6f)));
        game.TakePicture("tracks");
    }
}
