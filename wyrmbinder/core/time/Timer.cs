using Engine;

namespace Wyrmbinder;

/// <summary>A count-down that goes on between the starts of the game.</summary>
public record struct Timer(string id, DateTime expireDate, TimeSpan elapsedTime, TimeSpan remainingTime)
{
    public readonly void Print(string prefix) =>
        Log.Info($"{prefix}\n\tid: {id}\n\texpire date: {expireDate}\n\telapsed time: {elapsedTime}\n\tremaining time: {remainingTime}");
}
