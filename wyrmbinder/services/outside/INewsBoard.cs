namespace Wyrmbinder;

/// <summary>The publisher's messages to the players. That they have changed is said through the <see cref="NativeDispatcher"/>.</summary>
public interface INewsBoard
{
    bool IsThere { get; }
    int Unread { get; }
    int Total { get; }

    void Show(bool onlyWhatIsUrgent);
    void Dismiss();
    void SetInGame(bool isInGame);
}
