using Engine;

namespace Wyrmbinder;

/// <summary>The wizard's chest.</summary>
public sealed class OrvinMagicChest : PrizeChest
{
    static OrvinMagicChest() => Game.Forgotten += static () => DontMovePlayer = false;

    /// <summary>It was opened from afar, so the hero stays where he is when it closes.</summary>
    public static bool DontMovePlayer { get; set; }

    /// <summary>It is open.</summary>
    public bool MagicChestEnabled { get; private set; }

    public void EnableMagicChest()
    {
        MagicChestEnabled = true;
        WorldGame.Instance?.CurrentMagicChest = this;
        UIRoot.Instance?.OpenPage("MagicChestHUD");
    }
}
