using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>
/// Somebody who presses everything without looking: keys, buttons, swipes, several at once. He has a chance of his own, so
/// the same seed always presses the same.
/// </summary>
sealed class RestlessHands(HeadlessHost host, int seed)
{
    static readonly Keyboard[] keys = [Keyboard.A, Keyboard.D, Keyboard.S, Keyboard.S, Keyboard.Space, Keyboard.Space, Keyboard.Space];

    readonly Random chance = new(seed);
    readonly List<(Press Press, Vector2 Step, int Frames)> held = [];
    float pressesPerFrame;

    public void NextFrame()
    {
        // Now he is frantic, now he only watches.
        if (OneIn(300)) pressesPerFrame = chance.GetItems([0.005f, 0.05f, 0.1f, 0.4f], 1)[0];
        MoveAndLift();
        host.Focus = host.Focus ? !OneIn(20_000) : OneIn(30);
        if (chance.NextSingle() > Math.Max(pressesPerFrame, UIManager.IfAny?.FrontPopup != null ? 0.05f : 0)) return;
        switch (chance.Next(200))
        {
            case < 70: Hold(host.Input.Key(keys[chance.Next(keys.Length)])); break;
            case < 135: Swipe(); break;
            case < 185: TouchButton(); break;
            case < 196: Hold(AnyFinger, Anywhere); break;
            case < 198: Hold(host.Input.Key(Keyboard.W)); break;
            case 198: Hold(host.Input.Key(Keyboard.E)); break;
            default: Hold(host.Input.Key(Keyboard.Back)); break;
        }
    }

    public void LetGo()
    {
        foreach (var (press, _, _) in held) press.End();
        held.Clear();
        host.Focus = true;
    }

    bool OneIn(int count) => chance.Next(count) == 0;
    Press AnyFinger => host.Input.Finger(chance.Next(2));
    Vector2 Anywhere => new(chance.Next(Screen.Width), chance.Next(Screen.Height));

    void Swipe()
    {
        var (sin, cos) = MathF.SinCos(chance.Next(8) * MathF.PI / 4);
        Hold(host.Input.Finger(0), Anywhere, step: 20 * new Vector2(cos, sin), frames: chance.Next(3, 9));
    }

    void TouchButton()
    {
        if (UIManager.IfAny is not { UICamera: { } camera } pages) return;
        // What lies behind a popup is tried too.
        var layer = pages.FrontPopup is { } popup && !OneIn(4) ? popup.Owner : pages.ActivePage?.Owner;
        if (layer?.GetAllBelow<UIButton>().ToArray() is not { Length: > 0 } buttons) return;
        var button = buttons[chance.Next(buttons.Length)].Owner;
        // Too many pauses and new beginnings would leave no time for the fight.
        if ((button.Name == "PauseButton" && !OneIn(10)) || (button.Name == "QuitButton" && !OneIn(20))) return;
        var at = camera.ToScreen(button.Position);
        var slidesOff = OneIn(8);
        Hold(AnyFinger, new(at.X, at.Y), step: slidesOff ? new(4, 6) : default);
    }

    /// <summary>Mostly it is a tap, but some last longer than any charge.</summary>
    void Hold(Press press, Vector2 at = default, Vector2 step = default, int? frames = null)
    {
        if (!press.IsFree) return;
        press.Begin(at);
        held.Add((press, step, frames ?? chance.Next(OneIn(12) ? 220 : OneIn(3) ? 50 : 8)));
    }

    void MoveAndLift()
    {
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var (press, step, frames) = held[i];
            if (frames > 0)
            {
                if (press.IsDown && step != default) press.Move(press.Position + step);
                held[i] = (press, step, frames - 1);
                continue;
            }
            press.End();
            held.RemoveAt(i);
        }
    }
}
