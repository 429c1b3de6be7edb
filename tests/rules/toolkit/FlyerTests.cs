/*
 * Flyers are short animated objects taken from a pool that the constructor registers under "Good".
 * Play starts one and makes the ear hear its end, and Playing counts those still active. The tests
 * advance frames against a clip of half a second, about 30 frames, to check its end, pause and
 * reuse.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class FlyerTests : ToolkitTest
{
    readonly SceneObject ear;

    public FlyerTests()
    {
        ear = Listen("");
        Manager.RegisterFlyerPrefab(Template("Good"), poolSize: 2);
    }

    /// <summary>
    /// The object is not added to a scene; it serves as the pattern for the pool.
    /// </summary>
    static UIFlyer Template(string name)
    {
        var flyer = new UIFlyer();
        _ = new SceneObject(name)
        {
            flyer, new SceneObject("Label") { new ClipPlayer(new ObjectClip("Rise", 0.5f) { Position = { { 0, default }, { 0.5f, new(0, 1, 0) } } }) },
        };
        return flyer;
    }

    /// <summary>
    /// A pooled flyer may still carry the target from its last use, so that is removed first;
    /// otherwise one end would be heard twice.
    /// </summary>
    UIFlyer Play(Vector3 at = default)
    {
        var flyer = Manager.PlayFlyer("Good", at, Quaternion.Identity)!;
        flyer.onEnd.RemoveTarget(ear);
        flyer.onEnd.AddTarget(ear, "Closed");
        return flyer;
    }

    int Playing => Manager.GetActiveFlyers("Good")!.Count;

    [Fact]
    public void AFlyerRisesOnceAndIsPutAway()
    {
        Root.LocalPosition = new(10, 0, 0);
        // Three rounds force reuse from a pool of two, and the label must start at 0 each time.
        for (var again = 0; again < 3; again++)
        {
            var flyer = Play(new(0, 2.25f, 0));
            var label = flyer.Owner.Children[0];
            Assert.Equal((new Vector3(10, 2.25f, 0), 0), (flyer.Owner.Position, label.LocalPosition.Y));
            Frames(15);
            Assert.InRange(label.LocalPosition.Y, 0.1f, 0.9f);
            Frames(20);
            Expect.All((false, 0, "closed"), (flyer.Owner.IsActive, Playing, News()));
        }
    }

    [Fact]
    public void APausedFlyerGoesOnWhereItWas()
    {
        var flyer = Play();
        flyer.onPlay.AddTarget(ear, "Shown");
        Frames(15);
        flyer.Pause();
        Frames(60);
        Assert.Equal(1, Playing);
        flyer.Play();
        flyer.Play();
        // 15 + 10 frames are not enough for the clip, but 10 more are. A restart would have used
        // only 20 by then and still be playing.
        Frames(10);
        Assert.Equal((1, ""), (Playing, News()));
        Frames(10);
        Assert.Equal((0, "closed"), (Playing, News()));
    }

    [Fact]
    public void AStoppedFlyerEndsAtOnce()
    {
        var flyer = Play();
        Frames(5);
        flyer.Stop();
        flyer.Stop();
        Assert.Equal((0, "closed"), (Playing, News()));
    }

    [Fact]
    public void NoFlyerStaysBeforeAPopupThatStopsTheClock()
    {
        var popup = new UIPopup();
        Root.Add(new SceneObject("PausePopup", active: false) { popup });
        Play();
        Play();
        Manager.AddPopup(popup);
        Manager.PushPopup(popup);
        Assert.Equal(0, Playing);
    }

    [Fact]
    public void ManyAtOnceAreManyFlyers()
    {
        // Five exceed the pool of two, so it has to grow.
        for (var i = 0; i < 5; i++) Play(new(i, 0, 0));
        Assert.Equal([0f, 1, 2, 3, 4], Manager.GetActiveFlyers("Good")!.Select(f => f.Owner.Position.X));
        // Those that end in the same frame are put away one a frame.
        Frames(40);
        // About 30 frames of rising and five of putting away fit into the forty.
        Assert.Equal(0, Playing);
    }

    [Fact]
    public void AnUnknownFlyerIsNotPlayed()
    {
        Assert.Equal((0xFFFFFFFF, null), (Manager.GetFlyerID("Nobody"), Manager.GetActiveFlyers("Nobody")));
        Assert.Null(Manager.PlayFlyer("Nobody", default, Quaternion.Identity));
    }
}
