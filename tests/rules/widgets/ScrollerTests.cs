using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ScrollerTests : ToolkitTest
{
    const float RowHeight = 1.4f;

    /// <summary>A list that shows three rows of 1.4 units around the middle of the screen.</summary>
    UIScroller List(int rows, UIScroller.DragActions action = UIScroller.DragActions.Free, int layer = 0)
    {
        var scroller = new UIScroller
        {
            ScrollArea = new(-1, -2.1f, 2, 4.2f), InputLayer = layer,
            xDragSets = UIScroller.DragActions.Locked, yDragSets = action,
            snapSpace = new(0, RowHeight), snapStartYInterval = 1, snapEndYInterval = rows - 2,
        };
        var list = new SceneObject("List", layer: Layers.Interface) { scroller };
        Root.Add(list);
        scroller.BeginAddElements();
        for (var i = 0; i < rows; i++)
            scroller.AddElement(new SceneObject($"Row{i}", at: new(0, -RowHeight * i, 0), scale: new(2, RowHeight, 1), layer: Layers.Interface) { new SpriteView(Sprite.White) });
        scroller.EndAddElements();
        return scroller;
    }

    static SceneObject Row(UIScroller scroller, int number) => scroller.Owner.Child($"offsetNode/Row{number}")!;

    void Drag(float from, float to, int frames = 8)
    {
        Press(0, from);
        for (var i = 1; i <= frames; i++) Slide(0, from + (to - from) * i / frames);
    }

    [Fact]
    public void ElementsThatItIsBuiltWithKeepTheirOrder()
    {
        var list = new SceneObject("List") { new UIScroller(), new SceneObject("a"), new SceneObject("b"), new SceneObject("c") };
        Root.Add(list);
        Frames(2);
        Assert.Equal(["a", "b", "c"], list.Child("offsetNode")!.Children.Select(static element => element.Name));
    }

    [Fact]
    public void TheContentStaysUnderTheFingerThatDragsIt()
    {
        var list = List(8);
        Drag(0, 0.2f, frames: 1);
        var (row, offset) = (Row(list, 2).Position.Y, list.Offset.Y);
        Slide(0, 1.1f);
        Assert.Equal(row + 0.9f, Row(list, 2).Position.Y, 1e-3f);
        Assert.Equal(offset + 0.9f, list.Offset.Y, 1e-3f);
        Frames(30);
        Lift();
        Frames(60);
        Assert.Equal(offset + 0.9f, list.Offset.Y, 1e-3f);
    }

    [Theory]
    [InlineData(0.05f, "row pressed, row released, row out, tapped")]
    [InlineData(0.5f, "row pressed, row released outside")]
    public void AButtonInAListFiresOnlyIfTheListWasNotDragged(float way, string expected)
    {
        var list = List(8);
        var row = Button("row", under: Row(list, 2));
        list.EndAddElements();
        list.onClickEvent.AddTarget(Scenes.Add(new SceneObject("Ear") { new TapEar { Heard = Heard } }), "Tapped");
        list.Offset = new(0, 2.8f);
        Frames(1);
        News();
        Drag(0, way, frames: 2);
        Lift();
        Assert.Equal(expected, string.Join(", ", News().Split(", ").Order(Comparer<string>.Create((a, b) => (a == "tapped").CompareTo(b == "tapped")))));
        Assert.Equal(list.InputLayer + 1, row.inputLayer);
    }

    sealed class TapEar : Component
    {
        public List<string> Heard = [];
        void Tapped(Vector2 place) => Heard.Add("tapped");
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void AThrownListComesToRestOnARow(int framesPerSecond)
    {
        var list = List(12, UIScroller.DragActions.Snap);
        Assert.Equal(RowHeight, list.Offset.Y, 1e-4f);
        Host.Input.Finger(0).Begin(Pixel(0, -1));
        Frames(1, 1.0 / framesPerSecond);
        // The finger goes 9 units a second for a third of one.
        for (var way = 0f; way < 3; way += 9f / framesPerSecond)
        {
            Host.Input.Finger(0).Move(Pixel(0, -1 + way));
            Frames(1, 1.0 / framesPerSecond);
        }
        Host.Input.Finger(0).End();
        Frames(framesPerSecond * 2, 1.0 / framesPerSecond);
        Assert.Equal((5, Vector2.Zero), (list.snapY, list.OffsetVelocity));
        Assert.Equal(5 * RowHeight, list.Offset.Y, 1e-4f);
    }

    [Fact]
    public void PastItsEndAListIsDrawnBackToIt()
    {
        var list = List(5);
        Assert.Equal(1.4f, list.Offset.Y, 1e-3f);
        Drag(0, -2);
        Assert.InRange(list.Offset.Y, -1, 0);
        Frames(10);
        Lift();
        for (var i = 0; i < 90; i++)
        {
            Frames(1);
            Assert.InRange(list.Offset.Y, -1, 1.401f);
        }
        Assert.Equal(1.4f, list.Offset.Y, 0.01f);
    }

    [Fact]
    public void AShortListStaysAtTheTop()
    {
        var list = List(2);
        Assert.Equal(2.1f - RowHeight / 2, Row(list, 0).Position.Y, 1e-3f);
        Drag(-1, 1.5f);
        Lift();
        Frames(120);
        Assert.Equal(2.1f - RowHeight / 2, Row(list, 0).Position.Y, 0.01f);
    }

    [Theory]
    [InlineData(-1.5f, -2)]
    [InlineData(-1.4f, -1)]
    [InlineData(-7, -5)]
    [InlineData(3, 0)]
    public void TheNearestRowIsTheOneItStandsAt(float offset, int row)
    {
        var list = new UIScroller
        {
            ScrollArea = new(0, 0, 1, 1), xDragSets = UIScroller.DragActions.Snap, yDragSets = UIScroller.DragActions.Locked,
            snapSpace = Vector2.One, snapStartXInterval = -5,
        };
        Root.Add(new SceneObject("List") { list, new SceneObject("Rows", at: new(5, 0.5f, 0), scale: new(10, 1, 1)) { new SpriteView(Sprite.White) } });
        list.Offset = new(offset, 0);
        Assert.Equal(row, list.snapX);
    }

    [Fact]
    public void AListGoesToARowWhenAsked()
    {
        var list = List(8, UIScroller.DragActions.Snap);
        list.easeToSnapY(5);
        Frames(2);
        Assert.True(list.IsEasing);
        Assert.InRange(list.Offset.Y, 0, 3);
        Frames(120);
        Assert.False(list.IsEasing);
        Assert.Equal(5 * RowHeight, list.Offset.Y, 1e-4f);
        list.snapY = 99;
        Assert.Equal((6, 6 * RowHeight), (list.snapY, list.Offset.Y));
    }

    [Fact]
    public void OfTwoListsTheUpperOneMoves()
    {
        var (lower, upper) = (List(8), List(8, layer: 3));
        Drag(0, 1);
        Assert.False(lower.IsDragging);
        Assert.True(upper.IsDragging);
    }

    [Fact]
    public void TwoFingersMoveTwoListsAndButtonsBesidesStayFree()
    {
        var (left, right) = (List(8), List(8));
        (left.Owner.Position, right.Owner.Position) = (new(-2, 0, 0), new(2, 0, 0));
        Button("shield", new(4, 0, 0));
        Frames(1);
        News();
        var before = left.Offset.Y;
        Press(-2, 0);
        Press(2, 0, finger: 1);
        for (var i = 1; i <= 5; i++)
        {
            Host.Input.Finger(0).Move(Pixel(-2, i * 0.2f));
            Host.Input.Finger(1).Move(Pixel(2, i * -0.1f));
            Frames(1);
        }
        Assert.Equal(before + 0.8f, left.Offset.Y, 1e-3f);
        Assert.Equal(before - 0.3f, right.Offset.Y, 1e-3f);
        Tap(4, 0, finger: 2);
        Assert.Equal("shield pressed, shield released, shield out", News());
        Assert.True(left.IsDragging && right.IsDragging);
    }

    [Fact]
    public void AListIsLetGoWhenNobodyListensToFingersOrItIsHidden()
    {
        var list = List(8);
        foreach (var hide in new[] { true, false })
        {
            Drag(0, 1);
            Assert.True(list.IsDragging);
            if (hide) list.Owner.SetActive(false);
            else Manager.disableInputs = true;
            Frames(1);
            Assert.False(list.IsDragging);
            list.Owner.SetActive(true);
            Manager.disableInputs = false;
            var before = list.Offset.Y;
            Slide(0, 2);
            Assert.InRange(list.Offset.Y, before - 0.1f, before + 0.1f);
            Lift();
        }
    }

    [Fact]
    public void AListInAnOpeningPopupIsMeasuredOnceItCanBe()
    {
        var list = new UIScroller { ScrollArea = new(-1, -1, 2, 2), xDragSets = UIScroller.DragActions.Locked, yDragSets = UIScroller.DragActions.Free };
        var popup = new SceneObject("Popup", scale: Vector3.Zero)
        {
            new SceneObject("List") { list, new SceneObject("Row", at: new(0, -2, 0), scale: new(1, 6, 1)) { new SpriteView(Sprite.White) } },
        };
        Root.Add(popup);
        Frames(2);
        popup.LocalScale = new(0.5f);
        Frames(1);
        Assert.Equal(new Area(-0.5f, -5, 1, 6), list.TotalArea);
    }

    [Fact]
    public void WhatScrollsOutOfSightIsCutOffInACopyToo()
    {
        var list = List(3);
        var text = new UITextField { text = "Frostberry" };
        list.AddElement(new SceneObject("Late", active: false) { text });
        Frames(1);
        text.Owner.SetActive(true);
        var copy = list.Owner.Copy(new(3, 0, 0), Quaternion.Identity, under: Root);
        Frames(1);
        foreach (var one in new[] { list.Owner, copy })
        {
            var mask = one.Get<Mask>()!;
            Assert.Equal(list.ScrollArea, mask.Area);
            Assert.Equal(4, one.Get<UIScroller>()!.NumberOfElements);
            Assert.All(one.GetAllBelow<Flat>(), flat => Assert.Same(mask, flat.Mask));
        }
    }

    [Fact]
    public void TheBarShowsWhatIsSeenAndMovesTheList()
    {
        var list = List(6);
        var panel = new UINineSlice { width = 0.2f };
        var bar = new SceneObject("Bar", layer: Layers.Interface) { panel, new UIScrollBar { scroller = list, draggable = true } };
        Root.Add(bar);
        Frames(2);
        // Half of the list is seen: the bar is half as long as the area, and at its top.
        Assert.Equal(2.1f, panel.height, 1e-3f);
        Assert.Equal(1.05f, bar.Position.Y, 1e-3f);
        Press(1, 1);
        Slide(1, -0.05f);
        Frames(1);
        Assert.Equal(0, bar.Position.Y, 1e-2f);
        Assert.Equal(1.4f + 2.1f, list.Offset.Y, 1e-2f);
        Slide(1, -9);
        Frames(1);
        Assert.Equal(-1.05f, bar.Position.Y, 1e-2f);
        Lift();
        Frames(60);
        Assert.Equal(1.4f + 4.2f, list.Offset.Y, 1e-2f);
    }

    [Fact]
    public void AStandingListCostsNoGarbage()
    {
        List(20, UIScroller.DragActions.Snap);
        Frames(120);
        Assert.Equal(0, Garbage(Manager.UpdateScrollers));
    }
}
