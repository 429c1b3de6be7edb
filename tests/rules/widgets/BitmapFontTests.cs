using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class BitmapFontTests : ToolkitTest
{
    // Each letter is 10 wide, and there is none for a new line.
    readonly UIBitmapFont font = new() { lineHeight = 20, characters = [.. "abcd ,-".Select(static letter => Letter(letter))] };
    readonly List<RNXTuple<int, float>> lines = [];

    static UIBitmapFont.Character Letter(char letter, float offset = 0) =>
        new(letter, new($"{letter}", new("letters"), new(0, 0, 8, 16), new(4, 8), 1), new(offset, 0), 8, 16, 10);

    /// <summary>The letters that are seen, and where the left edge of each is.</summary>
    static string Seen(UIBitmapTextField field) => string.Join(' ', field.Owner.GetAllBelow<SpriteView>().Where(static view => view.IsOn)
        .Select(static view => $"{view.Sprite}{view.Owner.Position.X - 4:0},{view.Owner.Position.Y + 8:0}"));

    UIBitmapTextField Show(string text, float width = 50, TextAnchor alignment = TextAnchor.UpperLeft)
    {
        var field = new UIBitmapTextField { font = font, text = text, width = width, height = 100, wordWrap = true, alignment = alignment };
        Root.Add(new SceneObject("Field") { field });
        return field;
    }

    [Fact]
    public void ATextMeasuresLessThanThePenMoves()
    {
        var font = new UIBitmapFont { characters = [Letter('a', offset: 2)], extraSpacing = 1, kernings = [new('a', 'b', 5)] };
        Assert.Equal(18, font.GetTextSize("aa").X);
        var (pen, bounds) = (Vector2.Zero, default(Area));
        foreach (var letter in "a?a") font.DrawCharacterWithKerning(letter, 'a', Colour.White, ref pen, ref bounds, Root, null, 0);
        Assert.Equal(22, pen.X);
    }

    [Fact]
    public void OnlyTheRightPairStandsCloser()
    {
        font.kernings = [new('a', 'd', -3), new('b', 'c', -4)]; // their codes have the same sum
        Assert.Equal((17, 16, 20, 20), (font.GetTextSize("ad").X, font.GetTextSize("bc").X, font.GetTextSize("cb").X, font.GetTextSize("da").X));
    }

    [Theory]
    [InlineData("abcd abcd", 50, 40, "5:50 9:40")]
    [InlineData("abcdabcd", 80, 20, "8:80")]
    [InlineData("abcdabcd ab", 90, 40, "9:90 11:20")]
    [InlineData("ab\ncd", 50, 40, "3:20 5:20")]
    [InlineData("\n\na", 50, 60, "1:0 2:0 3:10")]
    [InlineData("a\n b", 50, 40, "3:20 4:10")]
    [InlineData("abc, abcd", 50, 40, "5:50 9:40")]
    [InlineData("aaa bb-ccccc", 50, 60, "4:40 7:30 12:50")]
    public void LinesBreakAfterWords(string text, float width, float height, string ends)
    {
        Assert.Equal(new Vector2(width, height), font.GetMultilineTextSize(text, 50, lines));
        Assert.Equal(ends, string.Join(' ', lines.Select(static line => $"{line.First}:{line.Second}")));
    }

    [Fact]
    public void AShorterTextLeavesNoLettersBehind()
    {
        var field = Show("abcdab", 100);
        field.text = "a\nb";
        Frames(1);
        Assert.Equal("a0,100 b0,80", Seen(field));
        Assert.Equal(6, field.Owner.GetAllBelow<SpriteView>().Count);
        var copy = field.Owner.Copy(default, Quaternion.Identity);
        Assert.Equal(6, copy.GetAllBelow<SpriteView>().Count);
    }

    [Fact]
    public void EachLineIsCentredByItself() =>
        Assert.Equal("a10,70 b20,70 c30,70 d20,50", Seen(Show("abc\nd", 50, TextAnchor.MiddleCentre)));
}
