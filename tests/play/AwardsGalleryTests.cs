using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

public class AwardsGalleryTests
{
    [Fact]
    public void ToastsSlideInAndThePageGetsAPictureOfThem()
    {
        using var game = PlayedGame.Start("Awards", inWindow: true);
        game.Press(Keyboard.Space);
        game.Press(Keyboard.Space);
        game.Wait(0.8f);
        game.TakePicture("awards");

        var page = new ScriptedPage();
        HostPage.Current = page;
        Scenes.FindFirst<PlovistaAPI>()!.ShowLoginBox();
        game.Until(() => page.Requests.Contains("renderScreenGrab"));
        var picture = Png.Read(Convert.FromBase64String(string.Concat(page.Requests[2..^1].Select(static piece => piece.Split(' ')[1]))))!;
        Assert.Equal((320, 180), (picture.Width, picture.Height));

        byte[] At(int x, int y) => picture.Pixels.AsSpan(((720 - y) / 4 * 320 + x / 4) * 4, 4).ToArray();
        Assert.Equal([0x8F, 0xA3, 0xC4, 255], At(40, 40));
        Assert.All([40, 108, 176], y => Assert.Equal([22, 34, 78, 255], At(975, y)));
    }
}
