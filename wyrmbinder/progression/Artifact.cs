namespace Wyrmbinder;

/// <summary>A piece of equipment that the hero puts together from found pieces, and improves with more of them.</summary>
public sealed class Artifact(Artifact.ArtifactTypes type, Artifact.ArtifactCategories category)
{
    public enum ArtifactCategories { Amulet, Rune, Emblem }
    public enum ArtifactRarities { Common, Rare, Epic }

    /// <summary>The numbers are saved, the names are keys of saves, settings and texts.</summary>
    public enum ArtifactTypes
    {
        None,
        AmuletOfWisdom, AmuletOfGold, AmuletOfLife, AmuletOfTheHealer, AmuletOfRestoration, AmuletOfIron,
        RuneOfTheFighter, RuneOfFire, RuneOfIce, RuneOfLeech, DeadlyRune, RuneOfRiches,
        EmblemOfTheWall, EmblemOfHealing, EmblemOfFrisel, EmblemOfTheWolf, EmblemOfTheMarauder, EmblemOfKelmar,
        EmblemOfTheFish, EmblemOfTheCrab, EmblemOfTheOak, EmblemOfTheCastle,
        RuneOfTheFencer, AmuletOfTheExplorer,
    }

    /// <summary>Pieces that make a new artifact.</summary>
    public const int ARTIFACT_START_PIECES = 4;

    /// <summary>The last step of the prices for revealing an artifact.</summary>
    public static int REVEAL_MAX_STEP { get; set; }

    public ArtifactTypes ArtifactType { get; } = type;
    public ArtifactCategories ArtifactCategory { get; set; } = category;
    public ArtifactRarities ArtifactRarity { get; set; }
    public int ArtifactMaxLevel { get; set; }
    public Dictionary<int, ArtifactLevelValues> LevelValues { get; set; } = [];

    /// <summary>Won with a secret code, never by chance.</summary>
    public bool UnlockedByCode { get; set; }
    /// <summary>Won at a place in the world, never by chance.</summary>
    public bool UnlockedInOpenWorld { get; set; }
    /// <summary>Not part of the game.</summary>
    public bool Disabled { get; set; }

    /// <summary>What the player has of it.</summary>
    public ArtifactData Data { get; internal set; } = new() { ArtifactID = $"{type}", ArtifactType = type };

    /// <summary>The hero carries it.</summary>
    public bool ArtifactEnabled
    {
        get => Data.ArtifactWasEnabled;
        set
        {
            if (Data.ArtifactWasEnabled == value) return;
            Data.ArtifactWasEnabled = value;
            Save();
        }
    }

    /// <summary>Takes over what the settings say about it.</summary>
    public void FillFromXML()
    {
        if (!WyrmbinderDataLoader.Instance.ArtifactsDictionary.TryGetValue(ArtifactType, out var described)) return;
        (ArtifactCategory, ArtifactRarity) = (described.ArtifactCategory, described.ArtifactRarity);
        (ArtifactMaxLevel, LevelValues) = (described.ArtifactMaxLevel, described.LevelValues);
        (UnlockedByCode, UnlockedInOpenWorld, Disabled) = (described.UnlockedByCode, described.UnlockedInOpenWorld, described.Disabled);
    }

    /// <summary>After a new level. The first of its kind that a hero gets, he puts on.</summary>
    public void RefreshBehaviour()
    {
        if (ArtifactsManager.Instance?.HasArtifactEquipped(ArtifactCategory) == false) ArtifactEnabled = true;
    }

    public void Save() => DelayedCallsManager.Call(SaveInternal);

    void SaveInternal() => DataManager.Database?.SetArtifactData(Data);
}
