using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Character;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// Whether a piece of an artifact is found, and of which. Chances are in percent. Whoever asks hands the piece out.
public sealed partial class ArtifactsManager
{
    const string DroppedKey = "TotalArtifactsDropped";

    float lastDropTime = -1, masterCollectorPerc;

    public int GetTotalPiecesDropped() => DataManager.GetNumber(DroppedKey);

    public void ArtifactDropCount() => DataManager.SetGenericData(DroppedKey, GetTotalPiecesDropped() + 1);

    /// <summary>Hard fights and great beasts are worth more; a find soon after another is rarer.</summary>
    public ArtifactTypes DropArtifactCombat(ID monsterId, SpawnDifficulty monsterDifficulty)
    {
        var forDifficulty = monsterDifficulty switch
        {
            SpawnDifficulty.easy => -1,
            SpawnDifficulty.medium => 0,
            SpawnDifficulty.hard => 2,
            SpawnDifficulty.nightmare => 3,
            _ => 4,
        };
        var forBeast = monsterId switch
        {
            ID.Frisel or ID.BlackWolf or ID.GoblinChief or ID.FishPirateCaptain or ID.CrabBoss or ID.Kelmar or ID.IceGolem
                or ID.DailyIceGolem => 2,
            ID.HungryWolf or ID.FishPirate => -1,
            _ => 0,
        };
        var forHaste = lastDropTime <= 0 ? 0 : (TimeManager.time - lastDropTime) switch { < 120 => -4, < 180 => -2, _ => 0 };
        var found = DropArtifact(Setting.Number("Artifact_Drop_Chance_Combat") + forDifficulty + forBeast + forHaste);
        if (found != ArtifactTypes.None) lastDropTime = TimeManager.time;
        return found;
    }

    public ArtifactTypes DropArtifactChest(float chestDropProbability) => DropArtifact(chestDropProbability);

    /// <summary>For whoever has decided on a piece already. There may still be none that is wanted.</summary>
    public ArtifactTypes DropArtifactTapping() => DropArtifact(100);

    public ArtifactTypes DropArtifact(float chance)
    {
        if (!ArtifactsEnabled()) return ArtifactTypes.None;
        var dropped = GetTotalPiecesDropped();
        chance += dropped switch { < 3 => 14, < 6 => 5, _ => 0 };
        if (GameData.HasCollector)
        {
            if (masterCollectorPerc <= 0) masterCollectorPerc = Setting.Number("Master_Collector_Perc_Real");
            chance += chance * masterCollectorPerc;
        }
        if (Chance.Range(0f, 100f) > chance) return ArtifactTypes.None;
        ArtifactDropCount();

        // A new player soon has the four pieces of his first amulet, with something else between them.
        const ArtifactTypes First = ArtifactTypes.AmuletOfLife;
        if (dropped is 0 or 1 or 3 or 5 && GetArtifact(First) is { ArtifactLevel: 0 }) return First;
        var luck = Chance.Range(0f, 100f);
        if (luck <= Setting.Number("Artifact_Epic_Ratio")) return GetRandomByRarity(ArtifactRarities.Epic);
        if (luck <= Setting.Number("Artifact_Rare_Ratio")) return GetRandomByRarity(ArtifactRarities.Rare);
        var common = GetRandomByRarity(ArtifactRarities.Common);
        return dropped <= 6 && common == First ? GetRandomByRarity(ArtifactRarities.Common) : common;
    }

    /// <summary>One that is found by chance and can still use a piece, or none.</summary>
    public ArtifactTypes GetRandomByRarity(ArtifactRarities eRarity)
    {
        var wanting = m_kArtifacts.Values
            .Where(a => a is { UnlockedByCode: false, UnlockedInOpenWorld: false, IsAtMaxLevel: false } && a.ArtifactRarity == eRarity)
            .ToArray();
        return wanting.Length == 0 ? ArtifactTypes.None : wanting[Chance.Range(0, wanting.Length)].ArtifactType;
    }
}
