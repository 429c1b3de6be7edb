namespace Wyrmbinder;

/// <summary>Beside an <see cref="InteractiveObject"/>: somebody does first what a touch asks for, and only then does it count.</summary>
public interface IToBeDone
{
    void Do(Action isDone);
}
