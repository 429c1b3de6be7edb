using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>The line to the page around the game. Without a page all that is sent goes nowhere.</summary>
public static class HostPage
{
    static HostPage() => Game.Forgotten += static () => Current = null;

    public static IHostPage? Current
    {
        get;
        set
        {
            field?.Said -= Deliver;
            field = value;
            field?.Said += Deliver;
        }
    }

    // Any frame of a page can speak to the game, and a message is the name of a method.
    static void Deliver(PageMessage said)
    {
        var isOurs = said.Message == nameof(PlovistaAPI.OnJSNotification) || said.Message.StartsWith("PAPI_", StringComparison.Ordinal);
        if (isOurs && IsSameSite(said.Sender, Current!.Address)) Scenes.Find(said.Target)?.SendNamed(said.Message, said.Text);
        else Log.Warn("A message that was not the host page's own was dropped.");
    }

    static bool IsSameSite(string sender, string page) =>
        Uri.TryCreate(sender, UriKind.Absolute, out var one) && Uri.TryCreate(page, UriKind.Absolute, out var other)
        && (one.Scheme, one.Host, one.Port) == (other.Scheme, other.Host, other.Port);
}
