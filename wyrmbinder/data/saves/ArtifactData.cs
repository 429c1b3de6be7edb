using Engine;
using SQLite;

namespace Wyrmbinder;

/// <summary>How much of an artifact the player has.</summary>
public sealed class ArtifactData
{
    [PrimaryKey] public string ArtifactID { get; set; } = "";
    public Artifact.ArtifactTypes ArtifactType { get; set; }
    /// <summary>0 until it is put together.</summary>
    public int ArtifactLevel { get; set; }
    /// <summary>Pieces towards the next level.</summary>
    public int ArtifactExp { get; set; }
    public int ArtifactExpNext { get; set; } = Artifact.ARTIFACT_START_PIECES;
    public int ArtifactTotalExp { get; set; }
    public bool ArtifactWasEnabled { get; set; }
    public bool ArtifactWasRevealed { get; set; }

    /// <summary>Adds pieces. They complete one level at most; what is left over is lost.</summary>
    public void AddExp(int pieces)
    {
        ArtifactExp += pieces;
        ArtifactTotalExp += pieces;
        if (ArtifactsManager.IfAny?.GetArtifact(ArtifactType) is not { } artifact)
        {
            Log.Warn($"SET ArtifactExp --> RelatedArtifact is NULL! {ArtifactType}");
            return;
        }
        Log.Info($"{ArtifactID}: {ArtifactExp}/{ArtifactExpNext} pieces");
        if (ArtifactExpNext > 0 && ArtifactExp >= ArtifactExpNext)
        {
            ArtifactLevel++;
            ArtifactExp = 0;
            if (ArtifactLevel < artifact.ArtifactMaxLevel && artifact.LevelValues.TryGetValue(ArtifactLevel + 1, out var next))
                ArtifactExpNext = next.UpgradePieces;
            artifact.RefreshBehaviour();
        }
        artifact.Save();
    }
}
