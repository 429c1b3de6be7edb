/*
 * Checks how texts are measured, anchored, aligned, marked up and copied. Each test gets a new
 * view of size 2 at (1, 1), made in the constructor. Width puts its words into that same view, so
 * a test that measures on the way has to set its own text again.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class TextTests : FlatTest
{
    readonly TextView text;

    public TextTests() => text = Show(new TextView { Size = 2 }, at: new(1, 1, 0));

    float Width(string of)
    {
        text.Text = of;
        return text.Area.Width;
    }

    [Fact]
    public void WidthsAddUpAndSpacesAtEndsTakeNone()
    {
        // The space is what "a a" takes beyond its two letters, since a space alone measures
        // nothing.
        var (a, space) = (Width("a"), Width("a a") - 2 * Width("a"));
        Assert.InRange(a, 0.8f, 1.5f);
        Assert.InRange(space, 0.3f, 1);
        // The widest line counts, without the spaces at its ends: "a\naaa \na" is three letters
        // wide. A carriage return takes no room either.
        foreach (var (of, width) in new[] { ("", 0), (" ", 0), ("   ", 0), ("a ", a), (" a", space + a), ("aaaa", 4 * a), ("a\naaa \na", 3 * a), ("a\r\n", a) })
            Assert.Equal(width, Width(of), 0.001f);
        Assert.True(Width("iii") < Width("mmm"));
        text.Size = 4;
        Assert.Equal(2 * a, Width("a"), 0.001f);
    }

    [Theory]
    [InlineData(TextAnchor.UpperLeft, 0, 0)]
    [InlineData(TextAnchor.MiddleCentre, 0.5f, 0.5f)]
    [InlineData(TextAnchor.LowerRight, 1, 1)]
    public void AnchorsHoldTheWholeBlock(TextAnchor anchor, float left, float down)
    {
        (text.Text, text.Anchor) = ("first line\nsecond", anchor);
        var size = text.Area.Size;
        // The anchor is the origin of the area: for LowerRight the block ends at x 0 and stands on
        // y 0, so its top is its whole height.
        Assert.Equal(-left * size.X, text.Area.X, 0.001f);
        Assert.Equal(down * size.Y, text.Area.Top, 0.001f);
        Near((new(1 - left * size.X, 1 + (down - 1) * size.Y, 0), new(1 + (1 - left) * size.X, 1 + down * size.Y, 0)), text.Bounds);
        text.LineSpacing = 2;
        Assert.True(text.Area.Height > size.Y * 1.3f);
    }

    [Fact]
    public void ShortLinesStandOnTheAnchorsSideUnlessToldOtherwise()
    {
        text.Text = "mmmm\ni";
        // The last corner belongs to the "i", so it tells where the short line stands.
        float Last() => text.Owner.PointToLocal(Paint().Corners[^1].Position).X;
        var left = Last();
        text.Alignment = TextAlignment.Right;
        // The two calls of Width run first and leave "i" in the view, so Last2 puts both lines
        // back before it looks.
        Assert.Equal(left + Width("mmmm") - Width("i"), Last2(), 0.01f);
        text.Alignment = null;
        text.Anchor = TextAnchor.UpperRight;
        // Without an alignment of its own the text goes by the anchor: the "i" began at the anchor
        // before and ends there now, one letter further left.
        Assert.Equal(left - Width("i"), Last2(), 0.01f);

        float Last2()
        {
            text.Text = "mmmm\ni";
            return Last();
        }
    }

    [Theory]
    [InlineData("<b>mm</b>", "mm")]
    [InlineData("<color=#FF0000>mm</color> <i>mm</i>", "mm mm")]
    [InlineData("3 < 4 > 2 <x>", "3 < 4 > 2 <x>")]
    public void MarkupIsObeyedWhereItIsOn(string marked, string plain)
    {
        // Markup is still off, so the tags are drawn as letters and more than double the width.
        Assert.Equal(marked != plain, Width(marked) > Width(plain) * 2);
        text.HasMarkup = true;
        var width = Width(plain);
        // The line with "<x>" has nothing that counts as markup, and must stay as wide as it was.
        Assert.InRange(Width(marked), width, width * 1.2f); // bold letters are a little wider
    }

    [Fact]
    public void CopiesKeepTheirTextAndMeasure()
    {
        text.Text = "copied";
        var copy = text.Owner.Copy(new(1, 1, 0), Quaternion.Identity).Get<TextView>()!;
        text.Text = "changed since";
        // Measuring changes the first text once more, and the copy must keep its own width.
        Assert.Equal(Width("copied"), copy.Area.Width);
    }
}
