using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>Owns the artifacts that a player can have, and sees to it that he wears one of each category at most.</summary>
public sealed partial class ArtifactsManager : Manager<ArtifactsManager>
{
    const string EnabledKey = "ArtifactsEnabled";

    readonly OrderedDictionary<ArtifactTypes, Artifact> m_kArtifacts = [];
    readonly List<Artifact> m_kAmulets = [], m_kRunes = [], m_kEmblems = [];

    public void Initialize()
    {
        CreateArtifacts();
        if (World.Current.HasArtifacts) TryEnableArtifacts();
    }

    public void CreateArtifacts()
    {
        m_kArtifacts.Clear();
        Add(ArtifactCategories.Amulet,
            new AmuletOfWisdom(), new AmuletOfLife(), new AmuletOfGold(), new AmuletOfRestoration(),
            new AmuletOfTheHealer(), new AmuletOfTheExplorer(), new AmuletOfIron());
        Add(ArtifactCategories.Rune, new RuneOfFire(), new RuneOfIce(), new RuneOfLeech(), new RuneOfTheFighter(), new RuneOfTheFencer());
        Add(ArtifactCategories.Emblem,
            new EmblemOfTheWall(), new EmblemOfTheWolf(), new EmblemOfHealing(), new EmblemOfKelmar(),
            new EmblemOfFrisel(), new EmblemOfTheOak(), new EmblemOfTheCastle());

        void Add(ArtifactCategories category, params ReadOnlySpan<ArtifactBehaviour> behaviours)
        {
            foreach (var behaviour in behaviours) AddArtifact(Enum.Parse<ArtifactTypes>(behaviour.GetType().Name), category, behaviour);
        }
    }

    /// <summary>Adds one, unless the settings don't know it or have taken it out of the game.</summary>
    public void AddArtifact(ArtifactTypes eType, ArtifactCategories eCategory, ArtifactBehaviour kBehaviour)
    {
        if (WyrmbinderDataLoader.Instance.ArtifactsDictionary.GetValueOrDefault(eType) is not { Disabled: false }) return;
        var artifact = new Artifact(eType, eCategory) { ArtifactBehave = kBehaviour, ArtifactIndex = m_kArtifacts.Count + 1 };
        kBehaviour.SetArtifact(artifact);
        m_kArtifacts.Add(eType, artifact);
    }

    /// <summary>Takes what the player has of each from the saved game.</summary>
    public void LoadArtifacts()
    {
        foreach (var artifact in m_kArtifacts.Values)
        {
            if (DataManager.Database is { } database) artifact.Data = database.InsertOnce(artifact.Data);
            artifact.FillFromXML();
        }
    }

    /// <summary>Puts on what the saved game says. Of several of one category the last one stays.</summary>
    public void RefreshArtifacts()
    {
        foreach (var artifact in m_kArtifacts.Values.Where(static artifact => artifact.ArtifactEnabled).ToArray())
            EnableArtifact(artifact.ArtifactType);
    }

    /// <summary>Nothing is found before the story has shown the player his first piece.</summary>
    public bool ArtifactsEnabled() => DataManager.GetFlag(EnabledKey);

    public void EnableArtifacts() => DataManager.SetGenericData(EnabledKey, true);

    /// <summary>Enables them as soon as there is a saved game to keep that.</summary>
    public void TryEnableArtifacts() => GameManager.Instance.Start(TryEnableArtifactsTask());

    public Artifact? GetArtifact(ArtifactTypes eType)
    {
        if (!m_kArtifacts.TryGetValue(eType, out var artifact)) Log.Warn($"Artifact {eType} not found!");
        return artifact;
    }

    public List<Artifact> GetArtifactsByCategory(ArtifactCategories eCategory)
    {
        var list = eCategory switch { ArtifactCategories.Amulet => m_kAmulets, ArtifactCategories.Rune => m_kRunes, _ => m_kEmblems };
        if (list.Count > 0) return list;
        list.AddRange(m_kArtifacts.Values.Where(artifact => artifact.ArtifactCategory == eCategory));
        OrderArtifacts(list);
        return list;
    }

    public static void OrderArtifacts(List<Artifact> aList) => aList.Sort(static (a, b) => a.ArtifactIndex - b.ArtifactIndex);

    public bool HasArtifactEquipped(ArtifactCategories eCategory) =>
        GetArtifactsByCategory(eCategory).Exists(static a => a.ArtifactEnabled);

    /// <summary>The hero puts it on, in place of what he wore of its category.</summary>
    public void EnableArtifact(ArtifactTypes eType)
    {
        if (GetArtifact(eType) is not { } artifact) return;
        artifact.FillFromXML();
        foreach (var other in GetArtifactsByCategory(artifact.ArtifactCategory))
            if (other != artifact && other.ArtifactEnabled) other.ArtifactEnabled = false;
        artifact.ArtifactEnabled = true;
        if (WorldGame.IfWorld?.EquipmentMenu is { Owner.IsActive: true } screen) screen.RefreshCategory(artifact.ArtifactCategory);
    }

    public void DisableArtifact(ArtifactTypes eType)
    {
        if (GetArtifact(eType) is not { } artifact) return;
        artifact.FillFromXML();
        artifact.ArtifactEnabled = false;
    }

    /// <summary>One that is at its highest level has no use for a piece.</summary>
    public void CollectPiece(ArtifactTypes eType)
    {
        if (GetArtifact(eType) is { IsAtMaxLevel: false } artifact) artifact.Data.AddExp(1);
    }

    /// <summary>Adds the pieces that the next level still needs.</summary>
    public void LevelUpArtifact(ArtifactTypes eType)
    {
        if (GetArtifact(eType) is { IsAtMaxLevel: false, Data: var data }) data.AddExp(data.ArtifactExpNext - data.ArtifactExp);
    }

    /// <summary>How many of all pieces that there are he has, in percent.</summary>
    public float GetArtifactsPercent()
    {
        var all = m_kArtifacts.Values.Sum(static artifact => artifact.LevelValues.Values.Sum(static level => level.UpgradePieces));
        return all == 0 ? 100 : m_kArtifacts.Values.Sum(static artifact => artifact.Data.ArtifactTotalExp) * 100f / all;
    }

    /// <summary>The artifact of a type, if the hero wears it.</summary>
    internal Artifact? Worn(ArtifactTypes type) =>
        m_kArtifacts.TryGetValue(type, out var artifact) && artifact.ArtifactEnabled ? artifact : null;

    IEnumerator<Wait> TryEnableArtifactsTask()
    {
        while (DataManager.Database == null) yield return Wait.FrameEnd;
        EnableArtifacts();
    }
}
