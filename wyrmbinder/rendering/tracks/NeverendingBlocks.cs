using Engine;

namespace RNX.Neverending;

/// <summary>How often a block of an endless track comes.</summary>
public enum BlockFrequency { None = -1, Lowest, Low, Medium, High, Highest, UsedByTimedEvent }

/// <summary>How many copies of a block are kept ready.</summary>
public enum BlockCacheSize { None = -1, Small, Medium, Big }

/// <summary>How often a block comes in one of its forms.</summary>
public enum ConfigurationFrequency { Lowest, Low, Medium, High, Highest }

/// <summary>What holds for a block in all its forms.</summary>
public sealed record NeverendingBlockSettings
{
    public BlockFrequency frequency;
    public BlockCacheSize cacheSize;
}

/// <summary>One form of a block, and when it may come.</summary>
public sealed record NeverendingBlockConf
{
    public string? name;
    public int minDifficulty, maxDifficulty;
    public ConfigurationFrequency frequency;
    public int validEnvsIndex, validEnvsCount, layersMask;
    public int flags = -1, flagsOn, flagsOff;
}

/// <summary>Marks a thing in a block with the forms that it belongs to.</summary>
public sealed class NeverendingBlockObject : Component
{
    public int blockLayer, wantedFlags, invalidFlags;
}
