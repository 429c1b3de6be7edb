using System.Numerics;

namespace Engine;

/// <summary>A key that is a further finger on a button of the screen, so that shield and swipe work together.</summary>
sealed class ButtonKey(Press key, Func<Vector2?> place, bool asFirstFinger)
{
    Press? finger;

    public Func<Vector2?> Place { get; set; } = place;

    public void Advance(Press[] fingers)
    {
        if (key.Phase == TouchPhase.Began && FindPlace() is { } at)
        {
            // The mouse and the fingers of a touch screen count from 0 up, so keys count from the other end.
            for (var i = asFirstFinger ? 0 : fingers.Length - 1; i >= (asFirstFinger ? 0 : 1) && finger == null; i--)
                if (fingers[i].IsFree) finger = fingers[i];
            finger?.Begin(at);
        }
        if (key.IsDown) return;
        finger?.End();
        finger = null;
    }

    Vector2? FindPlace()
    {
        try { return Place(); }
        catch (Exception e)
        {
            Log.Error($"A key can't find its button: {e}");
            return null;
        }
    }
}
