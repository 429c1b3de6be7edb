/*
 * Callbacks that the game hands over are stored instead of called, and the test invokes them when
 * it wants the answer to come.
 */
using Wyrmbinder;

namespace Tests;

/// <summary>A social network that keeps the game waiting until the test answers for it.</summary>
public sealed class ScriptedNetwork : ISocialNetwork
{
    public string AppId => "test";
    public bool IsLoggedIn { get; set; }
    public int Activations { get; private set; }
    public List<string> Events { get; } = [];
    public List<(FeedStory Story, Action<string?> Answer)> Posts { get; } = [];
    public Action? BeReady { get; private set; }
    public Action<string?>? AnswerLogin { get; private set; }

    public void Initialise(Action done) => BeReady = done;
    public void ActivateApp() => Activations++;
    /// <summary>
    /// Leaves the login state alone, so the test sets that itself before it answers. A second login
    /// replaces the first callback, whereas each post keeps its own.
    /// </summary>
    public void LogIn(IReadOnlyList<string> permissions, Action<string?> answer) => AnswerLogin = answer;
    public void LogOut() => IsLoggedIn = false;
    public void LogEvent(string name, IReadOnlyDictionary<string, object>? parameters) => Events.Add(name);
    public void Post(FeedStory story, Action<string?> answer) => Posts.Add((story, answer));
}
