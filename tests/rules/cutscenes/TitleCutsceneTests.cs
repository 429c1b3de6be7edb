/*
 * Plays a two-second camera flight against a one-second start page and checks who holds the camera
 * and how fast the page's clip runs. The constructor adds the camera's home, the inactive page and
 * the flight, then runs one frame, after which the flight is inactive. Activating the page is what
 * starts it in each test.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TitleCutsceneTests : CutsceneTest
{
    readonly SceneObject flight = new("Flight", tag: "TitleCutscene")
    {
        new TitleCutscene(),
        new ClipPlayer(new ObjectClip("Flight", length: 2) { ["Carrier"] = { Position = { { 0, new Vector3(0, 5, 0) }, { 2, new Vector3(20, 5, 0), Ease.Linear } } } }),
        new SceneObject("Carrier") { new Camera() },
    };
    readonly ClipPlayer page = new(new ObjectClip("Title", length: 1));
    readonly SceneObject home = new("Cameras");

    public TitleCutsceneTests()
    {
        Scenes.Add(home);
        View.SetParent(home);
        Scenes.Add(new("UI") { new UIRoot(), new SceneObject("StartPage", active: false) { page, new UIStartPage() } });
        Scenes.Add(flight);
        Frames(1);
    }

    [Fact]
    public void TheCameraFliesWhileTheTitleIsShown()
    {
        Assert.False(flight.IsActive);
        page.Owner.SetActive(true);
        Seconds(1);
        Assert.True(TitleCutscene.IsInCutscene);
        // The carrier moves evenly from X 0 to 20 in 2 seconds, so it is near 10 after one.
        Assert.Equal(10, View.Position.X, 0.5);
        Assert.Equal(0, page.Current!.Speed);
        // Together 2.1 seconds have passed, just beyond the flight's end: the camera rests on the
        // last key and the page's clip, held at speed 0 until now, runs.
        Seconds(1.1f);
        Assert.Equal((20f, 1f), (View.Position.X, page.Current.Speed));

        flight.SetActive(false);
        Assert.False(TitleCutscene.IsInCutscene);
        Assert.Equal((home, new Vector3(20, 5, 0)), (View.Parent, View.Position));
        Assert.True(View.IsActive);
    }

    [Fact]
    public void ItCanBeSkipped()
    {
        page.Owner.SetActive(true);
        Frames(2);
        flight.Get<TitleCutscene>()!.Skip();
        Assert.Equal(1, page.Current!.Speed);
        // The skip frees the page at once, but the camera reaches the flight's end only with the
        // next frame.
        Frames(1);
        Assert.Equal(20, View.Position.X);
        Assert.True(TitleCutscene.IsInCutscene);
    }

    [Fact]
    public void TheCameraOutlivesTheFlightButNotItsScene()
    {
        page.Owner.SetActive(true);
        Frames(2);
        flight.Destroy();
        Frames(2);
        Assert.Equal((home, true), (View.Parent, View.IsActive));
    }

    [Fact]
    public void WithItsSceneTheCameraEndsToo()
    {
        // Without a parent the camera has no home to go back to, so it ends with the scene.
        View.SetParent(null);
        page.Owner.SetActive(true);
        Frames(2);
        Scenes.Load("Empty");
        Frames(2);
        Assert.True(View.IsDestroyed);
        Assert.False(TitleCutscene.IsInCutscene);
    }
}
