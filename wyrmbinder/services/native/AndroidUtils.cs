using Engine;

namespace Wyrmbinder;

/// <summary>What the system knows of the running program.</summary>
public static class AndroidUtils
{
    public static string GetVersionName() => typeof(AndroidUtils).Assembly.GetName().Version?.ToString(3) ?? "";

    public static bool HasFocus() => Game.Host?.HasFocus != false;
}
