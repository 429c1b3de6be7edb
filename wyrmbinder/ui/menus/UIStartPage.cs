namespace Wyrmbinder;

/// <summary>The title page.</summary>
public static class UIStartPage
{
    /// <summary>The player came from another world, so the title is passed over.</summary>
    public static bool ChangedScene { get; set; }
}
