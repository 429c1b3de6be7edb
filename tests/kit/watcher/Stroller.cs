using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Runs about as somebody does who is in no hurry: round and round on the spot, into corners, back out of them, and always looking around.</summary>
sealed class Stroller(PlayedGame game, Watcher watcher)
{
    const int FramesToAGlance = 6;

    readonly Random mood = new(7);
    string place = "";
    double began;

    public void Stroll(string around, float seconds)
    {
        (place, began) = (around, game.Host.Now);
        while (game.Host.Now < began + seconds)
            switch (mood.Next(5))
            {
                case 0: Run(1 + mood.NextSingle() * 2); break;
                case 1: RunIntoACorner(); break;
                case 2: TurnOnTheSpot(0.5f + mood.NextSingle() * 2.5f); break;
                case 3: LookUpOrDown(); break;
                default: RunInABow(1 + mood.NextSingle() * 2); break;
            }
    }

    void Run(float seconds) => Hold(seconds, Keyboard.W);
    void RunInABow(float seconds) => Hold(seconds, Keyboard.W, AnySide());
    void TurnOnTheSpot(float seconds) => Hold(seconds, AnySide());

    Keyboard AnySide() => mood.Next(2) == 0 ? Keyboard.A : Keyboard.D;

    void RunIntoACorner()
    {
        // The nearest wall that he sees.
        var (from, nearest) = (WorldGame.Instance.PlayerTransform.Position + Vector3.UnitY, (Way: 0f, Length: 12f));
        for (var yaw = 0; yaw < 360; yaw += 30)
            if (Physics.Ray(from, Vector3.Transform(Vector3.UnitZ, Angles.Turn(yaw)), nearest.Length, Layers.Mask(WorldCamera.GroundLayer, Layers.Default)) is { } wall)
                nearest = (yaw, wall.Distance);
        var side = AnySide();
        for (var tries = 0; tries < 30 && MathF.Abs(MathF.IEEERemainder(Camera.Main!.Owner.Angle.Y - nearest.Way, 360)) > 12; tries++) Hold(0.1f, side);
        Run(nearest.Length / 6 + 0.7f);
        TurnOnTheSpot(1 + mood.NextSingle() * 1.5f);
    }

    void LookUpOrDown()
    {
        var (finger, middle) = (game.Host.Input.Finger(0), new Vector2(Screen.Width * 0.5f, Screen.Height * 0.6f));
        var way = new Vector2(mood.Next(-250, 250), mood.Next(-120, 120));
        finger.Begin(middle);
        for (var step = 1; step <= 20; step++)
        {
            Pass(1);
            finger.Move(middle + way * step / 20);
        }
        finger.End();
        Pass(1);
    }

    void Hold(float seconds, params ReadOnlySpan<Keyboard> keys)
    {
        foreach (var key in keys) Fingers.Hold(key, true);
        Pass((int)(seconds * 60));
        foreach (var key in keys) Fingers.Hold(key, false);
        Pass(1);
    }

    void Pass(int count)
    {
        for (var i = 0; i < count; i++)
        {
            game.Frames(1);
            if (Frame.Number % FramesToAGlance == 0) watcher.Glance(place, game.Host.Now - began);
        }
    }
}
