using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;
using static Wyrmbinder.PlayerInputs;

namespace Tests;

/// <summary>What a <see cref="Duelist"/> fights with. Nothing here waits for a frame.</summary>
interface IFightHands
{
    void Swipe(SwipeDirections way);
    void StepAside(EvadeDirections side);
    void Shield(bool isUp);
    void DrawBack(bool isHeld);
    void Drink();
    /// <summary>In pixels from the bottom left.</summary>
    void Touch(Vector2 at);
}

/// <summary>Tells the fighters directly, and so needs no page.</summary>
sealed class Reflexes(Character hero, Character beast) : IFightHands
{
    public void Swipe(SwipeDirections way)
    {
        hero.Owner.Send(Messages.OnSwipeRequest, way);
        beast.CurrentBattleData?.Owner.Send(Messages.OnSwipeRequest, way);
    }

    public void StepAside(EvadeDirections side)
    {
        hero.Owner.Send(Messages.OnEvadeRequest, side);
        hero.Owner.Send(Messages.OnEvadeRelease, side);
    }

    public void Shield(bool isUp) => hero.Owner.Send(isUp ? Messages.OnBlockRequest : Messages.OnBlockRelease);
    public void DrawBack(bool isHeld) => hero.Owner.Send(isHeld ? Messages.OnSwordRequest : Messages.OnSwordRelease);
    public void Drink() => UIManager.IfAny?.ActivePage?.Owner.GetBelow<UIPotions>()?.Signals_OnPotionsButtonRelease();
    public void Touch(Vector2 at) => new Fingers().Touch(at);
}

/// <summary>Keys and a finger, as a player has them, or keys alone.</summary>
sealed class Fingers(bool usesKeys = false) : IFightHands
{
    static InputState Input => Game.Host!.Input;

    public void Swipe(SwipeDirections way)
    {
        var towards = Enumerable.Range(0, 8).Select(static i => Vector2.Transform(new(100, 0), Matrix3x2.CreateRotation(i * MathF.PI / 4)));
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        if (usesKeys) Press(Prompts.Arrow == null ? [Keyboard.Space] : KeysTowards(towards.First(one => DirectionOf(one) == way)));
        else if (Input.Finger(0).IsFree) UIManager.Instance.Start(Drag(middle, towards.First(one => DirectionOf(one) == way)));
    }

    static Keyboard[] KeysTowards(Vector2 way) =>
    [
        .. way.Y > 1 ? [Keyboard.W] : way.Y < -1 ? [Keyboard.S] : (Keyboard[])[],
        .. way.X > 1 ? [Keyboard.D] : way.X < -1 ? [Keyboard.A] : (Keyboard[])[],
    ];

    public void StepAside(EvadeDirections side) => Press(side == EvadeDirections.Left ? Keyboard.A : Keyboard.D);
    public void Shield(bool isUp) => Hold(Keyboard.S, isUp);
    public void DrawBack(bool isHeld) => Hold(Keyboard.Space, isHeld);
    public void Drink() => Press(Keyboard.E);

    public void Touch(Vector2 at)
    {
        if (usesKeys)
        {
            Press(Keyboard.Space);
            return;
        }
        Input.Finger(0).Begin(at);
        Input.Finger(0).End();
    }

    public static void Hold(Keyboard key, bool isDown)
    {
        if (isDown) Input.Key(key).Begin();
        else Input.Key(key).End();
    }

    /// <summary>A fight may end in the middle of a swipe, or behind the shield.</summary>
    public static void LetGo()
    {
        Input.Finger(0).End();
        foreach (var key in (Keyboard[])[Keyboard.S, Keyboard.Space]) Hold(key, false);
    }

    static void Press(params Keyboard[] keys)
    {
        foreach (var key in keys) Hold(key, true);
        foreach (var key in keys) Hold(key, false);
    }

    // The game measures a swipe from its second frame on.
    static IEnumerator<Wait> Drag(Vector2 from, Vector2 by)
    {
        Input.Finger(0).Begin(from);
        yield return Wait.FrameEnd;
        yield return Wait.Frame;
        Input.Finger(0).Move(from + by);
        Input.Finger(0).End();
    }
}
