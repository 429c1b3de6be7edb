using System.Numerics;

namespace Engine;

/// <summary>A key that is a further finger on a button of the screen, so that shield and swipe work together.</summary>
sealed class ButtonKey(Press key)
{
    // A lesson may have a button of its own over that of the page, which comes back after it.
    readonly List<Func<Vector2?>> places = [];
    Press? finger;

    /// <summary>The latest comes before all others.</summary>
    public void Add(Func<Vector2?> place)
    {
        places.Remove(place);
        places.Add(place);
    }

    public void Remove(Func<Vector2?> place) => places.Remove(place);

    public void Advance(Press[] fingers)
    {
        if (key.Phase == TouchPhase.Began && FindPlace() is { } at)
        {
            finger = Choose(fingers);
            finger?.Begin(at);
        }
        if (key.IsDown) return;
        finger?.End();
        finger = null;
    }

    // The mouse and the fingers of a touch screen count from 0 up, so keys count from the other end.
    Press? Choose(Press[] fingers)
    {
        for (var i = fingers.Length - 1; i > 0; i--)
            if (fingers[i].IsFree) return fingers[i];
        return null;
    }

    Vector2? FindPlace()
    {
        for (var i = places.Count - 1; i >= 0; i--)
            if (Ask(places[i]) is { } at) return at;
        return null;
    }

    static Vector2? Ask(Func<Vector2?> place)
    {
        try { return place(); }
        catch (Exception e)
        {
            Log.Error($"A key can't find its button: {e}");
            return null;
        }
    }
}
