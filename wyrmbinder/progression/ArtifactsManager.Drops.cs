using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Character;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// Whether a piece of an artifact is found, and of which. Chances are in percent. Whoever asks hands the piece out.
public sealed partial class ArtifactsManager
{
    const string EnabledKey = "ArtifactsEnabled", DroppedKey = "TotalArtifactsDropped";

    float lastDropTime = -1;

    /// <summary>Nothing is found before the story has shown the player his first piece.</summary>
    public bool ArtifactsEnabled() => DataManager.GetGenericData(EnabledKey, false) == bool.TrueString;
    public void EnableArtifacts() => DataManager.SetGenericData(EnabledKey, true);

    public int GetTotalPiecesDropped() => int.TryParse(DataManager.GetGenericData(DroppedKey, 0), out var count) ? count : 0;

    /// <summary>Hard fights and great beasts are worth more; a find soon after another is rarer.</summary>
    public ArtifactTypes DropArtifactCombat(ID monsterId, SpawnDifficulty monsterDifficulty)
    {
        var forDifficulty = monsterDifficulty switch { SpawnDifficulty.easy => -1, SpawnDifficulty.medium => 0, SpawnDifficulty.hard => 2, SpawnDifficulty.nightmare => 3, _ => 4 };
        var forBeast = monsterId switch
        {
            ID.Frisel or ID.BlackWolf or ID.GoblinChief or ID.FishPirateCaptain or ID.CrabBoss or ID.Kelmar or ID.IceGolem or ID.DailyIceGolem => 2,
            ID.HungryWolf or ID.FishPirate => -1,
            _ => 0,
        };
        var forHaste = lastDropTime <= 0 ? 0 : (TimeManager.time - lastDropTime) switch { < 120 => -4, < 180 => -2, _ => 0 };
        var found = DropArtifact(Setting("Artifact_Drop_Chance_Combat") + forDifficulty + forBeast + forHaste);
        if (found != ArtifactTypes.None) lastDropTime = TimeManager.time;
        return found;
    }

    public ArtifactTypes DropArtifactTapping() => DropArtifact(100);

    public ArtifactTypes DropArtifact(float chance)
    {
        if (!ArtifactsEnabled()) return ArtifactTypes.None;
        var dropped = GetTotalPiecesDropped();
        chance += dropped switch { < 3 => 14, < 6 => 5, _ => 0 };
        if (GameData.HasCollector) chance += chance * Setting("Master_Collector_Perc_Real");
        if (Chance.Range(0f, 100f) > chance) return ArtifactTypes.None;
        DataManager.SetGenericData(DroppedKey, dropped + 1);

        // A new player soon has the four pieces of his first amulet, with something else between them.
        if (dropped is 0 or 1 or 3 or 5 && GetArtifact(ArtifactTypes.AmuletOfLife) is { Data.ArtifactLevel: 0 }) return ArtifactTypes.AmuletOfLife;
        var luck = Chance.Range(0f, 100f);
        if (luck <= Setting("Artifact_Epic_Ratio")) return GetRandomByRarity(ArtifactRarities.Epic);
        if (luck <= Setting("Artifact_Rare_Ratio")) return GetRandomByRarity(ArtifactRarities.Rare);
        var common = GetRandomByRarity(ArtifactRarities.Common);
        return dropped <= 6 && common == ArtifactTypes.AmuletOfLife ? GetRandomByRarity(ArtifactRarities.Common) : common;
    }

    /// <summary>One that is found by chance and can still use a piece, or none.</summary>
    public ArtifactTypes GetRandomByRarity(ArtifactRarities eRarity)
    {
        var wanting = artifacts.Values
            .Where(a => a is { UnlockedByCode: false, UnlockedInOpenWorld: false } && a.ArtifactRarity == eRarity && a.Data.ArtifactLevel < a.ArtifactMaxLevel).ToArray();
        return wanting.Length == 0 ? ArtifactTypes.None : wanting[Chance.Range(0, wanting.Length)].ArtifactType;
    }

    static float Setting(string name) => WyrmbinderDataLoader.Instance.GetConfigValue(name);
}
