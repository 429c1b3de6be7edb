/*
 * Follows a screen picture on its way to the page: old data is cleared, the picture is sent in
 * pieces, and then it is to be shown. The tests count requests frame by frame, interrupt a picture
 * halfway, and drive FlashSwitcher by hand to see the sizes of the pieces. The last one tests the
 * waiting state of StateMachine by itself.
 */
using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

public class ScreenGrabTests : PublisherTest
{
    string[] Names => [.. Page.Requests.Select(static request => request.Split(' ')[0])];

    [Fact]
    public void TheLastCallGoesOutAndThenThePictureAStepEachFrame()
    {
        Api.ShowLoginBox();
        Api.SaveHighscore(-5, 2, "the \"hall\"");
        // This sequence is lazy: the frames run when ToArray is called below, so the checks of
        // Page.Requests must stay after that.
        var afterEachFrame = Enumerable.Range(0, 8).Select(_ =>
        {
            Frames(1);
            return Page.Requests.Count;
        });
        // Frame 1 sends the high score, which has taken the place of the login box; frame 2
        // clears, frame 4 sends the picture and frame 5 has it shown.
        Assert.Equal([1, 2, 2, 3, 4, 4, 4, 4], afterEachFrame.ToArray());
        Assert.Equal("""saveHighscore {"score": -5, "level": 2, "levelName": "the \"hall\"" }""", Page.Requests[0]);
        Assert.Equal(["clearScreenGrabData", "receiveScreenGrabData", "renderScreenGrab"], Names[1..]);
        // There is no window to take a picture of.
        Assert.Equal([99, 108, 120, 255], Png.Read(Convert.FromBase64String(Page.Requests[2].Split(' ')[1]))!.Pixels);
    }

    [Fact]
    public void ANewRequestGivesUpThePictureThatIsOnItsWay()
    {
        Page.Notify("request_screengrab");
        Frames(3);
        Page.Notify("request_screengrab");
        Frames(20);
        Assert.Equal(["clearScreenGrabData", "clearScreenGrabData", "receiveScreenGrabData", "renderScreenGrab"], Names);
    }

    [Theory]
    [InlineData(0, new int[0])]
    [InlineData(16000, new[] { 16000 })]
    [InlineData(16001, new[] { 16000, 1 })]
    public void APictureGoesInPieces(int length, int[] pieces)
    {
        var switcher = new FlashSwitcher();
        switcher.DisplayServices();
        switcher.Update();
        switcher.bitmapString = new('A', length);
        for (var i = 0; i < 10; i++) switcher.Update();
        // The first request clears and the last one shows, so what lies between them are the
        // pieces, of 16000 characters at most.
        Assert.Equal(pieces, Page.Requests[1..^1].Select(static request => request.Split(' ')[1].Length));
    }

    [Fact]
    public void AWaitEndsInTheNextStateAndCanBeTakenBack()
    {
        var machine = new StateMachine();
        machine.AddState(new State("done", machine));
        machine.AddState(new WaitState("wait", machine, 0.5f, "done"));
        machine.SetStartState("done");
        machine.ChangeState("wait");
        var frames = 0;
        for (; machine.CurrentState!.Id == "wait" && frames < 100; frames++)
        {
            Frames(1);
            // Asking for the current state again must not restart its wait, or the loop would run
            // to 100 frames instead of about 0.5 * 60 = 30.
            machine.ChangeState("wait");
            machine.Update();
        }
        Assert.InRange(frames, 30, 32);
        machine.RevertToPreviousState();
        Assert.Equal("wait", machine.CurrentState.Id);
    }
}
