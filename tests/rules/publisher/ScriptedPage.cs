using Wyrmbinder.Publisher;

namespace Tests;

/// <summary>A host page that writes down what it is asked, and answers when the test says so.</summary>
sealed class ScriptedPage(string address = "https://portal.example/games/wyrmbinder") : IHostPage
{
    public const string Bridge = "Publisher";

    public string Address => address;
    /// <summary>Each request as its name and, behind a blank, its data.</summary>
    public List<string> Requests { get; } = [];
    /// <summary>What was written to the console or traced.</summary>
    public List<string> Written { get; } = [];

    public event Action<PageMessage>? Said;

    public void Call(string function, params object[] arguments)
    {
        if (function == "console.log" || arguments[0] is "flashtracer") Written.Add((string)arguments[^1]);
        else
        {
            Assert.Equal("getGameInstance().invokeService", function);
            Assert.Equal("??calling: " + arguments[0], Written[^1]);
            Requests.Add(string.Join(' ', arguments));
        }
    }

    public void Notify(string id, string json = "") => Say("OnJSNotification", $"{id}\n{json}");

    public void Say(string message, string? text, string? sender = null) => Said?.Invoke(new(sender ?? address, Bridge, message, text));
}
