using System.Runtime;

namespace Engine;

/// <summary>Has another core compile what the last game ran, ahead of this one's need for it.</summary>
public static class HeadStart
{
    /// <summary>The first thing to do. Without a list from the last game, or with that of another build, it only makes one.</summary>
    public static void Take()
    {
        ProfileOptimization.SetProfileRoot(Folders.Data);
        ProfileOptimization.StartProfile("head-start");
    }
}
