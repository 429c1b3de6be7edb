using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TextFieldTests : ToolkitTest
{
    /// <summary>The width of a text at a size of 100 pixels, which is one unit.</summary>
    static float Width(string text) => new TextView($"|{text}|").Area.Width - new TextView("||").Area.Width;

    T Show<T>(T field) where T : UIText<T>
    {
        Root.Add(new SceneObject("Field") { field });
        return field;
    }

    static string Seen<T>(UIText<T> field) where T : UIText<T> => ViewOf(field).Text;
    static TextView ViewOf<T>(UIText<T> field) where T : UIText<T> => field.Owner.GetBelow<TextView>()!;

    static UITextField Field(string text, float width, bool wraps = true) =>
        new() { text = text, size = 100, scaling = 1, width = width, height = 1, wordWrap = wraps };

    [Theory]
    [InlineData("one two three", "one two", "one two|three")]
    [InlineData("one two three", "one two ", "one two |three")]
    [InlineData("one two i", "one two", "one two|i")]
    [InlineData("a wonderful b", "wonder", "a |wonderful|b")]
    [InlineData("fire-eater", "fire-e", "fire-|eater")]
    [InlineData("yes.no", "yes.n", "yes.|no")]
    [InlineData("one  two", "one", "one|two")]
    [InlineData("one\n\ntwo\n", "one two", "one||two")]
    [InlineData("", "one", "")]
    [InlineData("雪の世界,狼", "雪の世", "雪の世|界,狼")]
    [InlineData("他说：“好吧。”然后走了。", "他说：“好吧", "他说：“好|吧。”然后|走了。")]
    [InlineData("一二三四五六", "一二三四五", "一二三|四五六")]
    [InlineData("Jamais de la vie\u00A0!", "Jamais de la vie", "Jamais de la |vie\u00A0!")]
    [InlineData("It costs 1,250 gold...", "It costs 1,2", "It costs |1,250 |gold...")]
    [InlineData("Twenty-six paces. And then about four up.", "Twenty-six paces. And then about four", "Twenty-six paces. And then about |four up.")]
    public void LinesBreakBetweenWords(string text, string room, string lines) =>
        Assert.Equal(lines.Replace('|', '\n'), Seen(Show(Field(text, Width(room) + 0.001f))));

    [Fact]
    public void LinesBreakAnewAtAnotherSize()
    {
        var field = Show(Field("one two three", Width("one two") + 0.01f));
        field.size = 50;
        field.ApplyParameters();
        Assert.Equal("one two three", Seen(field));
    }

    [Theory]
    [InlineData(TextAnchor.UpperLeft, -1, 2)]
    [InlineData(TextAnchor.MiddleCentre, 1, 0.5f)]
    [InlineData(TextAnchor.LowerRight, 3, -1)]
    public void ATextStandsAtItsPlaceInTheBox(TextAnchor alignment, float x, float y)
    {
        var field = Show(new UITextField { text = "Jory", alignment = alignment, width = 4, height = 3, pivot = new(1, 1), size = 40 });
        Assert.Equal(new Vector3(x, y, 0), ViewOf(field).Owner.Position);
        field.Owner.Position = new(10, 0, 0);
        Assert.Equal(x + 10, ViewOf(field).Owner.Position.X);
    }

    [Theory]
    [InlineData(0.5f, 0.5f)]
    [InlineData(2, 1)]
    public void ATextThatIsTooWideShrinks(float room, float size)
    {
        var field = Field("Wyrmbinder", Width("Wyrmbinder") * room, wraps: false);
        (field.scaleToFit, field.height) = (true, 9);
        Assert.Equal(size, ViewOf(Show(field)).Size, 1e-4f);
        field.text = "W";
        Frames(1);
        Assert.Equal(1, ViewOf(field).Size);
    }

    [Fact]
    public void ANewTextShowsByItselfOrWhenItIsAsked()
    {
        var (quick, slow) = (Show(new UITextField { text = "old" }), Show(new UITextField { text = "old", dynamic = false }));
        quick.text = slow.text = "new";
        Frames(1);
        Assert.Equal(("new", "old"), (Seen(quick), Seen(slow)));
        slow.ApplyParameters();
        Assert.Equal("new", Seen(slow));
    }

    [Fact]
    public void ACopyHasOneTextAndAClipFadesIt()
    {
        var field = Show(new UITextField { text = "Perfect!" });
        field.Owner.Add(new ClipPlayer(new ObjectClip("Fade", 1) { Alpha = { { 0, 1 }, { 1, 0 } } }) { StartsByItself = true });
        var copy = field.Owner.Copy(default, Quaternion.Identity);
        Frames(30);
        var view = Assert.Single(copy.GetAllBelow<TextView>());
        Assert.InRange(view.Colour.A, 0.3f, 0.7f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AButtonGrowsAroundItsText()
    {
        var text = Field("Yes", 1, wraps: false);
        text.resizeButton = true;
        var panel = new UINineSlice { sprite = new("panel", new("test"), new(0, 0, 30, 30), default, 100), coreRect = new(10, 10, 10, 10) };
        var collider = new FlatCollider();
        Root.Add(new SceneObject("Button", at: new(2, 0, 0), layer: Layers.Interface)
        {
            collider, new UIButton { resizeOffset = new(5, 5, 0, 0), minSize = new(0, 300) }, new SceneObject("Panel") { panel }, new SceneObject("Text") { text },
        });
        Frames(2);
        Assert.Equal((Width("Yes") + 0.3f, 3), (collider.Size.X, collider.Size.Y));
        Assert.Equal((collider.Size.X, 3), (panel.width, panel.height));
        Assert.Equal(Width("Yes") / 2, collider.Centre.X, 1e-4f);
        Assert.True(Manager.IsButtonUnder(Pixel(2 + Width("Yes") + 0.1f)));
        text.text = "Yes, of course";
        Frames(2);
        Assert.Equal(Width("Yes, of course") + 0.3f, panel.width, 1e-4f);
    }

    [Fact]
    public void ACounterJumpsWhenItChanges()
    {
        var gold = Show(new UIBitmapTextField { font = new(), text = "10", jump = 0.1f });
        float Height() => gold.Owner.Child("_text")!.Position.Y;
        Frames(5);
        var rest = Height();
        gold.text = "25";
        Frames(6);
        Assert.InRange(Height() - rest, 0.05f, 0.1f);
        Frames(20);
        Assert.Equal(rest, Height());
    }

    [Fact]
    public void StandingTextsCostNoGarbage()
    {
        UITextField text = Show(Field("one two three", 1)), fitted = Show(Field("one", 0.1f, wraps: false));
        fitted.scaleToFit = true;
        fitted.ApplyParametersType = UITextField.ApplyTypes.ALWAYS_APPLY;
        Assert.Equal(0, Garbage(() =>
        {
            text.UpdateText();
            fitted.UpdateText();
        }));
    }
}
