using System.Numerics;
using Engine;
using static Tests.Shown;

namespace Tests;

/// <summary>Takes the hero somewhere as a player does: one key runs, and a drag turns the view.</summary>
sealed class Legs(PlayedGame game)
{
    const float LooksAhead = 1.8f, PixelsToADegree = 1, StopsToTurnBeyond = 35;

    /// <summary>What he has found out about the ground. It is forgotten when the story may have changed it.</summary>
    Ways ways = new();

    public void Forget() => ways = new();

    /// <summary>False if there is no way. He also stops when something asks for his attention, or when he has seen enough.</summary>
    public bool RunTo(Vector3 goal, float within, Func<bool>? hasSeenEnough = null)
    {
        bool IsThere(Vector3 at) => Flat(at - goal).Length() < within && MathF.Abs(at.Y - goal.Y) < within + 2;
        if (ways.Find(Place, goal, IsThere) is not { } way)
        {
            // From where he stands no step may be safe enough for the map in his head.
            Forget();
            if ((way = ways.Find(Place, goal, IsThere)) == null) return false;
        }

        var (next, gotOnAt) = (0, game.Host.Now);
        while (IsFree && hasSeenEnough?.Invoke() != true && !IsThere(Place))
        {
            for (; next < way.Count - 1 && Flat(way[next] - Place).Length() < LooksAhead; next++) gotOnAt = game.Host.Now;
            if (next == way.Count - 1 && Flat(way[next] - Place).Length() < 0.4f) break;
            if (game.Host.Now > gotOnAt + 3)
            {
                ways.Shun(way[next]);
                break;
            }
            var off = Off(way[next]);
            Fingers.Hold(Keyboard.W, MathF.Abs(off) < StopsToTurnBeyond);
            if (MathF.Abs(off) > 3) Turn(off);
            else game.Frames(1);
        }
        Fingers.Hold(Keyboard.W, false);
        game.Frames(2);
        return true;
    }

    /// <summary>Turns the view until a place is so many degrees right of its middle.</summary>
    public void LookAt(Vector3 place, float aside = 0)
    {
        for (var tries = 0; tries < 12 && IsFree && MathF.Abs(Off(place) - aside) > 4; tries++) Turn(Off(place) - aside);
    }

    /// <summary>Gets out of a corner.</summary>
    public void Wander()
    {
        Turn(Chance.Range(-180f, 180f));
        game.Wait(0.3f);
        game.Hold(Keyboard.W, () => game.Wait(0.5f));
    }

    // High on the screen there is only sky, so the finger picks nothing up.
    void Turn(float degrees)
    {
        if (game.HasNoPointer)
        {
            // A key turns slowly at first.
            var far = MathF.Abs(degrees);
            var seconds = MathF.Min(far / 80, 0.3f + (far - 27) / 130);
            game.Hold(degrees > 0 ? Keyboard.D : Keyboard.A, () => game.Wait(MathF.Max(0, seconds - 0.03f)));
            return;
        }
        var from = new Vector2(Screen.Width * 0.5f, Screen.Height * 0.8f);
        game.Drag(from, from + new Vector2(degrees * PixelsToADegree, 0), seconds: 0.06f);
    }

    static float Off(Vector3 place) =>
        float.Ieee754Remainder(float.RadiansToDegrees(MathF.Atan2(place.X - Place.X, place.Z - Place.Z)) - Camera.Main!.Owner.Angle.Y, 360);

    static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
}
