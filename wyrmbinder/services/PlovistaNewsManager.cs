using Engine;

namespace Wyrmbinder;

/// <summary>The publisher's news for the players. No publisher is connected yet, so there is none.</summary>
public sealed class PlovistaNewsManager : Manager<PlovistaNewsManager>
{
    public static PlovistaNewsManager? Instance => Get();

    public int UnreadNews { get; set; }
    public int TotalNews { get; set; }
    /// <summary>Where the news can be read.</summary>
    public string Address { get; set; } = "";

    public void ShowNews()
    {
        if (Address == "") return;
        Web.Open(Address);
        UnreadNews = 0;
    }
}
