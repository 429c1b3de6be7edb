using Engine;

namespace Wyrmbinder;

/// <summary>The ancient chest, which holds pieces of artifacts.</summary>
public sealed class ArtifactsChest : PrizeChest
{
    static ArtifactsChest() => Game.Forgotten += static () => DontMovePlayer = false;

    /// <summary>It was opened from afar, so the hero stays where he is when it closes.</summary>
    public static bool DontMovePlayer { get; set; }

    /// <summary>It is open.</summary>
    public bool ChestEnabled { get; private set; }

    public void EnableArtifactsChest()
    {
        ChestEnabled = true;
        WorldGame.Instance?.CurrentArtifactsChest = this;
        UIRoot.Instance?.OpenPage("ArtifactChestHUD");
    }
}
