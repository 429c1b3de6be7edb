namespace Wyrmbinder;

/// <summary>Where the player can tell his friends. It answers on the main thread, with what went wrong or with nothing.</summary>
public interface ISocialNetwork
{
    string AppId { get; }
    bool IsLoggedIn { get; }

    void Initialise(Action done);
    void ActivateApp();
    void LogIn(IReadOnlyList<string> permissions, Action<string?> answer);
    void LogOut();
    void LogEvent(string name, IReadOnlyDictionary<string, object>? parameters);
    void Post(FeedStory story, Action<string?> answer);
}

/// <summary>What is told there.</summary>
public sealed record FeedStory(string ToId, string Link, string LinkName, string Caption, string Description,
    string Picture, string MediaSource);
