/*
 * Feeds fingers, keys, the wheel and the focus into Host.Input and checks what Touches, Keyboard
 * and Mouse say in the frames after. News is queued between frames and shows only once Frames has
 * run, which Seen does frame by frame while writing each touch as text. A key bound with
 * HoldsButton appears as a touch of finger 3. The last test plays random news and checks the order
 * of phases for each finger.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class InputTests : GameTest
{
    static readonly Vector2 here = new(10, 20), there = new(300, 40);

    Press Finger(int finger) => Host.Input.Finger(finger);

    /// <summary>What the touches of the next frames say, a text a frame.</summary>
    string[] Seen(int frames)
    {
        var seen = new string[frames];
        for (var i = 0; i < frames; i++)
        {
            Frames(1);
            // Only x is written, and "by" is left out when the finger did not move sideways, as in
            // "0 Began 10".
            seen[i] = string.Join(", ", Touches.All.Select(t => $"{t.Finger} {t.Phase} {t.Position.X}" + (t.Moved.X == 0 ? "" : $" by {t.Moved.X}")));
        }
        return seen;
    }

    [Fact]
    public void TellsOnePhaseAFrameHoweverFastTheFingerIs()
    {
        // Both taps arrive before the first frame. Each must still show a beginning and an end in
        // frames of their own; the moves between are folded into the end, 300 - 10 = 290.
        for (var tap = 0; tap < 2; tap++)
        {
            Finger(0).Begin(here);
            Finger(0).Move(here + Vector2.One);
            Finger(0).Move(there);
            Finger(0).End();
        }
        Assert.Equal(["0 Began 10", "0 Ended 300 by 290", "0 Began 10", "0 Ended 300 by 290", ""], Seen(5));

        Finger(0).Begin(here);
        Assert.Equal(["0 Began 10", "0 Stationary 10"], Seen(2));
        Finger(0).Move(there);
        Assert.Equal(["0 Moved 300 by 290", "0 Stationary 300"], Seen(2));
    }

    [Fact]
    public void LetsGoOfEverythingWithTheFocus()
    {
        Finger(0).Begin(here);
        Host.Input.Key(Keyboard.W).Begin();
        Frames(1);
        Assert.True(Keyboard.W.WentDown);

        // This move and the second finger come in the same frame as the loss of focus and must
        // leave no trace: finger 0 is cancelled where it was, at 10.
        Finger(0).Move(there);
        Finger(1).Begin(here);
        Host.Focus = false;
        Assert.Equal(["0 Cancelled 10"], Seen(1));
        Assert.True(Keyboard.W.WentUp);
        // The real lifting comes after the cancelling and must not end the touch a second time.
        Finger(0).End();
        Assert.Equal([""], Seen(1));
        Assert.False(Keyboard.W.IsDown);
    }

    [Fact]
    public void HoldsAButtonByKeyWhileTheMouseSwipes()
    {
        // Captured by the function below, so the button can vanish later in the test.
        Vector2? shield = there;
        Keyboard.Space.HoldsButton(() => shield);
        Host.Input.Key(Keyboard.Space).Begin();
        Assert.Equal(["3 Began 300"], Seen(1));
        // A touch held by a key does not count as the first one.
        Assert.Null(Touches.First);
        Finger(0).Begin(here);
        Assert.Equal(["0 Began 10, 3 Stationary 300"], Seen(1));
        Host.Input.Key(Keyboard.Space).End();
        Assert.Equal(["0 Stationary 10, 3 Ended 300", "0 Stationary 10"], Seen(2));

        // A function that returns null means there is no button now, so the key makes no touch.
        shield = null;
        Host.Input.Key(Keyboard.Space).Begin();
        Assert.Equal(["0 Stationary 10"], Seen(1));

        // A function that throws costs one logged error, while the other finger goes on
        // undisturbed.
        Keyboard.A.HoldsButton(() => throw new InvalidOperationException("on purpose"));
        Host.Input.Key(Keyboard.A).Begin();
        Assert.Equal(["0 Stationary 10"], Seen(1));
        Assert.Single(Errors);
    }

    [Fact]
    public void AKeyThatGetsAnotherButtonWhileItIsDownStillLiftsItsFinger()
    {
        Keyboard.Space.HoldsButton(() => there);
        Host.Input.Key(Keyboard.Space).Begin();
        Frames(1);
        // The touch began under the old function, and its end must not depend on which one is
        // bound now.
        Keyboard.Space.HoldsButton(() => here);
        Host.Input.Key(Keyboard.Space).End();
        // One frame shows the end, and the next must be empty.
        Frames(2);
        Assert.Empty(Touches.All);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AKeyGoesBackToTheButtonThatHadItBefore(bool isDestroyed)
    {
        Vector2? ofLesson = there;
        // Kept in variables because LetsGoOfButton must get the same function that was bound.
        Func<Vector2?> page = () => here, lesson = () => ofLesson;
        Keyboard.Q.HoldsButton(page);
        // The latest binding goes first, so the key presses at 300 and not at 10.
        Keyboard.Q.HoldsButton(lesson);
        Host.Input.Key(Keyboard.Q).Begin();
        Assert.Equal(["3 Began 300"], Seen(1));
        Host.Input.Key(Keyboard.Q).End();
        Frames(2);

        // Unbinding the lesson and its returning null must both give the key back to the page.
        if (isDestroyed) Keyboard.Q.LetsGoOfButton(lesson);
        else ofLesson = null;
        Host.Input.Key(Keyboard.Q).Begin();
        Assert.Equal(["3 Began 10"], Seen(1));
    }

    [Fact]
    public void ShowsWhatIsPrintedOnAKey()
    {
        Assert.Equal("Z Q S D A M Up", string.Join(' ', ((Keyboard[])[Keyboard.W, Keyboard.A, Keyboard.S, Keyboard.D, Keyboard.Q, Keyboard.M, Keyboard.Up])
            .Select(static key => KeyLetters.Printed(key, French))));
        // Only names in braces are replaced; the plain "A" is an ordinary word here.
        Assert.Equal("Hold the boot, or Z, to run. A stays.", KeyLetters.NamingKeys("Hold the boot, or {W}, to run. A stays.", French));

        // Covers 16 to 25, 30 to 39 and 44 to 50; other numbers would index outside the strings
        // and throw. "Z" stands at index 1 of the last one, so it belongs to 17.
        static uint French(int number) => number switch { >= 44 => "WXCVBN,"[number - 44], >= 30 => "QSDFGHJKLM"[number - 30], _ => "AZERTYUIOP"[number - 16] };
    }

    [Fact]
    public void TurnsTheWheelByPartsOfANotch()
    {
        var turned = 0;
        // Nine quarters make -2.25: two whole notches are told, and the rest waits for more.
        for (var part = 0; part < 9; part++)
        {
            Host.Input.TurnWheel(-0.25f);
            Frames(1);
            turned += Mouse.Wheel;
        }
        Assert.Equal(-2, turned);
    }

    [Fact]
    public void EndsEveryFingerThatBegan()
    {
        // The fixed seed makes every run the same.
        var random = new Random(3);
        // Whether each finger was still down after the frame before.
        var down = new bool[4];
        Keyboard.A.HoldsButton(() => here);
        Keyboard.D.HoldsButton(() => there);
        for (var frame = 0; frame < 5000; frame++)
        {
            for (var news = random.Next(4); news > 0; news--)
            {
                var press = random.Next(3) == 0 ? Host.Input.Key(random.Next(2) == 0 ? Keyboard.A : Keyboard.D) : Finger(random.Next(2));
                if (random.Next(3) == 0) press.Begin(here);
                else if (random.Next(2) == 0) press.Move(new(random.Next(9), 0));
                else press.End();
            }
            Host.Focus = random.Next(20) > 0;
            Frames(1);
            // Touches must come sorted by finger, with no finger twice.
            Assert.Equal(Touches.All.Select(t => t.Finger).Distinct().Order(), Touches.All.Select(t => t.Finger));
            for (var finger = 0; finger < 4; finger++)
            {
                // The cast to a nullable makes a missing touch null instead of the first phase.
                var phase = Touches.All.Where(t => t.Finger == finger).Select(t => (TouchPhase?)t.Phase).SingleOrDefault();
                // A finger that was down must be told of in the next frame, and one that was up
                // may only begin or be absent.
                Assert.Equal(down[finger], phase is TouchPhase.Moved or TouchPhase.Stationary or TouchPhase.Ended or TouchPhase.Cancelled);
                down[finger] = phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary;
            }
        }
    }
}
