using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A player with Ysolde's bow: he drags or turns the view until the crosshair is where he wants it, and shoots with the key.</summary>
public sealed class Bowman(PlayedGame game)
{
    readonly Random hand = new(3);

    /// <summary>Degrees by which he may be off, to each side.</summary>
    public float Tremble { get; init; }
    /// <summary>Seconds that he takes to choose a mark, and by which his eye is behind one that moves.</summary>
    public float Thinks { get; init; }
    /// <inheritdoc cref="Thinks"/>
    public float Lag { get; init; }

    public static bool CanShoot => WorldGame.Instance.BowHUD!.ShootButton.IsReady();

    static bool IsReading => WorldGame.Instance.QuestMenu.IsShown();

    static bool HasBow => WorldGame.IfAny?.BowHUD.IsShown() == true;

    static SceneObject Eye => Camera.Main!.Owner;

    public void Raise()
    {
        // The quest book may come before it, or over it.
        while (!CanShoot)
        {
            if (IsReading)
            {
                game.Wait(0.5f);
                game.Press(Keyboard.Back);
                game.Until(static () => !IsReading, within: 2);
                game.Wait(0.1f);
            }
            else
            {
                game.Press(Controls.Bow);
                game.Until(static () => CanShoot || IsReading, within: 2);
            }
        }
    }

    /// <summary>As soon as the page lets him.</summary>
    public void PutAway()
    {
        game.Until(static () => CanShoot);
        game.Press(Controls.Bow);
        game.Until(static () => WorldGame.CanInteractWithWorld && !WorldGame.IsFading, within: 2);
    }

    public void ShootAt(SceneObject thing)
    {
        var seenAt = thing.Position;
        // Something else may break it while he aims.
        ShootAt(() => thing.Get<Collider>() is { } shape ? seenAt = thing.PointToWorld(shape.Centre) : seenAt);
    }

    /// <summary>Aims, shoots, and watches the arrow until it has struck or is gone.</summary>
    public void ShootAt(Func<Vector3> mark)
    {
        game.Wait(Thinks);
        AimAt(mark);
        if (!HasBow) return;
        var archer = WorldGame.Instance.YsoldeNPC!;
        var before = archer.LastArrow;
        game.Hold(Controls.Shoot, static () => { });
        // Something may have come up while he aimed, or the view been taken from him, and then the key meant no shot.
        game.Until(() => !CanShoot || Shown.IsTalking || Shown.HasPopup || Wyrmbinder.Ysolde.DontRotate || (archer.LastArrow != before && archer.LastArrow.OrNone() is not { Used: false }), within: 4);
        game.Frames(2);
    }

    public void AimAt(Func<Vector3> mark)
    {
        if (game.HasNoPointer)
        {
            AimWithKeys(mark);
            return;
        }
        var (finger, middle) = (game.Host.Input.Finger(0), new Vector2(Screen.Width, Screen.Height) / 2);
        var (at, seen) = (middle, new Queue<Vector3>());
        var slip = Tremble * new Vector2(hand.NextSingle() * 2 - 1, hand.NextSingle() * 2 - 1);
        finger.Begin(at);
        game.Frames(1);
        var pixelsForADegree = Touches.First is { IsMouse: true } ? 13 : UIManager.screenDpi / 33;
        for (var frame = 0; frame < 240; frame++)
        {
            // The story may take it from him.
            if (!HasBow) break;
            seen.Enqueue(mark());
            var off = Off(seen.Count > Lag * 60 ? seen.Dequeue() : seen.Peek()) + slip;
            // An unsteady hand does not wait for more than it can hold.
            if (frame > 20 && off.Length() < 0.06f + Tremble / 2 + (frame / 120f) * (frame / 120f) * Lag * 10) break;
            if (Vector2.Distance(at, middle) > Screen.Height / 4f)
            {
                finger.End();
                game.Frames(1);
                finger.Begin(at = middle);
            }
            else finger.Move(at += Vector2.Clamp(off * 0.16f, new(-3), new(3)) * pixelsForADegree);
            game.Frames(1);
        }
        finger.End();
        game.Frames(1);
    }

    /// <summary>First to the side and then up or down, and slowly near the mark: each press begins anew.</summary>
    void AimWithKeys(Func<Vector3> mark)
    {
        const float goodEnough = 0.7f, near = 6;
        for (var end = game.Host.Now + 8; game.Host.Now < end && HasBow;)
        {
            var off = Off(mark());
            if (MathF.Abs(off.X) < goodEnough && MathF.Abs(off.Y) < goodEnough) break;
            var (key, way) = MathF.Abs(off.X) >= goodEnough
                ? (off.X > 0 ? Keyboard.D : Keyboard.A, off.X) : (off.Y > 0 ? Keyboard.W : Keyboard.S, off.Y);
            game.Hold(key, () => game.Wait(MathF.Abs(way) > near ? 0.4f : MathF.Abs(way) / 14));
            // The view follows a little later.
            game.Wait(0.1f);
        }
    }

    /// <summary>Degrees to the right and up from the crosshair.</summary>
    static Vector2 Off(Vector3 point)
    {
        var (wanted, now) = (Angles.Of(Angles.Look(point - Eye.Position)), Eye.Angle);
        return new((float)Math.IEEERemainder(wanted.Y - now.Y, 360), (float)Math.IEEERemainder(now.X - wanted.X, 360));
    }
}
