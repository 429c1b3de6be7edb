/*
 * Two tests start the game in its yard, build boxes in code and hang them below the interface root
 * with Show. Sizes are read only after the game has run on, since Show waits before it returns the
 * box. The first test drives a window through longer text, wheel and hidden rows; the second
 * changes the screen size and then provokes layout problems on purpose.
 */
using Content;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Tests;

/// <summary>Screens that are as large as what they say.</summary>
public class BoxTests
{
    const string Tale = "A beast draws breath before it strikes. Watch its shoulders, and raise your shield at the last moment.";

    static SceneObject Show(PlayedGame game, SceneObject box)
    {
        box.LocalPosition += new System.Numerics.Vector3(0, 0, -1);
        box.SetLayerBelow(Layers.Interface);
        UIRoot.Instance.Owner.Add(box);
        game.Wait(1);
        return box;
    }

    static SceneObject Saying(string words, float width = 0)
    {
        var line = Line("Text", out var text).Wide(width);
        text.text = words;
        return line;
    }

    [Theory, Played]
    public void AWindowGrowsWithItsTextsAndItsListScrolls(bool inWindow)
    {
        using var game = PlayedGame.Start("Yard", inWindow);
        // The query is lazy, and the spread into List runs it once, so twelve tiles are built.
        var rows = Enumerable.Range(0, 12).Select(i => Tile("Row", Picture("Coin", Icons.Coin, 0.4f), Saying($"Row number {i}").Left().Grows()));
        var window = Window("Menu", out var title, new(),
            Paper("Paper", Paragraph("Tale", out var tale, colour: Skin.Ink)),
            List("List", out var list, [.. rows]),
            Row("Buttons", MainButton("Yes", new(), Saying("Yes, certainly")).Grows().As(out var yes), Button("No", new(), Saying("No")).Grows().As(out var no))).Wide(6);
        (title.text, tale.text) = ("Boxes", "Short.");
        Show(game, window);
        var paper = window.Child("Paper")!.Get<UIBox>()!;
        // The height is kept as a number, because the paper itself changes when the longer text
        // arrives.
        var low = paper.Size.Y;

        tale.text = Tale;
        game.CheckLooks(window, "boxes");
        Assert.True(paper.Size.Y > low + 0.2f);
        // The labels differ in length, yet both buttons grow to equal shares.
        Assert.Equal(yes.Get<FlatCollider>()!.Size, no.Get<FlatCollider>()!.Size);

        game.Host.Input.MoveMouse(new(640, 330));
        game.Host.Input.TurnWheel(50);
        game.Wait(0.5f);
        var scroller = list.Get<UIScroller>()!;
        Assert.True(scroller.Shows(list.Rows!.Owner.Children[^1].Position) && !scroller.Shows(list.Rows.Owner.Children[0].Position));

        // Two of twelve rows remain, so the list must return to its top and drop its bar.
        foreach (var row in list.Rows.Owner.Children.Skip(2)) row.SetActive(false);
        game.Wait(1.5f);
        Assert.True(scroller.Shows(list.Rows.Owner.Children[0].Position) && !list.Bar!.IsActive);
        if (!inWindow) Assert.Equal(0, GameTest.Garbage(() => game.Frames(1)));
    }

    [Fact]
    public void ABoxStaysInItsCornerAndATextWithoutRoomIsFound()
    {
        using var game = PlayedGame.Start("Yard", inWindow: false);
        var corner = Show(game, Panel("Corner", Saying("Fine")).Anchored(1, -1, margin: 0));
        ((HeadlessHost)game.Host).Size = (960, 640);
        game.Frames(2);
        // Half the picture is 3.2 * 960 / 640 = 4.8 wide, and without a margin the right edge lies
        // exactly there.
        Assert.Equal(4.8f, corner.Position.X + corner.Get<UIBox>()!.Size.X / 2, 0.001f);
        Assert.Empty(Looks.Problems(corner));

        Assert.Contains("shrunk", Assert.Single(Looks.Problems(Show(game, Panel("Tight", Saying(Tale, width: 2))))));
        Assert.Contains(Looks.Problems(Show(game, Panel("Narrow", Saying("Far too wide", width: 3)).Wide(1))), problem => problem.Contains("leaves the panel"));
    }
}
