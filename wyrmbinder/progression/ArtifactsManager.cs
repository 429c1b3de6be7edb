namespace Wyrmbinder;

/// <summary>Owns the artifacts that a player can have: all that the settings describe.</summary>
public sealed partial class ArtifactsManager : Manager<ArtifactsManager>
{
    readonly Dictionary<Artifact.ArtifactTypes, Artifact> artifacts = [];

    public static ArtifactsManager? Instance => Get();

    public void Initialize()
    {
        artifacts.Clear();
        foreach (var (type, described) in WyrmbinderDataLoader.Instance.ArtifactsDictionary) AddArtifact(type, described.ArtifactCategory);
    }

    /// <summary>Adds one that the settings have not taken out of the game.</summary>
    public void AddArtifact(Artifact.ArtifactTypes type, Artifact.ArtifactCategories category)
    {
        var artifact = new Artifact(type, category);
        artifact.FillFromXML();
        if (!artifact.Disabled) artifacts.Add(type, artifact);
    }

    /// <summary>Takes what the player has of each from the saved game.</summary>
    public void LoadArtifacts()
    {
        if (DataManager.Database is not { } database) return;
        foreach (var artifact in artifacts.Values) artifact.Data = database.InsertOnce(artifact.Data);
    }

    /// <summary>Puts on what the saved game says. Of several of one kind the last one stays.</summary>
    public void RefreshArtifacts()
    {
        foreach (var kind in artifacts.Values.Where(a => a.ArtifactEnabled).GroupBy(a => a.ArtifactCategory))
            foreach (var artifact in kind.SkipLast(1)) artifact.ArtifactEnabled = false;
    }

    public Artifact? GetArtifact(Artifact.ArtifactTypes type) => artifacts.GetValueOrDefault(type);

    /// <summary>One that is at its highest level has no use for a piece.</summary>
    public void CollectPiece(Artifact.ArtifactTypes eType)
    {
        if (GetArtifact(eType) is { } artifact && artifact.Data.ArtifactLevel < artifact.ArtifactMaxLevel) artifact.Data.AddExp(1);
    }

    public bool HasArtifactEquipped(Artifact.ArtifactCategories category) =>
        artifacts.Values.Any(a => a.ArtifactCategory == category && a.ArtifactEnabled);
}
