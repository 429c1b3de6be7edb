using System.Globalization;
using Engine;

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

    /// <summary>How far it had come at some moment.</summary>
    public readonly record struct Progress(int Level, int Pieces, int Needed);

    /// <summary>Pieces that make a new artifact.</summary>
    public const int ARTIFACT_START_PIECES = 4;

    string m_strDescWithTokens = "";

    /// <summary>The last step of the prices for revealing an artifact.</summary>
    public static int REVEAL_MAX_STEP { get; set; }

    public ArtifactTypes ArtifactType { get; } = type;
    public ArtifactCategories ArtifactCategory { get; set; } = category;
    public ArtifactRarities ArtifactRarity { get; set; }
    public string ArtifactName { get; private set; } = "";

    /// <summary>In English, for those who count what is played.</summary>
    public string ArtifactNameForOmniata { get; private set; } = "";

    /// <summary>What it does at its present level, or will at its first.</summary>
    public string ArtifactDescription { get; private set; } = "";

    /// <summary>Its place in lists, from 1.</summary>
    public int ArtifactIndex { get; set; }

    public int ArtifactMaxLevel { get; set; }
    public Dictionary<int, ArtifactLevelValues> LevelValues { get; set; } = [];
    public ArtifactBehaviour? ArtifactBehave { get; set; }

    /// <summary>Won with a secret code, never by chance.</summary>
    public bool UnlockedByCode { get; set; }

    /// <summary>Won at a place in the world, never by chance.</summary>
    public bool UnlockedInOpenWorld { get; set; }

    /// <summary>Not part of the game.</summary>
    public bool Disabled { get; set; }

    /// <summary>What the player has of it.</summary>
    public ArtifactData Data { get; internal set; } = new() { ArtifactID = $"{type}", ArtifactType = type };

    public int ArtifactLevel => Data.ArtifactLevel;
    public bool IsAtMaxLevel => ArtifactLevel >= ArtifactMaxLevel;
    public Progress Now => new(ArtifactLevel, Data.ArtifactExp, Data.ArtifactExpNext);

    /// <summary>The values of its present level, with their fractions. There are none until it is put together.</summary>
    public ArtifactLevelValues? Values => LevelValues.GetValueOrDefault(Math.Min(ArtifactLevel, ArtifactMaxLevel));

    /// <summary>The hero wears it. Its behaviour hears of every setting, also of one that changes nothing.</summary>
    public bool ArtifactEnabled
    {
        get => Data.ArtifactWasEnabled;
        set
        {
            var isNew = Data.ArtifactWasEnabled != value;
            Data.ArtifactWasEnabled = value;
            if (value)
            {
                Log.Info($"Enable [{ArtifactName}] {ArtifactDescription}");
                ArtifactBehave?.EnableArtifactBehaviour();
            }
            else ArtifactBehave?.DisableArtifactBehaviour();
            if (isNew) Save();
        }
    }

    /// <summary>The gems for all pieces that the next level still needs.</summary>
    public int ArtifactUpgradeCost
    {
        get
        {
            var level = ArtifactLevel > ArtifactMaxLevel ? ArtifactLevel - 1 : ArtifactLevel < ArtifactMaxLevel ? ArtifactLevel + 1 : 1;
            if (LevelValues.Count == 0) Log.Error("ArtifactUpgradeCost -> LevelValues is not filled yet");
            return LevelValues.TryGetValue(level, out var next) ? CalculateCost(next.CostPerPiece) : 0;
        }
    }

    /// <summary>A piece that he has takes off what its rarity says, whatever a new one costs.</summary>
    public int CalculateCost(int iSingleCost) =>
        Math.Max(0, iSingleCost * Data.ArtifactExpNext - Data.ArtifactExp * ((int)ArtifactRarity + 2));

    public int GetValue1() => (int)(Values?.Value1 ?? 0);
    public int GetValue2() => (int)(Values?.Value2 ?? 0);
    public int GetValue3() => (int)(Values?.Value3 ?? 0);
    public string GetStringValue() => Values?.StringValue ?? "";

    /// <summary>The key of one of its texts, such as "name".</summary>
    public string TextKey(string what) => $"{ArtifactType.ToString().ToLowerInvariant()}_{what}";

    /// <summary>Takes over what the settings say about it, and its texts in the player's language.</summary>
    public void FillFromXML()
    {
        if (WyrmbinderDataLoader.Instance.ArtifactsDictionary.TryGetValue(ArtifactType, out var described))
        {
            (ArtifactCategory, ArtifactRarity) = (described.ArtifactCategory, described.ArtifactRarity);
            (ArtifactMaxLevel, LevelValues) = (described.ArtifactMaxLevel, described.LevelValues);
            (UnlockedByCode, UnlockedInOpenWorld) = (described.UnlockedByCode, described.UnlockedInOpenWorld);
        }
        ArtifactName = LocalizationsManager.GetLocaleString(TextKey("name"));
        ArtifactNameForOmniata = LocalizationsManager.GetLocaleStringWithLocale("en", TextKey("name"));
        RefreshDescription();
    }

    public void RefreshDescription() => SetArtifactDescription(LocalizationsManager.GetLocaleString(TextKey("desc")));

    /// <summary>Takes a text in which $1, $2 and $3 stand for its values, and $$ for its word.</summary>
    public void SetArtifactDescription(string strDescWithToken)
    {
        m_strDescWithTokens = strDescWithToken;
        ArtifactDescription = Describe(Values);
    }

    /// <summary>What it will do at its next level.</summary>
    public string NextDescription => Describe(LevelValues.GetValueOrDefault(ArtifactLevel + 1));

    string Describe(ArtifactLevelValues? values)
    {
        var first = LevelValues.GetValueOrDefault(1);
        var word = (ArtifactLevel == 0 ? first : values)?.StringValue;
        return m_strDescWithTokens
            .Replace("$1", Written(values?.Value1, first?.Value1))
            .Replace("$2", Written(values?.Value2, first?.Value2))
            .Replace("$3", Written(values?.Value3, first?.Value3))
            .Replace("$$", string.IsNullOrEmpty(word) ? "" : LocalizationsManager.GetLocaleString(word));

        static string Written(float? value, float? atFirst) =>
            ((int)(value ?? 0) is not 0 and var whole ? whole : atFirst ?? 0).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>After a new level. The first of its kind that a hero gets, he puts on.</summary>
    public void RefreshBehaviour()
    {
        SetArtifactDescription(m_strDescWithTokens);
        ArtifactEnabled = ArtifactEnabled || !ArtifactsManager.Instance.HasArtifactEquipped(ArtifactCategory);
    }

    public void Save() => DelayedCallsManager.Call(SaveInternal);

    void SaveInternal() => DataManager.Database?.SetArtifactData(Data);
}
