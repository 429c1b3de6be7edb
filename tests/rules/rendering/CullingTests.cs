/*
 * Checks two ways of switching things that need not be drawn: CullingFix enables a model while its
 * box is in the camera's view, and DistanceCuller activates the children of its groups by their
 * distance, on a timer. Both work during frames, so frames run before a result is read.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class CullingTests : GameTest
{
    [Theory]
    [InlineData(0, 10, 1, true)]
    [InlineData(8, 10, 1, true)] // across the edge
    [InlineData(0, -10, 1, false)]
    [InlineData(130, 60, 70, false)] // beside the far corner, where no one plane rejects it
    public void AModelIsOnExactlyWhileItsBoxIsInView(float x, float z, float half, bool isSeen)
    {
        Scenes.Add(new("Eye") { new Camera { Far = 60 }, new CullingFixCamera() });
        var view = new ModelView(Models.Add(Blocks.Box("test-cube", Vector3.One)));
        var thing = Scenes.Add(new("Thing", new(x, 0, z), scale: new(half)) { view, new CullingFix() });
        Frames(1);
        Assert.Equal(isSeen, view.Enabled);
        // Without its culler the thing moves to where the opposite answer would hold, behind the
        // camera or in front of it, and the model must keep its last state.
        thing.Get<CullingFix>()!.Enabled = false;
        thing.Position = new(0, 0, isSeen ? -500 : 10);
        Frames(1);
        Assert.Equal(isSeen, view.Enabled);
    }

    [Fact]
    public void ItemsAreSwitchedByTheirDistanceAlsoAfterOneOfThemIsGone()
    {
        // Both items start in the wrong state, so both have to change. At a distance of 10, an
        // item at exactly 10 goes off and one at 9 comes on.
        SceneObject gone = new("Gone"), edge = new("Edge", new(10, 0, 0)), near = new("Near", new(9, 0, 0), active: false);
        var group = Scenes.Add(new("Group", at: new(0, 0, 0)) { gone, edge, near });
        var eye = Scenes.Add(new("Eye"));
        eye.Add(new DistanceCuller { FocalPoint = eye, Distance = 10, UpdateTimer = 0.5f, ItemsGroup = [group] });
        Frames(20);
        // Removed before the timer of 0.5 has first run out, so the culler meets a child that was
        // there at the start and is gone now.
        gone.DestroyNow();
        Assert.True(edge.IsActive && !near.IsActive);
        Frames(20);
        Assert.True(!edge.IsActive && near.IsActive && group.IsActive);
    }
}
