namespace Engine;

/// <summary>The way to servers and web pages.</summary>
public static class Web
{
    /// <summary>Starts to fetch an address (http or https). Look each frame whether it is done.</summary>
    public static Download Get(string address, float timeLimit = 15) =>
        Game.Host?.Get(address, timeLimit) ?? Download.Failed("There is no game.");

    /// <summary>Whether there is any network, and a host to reach in it. An empty host means that the game stays offline.</summary>
    public static bool CanReach(string host) => host.Length > 0 && Game.Host is { IsOnline: true };

    /// <summary>Shows a web page or begins a mail with the program that the player uses for it.</summary>
    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or "mailto")
            Game.Host?.OpenAddress(uri.AbsoluteUri);
        else Log.Warn($"\"{address}\" is no address that can be opened.");
    }
}
