using System.Numerics;

namespace Engine;

/// <summary>
/// A finger or a key from the moment it goes down until it is lifted. It tells one thing a frame, however fast the news
/// come in: a tap that was over within one frame still begins in one and ends in the next.
/// </summary>
sealed class Press
{
    readonly Queue<(TouchPhase Phase, Vector2 Position)> news = new();
    Vector2 latest;
    bool isHeld;

    /// <summary>What is told in this frame; nothing once it is up.</summary>
    public TouchPhase? Phase { get; private set; }
    public Vector2 Position { get; private set; }
    public Vector2 Moved { get; private set; }
    public bool IsMouse { get; private set; }

    public bool IsDown => Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary;
    /// <summary>Whether it can be put down again, told or not.</summary>
    public bool IsFree => !isHeld;

    public void Begin(Vector2 at = default, bool isMouse = false)
    {
        if (isHeld) return;
        IsMouse = isMouse;
        Hear(TouchPhase.Began, at);
    }

    public void Move(Vector2 to)
    {
        if (isHeld && to != latest) Hear(TouchPhase.Moved, to);
    }

    public void End()
    {
        if (isHeld) Hear(TouchPhase.Ended, latest);
    }

    /// <summary>Takes back what was not told yet.</summary>
    public void Cancel()
    {
        news.Clear();
        isHeld = false;
        if (IsDown) Hear(TouchPhase.Cancelled, Position);
    }

    void Hear(TouchPhase phase, Vector2 at)
    {
        news.Enqueue((phase, latest = at));
        isHeld = phase is TouchPhase.Began or TouchPhase.Moved;
    }

    public void NextFrame()
    {
        // Of a way taken within one frame only the last point counts.
        while (news.Count > 1 && news.Peek().Phase == TouchPhase.Moved) news.Dequeue();

        var before = Position;
        if (news.TryDequeue(out var next)) (Phase, Position) = next;
        else Phase = IsDown ? TouchPhase.Stationary : null;
        Moved = Phase == TouchPhase.Began ? default : Position - before;
    }
}
