using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class WidgetTests : ToolkitTest
{
    T Show<T>(T component, params ReadOnlySpan<SceneObject> children) where T : Component
    {
        var owner = new SceneObject(typeof(T).Name, layer: Layers.Interface) { component };
        foreach (var child in children) owner.Add(child);
        Root.Add(owner);
        return component;
    }

    [Theory]
    [InlineData(UIBar.UpdateTypes.DEFAULT, 1, 0.2f)]
    [InlineData(UIBar.UpdateTypes.SMOOTH, 3, 0.7f)]
    [InlineData(UIBar.UpdateTypes.SMOOTH, 9, 0.2f)]
    [InlineData(UIBar.UpdateTypes.LERP, 2, 0.848f)]
    [InlineData(UIBar.UpdateTypes.LERP, 90, 0.2f)]
    [InlineData(UIBar.UpdateTypes.SLERP, 1, 0.915f)]
    [InlineData(UIBar.UpdateTypes.SLERP, 90, 0.2f)]
    public void ABarRunsDownInItsManner(UIBar.UpdateTypes manner, int frames, float length)
    {
        var fill = new SceneObject("Fill");
        var bar = Show(new UIBar { Bar = fill, UpdateType = manner }, fill);
        bar.Init(50, 50);
        Assert.Equal(1, fill.LocalScale.X);
        bar.SetValue(10, 50);
        Frames(frames);
        Assert.Equal(length, fill.LocalScale.X, 1e-3f);
    }

    [Fact]
    public void ABarKeepsItsMostAndStandsNone()
    {
        var fill = new SceneObject("Fill");
        var bar = Show(new UIBar { Bar = fill, BarType = UIBar.BarTypes.VERTICAL }, fill);
        bar.Init(5, 10);
        bar.Value = 2.5f;
        Frames(1);
        Assert.Equal(new Vector3(1, 0.25f, 1), fill.LocalScale);
        bar.SetValue(5, 0);
        Frames(1);
        Assert.Equal(500, fill.LocalScale.Y, 1e-3f);
    }

    [Fact]
    public void DotsMakeRoomForMore()
    {
        static SceneObject Dot(int i) => new($"Dot{i}", at: new(1 + i * 0.4f, 0, 0)) { new SceneObject("On"), new SceneObject("Off") };
        var bar = Show(new UIDotsBar(), new SceneObject("Dots") { Dot(0), Dot(1), Dot(2), Dot(3), Dot(4) });
        var dots = bar.Owner.Child("Dots")!;
        bar.ModifyDotsNumber(8);
        bar.ModifyDotsNumber(4);
        Assert.Equal(["Dot5", "Dot6", "Dot7"], dots.Children.Skip(5).Select(d => d.Name));
        Assert.All(dots.Children, d => Assert.Equal(5 / 8f, d.LocalScale.X));
        Assert.Equal(1 + 7 * 0.25f, dots.Children[7].LocalPosition.X, 1e-4f);
        bar.SetBar(2, 6, false);
        Assert.Equal((2, 6), (dots.Children.Count(d => d.Child("On")!.IsActive), dots.Children.Count(d => d.Child("Off")!.IsActive)));
    }

    [Fact]
    public void OfAChoiceOneButtonIsTaken()
    {
        var (coins, gems) = (new UIButton(), new UIButton());
        var ear = Listen("");
        Show(new UIToggleButton { firstActive = gems, onChange = { { ear, "Entered" } } },
            new SceneObject("Coins", at: new(-2, 0, 0), layer: Layers.Interface) { new FlatCollider(), coins },
            new SceneObject("Gems", at: new(2, 0, 0), layer: Layers.Interface) { new FlatCollider(), gems });
        Frames(1);
        Assert.Equal((UIButton.StateType.Normal, UIButton.StateType.Disabled), (coins.State, gems.State));
        Tap(2);
        Assert.Equal("", News());
        Tap(-2);
        Assert.Equal("entered", News());
        Assert.Equal((UIButton.StateType.Disabled, UIButton.StateType.Normal), (coins.State, gems.State));
    }

    [Fact]
    public void ACopyOfAChoiceTellsOfItOnce()
    {
        var choice = new SceneObject("Choice", layer: Layers.Interface)
        {
            new UIToggleButton { onChange = { { Listen(""), "Entered" } } },
            new SceneObject("Coins", layer: Layers.Interface) { new FlatCollider(), new UIButton() },
        };
        Root.Add(choice);
        Frames(1);
        Root.Add(choice.Copy());
        choice.Destroy();
        Frames(1);
        Tap(0);
        Assert.Equal("entered", News());
    }

    [Fact]
    public void TheVeilClosesAndOpensWhileTheGameIsPaused()
    {
        var veil = new SceneObject("Veil") { new SpriteView(Sprite.White) { Colour = Colour.Black } };
        var root = new UIRoot();
        Root.Add(new SceneObject("UIRoot") { root, new SceneObject("Fader") { new UIFader { fadeGo = veil }, veil } });
        Colour Seen() => veil.Get<SpriteView>()!.Colour;
        Frames(1);
        Assert.False(veil.IsActive);
        TimeManager.Instance.MasterSource!.Pause();
        root.FadeToBlack(0.5f);
        Frames(15);
        Assert.Equal(0.5f, Seen().A, 0.02f);
        root.FadeToTransparent(0.5f);
        Assert.Equal(Colour.Black, Seen());
        Frames(15);
        Assert.Equal(0.5f, Seen().A, 0.02f);
        Frames(16);
        Assert.False(veil.IsActive);
    }

    [Fact]
    public void AStrokeFollowsItsText()
    {
        var (text, stroke) = (new UITextField { text = "Frisel" }, new UITextField());
        Show(new TextStroke { RealText = text, Stroke = stroke, StrokeColor = 0x112233 }, new SceneObject("Stroke") { stroke }, new SceneObject("Text") { text });
        text.text = "Kelmar";
        text.color = Colour.White.WithAlpha(0.25f);
        Frames(1);
        var seen = stroke.Owner.GetBelow<TextView>()!;
        Assert.Equal(("Kelmar", ((Colour)0x112233).WithAlpha(0.25f)), (seen.Text, seen.Colour));
    }

    [Fact]
    public void LongTextsAreWrittenSmaller()
    {
        var text = new UITextField { text = "short", size = 40 };
        Root.Add(new SceneObject("Text") { text, new AdaptText { CharCount = 8, WantedSize = 20 } });
        Frames(1);
        var size = text.Owner.GetBelow<TextView>()!.Size;
        text.text = "a long one";
        Frames(1);
        Assert.Equal(size / 2, text.Owner.GetBelow<TextView>()!.Size);
        text.text = "short";
        Frames(1);
        Assert.Equal(size, text.Owner.GetBelow<TextView>()!.Size);
    }

    [Fact]
    public void CreditsScrollByThemselvesUntilTheirEnd()
    {
        var list = new UIScroller { ScrollArea = new(-1, -1, 2, 2), xDragSets = UIScroller.DragActions.Locked, yDragSets = UIScroller.DragActions.Free };
        Root.Add(new SceneObject("Credits", layer: Layers.Interface)
        {
            list, new UIScrollerController(), new SceneObject("Names", at: new(0, -1, 0), scale: new(1, 4, 1)) { new SpriteView(Sprite.White) },
        });
        Frames(61);
        Assert.Equal(0.5f, list.Offset.Y, 0.02f);
        Press(0);
        Frames(60);
        Assert.Equal(0.5f, list.Offset.Y, 0.03f);
        Lift();
        Frames(240);
        Assert.Equal(2, list.Offset.Y, 0.02f);
    }

    [Fact]
    public void ClipsAndParticlesOfAPopupGoOnInAPause()
    {
        var (moved, sparks) = (new SceneObject("Moved") { new ClipPlayer(new ObjectClip("Turn", 1, Wrap.Loop) { Scale = { { 0, 0 }, { 1, 1 } } }) { StartsByItself = true } }, new Particles { Rate = 60 });
        Root.Add(new SceneObject("Popup") { new UIAnimationsUpdater(), new UIParticleSystemsUpdater(), moved, new SceneObject("Sparks") { sparks } });
        Frames(30);
        Assert.Equal(0.5f, moved.LocalScale.X, 0.04f);
        TimeManager.Instance.MasterSource!.Pause();
        var count = sparks.Count;
        Frames(24);
        Assert.Equal(0.9f, moved.LocalScale.X, 0.04f);
        Assert.InRange(sparks.Count, count + 20, count + 28);
    }
}
