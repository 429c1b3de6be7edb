namespace Wyrmbinder.Publisher;

/// <summary>The web page that a game runs in. A desktop has none.</summary>
public interface IHostPage
{
    string Address { get; }

    /// <summary>Raised on the game's thread, between frames.</summary>
    event Action<PageMessage> Said;

    /// <summary>Runs a function of the page's script.</summary>
    void Call(string function, params object[] arguments);
}

/// <summary>What comes in from a page: the address of who says it, the object that it is for, and a message with its text.</summary>
public readonly record struct PageMessage(string Sender, string Target, string Message, string? Text);
